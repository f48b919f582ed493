import { type Part, part, Widget } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import type { Place } from './look';

const edges = { left: 0, right: 0, top: 0, bottom: 0 };

/** Fills its parent, whatever the window's shape. */
export const Full = ({ parts = [], children, ...place }: Place & { parts?: Part[]; children?: Children }) => (
  <node width={750} height={1334} {...place} parts={[part(Widget, edges), ...parts]}>
    {children}
  </node>
);
