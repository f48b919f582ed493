import { Button, part, prefab, Skeleton, Sprite } from '../../engine';
import { color, Full } from '../kit';
import { UILoadingLay } from '../UILoadingLay';

export default prefab('prefabs/LOAD_UILoading', () => (
  <Full name="uiloading" parts={[part(UILoadingLay)]}>
    <Full
      name="bg"
      color={color.background.dim}
      opacity={120}
      active={false}
      parts={[part(Sprite, { path: 'ui/white', sizeMode: 'custom' }), part(Button, { pressScale: 1 })]}
    />
    <node
      name="animation"
      width={160}
      height={160}
      active={false}
      parts={[part(Skeleton, { path: 'loading/loading', action: 'animation', loop: true })]}
    />
  </Full>
));
