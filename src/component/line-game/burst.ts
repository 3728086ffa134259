import puff from 'noto:collision';
import { ClipPlayer, clip, instantiate, type Node, type Prefab, picture, prefab, use } from '../../engine';

const boom = clip('boom', 0.6, {
  '.': { scale: { 0: 0.2, 0.15: [1.2, 'backOut'], 0.6: 1.35 }, opacity: { 0: 255, 0.35: 255, 0.6: 0 } },
});

/** A cartoon bang, to be shown by its clip. */
export const bang = (isShown = false) =>
  picture('bang', puff, {
    width: 190,
    zIndex: 90,
    opacity: isShown ? 255 : 0,
    with: [use(ClipPlayer, { clips: [boom], playOnLoad: isShown })],
  });

/** The same as an effect that plays as soon as it is there. */
export const bombEffect = prefab(bang(true));

/** Plays an effect where a node stands, also when that has just been hidden. */
export function burst(layer: Node, effect: Prefab | null, { worldPosition }: Node): void {
  if (effect) layer.add(instantiate(effect)).worldPosition = worldPosition;
}
