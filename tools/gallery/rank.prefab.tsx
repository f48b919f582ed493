import { Component, prefab } from '../../src/engine';
import { color, Hero, Label, List, Popup, PrimaryButton, Stage, Winner } from '../../src/ui/kit';
import { BoardRow, Segments } from '../../src/ui/widgets/pieces';

class RankPage extends Component {}

const Caption = ({ text, x }: { text: string; x: number }) => (
  <Label text={text} style="caption" color={color.text.onLightSoft} x={x} />
);

/** A popup of the kind "banner and list" with the first three on their steps. */
export default prefab('gallery/rank', () => (
  <Popup component={RankPage} title="titleLab" text="排行榜" height={1178} gap={10}>
    <Segments texts={['赚钱榜', '商战榜', '人才榜']} />
    <Hero height={306}>
      <Winner rank={2} x={-209} y={-153} />
      <Winner rank={1} y={-153} />
      <Winner rank={3} x={209} y={-153} />
    </Hero>
    <Stage width={638} height={30}>
      <Caption text="排名" x={-270} />
      <Caption text="昵称" x={-87} />
      <Caption text="赚钱速度" x={253} />
    </Stage>
    <List name="list" width={638} height={432}>
      <BoardRow />
    </List>
    <BoardRow name="ownRow" />
    <Stage width={638} height={76}>
      <Label
        text="膜拜榜单玩家获得奖励，每天一次"
        style="caption"
        color={color.text.onLightSoft}
        align="left"
        x={-311}
      />
      <PrimaryButton name="worshipBut" text="膜拜" height={76} x={219} redPoint />
    </Stage>
  </Popup>
));
