import pointer from 'noto:backhand-index-pointing-up-light-skin-tone';
import { Component, component, node, type Picture, picture, use } from '../../engine';
import { Language } from '../../language';
import type { LevelWords } from '../../language/text';
import {
  at,
  box,
  buttonOf,
  card,
  colours,
  drawn,
  drawnRound,
  line,
  paper,
  pill,
  row,
  shade,
  shape,
} from '../../look';
import { level } from '../level';
import { CharacterComposer } from './composer';
import sheetWords from './words';

/** The side of the square on which parts are written, that of the frame, and how large the character gets in there. */
const [SIDE, FRAME, SIZE] = [360, 400, 0.8];
/** So much of a part has to lie in the frame. */
const INSIDE = 0.7;
/** What a thumb takes. */
const THUMB = 100;
const MIDDLE = { x: 0, y: 76 };
const INK = '#2d2320';

/** Shows its node to those only who may not know the character. */
@component('ForLearners')
class ForLearners extends Component {
  override onLoad(): void {
    this.node.active = ['en', 'de', 'ja', 'ko'].includes(Language.instance.lan);
  }
}

const grid = drawn(
  'grid',
  FRAME,
  FRAME,
  box(0, 0, FRAME, FRAME, '#c0392f', 12),
  box(10, 10, FRAME - 20, FRAME - 20, '#fff7ea', 6),
  ...['M200 14V386', 'M14 200H386', 'M16 16L384 384', 'M384 16L16 384'].map(
    (d) => `<path d="${d}" stroke="#e7a79b" stroke-width="3" stroke-dasharray="12 10"/>`,
  ),
);
/** It shows the finished character. */
const lanternWith = (outlines: readonly string[]) =>
  drawn(
    'lantern',
    130,
    170,
    line('M65 0V30', colours.yellow, 6),
    box(12, 26, 106, 110, shade(colours.red), 46),
    box(12, 22, 106, 108, colours.red, 46),
    box(36, 16, 58, 14, colours.yellow, 5),
    box(36, 124, 58, 14, colours.yellow, 5),
    row(3, (i) => line(`M${50 + i * 15} 138V166`, colours.yellow, 5)),
    at(29, 39, outlines.map((outline) => shape(outline, '#ffe9a8')).join(''), 0.2),
  );

/** A part as it is written in the character, its place there, and its size. */
function written(outline: string) {
  const numbers = outline.match(/-?\d+/g)!.map(Number);
  const across = numbers.filter((_, index) => index % 2 === 0);
  const down = numbers.filter((_, index) => index % 2 === 1);
  const [left, right, top, bottom] = [
    Math.min(...across),
    Math.max(...across),
    Math.min(...down),
    Math.max(...down),
  ];
  return {
    ink: drawnRound('glyph', { left, top, right, bottom }, shape(outline, INK)),
    place: { x: (SIZE * (left + right - SIDE)) / 2, y: (SIZE * (SIDE - top - bottom)) / 2 },
    size: { width: SIZE * (right - left), height: SIZE * (bottom - top) },
  };
}

interface Composed {
  words: LevelWords;
  /** The parts by their own characters: corners on a square of 360 units, from its upper left corner. */
  parts: Readonly<Record<string, string>>;
  /** What it means. */
  clue: Picture;
  ground?: string;
  errorV1?: number;
  /** A hand shows the button when the parts stand right. */
  guides?: boolean;
}

/** A character to put together on red paper. */
export function composed({ words, parts: outlines, clue, ground = '#f4c9a8', errorV1, guides }: Composed) {
  const parts = Object.values(outlines).map(written);
  const step = parts.length === 2 ? 300 : 230;
  const subRoot = node(
    'slots',
    { y: -290 },
    parts.map(({ ink, size: { width, height } }, index) => {
      const scale = Math.min(0.75, (step - 40) / width);
      const grip = { width: Math.max(width, THUMB / scale), height: Math.max(height, THUMB / scale) };
      return node(`sub${index}`, { x: (index - (parts.length - 1) / 2) * step }, [
        node(`part${index}`, { width, height, scale }, [
          node('box', { width: INSIDE * width, height: INSIDE * height }),
          picture('glyph', ink, { width }),
          node('grip', grip),
        ]),
      ]);
    }),
  );
  const answerRoot1 = node(
    'whole',
    MIDDLE,
    parts.map(({ ink, place, size: { width } }, index) =>
      picture(String(index + 1), ink, { ...place, width }),
    ),
  );
  const answerRoot2 = node(
    'reference',
    MIDDLE,
    parts.map(({ place }, index) => node(`refPart${index}`, place)),
  );
  const frameRoot = picture('frame', grid, MIDDLE);
  const submmitBtn = buttonOf(
    'submit',
    pill(260, 100, colours.go),
    { text: sheetWords.done.zh },
    { y: -500 },
  );
  const guidHand = picture('hand', pointer, { x: 90, y: -560, width: 110 });
  return level({
    words,
    scene: [
      paper({ colour: ground, pattern: 'dots' }),
      frameRoot,
      picture('clueCard', card(132, 132, colours.white, 28), { x: -296, y: 250 }, [
        picture('clue', clue, { y: 4, width: 98 }),
      ]),
      picture('lantern', lanternWith(Object.values(outlines)), { x: 296, y: 235, with: [use(ForLearners)] }),
      answerRoot1,
      answerRoot2,
      subRoot,
      submmitBtn,
      ...(guides ? [guidHand] : []),
    ],
    rules: [
      CharacterComposer,
      {
        frameRoot,
        answerRoot1,
        answerRoot2,
        submmitBtn,
        subRoot,
        ...(errorV1 === undefined ? {} : { errorV1 }),
        ...(guides ? { guidHand } : {}),
      },
    ],
  });
}
