/*
 * Builds the pillow fight: him with the feathers that will stick to him, her with the pillow on an
 * arm of its own, and the bar of her mood above. Level_170 turns the arm, moves the point along
 * the bar, uncovers the feathers one by one and puts a short-lived burst on his face with each
 * blow. The faces for the end are handed over as pictures, to be swapped in.
 */
import dizzy from 'noto:face-with-spiral-eyes';
import feather from 'noto:feather';
import grinning from 'noto:grinning-face-with-sweat';
import angry from 'noto:pouting-face';
import calm from 'noto:relieved-face';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { clip, Figure, label, node, picture, prefab, use } from '../../engine';
import {
  at,
  bang,
  bedroom,
  box,
  circle,
  colours,
  drawn,
  line,
  man,
  partOf,
  row,
  shade,
  shape,
  silhouette,
  woman,
} from '../../look';
import { fanfare, thud } from '../../sound';
import { Level_170 } from './level';
import words from './words';

const GROUND = -190;
const HIM = { x: -150, y: GROUND };

const down = silhouette(feather, '#ffffff');
/**
 * In the box of 220 by 160 that pillow draws, which uses it twice.
 */
const PLUMP =
  'M6 10Q24 22 44 14Q110 0 176 14Q196 22 214 10Q202 32 208 80Q202 128 214 150Q196 138 176 146Q110 160 44 146Q24 138 6 150Q18 128 12 80Q18 32 6 10Z';
/**
 * The white form at 0.9 is moved by 11 and 8, half of the tenth that it loses of 220 and 160, so
 * the blue one shows evenly around it as an edge.
 */
const pillow = drawn(
  'pillow',
  220,
  160,
  shape(PLUMP, '#a9c6e6'),
  at(11, 8, shape(PLUMP, '#ffffff'), 0.9),
  row(4, (i) => line(`M${50 + i * 40} 28V132`, '#c9dcf2', 12)),
);
/**
 * The coloured part is 512 long, a little more than the 480 over which the level moves the point,
 * so the point never leaves it at either end.
 */
const bar = drawn(
  'bar',
  540,
  56,
  box(0, 4, 540, 52, shade(colours.paper), 26),
  box(0, 0, 540, 50, colours.white, 25),
  `<linearGradient id="mood"><stop offset="0" stop-color="${colours.red}"/><stop offset=".5" stop-color="${colours.yellow}"/><stop offset="1" stop-color="${colours.fresh}"/></linearGradient>`,
  box(14, 12, 512, 26, 'url(#mood)', 13),
);

/**
 * Level_170 plays it by this name. It is shorter than the 0.4 seconds of a swing, so it is over
 * before the next blow can land.
 */
const shake = clip('shake', 0.3, {
  person: { angle: { 0: 0, 0.08: 12, 0.18: -6, 0.3: 0 }, x: { 0: 0, 0.08: -26, 0.3: 0 } },
});
const relieved = clip('relieved', 0.6, {
  person: { y: hops(0, 30) },
});

const person = man('person', { face: grinning, shirt: colours.cool }, {});
/**
 * Each is x, y and angle. Six are enough for the fastest win: with 20 a blow and 2.4 lost in each
 * 0.4 seconds, five blows reach 90.4 and the sixth fills the 100. Slower players strike more
 * often, and the level then adds no further feather.
 */
const FEATHERS = [
  [-48, 120, 30],
  [40, 130, -20],
  [-20, 60, 80],
  [56, 70, 10],
  [-60, 10, -40],
  [20, -20, 50],
] as const;
/**
 * The level counts through the children of this node, so nothing but feathers belongs here, in the
 * order in which they appear.
 */
const zhangyinRoot = node(
  'feathers',
  {},
  FEATHERS.map(([x, y, angle], index) =>
    picture(`feather${index}`, down, { x, y, angle, width: 46, opacity: 0 }),
  ),
);
/**
 * Lies over his face; the level scatters each burst up to 25 around its middle.
 */
const layer = node('layer', { y: 80 });
const him = node(
  'man',
  { ...HIM, width: 200, height: 340, with: [use(Figure, { clips: [relieved, shake] })] },
  [person, zhangyinRoot, layer],
);

/** She holds the pillow by a corner, in the fist of her outstretched arm. */
const hand = node('arm', { x: 47, y: GROUND + 17, angle: 16 }, [
  picture('pillow', pillow, { x: 32, y: 92, angle: 90 }),
  picture('fist', drawn('fist', 34, 34, circle(17, 17, 16, '#fcd24b'))),
]);
const her = woman('woman', { face: angry, arms: 'out' }, { x: 190, y: GROUND });
/**
 * A child of the mood node, so x is counted from the middle of the bar. The level sets it, from
 * -240 when empty to 240 when full.
 */
const progPoint = picture(
  'point',
  drawn('point', 40, 70, box(4, 0, 32, 70, colours.ink, 16), box(11, 7, 18, 56, colours.white, 9)),
);

export default level({
  words,
  scene: [
    bedroom({ window: false }),
    him,
    her,
    hand,
    node('mood', { y: 250 }, [
      picture('bar', bar),
      progPoint,
      label('name', words.mood.zh, { y: -58, size: 36, color: colours.ink }),
    ]),
  ],
  mark: { x: 0, y: -470 },
  rules: [
    Level_170,
    {
      hand,
      progPoint,
      face: partOf(person),
      faceFrame: dizzy,
      herFace: partOf(her),
      calm,
      hitPrefab: prefab(picture('hit', bang(colours.yellow))),
      effLayers: [layer],
      zhangyinRoot,
      man: him.get(Figure),
      hitSound: thud,
      hitEnd: fanfare,
    },
  ],
});
