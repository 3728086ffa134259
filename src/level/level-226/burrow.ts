/*
 * Draws the cut through the earth with its tunnels and living room, and the wooden lid for a hole.
 * HOLES is the common measure: the tunnels are computed from it here, and the scene places holes,
 * lids and window by it.
 */
import carrot from 'noto:carrot';
import lamp from 'noto:light-bulb';
import worm from 'noto:worm';
import { mole } from '../../component/whack-a-mole';
import {
  box,
  circle,
  colours,
  drawn,
  framedPicture,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  sofa,
  tint,
} from '../../look';

const EARTH = '#b98255';
const TUNNEL = '#5a3a2a';
/** The middles of the holes. */
export const HOLES = [-235, 0, 235];

/**
 * HOLES counts from the middle, the drawing from its left edge, hence 375, half of 750. A tunnel
 * narrows its distance to 0.45 on the way down: the left one starts at 140 and ends near 269,
 * inside the room's oval.
 */
const ways = HOLES.map(
  (x) => `M${375 + x} -30C${375 + x} 90 ${375 + x * 0.8} 120 ${375 + x * 0.45} 250`,
).join('');

/** What one sees below the grass: all holes lead to the same living room. */
export const burrow = drawn(
  'burrow',
  750,
  900,
  box(0, 0, 750, 900, EARTH),
  row(26, (i) => {
    const [x, y] = [scattered(i, 2) * 740, 40 + scattered(i, 7) * 840];
    // Odd stones take the darker shade of the earth, even ones a lighter tint.
    return oval(x, y, 9 + scattered(i, 5) * 13, 8, i % 2 ? shade(EARTH) : tint(EARTH, 0.25));
  }),
  box(0, 0, 750, 16, '#7cab52', 0),
  line(ways, shade(EARTH), 92),
  oval(375, 296, 262, 122, shade(EARTH)),
  line(ways, TUNNEL, 74),
  oval(375, 296, 252, 112, TUNNEL),
  circle(375, 262, 84, 'rgba(255,214,120,.16)'),
  line('M375 186V222', '#d9b48a', 5),
  placed(lamp, 375, 240, 46, 180),
  placed(sofa(colours.red), 320, 338, 180),
  placed(framedPicture(mole, colours.yellow, 16), 478, 286, 74, 5),
  placed(carrot, 92, 300, 80, 45),
  placed(worm, 668, 330, 84),
);

/** Of wood, for one hole. */
export const lid = drawn(
  'lid',
  200,
  90,
  oval(100, 58, 96, 26, shade(colours.wood)),
  oval(100, 48, 96, 26, colours.wood),
  line('M28 40H172M14 52H186', tint(colours.wood, 0.3), 5),
  box(82, 14, 36, 26, shade(colours.wood), 10),
  box(82, 8, 36, 24, tint(colours.wood, 0.25), 10),
);
