/*
 * Draws the spells of level 183 and what becomes of them: water and wind in bubbles, the two
 * merged and flying, the same gathering strength, and the storm that rages over the demon. All but
 * the two bubbles start hidden, and Level_183 shows them one after the other. The raging storm is
 * a function because its place is decided in the prefab.
 */
import storm from 'noto:cloud-with-lightning-and-rain';
import cyclone from 'noto:cyclone';
import droplet from 'noto:droplet';
import tornado from 'noto:tornado';
import { FloatEffect } from '../../component/float-effect';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { circle, drawn, line, oval, puff, row, shape } from '../../look';

/** A spell in a bubble that can be taken. */
function spell(name: string, x: number, colour: string, inside: Picture, side: number) {
  // The alpha is appended to the colour as two hex digits, so colour has to be written as #rrggbb;
  // a name or a short form would give an invalid value.
  const bubble = drawn(
    `bubble-of-${name}`,
    170,
    170,
    circle(85, 85, 84, `${colour}44`),
    circle(85, 85, 70, `${colour}cc`),
    circle(85, 85, 58, '#ffffff88'),
    line('M38 70Q46 42 72 34', '#ffffff', 9),
  );
  // The floating sits on the bubble and not on the spell itself, whose position is taken up by
  // dragging and by the tweens of Level_183.
  return node(name, { x, y: -326, width: 130, height: 130 }, [
    picture('bubble', bubble, { width: 150, with: [use(FloatEffect)] }, [
      picture('inside', inside, { width: side }),
    ]),
  ]);
}

/**
 * The two start 392 apart and are 130 wide, so they don't overlap at home. They mustn't, because
 * touchEnd() tests water against wind before anything else.
 */
export const water = spell('water', -196, '#58b9f5', droplet, 84);
export const wind = spell('wind', 196, '#7be0c3', tornado, 92);

/** Both at once, on the way. */
export const flying = node('storm', { active: false }, [
  picture(
    'glow',
    drawn('glow', 170, 170, circle(85, 85, 84, '#c9a6ff66'), circle(85, 85, 66, '#e6d6ffcc')),
    {},
  ),
  picture('inside', storm, { width: 124 }),
]);

/** Both at once, gathering strength. */
export const charging = node('charge', { y: -128, active: false }, [
  picture(
    'glow',
    drawn('big-glow', 240, 240, circle(120, 120, 118, '#c9a6ff44'), circle(120, 120, 92, '#c9a6ff77')),
    {},
  ),
  picture('spinning', cyclone, { width: 180 }),
  picture('core', storm, { width: 96 }),
]);

/** Rain that repeats itself every so many units. */
const STEP = 70;
/**
 * Thirty drops in six rows of five, with each second row moved 30 to the right. Drop 7 is in
 * column 2 of row 1: x is 30 + 144 + 30 = 204 and y is 6 + 70 = 76.
 */
const drops = drawn(
  'drops',
  360,
  420,
  row(30, (i) =>
    line(
      `M${30 + (i % 5) * 72 + (Math.floor(i / 5) % 2) * 30} ${6 + Math.floor(i / 5) * STEP}l-8 34`,
      '#9be0ff',
      9,
    ),
  ),
);
const cloud = drawn(
  'storm-cloud',
  460,
  210,
  oval(120, 134, 112, 66, '#56618c') + oval(340, 134, 112, 66, '#56618c'),
  circle(170, 96, 82, '#6d79a8') + circle(280, 90, 88, '#6d79a8'),
  oval(230, 146, 176, 56, '#7f8bb8'),
  line('M120 78Q138 44 176 38', '#a3add2', 11),
);
const bolt = drawn('bolt', 110, 190, shape('M62 0L10 100H48L34 190L104 76H62L84 0Z', '#ffe14d'));

/**
 * The track names have to match the children of raging below. The storm is shown for 2 seconds, so
 * this clip of 0.7 has to repeat; cloud and steam therefore end as they began. The two steams
 * swell in turn, one at 1.1 while the other is at 0.7.
 */
const pour = clip(
  'pour',
  0.7,
  {
    drops: { y: { 0: 0, 0.35: -STEP, 0.36: 0, 0.7: -STEP } },
    bolt: { active: { 0: true, 0.18: false, 0.3: true, 0.45: false } },
    cloud: { x: { 0: 0, 0.1: -6, 0.2: 6, 0.3: -6, 0.4: 0 } },
    steam0: { scale: { 0: 0.7, 0.35: 1.1, 0.7: 0.7 } },
    steam1: { scale: { 0: 1.1, 0.35: 0.7, 0.7: 1.1 } },
  },
  0,
);

/** The storm, over whoever stands below it. */
export const raging = (place: { x: number; y: number }) =>
  node('raging', { ...place, active: false, with: [use(Figure, { clips: [pour] })] }, [
    picture('drops', drops),
    picture('steam0', puff(), { x: -150, y: -150, width: 150 }),
    picture('steam1', puff(), { x: 150, y: -140, width: 150 }),
    picture('bolt', bolt, { x: 40, y: 16 }),
    picture('cloud', cloud, { y: 118, width: 430 }),
  ]);
