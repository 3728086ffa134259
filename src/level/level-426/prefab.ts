/*
 * Builds a house whose front has a real hole for a window, with an old couple behind it and five
 * cats watching from the street. The order inside the house does the work: the room, the couple,
 * the blind, the dancing shadows and then the wall, which hides the lowered blind. The rules raise
 * the blind, swap the couple behind it and switch on the hat, the scarf and the shadows one after
 * another.
 */
import blackCat from 'noto:black-cat';
import cat from 'noto:cat';
import happy from 'noto:face-blowing-a-kiss';
import embarrassed from 'noto:flushed-face';
import note from 'noto:musical-note';
import scarf from 'noto:scarf';
import smitten from 'noto:smiling-face-with-smiling-eyes';
import drops from 'noto:sweat-droplets';
import hat from 'noto:top-hat';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import {
  box,
  colours,
  drawn,
  grandpa,
  granny,
  line,
  redrawn,
  row,
  shade,
  shape,
  silhouette,
  street,
  tint,
} from '../../look';
import { Level_426 } from './level';
import words from './words';

/** The window in the front of the house. */
const PANE = { y: 112, width: 420, height: 300 };
const BRICK = '#e9a27c';
/**
 * The even-odd rule leaves the inner rectangle open, 420 by 300 like PANE. The bricks keep clear
 * of it: the two middle columns stay empty for i below 12 and go on under the window, so 5 draws
 * nothing and 13 lands at 190, 400.
 */
const front = drawn(
  'front',
  660,
  640,
  `<path fill-rule="evenodd" fill="${BRICK}" d="M20 0H640V640H20ZM120 58V358H540V58Z"/>`,
  row(24, (i) =>
    i % 4 === 1 || i % 4 === 2
      ? i < 12
        ? ''
        : box(40 + (i % 4) * 150, 400 + Math.floor((i - 12) / 4) * 76, 62, 24, shade(BRICK), 6)
      : box(i % 4 ? 562 : 36, 40 + Math.floor(i / 4) * 100, 62, 24, shade(BRICK), 6),
  ),
  `<rect x="112" y="50" width="436" height="316" fill="none" stroke="#fff6e4" stroke-width="20"/>`,
  box(84, 358, 492, 30, '#fff6e4', 8),
  box(84, 382, 492, 12, shade('#fff6e4'), 6),
);
/**
 * Is 20 wider and 20 higher than the hole, so no gap shows at its edge.
 */
const inside = drawn(
  'inside',
  440,
  320,
  box(0, 0, 440, 320, '#ffe7a6'),
  row(6, (i) => box(i * 76 + 12, 0, 30, 320, '#ffdd8c')),
  box(170, 26, 100, 70, '#c98a5a', 6),
  box(180, 36, 80, 50, '#9fd3ea', 3),
);
const STRIPES = colours.green;
const blind = drawn(
  'blind',
  424,
  330,
  box(0, 12, 424, 318, '#f8f1dc', 6),
  row(6, (i) => box(i * 72 + 6, 12, 36, 318, STRIPES)),
  box(0, 0, 424, 26, shade(STRIPES), 12),
  shape('M182 20H242L234 60Q212 74 190 60Z', colours.yellow),
  line('M212 54V34M200 44L212 32L224 44', shade(shade(colours.yellow)), 7),
);

/**
 * Mirrors the two about the middle: 72 apart with a lean of -6 puts him at -72 with angle 6 and
 * her at 72 with angle -6.
 */
const pair = (his: typeof happy, hers: typeof happy, apart: number, lean: number) => [
  grandpa('he', { face: his, arms: 'hold' }, { x: -apart, y: 10, angle: -lean }),
  granny('she', { face: hers, arms: 'hold' }, { x: apart, y: 10, angle: lean }),
];
const face0 = node('watched', {}, pair(embarrassed, embarrassed, 92, 0));
/**
 * Replaces `watched` while the blind is still on its way up; they now stand closer, at 72 instead
 * of 92.
 */
const face1 = node('alone', { active: false }, pair(happy, smitten, 72, -6));
const awkwardNode = node('awkward', {}, [
  picture('drops0', drops, { x: -150, y: 170, width: 62, scaleX: -1 }),
  picture('drops1', drops, { x: 156, y: 170, width: 62 }),
]);
/**
 * At -162 its upper edge is at 3 while the window starts at -48, so the top 51 with the yellow
 * grip stick out to be pulled. The rest is behind the wall.
 */
const window = picture('blind', blind, { y: -162 });
const clothing0 = picture('hat', hat, { x: -120, y: 268, width: 96, active: false });
const clothing1 = picture('scarf', scarf, { x: 124, y: 226, width: 110, active: false });

/**
 * Each track ends on the value it began with, so one round can follow another without a jump. The
 * two notes move against each other.
 */
const dance = clip(
  'dance',
  1.2,
  {
    shadows: { angle: { 0: -7, 0.6: [7, 'sineInOut'], 1.2: [-7, 'sineInOut'] } },
    note0: { y: { 0: 170, 0.6: 200, 1.2: 170 }, angle: { 0: -12, 0.6: 12, 1.2: -12 } },
    note1: { y: { 0: 200, 0.6: 166, 1.2: 200 }, angle: { 0: 12, 0.6: -12, 1.2: 12 } },
  },
  0,
);
/**
 * Repaints whole figures in one colour, half transparent. They come after the blind in the house
 * and so look like shadows on it.
 */
const shadows = node(
  'shadows',
  { y: 10, opacity: 150 },
  pair(happy, happy, 62, -8).map((each) => redrawn(each, (frame) => silhouette(frame, '#5b6b4a'))),
);
const aixinNode = node('dancing', { active: false, with: [playing(dance)] }, [
  shadows,
  picture('note0', note, { x: -170, y: 170, width: 54 }),
  picture('note1', note, { x: 172, y: 200, width: 46 }),
]);
/**
 * Everything that shakes must be in here, because the rules shake this one node; the street and
 * the cats stay still.
 */
const gameNode = node('house', {}, [
  picture('inside', inside, { y: PANE.y, width: 440 }),
  face0,
  face1,
  awkwardNode,
  window,
  aixinNode,
  picture('front', front, { y: -10 }),
  clothing0,
  clothing1,
]);
/**
 * Every second cat is black and sits 50 lower. The sign of `scaleX` is the way it looks, and the
 * rules flip that sign to shoo it, so it must not be 0.
 */
const cats = [-290, -150, 0, 150, 290].map((x, i) =>
  picture(`cat${i}`, i % 2 ? blackCat : cat, {
    x,
    y: -420 - (i % 2) * 50,
    width: 150,
    scaleX: x > 0 ? 1 : -1,
  }),
);

const background = street({ horizon: -300, road: false, sky: tint('#ffb88a', 0.4) });

export default level({
  words,
  scene: [background, gameNode, ...cats],
  base: { bgNode: [background, ...cats] },
  mark: { x: 0, y: -230 },
  rules: [Level_426, { face0, face1, clothing0, clothing1, window, awkwardNode, gameNode, aixinNode, cats }],
});
