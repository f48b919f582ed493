import { tables } from '../assets/tables';
import { Arith } from '../src/core/Arith';
import { CommonTime } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import { Tool } from '../src/core/Tool';
import { CommonDB } from '../src/data/CommonDB';
import { DbGoods } from '../src/data/DbGoods';
import { UserMgr } from '../src/player/UserMgr';
import type { Player } from './player';

// The game's own tables and formulas: what the server charges and pays is what the client shows.
reg.arith = Arith;
reg.time = CommonTime;
reg.tool = Tool;
reg.goods = DbGoods;
reg.db = new CommonDB();
reg.db.setTables(tables);
reg.db.initStaticData();

/** Seconds by which the town is ahead of the only clock that the formulas know: that of its machine may have been set back. */
let lead = () => 0;

export function reckonBy(townTime: () => number): void {
  lead = () => townTime() - reg.time.getServerTime();
}

/** The player as his client would compute with him. */
export function formulas(player: Player): UserMgr {
  // A client of the same process must not redraw its screens for everybody whom the server reckons up.
  const { ui } = reg;
  reg.ui = {};
  try {
    return recalled(player);
  } finally {
    reg.ui = ui;
  }
}

function recalled(player: Player): UserMgr {
  const user = new UserMgr();
  const { gold, diamond, finance, talentExp, consortiumCurrency, goldSpeed, mansionLevel, identityId } = player;
  Object.assign(user, { gold, diamond, finance, talentExp, consortiumCurrency, goldSpeed, mansionLevel, identityId });
  user.goldSpeedAddValue = player.goldSpeedAddValue;
  const ahead = lead();
  for (const end of ['weekCardEndTime', 'lifelongCardEndTime', 'goldSpeedAddEndTime'] as const) {
    user[end] = player[end] - ahead;
  }
  user.updateDepotDataByMsg({ items: player.items });
  user.initUserBuyShopCount({ list: player.bought });
  user.initVehicleList({ list: player.vehicles });
  user.initSyncTalentList({ list: player.talents });
  user.initBuildListByMsg({ buildList: player.buildings });
  user.initBuildManagerByMsg({ buildMangerList: player.managers });
  user.syncMissonData(player);
  user.initForumSkill(player.forumSkills.map((level, index) => ({ skillid: index + 1, level })));
  return user;
}
