import { type ComponentData, clip, Figure, type Picture, type Track, use } from '../../engine';

export { confettiBurst } from './confetti';

/** Two hops for joy from a height, as a clip's way of `y`: `clip('cheer', 0.6, { mouse: { y: hops(0) } })`. */
export const hops = (ground: number, height = 36): Track<number> => ({
  0: ground,
  0.15: [ground + height, 'quadOut'],
  0.3: [ground, 'quadIn'],
  0.45: [ground + height, 'quadOut'],
  0.6: [ground, 'quadIn'],
});

/**
 * Lets a person who stands at a height wait, and hop for joy with another face when the rules say `play('cheer')`:
 * `girl('painter', {}, { y: -130, with: [cheering(-130, glad)] })`.
 */
export const cheering = (ground: number, face: Picture): ComponentData<Figure> => {
  const cheer = clip('cheer', 0.6, { '.': { y: hops(ground) }, face: { frame: { 0: face } } });
  return use(Figure, { clips: [clip('wait', 1), cheer] });
};
