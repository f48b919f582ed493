import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import { call, engine, fadeTo, Label, moveBy, Node, parallel, Sprite, sequence, type Vec2 } from '../../engine';
import { bindUnder } from '../bind';
import type { Reveal } from '../openers/rewards';
import { careteMissionBattleGetReward } from '../openers/rewards';
import { ResMgr } from '../ResMgr';
import { getGameWinSize, rootPosition } from './fit';
import { addLayer } from './layers';
import { COUNT_FONT, entriesOf } from './prizes';
import { loadHere } from './scenes';
import { finish } from './steps';

/** A chain of prizes that rise one after another from where they were earned. */
interface FloatOptions {
  noSound?: boolean;
  /** Seconds and distance of the first prize; the others take the usual ones. */
  time?: number;
  distance?: number;
  /** The chain belongs to this node and ends with it. */
  target?: Node | null;
}

const STEP = 40;
const TIME = 0.8;
const DISTANCE = 100;
/** Between a count and the edge of the window. */
const EDGE = 12;
/** Seconds after which the letters made of pictures are surely here. */
const FONT_TIME = 10;

const middle = (): Vec2 => {
  const { width, height } = getGameWinSize();
  return { x: width / 2, y: height / 2 };
};

export function createRewardFloatEffect(
  prizes: string | PrizeEntry[] | null,
  position?: Vec2 | null,
  noSound?: boolean,
  time?: number,
  distance?: number,
  target?: Node | null,
): void {
  createSingleRewardFloatEffect(entriesOf(prizes), 0, position, { noSound, time, distance, target });
}

export function createRewardFloatEffectByNode(prizes: string | PrizeEntry[], node: Node | null): void {
  if (node) createRewardFloatEffect(prizes, node.worldPosition);
}

/** One sound for all of them. */
export function createInvestRewardFloatEffect(prizes: string | PrizeEntry[], node: Node | null): void {
  if (!node) return;
  createRewardFloatEffect(prizes, node.worldPosition, true);
  reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_INVEST_ALL);
}

/** Talents and vehicles get their own reveal; everything else floats up. */
export function createCommonRewardEffect(prizes: string | PrizeEntry[], position?: Vec2): void {
  const { ITEM_BIG_TYPE_TALENT, ITEM_BIG_TYPE_VEHICLE } = reg.goods;
  const list = entriesOf(prizes);
  const talent = list.findLast(prize => prize.bigType === ITEM_BIG_TYPE_TALENT);
  const vehicles = list.filter(prize => prize.bigType === ITEM_BIG_TYPE_VEHICLE);
  const reveal: Reveal = {};
  if (talent) reveal.unLockTalentData = reg.db.TalentDB[talent.typeId];
  if (vehicles.length) reveal.vehicleList = vehicles.map(({ typeId }) => ({ typeId }));
  if (talent || vehicles.length) careteMissionBattleGetReward(reveal);
  const rest = list.filter(({ bigType }) => bigType !== ITEM_BIG_TYPE_TALENT && bigType !== ITEM_BIG_TYPE_VEHICLE);
  if (rest.length) createRewardFloatEffect(rest, position);
}

export function createSingleRewardFloatEffect(
  list: PrizeEntry[],
  index: number,
  position: Vec2 | null | undefined,
  options: FloatOptions = {},
): void {
  const prize = list[index];
  if (!prize) return;
  const { noSound, target } = options;
  const time = options.time || TIME;
  const distance = options.distance || DISTANCE;
  loadHere('prefabs/COMMON_singleRewardLay', prefab => {
    if (target && !(target.valid && target.active)) return;
    const node = engine.instantiate(prefab);
    showPrize(node, prize);
    const start = inView(position ?? middle(), node);
    Object.assign(node, target ? target.toLocal(start) : rootPosition(start), { opacity: 50 });
    if (target) target.add(node);
    else addLayer(node);
    const edge = (STEP / distance) * time;
    node.run(
      sequence(
        parallel(moveBy(edge, { x: 0, y: STEP }), fadeTo(edge, 255)),
        call(() => createSingleRewardFloatEffect(list, index + 1, position, { noSound, target })),
        moveBy(time - edge, { x: 0, y: distance - STEP }),
        parallel(moveBy(edge, { x: 0, y: STEP }), fadeTo(edge, 40)),
        finish(node),
      ),
    );
    if (!noSound) reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_GET_REWARD);
  });
}

/** What rises at the right edge moves to the left until its whole count can be read. */
function inView({ x, y }: Vec2, prize: Node): Vec2 {
  const count = bindUnder(prize, 'countLab', Node);
  count.settle();
  return { x: Math.min(x, getGameWinSize().width - count.x - count.width - EDGE), y };
}

function showPrize(node: Node, prize: PrizeEntry): void {
  const sprite = node.get(Sprite);
  ResMgr.loadSpf(prize.icon, sprite);
  const { frame } = sprite ?? {};
  if (frame) {
    node.height = STEP;
    node.width = (STEP * frame.width) / frame.height;
  }
  const label = bindUnder(node, 'countLab', Label);
  label.text = `+${reg.arith.getCostStrUnitNumber(prize.count)}`;
  const now = reg.time.getServerTime();
  reg.data.loadFontTime ??= now;
  if (now - reg.data.loadFontTime > FONT_TIME) ResMgr.loadLabelSpf(COUNT_FONT, label);
}
