/*
 * Puts the road between Granny and Grandpa as a loose picture that can be pulled aside, with a
 * taxi driving down it. Level34 gets the road, Granny, her face and her speech bubble, and
 * compares the positions of road and Granny to see whether she is across.
 */
import bouquet from 'noto:bouquet';
import happy from 'noto:face-blowing-a-kiss';
import taxi from 'noto:oncoming-taxi';
import waiting from 'noto:smiling-face-with-smiling-eyes';
import worried from 'noto:worried-face';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { clip, picture, playing, use } from '../../engine';
import { box, drawn, grandpa, granny, partOf, placed, says, street, zebraCrossing } from '../../look';
import { Level34 } from './level';
import words from './words';

const ROAD = { width: 200, height: 1300 };

/** A road towards the player, with a crossing. */
const asphalt = drawn(
  'road',
  ROAD.width,
  ROAD.height,
  box(0, 0, ROAD.width, ROAD.height, '#bfb3a0', 16),
  box(14, 12, ROAD.width - 28, ROAD.height, '#7d8798', 8),
  box(ROAD.width / 2 - 7, 40, 14, 70, '#f5efe0', 5),
  placed(zebraCrossing(ROAD.width - 44, 240), ROAD.width / 2, 330),
  ...[560, 700, 840, 980].map((y) => box(ROAD.width / 2 - 7, y, 14, 80, '#f5efe0', 5)),
);

// A taxi comes down the road and never thinks of stopping.
const passing = clip(
  'passing',
  2.6,
  { taxi: { y: { 0: -60, 2: [-900, 'quadIn'], 2.6: -900 }, scale: { 0: 0.5, 2: [1.3, 'quadIn'] } } },
  0,
);
/**
 * The pivot lies 2% of 1300, or 26, above the top edge, so the road hangs down from y -86, close
 * to the horizon. The taxi is a child: it drives from -60 to -900 below the pivot and moves
 * sideways with the road.
 */
const road = picture('road', asphalt, { x: 50, y: -60, anchorY: 1.02, with: [playing(passing)] }, [
  picture('taxi', taxi, { width: 130 }),
]);

const grandma = granny('grandma', { face: worried, arms: 'reach' }, { x: -125, y: -270 });

const refusal = says(
  'refusal',
  words.refusal.zh,
  { x: -55, y: -60, active: false },
  { width: 440, height: 104, tail: 'left', size: 44 },
);

/**
 * The street comes without a road of its own, since the one to be pulled is a separate node.
 * Grandpa lets touches through, as Granny does from onLoad on, so the road can still be grasped
 * where it lies under them.
 */
export default level({
  words,
  scene: [
    street({ horizon: -90, road: false, storeys: 1 }),
    road,
    grandpa(
      'grandpa',
      { face: waiting, holds: bouquet, arms: 'hold' },
      { x: 280, y: -270, passThrough: true, with: [use(StaysPut)] },
    ),
    grandma,
    refusal,
  ],
  rules: [
    Level34,
    { roadNode: road, grandmaNode: grandma, grandmaFace: partOf(grandma), happyFace: happy, refusal },
  ],
});
