import { Button, Mask, type Part, part } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import { KeyHolder } from '../ui/common/keys';
import {
  color,
  Hero,
  Icon,
  Input,
  Label,
  PAPER,
  Picture,
  Piece,
  type Place,
  Plate,
  Rich,
  Row,
  Stage,
  Value,
} from '../ui/kit';
import { NoticeTicker } from '../ui/widgets/NoticeTicker';
import { unionSingleTalkLay } from '../ui/widgets/talkTickers';

/** The union's sign with its level; its name, the link by which the master changes it, and up to three facts. */
export const UnionHead = ({ rename, children }: { rename: string; children: Children }) => (
  <Hero height={216} light={-230}>
    <Picture path="town/crest" width={150} height={166} x={-234} y={12} />
    <Plate name="levelSpr" lab="levelLab" width={108} height={46} x={-234} y={-66} />
    <Row anchorX={0} height={46} gap={12} room={440} x={-150} y={66}>
      <Label name="nameLab" style="badge" size={34} outline={color.moor.night} />
      <Rich name={rename} text="JIAZ_xinxiSpr_mingchengLab_xiugaiBut" size={25} />
    </Row>
    {children}
  </Hero>
);

/** A line of it: 1 to 3. */
export const HeadFact = ({ text, lab, line }: { text: string; lab: string; line: number }) => (
  <Value text={text} lab={lab} dark anchorX={0} x={-150} y={62 - 42 * line} room={350} />
);

/** How to reach the union, with a link that copies it. */
export const Contact = ({ text, lab, copy, y }: { text: string; lab: string; copy: string; y: number }) => (
  <Row anchorX={0} height={40} gap={6} room={584} x={-292} y={y}>
    <Label text={text} size={24} soft />
    <Label name={lab} size={25} />
    <Rich name={copy} text="<color=#0E83B8><u>复制</u></color>" size={24} />
  </Row>
);

const LINE = 72;

/** What the master writes about the union. */
export const Field = ({ text, name, hint, y, most = 15, width = 438, height = LINE }: FieldProps) => (
  <Stage y={y}>
    <Label text={text} size={24} soft align="left" x={-296} y={(height - LINE) / 2} width={156} />
    <Input
      name={name}
      hint={hint}
      maxLength={most}
      lines={height > LINE ? 'several' : 'single'}
      width={width}
      height={height}
      x={width / 2 - 141}
    />
  </Stage>
);
interface FieldProps {
  text: string;
  name: string;
  hint: string;
  y: number;
  /** Characters. */
  most?: number;
  width?: number;
  /** Higher than usual for several lines. */
  height?: number;
}

/** The union's last news run through it; a tap opens them all. */
export const News = ({ parts }: { parts: Part[] }) => (
  <Piece name="noticeLay" look="pill" width={PAPER} height={46} parts={[part(Button), part(NoticeTicker), ...parts]}>
    <Icon icon="notice" size={34} x={-322} />
    <node name="contentMas" width={620} height={40} x={22} parts={[part(Mask)]}>
      <Rich name="noticeLab" size={23} anchorX={0} active={false} />
    </node>
  </Piece>
);

/** What a member said last, and the way to the union's chat. */
export const Talk = ({ parts = [], ...place }: Place & { parts?: Part[] }) => (
  <Piece
    name="unionTalkLay"
    look="tip"
    width={PAPER}
    height={60}
    {...place}
    parts={[part(Button), part(KeyHolder), part(unionSingleTalkLay), ...parts]}
  >
    <Icon icon="chat" size={40} x={-314} />
    <Label name="lab" text="说点啥呗..." size={24} color={color.text.onDark} align="left" x={-280} width={610} />
  </Piece>
);
