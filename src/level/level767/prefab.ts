/*
 * Shows a boy with squeezed eyes and tears but no mouth, and lets the player draw it. The feather
 * that tickles him is the clue that he is laughing, not crying. The places given to drawable
 * describe a laughing mouth, and the finished one is a picture of its own that fits over his face.
 */
import featherPicture from 'noto:feather';
import pinching from 'noto:pinching-hand';
import { drawable } from '../../component/draw-answer';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { boy, drawn, features, room, smiley } from '../../look';
import words from './words';

const { squeezed, spurts, laugh } = features;
const puzzling = smiley('puzzling', squeezed, spurts);

/**
 * Shared by the boy and the width of his mouth, 146 * 2.7 = 394.2, so that both grow together.
 */
const SCALE = 2.7;
const tickled = boy('boy', { face: puzzling, arms: 'up' }, { y: -110, scale: SCALE });
/** The middle of his face. */
const FACE = { y: 57, width: 146 * SCALE };

// Somebody out of sight has a feather and no mercy.
const tickle = clip(
  'tickle',
  0.5,
  { '.': { angle: { 0: -8, 0.25: [10, 'sineInOut'], 0.5: [-8, 'sineInOut'] } } },
  0,
);
/**
 * The clip sits on the parent, so hand and feather swing as one, from -8 to 10 degrees and back.
 */
const feather = node('tickler', { x: 325, y: -215, with: [playing(tickle)] }, [
  picture('feather', featherPicture, { x: -110, y: 40, width: 220, scaleX: -1, angle: 20 }),
  picture('hand', pinching, { width: 170 }),
]);

/** Nobody has drawn his mouth yet. */
const gap = drawn(
  'gap',
  230,
  140,
  '<ellipse cx="115" cy="70" rx="108" ry="63" fill="rgba(255,255,255,.4)" stroke="#a5651c" stroke-width="7" stroke-dasharray="18 15" stroke-linecap="round"/>',
);
/**
 * Corners at 5 and a lowest point at -85 make a mouth 140 wide and 90 deep. The tests also expect
 * much smaller and higher smiles to win, so these are no exact spots to hit.
 */
const { scene, rules } = drawable({
  before: [picture('gap', gap, { y: -36 })],
  after: [picture('mouth', drawn('mouth', 128, 128, laugh), FACE)],
  // The corners of a laughing mouth and its lowest point.
  places: [
    { x: -70, y: 5 },
    { x: 0, y: -85 },
    { x: 70, y: 5 },
  ],
  isLoose: true,
  pencil: { x: -118, y: -72 },
  moment: { place: { x: 0, y: 60 } },
});

export default level({
  words,
  scene: [
    room({ wall: '#b9e4d4', floor: '#d9a877', window: 'none', horizon: -320, rug: '#e58a6a' }),
    tickled,
    feather,
    ...scene,
  ],
  rules,
  mark: { x: 200, y: -400 },
});
