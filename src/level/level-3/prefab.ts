/*
 * Sets a mother and a boy behind a table with a lunch box whose greasy food can be rubbed away.
 * The box is there twice, as a plain picture and as a brush with the healthy food, and the rule
 * watches the brush's Daub. At the win a clip changes both faces.
 */
import drooling from 'noto:drooling-face';
import rollingEyes from 'noto:face-with-rolling-eyes';
import beaming from 'noto:smiling-face-with-smiling-eyes';
import unamused from 'noto:unamused-face';
import { brush, Daub } from '../../component/daub';
import { level } from '../../component/level';
import { clip, picture } from '../../engine';
import { box, boy, colours, drawn, kitchen, row, shade, woman } from '../../look';
import { wipe } from '../../sound';
import { Level_3 } from './level';
import { lunch } from './lunch';
import words from './words';

/** The table's far edge. */
const EDGE = -120;
/**
 * Shared by both drawings, which are also equal in size, so that each healthy helping lands in its
 * own compartment.
 */
const BOX = { x: 0, y: -370 };

const CLOTH = '#fff3e2';
/**
 * The stripes are see-through, so the cloth looks darker where they cross, which makes the checks.
 */
const tabletop = drawn(
  'tabletop',
  750,
  900,
  box(0, 0, 750, 900, CLOTH),
  row(6, (i) => box(30 + i * 125, 0, 62, 900, 'rgba(232,99,92,.2)')),
  row(8, (i) => box(0, 34 + i * 125, 750, 62, 'rgba(232,99,92,.2)')),
  box(0, 0, 750, 14, shade(CLOTH)),
);

const healthy = brush('healthy', lunch.healthy, BOX);

/**
 * The paths begin with the names given to the figures in the scene, so a renamed figure needs a
 * new path here.
 */
const verdict = clip('verdict', 0.1, {
  'boy/face': { frame: { 0: unamused } },
  'mum/face': { frame: { 0: beaming } },
});

export default level({
  words,
  scene: [
    kitchen({ horizon: -330, cupboards: '#f2b36d', wall: '#e3f3dc' }),
    woman(
      'mum',
      { face: rollingEyes, arms: 'crossed', shirt: colours.green, skirt: colours.green },
      { x: 165, y: 10, scale: 1.3 },
    ),
    boy('boy', { face: drooling }, { x: -135, y: -35, scale: 1.45 }),
    picture('tabletop', tabletop, { y: EDGE, anchorY: 1 }),
    picture('greasy', lunch.greasy, BOX),
    healthy,
  ],
  rules: [Level_3, { daubCom: healthy.get(Daub), rubSound: wipe }],
  atTheWin: verdict,
  mark: { x: 15, y: 228 },
});
