/*
 * Builds the room where a torn heart is put together over a sad bear's head. The heart's picture
 * and outlines become loose pieces, Jigsaw gets their parent node, and the clip at the win makes
 * the whole heart beat, fades in the plaster and lets the bear hop.
 */
import bandage from 'noto:adhesive-bandage';
import bear from 'noto:bear';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { Jigsaw, pieces } from '../../component/picture-puzzle';
import { clip, node, picture } from '../../engine';
import { colours, room } from '../../look';
import { heartbeat, snap } from '../../sound';
import { heart, outlines } from './heart';
import words from './words';

const MIDDLE = { x: 0, y: 40 };
/** Where the pieces float, from the middle of the heart. */
const FOUND = [
  { x: -200, y: 190 },
  { x: 190, y: -190 },
  { x: 0, y: -15 },
  { x: 195, y: 190 },
  { x: -195, y: -190 },
  { x: 0, y: 215 },
];
/**
 * The clip sets the bear's y outright, so it has to start from the same constant as the picture;
 * the small hearts are placed from it as well.
 */
const BEAR = { x: -180, y: -440 };

/**
 * FOUND has one place for each of the six outlines, in the same order.
 */
const parts = pieces('parts', heart, outlines, FOUND, MIDDLE, '#ffffff');
/**
 * Invisible until the clip at the win raises its opacity. The clip reaches it as
 * 'plaster-place/plaster', so both names count.
 */
const plaster = picture('plaster', bandage, { width: 130, angle: 20, opacity: 0 });

/** It beats again, under a plaster. */
const beats = clip('beats', 1.2, {
  parts: { scale: { 0: 1, 0.3: 1, 0.4: [1.12, 'quadOut'], 0.55: 1, 0.65: [1.08, 'quadOut'], 0.85: 1 } },
  'plaster-place/plaster': { opacity: { 0: 0, 0.15: 255 }, scale: { 0: 1.8, 0.2: [1, 'backOut'] } },
  bear: { y: { 0: BEAR.y, 0.3: BEAR.y, 0.45: [BEAR.y + 40, 'quadOut'], 0.6: [BEAR.y, 'quadIn'] } },
  love: { active: { 0: false, 0.3: true } },
});

export default level({
  words,
  scene: [
    room({ horizon: -250, wall: '#cfe3f7', floor: '#b78b6d', pattern: 'dots', window: 'none' }),
    picture('bear', bear, { ...BEAR, width: 200 }),
    parts,
    node('plaster-place', { x: 50, y: 0 }, [plaster]),
    hearts('love', { width: 200, rise: 150, size: 70 }, { x: BEAR.x, y: BEAR.y + 80, active: false }),
  ],
  prompt: { color: colours.ink },
  mark: { x: 190, y: -450 },
  rules: [Jigsaw, { puzzleCardParent: parts, clickSound: snap, wholeSound: heartbeat }],
  atTheWin: beats,
});
