/*
 * Lays out the VIP service popup: a picture, a line with the contact, four services and a row of
 * four prizes. VipServerLay fills weixinLab and jianglibgSpr by name, while the other texts are
 * set here.
 */
import { prefab } from '../../engine';
import { color, Icon, Label, ListRow, Picture, Popup, Stage, Well } from '../../ui/kit';
import { Prizes } from '../../ui/widgets/pieces';
import { VipServerLay } from './VipServerLay';

/**
 * The number picks both name and text: 2 gives Lab2 and vipLay_tequanSpr_Lab2. The fourth row is
 * 54 high instead of 78, so that all four fit into the 300 of their Stage: with centres at 110,
 * 32, -46 and -114 they reach from 149 down to -141.
 */
const Service = ({ number, icon }: { number: 1 | 2 | 3 | 4; icon: string }) => (
  <Stage width={600} height={number === 4 ? 54 : 78}>
    <Icon icon={icon} size={52} x={-268} />
    <Label
      name={`Lab${number}`}
      text={`vipLay_tequanSpr_Lab${number}`}
      size={24}
      align="left"
      x={-226}
      width={520}
      wrap
    />
  </Stage>
);

/** Somebody at the desk who knows your name: how to reach him, what he does, and what he has for you. */
export default prefab('prefabs/vipLay', () => (
  <Popup component={VipServerLay} title="titleLab" text="VIP服务" height={1084} gap={12} close="guanbiBut">
    <Picture path="stage/lounge" />
    <Label text="vipLay_gongxiSpr_Lab" size={26} color={color.quality[5].deep} width={620} />
    <ListRow name="tequanSpr" look="row-1" height={80}>
      <Icon icon="fame" size={54} x={-268} />
      <Label name="weixinLab" size={29} align="left" x={-226} width={520} />
    </ListRow>
    <Stage height={300}>
      <node y={110}>
        <Service number={1} icon="mail" />
      </node>
      <node y={32}>
        <Service number={2} icon="cooperation" />
      </node>
      <node y={-46}>
        <Service number={3} icon="notice" />
      </node>
      <node y={-114}>
        <Service number={4} icon="gift" />
      </node>
    </Stage>
    <Well height={222}>
      <Label text="vipLay_jiangliSpr_Lab" style="heading" size={28} y={82} />
      <Prizes name="jianglibgSpr" count={4} side={108} gap={16} y={0} centred />
      <Label text="vipLay_tequanSpr_tishiLab" size={21} soft y={-82} />
    </Well>
  </Popup>
));
