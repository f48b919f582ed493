import { prefab } from '../../engine';
import { besidePlayer, Label, List, Picture, PlayerRow, Popup, PrimaryButton, Stage } from '../../ui/kit';
import { Segments } from '../../ui/widgets/pieces';
import { ConsortiumRecordLay } from './ConsortiumRecordLay';

/** Who came to fight, and who has to be paid back. */
export default prefab('prefabs/SZ_laifangjiluLay', () => (
  <Popup component={ConsortiumRecordLay} text="SZ_laifangjiluLay_biaotiLab" close="guanbiBut" height={1172}>
    <Segments texts={['SZ_laifangjiluLay_biaotiLab', 'SZ_laifangjiluLay_chourenBut_lab1']} />
    <List name="list" width={640} height={936} empty={{ icon: 'war' }}>
      <Stage width={640} height={164}>
        <PlayerRow>
          <Picture name="typeSpr" path="myGui/common/common_other_43" x={-282} y={56} />
          <PrimaryButton name="tiaozhanBut" text="SZ_shangbaoLay_tiaozhanBut_tiaozhanLab" {...besidePlayer} />
          <PrimaryButton
            name="fuchouBut"
            text="SZ_laifangjiluLay_fuchouBut_fuchouLab"
            {...besidePlayer}
            active={false}
          />
        </PlayerRow>
      </Stage>
    </List>
    <Label name="noteLab" size={22} soft />
  </Popup>
));
