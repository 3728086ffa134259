/*
 * Builds a sleeping caterpillar in a silk cocoon under a twig, and the butterfly that takes her
 * place. The silk rows become one clip through `comingOff`, held in a paused `Figure` that
 * `Level_440` runs while the thread is pulled. When it is undone, the script hides caterpillar and
 * cocoon and shows the butterfly. The three lie in the scene from back to front, so the silk
 * covers the sleeper until its rows are gone.
 */
import awake from 'noto:smiling-face-with-smiling-eyes';
import snoring from 'noto:zzz';
import { level } from '../../component/level';
import { comingOff, stitches, yarnBall } from '../../component/loose-thread';
import { clip, Figure, node, picture, playing, use } from '../../engine';
import { asleep, circle, colours, drawn, forest, line, oval, row, shade, shape, tint } from '../../look';
import { Level_440 } from './level';
import words from './words';

const SILK = '#ffdb8f';
const TWIG = 250;
const twig = drawn(
  'twig',
  760,
  130,
  line('M0 70Q220 20 420 54T760 30', '#8a6238', 26),
  line('M500 50Q560 90 640 100', '#8a6238', 13),
  row(4, (i) =>
    oval([90, 250, 600, 690][i], [36, 66, 112, 60][i], 46, 19, i % 2 ? colours.green : colours.fresh),
  ),
);
const HER = { x: 0, y: 10 };
/**
 * One width for each row, from the bottom up; narrow ends and a broad middle give the cocoon its
 * shape. The length of this list also sets the number of rows.
 */
const WIDTHS = [96, 150, 180, 196, 200, 200, 190, 170, 138, 90];
const HIGH = 36;
/**
 * The lowest row is at y 10 - 162 = -152, the tenth at -152 + 9 * 36 = 172.
 */
const rows = WIDTHS.map((width, i) => ({
  frame: stitches(`silk-${i % 2}`, i % 2 ? shade(SILK) : SILK, 160, 34),
  x: HER.x,
  y: HER.y - 162 + i * HIGH,
  width,
}));
/**
 * The thread's end at x 40, y -420 meets the ball of yarn that belongs to the caterpillar node.
 * Move both together.
 */
const off = comingOff('animation', rows, shade(SILK), { x: 40, y: -420 }, 1.8);
const cocoon = node('cocoon', { with: [use(Figure, { clips: [off.clip], paused: true })] }, off.parts);

/**
 * Ball and stem are in here as well, so they vanish with her in one step. The body's circles are
 * 44 apart and end at y 56, so the face at 100 continues the row.
 */
const caterpillar = node('caterpillar', {}, [
  picture('zzz', snoring, { x: 130, y: 130, width: 88 }),
  picture('end', yarnBall(shade(SILK)), { x: 40, y: -424, width: 62 }),
  picture('stem', drawn('stem', 12, 80, line('M6 4V76', shade(SILK), 9)), { y: 218 }),
  picture(
    'body',
    drawn(
      'grub',
      150,
      300,
      row(5, (i) => circle(75, 250 - i * 44, 46, i % 2 ? '#9fcf62' : '#86bb4c')),
    ),
    { y: -20 },
  ),
  picture('face', asleep, { y: 100, width: 118 }),
]);

/**
 * Both wings use the same left-hand drawing, and `flip` mirrors it.
 */
const wing = (name: string, flip: boolean) => {
  const [main, edge] = [colours.orange, colours.plum];
  // Each dark edge must come before its bright inner shape, or it would hide it.
  const shapes = [
    shape('M250 190C220 40 110 -10 30 20C-20 90 60 210 250 230Z', edge),
    shape('M250 196C214 64 116 20 44 40C10 96 84 196 250 222Z', main),
    shape('M250 220C130 220 60 280 70 350C130 420 230 340 254 250Z', edge),
    shape('M248 230C146 236 84 286 92 338C140 388 218 330 246 250Z', colours.yellow),
    circle(110, 100, 26, tint(main, 0.6)) +
      circle(150, 300, 20, colours.pink) +
      circle(174, 142, 15, tint(main, 0.6)),
  ];
  // With `anchorX` 1 the wing hangs by its right edge and folds towards the body. The wings start
  // 14 to either side of the middle, and the body, 52 wide, covers the gap.
  return picture(name, drawn(`wing-${name}`, 256, 400, ...shapes), {
    anchorX: 1,
    scaleX: flip ? -1 : 1,
    x: flip ? 14 : -14,
    y: 20,
  });
};
/**
 * `left` and `right` are the names of the wing nodes, and the dot is the butterfly herself. The
 * right wing's values stay negative throughout, or it would flip over to the left side.
 */
const flutters = clip(
  'flutters',
  0.5,
  {
    left: { scaleX: { 0: 1, 0.25: [0.62, 'sineInOut'], 0.5: [1, 'sineInOut'] } },
    right: { scaleX: { 0: -1, 0.25: [-0.62, 'sineInOut'], 0.5: [-1, 'sineInOut'] } },
    '.': { y: { 0: 0, 0.25: [16, 'sineInOut'], 0.5: [0, 'sineInOut'] } },
  },
  0,
);
/**
 * The answer looks for this name and reads `active`, so she must start hidden. The body follows
 * the wings to lie over their roots.
 */
const butterfly = node('butterfly', { active: false, with: [playing(flutters)] }, [
  wing('left', false),
  wing('right', true),
  picture(
    'body',
    drawn(
      'slim',
      90,
      300,
      line('M34 70Q20 20 4 14M56 70Q70 20 86 14', colours.steel, 7),
      oval(45, 180, 26, 110, colours.steel),
    ),
    { y: 20 },
  ),
  picture('face', awake, { y: 110, width: 108 }),
]);
/**
 * Has no picture. It spans y -520 to 300, so a pull can begin on the cocoon as well as at the
 * yarn.
 */
const touchNode = node('thread-end', { y: -110, width: 700, height: 820 });

export default level({
  words,
  scene: [
    forest({ horizon: -240, light: '#ffeccb', ground: '#a9c66a' }),
    picture('twig', twig, { y: TWIG }),
    caterpillar,
    cocoon,
    butterfly,
    touchNode,
  ],
  mark: { x: 0, y: -430 },
  rules: [Level_440, { touchNode, sp: cocoon.get(Figure), girl0Node: caterpillar, girl1Node: butterfly }],
});
