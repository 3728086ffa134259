/*
 * Builds a picnic with two blankets, eight things to eat and a mouse that dreams of cheese. The
 * dream is the clue: the food is grouped by cheese, not by taste. The sorting itself is done by
 * Level_67, which gets the blankets, the two groups and the guest's Figure with its clips.
 */
import burrito from 'noto:burrito';
import cheese from 'noto:cheese-wedge';
import doughnut from 'noto:doughnut';
import fries from 'noto:french-fries';
import burger from 'noto:hamburger';
import mousePicture from 'noto:mouse';
import pizza from 'noto:pizza';
import popcorn from 'noto:popcorn';
import sandwich from 'noto:sandwich';
import cake from 'noto:shortcake';
import hearts from 'noto:two-hearts';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { Level_67 } from '../../component/sorting';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { box, colours, drawn, groundShadow, meadow, placed, row, shade, shape, thought } from '../../look';
import words from './words';

/** A picnic blanket with a fringe. */
const blanket = (colour: string) =>
  drawn(
    'blanket',
    350,
    350,
    box(2, 10, 346, 340, 'rgba(0,0,0,.12)', 16),
    row(17, (i) => box(8 + i * 20.4, 0, 8, 346, shade(colour), 4)),
    box(0, 10, 350, 326, colour, 14),
    row(4, (i) => box(24 + i * 86, 10, 42, 326, 'rgba(255,255,255,.34)')),
    row(4, (i) => box(0, 30 + i * 80, 350, 40, 'rgba(255,255,255,.34)')),
  );

/**
 * The first is the left one. Being 350 wide at x -184 and 184, they leave a gap of 18 between
 * them.
 */
const [frame1, frame2] = [colours.red, colours.cool].map((colour, index) =>
  picture(`blanket${index}`, blanket(colour), { x: index ? 184 : -184, y: 136 }),
);

/** Cheese looks out of the wrap and of the sandwich as it does out of the others. */
const cheesyBurrito = drawn(
  'cheesy-burrito',
  128,
  128,
  placed(burrito, 64, 64, 128),
  placed(cheese, 47, 25, 50, -16),
);

const cheesySandwich = drawn(
  'cheesy-sandwich',
  128,
  128,
  placed(sandwich, 64, 64, 128),
  shape('M22 66L62 76L40 98Z', '#ffcf33'),
  shape('M62 76L66 73L43 97L40 98Z', '#f0ab1c'),
);

/**
 * The names are what the scripted plays drag by, so they have to change together with those.
 */
const food = (name: string, frame: Picture, x: number, y: number) =>
  picture(name, frame, { x, y, width: 126 });
/**
 * Both groups are spread over the same two rows and four columns, two of each in a row, so that
 * the places at the start do not give the sorting away.
 */
const withCheese = [
  food('pizza', pizza, -270, -390),
  food('moxigejuan', cheesyBurrito, 90, -532),
  food('sanmingzhi', cheesySandwich, 270, -390),
  food('hanbao', burger, -90, -532),
];
const without = [
  food('shutiao', fries, 90, -390),
  food('baomihua', popcorn, 270, -532),
  food('cake', cake, -90, -390),
  food('tiantianquan', doughnut, -270, -532),
];

// ---- Who comes to the picnic, and why --------------------------------------------------------------------

/** It jumps to the edge of a blanket, and sits so far below it. */
const SEAT = -100;

/**
 * The mouse is done after 0.6 and rests for the remaining second, while the dream swells the whole
 * time. Both end on the values they began with, so a repeat shows no jump.
 */
const sniff = clip(
  'sniff',
  1.6,
  {
    mouse: { angle: { 0: 0, 0.2: 4, 0.4: -3, 0.6: 0 } },
    dream: { scale: { 0: 1, 0.8: [1.05, 'sineInOut'], 1.6: [1, 'sineInOut'] } },
  },
  0,
);
/**
 * The dream has to be gone before the heart comes: it fades within 0.2, and the heart stays hidden
 * until 0.4. The heart then rises from -130 to -94, measured inside guest like the other places
 * here.
 */
const cheer = clip('cheer', 1.2, {
  mouse: { y: hops(SEAT) },
  dream: { opacity: { 0: 255, 0.2: 0 } },
  heart: { opacity: { 0: 0, 0.4: 0, 0.6: 255 }, y: { 0.4: SEAT - 30, 1.2: [SEAT + 6, 'quadOut'] } },
});
/**
 * Taking SEAT off puts guest at y -86, and the mouse, SEAT below it, at -186 in the scene.
 * Changing SEAT therefore moves the guest's own origin but leaves the mouse where it is seen.
 */
const guest = node('guest', { x: -110, y: -186 - SEAT, with: [use(Figure, { clips: [sniff, cheer] })] }, [
  picture('shadow', groundShadow(124), { y: SEAT - 66 }),
  picture('mouse', mousePicture, { y: SEAT, width: 164 }),
  picture('dream', thought(250, 164), { x: 190, y: SEAT + 22 }, [
    picture('wish', cheese, { y: 22, width: 112 }),
  ]),
  picture('heart', hearts, { x: 126, y: SEAT - 30, width: 84, opacity: 0 }),
]);

/**
 * The food comes last, so it lies on top of the blankets and the guest.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 235, sky: '#d5f0ff', grass: '#9ed66b', sun: 'none', trees: 'none' }),
    frame1,
    frame2,
    guest,
    ...withCheese,
    ...without,
  ],
  mark: { x: 0, y: -450 },
  rules: [Level_67, { frame1, frame2, frameArr1: withCheese, frameArr2: without, fan: guest.get(Figure) }],
});
