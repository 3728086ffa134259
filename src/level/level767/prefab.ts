import featherPicture from 'noto:feather';
import pencilPicture from 'noto:pencil';
import pinching from 'noto:pinching-hand';
import starPicture from 'noto:sparkles';
import { DrawAnswer } from '../../component/draw-answer';
import { level } from '../../component/level';
import { MyPen, MyPoint } from '../../component/pen';
import { ClipPlayer, clip, node, Particles, picture, use } from '../../engine';
import { boy, features, room, smiley } from '../../look';
import { sparkle } from '../../sound';
import words from './words';

const { squeezed, spurts, laugh } = features;
const puzzling = smiley('puzzling', squeezed, spurts);
const laughing = smiley('laughing', squeezed, spurts, laugh);

const AS_SEEN = { y: -110, scale: 2.7 };
const tickled = boy('boy', { face: puzzling, arms: 'up' }, AS_SEEN);

/** The corners of a laughing mouth and its lowest point, in any order. */
const places = [
  { x: -85, y: -5 },
  { x: 0, y: -75 },
  { x: 85, y: -5 },
].map((place, index) => node(`place${index}`, { ...place, with: [use(MyPoint)] }));

const pencil = picture('pencil', pencilPicture, {
  x: -118,
  y: -72,
  width: 150,
  angle: 90,
  anchorX: 0.95,
  anchorY: 0.05,
});
const pen = node('pen', { width: 750, height: 1200, with: [use(MyPen, { pencil })] });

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
const pic1 = node('pic1', {}, [tickled, pen]);
const pic2 = node('pic2', {}, [stars, boy('laughing', { face: laughing, arms: 'up' }, AS_SEEN)]);

export default level({
  words,
  scene: [
    room({ wall: '#b9e4d4', floor: '#d9a877', window: 'none', horizon: -320, rug: '#e58a6a' }),
    pic1,
    pic2,
    ...places,
    feather,
    pencil,
  ],
  rules: [DrawAnswer, { pic1, pic2, tip: pencil, shanAudio: sparkle }],
  mark: { x: 200, y: -400 },
});
