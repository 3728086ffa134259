/*
 * Builds the girl's room and hands its nodes to Level725. Her mouth is a picture apart from her
 * face, so it can be picked up like the presents and the slice can take its place. On a win the
 * class flies the slice to where the mouth began, switches the mouth off and swaps the sad face
 * for the happy one, so the pictures here have to fit that exchange.
 */
import lollipop from 'noto:lollipop';
import teddy from 'noto:teddy-bear';
import gift from 'noto:wrapped-gift';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  box,
  colours,
  drawn,
  features,
  girl,
  line,
  oval,
  partOf,
  room,
  row,
  shape,
  smiley,
} from '../../look';
import { giggle } from '../../sound';
import { Level725 } from './level';
import words from './words';

const { eyes, sorry, tear, joy, blush } = features;
/**
 * Both faces leave the mouth to another picture: the frown lies over this one, and the slice does
 * the smiling for the happy one.
 */
const sad = smiley('sad', eyes, sorry, tear);
const happy = smiley('happy', joy, blush);
const frown = drawn('frown', 110, 84, line('M20 56Q55 22 90 56', '#422b0d', 10));

const FLAGS = [colours.pink, colours.yellow, colours.mint, colours.cool, colours.orange];

/** A chequered table that reaches to the player. */
const CELL = 75;
/**
 * Ten stripes each way, 75 apart and 37.5 wide, span the 750. They are translucent, so the colour
 * deepens where two cross, and that makes the chequers.
 */
const tableCloth = drawn(
  'table-cloth',
  750,
  760,
  box(0, 0, 750, 760, '#fff7e6'),
  row(10, (i) => box(i * CELL, 0, CELL / 2, 760, 'rgba(240,121,159,.35)')),
  row(10, (i) => box(0, i * CELL, 750, CELL / 2, 'rgba(240,121,159,.35)')),
  box(0, 0, 750, 10, 'rgba(120,60,90,.18)'),
);

const melon = drawn(
  'melon',
  230,
  190,
  '<clipPath id="melon"><ellipse cx="115" cy="98" rx="112" ry="90"/></clipPath>',
  `<g clip-path="url(#melon)">${box(0, 0, 230, 190, '#7a9c41')}${row(5, (i) =>
    line(`M115 -10Q${-60 + i * 88} 98 115 206`, '#4f7a2c', 17),
  )}${shape('M0 150Q115 210 230 150V190H0Z', 'rgba(40,60,20,.2)')}</g>`,
  line('M115 12Q112 -2 128 4', '#5f7a2f', 8),
);

/** A slice that is served with its cut upwards: it can't help looking like a grin. */
const grin = drawn(
  'slice',
  180,
  104,
  shape('M4 8H176Q172 100 90 102Q8 100 4 8Z', '#6f9a3b'),
  shape('M14 6H166Q160 90 90 92Q20 90 14 6Z', '#fff2a8'),
  shape('M22 4H158Q150 80 90 82Q30 80 22 4Z', '#ff6c75'),
  row(5, (i) => oval(46 + i * 22, i % 2 ? 44 : 26, 5, 7.5, '#3a2a2c')),
);

/** Somebody has decorated the room, for whatever that was worth. */
const bunting = drawn(
  'bunting',
  750,
  150,
  line('M-10 14Q375 130 760 14', '#ffffff', 5),
  row(9, (i) => {
    const x = 40 + i * 84;
    // Keeps the flags on the cord. The cord's curve sags to 72 in the middle; this parabola gives
    // 72 at x 375 and about 27 for the first flag at x 40.
    const y = 72 - ((x - 375) / 375) ** 2 * 56;
    return shape(`M${x - 30} ${y}H${x + 30}L${x} ${y + 56}Z`, FLAGS[i % FLAGS.length]);
  }),
);

const her = girl('her', { face: sad }, { scale: 1.9 });
const herself = node('girl', { y: -20, width: 250, height: 420 }, [her]);
const mouth = picture('mouth', frown, { y: 42 });
const watermelon = picture('watermelon', melon, { x: 235, y: -535, width: 165 });

const TABLE = -385;
const slice = picture('slice', grin, { x: 100, y: TABLE - 10 });
const teddyBear = picture('teddy', teddy, { x: -272, y: TABLE + 10, width: 180 });
const candy = picture('lollipop', lollipop, { x: -95, y: TABLE - 5, width: 160 });
const present = picture('gift', gift, { x: 280, y: TABLE + 5, width: 170 });

/**
 * The order of bagArray matters: Level725 takes 0 for the slice and 1 for the mouth whose place it
 * flies to, and she herself comes last. Another present would go between those.
 */
export default level({
  words,
  scene: [
    room({ wall: '#d9cdf2', pattern: 'dots', floor: '#b58fb8', window: 'none' }),
    picture('bunting', bunting, { y: 255 }),
    herself,
    mouth,
    picture('table', tableCloth, { y: -186, anchorY: 1 }),
    watermelon,
    teddyBear,
    candy,
    slice,
    present,
  ],
  rules: [
    Level725,
    {
      bagArray: [slice, mouth, teddyBear, candy, present, herself],
      watermelon,
      face: partOf(her),
      happyFace: happy,
      giggle,
    },
  ],
  clicks: { onBtn: { 1: watermelon } },
});
