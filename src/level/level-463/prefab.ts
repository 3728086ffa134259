/*
 * Sets up the scene in which a muddy penguin is rubbed clean in front of a doorman. The mud is a
 * separate layer over the guest, and its Daub is handed to DaubGame, with Uncover as the level's
 * rule. The welcome clip is given for the win; it turns the doorman's face, makes him bow and lets
 * the guest waddle.
 */
import stern from 'noto:face-with-raised-eyebrow';
import bowing from 'noto:smiling-face-with-smiling-eyes';
import { Daub, wiped } from '../../component/daub';
import { DaubGame, Uncover } from '../../component/daub-game';
import { level } from '../../component/level';
import { clip, picture, use } from '../../engine';
import { boss, colours, stage } from '../../look';
import { BIRD, dressCode, mud, penguin } from './penguin';
import words from './words';

/**
 * Shared by penguin and mud. Given separately, the two could drift apart and show clean coat at
 * the edges.
 */
const GUEST = { x: -60, y: -230, scale: 1.12 };

/**
 * The same object goes into the scene and to DaubGame, so the game works on the mud that is seen.
 */
const layer = wiped('mud', mud, GUEST, BIRD);

// The doorman has made a mistake, and knows it.
const welcome = clip('welcome', 1, {
  'doorman/face': { frame: { 0: bowing } },
  doorman: { angle: { 0: 0, 0.4: [16, 'quadOut'], 0.8: [0, 'quadInOut'] } },
  guest: { angle: { 0: 0, 0.25: -5, 0.5: 5, 0.75: -5, 1: 0 } },
});

/**
 * The layer follows the guest in the scene, so that it covers him.
 */
export default level({
  words,
  scene: [
    stage({ curtain: colours.plum, wall: '#c9857a', horizon: -260 }),
    picture('dress-code', dressCode, { x: -275, y: -60 }),
    boss('doorman', { face: stern, arms: 'crossed', hat: 'top' }, { x: 225, y: -90, scale: 1.35 }),
    picture('guest', penguin, GUEST),
    layer,
  ],
  rules: [Uncover, { levelID: -463 }],
  atTheWin: welcome,
  with: [use(DaubGame, { daubs: [layer.get(Daub)] })],
  mark: { x: -45, y: 170 },
  // Readable on the bright wall and on the curtain.
  prompt: { color: colours.white, style: { outline: '#6b3450', outlineWidth: 5 } },
});
