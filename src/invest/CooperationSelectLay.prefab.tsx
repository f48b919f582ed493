/*
 * A small popup with the list of the player's companies and one button to join; CompanyChoice sits
 * beside CooperationSelectLay on its node.
 */
import { part, prefab } from '../engine';
import { Companies, PAPER, PrimaryButton, SnugPopup } from '../ui/kit';
import { CompanyChoice } from './CompanyChoice';
import { CooperationSelectLay } from './CooperationSelectLay';

export default prefab('prefabs/ZLHZ_kecanyuLay', () => (
  <SnugPopup
    component={CooperationSelectLay}
    parts={[part(CompanyChoice)]}
    text="ZLHZ_kecanyuLay_biaotiLab"
    width={PAPER}
  >
    <Companies height={568} snug />
    <PrimaryButton name="joinBut" text="ZLHZ_kecanyuLay_hezuoBut_hezuoLab" scale="large" width={340} />
  </SnugPopup>
));
