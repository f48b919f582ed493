import type { Container } from 'pixi.js';
import type { Skeleton } from '../components/Skeleton';
import type { Drawing } from './drawings';

export class EffectDrawing implements Drawing {
  display: Container | null = null;
  constructor(readonly skeleton: Skeleton) {}
  update(): void {}
  destroy(): void {}
}
