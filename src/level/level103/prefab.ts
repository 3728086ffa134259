/*
 * Builds a sheet of three rows whose pictures belong together by column: firefighter, fire
 * extinguisher and fire engine stand first in their rows. Nothing else here tells what belongs to
 * what, so reordering one row alone changes the solution.
 */
import astronaut from 'noto:astronaut';
import farmer from 'noto:farmer';
import fireEngine from 'noto:fire-engine';
import fireExtinguisher from 'noto:fire-extinguisher';
import firefighter from 'noto:firefighter';
import rocket from 'noto:rocket';
import sheafOfRice from 'noto:sheaf-of-rice';
import telescope from 'noto:telescope';
import tractor from 'noto:tractor';
import { chainSheet } from '../../component/line-matching';
import { street } from '../../look';
import words from './words';

export default chainSheet({
  words,
  ground: street({ road: false, storeys: 1 }),
  rows: [
    [firefighter, farmer, astronaut],
    [fireExtinguisher, sheafOfRice, telescope],
    [fireEngine, tractor, rocket],
  ],
});
