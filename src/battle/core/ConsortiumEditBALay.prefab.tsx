import { Button, part, prefab } from '../../engine';
import { NOBODY } from '../../ui/features/portraits';
import { PROFESSION_TABS } from '../../ui/features/professions';
import { Amount, Column, color, Head, Hero, Icon, Label, Picture, Piece, Popup, Row, Value } from '../../ui/kit';
import { Candidate, Candidates, ChoiceButtons } from '../../ui/widgets/candidates';
import { TalentPicker } from '../../ui/widgets/TalentPicker';
import { ConsortiumEditBALay } from './ConsortiumEditBALay';

/** Somebody's place in the lineup; a tap sends him back. */
const Seat = ({ number }: { number: number }) => (
  <node name={`seat${number}`} width={98} height={132} parts={[part(Button)]}>
    <node name="emptySpr" width={98} height={98} y={17}>
      <Head name="nobodySpr" side={96} path={NOBODY} />
    </node>
    <node name="fullLay" width={98} height={98} y={17}>
      <Head side={96} />
    </node>
    <node name="suoLay" width={98} height={132} active={false}>
      <Piece look="well" width={94} height={94} y={17} opacity={110} />
      <Icon icon="locked" size={52} y={17} />
      <Label name="suoLab" style="badge" size={22} y={-50} outline={color.moor.night} />
    </node>
    <Label name="countLab" style="badge" size={24} y={-50} outline={color.moor.night} />
    <Row name="zuanshiLay" height={32} gap={2} y={-50} active={false}>
      <Icon icon="diamond" size={30} />
      <Label name="zuanshiLab" style="badge" size={24} />
    </Row>
  </node>
);

/** One of the roster: who, with which battle skills, how able, how rested. */
const Talent = () => (
  <Candidate
    refusals={[['paiqianSpr', '派驻中']]}
    over={
      <Column name="jinengLay" gap={4} height={96} justify="start" x={64} y={58}>
        <Picture name="jineng1" size={46} />
        <Picture name="jineng2" size={46} active={false} />
      </Column>
    }
  >
    <Label name="nengliLab" style="number" size={22} soft width={196} y={-104} />
    <Label name="cishuLab" style="number" size={22} color={color.good.onLight} width={196} y={-131} />
    <Amount name="zuanshiLay" icon="diamond" lab="zuanshiLab" size={24} y={-131} active={false} />
  </Candidate>
);

/** Who goes into battle: the places above, the roster below. */
export default prefab('prefabs/SZ_zhenrongbianjiLay', () => (
  <Popup
    component={ConsortiumEditBALay}
    text="SZ_zhenrongbianjiLay_biaotiLab"
    height={1196}
    parts={[part(TalentPicker)]}
  >
    <Hero height={222}>
      <Value text="人才数量：" lab="countLab" dark size={30} ink={color.text.onDarkGold} anchorX={0} x={-297} y={82} />
      <Row anchorX={1} height={44} gap={0} room={236} x={297} y={82}>
        <Label name="sumLab" text="总能力：" size={24} color={color.text.onDarkSoft} />
        <Label name="abilityLab" style="badge" size={28} color={color.text.onDarkGold} outline={color.moor.night} />
      </Row>
      <Row height={40} gap={12} room={152} x={-18} y={82}>
        <Row name="kapianLay" height={40} gap={4} active={false}>
          <Icon name="kapianSpr" icon="cards" size={38} />
          <Label name="kapianLab" style="badge" color={color.good.onDark} outline={color.moor.night} />
        </Row>
        <Row name="zuanshiSumLay" height={40} gap={4} active={false}>
          <Icon icon="diamond" size={36} />
          <Label name="zuanshiSumLab" style="badge" outline={color.moor.night} />
        </Row>
      </Row>
      <Row name="seats" width={610} height={132} gap={4} y={-18}>
        {[1, 2, 3, 4, 5, 6].map(number => (
          <Seat number={number} />
        ))}
      </Row>
    </Hero>
    <Candidates tabs={PROFESSION_TABS} height={656}>
      <Talent />
    </Candidates>
    <ChoiceButtons name="chuzhanBut" text="SZ_zhenrongbianjiLay_chuzhanLab" />
  </Popup>
));
