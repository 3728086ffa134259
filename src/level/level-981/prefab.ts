/*
 * Builds two boards of 25 rubber domes, one shaped like a cat and one like an apple, and a refresh
 * button, all for Level_981. The rules rely on this structure: the boards in game and the entries
 * of balls have the same order, the first child of each ball carries the Figure, and the board in
 * view is the one at x = 0.
 */
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import {
  box,
  buttonOf,
  circle,
  colours,
  disc,
  drawn,
  line,
  mirrored,
  oval,
  paper,
  restartIcon,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';
import { pop } from '../../sound';
import { Level_981 } from './level';
import words from './words';

/**
 * Balls on a side, the distance between their centres, and their size: 116 - 104 leaves a gap of
 * 12.
 */
const [SIDE, STEP, SIZE] = [5, 116, 104];

/** A rubber dome, and the same pushed in. */
const dome = (colour: string): [up: Picture, down: Picture] => [
  drawn(
    `up${colour}`,
    SIZE,
    SIZE,
    circle(52, 52, 50, shade(colour)),
    circle(52, 48, 45, tint(colour, 0.22)),
    oval(38, 30, 16, 10, tint(colour, 0.7)),
  ),
  drawn(
    `down${colour}`,
    SIZE,
    SIZE,
    circle(52, 52, 50, shade(colour)),
    circle(52, 55, 45, shade(shade(colour))),
    circle(52, 59, 40, shade(colour)),
  ),
];

/**
 * The outer node keeps its full size for the touch test, while only the picture within it changes
 * scale.
 */
const ball = (name: string, x: number, y: number, colour: string) => {
  const [up, down] = dome(colour);
  // The rules play these clips by name: 'a' when a ball stands up, 'b' when it is pressed.
  const clips = [
    clip('a', 0.15, { '.': { frame: { 0: up }, scale: { 0: 0.9, 0.15: [1, 'backOut'] } } }),
    clip('b', 0.15, { '.': { frame: { 0: down }, scale: { 0: 0.86, 0.15: [1, 'backOut'] } } }),
  ];
  return node(name, { x, y, width: SIZE, height: SIZE }, [
    picture('dome', up, { with: [use(Figure, { clips })] }),
  ]);
};

/**
 * Needs a colour for each of the five rows. Level_981 counts only the balls of the first board, so
 * both boards must hold equally many.
 */
const balls = (name: string, colours: readonly string[]) =>
  node(
    name,
    { y: -10 },
    Array.from({ length: SIDE * SIDE }, (_, index) => {
      const [column, line] = [index % SIDE, Math.floor(index / SIDE)];
      // Centres the grid on 0: 0 to 4 become -232, -116, 0, 116 and 232. The row's sign is turned
      // below, so that row 0 is on top.
      const place = (at: number) => (at - (SIDE - 1) / 2) * STEP;
      return ball(`${name}${index}`, place(column), -place(line), colours[line]);
    }),
  );

/**
 * Drawn before the body, which covers its lower end; the other ear is its mirror image about 345,
 * half the picture's width.
 */
const ear = shape('M60 190Q40 20 80 16Q150 30 210 80Z', colours.pink);
const cat = drawn(
  'cat',
  690,
  760,
  shadow(345, 740, 290),
  ear,
  mirrored(345, ear),
  box(30, 70, 630, 660, shade(colours.pink), 110),
  box(30, 62, 630, 656, colours.pink, 110),
);
const apple = drawn(
  'apple',
  690,
  760,
  shadow(345, 740, 270),
  line('M345 80Q340 40 372 14', colours.wood, 20),
  shape('M380 62Q420 0 500 22Q470 84 380 62Z', colours.fresh),
  box(30, 70, 630, 660, shade(colours.mint), 140),
  box(30, 62, 630, 656, colours.mint, 140),
  box(46, 78, 598, 624, tint(colours.mint, 0.25), 126),
);

const first = balls('first', [colours.red, colours.orange, colours.yellow, colours.fresh, colours.cool]);
const second = balls('second', [colours.purple, colours.cool, colours.fresh, colours.yellow, colours.orange]);
/**
 * The second board waits at 750, the same place to which Level_981 sends a board that leaves.
 */
const game = node('game', { y: -50, scale: 0.94 }, [
  node('catBoard', {}, [picture('cat', cat, { y: 22 }), first]),
  node('appleBoard', { x: 750 }, [picture('apple', apple, { y: 22 }), second]),
]);
const btnRefresh = buttonOf('refresh', disc(92, colours.warm), { icon: restartIcon }, { x: 322, y: -378 });

export default level({
  words,
  scene: [paper({ colour: tint(colours.cool, 0.6), pattern: 'waves' }), game, btnRefresh],
  severalFingers: true,
  rules: [Level_981, { game, balls: [first, second], btnRefresh, clickSound: pop }],
});
