/*
 * Scatters the torn photo over a beach and leaves its mending to the Jigsaw rule, while a sad girl
 * waits below; the win makes her hop and smile.
 */
import sad from 'noto:disappointed-face';
import smile from 'noto:grinning-face-with-smiling-eyes';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { Jigsaw, pieces } from '../../component/picture-puzzle';
import { clip } from '../../engine';
import { beach, girl } from '../../look';
import { paper, roar } from '../../sound';
import { outlines, photo } from './picture';
import words from './words';

const PLACE = { x: 0, y: -40 };
/** Where the wind has carried the pieces, from the middle of the photo. */
const FOUND = [
  { x: -185, y: 60 },
  { x: -240, y: -200 },
  { x: 10, y: 240 },
  { x: 215, y: -130 },
  { x: 238, y: 150 },
  { x: -60, y: -380 },
];
/**
 * Outlines and places are six each. The outlines run through the upper row from left to right,
 * then the lower one.
 */
const scraps = pieces('scraps', photo, outlines, FOUND, PLACE, '#ffffff');
/**
 * Her y is needed twice, for the scene and as the ground level of her hops.
 */
const her = { x: 285, y: -485 };
const glad = clip('glad', 0.6, { girl: { y: hops(her.y, 24) }, 'girl/face': { frame: { 0: smile } } });

export default level({
  words,
  scene: [beach({ horizon: 120 }), girl('girl', { face: sad, arms: 'hold' }, { ...her, scale: 0.6 }), scraps],
  mark: { x: -160, y: -470 },
  rules: [Jigsaw, { puzzleCardParent: scraps, clickSound: paper, wholeSound: roar }],
  atTheWin: glad,
});
