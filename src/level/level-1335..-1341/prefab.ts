import type { LevelScene } from '../../component/level';
import { mouseHunt, policeCatchThiefConfig } from '../../component/pursuit';
import { hunts } from './places';
import wordsOf from './words';

/** The two easiest boards come first, then those of the table. */
const boards = [-682, -683, ...Object.keys(policeCatchThiefConfig).map(Number)];

export default (id: string): LevelScene => {
  const index = -id - 1335;
  return mouseHunt(boards[index], wordsOf(id), hunts[index]);
};
