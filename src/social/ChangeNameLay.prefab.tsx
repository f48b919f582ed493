import { Button, part, prefab } from '../engine';
import { GoodsCell, Icon, Input, Label, Piece, Popup, PrimaryButton, Row, Stage } from '../ui/kit';
import { ChangeNameLay } from './ChangeNameLay';

/** A new name, thought up or drawn by lot. */
export default prefab('prefabs/MAIN_gaimingziLay', () => (
  <Popup
    component={ChangeNameLay}
    title="gaimingziLab"
    text="MAIN_gaimingziLay_gaimingziLab"
    close="guanbiBut"
    width={620}
    height={470}
  >
    <Stage width={556} height={20} />
    <Row width={556} height={92} gap={14}>
      <Input name="changeNameEdb" hint="2~6个汉字" maxLength={12} width={440} height={84} />
      <Piece name="suijiBut" look="btn-blue" width={92} height={84} parts={[part(Button)]}>
        <Icon icon="game-die" size={54} y={5} />
      </Piece>
    </Row>
    <Row width={556} height={104} gap={14}>
      <GoodsCell quality={4} side={92} />
      <Label name="countLab" style="number" size={36} />
    </Row>
    <PrimaryButton name="quedingBut" text="touxiangxuanzeLay_quedingBut_Lab" width={280} height={88} />
  </Popup>
));
