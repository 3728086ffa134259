/*
 * Draws the two party photos and says where they differ. `party` lays hall, balloon, guests,
 * table, cake and small things over each other and flattens them into one picture. `photos` calls
 * it twice with details that differ in five ways, and SPOTS holds one place for each of these.
 * Nothing but the numbers ties a spot to its detail, so whoever moves a guest, the balloon, the
 * mouse or the cake has to move the spot as well.
 */
import balloonPicture from 'noto:balloon';
import catPicture from 'noto:cat';
import glad from 'noto:grinning-face-with-smiling-eyes';
import laughing from 'noto:grinning-squinting-face';
import mousePicture from 'noto:mouse';
import popper from 'noto:party-popper';
import partying from 'noto:partying-face';
import smiling from 'noto:smiling-face-with-smiling-eyes';
import winking from 'noto:winking-face';
import { type NodeData, picture } from '../../engine';
import {
  at,
  box,
  boy,
  circle,
  colours,
  drawn,
  flattened,
  girl,
  granny,
  type Hat,
  king,
  line,
  pirate,
  row,
  shade,
  shape,
  tint,
} from '../../look';

/**
 * SPOTS count from the middle of this area, so a place in the photo has x from -345 to 345 and y
 * from -212 to 212.
 */
export const SIZE = { width: 690, height: 424 };

/** The differences, from the middle of a photo, y up. */
export const SPOTS = [
  { x: -282, y: 128 },
  { x: -124, y: 104 },
  { x: 150, y: -160 },
  { x: 190, y: 92 },
  { x: 28, y: 34 },
] as const;

const bunting = (last: string): string =>
  line('M0 22Q345 96 690 22', '#fffaf0', 5) +
  row(12, (i) => {
    const x = 28 + i * 57;
    // A parabola that follows the sagging string: y is 62 at x 345, where the string hangs at 59,
    // and about 32 for the first flag at x 28.
    const y = 26 + 36 * (1 - ((x - 345) / 345) ** 2);
    const colour = [colours.red, colours.yellow, colours.cool, colours.fresh][i % 4];
    return shape(`M${x - 20} ${y}H${x + 20}L${x} ${y + 38}Z`, i === 11 ? last : colour);
  });

const hall = drawn(
  'partyRoom',
  SIZE.width,
  SIZE.height,
  box(0, 0, SIZE.width, SIZE.height, '#8f7fd1'),
  row(15, (i) => box(i * 48, 0, 22, 300, '#9a8bd9')),
  box(0, 296, SIZE.width, 130, '#e0a868') + box(0, 290, SIZE.width, 12, '#fffaf0'),
  bunting(colours.fresh),
);

/** A table with a cloth that leaves its feet free. */
const CLOTH = '#ffe6ec';
const table = drawn(
  'partyTable',
  420,
  150,
  box(34, 40, 18, 106, shade(colours.wood)) + box(368, 40, 18, 106, shade(colours.wood)),
  shape(
    'M6 16H414V76Q388 104 362 76Q336 104 310 76Q284 104 258 76Q232 104 206 76Q180 104 154 76Q128 104 102 76Q76 104 50 76Q28 100 6 76Z',
    CLOTH,
  ),
  box(0, 4, 420, 20, tint(CLOTH, 0.6), 10),
  row(7, (i) => circle(44 + i * 56, 52, 7, colours.pink)),
);

/**
 * With a colour the balloon is drawn here, its shaded shape first and the plain one a little
 * offset on top; without a colour the ready picture is used.
 */
const balloon = (name: string, colour?: string) =>
  colour
    ? drawn(
        name,
        128,
        128,
        line('M64 84Q56 100 68 126', '#8a7f95', 4),
        at(
          64,
          44,
          shape('M0 -42Q38 -40 36 -4Q30 32 0 42Q-30 32 -36 -4Q-38 -40 0 -42Z', shade(colour)) +
            shape('M-4 -42Q30 -38 28 -4Q24 26 -4 36Q-30 26 -34 -4Q-36 -38 -4 -42Z', colour),
        ),
        line('M46 28Q50 16 60 14', 'rgba(255,255,255,.7)', 8),
      )
    : balloonPicture;

/** It is somebody's third birthday. Or second? */
const cake = (candles: number) =>
  drawn(
    `partyCake${candles}`,
    190,
    190,
    box(6, 168, 178, 16, '#dfe7ee', 8),
    box(20, 108, 150, 64, '#e8a05c', 12) + box(20, 132, 150, 10, '#fff3dd'),
    shape(
      'M14 112Q14 88 40 88H150Q176 88 176 112Q176 134 160 134Q150 134 146 122Q138 138 122 134Q112 122 96 128Q84 142 70 130Q58 120 48 130Q14 138 14 112Z',
      '#fffaf0',
    ),
    row(4, (i) => circle(40 + i * 37, 96, 10, colours.red)),
    row(3, (i) =>
      i < candles
        ? box(48 + i * 40, 44, 13, 48, [colours.cool, colours.pink, colours.fresh][i], 4) +
          at(54 + i * 40, 30, shape('M0 -20Q13 2 8 10Q0 17 -8 10Q-13 2 0 -20Z', '#ffb13d'))
        : '',
    ),
  );

interface Details {
  /**
   * The balloon's colour, seen at SPOTS[0].
   */
  balloon: string;
  /**
   * Worn by the granny, at SPOTS[1].
   */
  hat: Hat;
  /**
   * Whether the mouse is there at all, at SPOTS[2].
   */
  hasMouse: boolean;
  /**
   * Worn by the pirate, at SPOTS[3].
   */
  patch: boolean;
  /**
   * From 0 to 3, filled from the left: with 2 the right-hand candle is missing, which is the
   * difference at SPOTS[4].
   */
  candles: number;
}

/**
 * Shared by the guests, so that they keep their sizes relative to one another.
 */
const SMALL = 0.72;
/** A photo of all who could come. */
const party = (name: string, { balloon: colour, hat, hasMouse, patch, candles }: Details) => {
  const guests: NodeData[] = [
    girl('girl', { face: laughing, arms: 'up' }, { x: -222, y: 6, scale: SMALL }),
    granny('granny', { face: smiling, hat }, { x: -124, y: 4, scale: SMALL }),
    boy('boy', { face: partying, arms: 'wave', hat: 'party' }, { x: 102, y: -4, scale: SMALL }),
    pirate(
      'pirate',
      { face: winking, wears: patch ? ['patch'] : [], arms: 'hips' },
      { x: 190, y: 10, scale: SMALL },
    ),
    king('king', { face: glad }, { x: 281, y: 0, scale: SMALL }),
  ];
  // Later pictures cover earlier ones: the table has to follow the guests to stand in front of
  // them, and the mouse and the cake have to follow the table.
  return flattened(
    name,
    SIZE.width,
    SIZE.height,
    picture('room', hall),
    picture('balloon', balloon(name, colour), { x: -286, y: 116, width: 104 }),
    ...guests,
    picture('table', table, { x: 0, y: -118, width: 380 }),
    ...(hasMouse ? [picture('mouse', mousePicture, { x: 150, y: -168, width: 66 })] : []),
    picture('cake', cake(candles), { x: 0, y: -18, width: 150 }),
    picture('cat', catPicture, { x: -276, y: -140, width: 110 }),
    picture('popper', popper, { x: 268, y: -146, width: 84, scaleX: -1 }),
  );
};

/**
 * The order counts: index 0 becomes the upper photo with the 'left' rings, index 1 the lower one
 * with the 'right' rings.
 */
export const photos = [
  party('before', { balloon: colours.red, hat: 'party', hasMouse: true, patch: true, candles: 3 }),
  party('after', { balloon: colours.cool, hat: 'flower', hasMouse: false, patch: false, candles: 2 }),
];
