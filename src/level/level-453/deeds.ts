/*
 * Expects no win when the finger goes down on the grass and only then crosses the sheep: the gate
 * is open, but the sheep listens for 'start' alone.
 */
import { drag, tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a finger comes over the sheep from the grass': [
    tap('door2'),
    drag(vec(-350, -420), vec(150, -80), 0.6),
    'not won',
  ],
} satisfies Deeds;
