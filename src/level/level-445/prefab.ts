/*
 * Builds a night scene with two cages and two hidden keys, and hands its nodes to the rules as
 * lists. Place i in every list belongs to key i and cage i, so the lists have to keep one order.
 * Each key exists twice, once in the scene at opacity 0 and once as the picture that the glass
 * shows, both at the same place from `KEYS`.
 */
import goldKey from 'noto:key';
import locked from 'noto:locked';
import freedMouse from 'noto:mouse';
import mouseFace from 'noto:mouse-face';
import oldKey from 'noto:old-key';
import freedRabbit from 'noto:rabbit';
import rabbitFace from 'noto:rabbit-face';
import glint from 'noto:sparkles';
import unlocked from 'noto:unlocked';
import { level } from '../../component/level';
import { foundRing, searchGlass } from '../../component/search-glass';
import { ClipPlayer, clip, type NodeData, node, picture, playing, use } from '../../engine';
import { bush, cage, colours, night } from '../../look';
import { Level_445 } from './level';
import words from './words';

const CAGES = [-190, 190];
/**
 * Glint, ring, hidden key and lens picture all start from these places, and the answers drag the
 * glass to the same numbers.
 */
const KEYS = [
  { x: 255, y: -400 },
  { x: -30, y: 240 },
];
const GLASS = { x: -190, y: -420 };
const keys = [goldKey, oldKey];

/**
 * It lasts 0.6 seconds, just under the 0.67 that the rules wait before the key can be dragged, and
 * leaves the key at 1.15 of its size.
 */
const hops = clip('hops', 0.6, { '.': { scale: { 0: 1, 0.2: [1.5, 'quadOut'], 0.6: [1.15, 'bounceOut'] } } });
/**
 * Hidden by opacity, not by `active`: the rules count active keys as still to be used, so an
 * inactive one would let the first opened cage win the level.
 */
const keyNode = KEYS.map((place, i) =>
  picture(`${i}`, keys[i], { ...place, width: 84, opacity: 0, with: [use(ClipPlayer, { clips: [hops] })] }),
);
const seenKeys = KEYS.map((place, i) => picture(`seen${i}`, keys[i], { ...place, width: 84 }));
const dark = night({ horizon: -170, sky: '#3a3a78', ground: '#355f55' });
const maskNode = node('seenKeys', {}, seenKeys);
const mirror = searchGlass('glass', [maskNode], { ...GLASS, radius: 104, colour: colours.warm });

/**
 * Scale stays 0 until `delay`, peaks 0.3 later and is 0 again after 0.7. With delays 0.4 and 1.6
 * the glints show from 0.4 to 1.1 and from 1.6 to 2.3, so never both at once within the 3 seconds.
 */
const twinkles = (delay: number) =>
  clip(
    'twinkles',
    3,
    { '.': { scale: { 0: 0, [delay]: 0, [delay + 0.3]: 1, [delay + 0.7]: 0 }, angle: { 0: 0, 3: 90 } } },
    0,
  );
const glints = KEYS.map(({ x, y }, i) =>
  picture(`glint${i}`, glint, {
    x: x + 6,
    y: y + 8,
    width: 44,
    scale: 0,
    with: [playing(twinkles(0.4 + i * 1.2))],
  }),
);

const each = (make: (x: number, i: number) => NodeData) => CAGES.map(make);
const lockGirlNode = each((x, i) =>
  picture(`caught${i}`, [rabbitFace, mouseFace][i], { x, y: -60, width: 130 }),
);
/**
 * Each freed animal stands 110 nearer the middle than its cage: -190 + 110 = -80 and 190 - 110 =
 * 80.
 */
const girlNode = each((x, i) =>
  picture(`free${i}`, [freedRabbit, freedMouse][i], {
    x: x + (i ? -110 : 110),
    y: -250,
    width: 170,
    active: false,
  }),
);
const bars = (i: number, isOpen: boolean) =>
  picture('bars', cage(230, 280, ['#e0a35a', '#7fa3c9'][i], isOpen), { y: 120 });
const lockedNode = each((x, i) =>
  node(`locked${i}`, { x, y: -170 }, [bars(i, false), picture('lock', locked, { width: 92 })]),
);
const unlockingNode = each((x, i) =>
  node(`unlocked${i}`, { x, y: -170, active: false }, [
    bars(i, true),
    picture('lock', unlocked, { width: 92 }),
  ]),
);
/**
 * No picture, only an area: a key opens its cage as soon as it touches this, while still being
 * dragged.
 */
const checkNode = each((x, i) => node(`check${i}`, { x, y: -110, width: 170, height: 220 }));
const redCirle = KEYS.map((place, i) => picture(`ring${i}`, foundRing(64), { ...place, active: false }));

export default level({
  words,
  scene: [
    dark,
    picture('bush0', bush(), { x: 250, y: -420, width: 210 }),
    picture('bush1', bush(), { x: -300, y: -270, width: 170 }),
    ...glints,
    ...lockGirlNode,
    ...lockedNode,
    ...unlockingNode,
    ...girlNode,
    ...checkNode,
    mirror,
    ...redCirle,
    ...keyNode,
  ],
  mark: { x: 0, y: -430 },
  base: { bgNode: [dark] },
  rules: [
    Level_445,
    {
      mirror,
      maskNode,
      glints,
      girlNode,
      lockGirlNode,
      lockedNode,
      unlockingNode,
      keyNode,
      redCirle,
      checkNode,
    },
  ],
});
