/*
 * Draws the paper and the pillow, seats the boy on a sofa beside the standing mother, and hands
 * all of it to Level_158. The order of the scene matters as much as the positions, since later
 * entries cover earlier ones. Faces are passed as separate nodes with the pictures that replace
 * them, so the rule can change an expression without touching the body.
 */
import nervous from 'noto:anxious-face-with-sweat';
import finger from 'noto:backhand-index-pointing-up';
import fear from 'noto:fearful-face';
import fire from 'noto:fire';
import angry from 'noto:pouting-face';
import puzzled from 'noto:thinking-face';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  box,
  boy,
  colours,
  drawn,
  line,
  oval,
  partOf,
  room,
  row,
  shade,
  sofa,
  tint,
  woman,
} from '../../look';
import { Level_158 } from './level';
import words from './words';

/** Sums, all of them wrong. */
const paper = drawn(
  'paper',
  230,
  290,
  box(4, 8, 222, 280, shade('#fffdf4'), 8) + box(4, 2, 222, 278, '#fffdf4', 8),
  row(6, (i) => line(`M26 ${112 + i * 28}H150`, '#a9b8c6', 6)),
  row(6, (i) => line(`M176 ${104 + i * 28}l18 18m0 -18l-18 18`, colours.red, 6)),
  `<g transform="rotate(-9 84 56)">${oval(84, 54, 26, 32, colours.red)}${oval(84, 54, 17, 23, '#fffdf4')}</g>`,
  line('M50 96Q86 86 122 92M54 104Q86 95 118 100', colours.red, 5),
);
/**
 * The darker box reaches down to 166 and the lighter one to 156, which leaves a rim of 10 as the
 * lower edge. The stripes stand at x = 60, 110 and 160.
 */
const pillow = drawn(
  'pillow',
  220,
  170,
  box(6, 12, 208, 154, shade(colours.pink), 46) + box(6, 4, 208, 152, colours.pink, 46),
  row(3, (i) => line(`M${60 + i * 50} 26V136`, tint(colours.pink, 0.4), 12)),
);

/**
 * Both people are placed from this height: the boy comes out at y = 0, the mother at -40.
 */
const SEAT = -70;
const boyNode = boy(
  'boy',
  { face: nervous, arms: 'hold', legs: 'sit' },
  { x: -222, y: SEAT + 70, scale: 1.2 },
);
const girlNode = woman('mother', { face: puzzled, arms: 'hips' }, { x: 210, y: SEAT + 30, scale: 1.3 });
/**
 * Scale 0 keeps it out of sight above her head until comeOut lets it grow to 1.
 */
const fireNode = picture('fire', fire, { x: 210, y: 278, width: 110, scale: 0 });
// One corner looks out, with red crosses.
const licenseNode = picture('paper', paper, { x: 38, y: -44, scale: 0.44, angle: -24 });
/**
 * Has to come after the paper in the scene, or it would hide nothing.
 */
const pillowNode = picture('pillow', pillow, { x: -20, y: -90, width: 190 });
/**
 * With anchorY 1 the fingertip is the fixed point, so it stays on its spot while the rule pulses
 * the scale between 0.9 and 1.
 */
const fingerNode = picture('finger', finger, { x: 44, y: -96, width: 90, anchorY: 1, active: false });
/**
 * Has a size but no picture: it only catches touches, and lies behind the sofa and the people.
 */
const mapNode = node('room', { width: 750, height: 1334 });

export default level({
  words,
  scene: [
    room({ wall: '#cfe0f2', floor: '#c98d5e', window: 'left', horizon: -215, rug: '#e8b04b' }),
    mapNode,
    picture('sofa', sofa(colours.mint, 500), { x: -110, y: -130 }),
    boyNode,
    girlNode,
    fireNode,
    licenseNode,
    pillowNode,
    fingerNode,
  ],
  mark: { x: 0, y: -420 },
  rules: [
    Level_158,
    {
      pillowNode,
      licenseNode,
      mapNode,
      fingerNode,
      fireNode,
      boyNode,
      girlNode,
      boyFaceNode: partOf(boyNode).node,
      girlFaceNode: partOf(girlNode).node,
      boyFearSF: fear,
      girlAngrySF: angry,
    },
  ],
});
