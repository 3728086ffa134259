/*
 * Furnishes the loose thread puzzle with a granny in her armchair, a scarf on a hook and a cat as
 * the thief, and leaves the play to `looseThread`. Granny comes in two poses at one place, busy
 * with her newspaper and looking up, the second inactive at first.
 */
import delighted from 'noto:cat-with-tears-of-joy';
import sneaky from 'noto:cat-with-wry-smile';
import doubtful from 'noto:face-with-raised-eyebrow';
import startled from 'noto:flushed-face';
import newspaper from 'noto:newspaper';
import reading from 'noto:relieved-face';
import { looseThread, stitches } from '../../component/loose-thread';
import { picture } from '../../engine';
import { circle, colours, drawn, granny, line, room, shade, sofa, tint } from '../../look';
import words from './words';

const CHAIR = { x: 186, y: -200 };
/**
 * Both poses use this place, derived from the chair, so moving the chair takes her along.
 */
const SEATED = { x: CHAIR.x, y: CHAIR.y + 76, scale: 1.25 };

/** The scarf hangs here. */
const HOOK = { x: -60, y: 226 };
const ROWS = 10;
const WOOL = colours.pink;
/**
 * Runs from the bottom up: row 0 lies at y -146 and row 9 at 196, just below the hook. Odd rows
 * are pale, which makes the stripes.
 */
const rows = Array.from({ length: ROWS }, (_, i) => ({
  frame: stitches(i % 2 ? 'pale' : 'pink', i % 2 ? tint(WOOL, 0.35) : WOOL),
  x: HOOK.x,
  y: HOOK.y - 30 - (ROWS - 1 - i) * 38,
  width: 104,
}));
const hook = drawn(
  'hook',
  130,
  60,
  circle(65, 24, 22, colours.wood),
  line('M65 24V40Q65 52 50 48', shade(shade(colours.wood)), 9),
);

/**
 * The clip in `end` names its targets by path, and `looking` is the name given to her second pose
 * here.
 */
export default looseThread({
  words,
  place: [
    room({
      horizon: -290,
      wall: '#f2cfd0',
      pattern: 'dots',
      floor: '#b9835a',
      window: 'none',
      rug: '#8f6fb0',
    }),
    picture('chair', sofa('#4f9a94', 330), CHAIR),
    picture('hook', hook, { ...HOOK, width: 110 }),
  ],
  busy: granny(
    'busy',
    { face: reading, legs: 'sit', arms: 'hold', holds: newspaper, holdsWidth: 150 },
    SEATED,
  ),
  looking: granny('looking', { face: doubtful, legs: 'sit', arms: 'hips' }, { ...SEATED, active: false }),
  alert: { x: CHAIR.x - 100, y: 150 },
  thief: {
    fur: '#ffb52e',
    belly: '#ffe3a8',
    face: sneaky,
    done: delighted,
    book: colours.blue,
    emblem: circle(148, 74, 22, colours.yellow),
  },
  rows,
  colour: WOOL,
  seconds: 7,
  end: {
    'finale/face': { angle: { 0: 0, 0.2: 8, 0.4: -8, 0.6: 8, 0.8: 0 } },
    'looking/face': { frame: { 0: startled } },
  },
});
