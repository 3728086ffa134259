/*
 * Draws three sums of fruit on a board and puts a counter below them for the answer. The rows are
 * data: strings become labels, and lists of pictures become heaps. The counter's buttons go to
 * Level_581, which compares the result with its own fixed answer.
 */
import bananaPicture from 'noto:banana';
import applePicture from 'noto:red-apple';
import { counter } from '../../component/counter';
import { level } from '../../component/level';
import { Label, label, node, type Picture, picture } from '../../engine';
import { classroom, colours, panel } from '../../look';
import { Level_581 } from './level';
import words from './words';

const apple = [applePicture];
const banana = [bananaPicture];
const twoBananas = [bananaPicture, bananaPicture];

/**
 * Two apples make 8, so an apple is 4. A pair of bananas is then 4 and a single one 2, and the
 * last line gives 4 + 2 × 4 = 12. Changing a heap or a number here means changing the answer in
 * Level_581 as well.
 */
const SUMS: readonly (string | readonly Picture[])[][] = [
  [apple, '+', apple, '=', '8'],
  [apple, '+', twoBananas, '=', '8'],
  [apple, '+', banana, '×', apple, '=', '?'],
];

const STEP = 92;

/** One line of the sum: what lies on one heap overlaps. */
const sums = SUMS.map((terms, line) =>
  node(
    `sum${line}`,
    { y: 130 - line * 130 },
    terms.map((term, index) => {
      // Centres a line whatever its length: five terms run from x -184 to 184, seven from -276 to
      // 276.
      const x = (index - (terms.length - 1) / 2) * STEP;
      if (typeof term === 'string')
        return label(`sign${index}`, term, { x, size: 72, color: colours.ink, style: { plain: true } });
      // Two fruits in a heap stand at x -18 and 18, the second 12 lower. At a width of 80 they
      // overlap, yet both can be counted; a single fruit stays at 0.
      return node(
        `fruit${index}`,
        { x },
        term.map((fruit, place) =>
          picture(`${place}`, fruit, {
            x: term.length > 1 ? place * 36 - 18 : 0,
            y: place * -12,
            width: 80,
          }),
        ),
      );
    }),
  ),
);

const keys = counter({ x: 0, y: -380 }, true);
/**
 * These go to the rule, while keys.scene puts the counter on the screen.
 */
const { reduce, add, confirm, clear, value } = keys;

export default level({
  words,
  scene: [
    // Its board is behind the paper.
    classroom({ horizon: -290, wall: '#cfe3f2' }),
    node('board', { y: 30 }, [picture('paper', panel(670, 430, colours.paper, 30)), ...sums]),
    keys.scene,
  ],
  mark: { x: 252, y: -252 },
  rules: [Level_581, { reduce, add, confirm, clear, value: value.get(Label) }],
});
