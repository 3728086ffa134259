/*
 * Sets up a farmyard with a chick, the track it walks on, a cage and a farmer, and binds them to
 * the rules of Level360. The drawings come first, then the nodes that the rules have to reach, and
 * last the level that joins them. Nodes such as the chick and the cage are listed both in the
 * scene and in the rules, so the rules act on the very nodes that are shown.
 */
import angry from 'noto:anger-symbol';
import chickPicture from 'noto:baby-chick';
import exhausted from 'noto:downcast-face-with-sweat';
import corn from 'noto:ear-of-corn';
import prisoner from 'noto:front-facing-baby-chick';
import glad from 'noto:grinning-face-with-smiling-eyes';
import rooster from 'noto:rooster';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  box,
  cage as cagePicture,
  drawn,
  farmer,
  fence,
  line,
  meadow,
  oval,
  partOf,
  row,
  shade,
  shape,
} from '../../look';
import { chirp } from '../../sound';
import { Level360 } from './level';
import words from './words';

const RED = '#d9604f';
const WHITE = '#fff3e0';

/**
 * Later shapes cover earlier ones, so the wall comes before its boards, and the roof before the
 * door. The two outermost boards start at 120 instead of 80: at x = 50 the slanting wall only
 * begins at y = 90, and a longer board would stick out of it.
 */
const barn = drawn(
  'barn',
  330,
  330,
  oval(165, 316, 160, 14, 'rgba(0,0,0,.12)'),
  shape('M30 130L70 50L165 14L260 50L300 130V316H30Z', RED),
  row(8, (i) => line(`M${50 + i * 33} ${i === 0 || i === 7 ? 120 : 80}V312`, shade(RED), 3)),
  line('M16 136L66 48L165 10L264 48L314 136', shade(shade(RED)), 18),
  box(90, 176, 150, 140, WHITE),
  box(102, 188, 126, 128, shade(RED)),
  line('M102 190L228 314M228 190L102 314', WHITE, 11),
  box(129, 84, 72, 62, WHITE, 6),
  box(138, 93, 54, 44, '#6b3a3a', 3),
);

/** The way that the chick takes every morning. */
const track = drawn(
  'track',
  750,
  120,
  shape('M0 34Q190 8 375 22T750 18V98Q560 118 375 104T0 108Z', '#e9cf93'),
  shape('M0 96Q190 112 375 94T750 88V98Q560 118 375 104T0 108Z', '#d3b577'),
  row(8, (i) => oval(40 + i * 96, 50 + (i % 3) * 16, 9, 5, '#d3b577')),
);

/** What the cage holds: shade, and a bed of straw. */
const inside = drawn(
  'inside',
  280,
  330,
  shape('M140 44Q16 70 16 150V300H264V150Q264 70 140 44Z', 'rgba(110,60,20,.13)'),
  oval(140, 284, 116, 22, '#dba945'),
  row(13, (i) => line(`M${26 + i * 19} 290L${40 + i * 17} ${250 + (i % 3) * 9}`, '#f7d67c', 8)),
);

const body = picture('body', chickPicture, { width: 140, angle: -30, anchorY: 0.35, y: -20 });
/**
 * Starts just outside the picture: its left edge is at 445 - 65 = 380, while the track ends at
 * 375.
 */
const chick = node('chick', { x: 445, y: -170, width: 130, height: 130 }, [body]);

/**
 * The anger sign is a child, so it moves, turns and disappears together with the caught chick.
 */
const caught = picture('caught', prisoner, { width: 160, x: -40, y: -62, angle: -30, anchorY: 0.3 }, [
  picture('anger', angry, { x: 62, y: 92, width: 56 }),
]);
/**
 * The bars have to stay the last child. Further up in the list they would lie behind the corn and
 * the chick.
 */
const cage = node('cage', { x: 205, y: -425, width: 280, height: 330 }, [
  picture('inside', inside),
  picture('corn', corn, { x: 70, y: -84, width: 90 }),
  caught,
  picture('bars', cagePicture(280, 330, '#f0a23c')),
]);

const him = farmer('farmer', { face: exhausted, arms: 'hips' }, { x: -215, y: 10, scale: 1.25 });

/**
 * The scene runs from back to front, so the cage covers the lower edge of the track and whatever
 * walks there.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 20, sky: '#ffe7bf', grass: '#b3cb5c', sun: 'right' }),
    picture('barn', barn, { x: 140, y: 135, width: 300 }),
    picture('fence', fence(420, '#fff6e4'), { x: -190, y: 30 }),
    him,
    picture('track', track, { y: -225 }),
    picture('rooster', rooster, { x: -225, y: -400, width: 210 }),
    chick,
    cage,
  ],
  // Where the cage has stood: there it hides neither the chick nor the rooster.
  mark: { x: 200, y: -510 },
  rules: [
    Level360,
    {
      duckRoot: chick,
      duck1: body,
      duck2: caught,
      cageRoot: cage,
      farmerFace: partOf(him),
      gladFace: glad,
      chirp,
    },
  ],
});
