/*
 * Draws one cheque three times: whole, and as a right and a left half cut along the same jagged
 * line. The halves wait hidden in the same place until Level329 swaps them in and slides them
 * apart.
 */
import moneybag from 'noto:money-bag';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, circle, colours, drawn, line, office, placed, row, shade, shape, table } from '../../look';
import { Level329 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [560, 260];
const zeros = (x: number): string =>
  row(
    7,
    (i) =>
      `<g transform="translate(${x + i * 38} 150)">${line('M0 -22Q14 -22 14 0Q14 22 0 22Q-14 22 -14 0Q-14 -22 0 -22Z', '#4c6b8a', 7)}</g>`,
  );
const cheque = [
  box(0, 6, WIDTH, HEIGHT - 6, shade('#dff0e4'), 12) + box(0, 0, WIDTH, HEIGHT - 8, '#dff0e4', 12),
  line('M16 16H544V236H16Z', '#8fc3a0', 5),
  circle(76, 72, 36, '#bfe0ca') + placed(moneybag, 76, 72, 56),
  line('M136 56H400M136 88H330', '#a9c9b5', 9),
  line('M122 122V178M110 132L122 122', '#4c6b8a', 8),
  zeros(174),
  line('M330 216q16 -30 28 0t28 0t28 0t40 -8', colours.navy, 5),
].join('');

/**
 * Runs from the top edge to the bottom and starts with L, so an outline must first move to a top
 * corner and afterwards close along the bottom on its own side. Sharing it makes the halves meet
 * without a gap.
 */
const TEAR = 'L296 0L268 40L300 78L262 120L296 164L264 206L290 260';
/**
 * Each half keeps the full size of the cheque and only clips it, so both fit at the same spot. The
 * name is also the clip's id and has to differ between the halves.
 */
const half = (name: string, outline: string) =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    `<clipPath id="${name}">${shape(outline, '#000')}</clipPath><g clip-path="url(#${name})">${cheque}</g>`,
  );

const PLACE = { x: 0, y: -40 };
const bookSItem1 = picture('cheque', drawn('cheque', WIDTH, HEIGHT, cheque), PLACE);
/**
 * The right half comes first because onBtn unpacks the children as right, left. Swapped, the
 * halves would slide across each other.
 */
const bookSItem2 = node('torn', { ...PLACE, active: false }, [
  picture('right', half('right-half', `M560 0${TEAR}H560Z`)),
  picture('left', half('left-half', `M0 0${TEAR}H0Z`)),
]);

export default level({
  words,
  severalFingers: true,
  scene: [
    office({ horizon: -150 }),
    picture('desk', table(740, 420, colours.wood), { y: -260 }),
    bookSItem1,
    bookSItem2,
  ],
  mark: { x: 0, y: -307 },
  rules: [Level329, { bookSItem1, bookSItem2 }],
});
