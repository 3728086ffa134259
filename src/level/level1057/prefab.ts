/*
 * Sets up a snowy scene with two unfinished snowmen and the three pieces they lack, scattered as
 * moon, carrot and bucket. The spots for the pieces are nodes without pictures, placed relative to
 * the snowman they belong to. The level pairs a piece with its place purely by position in
 * bagArray, so that list is the contract between the two.
 */
import bucketPicture from 'noto:bucket';
import moonPicture from 'noto:full-moon-face';
import rabbit from 'noto:rabbit';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { node, picture, use } from '../../engine';
import { box, circle, colours, drawn, fir, line, oval, shade, shape, snow } from '../../look';
import { Level1057 } from './level';
import words from './words';

const SNOW = '#f4f9ff';
const DARK = '#c9d8ec';
/**
 * The light circle is 6 smaller and moved 5 up and left, so a dark crescent, about 13 wide at
 * most, remains at the lower right.
 */
const ball = (x: number, y: number, radius: number): string =>
  circle(x, y, radius, DARK) + circle(x - 5, y - 5, radius - 6, SNOW);
/**
 * The right twig mirrors the left about x = 130, the middle of both 260 wide drawings: 60 matches
 * 200, and 8 matches 252.
 */
const twigs = (y: number): string =>
  line(
    `M60 ${y}L8 ${y - 54}M26 ${y - 36}L4 ${y - 24}M200 ${y}L252 ${y - 54}M234 ${y - 36}L256 ${y - 24}`,
    colours.brown,
    10,
  );
const coal = '#34405c';

/** A belly with arms, and nothing on its shoulders. */
const headless = drawn(
  'headless',
  260,
  300,
  oval(130, 286, 112, 14, 'rgba(40,60,110,.2)'),
  twigs(96),
  ball(130, 196, 98),
  ball(130, 82, 72),
  circle(130, 66, 9, coal),
  circle(130, 104, 9, coal),
  `<path d="M76 34Q130 62 184 34L192 54Q130 86 68 54Z" fill="${colours.red}"/>`,
);
/**
 * It is 90 taller than the headless one, to make room for a head with eyes and a mouth.
 */
const noseless = drawn(
  'noseless',
  260,
  390,
  oval(130, 376, 112, 14, 'rgba(40,60,110,.2)'),
  twigs(196),
  ball(130, 286, 98),
  ball(130, 176, 72),
  ball(130, 72, 62),
  circle(106, 58, 8, coal),
  circle(152, 58, 8, coal),
  line('M102 96Q130 116 158 96', coal, 7),
  circle(130, 172, 9, coal),
  circle(130, 210, 9, coal),
);
/** The rabbit has begun with the leaves. */
const carrotPicture = drawn(
  'carrot',
  120,
  50,
  line('M96 25L114 14M98 25H116M96 25L112 37', colours.green, 6),
  shape('M4 30Q0 24 8 22L78 5Q104 4 104 25T78 46Z', '#e8762c'),
  shape('M8 22L78 5Q96 4 102 16Q60 16 8 26Z', '#f7934c'),
  line('M44 17V25M66 34V43M82 8V17', '#c75c1c', 4),
);
const post = drawn(
  'post',
  40,
  190,
  box(6, 0, 28, 186, colours.wood, 8),
  box(6, 0, 9, 186, shade(colours.wood), 6),
);

/**
 * The heights differ so that both stand on one level: -230 - 150 and -185 - 195 both give -380.
 */
const [FIRST, SECOND] = [
  { x: -165, y: -230 },
  { x: 130, y: -185 },
];
const first = picture('first', headless, FIRST);
const second = picture('second', noseless, SECOND);
/**
 * In the order of the pieces, since the level looks for piece 0 at place 3, and so on. The nose
 * lies 36 left of the middle because the carrot's tip points left.
 */
const places = [
  node('head', { x: FIRST.x, y: FIRST.y + 188, width: 150, height: 150 }),
  node('nose', { x: SECOND.x - 36, y: SECOND.y + 112, width: 150, height: 130 }),
  node('hat', { x: SECOND.x, y: SECOND.y + 206, width: 130, height: 80 }),
];
/** Where the bucket suits, too, and yet leaves the other snowman without a hat. */
const secondHat = node('secondHat', { x: FIRST.x, y: FIRST.y + 271, width: 130, height: 80 });
const moon = picture('moon', moonPicture, { x: -235, y: 255, width: 136 });
const carrot = picture('carrot', carrotPicture, { x: 160, y: -405, width: 104 });
/**
 * Already upside down, as laying a piece changes its position but not its angle.
 */
const bucket = picture('bucket', bucketPicture, { x: 318, y: 60, width: 118, angle: 180 });

/**
 * The level relies on this order: 0 to 2 are pieces, 3 to 5 places, and the last two the snowmen.
 * secondHat is in the scene but stays out of the list, so it counts as no place.
 */
export default level({
  words,
  scene: [
    snow({ horizon: 40, sky: '#3f5692' }),
    picture('fir', fir(), { x: -20, y: 110, width: 150 }),
    picture('post', post, { x: 318, y: -60 }),
    first,
    second,
    picture('rabbit', rabbit, { x: 257, y: -390, width: 150, with: [use(StaysPut)] }),
    ...places,
    secondHat,
    moon,
    bucket,
    carrot,
  ],
  rules: [Level1057, { bagArray: [moon, carrot, bucket, ...places, first, second] }],
  prompt: { color: colours.white },
});
