import { Row } from './boxes';
import { color, type Place } from './look';
import { Icon, Picture, Piece } from './pictures';
import { Label } from './text';

/** What a button costs, above it. With `need` it says what is there and what is needed: "26 / 20". */
export const Cost = ({ icon = 'gold', lab = 'costLab', need, ...place }: CostProps) => (
  <Row height={56} gap={10} {...place}>
    <Picture name="costSpr" path={icon && `icon/${icon}`} size={52} />
    <Row height={56} gap={8}>
      <Label name={lab} style="number" size={32} />
      {need && <Label text="/" style="number" size={32} />}
      {need && <Label name={need} style="number" size={32} />}
    </Row>
  </Row>
);
interface CostProps extends Place {
  /** Empty where each has a price of its own: until its picture has come, that of another one would stand there. */
  icon?: string;
  /** Names of the labels. */
  lab?: string;
  need?: string;
  room?: number;
}

/** So much of something, behind its icon. */
export const Amount = ({ icon, lab, size = 26, ink, ...place }: AmountProps) => (
  <Row height={size * 1.5} gap={6} {...place}>
    <Icon icon={icon} size={Math.round(size * 1.4)} />
    <Label name={lab} style="number" size={size} color={ink} />
  </Row>
);
interface AmountProps extends Place {
  icon: string;
  lab: string;
  room?: number;
  size?: number;
  ink?: string;
}

/** A large number with its icon and what it counts. */
export const Fact = ({ icon, lab, text, ...place }: Place & { icon: string; lab: string; text: string }) => (
  <node width={260} height={76} anchorX={0} {...place}>
    <Icon icon={icon} size={76} x={38} />
    <Label name={lab} style="number" size={44} align="left" x={90} y={15} />
    <Label text={text} style="caption" soft align="left" x={90} y={-21} />
  </node>
);

/** What something is called and how much it is, on one line: 25 for what is read, from 30 on for what counts. */
export const Value = ({ text, lab, value, size = 25, ink, dark = false, ...place }: ValueProps) => (
  <Row height={size + 11} gap={4} {...place}>
    <Label
      text={text}
      size={Math.min(28, Math.max(23, Math.round(size * 0.84)))}
      color={dark ? color.text.onDarkSoft : color.text.onLightSoft}
    />
    <Label
      name={lab}
      text={value}
      style="number"
      size={size}
      color={ink ?? (dark ? color.text.onDark : color.text.onLight)}
    />
  </Row>
);
interface ValueProps extends Place {
  text: string;
  lab: string;
  value?: string;
  /** Of the value; its name is smaller. */
  size?: number;
  ink?: string;
  /** On a dark ground. */
  dark?: boolean;
  /** Beyond it, both get smaller. */
  room?: number;
}

/** A third of a line: what it tells, and below it the value. */
export const Tile = ({ icon, text, lab }: { icon?: string; text: string; lab: string }) => {
  const line = icon ? ({ align: 'left', x: -48, width: 152 } as const) : { width: 206 };
  return (
    <Piece look="row" width={226} height={88}>
      {icon && <Icon icon={icon} size={50} x={-80} y={1} />}
      <Label text={text} size={21} soft y={21} {...line} />
      <Label name={lab} style="number" size={27} y={-12} {...line} />
    </Piece>
  );
};

/** A value that grows: now, and after the next step. */
export const Growth = ({ now, next, ...place }: GrowthProps) => (
  <Row height={56} gap={10} anchorX={0} {...place}>
    <Label name={now} style="number" size={36} soft />
    <Piece name="arrowSpr" look="arrow" />
    <Label name={next} style="number" size={44} color={color.good.onLight} />
  </Row>
);
interface GrowthProps extends Place {
  now: string;
  next: string;
  room?: number;
}

/** Something that must be so first. The widgets' `showCondition` says whether it is. */
export const Condition = (place: Place) => (
  <node width={300} height={36} anchorX={0} {...place}>
    <Piece name="metSpr" look="tick" width={31} height={31} x={17} />
    <Piece name="unmetSpr" look="cross" width={31} height={31} x={17} active={false} />
    <Label name="lab" size={24} color={color.good.onLight} align="left" x={44} width={256} />
  </node>
);

/** A value with its name on a line of its own. */
export const Stat = ({ text, lab, width = 212, ...place }: Place & { text: string; lab: string }) => (
  <Piece look="row" width={width} height={62} {...place}>
    <Label text={text} style="caption" soft align="left" x={18 - width / 2} y={2} />
    <Label name={lab} style="number" size={26} align="right" x={width / 2 - 16} y={2} width={width - 86} />
  </Piece>
);
