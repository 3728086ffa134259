/*
 * Draws the five sets of seven balls that prefab.ts hands to each ball. ball is the common base: a
 * shaded disc, a coloured one slightly higher, whatever goes on it, and a gloss last, so the gloss
 * lies over the motif. showing and marble build on it, while bare lets a picture that is round
 * already fill the space. The order of the sets is fixed by the numbers from kindOf, which also
 * choose the place in prefab.ts: 1 is fruit and 3 is animals in both.
 */
import basketball from 'noto:basketball';
import blueberries from 'noto:blueberries';
import candy from 'noto:candy';
import coconut from 'noto:coconut';
import cookie from 'noto:cookie';
import cupcake from 'noto:cupcake';
import doughnut from 'noto:doughnut';
import fox from 'noto:fox';
import frog from 'noto:frog';
import chick from 'noto:front-facing-baby-chick';
import globe from 'noto:globe-showing-europe-africa';
import greenApple from 'noto:green-apple';
import koala from 'noto:koala';
import lemon from 'noto:lemon';
import lollipop from 'noto:lollipop';
import monkey from 'noto:monkey-face';
import panda from 'noto:panda';
import peach from 'noto:peach';
import pig from 'noto:pig-face';
import eight from 'noto:pool-8-ball';
import redApple from 'noto:red-apple';
import shavedIce from 'noto:shaved-ice';
import soccer from 'noto:soccer-ball';
import softIce from 'noto:soft-ice-cream';
import tangerine from 'noto:tangerine';
import yarn from 'noto:yarn';
import type { Picture } from '../../engine';
import { circle, colours, drawn, line, oval, placed, row, shade, shape, tint } from '../../look';

/**
 * The discs, stripes and ribbons use plain numbers meant for a side of 100, such as the centre at
 * 50, so this can't be changed alone. prefab.ts shows the result 80 wide.
 */
const SIZE = 100;

/** A ball of one colour with something on it. */
const ball = (colour: string, ...on: string[]): Picture =>
  drawn(
    'ball',
    SIZE,
    SIZE,
    circle(50, 50, 49, shade(colour)),
    circle(50, 47, 47, colour),
    ...on,
    oval(34, 17, 15, 6, 'rgba(255,255,255,.55)'),
  );

/**
 * The coloured disc is 94 across, so a thing 66 wide leaves 14 on either side; the animals pass 74
 * and leave 10.
 */
const showing = (colour: string, thing: Picture, width = 66): Picture =>
  ball(colour, placed(thing, 50, 50, width));

/** A ball by itself fills its place. */
const bare = (thing: Picture): Picture => drawn('ball', SIZE, SIZE, placed(thing, 50, 50, 100));

/**
 * One wedge, turned by 0, 120 and 240 degrees about 50, 47, the centre of the coloured disc and
 * not of the whole drawing. Its corners at x 23 and 77 lie on the rim: 27 across and about 38.4 up
 * make a radius of 47. A wedge spans about 70 degrees, which leaves some 50 of white before the
 * next. The white circle comes last and covers the tips where the three meet.
 */
const beachBall = ball(
  colours.white,
  row(
    3,
    (i) =>
      `<g transform="rotate(${i * 120} 50 47)">${shape('M50 47L23 8.6A47 47 0 0 1 77 8.6Z', [colours.red, colours.blue, colours.yellow][i])}</g>`,
  ),
  circle(50, 47, 9, colours.white),
);

/**
 * The two seams mirror each other about x 50: 14 answers 86, and 46 answers 54.
 */
const tennisBall = ball('#cfe85a', line('M14 18Q46 47 14 76M86 18Q54 47 86 76', colours.white, 7));

/** Glass with a ribbon of colour in it. */
const marble = (colour: string, ribbon: string): Picture =>
  ball(
    tint(colour, 0.25),
    line('M22 66C28 20 72 74 78 28', ribbon, 15),
    line('M34 76C40 40 74 78 80 46', tint(ribbon, 0.45), 7),
  );

/** Five sets of seven: sport, fruit, marbles, animals, sweets. */
export const skins: readonly (readonly Picture[])[] = [
  [bare(basketball), tennisBall, bare(soccer), bare(eight), bare(yarn), beachBall, bare(globe)],
  [
    showing('#ffe1a8', tangerine),
    showing('#ff9d92', redApple),
    showing('#fff4a3', lemon),
    showing('#bfe88f', greenApple),
    showing('#a9c4f5', blueberries),
    showing('#ffc2d8', peach),
    showing('#cfa27a', coconut),
  ],
  [
    marble('#e8635c', '#ffd9a0'),
    marble('#4a90d9', '#ffffff'),
    marble('#ffd25e', '#e8635c'),
    marble('#5cb874', '#fff1b8'),
    marble('#9b7ede', '#ffc2e0'),
    marble('#5d6a7c', '#5ac8fa'),
    marble('#ff9fc4', '#7b3f61'),
  ],
  [
    showing('#a9dcff', frog, 74),
    showing('#ffd25e', pig, 74),
    showing('#f5a3a3', panda, 74),
    showing('#8fdcc0', chick, 74),
    showing('#dfe7ee', fox, 74),
    showing('#c9b6ee', koala, 74),
    showing('#f7e3b5', monkey, 74),
  ],
  [
    showing('#bfe3ff', doughnut),
    showing('#ffe08a', lollipop),
    showing('#c9f0c2', candy),
    showing('#d9a3f0', softIce),
    showing('#fff1dc', cookie),
    showing('#ff9fb8', cupcake),
    showing('#7ea6ee', shavedIce),
  ],
];
