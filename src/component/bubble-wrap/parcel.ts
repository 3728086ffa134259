import {
  clip,
  Figure,
  type NodeData,
  node,
  type PartMotion,
  picture,
  type Sound,
  stroke,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { panel } from '../../look';
import { bubble, pop } from '../../sound';
import { type LevelScene, level } from '../level';
import { BubbleWrap, DoubleBubbleWrap, UNWRAP } from './rules';
import { bubblePictures, bubbleSheet } from './scene';

interface Parcel {
  words: LevelWords;
  place: readonly NodeData[];
  /** What is wrapped: a node with the name "thing". Each popped bubble shows a little more of it. */
  thing: NodeData;
  /** What it does when the sheet has come off. */
  motion: PartMotion;
  /** What is heard then. */
  sound: Sound;
  colour: string;
  rows: number;
  columns: number;
  /** How many bubbles need two touches. */
  clickTwice?: number;
}

/** The middle of the sheet, and the room that a bubble takes. */
const [MIDDLE, STEP] = [-90, 108];

/** Something stands under bubble wrap, and all of the bubbles have to go. */
export function parcelLevel(parcel: Parcel): LevelScene {
  const { words, place, thing, motion, sound, colour, rows, columns, clickTwice = 0 } = parcel;
  const sfs = bubblePictures(colour, true);
  const content = bubbleSheet(rows, columns, sfs[1], STEP);
  const size = { width: columns * STEP + 18, height: rows * STEP + 18 };
  const film = panel(size.width, size.height, 'rgba(255,255,255,.32)', 20);
  const slides = {
    y: { 0: MIDDLE, 0.15: [MIDDLE + 20, 'sineOut'], 0.7: [-1300, 'quadIn'] },
    angle: { 0: 0, 0.7: [14, 'quadIn'] },
  } as const;
  const figure = node(
    'parcel',
    {
      with: [
        use(Figure, {
          clips: [clip('wrapped', 1), clip(UNWRAP, 2.4, { wrap: slides, thing: motion })],
        }),
      ],
    },
    [thing, node('wrap', { y: MIDDLE }, [picture('film', film, size), content])],
  );
  return level({
    words,
    scene: [...place, figure],
    severalFingers: true,
    mark: { x: 0, y: -470 },
    rules: [
      clickTwice ? DoubleBubbleWrap : BubbleWrap,
      {
        content,
        sfs,
        clickSound1: pop,
        clickSound2: bubble,
        clickTwice,
        parcel: figure.get(Figure),
        parcelSound: sound,
      },
    ],
  });
}

/** One finger over all bubbles, to and fro. */
export const slideOver = (rows: number, columns: number) =>
  stroke(
    Array.from({ length: rows * columns }, (_, index) => {
      const [row, along] = [Math.floor(index / columns), index % columns];
      return `bubble${row}-${row % 2 ? columns - 1 - along : along}`;
    }),
    rows * columns * 0.07,
  );
