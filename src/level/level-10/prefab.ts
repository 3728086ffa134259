/*
 * Sets up a jigsaw of the moon in a night sky, with the glow and the bandages already in place but
 * transparent. The level fades both in and scales them to 1 once the pieces fit, then sends the
 * cow over the moon.
 */
import cow from 'noto:cow';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { pieces } from '../../component/picture-puzzle';
import { node, picture, use } from '../../engine';
import { space } from '../../look';
import { snap, sparkle } from '../../sound';
import { Level_10 } from './level';
import { glow, moon, outlines, plaster } from './moon';
import words from './words';

/** Where the whole moon stands. */
const MOON = { x: 0, y: -110 };
/** Where its pieces float at first, from there. */
const FOUND = [
  { x: 0, y: -30 },
  { x: -222, y: -222 },
  { x: 226, y: -240 },
  { x: -222, y: 282 },
  { x: 228, y: 30 },
  { x: 140, y: 288 },
  { x: -228, y: 50 },
];

/**
 * Seven places for seven outlines, the middle piece first and then the six around it.
 */
const parts = pieces('pieces', moon, outlines, FOUND, MOON);
const light = picture('glow', glow, { ...MOON, scale: 0.8, opacity: 0 });
/**
 * Starts too large and shrinks onto the moon, while the glow grows from 0.8. Each plaster keeps
 * its own scale, as the level changes only the parent's.
 */
const plasters = node('plasters', { ...MOON, scale: 1.3, opacity: 0 }, [
  picture('plaster0', plaster, { x: 168, y: 140, angle: -35 }),
  picture('plaster1', plaster, { x: -150, y: -172, angle: 25, scale: 0.9 }),
]);

/**
 * The level stops this FloatEffect before the jump, so that the two don't both move the cow.
 */
const jumper = picture('cow', cow, { x: -20, y: -510, width: 180, angle: 24, with: [use(FloatEffect)] });

export default level({
  words,
  scene: [space({ sky: '#2a3566', planet: '#4a5796' }), light, parts, plasters, jumper],
  mark: { x: 0, y: -470 },
  rules: [
    Level_10,
    { puzzleCardParent: parts, glow: light, plasters, clickSound: snap, shineSound: sparkle, cow: jumper },
  ],
});
