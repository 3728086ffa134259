/*
 * Lists hand moves of the hat and the boy that must not win.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the hat is taken off by hand': [drag({ on: 'girl/hat' }, vec(-260, 60)), 'not won'],
  'he is carried to the free seat': [drag(vec(0, 106), vec(238, 60)), 'not won'],
} satisfies Deeds;
