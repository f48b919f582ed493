import type { Part } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import { type Box, Column, Row, Stage } from './boxes';
import { GainButton, SecondaryButton } from './buttons';
import { CONTENT, color, type Place, size } from './look';
import { Stamp } from './marks';
import { Icon, Piece } from './pictures';
import { Label } from './text';

type Ground = 'row' | 'row-own' | 'row-1' | 'row-2' | 'row-3';

/** A line of a list; its children stand by their own coordinates, measured from the middle. */
export const ListRow = ({ look = 'row', width = CONTENT, height = size.row, children, ...place }: RowProps) => (
  <Piece look={look} width={width} height={height} {...place}>
    {children}
  </Piece>
);
interface RowProps extends Place {
  look?: Ground;
  children?: Children;
  parts?: Part[];
}

/** A heading with its brass bar. */
export const Heading = ({ name, text = '', ...place }: Place & { text?: string }) => (
  <node width={260} height={40} anchorX={0} {...place}>
    <Piece look="beam" x={4} />
    <Label name={name} text={text} size={28} align="left" x={18} />
  </node>
);

/** A taller row for one subject: its heading, facts at the left, price and button at the right. */
export const Card = ({ text, height = 216, width = CONTENT, children, ...row }: CardProps) => (
  <ListRow width={width} height={height} {...row}>
    {text !== undefined && <Heading text={text} x={24 - width / 2} y={height / 2 - 36} />}
    {children}
  </ListRow>
);
interface CardProps extends RowProps {
  /** The heading. */
  text?: string;
}

/** One under another at the left of a card, below its heading. */
export const Facts = (box: Box) => <Column anchorX={0} x={24 - CONTENT / 2} y={-22} gap={8} align="start" {...box} />;

/** At the right of a card: what it costs, and the button that does it. */
export const Deal = (box: Box) => <Column x={182} gap={16} {...box} />;

/** What is left to do about a task, at the right of its row: claim its prize, go where it is done, or nothing more. */
export const TaskButtons = ({ claim = 'claimBut', go = 'goBut', done = 'doneSpr', text = '已领取' }: TaskProps) => (
  <Stage x={216}>
    <GainButton name={claim} text="领取" width={160} height={76} redPoint />
    <SecondaryButton name={go} text="前往" width={160} height={76} active={false} />
    <Stamp name={done} text={text} active={false} />
  </Stage>
);
interface TaskProps {
  /** Names of the three. */
  claim?: string;
  go?: string;
  done?: string;
  /** What the stamp says. */
  text?: string;
}

/** The sunken ground under a list or a grid. Never a well in a well. */
export const Well = ({ width = CONTENT, children, ...place }: Place & { children?: Children }) => (
  <Piece look="well" width={width} {...place}>
    {children}
  </Piece>
);

/**
 * What a list shows while it has nothing: an icon, a line, and what to do about it; side by side in a low one.
 */
export const EmptyState = ({
  name = 'noListBgSpr',
  icon = 'empty',
  text = '暂无记录',
  hint = '',
  width = 500,
  height = 240,
  ...place
}: EmptyProps) => {
  const isLow = height < 160;
  const line = { height: 36, ...(isLow && { align: 'left' as const }) };
  const lines = (
    <>
      <Label name="lab" text={text} size={25} soft {...line} />
      <Label name="hintLab" text={hint} style="caption" color={color.text.onLightHint} {...line} />
    </>
  );
  const picture = <Icon icon={icon} size={isLow ? height * 0.74 : 120} opacity={217} />;
  const where = { name, width, height, active: false, ...place };
  return isLow ? (
    <Row gap={20} {...where}>
      {picture}
      <Column align="start">{lines}</Column>
    </Row>
  ) : (
    <Column gap={8} {...where}>
      {picture}
      {lines}
    </Column>
  );
};
interface EmptyProps extends Place {
  icon?: string;
  text?: string;
  hint?: string;
}
