import { reg } from '../../core/registry';
import {
  bezierTo,
  call,
  circOut,
  delay,
  engine,
  fadeTo,
  Label,
  moveTo,
  Node,
  parallel,
  Sprite,
  scaleTo,
  sequence,
  type Vec2,
} from '../../engine';
import { bindUnder } from '../bind';
import { CompCreate } from '../CompCreate';
import { ResMgr } from '../ResMgr';
import { getGameWinSize, rootPosition } from './fit';
import { addLayer, getGameRootNode, nodeOf } from './layers';
import { COUNT_FONT } from './prizes';
import { loadHere } from './scenes';
import { finish } from './steps';

const GOLD = 'myGui/item/100001';
const DIAMOND = 'myGui/common/common_icon_02';
/** Milliseconds between two icons. */
const PAUSE = 33;
const FLIGHT = 0.7;

/** Where coins land: the gold of the top bar, or the diamonds of the lucky wheel while that is their screen. */
function counterOf(screen: unknown, end: Vec2 | null): { end: Vec2 | null; icon: string } {
  const wheel = reg.ui.luckyWheelLay;
  const panel = wheel && screen === wheel ? nodeOf('luckyWheelLay') : null;
  if (panel) return { end: bindUnder(panel, 'purse', Node).worldPosition, icon: DIAMOND };
  const gold = getGameRootNode()?.find('commonButLay/selfPlayerInfoLay/goldIcon');
  return { end: gold?.worldPosition ?? end, icon: GOLD };
}

/** Coins fly to the player's counter, one after another. */
export function createConsortiumGetRewardEffect(
  start: Vec2 | null,
  end: Vec2 | null = null,
  count = 1,
  screen: unknown = null,
): void {
  const counter = counterOf(screen, end);
  createIconFlyEffect(start, counter.end, count, counter.icon);
}

/** Icons fly to a point; `launched` is called when the last one has left. */
export function createIconFlyEffect(
  start: Vec2 | null,
  end: Vec2 | null,
  count: number,
  icon: string,
  launched?: () => void,
): void {
  if (!start) return;
  flyOne(start, end ?? { x: 0, y: getGameWinSize().height / 2 - 20 }, icon);
  if (count > 1) setTimeout(() => createIconFlyEffect(start, end, count - 1, icon, launched), PAUSE);
  else launched?.();
}

function flyOne(start: Vec2, end: Vec2, icon: string): void {
  const node = CompCreate.createImg({ path: icon });
  const from = rootPosition({ x: start.x, y: start.y + 20 });
  const bend = Math.floor(Math.random() * 200);
  const over = bend < 100 ? { x: from.x - 2 * bend, y: from.y - bend } : { x: from.x + bend / 2, y: from.y + bend / 2 };
  Object.assign(node, from);
  addLayer(node);
  const flight = bezierTo(FLIGHT, from, over, rootPosition(end)).ease(circOut);
  node.run(sequence(parallel(flight, scaleTo(FLIGHT, 0.5)), finish(node)));
  reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_FLY_GOLD);
}

/** A coin with its amount flies in an arc over the middle of the screen. */
export function createInvestEffect(start: Vec2, end: Vec2, amount: string | number, icon = GOLD): void {
  loadHere('prefabs/COMMON_singleRewardLay', prefab => {
    const node = engine.instantiate(prefab);
    ResMgr.loadSpf(icon, node.get(Sprite));
    const label = bindUnder(node, 'countLab', Label);
    ResMgr.loadLabelSpf(COUNT_FONT, label);
    label.node.color = reg.enum.colorType.LIGHT_BULE;
    label.text = reg.arith.getCostStrUnitNumber(amount);
    const from = rootPosition(start);
    const side = from.x >= 50 ? -150 : from.x <= -50 ? 150 : 10;
    Object.assign(node, from, { scale: 0.5, opacity: 100 });
    addLayer(node);
    const arc = bezierTo(0.8, from, { x: from.x + side, y: from.y + 300 }, rootPosition(end)).ease(circOut);
    const light = sequence(fadeTo(0.24, 255), fadeTo(0.48, 100));
    node.run(sequence(parallel(arc, light, sequence(scaleTo(0.24, 1.5), scaleTo(0.48, 0.5))), finish(node)));
  });
}

export const BALL = 'myGui/choujiang/event_other_04';

/** The ball of the luck pool: it grows on its way, opens at its end and is gone. */
export function createMoveImgByStartPos(start: Vec2, end: Vec2, endScale: number, done?: () => void): Node {
  const ball = CompCreate.createImg({ path: BALL, scale: 0.2, pos: rootPosition(start) });
  const open = call(() => {
    ResMgr.loadSpf('myGui/choujiang/event_other_05', ball.get(Sprite));
    ball.scale = endScale;
  });
  addLayer(ball);
  ball.run(sequence(parallel(moveTo(0.25, rootPosition(end)), scaleTo(0.25, 1)), open, delay(0.1), finish(ball, done)));
  return ball;
}
