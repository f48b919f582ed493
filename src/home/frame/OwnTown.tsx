import { Button, Layout, Mask, part, Widget } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import { KeyHolder } from '../../ui/common/keys';
import { Banner, color, Full, Icon, IconButton, Label, Piece, type Place, Rich, RoundButton, size } from '../../ui/kit';
import { NoticeTicker } from '../../ui/widgets/NoticeTicker';
import { playerWorldTalkLay } from '../../ui/widgets/talkTickers';
import { ButtonColumns } from './buttons/ButtonColumns';
import { ButtonStates } from './buttons/ButtonStates';
import { FoldingButtons } from './buttons/FoldingButtons';
import { IdentityBadge } from './IdentityBadge';
import { TaskTip } from './TaskTip';

/** By their nodes, in the order in which they stand. */
const FOLDING = {
  shopBut: '商城',
  festivalActBut: '节日',
  openSevenBut2: '七日庆',
  threeRechargeBut: '首充',
  luckPoolBut: '幸运池',
  activityRewardBut: '限时奖励',
  activityChargeBut: '充值活动',
  activityRankBut: '冲榜',
  freeGiftBut: '零元礼包',
  smallGiftBut: '特惠礼包',
  serviceBut: 'VIP服务',
};
const STAYING = { dailyBut: '任务', friendBut: '好友', bagBut: '保险箱', unionBut: '商会' };
const LEFT = { welfareBut: '福利', monthCardBut: '特权卡', chargeRewardBut: '豪礼', abroadBut: '留学', boxBut: '宝箱' };

/** Below the player's money and the line of news; above the tabs. */
const [TOP, BOTTOM] = [172, size.tabBar + 10];
/** From one button to the next, caption included. */
const STEP = 114;
const COLUMN = 103;
/** The button that folds the others away stands between them and those that stay. */
const FOLD = 106;

const buttons = (texts: Record<string, string>) =>
  Object.entries(texts).map(([name, text]) => (
    <IconButton name={name} text={text} path={`myGui/home/${name}`} height={STEP} active={false} />
  ));

/** Buttons under one another at an edge of the window; hidden ones leave no holes. */
const Pile = ({ edges, children, ...place }: PileProps) => (
  <node width={size.iconButton} {...place} parts={[part(Layout, { type: 'vertical', fit: true }), part(Widget, edges)]}>
    {children}
  </node>
);
interface PileProps extends Place {
  edges: { left?: number; right?: number; top?: number; bottom?: number };
  children: Children;
}

const News = () => (
  <Piece
    name="noticeLay"
    look="pill"
    width={560}
    height={40}
    active={false}
    parts={[part(Button, { pressScale: 1 }), part(Widget, { top: 128, right: 12 }), part(NoticeTicker)]}
  >
    <Icon icon="notice" size={30} x={-256} />
    <node name="contentMas" width={490} height={40} x={20} parts={[part(Mask)]}>
      <Rich name="noticeLab" size={22} anchorX={0} active={false} />
    </node>
  </Piece>
);

/** What was said last in the world's chat, while there is no news. */
const LastLine = () => (
  <Piece
    name="playerWorldTalkLay"
    look="pill"
    width={560}
    height={40}
    parts={[
      part(Button, { pressScale: 1 }),
      part(Widget, { top: 128, right: 12 }),
      part(KeyHolder),
      part(playerWorldTalkLay),
    ]}
  >
    <Icon icon="chat" size={28} x={-256} />
    <Label name="lab" text="说点啥呗..." size={21} color={color.text.onDark} align="left" x={-232} width={500} />
  </Piece>
);

const Task = () => (
  <Banner
    name="achievmentbackBut"
    icon="story"
    title="taskdes"
    detail="stepLab"
    go="noSpr"
    parts={[part(Widget, { left: 14, bottom: size.tabBar + 22 }), part(TaskTip)]}
  >
    <Piece name="eff" look="select" width={400} height={90} active={false} />
    <Icon name="yesSpr" icon="gift" size={60} x={154} active={false} />
  </Banner>
);

/** Over the player's own town. */
export const OwnTown = () => (
  <Full name="myselfUILay" parts={[part(ButtonStates)]}>
    <node
      name="myRightTopLay"
      width={3 * COLUMN}
      parts={[
        part(Widget, { right: 4, top: TOP, bottom: BOTTOM + Object.keys(STAYING).length * STEP + FOLD }),
        part(ButtonColumns, { stepX: COLUMN, stepY: STEP }),
        part(FoldingButtons),
      ]}
    >
      {buttons(FOLDING)}
    </node>
    <node width={size.iconButton} height={FOLD} parts={[part(Widget, { right: 8 })]}>
      <RoundButton name="rightActiveBut" glyph="next" text="收起" active={false} />
    </node>
    <Pile name="rightBottomLay" edges={{ right: 8, bottom: BOTTOM }}>
      {buttons(STAYING)}
    </Pile>
    <Pile name="leftTopLay" edges={{ left: 8, top: TOP }}>
      {buttons(LEFT)}
      <IdentityBadge />
    </Pile>
    <Task />
    <LastLine />
    <News />
  </Full>
);
