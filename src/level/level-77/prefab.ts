/*
 * Builds a race of three animals in three lanes, where two clues, the knot and the rocket, point
 * to the middle one. LANES ties each runner, its lane letter and its answer together by index, so
 * index 1 is the tortoise, lane B and the right button. The nodes that move at the end are
 * gathered in `runners`, whose ClipPlayer holds the clip `off`. The rules hand that player over as
 * `ending`, next to the spots, the suspects and the counter.
 */
import flag from 'noto:chequered-flag';
import rabbit from 'noto:rabbit';
import rocketPicture from 'noto:rocket';
import snailPicture from 'noto:snail';
import turtlePicture from 'noto:turtle';
import { answer, evidenceCount, evidenceTip, Level_75, spot, typed } from '../../component/detective';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, node, picture, use } from '../../engine';
import { backdrop, box, circle, colours, drawn, line, row, scattered, shade, shape } from '../../look';
import words from './words';

/** From the upper edge of the backdrop, where the stand ends. */
const TRACK = 930;
/**
 * The lanes are 181 apart, the same step as the white lines in the stadium; change both together,
 * or the runners leave their lanes.
 */
const LANES = [-40, -221, -402];

/**
 * The crowd stands in rows of 15, and odd rows shift by 22: head 16 is at x 18 + 51 + 22 = 91, y
 * 930 - 206 + 62 = 786. The start line is two columns of squares, the second 20 lower, which gives
 * the chequered look.
 */
const stadium = backdrop(
  'stadium',
  box(0, 0, 750, 2000, '#bfe9f2'),
  box(0, TRACK - 240, 750, 240, '#9a8fc2'),
  row(44, (i) =>
    circle(
      18 + (i % 15) * 51 + (Math.floor(i / 15) % 2) * 22,
      TRACK - 206 + Math.floor(i / 15) * 62,
      17,
      [colours.yellow, colours.pink, colours.mint, colours.go, colours.cool][Math.floor(scattered(i) * 5)],
    ),
  ),
  box(0, TRACK - 50, 750, 50, colours.white),
  row(8, (i) => box(i * 100, TRACK - 50, 50, 50, colours.red)),
  box(0, TRACK, 750, 560, '#d9754c'),
  row(4, (i) => line(`M0 ${TRACK + 8 + i * 181}H750`, '#f7ead9', 8)),
  box(0, TRACK + 560, 750, 500, colours.meadow),
  row(2, (i) => row(14, (j) => box(176 + i * 20, TRACK + 10 + j * 39 + (i ? 20 : 0), 20, 20, colours.white))),
);

/** A rope from the hare's foot to a peg in the ground. */
const rope = drawn(
  'rope',
  190,
  90,
  line('M24 66Q70 92 112 66T172 58', '#8a5a33', 9),
  line('M24 66Q70 92 112 66T172 58', '#e3b778', 4),
  shape('M12 26H36L32 84Q24 90 16 84Z', colours.wood),
  box(6, 18, 36, 14, shade(colours.wood), 6),
  circle(172, 56, 10, '#e3b778'),
);

/** All of the rope gives it away. */
const knot = spot('knot', { x: -235, y: LANES[0] - 42, width: 220, height: 110 }, 130);
/**
 * The hidden rocket picture lies at x -130 - 72 = -202 and y -221 + 26 = -195, so this spot at
 * (-222, -191) covers it.
 */
const rocket = spot('rocket', { x: -222, y: LANES[1] + 30 }, 130);

/** The way to the finish, where the winner is to be seen. Nothing stays behind that speaks of a rocket. */
const off = clip('off', 0.9, {
  rocket: { opacity: { 0: 255, 0.25: 0 } },
  sure: { opacity: { 0: 255, 0.25: 0 } },
  tortoise: { x: { 0: -130, 0.25: -150, 0.9: [260, 'quadInOut'] } },
});
const hare = picture('hare', rabbit, { x: -120, y: LANES[0] + 20, width: 170, scaleX: -1 });
const turtle = picture('turtle', turtlePicture, { x: 10, y: -10, width: 170, scaleX: -1 });
const snail = picture('snail', snailPicture, { x: -120, y: LANES[2] - 4, width: 130, scaleX: -1 });
/**
 * Rocket and turtle share one node, so the clip moves both by changing a single x.
 */
const tortoise = node('tortoise', { x: -130, y: LANES[1] }, [
  picture('rocketHidden', rocketPicture, { x: -72, y: 26, width: 130, angle: -45 }),
  turtle,
]);
/**
 * The clip finds its targets by name among these children: 'rocket', 'sure' and 'tortoise' must
 * stay here and keep their names.
 */
const runners = node('runners', { with: [use(ClipPlayer, { clips: [off] })] }, [
  picture('rope', rope, { x: -225, y: LANES[0] - 44 }),
  hare,
  tortoise,
  snail,
  rocket,
  typed(
    'sure',
    words.sure.zh,
    { x: 90, y: LANES[1] + 40 },
    { width: 260, height: 84, size: 34, delayTime: 1.6 },
  ),
]);

/**
 * Index 1 is button B, the right one, in line with the tortoise's place in LANES.
 */
const buttons = [-230, 0, 230].map((x, index) =>
  answer(`btn${'ABC'[index]}`, 'ABC'[index], { x, y: -550 }, index === 1),
);
/** Which answer stands for which lane. */
const lanes = LANES.map((y, index) =>
  label(`lane${index}`, 'ABC'[index], { x: 335, y, size: 64, color: '#f7ead9', style: { plain: true } }),
);

/**
 * The 2 matches the two spots in touchNodeArr.
 */
const { count, amountLabel } = evidenceCount(2, { y: 300 });

export default level({
  words,
  scene: [
    stadium,
    ...lanes,
    runners,
    picture('flag', flag, { x: 300, y: 170, width: 110 }),
    knot,
    typed('come', words.come.zh, { x: 70, y: LANES[0] + 50 }, { width: 250, height: 84, size: 34 }),
    ...buttons,
    count,
    evidenceTip,
  ],
  mark: { x: -10, y: LANES[1] },
  rules: [
    Level_75,
    {
      touchNodeArr: [knot, rocket],
      amountLabel,
      tipNode: evidenceTip,
      ending: runners.get(ClipPlayer),
      suspects: [hare, turtle, snail],
    },
  ],
  clicks: { onBtnClick: buttons },
});
