import { battleType, warAttackType } from '../../core/enums/rivals';
import { html2Escape } from '../../core/markup';
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import { Button, Component, Label, Node, RichText } from '../../engine';
import type { ConsortiumNoticeTemp } from '../../net/records';
import { bind, bindUnder } from '../../ui/bind';
import { onRowTap, rowsMoved } from '../../ui/common/taps';
import { color } from '../../ui/kit/look';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { enableButton } from '../../ui/widgets/states';
import { askForNews } from '../core/ConsortiumSingleBattleInfo';
import { showActionsFor, showWarrior, type Warrior } from '../core/warrior';

declare module '../../core/registry' {
  interface Screens {
    consortiumBattleInfo: ConsortiumBattleInfo;
  }
}

const DATE_AND_DAY = 3;

const winnerOf = (news: ConsortiumNoticeTemp): Warrior => ({
  playerId: news.userid,
  playerName: news.nickname,
  unionName: news.unionName,
  titleId: news.titleId,
  titleName: news.titleName,
  city: news.city,
  headUrl: news.headUrl,
  time: news.lastupdatetime,
});

const challenge = ({ userid }: ConsortiumNoticeTemp) =>
  reg.commonUi.createBattleArrayLay({
    type: battleType.CONSORTIUM,
    fightUserId: userid,
    atackType: warAttackType.FROM_NEWS,
  });

/** The paper of the business war: who has beaten many at once, each with a challenge beside him. */
export class ConsortiumBattleInfo extends Component {
  static readonly key = 'consortiumBattleInfo';
  private readonly ui = bind(this, {
    dateLab: Label,
    lastLab: Label,
    lastBut: Button,
    hintRit: RichText,
    list: ScrollViewEx,
  });

  override onLoad(): void {
    const { db, lang, time, userMgr } = reg;
    const { dateLab, hintRit, list } = this.ui;
    dateLab.text = time.TimeToDateHang(time.getServerTime(), DATE_AND_DAY) ?? '';
    hintRit.text = lang.get('SZ_shangbaoLay_kill_person', db.CONSORTIUM_NOTICE_TIMES);
    fillList(list, {
      records: () => userMgr.battleNotices1,
      fill: (cell, news) => this.fill(cell, news),
      tap: news => showActionsFor(winnerOf(news)),
    });
    this.updateUiInfo();
    this.readNews();
  }

  updateNews(): void {
    rowsMoved(this);
    this.readNews();
  }

  private readNews(): void {
    reg.userMgr.newPaper = 0;
    refresh('consortium', 'updateRedPoint');
    askForNews();
  }

  updateUiInfo(): void {
    const { lastBut, lastLab, list } = this.ui;
    const news = reg.userMgr.battleNotices1;
    const latest = news.findLast(({ lastupdatetime }) => lastupdatetime === news[0]!.lastupdatetime);
    lastLab.text = latest?.nickname ?? '-';
    enableButton(lastBut, latest !== undefined, '还没有可以挑战的对手');
    onRowTap(this, lastBut.node, () => latest && challenge(latest));
    list.reloadData();
  }

  private fill(cell: Node, news: ConsortiumNoticeTemp): void {
    const { userMgr } = reg;
    const times = `<color=${color.good.onLight}>${news.times}</color>`;
    showWarrior(cell, winnerOf(news), `击败了玩家${html2Escape(news.fightNickName)}${times}人`);
    bindUnder(cell, 'friendSpr', Node).active = userMgr.isFriendByUserId(news.userid);
    bindUnder(cell, 'unionSpr', Node).active = userMgr.isUnionByUserId(news.userid);
    onRowTap(this, bindUnder(cell, 'tiaozhanBut', Node), () => challenge(news));
  }
}
