/*
 * Builds a street with three people at work and a thief behind a bin. Level_481 gets the five
 * figures as a list and tells them apart by index: the thief and the bin are special, and a tap on
 * one of the others is wrong. At the win a clip makes the thief hop with a caught face.
 */
import caught from 'noto:grimacing-face';
import happy from 'noto:slightly-smiling-face';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import {
  box,
  builder,
  chef,
  circle,
  colours,
  drawn,
  nurse,
  row,
  shade,
  shadow,
  street,
  thief,
  tint,
} from '../../look';
import { Level_481 } from './level';
import words from './words';

/** A large bin on wheels. */
const container = drawn(
  'container',
  250,
  290,
  shadow(125, 280, 118),
  row(2, (i) => circle(46 + i * 158, 262, 20, colours.steel) + circle(46 + i * 158, 262, 8, colours.grey)),
  box(14, 40, 222, 214, shade(colours.fresh), 18),
  box(14, 40, 210, 206, colours.fresh, 18),
  row(3, (i) => box(44 + i * 58, 76, 18, 136, shade(colours.fresh), 9)),
  box(2, 20, 246, 36, shade(colours.fresh), 16),
  box(2, 14, 246, 34, tint(colours.fresh, 0.25), 16),
);

const GROUND = -190;
/**
 * The order is what the rules go by: index 3 is the one to find, index 4 his cover. Names are one
 * higher than indexes, and the answers use the names.
 */
const touchNode = [
  builder('1', { face: happy, arms: 'hips' }, { x: -290, y: GROUND }),
  nurse('2', { face: happy }, { x: -175, y: GROUND - 60 }),
  chef('3', { face: happy, arms: 'wave' }, { x: -75, y: GROUND + 30 }),
  // His hat, which is all one sees of him, stands above his crown.
  thief('4', { arms: 'hang' }, { x: 72, y: GROUND - 25, height: 430 }),
  picture('5', container, { x: 72, y: GROUND - 36 }),
];

/**
 * The hop starts and ends at his own y of -215 and peaks at -130. If his place changes, the clip
 * has to change with it.
 */
const found = clip('found', 0.5, {
  'people/4/face': { frame: { 0: caught } },
  'people/4': { y: { 0: GROUND - 25, 0.15: [GROUND + 60, 'quadOut'], 0.3: [GROUND - 25, 'quadIn'] } },
});

/**
 * Here the order is from back to front, unlike in touchNode: the thief first and the bin last, so
 * that it covers him.
 */
export default level({
  words,
  scene: [
    street({ horizon: -60, storeys: 1, sky: '#fbe3c8', road: false }),
    node('people', {}, [touchNode[3], touchNode[2], touchNode[0], touchNode[1], touchNode[4]]),
  ],
  mark: { x: 0, y: -460 },
  rules: [Level_481, { touchNode }],
  atTheWin: found,
});
