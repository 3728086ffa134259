/*
 * Sets up a painter's hall where a coloured portrait is uncovered over its grey beginning. Both
 * pictures share CANVAS, so they lie exactly on each other, and Level_21 gets the Daub of the
 * upper one together with the brush. Once the level is won, the `moved` clip lets the sitter jump
 * for joy.
 */
import palettePicture from 'noto:artist-palette';
import crown from 'noto:crown';
import mousePicture from 'noto:mouse';
import brushPicture from 'noto:paintbrush';
import sparkles from 'noto:sparkles';
import { brush, Daub } from '../../component/daub';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import { hall, pedestal } from '../../look';
import { scribble } from '../../sound';
import { Level_21 } from './level';
import { easel, portraits } from './portrait';
import words from './words';

const CANVAS = { x: -95, y: 45 };

const done = brush('done', portraits.done, CANVAS);
/**
 * The anchor is near the lower left corner, so the position means that end of the brush, not its
 * middle.
 */
const clipper = picture('brush', brushPicture, {
  x: -170,
  y: -440,
  width: 190,
  anchorX: 0.06,
  anchorY: 0.08,
});

const sitter = node('sitter', { x: 265, y: -250 }, [
  picture('mouse', mousePicture, { width: 160 }, [
    picture('crown', crown, { x: -42, y: 40, width: 52, angle: 18 }),
  ]),
  picture('glow', sparkles, { x: 40, y: 90, width: 90, scale: 0 }),
]);
/**
 * The keys are paths of node names, so renaming the sitter, mouse or glow would break the clip.
 * The crown is a child of the mouse and jumps along.
 */
const moved = clip('moved', 1.2, {
  'sitter/mouse': {
    y: { 0: 0, 0.2: [44, 'quadOut'], 0.4: [0, 'quadIn'], 0.6: [44, 'quadOut'], 0.8: [0, 'quadIn'] },
  },
  'sitter/glow': { scale: { 0: 0, 0.4: [1, 'backOut'] } },
});

export default level({
  words,
  scene: [
    hall({ wall: '#cfdcf0', floor: '#b39a86', horizon: -300 }),
    picture('easel', easel, { x: CANVAS.x, y: CANVAS.y - 100 }),
    picture('begun', portraits.begun, CANVAS),
    done,
    picture('pedestal', pedestal(170, 130), { x: 265, y: -385 }),
    sitter,
    picture('palette', palettePicture, { x: 130, y: -515, width: 170 }),
    clipper,
  ],
  rules: [Level_21, { daubCom: done.get(Daub), clipperNode: clipper, rubSound: scribble }],
  atTheWin: moved,
  mark: { x: 245, y: 40 },
});
