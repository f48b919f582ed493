/*
 * Lays out the search for a partner: a line about the player's own company, the chosen partner's
 * card, the buttons, and the list. CooperationRoleLay fills ownLab and industryLab through their
 * parent ownLay.
 */
import { part, prefab } from '../engine';
import { CONTENT, Companies, CompanyCard, Label, Popup, PrimaryButton, Row, SecondaryButton } from '../ui/kit';
import { CompanyChoice } from './CompanyChoice';
import { CooperationRoleLay } from './CooperationRoleLay';

/**
 * The button for joining starts out visible and is switched by the callback of the choice, while
 * the one for refreshing stays.
 */
export default prefab('prefabs/ZLHZ_hezuoduixiangLay', () => (
  <Popup
    component={CooperationRoleLay}
    parts={[part(CompanyChoice)]}
    text="ZLHZ_hezuoduixiangLay_biaotiLab"
    height={1180}
  >
    <Row name="ownLay" height={38} gap={4}>
      <Label text="ZLHZ_wofangqiyeLab" size={25} soft />
      <Label name="ownLab" size={27} />
      <Label name="industryLab" size={25} soft />
    </Row>
    <CompanyCard />
    <Row width={CONTENT} height={92} gap={20}>
      <SecondaryButton name="refreshBut" text="ZLHZ_shuaxinBut_shuaxinLab" width={250} height={84} />
      <PrimaryButton name="joinBut" text="ZLHZ_kecanyuLay_hezuoBut_hezuoLab" width={360} height={84} />
    </Row>
    <Label text="ZLHZ_Lab" size={22} soft />
    <Companies height={598} grows empty={{ icon: 'cooperation', text: '暂无合作对象' }} />
  </Popup>
));
