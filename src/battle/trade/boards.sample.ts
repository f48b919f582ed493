/*
 * Fills the user model with made-up trade war data, so that the screens' samples have something to
 * show. Group, open section and boss are set first, then the boards of all four sections.
 */
import { reg } from '../../core/registry';

export const GROUP = 3;
const BOARD = '钱多多 沈大掌柜 阿福 顾知行 温以宁 裴景 陆沉 江百川'.split(' ');

/** The second section is open, its fifth boss has been struck, and the first one is over. */
export function openSection(timeSection = 2): void {
  const { db, userMgr } = reg;
  userMgr.curServer = { ...userMgr.curServer!, serverId: 1 };
  // Section 2 looks for boss 205 and section 0 for boss 5. If the group has no such boss, the
  // model gets null instead of a struck boss.
  const boss = db.WorldBossDB[GROUP]!.bossList.find(({ bossId }) => bossId === 100 * timeSection + 5);
  const lastChallegeBossInfo = boss ? { bossId: boss.bossId, curBlood: Math.round(0.62 * boss.bossBlood) } : null;
  userMgr.updateTradeWarGroupInfo({ ret: 0, group: GROUP, businessCoin: 1260, timeSection, lastChallegeBossInfo });
  // Gates fall from 9 to 2 down the list. The ids repeat after four entries, so the first and
  // fifth share 10000000.
  const ranks = BOARD.map((name, index) => ({ uid: 10_000_000 + 500_000 * (index % 4), name, gate: 9 - index }));
  for (const section of [1, 2]) userMgr.updateTradeWarRankInfo(GROUP, section, ranks, 12, 4);
  for (const section of [3, 4]) userMgr.updateTradeWarRankInfo(GROUP, section, [], 0, 0);
}
