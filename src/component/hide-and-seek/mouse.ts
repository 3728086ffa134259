/*
 * Builds the mouse as a node with a body and two signs, a heart and a fright mark, both unseen at
 * first. The Figure on that node holds the clips, whose tracks are keyed by the parts' names, so
 * the two must change together.
 */
import fright from 'noto:double-exclamation-mark';
import mouse from 'noto:mouse';
import heart from 'noto:red-heart';
import { clip, Figure, node, type PartMotion, picture, use } from '../../engine';

/**
 * Spread first into a body's tracks, so that a clip states only what differs; a track written
 * after it replaces the resting one whole.
 */
const rest: PartMotion = { y: { 0: 0 }, angle: { 0: 0 }, scaleX: { 0: 1 }, scaleY: { 0: 1 } };
const none: PartMotion = { opacity: { 0: 0 } };

/**
 * `stop` ends at scales 1.04 and 0.86, just where `idle` begins. The other clips end on the values
 * they start with, so a repeat shows no jump.
 */
const clips = [
  clip(
    'run',
    0.3,
    {
      body: {
        ...rest,
        y: { 0: 0, 0.15: [16, 'sineOut'], 0.3: [0, 'sineIn'] },
        angle: { 0: -5, 0.15: 6, 0.3: -5 },
      },
      heart: none,
      fright: none,
    },
    0,
  ),
  clip('stop', 0.25, {
    body: { ...rest, scaleX: { 0: 1, 0.1: 1.16, 0.25: 1.04 }, scaleY: { 0: 1, 0.1: 0.74, 0.25: 0.86 } },
  }),
  clip(
    'idle',
    0.9,
    {
      body: {
        ...rest,
        scaleX: { 0: 1.04 },
        scaleY: { 0: 0.86, 0.45: [0.82, 'sineInOut'], 0.9: [0.86, 'sineInOut'] },
      },
    },
    0,
  ),
  clip(
    'lose',
    0.4,
    {
      body: { ...rest, angle: { 0: -9, 0.1: 9, 0.2: -9, 0.3: 9, 0.4: -9 }, y: { 0: 8 } },
      fright: { opacity: { 0: 255 }, scale: { 0: 0.9, 0.2: 1.1, 0.4: 0.9 } },
    },
    0,
  ),
  clip(
    'win',
    0.6,
    {
      body: { ...rest, y: { 0: 0, 0.3: [56, 'sineOut'], 0.6: [0, 'sineIn'] } },
      heart: { opacity: { 0: 255 }, scale: { 0: 0.8, 0.3: 1.1, 0.6: 0.8 } },
    },
    0,
  ),
];

/** The mouse, on its feet at its own place. */
export const runner = (y: number) =>
  node('mouse', { y, with: [use(Figure, { clips })] }, [
    node('body', {}, [picture('coat', mouse, { width: 136, scaleX: -1, anchorY: 0.1 })]),
    picture('heart', heart, { x: 30, y: 160, width: 60, opacity: 0 }),
    picture('fright', fright, { x: 60, y: 130, width: 80, opacity: 0 }),
  ]);
