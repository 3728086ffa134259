/*
 * Sets up a woman with a pie between two raccoons, under eaves from which six lumps of snow come
 * down. The tags tie the scene to the rules: 1 for her, 2 for the raccoons, whose end wins the
 * level, and 9 for snow, posts and floor. In mans she has to come first, because Level_87 takes
 * the first entry for her and looks for a thief among the others.
 */
import worried from 'noto:anxious-face-with-sweat';
import happy from 'noto:face-savoring-food';
import pie from 'noto:pie';
import raccoonPicture from 'noto:raccoon';
import { ball, bombEffect, lineLevel, solid } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { picture } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { box, circle, colours, drawn, line, partOf, row, shade, shape, snow, woman } from '../../look';
import { giggle, hit } from '../../sound';
import { Level_87 } from './level';
import words from './words';

const GROUND = -430;

const lumpPicture = drawn(
  'lump',
  110,
  90,
  shape('M6 62Q0 34 28 28Q40 0 68 14Q104 12 104 48Q112 84 60 84Q16 88 6 62Z', '#dbe9f4'),
  shape('M8 58Q4 34 30 30Q42 6 66 18Q96 18 96 46Q98 74 56 74Q18 78 8 58Z', '#ffffff'),
);
/**
 * Two lumps for each head: the pairs lie 27 to either side of the raccoons at -195 and 195, and
 * the middle pair hangs over the woman. Every second lump starts 10 higher.
 */
const lumps = [-222, -168, -26, 30, 168, 222].map((x, i) =>
  ball(
    `snow${i}`,
    { x, y: 262 + (i % 2) * 10, width: 66 },
    { type: 'dynamic', tag: 9, density: 0.6, friction: 0.6 },
    [picture('look', lumpPicture, { width: 84 })],
  ),
);

/** The edge of a roof, full of snow. */
const eaves = drawn(
  'eaves',
  750,
  120,
  box(0, 0, 750, 70, '#a45b52'),
  row(13, (i) => line(`M${i * 62} 0V66`, shade('#a45b52'), 5)),
  box(0, 62, 750, 18, colours.wood, 6),
  row(14, (i) => shape(`M${12 + i * 54} 78h22l-11 ${18 + ((i * 7) % 5) * 5}Z`, '#cfeaf7')),
);
const postPicture = drawn(
  'post',
  60,
  380,
  box(18, 30, 24, 350, colours.steel, 6),
  box(6, 360, 48, 20, colours.steel, 6),
  circle(30, 30, 28, '#ffe9a3'),
  box(10, 0, 40, 12, colours.steel, 6),
);
/**
 * They stand on the ground and end at -430 + 350 = -80. Their inner edges are at 315, so a roof
 * drawn at -60 from -320 to 320 has a post under both ends.
 */
const posts = [-335, 335].map((x, i) =>
  solid(`post${i}`, { x, y: GROUND + 175, width: 40, height: 350 }, { tag: 9, friction: 0.8 }, [
    picture('look', postPicture, { y: 12 }),
  ]),
);

const lady = woman(
  'lady',
  { face: worried, arms: 'carry', shirt: colours.plum, skirt: colours.plum, holds: pie, holdsWidth: 84 },
  { y: -10, scale: 0.82 },
);
/** Somewhat smaller than she looks: a ring drawn close round her goes round her. */
const her = solid('woman', { x: 0, y: GROUND + 138, width: 76, height: 206 }, { tag: 1 }, [lady], Man);
/**
 * Half of 116 is 58, so they stand exactly on the ground. The left one is mirrored.
 */
const raccoons = [-195, 195].map((x, i) =>
  solid(
    `raccoon${i}`,
    { x, y: GROUND + 58, width: 100, height: 116 },
    { tag: 2 },
    [picture('look', raccoonPicture, { width: 140, scaleX: x < 0 ? -1 : 1, y: 6 })],
    Man,
  ),
);

export default lineLevel({
  words,
  scene: [
    snow({ horizon: -230, sky: '#cbd3ee' }),
    picture('eaves', eaves, { y: 250 }),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }, { tag: 9 }),
    ...posts,
    her,
    ...raccoons,
    ...lumps,
  ],
  isTimed: false,
  watch: { x: 310, y: 210 },
  mark: { x: 0, y: 40 },
  rules: [
    Level_87,
    {
      mans: [her, ...raccoons].map((one) => one.get(Man)),
      enemys: lumps.map((one) => one.get(RigidBody)),
      contactSound: hit,
      bombAnim: bombEffect,
      gravity: { x: 0, y: -11 },
      face: partOf(lady),
      glad: happy,
      pie: partOf(lady, 'item'),
      grabSound: giggle,
    },
  ],
});
