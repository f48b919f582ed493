import type { Children } from '../../engine/jsx/jsx-runtime';
import { Column } from './boxes';
import { color, type Place, size } from './look';
import { Icon, Piece } from './pictures';
import { Label } from './text';

type Ground = 'row' | 'row-own' | 'row-1' | 'row-2' | 'row-3';

/** A line of a list; its children stand by their own coordinates, measured from the middle. */
export const ListRow = ({
  look = 'row',
  width = size.popup.contentWidth,
  height = size.row,
  children,
  ...place
}: RowProps) => (
  <Piece look={look} width={width} height={height} {...place}>
    {children}
  </Piece>
);
interface RowProps extends Place {
  look?: Ground;
  children?: Children;
}

/** A taller row for one subject: facts at the left, price and button at the right. */
export const Card = (props: RowProps) => <ListRow {...props} />;

/** The sunken ground under a list or a grid. Never a well in a well. */
export const Well = ({ width = size.popup.contentWidth, children, ...place }: Place & { children?: Children }) => (
  <Piece look="well" width={width} {...place}>
    {children}
  </Piece>
);

/** What a list shows while it has nothing: an icon, a line, and what to do about it. */
export const EmptyState = ({
  name = 'noListBgSpr',
  icon = 'empty',
  text = '暂无记录',
  hint = '',
  ...place
}: EmptyProps) => (
  <Column name={name} width={500} height={240} gap={8} active={false} {...place}>
    <Icon icon={icon} size={120} opacity={217} />
    <Label name="lab" text={text} size={25} color={color.text.onLightSoft} />
    <Label name="hintLab" text={hint} style="caption" color={color.text.onLightHint} />
  </Column>
);
interface EmptyProps extends Place {
  icon?: string;
  text?: string;
  hint?: string;
}
