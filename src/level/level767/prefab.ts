import featherPicture from 'noto:feather';
import pencilPicture from 'noto:pencil';
import pinching from 'noto:pinching-hand';
import starPicture from 'noto:sparkles';
import { DrawAnswer } from '../../component/draw-answer';
import { level } from '../../component/level';
import { MyPen, MyPoint } from '../../component/pen';
import { ClipPlayer, clip, node, Particles, picture, use } from '../../engine';
import { boy, drawn, features, room, smiley } from '../../look';
import { sparkle } from '../../sound';
import words from './words';

const { squeezed, spurts, laugh } = features;
const puzzling = smiley('puzzling', squeezed, spurts);

const SCALE = 2.7;
const tickled = boy('boy', { face: puzzling, arms: 'up' }, { y: -110, scale: SCALE });
/** The middle of his face. */
const FACE = { y: 57, width: 146 * SCALE };

/** The corners of a laughing mouth and its lowest point, in any order. */
const places = [
  { x: -70, y: 5 },
  { x: 0, y: -85 },
  { x: 70, y: 5 },
].map((place, index) => node(`place${index}`, { ...place, with: [use(MyPoint)] }));

const pencil = picture('pencil', pencilPicture, {
  x: -118,
  y: -72,
  width: 150,
  angle: 90,
  anchorX: 0.95,
  anchorY: 0.05,
});
const pen = node('pen', {
  width: 750,
  height: 1200,
  with: [use(MyPen, { pencil, isLoose: true })],
});

// Somebody out of sight has a feather and no mercy.
const tickle = clip(
  'tickle',
  0.5,
  { '.': { angle: { 0: -8, 0.25: [10, 'sineInOut'], 0.5: [-8, 'sineInOut'] } } },
  0,
);
const feather = node(
  'tickler',
  { x: 325, y: -215, with: [use(ClipPlayer, { clips: [tickle], playOnLoad: true })] },
  [
    picture('feather', featherPicture, { x: -110, y: 40, width: 220, scaleX: -1, angle: 20 }),
    picture('hand', pinching, { width: 170 }),
  ],
);

const stars = node('sparkle', {
  y: 60,
  active: false,
  zIndex: 1,
  with: [use(Particles, { frame: starPicture, count: 16, size: [40, 80], speed: [200, 480] })],
});
/** Nobody has drawn his mouth yet. */
const gap = drawn(
  'gap',
  230,
  140,
  '<ellipse cx="115" cy="70" rx="108" ry="63" fill="rgba(255,255,255,.4)" stroke="#a5651c" stroke-width="7" stroke-dasharray="18 15" stroke-linecap="round"/>',
);
// Before the answer there is only what was drawn; then a mouth takes its place.
const pic1 = node('pic1', {}, [picture('gap', gap, { y: -36 }), pen]);
const pic2 = node('pic2', {}, [stars, picture('mouth', drawn('mouth', 128, 128, laugh), FACE)]);

export default level({
  words,
  scene: [
    room({ wall: '#b9e4d4', floor: '#d9a877', window: 'none', horizon: -320, rug: '#e58a6a' }),
    tickled,
    pic1,
    pic2,
    ...places,
    feather,
    pencil,
  ],
  rules: [DrawAnswer, { pic1, pic2, tip: pencil, shanAudio: sparkle }],
  mark: { x: 200, y: -400 },
});
