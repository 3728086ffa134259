import { type NodeData, picture, type Sprite } from '../../engine';
import { colours } from '../colours';
import { drawn } from '../shapes';

/** As large as a level's root: fills the tallest phone. Most of the middle 750 x 1100 is seen. */
export const WIDTH = 750;
export const HEIGHT = 2000;

/** From a height in the scene (0 in the middle, up) to a height in the backdrop's picture (down from its top). */
export const down = (sceneY: number): number => HEIGHT / 2 - sceneY;

/** The question stands between these heights: backdrops keep them quiet. */
export const QUESTION = { bottom: 330, top: 470 };

/** The lowest node of a scene, made of shapes. */
export const backdrop = (name: string, ...shapes: string[]): NodeData<Sprite> =>
  picture('background', drawn(name, WIDTH, HEIGHT, ...shapes));

const dark = new WeakSet<NodeData>();

/** A backdrop on which letters must be light. */
export function darkBackdrop(name: string, ...shapes: string[]): NodeData<Sprite> {
  const made = backdrop(name, ...shapes);
  dark.add(made);
  return made;
}

/** The colour of letters that stand on a backdrop, or on any other lowest node. */
export const inkOn = (lowest: NodeData | undefined): string =>
  lowest && dark.has(lowest) ? colours.paper : colours.ink;
