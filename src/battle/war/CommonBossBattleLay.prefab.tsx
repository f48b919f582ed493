import { part, prefab } from '../../engine';
import { BossGround, Bubble, color, Full, Label, Picture, Stage } from '../../ui/kit';
import { FullPage } from '../../ui/layout/FullPage';
import { Music } from '../core/ring/Music';
import { Pace } from '../core/ring/Pace';
import { Clash, OwnTeam, RivalTeam, Side, Streak } from '../core/ring/pieces';
import { Ring } from '../core/ring/Ring';
import { CommonBossBattleLay } from './CommonBossBattleLay';

/** Bosses talk no more than those who face them. */
const Silent = () => (
  <>
    <Picture name="vehicleSpr" active={false} />
    <Bubble name="talkBgSpr" width={300} height={92} active={false}>
      <Label name="Lab" size={36} width={270} />
    </Bubble>
  </>
);

/** A boss who fills the ring, and before him one talent after another. */
export default prefab('prefabs/ZD_zhandouBossLay', () => (
  <Full
    name="CommonBossBattleLay"
    parts={[part(FullPage), part(Music), part(Pace), part(Ring), part(CommonBossBattleLay)]}
  >
    <BossGround path="myGui/singleCrackBg/trial_1" />
    <Stage name="battleLay" width={750} height={1334}>
      <Side isRival desk={{ x: -80, y: 40 }} damage={{ x: -90, y: 260 }}>
        <Picture path="ui/rays" size={1000} x={-90} y={300} opacity={90} />
        <Picture path="ui/glow" color={color.quality[5].light} size={720} x={-90} y={290} />
        <node name="rencaiSpr" x={-90} y={306} width={470} height={520}>
          <Picture name="bossSpr" scaleX={1.5} scaleY={1.5} />
        </node>
        <Silent />
      </Side>
      <Side desk={{ x: 72, y: -400 }} damage={{ x: 176, y: -146 }}>
        <Picture name="rencaiSpr" x={176} y={-162} />
        <Silent />
      </Side>
      <Clash x={-170} y={-130} />
      <Streak x={230} y={400} />
    </Stage>
    <RivalTeam />
    <OwnTeam />
  </Full>
));
