import catPicture from 'noto:cat';
import mousePicture from 'noto:mouse';
import { type NodeData, type Picture, picture } from '../../engine';
import type { LevelWords } from '../../language/text';
import { at, drawn, line, shade } from '../../look';
import { meow } from '../../sound';
import { hearts } from '../hearts';
import { type LevelScene, level } from '../level';
import { fifteenSpots, policeCatchThiefConfig, sixSpots } from './boards';
import { Level_682, PoliceCatchThief } from './rules';
import { type BoardLook, boardOf, SPOT } from './scene';

/** Where a cat hunts a mouse, and what the two run on. */
export interface Hunt extends BoardLook {
  place: NodeData;
  /** What else lies about. */
  things: readonly NodeData[];
}

/** What lies flat on the ground, drawn round its middle. */
export const spotOf = (...shapes: string[]): Picture =>
  drawn('spot', SPOT.width, SPOT.height, at(SPOT.x, SPOT.y, shapes.join('')));

export const dots = (d: string, colour: string, size: number, gap: number): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${size}" stroke-dasharray="0.1 ${gap}" stroke-linecap="round"/>`;

/** A track with a darker lower edge. */
export const track =
  (colour: string, width = 26) =>
  (d: string): string =>
    at(0, 5, line(d, shade(colour), width)) + line(d, colour, width);

/** A cat and a mouse on the board of this number: the two easiest have rules of their own. */
export function mouseHunt(levelID: number, words: LevelWords, { place, things, ...look }: Hunt): LevelScene {
  const isEasy = levelID === -682 || levelID === -683;
  const board = isEasy ? (levelID === -682 ? sixSpots : fifteenSpots) : policeCatchThiefConfig[levelID];
  const { lines, lidRoot } = boardOf(board, look);
  // Both stand on their spots with their feet.
  const police = picture('cat', catPicture, { width: 128, anchorY: 0.12, zIndex: 2 });
  const thief = picture('mouse', mousePicture, { width: 96, anchorY: 0.2, zIndex: 1 });
  const joy = hearts('joy', { width: 130, rise: 60, size: 48 }, { active: false, zIndex: 3 });
  const rules = { lidRoot, police, thief, joy, levelID, caughtSound: meow };
  const scene = [place, ...things, lines, lidRoot, thief, police, joy];
  return isEasy
    ? level({ words, scene, rules: [Level_682, rules] })
    : level({ words, scene, rules: [PoliceCatchThief, rules] });
}
