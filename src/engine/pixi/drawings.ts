/*
 * Chooses the drawing that shows a component. A view asks once for each component, keeps what it
 * gets, and from then on works only through update, display and destroy.
 */
import type { Container } from 'pixi.js';
import type { Component } from '../component';
import { EditBox } from '../components/EditBox';
import { Label } from '../components/Label';
import { RichText } from '../components/RichText';
import { Skeleton } from '../components/Skeleton';
import { Sprite } from '../components/Sprite';
import { EffectDrawing } from './EffectDrawing';
import { SpriteDrawing } from './SpriteDrawing';
import { TextDrawing } from './TextDrawing';
import { boxWriting, labelWriting, richWriting } from './writings';

/** What a component shows on its node. */
export interface Drawing {
  /** Null while there is nothing to see. Each update may bring another one. */
  readonly display: Container | null;
  /**
   * The view calls this before it first reads display, and again when look or size has changed.
   */
  update(): void;
  destroy(): void;
}

/**
 * Null means that the component draws nothing itself; the view then looks whether it is a mask or
 * a button.
 */
export function drawingOf(component: Component): Drawing | null {
  if (component instanceof Sprite) return new SpriteDrawing(component);
  if (component instanceof Label) return new TextDrawing(component, labelWriting);
  if (component instanceof RichText) return new TextDrawing(component, richWriting);
  if (component instanceof EditBox) return new TextDrawing(component, boxWriting);
  if (component instanceof Skeleton) return new EffectDrawing(component);
  return null;
}
