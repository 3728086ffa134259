/*
 * Builds the level's scene: a ship on the left, an iceberg with a penguin on the right, and a
 * cloud that covers the sun. The scene list runs from back to front, so the near water hides the
 * feet of ship and ice. The rules get the nodes they act on and, for the iceberg, the player that
 * holds the melting clip.
 */
import fish from 'noto:fish';
import penguin from 'noto:penguin';
import buoy from 'noto:ring-buoy';
import sunPicture from 'noto:sun-with-face';
import tropical from 'noto:tropical-fish';
import { level } from '../../component/level';
import { ClipPlayer, clip, Figure, node, picture, use } from '../../engine';
import { cloud as cloudPicture, sunRays } from '../../look';
import { Level_633 } from './level';
import {
  grimFace,
  ice,
  nearWater,
  openSea,
  relievedShip,
  ship as shipPicture,
  slush,
  WATERLINE,
} from './pictures';
import words from './words';

const SUN = { x: 176, y: 146 };
const ICE = { x: 240, y: WATERLINE + 60 };

const sun = picture('sun', sunPicture, { ...SUN, width: 170 });
const light = picture('light', sunRays(), { ...SUN, active: false });
/**
 * It covers the sun: 320 wide round x 182 it reaches from 22 to 342, while the sun reaches from 91
 * to 261.
 */
const cloud = picture('cloud', cloudPicture('#a9b9c9'), { x: SUN.x + 6, y: SUN.y - 26, width: 320 });
const ship = picture('ship', shipPicture, { x: -236, y: WATERLINE + 62, width: 206 });

/** The ice sinks into itself; who stood on it has a ring. */
const melts = clip('melts', 1.4, {
  body: {
    scaleY: { 0: 1, 1.2: [0.12, 'quadIn'] },
    scaleX: { 0: 1, 1.2: [0.7, 'quadIn'] },
    opacity: { 1: 255, 1.4: 0 },
  },
  slush: { active: { 0: false, 0.9: true }, opacity: { 0.9: 0, 1.2: 255 } },
  penguin: { y: { 0: 166, 1.2: [26, 'quadIn'], 1.3: 14, 1.4: 22 } },
  'penguin/ring': { active: { 0: false, 1: true } },
});
/**
 * The clip finds its parts by these names, so a renamed child would no longer move. The body has
 * its anchor at the bottom, so shrinking pulls its top down and keeps its foot in place; the face
 * is its child and shrinks along.
 */
const iceberg = node('iceberg', { ...ICE, with: [use(ClipPlayer, { clips: [melts] })] }, [
  node('ice', { width: 240, height: 280 }),
  picture('slush', slush, { y: -54, active: false }),
  picture('penguin', penguin, { x: -4, y: 166, width: 110 }, [
    picture('ring', buoy, { y: -24, width: 120, scaleY: 0.5, active: false }),
  ]),
  picture('body', ice, { y: -190, width: 300, anchorY: 0 }, [
    picture('face', grimFace, { x: 4, y: 176, width: 120 }),
  ]),
]);

/**
 * Ends at the x where it begins, so a repeat shows no jump.
 */
const rolls = clip('rolls', 3, { '.': { x: { 0: 0, 1.5: [24, 'sineInOut'], 3: [0, 'sineInOut'] } } }, 0);

export default level({
  words,
  scene: [
    openSea,
    light,
    sun,
    cloud,
    iceberg,
    ship,
    picture('water', nearWater, { y: WATERLINE + 16, anchorY: 1, with: [use(Figure, { clips: [rolls] })] }),
    picture('fish', fish, { x: -90, y: -480, width: 84 }),
    picture('fishes', tropical, { x: 120, y: -540, width: 66 }),
  ],
  mark: { x: -150, y: -60 },
  rules: [Level_633, { cloud, sun, light, iceberg: iceberg.get(ClipPlayer), ship, relieved: relievedShip }],
});
