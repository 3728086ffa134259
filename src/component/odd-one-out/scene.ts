import { type NodeData, node, type Picture, picture, type Sprite } from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, colours, drawn, panel, placed, shade } from '../../look';
import { level } from '../level';
import { OddOneOut } from './odd-one-out';

const SIDE = 160;
const [WIDTH, HEIGHT, MIDDLE] = [700, 780, -85];
/** The right mark stands below the cards, so that the odd one is seen. */
const BELOW = { x: 0, y: -535 };

const cardOf = (icon: Picture): Picture =>
  drawn(
    `card-${icon.name}`,
    SIDE,
    SIDE,
    box(0, 6, SIDE, SIDE - 6, shade(colours.paper), 34),
    box(0, 0, SIDE, SIDE - 8, colours.white, 34),
    placed(icon, SIDE / 2, SIDE / 2 - 4, 118),
  );

interface Cards {
  words: LevelWords;
  ground: NodeData<Sprite>;
  same: Picture;
  odd: Picture;
  across: number;
  down: number;
}

/** A table of cards of which one is different. */
export function oddCards({ words, ground, same, odd, across, down }: Cards) {
  const step = Math.min(WIDTH / across, HEIGHT / down, SIDE + 22);
  const spriteFrameArr = [same, odd].map(cardOf);
  const cards = Array.from({ length: across * down }, (_, index) =>
    picture(`card${index}`, spriteFrameArr[0], {
      x: ((index % across) - (across - 1) / 2) * step,
      y: MIDDLE + ((down - 1) / 2 - Math.floor(index / across)) * step,
      width: step * 0.9,
    }),
  );
  const m1 = node('cards', {}, cards);
  // White cards need a darker ground, in the snow above all.
  const table = panel(across * step + 16, down * step + 16, 'rgba(52,40,84,.2)', 44);
  const board = picture('table', table, { y: MIDDLE });
  return level({
    words,
    scene: [ground, board, m1],
    mark: BELOW,
    rules: [OddOneOut, { m1, board, spriteFrameArr }],
  });
}
