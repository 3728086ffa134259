/*
 * Sets up three fighters, each hidden behind a cloud of feathers that has to be rubbed away before
 * one of them can be chosen. Level_423 gets the fighters and listens for touches on them, while
 * DaubGame gets the Daub components of the clouds. When the level is won, a clip animates the baby
 * and his trophy.
 */
import bandaged from 'noto:face-with-head-bandage';
import dizzy from 'noto:face-with-spiral-eyes';
import calm from 'noto:slightly-smiling-face';
import cool from 'noto:smiling-face-with-sunglasses';
import trophy from 'noto:trophy';
import { Daub, wiped } from '../../component/daub';
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { clip, node, picture, use } from '../../engine';
import { athlete, baby, bedroom, colours, superhero } from '../../look';
import { CLOUD, cloud, litter, pillow } from './feathers';
import { Level_423 } from './level';
import words from './words';

/** Where the three stand, and how large their clouds are. */
const PLACES = [-240, 0, 240];
/**
 * Makes a cloud of 156 by 232 about 259 by 385, more than the winner's 200 by 330. With places 240
 * apart, neighbouring clouds slightly overlap.
 */
const SIZE = 1.66;

/**
 * The names do not follow the places: from left to right they are 0, 2 and 1. Level_423 compares
 * the name with 1, so the baby has to keep it wherever he sits.
 */
const boys = [
  athlete('0', { face: bandaged, arms: 'hips', shirt: colours.red }, { x: PLACES[0], y: -120, scale: 1.05 }),
  superhero('2', { face: dizzy, arms: 'hang' }, { x: PLACES[1], y: -130, scale: 1.05 }),
  // He needs a few pillows to be seen at all.
  node('1', { x: PLACES[2], y: -115, width: 200, height: 330 }, [
    ...[colours.cool, colours.pink].map((colour, index) =>
      picture(`pillow${index}`, pillow(colour), { y: -130 + index * 62, width: 190 - index * 20 }),
    ),
    baby('champion', { face: calm, legs: 'sit', arms: 'hips' }, { y: 46, scale: 1.05 }),
    picture('trophy', trophy, { x: 0, y: 220, width: 110, scale: 0 }),
  ]),
];
/**
 * Numbered by place, not by fighter, so cloud2 covers fighter 1. Level_423 has three thresholds
 * and three starting indices, which have to grow along with PLACES.
 */
const layers = PLACES.map((x, index) => wiped(`cloud${index}`, cloud, { x, y: -115, scale: SIZE }, CLOUD));

/**
 * The keys are paths of node names below the scene. The baby's jump begins and ends at 46, the y
 * he is created with; if the two differ he jerks at the start. The trophy waits at scale 0 and is
 * full size after half a second.
 */
const victory = clip('victory', 0.8, {
  '1/champion/face': { frame: { 0: cool } },
  '1/champion': { y: { 0: 46, 0.15: [90, 'quadOut'], 0.3: [46, 'quadIn'] } },
  '1/trophy': { scale: { 0: 0, 0.5: [1, 'backOut'] } },
});

/**
 * The clouds follow the fighters in the scene, because they have to lie in front of them.
 */
export default level({
  words,
  scene: [
    bedroom({ night: true, horizon: -205 }),
    picture('litter', litter, { y: -390 }),
    picture('torn0', pillow(colours.red, true), { x: -180, y: -470, angle: 14 }),
    picture('torn1', pillow(colours.mint, true), { x: 130, y: -500, angle: -10 }),
    ...boys,
    ...layers,
  ],
  rules: [Level_423, { boysNode: boys }],
  atTheWin: victory,
  with: [use(DaubGame, { daubs: layers.map((each) => each.get(Daub)) })],
  mark: { x: -40, y: 190 },
});
