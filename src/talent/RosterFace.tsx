import { PROFESSION_TABS } from '../ui/features/professions';
import { Column, Label, List, PAPER, Piece, Row, Stage, Switch, size } from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { CELL, GAP, TalentModel } from './TalentModelLay.prefab';

const Total = ({ text, lab }: { text: string; lab: string }) => (
  <Column width={226} gap={0}>
    <Label text={text} size={22} soft />
    <Label name={lab} style="number" size={32} width={220} />
  </Column>
);

/** Totals, filters and the people themselves; they stand one under another in a column that gives them its height. */
export const RosterFace = () => (
  <>
    <Piece look="row-1" width={PAPER} height={92}>
      <Row width={690} height={84} y={2}>
        <Total text="talentLay_biaotiLab" lab="countLab" />
        <Total text="talentLay_zongshuxingLab" lab="abilityLab" />
        <Total text="talentLay_zongzhuanqianLab" lab="speedLab" />
      </Row>
    </Piece>
    <Segments name="jobs" width={PAPER} texts={PROFESSION_TABS} />
    <Stage width={PAPER} height={size.segment}>
      <Segments
        name="qualities"
        width={474}
        texts={['talentLay_rencaiBut1_Lab', 'talentLay_rencaiBut2_Lab', 'talentLay_rencaiBut3_Lab']}
        x={-114}
      />
      <Switch name="weihuodeTog" text="talentLay_weihuodeTog_Lab" checked width={206} x={248} />
    </Stage>
    <List name="talents" width={4 * CELL.width + GAP} height={800} grows empty={{ icon: 'staff', text: '暂无人才' }}>
      <TalentModel />
    </List>
  </>
);
