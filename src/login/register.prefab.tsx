/*
 * Builds the login scene as a tree of named nodes. `register`, which sits on the Canvas, finds
 * them by these names through `bind`, so a renamed node has to be renamed there too. The login
 * layer, the status line and the naming layer overlap around the same height, and `setLayShow`
 * there decides which of them shows. Texts, taps and visibility all come from `register`; only
 * places, sizes and looks are set here.
 */
import { Button, part, prefab, Widget } from '../engine';
import { KeyHolder } from '../ui/common/keys';
import { color, Input, Label, Picture, Piece, PrimaryButton, SecondaryButton, size } from '../ui/kit';
import { register } from './register';
import { AtBottom, LegalLines, Scenery, Version } from './Scenery';
import { ServerPlate } from './ServerPlate';

const WIDTH = 516;

const Account = () => (
  <node name="loginName" y={386}>
    <Input name="un_eb" hint="请输入账号" width={WIDTH} maxLength={32} />
  </node>
);

const Server = () => (
  <ServerPlate plate="serverstateNameSpr" dot="serverStateSpf" lab="serverNameLab" room={152} width={WIDTH} y={293}>
    <SecondaryButton
      name="serverChangeLab"
      lab="serverChangeLab"
      text="register_login_serverChangeLab"
      scale="small"
      width={128}
      height={72}
      x={190}
    />
  </ServerPlate>
);

/**
 * `agree` switches only `gou`, so the unchecked look stays beneath it. The box and the words are
 * separate buttons: one toggles the consent, the other opens the text.
 */
const Agreement = () => (
  <node name="agreementLay" y={98}>
    <node name="box" x={-181} width={size.minTouch} height={size.minTouch} parts={[part(Button)]}>
      <Piece look="check-off" width={44} height={44} />
      <Piece name="gou" look="check-on" width={44} height={44} />
    </node>
    <Label text="我已阅读并同意" size={24} color={color.text.onDark} align="left" x={-147} />
    <node name="words" x={93} width={150} height={size.minTouch} parts={[part(Button)]}>
      <Label text="《用户协议》" size={24} color={color.text.onDarkGold} />
    </node>
  </node>
);

/** Throws another name. */
const Dice = () => (
  <node name="renameBut" x={222} width={size.minTouch} height={size.minTouch} parts={[part(Button)]}>
    <Piece look="round-green" />
    <Picture path="myGui/loadingscene/dice" y={2} />
  </node>
);

/**
 * Its `un_eb` shares its name with the account's, so each is looked up under its own layer. The
 * confirming button lands at 293 - 112 = 181, just where `loginBut` is, which is why `holdButtons`
 * disables both for a moment.
 */
const Nickname = () => (
  <node name="createNameLay" y={293}>
    <Label text="请给自己取个名字" style="captionOnMap" size={26} y={66} />
    <node name="playerName">
      <Input name="un_eb" hint="请输入昵称(4~12个字符)" width={WIDTH - 88} x={-44} maxLength={12} />
      <Dice />
    </node>
    <PrimaryButton
      name="createNameBut"
      text="touxiangxuanzeLay_quedingBut_Lab"
      scale="large"
      width={400}
      height={112}
      y={-112}
    />
  </node>
);

/**
 * `loginBut` stands beside `login` and not in it, because `showLoginBut` hides it while the
 * servers stay in view. `tipLab` is aligned left so that its text keeps its place as dots are
 * added.
 */
export default prefab('scenes/register', () => (
  <node name="Canvas" width={750} height={1334} parts={[part(KeyHolder), part(register)]}>
    <Scenery />
    <Version />
    <node name="noticeBut" width={96} height={112} parts={[part(Button), part(Widget, { right: 12, top: 24 })]}>
      <Picture path="myGui/loadingscene/notice" y={14} />
      <Label text="公告" style="captionOnMap" y={-34} />
    </node>
    <AtBottom>
      <node name="login">
        <Account />
        <Server />
        <Agreement />
      </node>
      <Label name="tipLab" size={28} color={color.text.onDark} align="left" x={-120} y={293} />
      <Nickname />
      <PrimaryButton
        name="loginBut"
        text="register_login_loginBut_lab"
        scale="large"
        width={400}
        height={112}
        y={181}
      />
      <LegalLines />
    </AtBottom>
  </node>
));
