/*
 * Builds the museum scene in which bandages are unwound from a thief who poses as a mummy. The
 * wrapped thief stands in front of the coffin, and the strips are listed from his feet up around
 * the same point, `MUMMY`. `looseThread` gets two guards at one post, one reading and one looking,
 * and a second thief with the crown for the end.
 */
import amazed from 'noto:astonished-face';
import crown from 'noto:crown';
import dog from 'noto:dog-face';
import doubtful from 'noto:face-with-raised-eyebrow';
import caught from 'noto:grimacing-face';
import newspaper from 'noto:newspaper';
import reading from 'noto:relieved-face';
import { looseThread } from '../../component/loose-thread';
import { picture } from '../../engine';
import { hall, officer, thief } from '../../look';
import { bone, coffin, handsOff, LINEN, narrow, slit, wide } from './pictures';
import words from './words';

/** Where the guard stands. */
const POST = { x: 236, y: -170, scale: 1.05 };

/**
 * The middle of the disguise. Coffin, strips and both pictures of the hidden thief are placed from
 * here.
 */
const MUMMY = { x: -10, y: -62 };
/** The strip through which he looks, and the narrow ones at his feet and on his head. */
const EYES = 8;
/**
 * Read for both the frame and the width below, so a narrow strip is not stretched to the wide
 * size.
 */
const NARROW = [0, 1, 11];
/**
 * Index 0 is the lowest strip, at y -62 - 165 = -227, and index 11 the highest, at 136. Strips are
 * 54 high and 33 apart, so they overlap; the eyes at index 8 come to y 37.
 */
const rows = Array.from({ length: 12 }, (_, i) => ({
  frame: i === EYES ? slit : NARROW.includes(i) ? narrow : wide,
  x: MUMMY.x,
  y: MUMMY.y - 165 + i * 33,
  width: NARROW.includes(i) ? 130 : 170,
}));

/**
 * The looking guard starts inactive, or two guards would stand at the post. When it ends, the
 * wrapped thief vanishes at time 0, just as the unmasked one starts his hop of 30 from the same
 * spot. The keys in `end` are node names or paths, so they must follow a renamed node.
 */
export default looseThread({
  words,
  place: [
    hall({ horizon: -250, wall: '#b9d0c4', floor: '#8fae9f' }),
    picture('coffin', coffin, { x: MUMMY.x, y: MUMMY.y - 8 }),
    picture('handsOff', handsOff, { x: -270, y: 170, width: 130 }),
    thief('wound', { face: caught, arms: 'crossed' }, MUMMY),
  ],
  busy: officer('busy', { face: reading, arms: 'hold', holds: newspaper, holdsWidth: 140 }, POST),
  looking: officer('looking', { face: doubtful, arms: 'hips' }, { ...POST, active: false }),
  alert: { x: POST.x, y: 130 },
  thief: { fur: '#d99a5b', belly: '#f7dcb4', face: dog, book: '#4f9a94', emblem: bone },
  rows,
  colour: LINEN,
  thickness: 15,
  seconds: 8,
  // So that is where the crown was.
  found: [thief('unmasked', { face: caught, arms: 'up', holds: crown, holdsWidth: 104 }, MUMMY)],
  end: {
    wound: { active: { 0: false } },
    'finale/unmasked': { y: { 0: MUMMY.y, 0.15: [MUMMY.y + 30, 'quadOut'], 0.35: [MUMMY.y, 'quadIn'] } },
    'looking/face': { frame: { 0: amazed } },
  },
});
