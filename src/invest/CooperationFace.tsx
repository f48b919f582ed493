import { part } from '../engine';
import { KeyHolder } from '../ui/common/keys';
import {
  Column,
  Companies,
  CompanyCard,
  color,
  EmptyState,
  Label,
  PAPER,
  Picture,
  PrimaryButton,
  RoundButton,
  Row,
  SecondaryButton,
  Stage,
  size,
} from '../ui/kit';
import { FillRest } from '../ui/layout/FillRest';
import { CompanyChoice } from './CompanyChoice';
import { CooperationLay } from './CooperationLay';

/** The chosen company, what can be done with it, and all others. */
export const CooperationFace = () => (
  <Column
    name="cooperationFace"
    width={PAPER}
    height={800}
    gap={size.popup.gap}
    justify="start"
    parts={[part(CooperationLay), part(CompanyChoice), part(KeyHolder), part(FillRest)]}
    active={false}
  >
    <CompanyCard width={PAPER} fact="investLay_qiyeguimoLab" />
    <Column name="offerLay" width={PAPER} height={84} gap={6}>
      <Label name="endLab" size={24} soft />
      <Row height={36} gap={6}>
        <Label text="正向" size={24} soft />
        <Picture name="friendSpr" width={68} height={34} />
        <Label name="addresseeLab" size={25} color={color.good.onLight} />
        <Label text="发布合作信息中..." size={24} soft />
      </Row>
    </Column>
    <Row name="answerLay" width={PAPER} height={84} gap={20}>
      <SecondaryButton name="partnerBut" text="investLay_hezuoduixiangBut_hezuoduixiangLab" width={300} height={84} />
      <PrimaryButton name="publishBut" text="investLay_faqihezuoBut_faqihezuoLab" width={300} height={84} />
    </Row>
    <Companies width={PAPER} height={420} grows empty={{ icon: 'invest', text: 'investLay_wuhezuoLab_wuhezuoLabel' }} />
    <Stage width={PAPER} height={80}>
      <SecondaryButton name="requestBut" text="investLay_hezuoqingqiuLab" width={300} height={80} redPoint />
      <RoundButton name="helpBut" glyph="help" diameter={64} x={306} />
      <EmptyState name="moreLay" icon="invest" text="investLay_wuhezuoLab_wuhezuoLabel" height={200} />
    </Stage>
  </Column>
);
