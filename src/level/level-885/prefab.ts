/*
 * Builds a street with a balloon seller, his bored customers and a loose wig, and hands them to
 * `Level_885`. What the level changes exists twice: the man and the clown share one place, the two
 * charts share another, and the crowd is one picture whose frame is exchanged. The strings are
 * worked out from the balloons, so they follow when the bunch is moved.
 */
import falling from 'noto:chart-decreasing';
import rising from 'noto:chart-increasing';
import clown from 'noto:clown-face';
import sad from 'noto:disappointed-face';
import bored from 'noto:expressionless-face';
import thrilled from 'noto:grinning-face-with-smiling-eyes';
import phone from 'noto:mobile-phone';
import { level } from '../../component/level';
import { node, picture, Sprite } from '../../engine';
import {
  balloon,
  boy,
  circle,
  colours,
  drawn,
  flattened,
  girl,
  granny,
  line,
  man,
  row,
  street,
} from '../../look';
import { Level_885 } from './level';
import words from './words';

/**
 * Used for both figures, so that the clown appears exactly where the man stood.
 */
const HIM = { x: -20, y: -40, scale: 1.15 };
/**
 * Three balloons below and two above, the upper row shifted by 30 to sit over the gaps: x is -150,
 * -88, -26 and then -120, -58.
 */
const bunch = [colours.red, colours.yellow, colours.cool, colours.green, colours.purple].map((colour, i) =>
  picture(`balloon${i}`, balloon(colour), {
    x: -150 + (i % 3) * 62 - (i > 2 ? -30 : 0),
    y: 190 + (i > 2 ? 66 : 0),
    width: 78,
  }),
);
/** From each of them to the hand that he waves with. */
const [LEFT, TOP, HAND] = [-170, 220, { x: -130, y: 34 }];
/**
 * `LEFT` and `TOP` are this drawing's upper left corner in the scene, and its y runs downwards.
 * The first balloon at (-150, 190) thus starts its string at (20, 75), and the hand is at (40,
 * 186).
 */
const strings = drawn(
  'strings',
  200,
  200,
  ...bunch.map(({ values: { x = 0, y = 0 } }) =>
    line(`M${x - LEFT} ${TOP - y + 45}L${HAND.x - LEFT} ${TOP - HAND.y}`, colours.grey, 3),
  ),
);
const manNode = man(
  'salesman',
  { face: sad, shirt: colours.steel, detail: 'tie', trousers: colours.steel, arms: ['wave', 'hang'] },
  HIM,
);
const rainbow = [colours.red, colours.orange, colours.yellow, colours.green, colours.cool, colours.purple];
const wig = drawn(
  'wig',
  230,
  150,
  row(11, (i) => {
    // Half a circle in ten steps: the sixth curl, at 90 degrees, is the top one at (115, 42).
    const angle = (Math.PI * i) / 10;
    return circle(115 - Math.cos(angle) * 76, 116 - Math.sin(angle) * 74, 34, rainbow[i % 6]);
  }),
  row(7, (i) =>
    circle(
      115 - Math.cos((Math.PI * i) / 6) * 40,
      96 - Math.sin((Math.PI * i) / 6) * 40,
      26,
      rainbow[(i + 3) % 6],
    ),
  ),
);
/**
 * Must start inactive, because the level only ever switches this figure on.
 */
const girlNode = man(
  'clown',
  {
    face: clown,
    hair: undefined,
    shirt: colours.yellow,
    detail: 'buttons',
    detailColour: colours.red,
    trousers: colours.purple,
    arms: ['wave', 'up'],
    shoes: colours.red,
  },
  { ...HIM, active: false },
  [picture('worn', wig, { y: 158, width: 156, zIndex: 1 })],
);

const [WIDTH, HEIGHT] = [720, 400];
const crowd = (name: string, isKeen: boolean) => {
  const looks = isKeen
    ? ({ face: thrilled, arms: 'up' } as const)
    : ({ face: bored, arms: 'hold', holds: phone, holdsWidth: 56 } as const);
  // Flattened into one picture, so the level can change the whole crowd by setting a single frame.
  // Both moods have the same size and places.
  return flattened(
    name,
    WIDTH,
    HEIGHT,
    boy('a', looks, { x: -270, y: -20 }),
    girl('b', looks, { x: -95, y: -20 }),
    granny('c', looks, { x: 95, y: -10 }),
    boy('d', { ...looks, shirt: colours.mint, hair: 'curly' }, { x: 270, y: -20 }),
  );
};
const people = picture('people', crowd('bored-crowd', false), { y: -400 });
/**
 * Starts about 414 from the head, well outside the 200 that set off the win.
 */
const hair = picture('wig', wig, { x: 265, y: -190, width: 170 });
/**
 * An empty node that marks the head, 150 above his middle. It stays when the man is switched off,
 * so the wig still has a target.
 */
const checkNode = node('head', { x: HIM.x, y: HIM.y + 150 });
const chart = { x: 265, y: 160, width: 150 };
const green = picture('down', falling, chart);
/**
 * Lies exactly over the other chart; the level's `reset` makes it transparent on load.
 */
const red = picture('up', rising, chart);

/**
 * The strings come before balloons and man, who cover their ends. The wig is last, so it passes in
 * front of everybody while it is dragged.
 */
export default level({
  words,
  scene: [
    street({ horizon: -200, road: false, storeys: 2, houses: ['#f5d2c0', '#c9e3ea', '#f3e6b3', '#d4ccec'] }),
    picture('strings', strings, { x: LEFT + 100, y: TOP - 100 }),
    ...bunch,
    checkNode,
    manNode,
    girlNode,
    green,
    red,
    people,
    hair,
  ],
  mark: { x: -250, y: -120 },
  rules: [
    Level_885,
    {
      man: manNode,
      girl: girlNode,
      people: people.get(Sprite),
      sf: crowd('keen-crowd', true),
      green,
      red,
      checkNode,
      hair,
    },
  ],
});
