/*
 * Builds a sad boy with a failed test in his thoughts and three presents in front of him. The
 * rules hand the thought, the spot it has to leave and the boy's two moods to Level_999. A present
 * that is lifted by more than a tap makes the level show the sigh.
 */
import balloon from 'noto:balloon';
import disappointed from 'noto:disappointed-face';
import grinning from 'noto:grinning-face-with-big-eyes';
import iceCream from 'noto:soft-ice-cream';
import teddy from 'noto:teddy-bear';
import { level } from '../../component/level';
import { label, node, picture } from '../../engine';
import { boy, colours, meadow, note, says, thought } from '../../look';
import { laugh } from '../../sound';
import { Level_999 } from './level';
import words from './words';

const HIM = { x: 0, y: -190 };

/**
 * The test and its grade are children of the thought, so they travel with it when it is dragged.
 */
const m1 = picture('worry', thought(330, 240, 'left'), { x: 130, y: 170 }, [
  picture('test', note(), { x: 0, y: 24, width: 110, angle: -6 }, [
    label('grade', 'F', { size: 60, color: colours.red, style: { plain: true } }),
  ]),
]);
/** Small, under the middle of the worry: from there it is not far out, whichever way it goes. */
const m2 = node('mind', { x: 60, y: 110, width: 20, height: 40 });
/**
 * Both moods have the same place and scale, so one can stand in for the other without a jump.
 */
const m3 = node('him', HIM, [
  boy('sad', { face: disappointed, arms: 'hang' }, { scale: 1.6 }),
  boy('happy', { face: grinning, arms: 'up' }, { scale: 1.6, active: false }),
]);
/**
 * The group has two uses: moveResetNode gets it, and the level listens for 'lift' on it under the
 * name presents.
 */
const decoys = node('decoys', {}, [
  picture('0', iceCream, { x: -235, y: -480, width: 130 }),
  picture('1', balloon, { x: 0, y: -490, width: 120 }),
  picture('2', teddy, { x: 235, y: -480, width: 130 }),
]);

const sigh = says(
  'sigh',
  words.sigh.zh,
  { x: -212, y: 116, active: false },
  { width: 300, height: 130, tail: 'right', size: 36 },
);

/**
 * The worry comes after the presents and so passes in front of them when it is pulled down.
 */
export default level({
  words,
  scene: [meadow({ horizon: -60, sky: '#cfd8ea' }), m3, m2, decoys, m1, sigh],
  mark: { x: 230, y: -150 },
  base: { moveResetNode: decoys },
  rules: [Level_999, { m1, m2, m3, presents: decoys, sigh, brotherSmile: laugh }],
});
