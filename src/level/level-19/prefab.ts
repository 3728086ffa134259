/*
 * Builds a physics scene in which a drawn line must shield a dinosaur from three falling
 * meteorites. Floor, pillars and dinosaur are solid bodies, each with its picture as a child, and
 * the meteorites are dynamic balls. Their bodies go to Level_19, which gives them their speed once
 * the first line is drawn.
 */
import picnic from 'noto:meat-on-bone';
import little from 'noto:sauropod';
import dinosaur from 'noto:t-rex';
import volcano from 'noto:volcano';
import { ball, bang, lineLevel, solid } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { ClipPlayer, picture } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { circle, drawn, line, meadow, shade, shape } from '../../look';
import { boom } from '../../sound';
import { Level_19 } from './level';
import words from './words';

/**
 * The top of the floor: a box 60 high with its middle 30 lower. Pillars and dinosaur are placed
 * from it by about half their height.
 */
const GROUND = -430;

/**
 * The flame points up and to the right because the rock falls down and to the left.
 */
const meteoritePicture = drawn(
  'meteorite',
  190,
  190,
  shape('M60 130Q70 60 180 8Q150 60 164 66Q178 70 150 100Q160 110 128 150Z', '#ff9d3c'),
  shape('M64 130Q84 76 150 40Q130 76 140 84Q146 92 118 140Z', '#ffd25e'),
  circle(66, 126, 56, '#6b4a45'),
  circle(62, 122, 49, '#8a635a'),
  circle(48, 106, 13, '#6b4a45') + circle(82, 130, 11, '#6b4a45') + circle(50, 146, 8, '#6b4a45'),
);
/**
 * Size and offset lay the painted rock over the ball: at width 96 the picture is 163 wide, and its
 * rock of 112 in 190 comes out at 96. A fixed rotation keeps the flame pointing backwards.
 */
const meteorites = [
  [200, 190, 96],
  [60, 236, 72],
  [320, 250, 70],
].map(([x, y, width], i) =>
  ball(`meteorite${i}`, { x, y, width }, { type: 'dynamic', tag: 1, fixedRotation: true, density: 1.4 }, [
    picture('look', meteoritePicture, { width: width * 1.7, x: width * 0.25, y: width * 0.27 }),
  ]),
);

const pillarPicture = drawn(
  'pillar',
  170,
  340,
  shape('M20 340L34 40Q40 12 70 14H118Q140 14 142 40L156 340Z', '#b98a70'),
  shape('M104 340L112 14H118Q140 14 142 40L156 340Z', shade('#b98a70')),
  shape('M22 60Q20 6 62 6H120Q152 6 150 44Q120 66 86 54T22 60Z', '#8fb84e'),
  line('M50 120H96M44 190H86M56 260H104', shade('#b98a70'), 7),
);
/**
 * The top is at -430 + 320 = -110 and the inner edges are at -234 and 234, so a roof from -260 to
 * 260 rests 26 on each pillar.
 */
const pillar = (name: string, x: number) =>
  solid(name, { x, y: GROUND + 160, width: 112, height: 320 }, { friction: 0.8 }, [
    picture('look', pillarPicture, { y: 6 }),
  ]);

const rex = solid(
  'man',
  { x: -10, y: GROUND + 100, width: 150, height: 190 },
  {},
  [picture('rex', dinosaur, { width: 220, scaleX: 1 })],
  Man,
);

/**
 * Kept in a constant because the node goes into the scene and its ClipPlayer into the rules.
 */
const bombAnim = bang();

export default lineLevel({
  words,
  scene: [
    meadow({ horizon: -190, sky: '#ffd7a8', grass: '#a9b95a', sun: 'none', trees: 'none', flowers: false }),
    picture('volcano', volcano, { x: 95, y: -118, width: 250 }),
    picture('far', little, { x: -150, y: -160, width: 90 }),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }),
    pillar('pillar0', -290),
    pillar('pillar1', 290),
    rex,
    picture('picnic', picnic, { x: 120, y: GROUND + 24, width: 76 }),
    ...meteorites,
    bombAnim,
  ],
  watch: { x: -318, y: 262 },
  mark: { x: -40, y: 170 },
  rules: [
    Level_19,
    {
      stone: meteorites[0].get(RigidBody),
      others: meteorites.slice(1).map((one) => one.get(RigidBody)),
      man: rex.get(Man),
      bombAnim: bombAnim.get(ClipPlayer),
      stoneSoundContact: boom,
    },
  ],
});
