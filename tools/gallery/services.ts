import { tables } from '../../assets/tables';
import { Arith } from '../../src/core/Arith';
import { CommonFront } from '../../src/core/CommonFront';
import { CommonTime } from '../../src/core/CommonTime';
import { GlobalEnumConfig } from '../../src/core/GlobalEnumConfig';
import type { Registry } from '../../src/core/registry';
import { Tool } from '../../src/core/Tool';
import { CommonDB } from '../../src/data/CommonDB';
import { DbGoods } from '../../src/data/DbGoods';
import { AudioMgr } from '../../src/ui/AudioMgr';
import { CommonUi } from '../../src/ui/CommonUi';
import { ResMgr } from '../../src/ui/ResMgr';

/** What screens need when nobody is logged in. */
export const services = (): Partial<Registry> => {
  const db = new CommonDB();
  db.setTables(tables);
  db.initStaticData();
  return {
    db,
    arith: Arith,
    audioMgr: new AudioMgr(),
    commonUi: CommonUi,
    enum: GlobalEnumConfig,
    front: CommonFront,
    goods: DbGoods,
    resMgr: ResMgr,
    time: CommonTime,
    tool: Tool,
  };
};
