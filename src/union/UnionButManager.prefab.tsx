import { prefab } from '../engine';
import { Column, DangerButton, GainButton, Label, PrimaryButton, SnugPopup, Sticker } from '../ui/kit';
import { UnionButManager } from './UnionButManager';

const size = { width: 480, height: 92 };

/** What somebody becomes. */
export default prefab('prefabs/JIAZ_jiazuguanliLay', () => (
  <SnugPopup component={UnionButManager} title="titleLab" text="JIAZ_jiazuguanliLay_biaotiLab">
    <Column name="zhiweiLay" gap={20}>
      <Label name="memberLab" style="heading" width={480} />
      <PrimaryButton name="masterBut" text="JIAZ_masterBut_Lab" {...size}>
        <Sticker icon="rich" size={54} x={-186} y={5} />
      </PrimaryButton>
      <GainButton name="deputyBut" text="副会长(1/2)" {...size}>
        <Sticker icon="1st-place-medal" size={54} x={-186} y={5} />
      </GainButton>
      <GainButton name="creamBut" text="精英(2/4)" {...size}>
        <Sticker icon="glowing-star" size={54} x={-186} y={5} />
      </GainButton>
      <GainButton name="customBut" text="JIAZ_customBut_Lab" {...size}>
        <Sticker icon="staff" size={54} x={-186} y={5} />
      </GainButton>
      <DangerButton name="quitBut" text="JIAZ_quitBut_Lab" {...size}>
        <Sticker icon="door" size={54} x={-186} y={5} />
      </DangerButton>
    </Column>
    <Column name="guanliLay" gap={20} active={false}>
      <PrimaryButton name="xinxiBut" text="JIAZ_xinxiBut_Lab" {...size}>
        <Sticker icon="union" size={54} x={-186} y={5} />
      </PrimaryButton>
      <GainButton name="shenqingBut" text="JIAZ_shenqingBut_Lab" {...size}>
        <Sticker icon="envelope" size={54} x={-186} y={5} />
      </GainButton>
      <DangerButton name="jiesanBut" text="JIAZ_jiesanBut_Lab" {...size}>
        <Sticker icon="door" size={54} x={-186} y={5} />
      </DangerButton>
    </Column>
  </SnugPopup>
));
