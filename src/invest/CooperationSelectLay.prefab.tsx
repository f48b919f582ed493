import { part, prefab } from '../engine';
import { CompanyRow, List, Popup, PrimaryButton, Stage } from '../ui/kit';
import { CompanyChoice } from './CompanyChoice';
import { CooperationSelectLay } from './CooperationSelectLay';

export default prefab('prefabs/ZLHZ_kecanyuLay', () => (
  <Popup component={CooperationSelectLay} parts={[part(CompanyChoice)]} text="ZLHZ_kecanyuLay_biaotiLab" height={800}>
    <List name="companies" width={650} height={568}>
      <Stage width={650} height={104}>
        <CompanyRow name="row" />
      </Stage>
    </List>
    <PrimaryButton name="joinBut" text="ZLHZ_kecanyuLay_hezuoBut_hezuoLab" scale="large" width={340} />
  </Popup>
));
