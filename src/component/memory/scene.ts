/*
 * Builds a whole card-pairs level from a list of faces and an order of cards. It draws the fronts
 * and the shared back, lays the cards out in centred rows, and hands nodes and pictures to
 * Level_138, which runs the game. The two sides are tied together by index: a number in `cards`
 * picks a face, and its position picks the node.
 */
import starPicture from 'noto:star';
import { type NodeData, node, Particles, type Picture, picture, type Sprite, use } from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, card, colours, drawn, placed, shade } from '../../look';
import { star } from '../../sound';
import { type LevelScene, level } from '../level';
import { Level_138 } from './rules';

const [WIDTH, HEIGHT] = [150, 180];

interface MemoryBoard {
  words: LevelWords;
  ground: NodeData<Sprite>;
  faces: readonly Picture[];
  /** The face of each card, row by row. */
  cards: readonly number[];
  /** How many stand side by side. */
  columns: number;
  /** The colour of the backs, and what is on them. */
  back: { colour: string; emblem: Picture };
}

const faced = (frame: Picture, index: number): Picture => {
  const ground = card(WIDTH, HEIGHT, colours.white, 24);
  return drawn(
    `face${index}`,
    ground.width,
    ground.height,
    placed(ground, ground.width / 2, ground.height / 2),
    placed(frame, ground.width / 2, ground.height / 2 - 4, 112),
  );
};

/** Cards face down in rows; each face is there twice. */
export function memoryBoard({ words, ground, faces, cards, columns, back }: MemoryBoard): LevelScene {
  // All cards share this one picture, so a closed card tells nothing about its face.
  const under = card(WIDTH, HEIGHT, back.colour, 24);
  const boardSp = drawn(
    'card-back',
    under.width,
    under.height,
    placed(under, under.width / 2, under.height / 2),
    box(16, 16, WIDTH - 32, HEIGHT - 32, shade(back.colour), 14),
    box(21, 21, WIDTH - 42, HEIGHT - 42, back.colour, 10),
    placed(back.emblem, under.width / 2, under.height / 2 - 4, 70),
  );
  const rows = Math.ceil(cards.length / columns);
  const centerContent = node(
    'cards',
    { y: -80 },
    cards.map((_, index) => {
      const row = Math.floor(index / columns);
      // The last row may be shorter and is centred by its own count. Ten cards in four columns
      // leave two for row 2, at x -87 and 87; the three rows lie at y 206, 0 and -206.
      const inRow = Math.min(columns, cards.length - row * columns);
      return picture(
        `item${index + 1}`,
        boardSp,
        {
          x: ((index % columns) - (inRow - 1) / 2) * (WIDTH + 24),
          y: ((rows - 1) / 2 - row) * (HEIGHT + 26),
        },
        [
          node('star', {
            active: false,
            with: [use(Particles, { frame: starPicture, count: 12, size: [24, 46], speed: [160, 380] })],
          }),
        ],
      );
    }),
  );
  // Level_138 pairs `boardArr` with the children of `centerContent` by index, and the board counts
  // as cleared when no child is left, so that node must hold nothing but the cards, in the order
  // of `cards`. The star has to stay each card's first child, since that is what a found pair
  // switches on.
  return level({
    words,
    scene: [ground, centerContent],
    rules: [
      Level_138,
      { centerContent, boardArr: [...cards], boardSpriteFrame: faces.map(faced), boardSp, starAudio: star },
    ],
  });
}
