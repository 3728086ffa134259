/*
 * Builds the guard's scene and hands its nodes to the level's rules. The rules pick his reactions
 * by clip name and his ticklish places by node name, so both must match what they look up.
 * Dragging the feather over a place plays a reaction and widens the gauge's filling. Once that is
 * full, the hidden laughing face is switched on and the win clip lifts the hat.
 */
import laughing from 'noto:face-with-tears-of-joy';
import feather from 'noto:feather';
import shaking from 'noto:grimacing-face';
import strict from 'noto:neutral-face';
import squinting from 'noto:persevering-face';
import holding from 'noto:zipper-mouth-face';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import {
  barFilling,
  barGround,
  box,
  colours,
  drawn,
  line,
  man,
  oval,
  row,
  shade,
  shape,
  street,
} from '../../look';
import { giggle, laugh } from '../../sound';
import { Level_407 } from './level';
import words from './words';

/**
 * The guard takes all three values, but the ticklish areas take only x and y, so their sizes are
 * not scaled by 1.25.
 */
const HIM = { x: 0, y: -150, scale: 1.25 };
/** His tall hat of fur. */
const fur = drawn(
  'fur-hat',
  170,
  200,
  shape('M10 190C-6 70 30 4 85 4S176 70 160 190Q85 160 10 190Z', '#2d2a33'),
  line('M40 60Q50 30 78 24', '#4b4756', 10),
  line('M20 184Q85 156 150 184', colours.yellow, 9),
);
/**
 * The doorway runs from x 86 to 314, which is 228 wide, so the arch's radius of 114 makes an exact
 * half circle. The stripes on the right mirror those on the left about x 200.
 */
const box1 = drawn(
  'sentry-box',
  400,
  620,
  shape('M10 130L200 6L390 130Z', shade(colours.blue)),
  box(30, 120, 340, 490, '#f6f2e8', 10),
  row(5, (i) =>
    shape(
      `M30 ${150 + i * 94}L86 ${130 + i * 94}V${176 + i * 94}L30 ${196 + i * 94}ZM370 ${150 + i * 94}L314 ${130 + i * 94}V${176 + i * 94}L370 ${196 + i * 94}Z`,
      colours.blue,
    ),
  ),
  shape('M86 610V274A114 114 0 0 1 314 274V610Z', '#3e4966'),
  oval(200, 604, 180, 14, 'rgba(0,0,0,.14)'),
);
/** Under his hat. */
const aixinNode = node('laughs', { active: false }, [picture('laughing', laughing, { y: 89, width: 152 })]);
/**
 * The laughing face stands before the fur hat in the list, so the hat is drawn over it. The win
 * clip reaches the hat as `guard/him/fur`, so these names are part of its path.
 */
const him = man(
  'him',
  {
    face: strict,
    arms: 'hang',
    shirt: colours.red,
    detail: 'buttons',
    detailColour: colours.yellow,
    trousers: colours.steel,
  },
  {},
  [aixinNode, picture('fur', fur, { y: 186, width: 164 })],
);
/**
 * The face changes at once and turns strict again 0.05 seconds before the end, at 0.45 for a clip
 * of 0.5. The rules ignore further strokes until the figure reports completion, so a clip's length
 * also limits how fast the gauge can fill.
 */
const tickled = (name: string, face: typeof strict, seconds: number, motion: object) =>
  clip(name, seconds, { 'him/face': { frame: { 0: face, [seconds - 0.05]: strict } }, ...motion });
/**
 * Without any tracks, nothing about him moves in this clip.
 */
const stands = clip('daiji', 2, {}, 0);
const roleNode = node(
  'guard',
  {
    ...HIM,
    with: [
      use(Figure, {
        clips: [
          stands,
          tickled('tou', squinting, 0.5, { him: { angle: { 0: 0, 0.12: 4, 0.25: -4, 0.38: 3, 0.5: 0 } } }),
          tickled('shangshen', holding, 0.5, { him: { x: { 0: 0, 0.12: 9, 0.25: -9, 0.38: 6, 0.5: 0 } } }),
          tickled('xiashen', shaking, 0.5, { him: { y: { 0: 0, 0.12: 14, 0.25: 0, 0.38: 10, 0.5: 0 } } }),
        ],
      }),
    ],
  },
  [him],
);
/**
 * The rules take the first child that the feather overlaps, so the order counts: touching "0" and
 * "1" at once is a hit on "0". These nodes lie beside the guard in the scene and not inside him,
 * so they stay put while he shakes.
 */
const areaNode = node('areas', { x: HIM.x, y: HIM.y }, [
  node('0', { y: 130, width: 170, height: 150 }),
  node('1', { x: -70, y: -10, width: 90, height: 130 }),
  node('2', { x: 70, y: -10, width: 90, height: 130 }),
  node('3', { x: -40, y: -150, width: 80, height: 130 }),
  node('4', { x: 40, y: -150, width: 80, height: 130 }),
]);
/**
 * It ends at the angle it starts from, -10, so the loop that the rules play while dragging has no
 * jump.
 */
const waves = clip(
  'animation',
  0.4,
  { feather: { angle: { 0: -10, 0.2: [14, 'sineInOut'], 0.4: [-10, 'sineInOut'] } } },
  0,
);
/**
 * It starts paused; the rules let it wave from the start of a drag until its end.
 */
const featherNode = node(
  'tickler',
  { x: 265, y: -440, width: 130, height: 150, with: [use(Figure, { clips: [waves], paused: true })] },
  [picture('feather', feather, { width: 150 })],
);
/** Drawn short, it is only ever stretched. */
const filling = { ...barFilling(60, 36, colours.yellow), borders: [22, 0, 22, 0] as const };
/**
 * Anchored at its left end and placed at -220, half of the gauge's 440, it grows to the right
 * only. The rules set its width as a share of the parent's, so 0.25 gives 110.
 */
const progressSprite = picture('filling', filling, {
  x: -220,
  width: 0,
  height: 36,
  anchorX: 0,
  sprite: { kind: 'sliced' },
});
const gauge = picture('gauge', barGround(440, 40), { y: 296 }, [progressSprite]);

/**
 * The feather comes last and so lies over everything else. The win clip starts the hat at y 186,
 * the height it is placed at, and a change to one without the other would make it jump.
 */
export default level({
  words,
  scene: [
    street({ horizon: -300, road: false, storeys: 2, houses: ['#d9dfe8', '#cfd9c6', '#e6dccb', '#d3d0e2'] }),
    picture('box', box1, { y: -90, width: 400 }),
    roleNode,
    areaNode,
    gauge,
    featherNode,
  ],
  mark: { x: -240, y: -440 },
  atTheWin: clip('hat', 0.4, {
    'guard/him/fur': { y: { 0: 186, 0.4: [212, 'backOut'] }, angle: { 0: 0, 0.4: -8 } },
  }),
  rules: [
    Level_407,
    {
      featherNode,
      areaNode,
      roleSkeleton: roleNode.get(Figure),
      progressSprite,
      aixinNode,
      jiaoshengSound: giggle,
      wakeSound: laugh,
    },
  ],
});
