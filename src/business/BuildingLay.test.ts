import { afterEach, beforeEach, expect, test } from 'vitest';
import { ErJiFingerDB, NoviceGuidesDB } from '../../assets/tables/guides';
import { ids } from '../../assets/tables/ids';
import { register } from '../../server/accounts';
import type { Player } from '../../server/player';
import { newTalent } from '../../server/roster';
import { type Served, serve } from '../../server/serve';
import { bindClient, logIn, logOut } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { GamePageVars } from '../boot/GamePageVars';
import { systemOpenId } from '../core/enums/home';
import { Lang } from '../core/Lang';
import { reg } from '../core/registry';
import { engine, type Node } from '../engine';
import { CommonFun } from '../home/CommonFun';
import { UserMgr } from '../player/UserMgr';
import { missing } from '../ui/bind';
import { CompAction } from '../ui/CompAction';
import { stage } from '../ui/testing';
import prefab from './BuildingLay.prefab';

const SCREEN = 'BuildingLay';
const PANCAKES = 200100;
const TALENT = 500001;

test('the guides point at buttons that are there', () => {
  const screen = engine.instantiate(prefab);
  const steps = Object.values(NoviceGuidesDB).flatMap(({ data }) => data.split('&'));
  const hints = Object.values(ErJiFingerDB).map(({ compPath }) => compPath);
  const paths = [...steps, ...hints].flatMap(text => text.split('^')).filter(path => path.startsWith(`${SCREEN}/`));
  expect(paths.length).toBeGreaterThan(0);
  expect(paths.filter(path => !screen.find(path.slice(SCREEN.length + 1)))).toEqual([]);
});

let served: Served;
let player: Player;
let root: Node;

beforeEach(async () => {
  served = await serve();
  bindClient();
  player = register(served.game, { userName: 'dev', serverId: 1 });
  Object.assign(player, {
    gold: '1000000',
    systemOpenId: 2 ** systemOpenId.SYSTEM_TALENT,
    talents: [newTalent(TALENT)],
    items: [{ itemId: 1, itemType: ids.buildingCard, num: 50, isExist: true }],
  });
  reg.userMgr = new UserMgr();
  reg.net.resvMsg = {
    smPlayerData: record => reg.userMgr.initUserData(record),
    smPlayerOtherData: record => reg.userMgr.initSyncPlayerOtherData(record),
    smAttriuteArr: ({ attrs }) => reg.userMgr.syncUserData(attrs),
    smDepotData: record => reg.userMgr.updateDepotDataByMsg(record),
    smBuildingList: record => reg.userMgr.initBuildListByMsg(record),
    smTalentList: record => reg.userMgr.initSyncTalentList(record),
  };
  await logIn(served.port, player.playerId);
  ({ root } = await stage('mainBaseLay'));
  const ngm = { isHaveNovice: () => false };
  Object.assign(reg, { action: CompAction, fun: CommonFun, lang: Lang, ngm, pageVars: GamePageVars });
});

afterEach(async () => {
  logOut();
  await served.close();
});

async function open(): Promise<void> {
  reg.commonUi.createBuildLay(player.buildings[0] ?? { buildingId: PANCAKES, staffCount: 0, level: 1, talentIds: [] });
  await eventually(() => expect(reg.ui.buildingLay?.valid).toBe(true));
}
const tap = (path: string) => root.find(path)!.emit('click');
const building = () => player.buildings[0];
const until = (state: object) => eventually(() => expect(building()).toMatchObject(state));

test('a building is put up, staffed and raised, and gets its talents', async () => {
  await open();
  tap('BuildingLay/lockedFace/jianzaoBut');
  await until({ staffCount: 1 });
  await eventually(() => expect(root.child(SCREEN)?.valid).toBeFalsy());
  engine.flushDestroyed();

  await open();
  for (let i = 0; i < 9; i++) tap('BuildingLay/staffCard/zhaomuBut');
  for (let frame = 0; frame < 40; frame++) engine.step(0.03);
  await until({ staffCount: 10 });
  tap('BuildingLay/upgradeCard/shengjiBut');
  await until({ level: 2 });
  await eventually(() => expect(root.child('buildUpdateLay')).toBeTruthy());

  root.find('BuildingLay/tabs')!.children[1]!.emit('touchend');
  tap('BuildingLay/dispatchPage/pinqingBut');
  await eventually(() => expect(reg.ui.buildEmpoyTalentLay?.valid).toBe(true));
  expect(root.child(SCREEN)?.active).toBe(false);
  reg.ui.buildEmpoyTalentLay?.['choose'](TALENT);
  tap('buildEmpoyTalentLay/confirmBut');
  await until({ talentIds: [TALENT] });
  await eventually(() => expect(root.child('buildEmpoyTalentLay')?.valid).toBeFalsy());
  engine.flushDestroyed();
  expect(root.child(SCREEN)?.active).toBe(true);
  expect([...missing]).toEqual([]);
});
