import pointer from 'noto:backhand-index-pointing-up-light-skin-tone';
import { Component, component, label, node, type Picture, picture, use } from '../../engine';
import { Language } from '../../language';
import type { LevelWords } from '../../language/text';
import { box, buttonOf, colours, drawn, line, paper, pill, row, shade } from '../../look';
import { level } from '../level';
import { CharacterComposer } from './composer';
import sheetWords from './words';

/** A part of a character: its middle in the frame's hundredths, and how wide and how high it is. */
export type Part = readonly [glyph: string, x: number, y: number, width: number, height: number];

/** The side of the written character, and of the frame round it: parts that share the frame evenly stand right. */
const [SIDE, FRAME] = [360, 400];
/** So much of a part has to lie in the frame. */
const INSIDE = 0.7;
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
const lantern = drawn(
  'lantern',
  130,
  170,
  line('M65 0V30', colours.yellow, 6),
  box(12, 26, 106, 110, shade(colours.red), 46),
  box(12, 22, 106, 108, colours.red, 46),
  box(36, 16, 58, 14, colours.yellow, 5),
  box(36, 124, 58, 14, colours.yellow, 5),
  row(3, (i) => line(`M${50 + i * 15} 138V166`, colours.yellow, 5)),
);

const written = ([glyph, , , width, height]: Part) =>
  label('glyph', glyph, {
    size: SIDE,
    color: INK,
    scaleX: width / 100,
    scaleY: height / 100,
    style: { plain: true },
  });
const placeOf = ([, x, y]: Part) => ({ x: (x * SIDE) / 100, y: (y * SIDE) / 100 });
const sizeOf = ([, , , width, height]: Part) => ({
  width: (width * SIDE) / 100,
  height: (height * SIDE) / 100,
});

interface Composed {
  words: LevelWords;
  /** The finished character, for those who learn it. */
  character: string;
  parts: readonly Part[];
  /** What it means. */
  clue: Picture;
  ground?: string;
  errorV1?: number;
  /** A hand shows the button when the parts stand right. */
  guides?: boolean;
}

/** A character to put together on red paper. */
export function composed({ words, character, parts, clue, ground = '#f4c9a8', errorV1, guides }: Composed) {
  const step = parts.length === 2 ? 300 : 230;
  const subRoot = node(
    'slots',
    { y: -290 },
    parts.map((part, index) =>
      node(`sub${index}`, { x: (index - (parts.length - 1) / 2) * step }, [
        node(`part${index}`, { ...sizeOf(part), scale: Math.min(0.8, (step - 30) / sizeOf(part).width) }, [
          node('box', { width: INSIDE * sizeOf(part).width, height: INSIDE * sizeOf(part).height }),
          written(part),
        ]),
      ]),
    ),
  );
  const answerRoot1 = node(
    'whole',
    MIDDLE,
    parts.map((part, index) => node(String(index + 1), placeOf(part), [written(part)])),
  );
  const answerRoot2 = node(
    'reference',
    MIDDLE,
    parts.map((part, index) => node(`refPart${index}`, placeOf(part))),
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
      picture('clue', clue, { x: -292, y: 250, width: 104 }),
      picture('lantern', lantern, { x: 296, y: 235, with: [use(ForLearners)] }, [
        label('model', character, { y: 8, size: 72, color: '#ffe9a8', style: { plain: true } }),
      ]),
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
