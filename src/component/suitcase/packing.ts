import { type NodeData, node, type Sound } from '../../engine';
import type { LevelWords } from '../../language/text';
import { snap } from '../../sound';
import { level } from '../level';
import type { thing } from './grid';
import type { openCase } from './open-case';
import { SuitcaseLevel } from './suitcase-level';

interface Packing {
  words: LevelWords;
  ground: NodeData;
  /** Who looks on, and what is heard from there when all is packed. */
  helper: NodeData;
  helperSound: Sound;
  things: readonly ReturnType<typeof thing>[];
  suitcase: ReturnType<typeof openCase>;
}

/** Things that have to go into a suitcase, and somebody who looks on. */
export function packing({ words, ground, helper, helperSound, things, suitcase }: Packing) {
  const { base, gai, hanging, hangsFrom } = suitcase;
  return level({
    words,
    scene: [
      ground,
      helper,
      base,
      node(
        'things',
        {},
        things.map(({ holder }) => holder),
      ),
      gai,
    ],
    mark: { x: 0, y: -330 },
    rules: [
      SuitcaseLevel,
      { items: things.map(({ item }) => item), gai, hanging, hangsFrom, boxing: snap, helper, helperSound },
    ],
  });
}
