/*
 * Builds the street scene and hands its nodes and sounds to Level_91, which does the moving. Three
 * things wait below the road; one dropped on it glides to the spot, where the runner may touch it.
 * Two nodes stand for the same man, running and fallen, and the rules swap them when he trips.
 */
import banana from 'noto:banana';
import dashing from 'noto:dashing-away';
import dizzy from 'noto:face-with-spiral-eyes';
import cool from 'noto:smiling-face-with-sunglasses';
import stopSign from 'noto:stop-sign';
import traffic from 'noto:vertical-traffic-light';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { athlete, colours, drawn, line, shape, street } from '../../look';
import { crash, whoosh } from '../../sound';
import { Level_91 } from './level';
import words from './words';

const ROAD = -230;

const peelPicture = drawn(
  'peel',
  170,
  110,
  shape(
    'M74 20Q84 4 98 20Q104 60 160 84Q120 104 92 78Q88 100 62 106Q70 84 66 74Q44 100 8 92Q62 66 74 20Z',
    '#e9b93a',
  ),
  shape(
    'M78 22Q84 10 94 22Q98 58 140 82Q112 92 90 64Q86 88 70 98Q78 70 70 62Q50 88 20 88Q68 62 78 22Z',
    '#ffe06b',
  ),
  line('M80 20L90 20', '#7a5a24', 12),
);

/**
 * The band reaches from y -345 to -115. A thing let go without overlapping it is ignored by the
 * rules, and the things start well below it.
 */
const roadNode = node('road', { y: ROAD, width: 750, height: 230 });
const appointNode = node('spot', { x: 100, y: ROAD - 40, width: 60, height: 60 });
/**
 * The order matters: the rules take the first child as the one that trips him, so the peel has to
 * stay in front of the signs.
 */
const goodsRootNode = node('things', {}, [
  picture('peel', peelPicture, { x: -10, y: -520, width: 130 }),
  picture('stop', stopSign, { x: -230, y: -510, width: 140 }),
  picture('lights', traffic, { x: 220, y: -510, width: 130 }),
]);
/**
 * The x equals LEFT in the rules, so his first run is as long as the later ones.
 */
const lightningManNode = node('runner', { x: -553.694, y: ROAD + 90 }, [
  picture('dust', dashing, { x: -150, y: -60, width: 130, scaleX: -1 }),
  athlete('body', { face: cool, arms: 'out', shirt: colours.yellow }, { angle: -14 }),
]);
const dropLightningManNode = node('fallen', { x: 190, y: ROAD - 20, active: false }, [
  athlete('body', { face: dizzy, arms: 'out', shirt: colours.yellow, shadow: false }, { angle: -96 }),
]);

export default level({
  words,
  scene: [
    street({ horizon: -20, storeys: 1 }),
    roadNode,
    appointNode,
    picture('eaten', banana, { x: 290, y: -60, width: 90 }),
    lightningManNode,
    dropLightningManNode,
    goodsRootNode,
  ],
  mark: { x: -180, y: -120 },
  rules: [
    Level_91,
    {
      goodsRootNode,
      lightningManNode,
      dropLightningManNode,
      roadNode,
      appointNode,
      fallAudio: crash,
      clickAudio: whoosh,
    },
  ],
});
