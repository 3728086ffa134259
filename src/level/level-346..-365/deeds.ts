/*
 * Scripts extra attempts that must not win, keyed by level id, to pin down lines that are too
 * short or cut a corner.
 */
import { drag, stroke, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The short dashes measure 45, for example from y 60 to 105.
 */
const deeds: Record<string, Deeds> = {
  '-347': {
    'a line cuts a corner of the barred area, and goes on 34 further': [
      stroke([vec(80, -250), vec(112, -300), vec(80, -384), vec(-30, -384)], 1),
      wait(4),
      'not won',
    ],
    'a dash of 45 falls before the calf': [drag(vec(0, 60), vec(0, 105), 0.2), wait(4), 'not won'],
  },
  '-349': {
    'a dash of 45 falls before the calf': [drag(vec(0, 60), vec(45, 60), 0.2), wait(4), 'not won'],
  },
};

/**
 * Ids without an entry yield undefined.
 */
export default (id: string) => deeds[id];
