import { Component } from '../component';
import { isSameSize, type Size, sizeOf } from '../geometry';
import type { Node } from '../node';
import { watch } from '../watch';

/** One direction of a node within its parent. */
interface Axis {
  /** Of the parent: its size, and the part of it before its anchor. */
  room: number;
  origin: number;
  size: number;
  anchor: number;
  scale: number;
}

/**
 * Keeps distances to the parent's edges or centre; null leaves a side free. With both sides given the node stretches.
 * It places the node when it loads and when a size changes, so that the node can move in between.
 */
export class Widget extends Component {
  declare left: number | null;
  declare right: number | null;
  declare top: number | null;
  declare bottom: number | null;
  declare centerX: number | null;
  declare centerY: number | null;
  /** Where it was last placed, with both sizes then. */
  private placed: { parent: Node; room: Size; own: Size } | null = null;

  /** Places the node anew before the next drawing. */
  unsettle(): void {
    this.placed = null;
  }

  updateAlignment(): void {
    const { node } = this;
    const { parent } = node;
    if (!parent) return;
    if (this.left !== null && this.right !== null) node.width = parent.width - this.left - this.right;
    if (this.top !== null && this.bottom !== null) node.height = parent.height - this.top - this.bottom;
    const x = {
      room: parent.width,
      origin: parent.anchorX,
      size: node.width,
      anchor: node.anchorX,
      scale: node.scaleX,
    };
    const y = {
      room: parent.height,
      origin: parent.anchorY,
      size: node.height,
      anchor: node.anchorY,
      scale: node.scaleY,
    };
    node.x = place(x, this.left, this.right, this.centerX) ?? node.x;
    node.y = place(y, this.bottom, this.top, this.centerY) ?? node.y;
    this.placed = { parent, room: sizeOf(parent), own: sizeOf(node) };
  }

  override onAlign(): void {
    const { node, placed } = this;
    const isSettled =
      placed !== null &&
      placed.parent === node.parent &&
      isSameSize(placed.parent, placed.room) &&
      isSameSize(node, placed.own);
    if (!isSettled && this.enabled) this.updateAlignment();
  }
}

watch(Widget, { left: null, right: null, top: null, bottom: null, centerX: null, centerY: null }, widget =>
  widget.unsettle(),
);

/** Where the anchor belongs, measured from the parent's anchor; null where nothing is asked for. */
function place(axis: Axis, start: number | null, end: number | null, center: number | null): number | null {
  const { room, origin, anchor } = axis;
  const size = axis.size * Math.abs(axis.scale);
  if (start !== null) return start + anchor * size - origin * room;
  if (end !== null) return (1 - origin) * room - end - (1 - anchor) * size;
  if (center !== null) return (0.5 - origin) * room + center + (anchor - 0.5) * size;
  return null;
}
