/*
 * Builds a bedroom where a dog sleeps under a misty dream cloud, and binds it to Level_4. The
 * dream is a brush layer lying exactly over the mist, and rubbing brings it out until the share
 * set in Level_4 is reached and the rest is unveiled. The dog itself is a plain picture with no
 * part in the rules.
 */
import bone from 'noto:bone';
import cat from 'noto:cat-face';
import crown from 'noto:crown';
import dog from 'noto:dog-face';
import { brush, Daub, ovalOutline } from '../../component/daub';
import { level } from '../../component/level';
import { picture } from '../../engine';
import {
  bedroom,
  box,
  circle,
  colours,
  cushion,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';
import { wipe } from '../../sound';
import { Level_4 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [620, 380];
/**
 * Mist and dream are both built on this one outline, in different colours, so their edges
 * coincide. The puffs reach from x 6 to 614 and y 10 to 366, just inside the 620 by 380 picture.
 */
const cloud = (colour: string): string =>
  oval(310, 200, 270, 140, colour) +
  row(5, (i) => circle(90 + i * 110, 130 - (i % 2) * 36, 84, colour)) +
  row(4, (i) => circle(130 + i * 120, 270 + (i % 2) * 16, 80, colour));
const mist = drawn(
  'mist',
  WIDTH,
  HEIGHT,
  cloud('#c9d3de'),
  row(3, (i) => line(`M${120 + i * 70} ${130 + i * 60}q50 -34 100 0t100 0`, '#dfe6ed', 16)),
);
/** The cat serves. */
const dream = drawn(
  'dream',
  WIDTH,
  HEIGHT,
  cloud('#fff3cf'),
  box(262, 140, 176, 190, colours.red, 30) + box(276, 154, 148, 150, tint(colours.red, 0.3), 22),
  placed(dog, 350, 206, 150),
  placed(crown, 350, 104, 92),
  row(3, (i) => placed(bone, 474 + (i % 2) * 40, 300 - i * 40, 84, i * 34)),
  placed(cat, 150, 190, 118),
  box(96, 262, 110, 12, '#b9c3cd', 6),
  placed(bone, 150, 246, 70, 20),
);
/**
 * Shared by mist and dream layer; if they were placed apart, the dream would show beside its mist.
 */
const SKY = { x: 0, y: 120 };

/** Curled up under a blanket, with a mask on. */
const sleeper = drawn(
  'sleeper',
  400,
  220,
  line('M352 150Q396 140 384 104', '#8d6450', 20),
  shape('M96 206Q90 84 226 84Q368 84 376 206Q240 224 96 206Z', shade(colours.yellow)),
  shape('M96 198Q92 78 226 78Q364 78 372 198Q240 216 96 198Z', colours.yellow),
  row(4, (i) => circle(222 + i * 40, 124 + (i % 2) * 48, 11, tint(colours.yellow, 0.55))),
  placed(dog, 120, 110, 210),
  line('M22 116Q120 98 218 116', shade(colours.purple), 9),
  oval(82, 124, 38, 27, colours.purple) + oval(158, 124, 38, 27, colours.purple),
  line('M62 126q20 14 40 0M138 126q20 14 40 0', '#ffffff', 5),
);
/**
 * One 60 by 60 picture serves both bubbles, scaled to 34 and 54 so that they grow from the dog
 * towards the cloud.
 */
const bubble = (name: string, x: number, y: number, size: number) =>
  picture(name, drawn('bubble', 60, 60, circle(30, 30, 28, '#dfe6ed')), { x, y, width: size });

/** Scraps at the cloud's edge don't count. */
const layer = brush('dream', dream, SKY, ovalOutline(310, 205, 220, 105));

/**
 * The layer comes after the mist in the scene, because the mist would otherwise cover what has
 * been rubbed.
 */
export default level({
  words,
  scene: [
    bedroom(),
    picture('cushion', cushion(colours.cool, 460), { y: -430 }),
    picture('dog', sleeper, { x: 10, y: -345, width: 400 }),
    bubble('bubble0', 60, -170, 34),
    bubble('bubble1', 90, -110, 54),
    picture('mist', mist, SKY),
    layer,
  ],
  rules: [Level_4, { daubCom: layer.get(Daub), rubSound: wipe }],
  mark: { x: 230, y: -230 },
});
