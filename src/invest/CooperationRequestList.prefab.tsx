/*
 * Lays out the offers received from others: the chosen company's card, the two answers, and the
 * list. CompanyChoice sits on the same node as CooperationRequestList, which fetches it from there
 * with node.get.
 */
import { part, prefab } from '../engine';
import {
  CONTENT,
  Companies,
  CompanyCard,
  DangerButton,
  Label,
  Popup,
  PrimaryButton,
  Row,
  SecondaryButton,
} from '../ui/kit';
import { CompanyChoice } from './CompanyChoice';
import { CooperationRequestList } from './CooperationRequestList';

/**
 * answerLay wraps both answers so that they can be hidden together when no offer is chosen.
 */
export default prefab('prefabs/ZLHZ_hezuoqingqiuLay', () => (
  <Popup component={CooperationRequestList} parts={[part(CompanyChoice)]} text="ZLHZ_biaotiLab" height={1180}>
    <CompanyCard />
    <Row name="answerLay" width={CONTENT} height={92} gap={20}>
      <DangerButton name="refuseBut" text="ZLHZ_jujueBut_jujueLab" width={250} height={84} />
      <PrimaryButton name="agreeBut" text="ZLHZ_tongyiBut_tongyiLab" width={360} height={84} />
    </Row>
    <Label text="ZLHZ_Lab" size={22} soft />
    <Companies height={564} grows empty={{ icon: 'cooperation', text: '暂无合作请求' }} />
    <SecondaryButton name="friendBut" text="亲密关系" width={300} height={72} />
  </Popup>
));
