/*
 * Assembles a make-up customer from a face, a set of tools and the room built by `parlour`. One
 * list, `order`, decides the sequence of the outlines, tools and daubs. The result is a scene and
 * the rules that refer to its nodes; `paleLips` is handed out separately.
 */
import type { NodeData, Picture } from '../../engine';
import { sparkle } from '../../sound';
import { Daub } from '../daub';
import { type Complexion, face, outlines } from './face';
import { parlour } from './parlour';
import { brushOf, lipstickOf, puff, tool } from './tools';

/**
 * Each name is also a key of the face parts and of the `tools` record, so a new stroke needs an
 * entry in both.
 */
type Stroke = 'powder' | 'shadow' | 'blush' | 'lipstick';

interface Salon {
  look: Complexion;
  ground: NodeData;
  frame: string;
  table: string;
  things: readonly [Picture, Picture];
  /** The order of the tools. */
  order: readonly Stroke[];
  steps: number;
  /** Something else comes before the first tool. */
  waits?: boolean;
  /** What else is on her face, and what else lies on the table. */
  onFace?: readonly NodeData[];
  extras?: readonly NodeData[];
}

/** A customer who gets powder, eye shadow, blush and lipstick. */
export function salon({ look, order, waits = false, onFace = [], extras = [], ...place }: Salon) {
  const her = face(look);
  const shadowRoot = outlines(order, !waits);
  const tools: Record<Stroke, readonly [string, Picture]> = {
    powder: ['puff', puff('#ffc2d1')],
    shadow: ['shadow-brush', brushOf(look.lids, 17)],
    blush: ['blush-brush', brushOf(look.cheeks, 32)],
    lipstick: ['lipstick', lipstickOf(look.lips)],
  };
  // The first tool is ready at once unless something else comes before it; the others start as not
  // ready.
  const items = order.map((stroke, index) => tool(...tools[stroke], index === 0 && !waits));
  const { scene, rules } = parlour({
    ...place,
    who: [
      her.behind,
      her.powder,
      her.features,
      her.closedEyes,
      her.shadow,
      her.openEyes,
      her.blush,
      her.paleLips,
      her.lipstick,
      her.band,
      ...onFace,
      shadowRoot,
    ],
    tools: [...items, ...extras],
  });
  // `items` and `daubs` both follow `order`, so the same index gives a tool and the layer it works
  // on. With blush first, entry 0 is the blush in both.
  return {
    scene,
    rules: {
      ...rules,
      items,
      daubs: order.map((stroke) => her[stroke].get(Daub)),
      shadowRoot,
      daub1_bg: her.closedEyes,
      rightEye: her.openEyes,
      starSound: sparkle,
    },
    paleLips: her.paleLips,
  };
}
