import { part, prefab } from '../engine';
import { Companies, Popup, PrimaryButton } from '../ui/kit';
import { CompanyChoice } from './CompanyChoice';
import { CooperationSelectLay } from './CooperationSelectLay';

export default prefab('prefabs/ZLHZ_kecanyuLay', () => (
  <Popup component={CooperationSelectLay} parts={[part(CompanyChoice)]} text="ZLHZ_kecanyuLay_biaotiLab" height={800}>
    <Companies height={568} />
    <PrimaryButton name="joinBut" text="ZLHZ_kecanyuLay_hezuoBut_hezuoLab" scale="large" width={340} />
  </Popup>
));
