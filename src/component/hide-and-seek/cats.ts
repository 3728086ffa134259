import catFace from 'noto:cat-face';
import wry from 'noto:cat-with-wry-smile';
import topHat from 'noto:top-hat';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  greyed,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

/** Every cat's picture is a square of this size, with its lamp at the middle of the lower edge. */
const CAT = 210;

const paw = (x: number, colour: string): string =>
  oval(x, 184, 19, 15, colour) + row(2, (i) => line(`M${x - 5 + i * 10} 184V194`, shade(colour), 3));

const torch = (colour: string): string =>
  box(92, 158, 26, 30, shade(colour), 6) +
  shape('M90 184H120L130 210H80Z', colour) +
  box(80, 203, 50, 7, '#fff3a8', 3);

/** With a torch between its paws. */
const guard = (name: string, face: string, fur: string, light: string) =>
  drawn(name, CAT, CAT, face, torch(light), paw(76, fur), paw(134, fur));

/** In a saucer that shines by itself. */
const pilot = drawn(
  'pilot',
  CAT,
  CAT,
  placed(wry, 105, 84, 118),
  circle(105, 82, 76, 'rgba(190,235,255,.35)'),
  line('M52 66Q62 34 90 20', 'rgba(255,255,255,.8)', 9),
  oval(105, 160, 104, 34, shade('#8f9fd6')),
  oval(105, 152, 104, 32, '#aebcf0'),
  oval(105, 140, 74, 16, tint('#aebcf0', 0.4)),
  row(5, (i) => circle(33 + i * 36, 160 + [0, 10, 13, 10, 0][i], 8, i % 2 ? colours.yellow : colours.pink)),
  box(76, 186, 58, 16, '#fff3a8', 8),
);

export const catFrames = [
  guard('garden-cat', placed(catFace, 105, 92, 168), '#ffb52b', colours.go),
  pilot,
  guard(
    'hat-cat',
    at(0, 14, placed(greyed(catFace), 105, 92, 150)) + placed(topHat, 105, 34, 84),
    '#b9b9b9',
    colours.purple,
  ),
];
