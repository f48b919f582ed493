import { Button, part } from '../engine';
import { anchorOf } from '../ui/anchors';
import { Column, Cost, color, GainButton, Growth, Hero, Label, Panel, PanelHead, Picture, Row, Shade } from '../ui/kit';
import { SiteLevelPanel } from './SiteLevelPanel';

const [WIDTH, HEIGHT] = [620, 700];

const Step = ({ name, text, now, next }: { name: string; text: string; now: string; next: string }) => (
  <Row name={name} height={54} gap={6}>
    <Label text={text} size={26} soft />
    <Growth now={now} next={next} />
  </Row>
);

/** A company's site before and after its next level. It lies over the list of sites. */
export const SiteLevelFace = () => (
  <node name="levelPanel" width={750} height={1334} active={false} zOrder={6} parts={[part(SiteLevelPanel)]}>
    <Shade name="shadeSpr" parts={[part(Button, { pressScale: 1 })]} />
    <Panel width={WIDTH} height={HEIGHT}>
      {/* Whoever misses the button by a little stays here. */}
      <node width={WIDTH} height={HEIGHT} parts={[part(Button, { pressScale: 1 })]} />
      <Column width={WIDTH - 64} height={HEIGHT - 100} y={-18} gap={16}>
        <Hero width={540} height={268}>
          <Picture path="ui/glow" color={color.brass.light} size={400} opacity={150} />
          <Picture name="companySpr" {...anchorOf('building')} width={252} height={256} x={-16} y={-66} />
          <node name="aniNode" />
        </Hero>
        <Column gap={0}>
          <Step name="levelLay" text="等级：" now="levelLab" next="nextLevelLab" />
          <Step name="expLay" text="技能经验产出：" now="outputLab" next="nextOutputLab" />
        </Column>
        <Cost name="costLay" icon="" need="needLab" />
        <GainButton name="shengjiBut" text="升 级" scale="large" width={300} />
      </Column>
      <PanelHead text="TZ_rencaijinxiuLay_butLay_lvupBut_Label" close="levelCloseBut" width={WIDTH} height={HEIGHT} />
    </Panel>
  </node>
);
