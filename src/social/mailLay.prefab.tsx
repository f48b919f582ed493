/*
 * Lays out the mailbox: a list with `Letter` as its row, buttons below it to delete and to claim,
 * and a notice for an empty box on top. `mailLay` finds the list, the buttons and the parts of
 * each row by their names, so a name changed here has to change there as well.
 */
import { prefab } from '../engine';
import {
  CONTENT,
  EmptyState,
  GainButton,
  Label,
  List,
  ListRow,
  Picture,
  Popup,
  SecondaryButton,
  Stage,
} from '../ui/kit';
import { mailLay } from './mailLay';
import { ReadMarks } from './ReadMarks';

/**
 * Positions count from the middle, so the left edge is minus half the width.
 */
const LEFT = -CONTENT / 2;
/**
 * A cell is 128 high and its ground 118, which leaves 10 free between letters.
 */
const CELL = { width: 664, height: 128 };

/** A letter: sealed while its gift is inside, bright until it has been read. */
const Letter = () => (
  <node name="taskItemPre" {...CELL}>
    <ListRow name="ground" height={118}>
      <Picture name="tubiaoSpr" path="myGui/common/message_icon_01" size={84} x={LEFT + 62} y={3} />
      <Label name="youjianLab" size={28} align="left" x={LEFT + 122} y={21} width={360} />
      <Label name="shijianLab" style="caption" soft align="left" x={LEFT + 122} y={-20} width={360} />
      <ReadMarks />
    </ListRow>
  </node>
);

export default prefab('prefabs/YJ_youjianLay', () => (
  <Popup
    component={mailLay}
    title="biaotiLab"
    text="YJ_youjianLay_biaotiLab"
    close="guanbiBut"
    height={1130}
    gap={18}
    over={<EmptyState name="noMailSpr" icon="open-mailbox-with-lowered-flag" text="暂时没有邮件！" />}
  >
    <List name="list" width={CELL.width} height={898}>
      <Letter />
    </List>
    <Stage height={96}>
      <SecondaryButton
        name="shanchuBut"
        text="YJ_youjianLay_shanchuBut_shanchuLab"
        scale="large"
        width={312}
        x={-163}
      />
      <GainButton name="lingquBut" text="YJ_youjianLay_lingquBut_lingquLab" scale="large" width={312} x={163} />
    </Stage>
  </Popup>
));
