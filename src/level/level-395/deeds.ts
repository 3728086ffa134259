/*
 * Scripts a line that starts just under the barred area and crosses it, then waits four seconds
 * and expects no win.
 */
import { stroke, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a line begins under the machine, goes through what is barred and on to the belt': [
    stroke([vec(210, 100), vec(210, 130), vec(70, 130), vec(-70, -130), vec(-70, -270)], 1),
    wait(4),
    'not won',
  ],
} satisfies Deeds;
