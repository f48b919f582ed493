/*
 * Lists the wishes and rumours that other players have left and sums up the bonus they make.
 * Loading wires the list to the records of the user manager, and updateUiInfo then clears the mark
 * for new entries, writes the bonus and the rules, and reloads the rows. A later change of
 * heartNum redraws the bonus alone and leaves the list as it stands.
 */
import { HOUR } from '../core/CommonTime';
import { wishType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import type { WishRumorTemp } from '../net/records';
import { heartPercent } from '../player/friends';
import type { Changed } from '../player/screens';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { meet } from '../ui/widgets/RaceRow';

const good = (text: string) => `<color=${color.good.onLight}>${text}</color>`;
const bad = (text: string) => `<color=${color.bad.onLight}>${text}</color>`;

/** What the neighbours think of the player: who has praised his town, who has spread rumours, and what it comes to. */
export class HeartAddLay extends Component {
  static readonly key = 'heartAddLay';
  private readonly ui = bind(this, { Lab: Label, contextRit: RichText, list: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.list, {
      // A function rather than the array itself, so a list that is replaced in the user manager is
      // found at the next read.
      records: () => reg.userMgr.wishRumorList,
      fill: fillWish,
      tap: ({ userid, nickname }, _, cell) => meet({ playerId: userid, playerName: nickname }, cell),
    });
    // Comes after fillList because it reloads the list, which by then needs its records and its
    // fill function.
    this.updateUiInfo();
  }

  /** Whoever comes while it is open is no news any more. */
  updateUiInfo(): void {
    reg.userMgr.isHaveNewWishRumor = false;
    const { BLESSING_ADD_LIMIT_PRE: limit, BLESSING_ADD_TIME: pause } = reg.db;
    this.showBonus();
    // The pause is divided by HOUR and cut to whole hours, so one and a half hours would read as
    // 1.
    this.ui.contextRit.text = [
      `每次被点赞${good(' +1% ')}最多${good(` +${limit}% `)}`,
      `每次被谣言${bad(' -1% ')}最多${bad(` -${limit}% `)}`,
      `<color=${color.text.onLightSoft}>加成会慢慢恢复到0%,每${Math.trunc(Number(pause) / HOUR)}小时恢复1%</color>`,
    ].join('<br/>');
    this.ui.list.reloadData();
  }

  updateAttriUiInfo({ heartNum }: Changed): void {
    if (heartNum) this.showBonus();
  }

  private showBonus(): void {
    const bonus = heartPercent(reg.userMgr.heartNum);
    // A negative number brings its own sign: 3 gives +3%, 0 gives +0% and -2 gives -2%.
    this.ui.Lab.text = `${bonus < 0 ? '' : '+'}${bonus}%`;
  }
}

function fillWish(row: Node, wish: WishRumorTemp): void {
  const { commonUi, fun, time, userMgr } = reg;
  userMgr.updatePlayerNameUnionNameShow(bindUnder(row, 'idRit', RichText), wish.nickname, wish.unionName);
  showHead(bindUnder(row, 'headSpr', Sprite), wish.headUrl);
  commonUi.updateIndetityInfoByData(bindUnder(row, 'identityBut', Node), wish.titleId, wish.titleName);
  commonUi.updateCityInfoByCityName(bindUnder(row, 'cityInfo', Node), wish.city);
  bindUnder(row, 'shijianLab', Label).text = time.timeToSubTimeString(wish.lastupdatetime);
  // Whatever is not LIKE is worded as a rumour, so a further kind of operType would need its own
  // case here.
  bindUnder(row, 'jibaiRit', RichText).text =
    wish.operType === wishType.LIKE ? `看你骨格精奇,对你${good('赞赞赞')}` : `对你羡慕嫉妒恨,释放了${bad('谣言')}`;
  onTap(bindUnder(row, 'tiaozhanBut', Button).node, () => fun.lookOtherPlayerInfo(wish.userid));
}
