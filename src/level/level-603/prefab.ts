/*
 * Builds the scene around a chameleon that hides on a branch among showier things, and hands its
 * parts to the rule. The stripes hang inside the chameleon, so they move with it. The rule makes
 * them invisible on load, and a tap on the chameleon fades them in one by one while the clip takes
 * away the leaves in front.
 */
import butterfly from 'noto:butterfly';
import cloud from 'noto:cloud';
import parrot from 'noto:parrot';
import peacock from 'noto:peacock';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, node, picture, use } from '../../engine';
import { drawn, forest, line, oval, placed, row, shade } from '../../look';
import { sparkle } from '../../sound';
import { hidden, stripes } from './chameleon';
import { Level_603 } from './level';
import words from './words';

const GREEN = '#6fae4e';
/**
 * SVG applies a transform list from the right: the leaf is scaled and turned about its own origin,
 * near the start of its rib, and only then moved to (x, y). In another order the rotation would
 * swing it away from that point.
 */
const leafAt = (x: number, y: number, degrees: number, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${size})">${oval(46, 0, 48, 23, GREEN)}${line('M4 0H84', shade(GREEN), 4)}</g>`;

const branch = drawn(
  'branch',
  760,
  330,
  line('M0 238Q200 200 400 236T760 214', '#8a5f3a', 34),
  line('M0 232Q200 194 400 230T760 208', '#a87648', 22),
  row(9, (i) => leafAt(40 + i * 82, 222 + (i % 2) * 16, i % 2 ? 58 : -52, 1.15)),
  row(5, (i) => leafAt(96 + i * 140, 206, i % 2 ? -110 : -74, 1.3)),
);
const front = drawn(
  'front-leaves',
  420,
  160,
  leafAt(20, 76, -24, 1.3),
  leafAt(250, 96, 16, 1.2),
  leafAt(140, 92, 34, 1.05),
);

const PLACE = { x: 30, y: -360 };
/**
 * The rule walks through these children by index, so the order of the stripes is the order in
 * which the colours appear.
 */
const m1 = node(
  'colours',
  {},
  stripes.map((stripe, index) => picture(`colour${index}`, stripe)),
);
const chameleon = picture('chameleon', hidden(GREEN), { ...PLACE, width: 420, with: [button()] }, [m1]);

const BOW = ['#ff5117', '#ff8e00', '#f9d81e', '#97cc37', '#00c0e9', '#8177fa'];
const rainbow = drawn(
  'rainbow',
  280,
  170,
  BOW.map((colour, i) => {
    // Radii run 100, 89, 78 and so on down to 45. The step of 11 is one less than the line width
    // of 12, so neighbouring bands overlap and no gap shows.
    const radius = 100 - i * 11;
    // Each arc is centred on x 140, half of the width: the outermost runs from 40 to 240.
    return line(`M${140 - radius} 122A${radius} ${radius} 0 0 1 ${140 + radius} 122`, colour, 12);
  }).join(''),
  placed(cloud, 68, 126, 112) + placed(cloud, 212, 126, 112),
);
const proud = [
  picture('peacock', peacock, { x: -180, y: -60, width: 260 }),
  picture('parrot', parrot, { x: 205, y: -90, width: 190 }),
  picture('butterfly', butterfly, { x: -50, y: 170, width: 130 }),
  picture('rainbow', rainbow, { x: 205, y: 190, width: 220 }),
];
/**
 * The key must match the name of the front picture in the scene, 'leaves'. It is gone after 0.3
 * seconds.
 */
const shows = clip('shows', 0.3, { leaves: { opacity: { 0: 255, 0.3: 0 } } });

const background = forest({ horizon: -120 });

/**
 * The leaves come after the chameleon and so lie over it until the clip fades them. Their place is
 * derived from PLACE, which gives (50, -422), so both move together.
 */
export default level({
  words,
  scene: [
    background,
    ...proud,
    picture('branch', branch, { y: -400 }),
    chameleon,
    picture('leaves', front, { x: PLACE.x + 20, y: PLACE.y - 62 }),
  ],
  mark: { x: 0, y: -535 },
  base: { bgNode: [background, ...proud] },
  rules: [Level_603, { m1, kvorm_qev_star: sparkle }],
  clicks: { onChameleonBtn: chameleon },
  with: [use(ClipPlayer, { clips: [shows] })],
});
