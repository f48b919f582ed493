/*
 * Shows the player's identity, income and settings, and opens the dialogs that change them.
 * Loading hangs the handlers on the buttons, hides what the configuration rules out and then draws
 * everything through showPlayerInfo. That method also calls loopUpdate, which redraws just the
 * figures that change with time, and the methods for the face and the place button. State is read
 * anew from reg at each drawing, so whoever changes the player has only to call the matching
 * method afterwards.
 */
import { cardType } from '../core/enums/goods';
import { isAudit } from '../core/isAudit';
import { reg } from '../core/registry';
import { Button, Component, EditBox, Label, Node, RichText, Sprite } from '../engine';
import { areCardsSold, hasCard } from '../player/cards';
import { hasMoved } from '../player/profile';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';
import { color } from '../ui/kit/look';
import { request } from '../ui/request';
import { showHead } from '../ui/widgets/heads';
import { place } from './place';
import { SettingSwitch } from './SettingSwitch';

declare module '../core/registry' {
  interface Screens {
    playerInfoLay: PlayerInfoLay;
  }
}
/**
 * Adds the call for changing account to the platform's type, which the handler of changeAcount
 * relies on.
 */
declare module '../core/platform' {
  interface Platform {
    switchAccount(): void;
  }
}

/** The mansion's bonus is kept in thousandths. */
const PER_MILLE = 10;
/**
 * A fixed text, not worked out from the player's state.
 */
const OFFLINE_INCOME = '1天';
/** Where the bonus stands as long as there are cards below it. */
const ABOVE_CARDS = 44;

/** Who the player is, what he earns, and how he likes to play. */
export class PlayerInfoLay extends Component {
  static readonly key = 'playerInfoLay';
  private readonly ui = bind(this, {
    headSpr: Sprite,
    chargeHeadBut: Button,
    nameLab: Label,
    copyBut: Button,
    gaimingBut: Button,
    identityBut: Node,
    uidLabel: Label,
    idBgSpr2: Button,
    idLab2: Label,
    addressSpr: Node,
    addressLab: Label,
    dingweiBut: Button,
    zongLab: Label,
    speedRit: RichText,
    dianjiLab: Label,
    lixianLab: Label,
    additionRit: RichText,
    zhoukaSpr: Node,
    zhongshenkaSpr: Node,
    zhoukaLab: Label,
    yinyueLab: SettingSwitch,
    yinxiaoLab: SettingSwitch,
    cheduiLab: SettingSwitch,
    duihuanmaSpr: Node,
    edb: EditBox,
    duihuanBut: Button,
    qqLay: Node,
    qqLab: Label,
    fuzhiBut: Button,
    changeAcount: Button,
  });

  override onLoad(): void {
    const { ui } = this;
    const { commonUi, config, db, enum: enums, tool, userMgr } = reg;
    onTap(ui.chargeHeadBut.node, () => commonUi.createSelectHeadLay());
    // Copies the full name, while the label shows what subNameLen makes of it.
    onTap(ui.copyBut.node, () => tool.copyClipboard(userMgr.playerName));
    onTap(ui.gaimingBut.node, () => commonUi.createChangeNameByState(enums.changeNameType.PLAYER_CHANGE_NAME));
    onTap(ui.idBgSpr2.node, askToChangeServer);
    onTap(ui.dingweiBut.node, () => this.openLocation());
    onTap(ui.addressSpr, () =>
      hasMoved(userMgr) ? commonUi.createShowTipInfo('地区只能修改一次') : this.openLocation(),
    );
    onTap(ui.duihuanBut.node, () => this.redeem());
    onTap(ui.fuzhiBut.node, () => tool.copyClipboard(db.QQNumberDB));
    // Without a platform sdk the tap does nothing.
    onTap(ui.changeAcount.node, () => globalThis.sdk?.switchAccount());
    ui.gaimingBut.node.active = !isAudit();
    ui.qqLay.active = Boolean(db.QQNumberDB);
    ui.qqLab.text = `加入官方Q群[${db.QQNumberDB}]点群公告领取兑换码`;
    // Hidden together under isBanShu, as is the row for codes below.
    for (const { node } of [ui.cheduiLab, ui.changeAcount]) node.active = !config.isBanShu;
    ui.duihuanmaSpr.active = !config.isBanShu;
    this.showSwitches();
    this.showPlayerInfo();
  }

  /** After a new name or a new place as well. */
  showPlayerInfo(): void {
    const { ui } = this;
    const { config, tool, userMgr } = reg;
    ui.nameLab.text = tool.subNameLen(userMgr.playerName);
    ui.uidLabel.text = `ID:${userMgr.playerId}`;
    // No town may be chosen yet, and then the label stays blank.
    ui.idLab2.text = config.curSelectServer?.name ?? '';
    const { provincial, city } = place();
    ui.addressLab.text = `${provincial}  ${city}`;
    showIdentity(ui.identityBut);
    ui.lixianLab.text = OFFLINE_INCOME;
    this.loopUpdate();
    this.updatePlayerHeadUi();
    this.updatePlayerDingWeiRed();
  }

  /** Once a second: cards run out, wishes come and go, and what he earns changes with them. */
  loopUpdate(): void {
    const { ui } = this;
    const { userMgr } = reg;
    // The total is read again at each call, so a card that has run out shows without reopening the
    // screen.
    ui.zongLab.text = speedText(userMgr.goldSpeed);
    ui.speedRit.text = fact('建筑赚钱：', speedText(userMgr.getTotalBuildGoldSpeed()));
    this.showBonus();
  }

  updatePlayerHeadUi(): void {
    showHead(this.ui.headSpr, reg.userMgr.headUrl);
  }

  /** The place can be told once. Until he has looked where, the button asks for it. */
  updatePlayerDingWeiRed(): void {
    const { dingweiBut } = this.ui;
    const { dingweiTime } = reg.front.getStaticUserData();
    // Follows the same hasMoved test as the tap on the address, which shows a tip once the place
    // has been changed.
    dingweiBut.node.active = !hasMoved(reg.userMgr);
    bindUnder(dingweiBut.node, 'redSpr', Node).active = !dingweiTime || dingweiTime >= reg.time.getZeroTimeIn(1);
  }

  /** What the mansion, the cards and the neighbours' wishes add to the income of the town. */
  private showBonus(): void {
    const { ui } = this;
    const { arith, db, userMgr } = reg;
    // There may be no record for this level. The bonus then counts as 0, the income per tap as 0,
    // and the mansion's line is left out below.
    const mansion = db.MansionUpdateDB[userMgr.mansionLevel];
    // Ten thousandths make one percent and the rest is cut off: 125 gives 12, not 12.5.
    const mansionBonus = Math.trunc(num(mansion?.addGoldAddition) / PER_MILLE);
    ui.dianjiLab.text = `${arith.getCostStrUnitNumber(mansion?.addGoldSpeed ?? 0)}金/次`;
    const blessing = num(userMgr.heartNum);
    // Draws the cards and also returns their share, so it must run before the text that adds it
    // up.
    const cards = this.showCards();
    // The total is a plain sum: 12 from the mansion, 30 from cards and -4 from wishes give 38%.
    // Entries that come out as false or undefined are filtered away, so no blank line is left for
    // them.
    ui.additionRit.text = [
      `<color=${color.good.onLight}>总加成：${mansionBonus + cards + blessing}%</color>`,
      mansion && fact('豪宅加成：', `${mansionBonus}%`),
      (cards > 0 || areCardsSold()) && fact('福利卡加成：', `${cards}%`),
      fact('祝福加成：', `${blessing}%`),
    ]
      .filter(Boolean)
      .join('<br/>');
  }

  /** Pale ones are not bought. Gives what the others add. */
  private showCards(): number {
    const { ui } = this;
    const { db, time, userMgr } = reg;
    const hasWeek = hasCard(userMgr, cardType.WEEK_CARD);
    const hasLifelong = hasCard(userMgr, cardType.LIFELONG_CARD);
    // A card that he holds stays visible even when cards are not sold.
    ui.zhoukaSpr.active = hasWeek || areCardsSold();
    ui.zhongshenkaSpr.active = hasLifelong || areCardsSold();
    // With either card in view the text moves up to make room, otherwise it returns to the middle.
    ui.additionRit.node.y = ui.zhoukaSpr.active || ui.zhongshenkaSpr.active ? ABOVE_CARDS : 0;
    bindUnder(ui.zhoukaSpr, 'spr', Sprite).grey = !hasWeek;
    bindUnder(ui.zhongshenkaSpr, 'spr', Sprite).grey = !hasLifelong;
    ui.zhoukaLab.text = hasWeek ? `剩余${time.getTianStrByEndTime(userMgr.weekCardEndTime)}` : '';
    // Only cards that he holds count, and both together add up.
    return (hasWeek ? db.weekAddGoldAdition : 0) + (hasLifelong ? db.lifelongAddGoldAdition : 0);
  }

  private showSwitches(): void {
    const { ui } = this;
    const { audioMgr, userMgr } = reg;
    // Asked for at each use, since music may not be there yet. The empty object then stands in,
    // and the switches show as on because only false counts as off.
    const sound = (): Partial<typeof audioMgr.music> => audioMgr.music ?? {};
    ui.yinyueLab.show(
      () => sound().bgmIsPlay !== false,
      () => (sound().bgmIsPlay ? audioMgr.stopBGM() : audioMgr.startBGM()),
    );
    ui.yinxiaoLab.show(
      () => sound().sfxIsPlay !== false,
      () => (sound().sfxIsPlay ? audioMgr.pauseSFX() : audioMgr.resumeSFX()),
    );
    const save = userMgr.getSaveUserData();
    const seesParades = () => save.isLookVehicleList !== false;
    ui.cheduiLab.show(seesParades, () => {
      // A value never set counts as on, so the first tap stores false. The change is made on the
      // saved object itself and must be followed by setSaveUserData to be kept.
      save.isLookVehicleList = !seesParades();
      userMgr.setSaveUserData();
    });
  }

  private openLocation(): void {
    reg.commonUi.createChangeLocationLay();
    // The time is noted when the dialog opens, whether or not he then picks a place. It is saved
    // before the red points here and on the main screen are redrawn, because
    // updatePlayerDingWeiRed reads it from the stored data.
    reg.front.getStaticUserData().dingweiTime = reg.time.getServerTime();
    reg.front.setStaticUserData();
    this.updatePlayerDingWeiRed();
    // The main screen may not be there, and then only this one is redrawn.
    reg.ui.main?.updatePlayerDingWeiRed();
  }

  private redeem(): void {
    // Some keyboards end each word with a space.
    const code = this.ui.edb.text.trim();
    // A field with nothing but spaces sends no request. The reward window opens from the answer,
    // not from the tap.
    if (code)
      request(reg.pb.M_ID_COVERSION_REWARD, { code }, ({ reward }) =>
        reg.commonUi.createRewardGet({ reward: reward ?? '' }),
      );
  }
}

function showIdentity(badge: Node): void {
  const { commonUi, db, userMgr } = reg;
  const { identityId } = userMgr;
  // An identity without an entry in StatusDB hides the badge, though its label is still filled.
  badge.active = Boolean(db.StatusDB[identityId]);
  const label = bindUnder(badge, 'Lab', Label);
  label.text = userMgr.getPlayerIdentityName(identityId);
  commonUi.updateIndetityLabColor(label.node);
  commonUi.updateIndetitySprByData(identityId, badge, null);
}

/**
 * The value is green whatever its sign, so a negative blessing looks the same as a positive one.
 */
const fact = (caption: string, value: string) =>
  `<color=${color.text.onLightSoft}>${caption}</color><color=${color.good.onLight}>${value}</color>`;

function askToChangeServer(): void {
  reg.commonUi.createDialogInfo({
    title: '切换区服',
    content: '是否要切换区服?',
    // Changing the town means logging out. The left button has nothing to do, so its handler is
    // empty.
    rightFun: () => reg.fun.logout(),
    leftFun: () => {},
  });
}
