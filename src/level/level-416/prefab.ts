/*
 * Builds a parcel that can be looked through: an x-ray picture under fog, seen through a round
 * window that travels with the lens. Window, lens, beam and the seeing grandpa start inactive, and
 * `Level_416` switches them on when the glasses reach his eyes. Wiping enough fog then swaps the
 * wrapped parcel for the opened one. `Level_416` reads several children by index, so their order
 * inside a node matters as much as the names.
 */
import puppy from 'noto:dog-face';
import charmed from 'noto:grinning-face-with-smiling-eyes';
import curious from 'noto:hushed-face';
import squinting from 'noto:neutral-face';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { PolygonMask } from '../../component/polygon-mask';
import { clip, Mask, node, PolygonCollider, picture, subtract, use } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  grandpa,
  hatPicture,
  line,
  placed,
  room,
  row,
  shade,
  tint,
} from '../../look';
import { reveal } from '../../sound';
import { Level_416 } from './level';
import words from './words';

const [SIZE, PARCEL] = [330, { x: 150, y: -110 }];
/**
 * The darker box ends 10 lower than the front one and shows as the parcel's lower edge. The dots
 * fill a grid of three by three: i = 5 is column 2, row 1, so it lands at 270, 160.
 */
const paper = (colour: string): string =>
  box(0, 8, SIZE, SIZE - 8, shade(colour), 14) +
  box(0, 0, SIZE, SIZE - 10, colour, 14) +
  row(9, (i) => circle(60 + (i % 3) * 105, 60 + Math.floor(i / 3) * 100, 17, tint(colour, 0.35)));
const ribbon = box(140, 0, 50, SIZE - 10, colours.yellow) + box(0, 136, SIZE, 50, colours.yellow);
const wrapped = drawn('wrapped', SIZE, SIZE, paper(colours.purple), ribbon);
/**
 * As large as the wrapped parcel and laid at the same spot, so the dog appears to be inside it.
 */
const xray = drawn(
  'xray',
  SIZE,
  SIZE,
  box(0, 0, SIZE, SIZE, '#20355c'),
  line(`M12 12H${SIZE - 12}V${SIZE - 12}H12Z`, '#6fd0f2', 6),
  placed(puppy, 165, 176, 220),
);
/** The fog is drawn in small, so that a wipe of the lens clears all that the lens shows. */
const WIPE = 1.65;
/**
 * 330 / 1.65 = 200. Scaled up again, a wipe of radius 70 covers 115.5, just short of the lens
 * radius of 120.
 */
const FOG = SIZE / WIPE;
const fog = drawn(
  'fog',
  FOG,
  FOG,
  box(0, 0, FOG, FOG, '#8fb8cf'),
  row(9, (i) => circle(30 + (i % 3) * 70, 30 + Math.floor(i / 3) * 70, 28, '#a5c8da')),
);
/**
 * The dog takes the upper 210 and the same paper follows below it, which makes 210 + 330 = 540.
 */
const opened = drawn(
  'opened',
  SIZE,
  540,
  placed(puppy, 165, 122, 220),
  `<g transform="translate(0 210)">${paper(colours.purple)}${ribbon}</g>`,
);

const LENS = 120;
/** Below the parcel: there the lens has nothing to show. */
const START = { x: 0, y: -395 };
/** Whoever sees the dog knows enough: the rest of the fog doesn't count. */
const layer = wiped('fog', fog, { scale: WIPE }, ovalOutline(FOG / 2, 176 / WIPE, 100 / WIPE, 100 / WIPE));
/**
 * The child is offset by `PARCEL` minus `START`, here 150 and 285, so it lies on the parcel
 * although the window starts below it. `Level_416` keeps that up by moving the children back as
 * far as the window goes forward.
 */
const maskNode = node(
  'window',
  { ...START, width: 2 * LENS, height: 2 * LENS, active: false, with: [use(Mask, { kind: 'ellipse' })] },
  [node('inside', subtract(PARCEL, START), [picture('xray', xray), layer])],
);
const ring = drawn(
  'lens',
  300,
  400,
  box(134, 262, 34, 130, colours.wood, 14),
  `<circle cx="150" cy="150" r="126" fill="none" stroke="${colours.steel}" stroke-width="18"/>`,
);
/**
 * The rim's centre is at 150 of a height of 400, which is 50 above the middle of the picture.
 * Lowering the picture by 50 brings the rim round the lens node's own centre.
 */
const ringNode = picture('ring', ring, { y: -50 });
/**
 * The nodes `0` and `1` are the beam's upper and lower end at the lens. They lie about 126 from
 * the centre, the radius of the rim, so the rim covers the edge of the light.
 */
const mirror = node('lens', { ...START, width: 260, height: 260, active: false }, [
  ringNode,
  // The light ends under the rim.
  node('0', { x: -118, y: 45 }),
  node('1', { x: -118, y: -45 }),
]);

const HIM = { x: -240, y: -100, scale: 1.3 };
const EYES = { x: HIM.x, y: 62 };
/**
 * The beam starts 40 to the right of the eyes' middle, at heights 76 and 48.
 */
const edge = (name: string, y: number) => node(name, { x: EYES.x + 40, y: EYES.y + y });
/**
 * The eyes must stay first: `Level_416` tests the glasses against `children[0]`.
 */
const face0 = node('squinting', {}, [
  node('eyes', { ...EYES, width: 190, height: 190 }),
  grandpa('him', { face: squinting, wears: ['beard'] }, HIM),
]);
/**
 * The two edges must stay first, upper before lower, because the beam's outline is built from them
 * in that order.
 */
const face1 = node('seeing', { active: false }, [
  edge('upper', 14),
  edge('lower', -14),
  grandpa('expert', { face: curious, wears: ['glasses', 'beard'] }, HIM),
]);
const beam = drawn('beam', 750, 1000, box(0, 0, 750, 1000, 'rgba(255,236,140,.55)'));
/**
 * The outline is empty until the glasses are on. `Level_416` then sets four points and redraws the
 * mask, again with each move of the lens.
 */
const polygonMaskNode = node(
  'beam',
  { active: false, with: [use(PolygonCollider, { points: [] }), use(PolygonMask)] },
  [picture('light', beam)],
);
const glassesNode = picture('glasses', hatPicture('glasses'), { x: -60, y: -430, width: 160 });
const girl0 = picture('wrapped', wrapped, PARCEL);
/**
 * 105 is half of what the opened picture is taller, (540 - 330) / 2. Both parcels thus end at y =
 * -275, and the paper doesn't jump when one replaces the other.
 */
const girl1 = picture('opened', opened, { x: PARCEL.x, y: PARCEL.y + 105, active: false });

export default level({
  words,
  scene: [
    room({ wall: '#f6dcc8', floor: '#b98a64', window: 'none', horizon: -215 }),
    girl0,
    polygonMaskNode,
    maskNode,
    girl1,
    face0,
    face1,
    mirror,
    glassesNode,
  ],
  rules: [
    Level_416,
    {
      mirror,
      ring: ringNode,
      maskNode,
      glassesNode,
      polygonMaskNode,
      face0,
      face1,
      girl0,
      girl1,
      xiuSound: reveal,
    },
  ],
  with: [use(DaubGame, { daubs: [layer.get(Daub)], items: [mirror] })],
  mark: { x: 230, y: -440 },
  atTheWin: clip('charmed', 0.1, {
    'seeing/expert/face': { frame: { 0: charmed } },
    beam: { active: { 0: false } },
    lens: { opacity: { 0: 0 } },
  }),
});
