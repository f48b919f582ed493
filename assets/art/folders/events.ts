import { ConfigDB } from '../../tables/params';
import { label } from '../compose';
import { icon, iconIn, isIcon } from '../icons';
import { title } from '../lettering';
import { type Picture, picture } from '../picture';
import { circle, gradient, line, rect, rim } from '../svg';
import { GOLD, WHITE } from './common';
import { anyName, type Folder, folder, piece, series } from './folder';
import { banner } from './offers';
import { seedOf } from './people';

const parameter = (name: string): string[] =>
  (Object.values(ConfigDB).find(({ param }) => param === name)?.value ?? '').split(';');

/** The parameter has speed, diamonds and title of each milestone. */
const MILESTONES = parameter('GOLD_SPEED_ACHEIVEMTN_REWARD').map(entry => entry.split('=')[2] ?? '');

/** How much more a well known partner brings. */
const COHESION = parameter('COOP_COHESION_ADD');

const ribbon = (text: string, ground: string) => label(text, piece(ground), 150, 52, 28, WHITE);

const trophy = (kind: number): Picture => picture(iconIn(HALL[kind - 1]![1], [10, 10, 140, 140]), [0, 0, 160, 160]);

/** The halls of fame: what they honour, and its emblem. */
const HALL: readonly (readonly [name: string, emblem: string])[] = [
  ['赚钱大王', 'money-bag'],
  ['人才伯乐', 'graduation-cap'],
  ['商战英雄', 'crossed-swords'],
  ['关卡先锋', 'world-map'],
  ['座驾达人', 'racing-car'],
  ['商会之光', 'classical-building'],
  ['人气明星', 'red-heart'],
  ['投资高手', 'chart-increasing'],
  ['节日之王', 'party-popper'],
];

/** Banners of events that the server names: by an icon, or by any word. */
const PARTY = ['party-popper', 'trophy', 'wrapped-gift', 'fireworks', 'red-paper-lantern', 'crown'] as const;

function eventBanner(name: string): Picture {
  const seed = seedOf(name);
  const thing = isIcon(name) ? name : PARTY[seed % PARTY.length]!;
  return banner('限时活动', [thing, 'coin', 'gem-stone'], 1 + (seed % 5), 702, 280);
}

const splendour = (top: string, bottom: string): Picture =>
  picture(rect(0, 0, 620, 720, 44, gradient([top, bottom])) + rim(5, 5, 610, 710, 40, '#FFE9AE', 6), [0, 0, 620, 720]);

const dot = (colour: string): Picture =>
  picture(circle(16, 16, 16, '#0B4440', 'opacity=".5"') + circle(16, 16, 10, colour), [0, 0, 32, 32]);

export const events: Record<string, Folder> = {
  activity: folder(
    {
      renwuTop: () => banner('限时任务', ['clipboard', 'coin', 'gem-stone'], 2, 702, 240),
      chongzhiTop: () => banner('充值有礼', ['money-bag', 'gem-stone', 'coin'], 4, 702, 240),
      state1: () => ribbon('预告中', 'plate-2'),
      state2: () => ribbon('进行中', 'plate-1'),
      state3: () => ribbon('领奖中', 'plate-4'),
      btn1: piece('seg-on'),
      btn2: piece('seg'),
    },
    name => (isIcon(name) ? icon(name, 76) : null),
  ),
  '7day': folder({ day_frame_01: piece('seg-on'), day_frame_02: piece('btn-blue') }),
  famous: folder({
    ...series('mrt_trophy_00', 1, 9, trophy),
    ...series('mrt_title_00', 1, 9, kind => title(HALL[kind - 1]![0], 44, GOLD)),
  }),
  goldSpeed: folder({
    ...series('title', 1, MILESTONES.length, number => title(MILESTONES[number - 1]!, 96, GOLD)),
    blueBg: () => splendour('#5FC0EE', '#1B68B8'),
    yellowBg: () => splendour('#C78BFF', '#6D33BE'),
  }),
  ranking: folder({
    wz_benfupaihangbang: () => title('本服排行榜', 40, GOLD),
    wz_kuafupaihangbang: () => title('跨服排行榜', 40, GOLD),
  }),
  singleActivity: folder({}, anyName(eventBanner)),
  newCommon: folder({
    hight: () => label('高级', piece('plate-4'), 84, 40, 24, WHITE),
    middle: () => label('中级', piece('plate-3'), 84, 40, 24, WHITE),
    low: () => label('初级', piece('plate-2'), 84, 40, 24, WHITE),
  }),
  invest: folder({
    common_btn_11: piece('btn-green'),
    common_btn_12: piece('btn-grey'),
    common_btn_25: piece('btn-gold'),
    common_btn_26: piece('btn-gold'),
    img_hezuo_1: () => title('自动投资', 40, WHITE),
    img_hezuo_2: () => title('点击投资', 40, WHITE),
    img_hezuo_3: () => title('领取收益', 40, WHITE),
    ...series('icon_bei_', 1, COHESION.length, step =>
      label(`x${COHESION[step - 1]}`, piece(`plate-${Math.min(5, step)}`), 76, 38, 23, WHITE),
    ),
    icon_zh: () => picture(line('M6 16H36M24 4l13 12-13 12', '#E58A1E', 8), [0, 0, 44, 32]),
    qiye_haoyoufaqi: () => label('好友', piece('plate-1'), 76, 38, 23, WHITE),
    qiye_quanfu: () => label('全服', piece('plate-2'), 76, 38, 23, WHITE),
    lv: () => icon('seat', 64),
    rc_zi_begin: () => label('可进修', piece('plate-2'), 110, 42, 25, WHITE),
    rc_zi_lingqu: () => label('可领取', piece('plate-1'), 110, 42, 25, WHITE),
  }),
  Sign: folder({ ranking_btn_01: piece('seg'), ranking_btn_02: piece('seg-on') }),
  serverState: folder({
    ligh2: piece('dark'),
    ligh3: piece('dark'),
    ligh5: { ...piece('dark'), grey: true },
    ranking_btn_01: piece('seg'),
    ranking_btn_02: piece('seg-on'),
    sign_icon_02: () => dot('#50FF04'),
    sign_icon_03: () => dot('#FFC63F'),
    sign_icon_05: () => dot('#BDB3A4'),
  }),
};
