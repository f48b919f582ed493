import { establish } from '../../server/people/established';
import { newPlayer } from '../../server/player';
import '../../server/requests';
import { formulas } from '../../server/world';
import { GameConfig } from '../../src/boot/GameConfig';
import { GamePageVars } from '../../src/boot/GamePageVars';
import { NoviceGuideMgr } from '../../src/career/NoviceGuideMgr';
import { CommonFront } from '../../src/core/CommonFront';
import { CommonSort } from '../../src/core/CommonSort';
import { DataMgr } from '../../src/core/DataMgr';
import { GlobalEnumConfig } from '../../src/core/GlobalEnumConfig';
import { Lang } from '../../src/core/Lang';
import { type Registry, reg } from '../../src/core/registry';
import { CommonFun } from '../../src/home/CommonFun';
import type { UserMgr } from '../../src/player/UserMgr';
import { AudioMgr } from '../../src/ui/AudioMgr';
import { CommonUi } from '../../src/ui/CommonUi';
import { CompAction } from '../../src/ui/CompAction';
import { CompCreate } from '../../src/ui/CompCreate';
import { ResMgr } from '../../src/ui/ResMgr';

const PLOTS = 14;

/** What screens need beside the tables and formulas, which the server's world has bound. Nobody answers requests. */
export const services = (): Partial<Registry> => ({
  action: CompAction,
  audioMgr: new AudioMgr(),
  comp: CompCreate,
  commonUi: CommonUi,
  config: GameConfig,
  data: new DataMgr(),
  enum: GlobalEnumConfig,
  front: CommonFront,
  fun: CommonFun,
  game: { init: () => {} } as unknown as Registry['game'],
  gameNetMgr: { recheckDisconnect: () => {} } as unknown as Registry['gameNetMgr'],
  lang: Lang,
  http: { sendRequest: () => {}, sendPost: () => {} } as unknown as Registry['http'],
  net: { sendPbMsg: () => true, watchAnswers: () => () => false } as unknown as Registry['net'],
  pb: {} as Registry['pb'],
  ngm: NoviceGuideMgr,
  pageVars: GamePageVars,
  resMgr: ResMgr,
  sort: CommonSort,
  userMgr: owner(),
});

const town = (serverId: number, name: string) => ({ serverId, name, state: 0, url: '' });

/** Whoever looks at the screens has been in business for a while. */
function owner(): UserMgr {
  const now = reg.time.getServerTime();
  const player = establish(newPlayer(1, 1, '', now), '林家小宝', PLOTS, now);
  const { playerId, playerName, headUrl, sex, vipLevel, systemOpenId, businessCoin } = player;
  const { company, cooperations, sites, totalCooperationGoldSpeed } = player;
  return Object.assign(formulas(player), {
    ...{ playerId, playerName, headUrl, sex, vipLevel, systemOpenId, businessCoin },
    serverList: { 1: town(1, '金湾新城'), 2: town(2, '铜雀街') },
    ...{ investList: { 1: company }, cooperations, totalCooperationGoldSpeed },
    talentLearns: Object.fromEntries(sites.map(site => [site.investmentId, site])),
  });
}
