/*
 * Lays out the pig page: the pig with its light, coins and hammer, the stamina counter above, and
 * two groups of controls below. The view finds nodes by name and shows either 'Normal', for
 * tapping, or 'Reward', once the blows are complete.
 */
import hammer from 'noto:hammer';
import { blocker, label, node, picture, prefab, use } from '../../engine';
import { barFilling, barGround, bolt, colours, panel, videoIcon } from '../../look';
import { hit } from '../../sound';
import { Arrival, praise, sunburst, WAY_ON } from '../after-win';
import { pillButton } from '../widget';
import { coins, pig } from './figures';
import { UIPigRewardView } from './view';
import words from './words';

/**
 * Light, pig and coins share this height. The counter later moves to the pig's y, so it ends up in
 * the same place.
 */
const PIG = 90;
/**
 * The view multiplies progress by its own 516, so a new width must be changed there too.
 */
const BAR = { width: 516, height: 44 };

/** A bar that keeps its round ends while it grows. Drawn short, it is only ever stretched. */
const filling = { ...barFilling(68, BAR.height, colours.warm), borders: [26, 0, 26, 0] as const };

/**
 * The filling hangs by its left end at -258 and grows rightwards: at half progress it is 258 wide
 * and ends at the centre.
 */
const ground = picture('barGround', barGround(BAR.width, BAR.height), { y: -190 }, [
  picture('progBar', filling, {
    x: -BAR.width / 2,
    anchorX: 0,
    width: 0,
    height: BAR.height,
    sprite: { kind: 'sliced' },
  }),
]);

/**
 * The view rewrites the number after each blow, then moves and enlarges this whole node when the
 * coins are gone.
 */
const powerRoot = picture('powerRoot', panel(210, 84, 'rgba(40,22,10,.55)', 42), { y: 330 }, [
  picture('imgBolt', bolt, { x: -44, width: 50 }),
  label('lblPowerRewardNum', 'x0', {
    x: 34,
    width: 100,
    height: 64,
    size: 52,
    color: colours.white,
    style: { plain: true },
  }),
]);

export default prefab(
  node(
    'UIPigReward',
    { width: 750, height: 1334, with: [use(UIPigRewardView, { hitAudio: hit }), blocker()] },
    [
      node('light', { y: PIG }, [sunburst()]),
      praise(words.won.zh),
      powerRoot,
      pig(PIG),
      coins(PIG),
      picture('hammer', hammer, {
        x: 210,
        y: PIG + 120,
        width: 150,
        angle: -20,
        anchorX: 0.85,
        anchorY: 0.15,
      }),
      node('Normal', {}, [
        ground,
        pillButton(
          'btnHit',
          { width: 430, height: 124, text: words.hit.zh, size: 54, silent: true },
          { y: WAY_ON, with: [use(Arrival, { from: 1, after: 0.5, breath: 0.06 })] },
        ),
      ]),
      // The reward doesn't stand where the last blows fall: nobody takes a video by accident.
      node('Reward', { active: false }, [
        pillButton(
          'btnReward',
          { width: 430, height: 120, text: words.take.zh, size: 54, icon: videoIcon },
          { y: -210, with: [use(Arrival)] },
        ),
        pillButton(
          'btnGiveUp',
          { width: 300, height: 100, text: words.giveUp.zh, colour: colours.cool, size: 42 },
          { y: WAY_ON },
        ),
      ]),
    ],
  ),
);
