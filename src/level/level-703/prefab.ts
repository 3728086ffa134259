/*
 * Builds a wobbly table with four raised nails, which are the numbered buttons of Level_703. The
 * legs exist twice, a swaying set in view and a firm one kept inactive, and the feast clip
 * exchanges them at the win. Nails come before legs and board in the scene, so whatever has sunk
 * in is covered.
 */
import plaster from 'noto:adhesive-bandage';
import cake from 'noto:birthday-cake';
import grinning from 'noto:grinning-face-with-big-eyes';
import hammerPicture from 'noto:hammer';
import worried from 'noto:slightly-frowning-face';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { box, builder, colours, drawn, line, meadow, oval, shade, shadow, shape, tint } from '../../look';
import { hammer } from '../../sound';
import { Level_703 } from './level';
import words from './words';

/** The board's upper edge, and where its legs are. */
const TOP = -130;
/**
 * The outer nails stand at the same two places, so legs and nails have to be moved together.
 */
const LEGS = [-262, 262];

/** On the meadow behind the table. */
const man = builder(
  'builder',
  { face: worried, arms: ['hang', 'wave'], holds: hammerPicture, holdsWidth: 66 },
  { y: 28 },
);

const board = drawn(
  'board',
  690,
  96,
  box(0, 8, 690, 88, shade(colours.wood), 22),
  box(0, 0, 690, 80, colours.wood, 22),
  box(26, 12, 300, 10, tint(colours.wood, 0.3), 5),
  line('M70 52H240M330 58H470M540 46H640', shade(colours.wood), 5),
);
const leg = drawn(
  'leg',
  96,
  290,
  shadow(48, 280, 44),
  shape('M14 0H82L70 278H26Z', shade(colours.wood)),
  shape('M14 0H68L58 274H26Z', tint(colours.wood, 0.1)),
);
const nailPicture = drawn(
  'nail',
  100,
  190,
  shape('M38 20H62V160L50 190L38 160Z', '#7d8796'),
  box(42, 20, 9, 140, '#b9c2cd'),
  oval(50, 24, 46, 17, '#7d8796'),
  oval(50, 17, 46, 16, '#b9c2cd'),
  oval(38, 13, 20, 5, colours.white),
);
const crackPicture = drawn(
  'crack',
  100,
  92,
  shape('M46 0H60L50 26L68 40L46 62L56 92L34 66L50 42L32 26Z', '#4b2f1c'),
  line('M50 42L82 30M46 62L18 72', '#4b2f1c', 6),
);

/**
 * At y = -74 the tip of a nail, 190 tall, is at -169, which is 39 deep in the board. Driven by 102
 * it stands at -176, with the underside of its head at -122, just above the board's edge at -130.
 */
const nails = [-262, -98, 98, 262].map((x, index) =>
  picture(`nail${index + 1}`, nailPicture, { x, y: TOP + 46 + 10 }),
);
/**
 * It has no x here, as crack() gives it that of the wrong nail.
 */
const m5 = picture('crack', crackPicture, { y: TOP - 44, active: false }, [
  // Whoever has split the board leaves it whole after all.
  picture('plaster', plaster, { y: 4, width: 120, opacity: 0 }),
]);

/** The legs sway as long as nothing holds them. */
const wobble = clip(
  'wobble',
  0.8,
  Object.fromEntries(
    LEGS.map((_, index) => [
      `leg${index}`,
      { angle: { 0: 0, 0.2: [5, 'sineOut'], 0.6: [-5, 'sineInOut'], 0.8: [0, 'sineIn'] } as const },
    ]),
  ),
  0,
);
/**
 * The plaster is turned on at the win in any case, but shows only if the crack is active, since an
 * inactive parent hides its children. The cake falls from 260 to -130 + 78 = -52.
 */
const feast = clip('feast', 0.5, {
  'crack/plaster': { opacity: { 0: 255 }, scale: { 0: 1.5, 0.2: [1, 'cubicIn'] } },
  legs: { active: { 0: false } },
  firmLegs: { active: { 0: true } },
  'builder/face': { frame: { 0: grinning } },
  cake: { active: { 0: true }, y: { 0: 260, 0.35: [TOP + 78, 'bounceOut'] } },
});
/**
 * With anchorY 1 a leg turns about its upper end, so the sway moves its foot. The names leg0 and
 * leg1 must match the tracks in wobble.
 */
const legsNamed = (name: string, ...others: Parameters<typeof node>[1][]) =>
  node(
    name,
    Object.assign({}, ...others),
    LEGS.map((x, index) => picture(`leg${index}`, leg, { x, y: TOP - 70, anchorY: 1 })),
  );

const ground = meadow({ horizon: -60, sky: '#ffe3c2', sun: 'left', trees: 'firs' });

/**
 * The click numbers start at 1, and Level_703 takes one off to find the nail in its list.
 */
export default level({
  words,
  scene: [
    ground,
    ...nails,
    man,
    legsNamed('legs', { with: [playing(wobble)] }),
    legsNamed('firmLegs', { active: false }),
    picture('board', board, { y: TOP - 48 }),
    m5,
    picture('cake', cake, { width: 170, active: false }),
  ],
  mark: { x: 0, y: -400 },
  base: { bgNode: [ground], needClickAudioNode: [man] },
  rules: [Level_703, { nails, m5, kvorm_qev_collideStone: hammer }],
  clicks: { onBtn: { 1: nails[0], 2: nails[1], 3: nails[2], 4: nails[3] } },
  atTheWin: feast,
});
