import catPicture from 'noto:cat';
import mousePicture from 'noto:mouse';
import { hearts } from '../../component/hearts';
import { type LevelScene, level } from '../../component/level';
import {
  boardOf,
  fifteenSpots,
  Level_682,
  PoliceCatchThief,
  policeCatchThiefConfig,
  sixSpots,
} from '../../component/pursuit';
import { picture } from '../../engine';
import { meow } from '../../sound';
import { hunts } from './places';
import wordsOf from './words';

/** The two easiest boards come first, then those of the table. */
const keys = [-682, -683, ...Object.keys(policeCatchThiefConfig).map(Number)];
const boards = [sixSpots, fifteenSpots, ...Object.values(policeCatchThiefConfig)];

export default (id: string): LevelScene => {
  const index = -id - 1335;
  const { place, things, ...look } = hunts[index];
  const { lines, lidRoot } = boardOf(boards[index], look);
  // Both stand on their spots with their feet.
  const police = picture('cat', catPicture, { width: 128, anchorY: 0.12, zIndex: 2 });
  const thief = picture('mouse', mousePicture, { width: 96, anchorY: 0.2, zIndex: 1 });
  const joy = hearts('joy', { width: 130, rise: 60, size: 48 }, { active: false, zIndex: 3 });
  const rules = { lidRoot, police, thief, joy, levelID: keys[index], caughtSound: meow };
  const scene = [place, ...things, lines, lidRoot, thief, police, joy];
  const words = wordsOf(id);
  return index < 2
    ? level({ words, scene, rules: [Level_682, rules] })
    : level({ words, scene, rules: [PoliceCatchThief, rules] });
};
