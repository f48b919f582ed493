import { Layout, part, prefab } from '../engine';
import {
  Amount,
  CONTENT,
  color,
  GainButton,
  Hero,
  Icon,
  Label,
  ListRow,
  Picture,
  Piece,
  type Place,
  Popup,
  PrimaryButton,
  Row,
  Switch,
  Tag,
} from '../ui/kit';
import { VehicleModifyLay } from './VehicleModifyLay';

/** A skill with its value: what the slot holds, or what it could hold. */
const SkillCard = ({ look, ...place }: Place & { look: string }) => (
  <Piece look={look} width={262} height={334} {...place}>
    <Picture name="iconSpr" path="myGui/common/icon_common" size={124} y={82} />
    <Piece name="valuePlate" look="pill" width={118} height={42} y={8}>
      <Label name="valueLab" style="number" size={28} color={color.text.onDarkGold} />
    </Piece>
    <Tag name="maxSpr" text="MAX" width={74} x={-84} y={140} active={false} />
    <Label name="nameLab" style="heading" size={30} y={-46} width={230} />
    <Label name="descLab" size={22} soft wrap width={216} y={-106} />
  </Piece>
);

/** The old skill beside the new one, and the choice between them. */
export default prefab('prefabs/ZJ_gaizhuangjieguoLay', () => (
  <Popup component={VehicleModifyLay} text="ZJ_gaizhuangjieguoLay_biaotiLab" height={896}>
    <Hero height={472}>
      <Row y={198} height={44} gap={6}>
        <Label text="ZJ_zuojiaLay_laosijiLab" size={25} color={color.text.onDarkSoft} />
        <Picture name="jobSpr" size={40} />
        <Label name="driverLab" size={27} color={color.text.onDark} />
      </Row>
      <SkillCard name="lastLay" look="row" x={-160} />
      <SkillCard name="nextLay" look="row-1" x={160} />
      <Piece look="round-gold" width={64} height={68} zOrder={2}>
        <Piece look="i-next" y={2} width={40} height={40} />
      </Piece>
      <Piece
        name="gainLay"
        look="pill"
        width={0}
        height={46}
        y={-198}
        parts={[part(Layout, { paddingLeft: 24, paddingRight: 24, gapX: 8, fit: true })]}
      >
        <Icon icon="upwards-button" size={32} />
        <Label name="gainLab" size={24} color={color.text.onDarkGold} />
      </Piece>
    </Hero>
    <ListRow height={152}>
      <Switch name="modifyToggle" text="定制改装" x={-176} y={32} />
      <Label text="（技能加成保底+20%）" size={22} soft align="left" x={-304} y={-36} />
      <Amount icon="ledger" lab="cardLab" anchorX={1} x={290} y={32} />
      <Amount icon="gold" lab="goldLab" anchorX={1} x={290} y={-32} />
    </ListRow>
    <Row width={CONTENT} height={96} gap={22}>
      <GainButton name="agreeBut" text="ZJ_gaizhuangjieguoLay_tihuanLab" scale="large" width={300} />
      <PrimaryButton name="modifyBut" text="ZJ_gaizhuangjieguoLay_gaizhuangLab" scale="large" width={300} />
    </Row>
  </Popup>
));
