/*
 * Builds a room with a parrot in a cage and a cat on a lead, both of which can be rubbed away. The
 * rules measure how much of each is gone: at least 0.8 of the cage and at most 0.2 of the lead
 * lets the bird out. The free bird and its bubble are in the scene from the start, but inactive
 * until then.
 */
import catPicture from 'noto:black-cat';
import bird from 'noto:parrot';
import roast from 'noto:poultry-leg';
import hearts from 'noto:two-hearts';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { node, picture } from '../../engine';
import { bubble, cage, circle, colours, drawn, line, room, roundTable, shade, thought } from '../../look';
import { Level_690 } from './level';
import words from './words';

/**
 * Bird, bars, table and the freed bird take their places from this point, so the cage moves as a
 * whole.
 */
const CAGE = { x: -155, y: -70 };

/** What keeps the bird in are the bars before it. */
const bars = erasable('cage', cage(330, 400, '#c9a13d'), CAGE, [
  [70, 150],
  [260, 150],
  [260, 362],
  [70, 362],
]);

/** From a ring on the wall down to a collar. */
const lead = drawn(
  'lead',
  190,
  430,
  circle(36, 26, 20, colours.steel),
  circle(36, 26, 10, '#c5d9ec'),
  line('M36 32C20 150 60 260 44 330S96 412 168 398', shade(colours.red), 17),
  line('M36 30C20 148 60 258 44 328S96 410 168 396', colours.red, 11),
);
/**
 * The corners are in the coordinates of the lead's own drawing, 190 by 430, and follow the rope
 * loosely from the ring down to the collar.
 */
const rope = erasable('lead', lead, { x: 165, y: -110 }, [
  [16, 4],
  [60, 4],
  [72, 320],
  [180, 380],
  [180, 416],
  [90, 424],
  [20, 340],
]);

/**
 * Anchored near the neck, and placed where the lead ends: x 168 in that drawing is 73 right of its
 * middle, and 165 + 73 is 238.
 */
const cat = picture('cat', catPicture, { x: 238, y: -293, width: 210, anchorX: 0.37, anchorY: 0.8 });
const captive = picture('captive', bird, { x: CAGE.x, y: CAGE.y - 55, width: 190 });
/**
 * Shrinks and fades together when the bird gets out, as it is passed both as undone and among the
 * nodes to hide.
 */
const dream = picture('dream', thought(170, 130, 'right'), { x: 250, y: -130 }, [
  picture('roast', roast, { y: 24, width: 70 }),
]);

const free = picture('free', bird, { x: CAGE.x, y: -182, width: 230 });
const thanks = picture('thanks', bubble(170, 130, 'left'), { x: -10, y: 10 }, [
  picture('hearts', hearts, { y: 16, width: 88 }),
]);
/**
 * The rules set bird and bubble to opacity 0 before they switch this on, then fade in the bird
 * first and the bubble after it.
 */
const done = node('done', { active: false }, [free, thanks]);

/**
 * The bars come after the captive bird and so stand in front of it; the cat comes after the lead
 * and covers its end. Cage and lead are passed twice, as the node to show or hide and as the layer
 * that measures the rubbing.
 */
export default level({
  words,
  scene: [
    room({
      wall: '#c5d9ec',
      floor: '#a9805f',
      pattern: 'dots',
      window: 'none',
      horizon: -300,
      rug: colours.warm,
    }),
    picture('table', roundTable(290, 180, colours.paper), { x: CAGE.x, y: CAGE.y - 284 }),
    captive,
    bars,
    rope,
    cat,
    dream,
    done,
  ],
  rules: [
    Level_690,
    {
      d1: bars.get(Tessivo3_Daub),
      d3: rope.get(Tessivo3_Daub),
      m1: bars,
      m3: rope,
      undone: dream,
      hideNodes: [captive, dream],
      done,
      tengman: free,
      bubble: thanks,
    },
  ],
  mark: { x: 235, y: 40 },
});
