/*
 * Builds the bathroom scene, a steamed mirror with a mosquito under the steam and a woman holding
 * a swatter, and hands its nodes to Level_716. Once the steam over the insect is rubbed off, the
 * level swaps the whole glass for shards, moves them to end places computed here, and plays the
 * clip that carries the mosquito away. Names and child order are relied on by the level and the
 * clip, so they must stay in step.
 */
import annoyed from 'noto:face-with-steam-from-nose';
import sheepish from 'noto:grimacing-face';
import mosquito from 'noto:mosquito';
import { level } from '../../component/level';
import { ClipPlayer, clip, Mask, node, picture, use } from '../../engine';
import {
  bathroom,
  box,
  colours,
  drawn,
  faded,
  inside,
  line,
  oval,
  row,
  scattered,
  shape,
  swatter,
  woman,
} from '../../look';
import { shatter, thud } from '../../sound';
import { Level_716 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [340, 400];
const PLACE = { x: -110, y: 60 };
/**
 * Kept as a string because the whole glass and the shards are both made from it, so the shine runs
 * on across the cracks.
 */
const GLASS =
  box(0, 0, WIDTH, HEIGHT, '#cfeefa', 26) +
  shape('M40 60L150 0H210L40 200ZM210 400L340 220V290L260 400Z', 'rgba(255,255,255,.6)');
const glass = drawn('mirror-glass', WIDTH, HEIGHT, GLASS);
/**
 * The brown recess spans 18 to 362 across, 2 units beyond the glass on either side. The rim stays
 * when the mirror is hidden, so this backing is what shows then.
 */
const rim = drawn(
  'mirror-rim',
  WIDTH + 40,
  HEIGHT + 40,
  box(0, 6, WIDTH + 40, HEIGHT + 34, '#b98b57', 42),
  box(0, 0, WIDTH + 40, HEIGHT + 32, colours.warm, 42),
  box(18, 18, WIDTH + 4, HEIGHT + 4, '#8d7a70', 28),
);

const steam = drawn(
  'steam-on-mirror',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#dfe9ec', 26),
  row(10, (i) => faded(0.5, oval(30 + scattered(i) * 280, 30 + scattered(i, 2) * 340, 60, 34, '#f3f8f9'))),
  row(6, (i) =>
    line(`M${40 + i * 52} ${40 + scattered(i, 3) * 160}v${60 + scattered(i, 4) * 90}`, '#c4d5da', 6),
  ),
);
/** Where the cracks meet, and the pieces round it. */
const CRACKS = [
  'M170 190L0 0H190Z',
  'M170 190L190 0H340V150Z',
  'M170 190L340 150V400H230Z',
  'M170 190L230 400H0V300Z',
  'M170 190L0 300V0Z',
];
/** Their middles in the glass, and where these come to lie on the floor. */
const FALLS = [
  { from: { x: -50, y: 137 }, into: { x: -130, y: -430 }, angle: 25 },
  { from: { x: 95, y: 125 }, into: { x: 40, y: -420 }, angle: -75 },
  { from: { x: 110, y: -95 }, into: { x: 220, y: -540 }, angle: 80 },
  { from: { x: -65, y: -130 }, into: { x: 40, y: -570 }, angle: -20 },
  { from: { x: -113, y: 37 }, into: { x: -130, y: -580 }, angle: 75 },
];
/** On the floor they look smaller. */
const LYING = 0.6;
/** A piece turns about the middle of the whole glass. */
const ENDS = FALLS.map(({ from, into, angle }) => {
  const turn = (angle * Math.PI) / 180;
  // Turning and shrinking about the glass's centre also moves a shard's middle, so that shift is
  // taken off the target. Piece 0 has its middle at (-50, 137), which 25 degrees and 0.6 bring to
  // about (-62, 62). To reach (-130, -430) its node must go to about (-68, -492), counted from the
  // mirror's centre.
  const [sin, cos] = [LYING * Math.sin(turn), LYING * Math.cos(turn)];
  return {
    x: into.x - from.x * cos + from.y * sin,
    y: into.y - from.x * sin - from.y * cos,
    angle,
    scale: LYING,
  };
});
const pieces = CRACKS.map((outline, i) =>
  picture(`${i}`, drawn(`shard-${i}`, WIDTH, HEIGHT, inside(`shard-${i}`, shape(outline, '#fff'), GLASS))),
);
/**
 * Order counts: the level takes the first five children as shards and hides the one at index 5,
 * the swatter. The empty nodes 0n to 4n only carry the final position, angle and scale.
 */
const m4 = node('hit', PLACE, [
  ...pieces,
  picture('swatter', swatter(colours.pink), { x: 30, y: -40, width: 190, angle: 30 }),
  ...ENDS.map((end, i) => node(`${i}n`, end)),
]);

const PEST = { x: PLACE.x + 40, y: PLACE.y + 30 };
const pest = picture('mosquito', mosquito, { ...PEST, width: 120 });
const m2 = picture('glass', glass, PLACE);
const m1 = node('steamed', { ...PLACE, width: WIDTH + 40, height: HEIGHT + 40 }, [
  node('covered', { with: [use(Mask, { kind: 'drawn', inverted: true })] }, [
    picture('steam', steam, { opacity: 226 }),
  ]),
]);
// A finger that has found the mosquito has seen enough.
const spots = [
  [0, 0],
  [-26, 22],
  [28, 18],
  [6, -30],
].map(([x, y]) => node('spot', { x: PEST.x + x, y: PEST.y + y }));
const m1node = node('spots', {}, spots);
const her = woman(
  'her',
  {
    face: annoyed,
    hair: 'bun',
    arms: ['carry', 'hips'],
    holds: swatter(colours.pink),
    holdsWidth: 100,
    shirt: colours.mint,
    skirt: colours.mint,
  },
  { x: 225, y: -200, scale: 1.35 },
);

/**
 * Starts 0.4 s into the level's sequence and so ends at 1.8 s, just before gameRight at 1.9 s. The
 * first keys equal PEST, so the mosquito doesn't jump.
 */
const flees = clip('flees', 1.4, {
  mosquito: {
    x: { 0: PEST.x, 0.5: [250, 'sineInOut'], 1.4: [-460, 'quadIn'] },
    y: { 0: PEST.y, 0.5: [220, 'sineInOut'], 1.4: 290 },
    angle: { 0: 0, 0.5: 20 },
  },
  'her/face': { frame: { 0: sheepish } },
});

const ground = bathroom({ tiles: '#f9e3c8', floor: '#c7a48c', window: false, horizon: -300 });

/**
 * The mosquito comes after the glass and shards but before the steam, so it is veiled at first and
 * still there once the mirror is gone.
 */
export default level({
  words,
  scene: [ground, picture('rim', rim, PLACE), m2, m4, pest, m1, m1node, her],
  base: { bgNode: [ground, her] },
  mark: { x: -110, y: 60 },
  rules: [Level_716, { m1, m1node, m2, m4, her, broken: shatter, kvorm_qev_boxing: thud }],
  with: [use(ClipPlayer, { clips: [flees] })],
});
