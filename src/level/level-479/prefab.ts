/*
 * Builds a wheel of fortune with seven fields, a lamp ring behind it and a sticker over the one
 * field that gives a day off. Labels, sticker and the mark of its old place are children of the
 * disk, so they turn with it. The button calls startRun in Level_479, which turns the disk, checks
 * whether the sticker is off and then starts the lamps and the clip of the glad worker.
 */
import partying from 'noto:partying-face';
import hopeful from 'noto:pleading-face';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, FrameAnim, label, node, picture, playing, use } from '../../engine';
import { at, box, buttonOf, circle, colours, drawn, man, paper, pill, row, shade, shape } from '../../look';
import { Level_479 } from './level';
import words from './words';

const RADIUS = 270;
/**
 * The rules keep a count of seven of their own, and paints has seven colours, so another number
 * has to change in all three.
 */
const FIELDS = 7;
const PLACE = { x: 0, y: -115 };
/** Counter-clockwise from the top; the wheel stops at multiples of 50 from 33 on, always well inside a field. */
const angleOf = (index: number) => 29 + (index * 360) / FIELDS;
/** The field where it always stops. */
const WINNER = 2;

/**
 * Angles run counter-clockwise from the top with y upwards: 90 degrees at radius 200 gives x -200,
 * y 0.
 */
const point = (radius: number, degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return { x: -radius * Math.sin(angle), y: radius * Math.cos(angle) };
};
/**
 * The wedge points straight up, 25.7 degrees to either side. Paths count y downwards, hence the
 * minus signs.
 */
const field = (radius: number, colour: string, half = 180 / FIELDS) => {
  const [from, into] = [point(radius, half), point(radius, -half)];
  return shape(`M0 0L${from.x} ${-from.y}A${radius} ${radius} 0 0 1 ${into.x} ${-into.y}Z`, colour);
};
const paints = ['#8fc7f0', '#f6b0c3', '#b6dd9a', '#f9cf7a', '#c6b3ee', '#f7b892', '#94d9cd'];
/**
 * A drawing turns clockwise where a node turns counter-clockwise, so the angle is negated here to
 * bring each wedge under its label.
 */
const wheel = drawn(
  'wheel',
  2 * RADIUS,
  2 * RADIUS,
  at(
    RADIUS,
    RADIUS,
    row(FIELDS, (i) => at(0, 0, field(RADIUS, paints[i]), 1, -angleOf(i))),
  ),
  circle(RADIUS, RADIUS, 34, colours.white),
  circle(RADIUS, RADIUS, 22, colours.go),
);

const word = (text: string, colour: string = colours.ink) =>
  label('word', text, { width: 154, height: 60, size: 42, color: colour });
const fields = Array.from({ length: FIELDS }, (_, index) =>
  node(`field${index}`, { ...point(200, angleOf(index)), angle: angleOf(index) }, [
    index === WINNER ? word(words.holiday.zh, '#d2382f') : word(words.overtime.zh),
  ]),
);

/** A corner has come loose. */
const stickerPicture = drawn(
  'sticker',
  172,
  96,
  box(4, 8, 164, 84, 'rgba(60,30,10,.25)', 8),
  shape('M8 0H164Q170 0 170 6V58L140 88H8Q2 88 2 82V6Q2 0 8 0Z', '#fbd98c'),
  shape('M170 58H146Q140 58 140 64V88Z', shade('#f9cf7a')),
);
/**
 * Field 2 is at about 131.9 degrees. The rules stop the wheel at 33 + 2 * 50 = 133, which leaves
 * this field about 1 degree off the top.
 */
const winner = { ...point(200, angleOf(WINNER)), angle: angleOf(WINNER) };
/**
 * An empty node that turns with the disk, so the sticker's distance is measured from where its
 * field is now, even during a spin.
 */
const gaizi0 = node('stuckAt', winner);
/**
 * It starts exactly on the mark and says the same as the other fields, which hides the red word
 * below.
 */
const gaizi = picture('sticker', stickerPicture, winner, [word(words.overtime.zh)]);
const diskNode = picture('disk', wheel, PLACE, [...fields, gaizi0, gaizi]);

/**
 * Twenty lamps stand 18 degrees apart, halfway between the wheel's edge at 270 and the ring's at
 * 312. Even lamps are bright for 0, odd ones for 1, so swapping the two frames makes them blink.
 */
const lamps = (lit: number) =>
  drawn(
    `lamps${lit}`,
    640,
    640,
    circle(320, 328, 312, shade(colours.red)),
    circle(320, 320, 312, colours.red),
    row(20, (i) => {
      const { x, y } = point(291, i * 18);
      return circle(320 + x, 320 - y, 12, i % 2 === lit ? '#fff6c9' : '#c2453f');
    }),
  );
const plate = picture('plate', lamps(0), {
  ...PLACE,
  with: [use(FrameAnim, { frames: [lamps(0), lamps(1)], interval: 0.12 })],
});
const pointer = drawn(
  'pointer',
  60,
  72,
  shape('M4 4H56L30 70Z', shade(colours.yellow)),
  shape('M8 2H52L30 60Z', colours.yellow),
);

/**
 * It ends at the scale it starts with. The rules stop it for a spin and set the scale to 1, as it
 * may be halfway through a beat.
 */
const beats = clip(
  'beats',
  1,
  { '.': { scale: { 0: 1, 0.5: [1.08, 'sineInOut'], 1: [1, 'sineInOut'] } } },
  0,
);
const confirm = buttonOf(
  'spin',
  pill(300, 96),
  { text: words.spin.zh, size: 44 },
  { x: 60, y: -520, with: [button(), playing(beats)] },
);
/**
 * The path starts at the level's root, where the ClipPlayer sits, so it breaks if the worker gets
 * another name.
 */
const glad = clip('glad', 0.5, { 'worker/face': { frame: { 0: partying } } });

export default level({
  words,
  scene: [
    paper({ colour: '#bfe0f5', pattern: 'rays' }),
    plate,
    diskNode,
    picture('pointer', pointer, { x: 0, y: 182 }),
    man(
      'worker',
      { face: hopeful, arms: 'heart', shirt: colours.white, detail: 'tie' },
      { x: -290, y: -465, scale: 0.9 },
    ),
    confirm,
  ],
  mark: { x: 250, y: -400 },
  rules: [Level_479, { diskNode, gaizi, gaizi0, plate: plate.get(FrameAnim), confirm }],
  clicks: { startRun: confirm },
  with: [use(ClipPlayer, { clips: [glad] })],
});
