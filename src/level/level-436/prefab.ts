/*
 * Builds the scene in which a scarf is pulled off a waiting giraffe, and hands it to
 * `looseThread`. Body, heads and scarf rows all take their places from `HER` and `NECK`, so moving
 * `HER` moves them together.
 */
import busStop from 'noto:bus-stop';
import sneaky from 'noto:monkey-face';
import innocent from 'noto:see-no-evil-monkey';
import { looseThread, stitches } from '../../component/loose-thread';
import { picture } from '../../engine';
import { colours, oval, shade, snow } from '../../look';
import { giraffe, NECK, shocked, waiting, watching } from './pictures';
import words from './words';

/** A lady who waits for her bus. */
const HER = { x: 70, y: -190 };
/**
 * The head's own neck is drawn 24 left of its picture's middle, so the picture stands 24 to the
 * right of the neck: 70 + 30 + 24 = 124.
 */
const HEAD = { x: HER.x + NECK.x + 24, y: HER.y + NECK.top + 64, width: 220 };

const WOOL = '#3fa58a';
/**
 * The rows run from the bottom of the neck upwards, from y -178 to 95. They are drawn 44 high but
 * stand 39 apart, so neighbours overlap and no coat shows between them.
 */
const rows = Array.from({ length: 8 }, (_, i) => ({
  frame: stitches(i % 2 ? 'ring-white' : 'ring', i % 2 ? '#fff1d6' : WOOL, 120, 44),
  x: HER.x + NECK.x,
  y: HER.y + NECK.bottom + 22 + i * 39,
  width: 128,
}));

/**
 * The mirrored head needs the neck offset on the other side, hence 48 less: 124 - 48 = 76, which
 * is 24 left of the neck at 100. At the end the same node gets the shocked frame and hops 22 up
 * and back.
 */
export default looseThread({
  words,
  place: [
    snow({ horizon: -60 }),
    picture('stop', busStop, { x: 262, y: -226, width: 236 }),
    picture('giraffe', giraffe, HER),
  ],
  busy: picture('busy', waiting, HEAD),
  looking: picture('looking', watching, { ...HEAD, x: HEAD.x - 48, scaleX: -1, active: false }),
  alert: { x: HEAD.x - 180, y: 190 },
  thief: {
    fur: '#b08862',
    belly: '#e8cba6',
    face: sneaky,
    done: innocent,
    book: colours.red,
    emblem: oval(150, 74, 26, 12, colours.yellow) + oval(150, 68, 22, 8, shade(colours.red)),
  },
  rows,
  colour: WOOL,
  seconds: 8,
  end: {
    looking: {
      frame: { 0: shocked },
      y: { 0: HEAD.y, 0.15: [HEAD.y + 22, 'quadOut'], 0.35: [HEAD.y, 'quadIn'] },
    },
  },
});
