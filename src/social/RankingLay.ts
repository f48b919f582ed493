import { rankCrossType, rankType } from '../core/enums/social';
import { html2Escape } from '../core/markup';
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import { worshipGold } from '../player/ranks';
import type { Changed } from '../player/screens';
import type { UserMgr } from '../player/UserMgr';
import { LARGEST, num } from '../player/values';
import { canWorship, hasWorshipped, heldBoard, statueOf } from '../player/worship';
import { bind, bindUnder } from '../ui/bind';
import { showRedPoint } from '../ui/common/redPoints';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { showMyRank } from '../ui/features/boards';
import { NOBODY } from '../ui/features/portraits';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { meet } from '../ui/widgets/RaceRow';
import { enableButton } from '../ui/widgets/states';
import { Tabs } from '../ui/widgets/Tabs';
import { fillRanked, identityOf, levelByExp, type Ranked } from './rankedRow';

declare module '../core/registry' {
  interface Screens {
    rankingLay: RankingLay;
  }
}

interface BoardKind {
  column: string;
  unit: string;
  own(player: UserMgr): number | string | null | undefined;
}

const { GOLD_SPEED, INVESTMENT_COOPERATION_GOLD_SPEED, CONSORTIUM_TURN_TIMES, VEHICLE_LOOSE_MONEY } = rankType;
const { UNION, INVEST_DAY, INVEST_WEEK, FAME_HALL, TALENT_ATTRI } = rankType;
const { BASE, CROSS } = rankCrossType;

/** What the server says beside the board: the player state doesn't know it. */
const toldWith =
  (board: number): BoardKind['own'] =>
  ({ rankList }) =>
    rankList[board]?.value;
const invested = (board: number): BoardKind => ({ column: '投资次数', unit: '次', own: toldWith(board) });

const KINDS: Record<number, BoardKind> = {
  [GOLD_SPEED]: { column: '赚钱速度', unit: '金/秒', own: player => player.goldSpeed },
  [INVESTMENT_COOPERATION_GOLD_SPEED]: {
    column: '赚钱速度',
    unit: '金/秒',
    own: player => player.totalCooperationGoldSpeed,
  },
  [CONSORTIUM_TURN_TIMES]: { column: '商战积分', unit: '分', own: player => player.consortium?.score },
  [VEHICLE_LOOSE_MONEY]: { column: '散财金额', unit: '钻', own: player => player.looseMoneyReward },
  [UNION]: { column: '等级', unit: '级', own: player => player.union && levelByExp(player.union.experience) },
  [INVEST_DAY]: invested(INVEST_DAY),
  [INVEST_WEEK]: invested(INVEST_WEEK),
  [FAME_HALL]: { column: '人气值', unit: '', own: toldWith(FAME_HALL) },
  [TALENT_ATTRI]: { column: '人才总能力', unit: '', own: player => player.getAllTalentAllAttriValue() },
};

/** Boards among which one opening stays, by the tabs that lead to them. */
const OWN = {
  tabs: 'ownTabs',
  title: '本服排行榜',
  boards: [GOLD_SPEED, CONSORTIUM_TURN_TIMES, TALENT_ATTRI],
} as const;
const TOWNS = { tabs: 'crossTabs', title: '跨服排行榜', boards: [GOLD_SPEED, UNION] } as const;
const INVESTORS = { tabs: 'investTabs', title: '投资排行榜', boards: [INVEST_DAY, INVEST_WEEK] } as const;
const FAME = { tabs: 'fameTabs', title: '名人堂', boards: [FAME_HALL] } as const;

/** Races whose conditions are about investing. */
const INVEST_RACES = [23, 27];
/** Seconds for which the board of all unions stands. */
const UNIONS_STAND = 60;
/** Around the letters on the steps of the first three. */
const EDGES = ['#A9560F', '#4F6488', '#8A4A20'];

/** Who earns, fights and gathers most: one board at a time, and a bow before somebody on it once a day. */
export class RankingLay extends Component implements Told<'RankingLay'> {
  static readonly key = 'rankingLay';
  private state = GOLD_SPEED;
  private crossType = BASE;
  private readonly ui = bind(this, {
    titleLab: Label,
    ownTabs: Tabs,
    crossTabs: Tabs,
    investTabs: Tabs,
    fameTabs: Tabs,
    list: ScrollViewEx,
    valueTitleLab: Label,
    myPaiming: Label,
    myNicheng: Label,
    myLun: Label,
    mobaiLab: Node,
    mobaiBut: Button,
    chongbangBut: Button,
  });

  setState(type: number, scope = BASE): void {
    this.state = type;
    this.crossType = scope;
    this.updateState();
  }

  override onLoad(): void {
    const { ui, mode } = this;
    for (const tabs of ['ownTabs', 'crossTabs', 'investTabs', 'fameTabs'] as const) {
      ui[tabs].node.active = tabs === mode.tabs;
      ui[tabs].onChange = index => this.setState(mode.boards[index]!, this.crossType);
    }
    ui.titleLab.text = mode.title;
    onTap(ui.mobaiBut.node, () => this.worship());
    onTap(ui.chongbangBut.node, () => reg.commonUi.createActivityTimeLimitRank(() => this.node.destroy()));
    this.updateState();
  }

  /** Asks for the board; what is held is shown meanwhile. */
  updateState(): void {
    if (!this.loaded) return;
    const { state, crossType, mode, ui } = this;
    const { userMgr, time } = reg;
    ui[mode.tabs].chosen = (mode.boards as readonly number[]).indexOf(state);
    if (crossType === BASE) userMgr.sendRankMsg(state);
    else if (state !== UNION) userMgr.sendCrossRankMsg(state);
    else if (time.getServerTime() - (userMgr.crossRankList[UNION]?.coolTime ?? 0) > UNIONS_STAND) {
      userMgr.sendCrossUnionRankMsg();
    }
    ui.list.scrollToTop();
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    if (!this.loaded) return;
    const { ui, rows, kind, amountOf } = this;
    ui.valueTitleLab.text = kind.column;
    this.showOwn();
    for (const place of [0, 1, 2]) this.showWinner(place, rows[place]);
    fillList(ui.list, {
      records: () => rows,
      fill: (cell, row, index) => fillRanked(cell, row, index + 1, amountOf(row), this.crossType === CROSS),
      tap: (row, _, cell) => {
        if (this.state !== FAME_HALL && !this.isUnions) meet(row, cell);
      },
    });
    this.updateMobaiButState();
    this.updateRedPoint();
  }

  /** A new day begins with everybody to be worshipped again. */
  updateAttriUiInfo({ worshipTimes }: Changed): void {
    if (!worshipTimes) return;
    this.updateMobaiButState();
    this.updateRedPoint();
  }

  updateMobaiButState(): void {
    const { ui, mode } = this;
    const isServed = mode === OWN || mode === TOWNS;
    ui.mobaiLab.active = ui.mobaiBut.node.active = isServed;
    enableButton(ui.mobaiBut, !hasWorshipped(this.statue), '今天已经膜拜过了，请明天再来');
    ui.chongbangBut.node.active =
      mode === INVESTORS && INVEST_RACES.some(type => reg.userMgr.isActivityStartByConditionType(type));
  }

  updateRedPoint(): void {
    const { mode, ui, crossType, state } = this;
    if (mode !== OWN && mode !== TOWNS) return;
    for (const [index, board] of mode.boards.entries()) ui[mode.tabs].showRed(index, canWorship(board, crossType));
    showRedPoint(ui.mobaiBut.node, canWorship(state, crossType));
  }

  private get mode() {
    if (this.crossType === CROSS) return TOWNS;
    if (this.state === FAME_HALL) return FAME;
    return [INVEST_DAY, INVEST_WEEK].includes(this.state) ? INVESTORS : OWN;
  }

  private get kind(): BoardKind {
    return KINDS[this.state]!;
  }

  private get isUnions(): boolean {
    return this.state === UNION;
  }

  private get board() {
    return heldBoard(this.state, this.crossType);
  }

  private get rows(): Ranked[] {
    return this.board?.list ?? [];
  }

  private get statue(): number {
    return statueOf(this.state, this.crossType);
  }

  private readonly amountOf = ({ totalAsset, exp }: Ranked): string =>
    this.isUnions ? `${levelByExp(exp)}级` : reg.arith.getCostStrUnitNumber(totalAsset ?? 0) + this.kind.unit;

  private showOwn(): void {
    const { ui, kind, isUnions, rows, board } = this;
    const { userMgr, arith } = reg;
    const value = arith.getCostStrUnitNumber(kind.own(userMgr) || 0) + kind.unit;
    const place = rows.findIndex(({ unionId }) => unionId && unionId === userMgr.union?.unionId);
    ui.myNicheng.text = isUnions ? (userMgr.union?.unionName ?? '无商会') : userMgr.playerName;
    ui.myLun.text = isUnions && !userMgr.union ? '暂无' : value;
    ui.myPaiming.text = board ? showMyRank(isUnions ? place + 1 || -1 : board.rank, 1) : '';
  }

  private showWinner(place: number, row: Ranked | undefined): void {
    const head = bindUnder(this.node, `head${place + 1}`, Sprite);
    const text = bindUnder(this.node, `des${place + 1}`, RichText);
    const vacant = this.board ? '虚位以待' : '';
    const lines = row ? this.praise(row) : ['', vacant, ''];
    const [title, name, value] = lines.map(line => html2Escape(line));
    text.text = `<outline color=${EDGES[place]} width=2><size=20>${title}</size><br/><size=${this.isUnions ? 21 : 26}>${name}</size><br/><color=#FFF3B0>${value}</color></outline>`;
    if (!row) ResMgr.loadSpf(NOBODY, head);
    else if (this.isUnions) ResMgr.loadSpf(`myGui/common/ranking_icon_0${place + 4}`, head);
    else showHead(head, row.headUrl ?? null);
  }

  private praise(row: Ranked): string[] {
    if (this.isUnions) return [unionTitle(row.unionName), `会长:${row.masterName ?? ''}`, this.amountOf(row)];
    return [`[${identityOf(row)}]`, row.playerName ?? '', this.amountOf(row)];
  }

  /** Before somebody on the board, but never before himself. */
  private worship(): void {
    const { userMgr, pb, commonUi } = reg;
    const others = this.rows.filter(({ playerId, unionId }) =>
      this.isUnions ? unionId !== userMgr.union?.unionId : playerId !== userMgr.playerId,
    );
    const honoured = others[Math.floor(Math.random() * others.length)];
    if (!honoured) {
      commonUi.createShowTipInfo('暂无榜单，不能膜拜哦！');
      return;
    }
    const { masterName, playerName, titleId, titleName, headUrl, exp, unionName, serverId } = honoured;
    const whom = this.isUnions
      ? { nickname: masterName, isUnion: true, exp, unionName, serverId }
      : { nickname: playerName, titleId, titleName, headUrl };
    const message = this.crossType === CROSS ? pb.M_ID_CROSS_RANK_WORSHIP : pb.M_ID_RANK_WORSHIP;
    request(message, { type: this.statue }, reply => {
      userMgr.worshipTimes = num(reply.worshipTimes);
      const gold = reply.gold === LARGEST ? worshipGold(userMgr) : reply.gold;
      commonUi.createMoBaiLay({ ...reply, gold, ...(reply.nickname ? {} : whom) });
      if (!this.valid) return;
      this.updateMobaiButState();
      this.updateRedPoint();
    });
  }
}
