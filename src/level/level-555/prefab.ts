/*
 * Builds the room with a man, a rack of other shoes and a pair half hidden by a curtain. Scene
 * order does the hiding: the pair comes first, the curtain over it, and the touch area over both.
 * One clip shows the find: it draws the curtain aside, lets the smell rise and changes the man's
 * face.
 */
import relieved from 'noto:grinning-face-with-sweat';
import heels from 'noto:high-heeled-shoe';
import hikingBoot from 'noto:hiking-boot';
import sneaker from 'noto:running-shoe';
import puzzled from 'noto:thinking-face';
import sandal from 'noto:thong-sandal';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { ClipPlayer, clip, node, type Picture, picture, use } from '../../engine';
import { man, room, thought } from '../../look';
import { Level_555 } from './level';
import { curtain, pair, rack, rail, smell } from './pictures';
import words from './words';

const FLOOR = -220;
const CURTAIN = { x: 352, y: 282 };
const SHOES = { x: 204, y: -236 };

const wall = room({
  horizon: FLOOR,
  wall: '#bfe0da',
  pattern: 'stripes',
  floor: '#c08a5c',
  window: 'none',
  rug: '#e8a25c',
});

/** Two of a kind, side by side. */
const two = (name: string, frame: Picture, x: number, y: number, width: number) =>
  node(name, { x, y, width: width * 1.4, height: width }, [
    picture('back', frame, { x: -width * 0.18, y: 6, width }),
    picture('front', frame, { x: width * 0.18, y: -4, width }),
  ]);

/**
 * Hung by its top right corner, so scaling gathers it towards x 352 and lifts the hem. At 0.19 it
 * is about 48 wide and ends at x 304, clear of the shoes, which reach 204 + 95 = 299.
 */
const hanging = picture('curtain', curtain('#d9667a'), { ...CURTAIN, anchorX: 1, anchorY: 1 });
/**
 * Larger than the shoes and listed after the curtain, so that it lies on top where the two
 * overlap.
 */
const touch = node('tips', { x: SHOES.x, y: SHOES.y - 6, width: 240, height: 190 });
const red = picture('ring', foundRing(112), { x: SHOES.x, y: SHOES.y, opacity: 0 });

/** The curtain goes aside: nobody there. */
const found = clip('found', 0.9, {
  curtain: { scaleX: { 0: 1, 0.5: [0.19, 'quadInOut'] } },
  smell: { active: { 0.4: true }, opacity: { 0.4: 0, 0.9: 255 }, y: { 0.4: -130, 0.9: -96 } },
  'him/face': { frame: { 0: puzzled, 0.5: relieved } },
});

/**
 * The clip's paths are node names counted from the level, so its player sits here, where
 * `Level_555` looks for it too.
 */
export default level({
  words,
  scene: [
    wall,
    picture('pair', pair, SHOES),
    picture('smell', smell, { x: SHOES.x, y: -130, width: 150, active: false }),
    hanging,
    picture('rail', rail, { x: 226, y: 272 }),
    picture('rack', rack, { x: -238, y: -262 }),
    two('heels', heels, -296, -176, 82),
    two('sneakers', sneaker, -182, -184, 82),
    two('boots', hikingBoot, -296, -296, 84),
    two('sandals', sandal, -184, -302, 72),
    man(
      'him',
      { face: puzzled, arms: ['hips', 'chin'], shirt: '#f0c35a', trousers: '#55627f', shoes: '#f7f4ea' },
      { x: -34, y: -196, scale: 1.3 },
    ),
    picture('thought', thought(190, 140, 'right'), { x: -190, y: 170 }, [
      picture('wanted', pair, { y: 36, width: 112 }),
    ]),
    touch,
    red,
  ],
  mark: { x: 20, y: -490 },
  base: { bgNode: [wall] },
  rules: [Level_555, { touch, red, curtain: hanging }],
  with: [use(ClipPlayer, { clips: [found] })],
});
