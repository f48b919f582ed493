import { reg } from '../../src/core/registry';
import { engine, type Node, type Vec2 } from '../../src/engine';
import { touches } from '../../src/engine/touches';
import { CommonUi } from '../../src/ui/CommonUi';
import { SPOT } from '../../src/ui/common/layers';
import { COVERS, shown, textOf } from '../../tests/sight';
import { changes, type Look, look } from '../leftOpen/look';
import { buttonOf, Game } from '../month/Game';

/** Seconds for which the finger stays down, and until it comes back. */
const [DOWN, GAP] = [0.03, 0.1];
/** So short that nothing moves on while an answer is waited for. */
const INSTANT = 0.001;

/** Whoever taps on these wants more of the same, and pays for each. */
const STEPS = new Set([
  'M_ID_CONSORTIUM_BUYBUFF',
  'M_ID_HOUSE_LEVEL_UP',
  'M_ID_INVENT_COMPANY',
  'M_ID_ITEM_COMPOSE',
  'M_ID_RECRUIT_STAFF',
  'M_ID_TALENT_LEARN_SITE',
  'M_ID_TALENT_LEVEL_UP',
  'M_ID_TALENT_SKILL_UPDATE',
  'M_ID_UPDATE_BUILD',
  'M_ID_UPDATE_BUILDING_MANAGER',
  'M_ID_USE_ITEM',
  'M_ID_VEHICLE_USE_ITEM',
  // One stage after the other begins by itself.
  'M_ID_MISSION_BATTLE',
]);

/** The town asks for it when earnings have changed, whatever was tapped since. */
const UNASKED = 'M_ID_PLAYER_RANK';

/** Whoever answers one of these hasn't read the next. */
const ANSWERS = new Set(['M_ID_APPLY_DEAL', 'M_ID_UNION_HANDEL_REQUEST', 'M_ID_COOPERATION_AGREE']);

/** Screens that come on their own: what steps run out of, how a fight has ended, and what was drawn. */
const SUDDEN = ['itemNotEnoughPropLay', 'commonBattleResultLay', 'getRewardLay'];
/** What lies beside a popup, or beside the drawer of the town. */
const SHADES = ['uiBgLay', 'ceMask'];

interface Situation {
  screen: Node | null;
  look: Look;
  asked: Record<string, number>;
  /** All numbers of the player's, and his goods. */
  owned: Map<string, number>;
}

/** A player who taps twice more on whatever he presses, before he has seen what came of it. */
export class HastyGame extends Game {
  /** What later taps did that the first had not. */
  readonly strays = new Set<string>();
  taps = 0;

  override async press(name: string): Promise<boolean> {
    const node = this.pressable(name);
    const button = node && buttonOf(node);
    if (!button) return super.press(name);
    await this.poke(button);
    return true;
  }

  override async poke(button: Node): Promise<void> {
    if (!(await this.haste(button, this.taps % 2 === 1))) return super.poke(button);
    await this.settle();
  }

  /** On a slow line the answers come only after the last tap. False when the finger can't reach the button. */
  async haste(button: Node, isSlow: boolean): Promise<boolean> {
    const spot = middle(button);
    const meant = pathOf(button);
    const words = wordsOn(button);
    if (this.land(spot) !== button) {
      engine.touch('touchcancel', spot);
      return false;
    }
    this.taps++;
    await this.lift(spot, isSlow);
    for (const tap of ['second', 'third']) {
      const earlier = this.situation();
      this.frame(GAP);
      const before = this.situation();
      const target = this.land(spot);
      const hit = target && pathOf(target);
      // A button that says something else by now is another one.
      const isChanged = target !== button || wordsOn(button) !== words;
      await this.lift(spot, isSlow);
      if (!target || [SPOT, ...COVERS].includes(target.name)) continue;
      const isOther = isChanged && buttonOf(target) !== null && !SHADES.includes(target.name);
      const done = isOther ? touched(earlier, before, this.situation()) : repeated(before, this.situation());
      if (done.length) this.strays.add(`${this.doing}: ${meant}, ${tap} tap on ${hit}: ${done.join(', ')}`);
    }
    return true;
  }

  /** On a slow line he is on another tab before the answer comes, unless he has to wait for it. Nothing follows him there. */
  async leave(button: Node, tab: number): Promise<void> {
    this.tap(button);
    this.frame(GAP);
    if (CommonUi.layerIsShow('waitLoading')) return this.settle();
    reg.ui.main?.updateLayByState(tab);
    const { screen } = this.situation();
    await this.settle();
    for (const follower of way({ screen }, this.situation()))
      this.strays.add(`${this.doing}: ${pathOf(button)}, late: ${follower}`);
  }

  private land(spot: Vec2): Node | null {
    engine.touch('touchstart', spot);
    return touches['target'];
  }

  private async lift(spot: Vec2, isSlow: boolean): Promise<void> {
    this.frame(DOWN);
    engine.touch('touchend', spot);
    this.frame(INSTANT);
    if (!isSlow) await this.settle(INSTANT);
  }

  private situation(): Situation {
    const screen = CommonUi.getLastLayer();
    const numbers = Object.entries(this.player).filter(([, value]) => !Number.isNaN(Number(value || undefined)));
    const goods = this.player.items.map(({ itemType, num }) => [String(itemType), num]);
    return {
      screen,
      look: screen ? look(screen) : new Map(),
      asked: { ...this.asked },
      owned: new Map([...numbers, ...goods].map(([name, value]) => [String(name), Number(value)])),
    };
  }
}

/** What the same button did once more. */
function repeated(before: Situation, now: Situation): string[] {
  const asked = requests(before, now);
  const spent = [...before.owned].flatMap(([name, count]) => ((now.owned.get(name) ?? 0) < count ? name : []));
  // What closes with an answer has done its work.
  const isStray = (name: string) => ANSWERS.has(name) || (spent.length > 0 && !STEPS.has(name));
  return [...(asked.length ? [] : way(before, now)), ...asked.filter(isStray)];
}

/** What something else did, except for what changes all the time. */
function touched(earlier: Situation, before: Situation, now: Situation): string[] {
  const asked = requests(before, now);
  if (now.screen !== before.screen) return way(before, now).flatMap(way => [...asked, way]);
  const restless = changes(earlier.look, before.look);
  const changed = changes(before.look, now.look).filter(path => !restless.includes(path) && !path.endsWith('redSpr'));
  return [...asked, ...changed.slice(0, 3)];
}

function way({ screen }: Pick<Situation, 'screen'>, now: Situation): string[] {
  const name = now.screen?.name ?? '';
  return now.screen === screen || [...SUDDEN, ...COVERS].includes(name) ? [] : [`${screen?.name} gave way to ${name}`];
}

const requests = (before: Situation, { asked }: Situation) =>
  Object.keys(asked).filter(name => name !== UNASKED && asked[name] !== before.asked[name]);

const middle = ({ anchorX, anchorY, width, height, worldPosition: { x, y } }: Node): Vec2 => ({
  x: x + (0.5 - anchorX) * width,
  y: y + (0.5 - anchorY) * height,
});

/** What a button says, without its numbers. */
const wordsOn = (button: Node) =>
  [...shown(button)]
    .map(textOf)
    .join('')
    .replace(/[\d.,:+%]+[万亿兆]*/g, '');

function pathOf(node: Node): string {
  const path: string[] = [];
  for (let at: Node | null = node; at && path.length < 4; at = at.parent) if (at.name) path.unshift(at.name);
  return path.join('/');
}
