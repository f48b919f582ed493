import { Button, part, prefab, Widget } from '../engine';
import {
  Full,
  filled,
  Label,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  Scrim,
  SecondaryButton,
  Stage,
  Streets,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { StoryLay } from './StoryLay';

/** The paper that greets a new player; its front page comes last and lies on top. */
const Paper = () => (
  <Full name="pageLay" active={false} parts={[part(Button, { pressScale: 1 })]}>
    <Full color="#5F3A2A" parts={[filled]} />
    <Picture path="stage/desk" />
    {[1, 2, 3].map(page => (
      <Picture
        name={`page${page}`}
        path="stage/newspaper"
        x={[-46, 44, -16][page - 1]}
        y={[28, 20, 40][page - 1]}
        rotation={[11, -9, 4][page - 1]}
      />
    ))}
    <Stage y={40} rotation={-2}>
      <Picture name="page4" path="stage/newspaper" y={-1100} scaleX={0.6} scaleY={0.6} />
    </Stage>
    <PrimaryButton name="enterBut" text="开始游戏" height={112} width={340} y={-478} />
  </Full>
);

/** Who speaks stands behind the text, and slides in from his side. */
export default prefab('prefabs/StoryLay', () => (
  <Full name="StoryLay" parts={[part(StoryLay), part(FullPage), part(Button, { pressScale: 1 })]}>
    <Streets />
    <Picture name="bgSpr" />
    <node name="talkLay" width={750} height={1334} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      <Scrim height={560} y={-387} rotation={180} />
      <Stage x={40} y={-87}>
        <Picture name="npcSpr" x={-180} />
      </Stage>
      <Stage x={-60} y={-87}>
        <Picture name="selfSpr" x={638} />
      </Stage>
    </node>
    <node name="boxLay" width={750} height={360} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      <Piece look="tip" width={714} height={292} y={-14} />
      <Plate name="namePlate" lab="nameLab" quality={4} width={250} height={64} size={34} x={-202} y={130} />
      <Label name="contentLab" size={33} color="#EAE4C9" align="left" wrap width={630} x={-315} y={74} anchorY={1} />
      <Piece
        name="continueBut"
        look="i-next"
        rotation={90}
        width={56}
        height={56}
        x={304}
        y={-112}
        parts={[part(Button)]}
      />
    </node>
    <node width={150} height={72} parts={[part(Widget, { right: 22, top: 26 })]}>
      <SecondaryButton name="skipBut" text="跳过" height={72} width={150} />
    </node>
    <Paper />
  </Full>
));
