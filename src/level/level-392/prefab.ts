/*
 * Builds a scene with two bearded figures from one function, where a single flag decides whether a
 * beard is grown or tied on. The flag picks the beard picture, the tag on it and the tracks of the
 * clip 'dd'; apart from name and place the rest is alike. Two wide touch nodes stand over the
 * figures. The rules receive these nodes together with each figure's Figure, which holds the
 * clips.
 */
import caught from 'noto:flushed-face';
import label0 from 'noto:label';
import smiling from 'noto:slightly-smiling-face';
import hurt from 'noto:tired-face';
import sack from 'noto:wrapped-gift';
import { level } from '../../component/level';
import { clip, Figure, node, type PartMotion, picture, use } from '../../engine';
import { circle, colours, drawn, line, oval, person, row, says, shade, shape, snow } from '../../look';
import { Level_392 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [190, 190];
const WOOL = '#fbf9f4';
/** A beard hangs round the mouth; a false one has a string round the ears. */
const beard = (name: string, ...more: string[]) =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    ...more,
    shape('M24 34Q10 110 50 152Q95 206 140 152Q180 110 166 34Q140 62 95 58Q50 62 24 34Z', shade(WOOL)),
    shape('M24 28Q10 104 50 146Q95 198 140 146Q180 104 166 28Q140 56 95 52Q50 56 24 28Z', WOOL),
    row(4, (i) => line(`M${52 + i * 28} ${92 + (i % 2) * 10}q8 24 -2 44`, '#dcd8d0', 6)),
    oval(70, 46, 34, 16, WOOL) + oval(120, 46, 34, 16, WOOL),
  );
/** Between beard and moustache. */
const lips = drawn('lips', 48, 28, line('M7 8Q24 20 41 8', '#7a3b34', 7));
const grown = beard('beard');
/**
 * The string goes in as an extra, and beard paints extras before the wool, so the wool covers its
 * lower ends.
 */
const worn = beard('false-beard', line('M26 36L10 -2M164 36L180 -2', '#d9534f', 6));
const cap = drawn(
  'santa-cap',
  220,
  150,
  shape('M34 118C30 30 110 -6 190 56L204 92L176 84Q160 70 184 118Z', colours.red),
  shape('M150 40Q196 60 190 96L176 84Q160 70 150 40Z', shade(colours.red)),
  circle(194, 98, 22, WOOL),
  line('M34 118H184', WOOL, 34),
);

const SIZE = 1.35;
const FACE = 82;
/**
 * Clip keys such as 'santa/beard/lips' are paths through the names of the children below, so
 * renaming a child means renaming its tracks too. The beard rests at y 82 - 62 = 20, and the clips
 * start from that same value to avoid a jump.
 */
const santa = (name: string, x: number, isFalse: boolean) => {
  const hangs = { x: 0, y: FACE - 62, width: 150 };
  const idle = clip(
    'daiji',
    2.4,
    { santa: { scaleY: { 0: 1, 1.2: [1.02, 'sineInOut'], 2.4: [1, 'sineInOut'] } } },
    0,
  );
  // Both variants share the name 'dd', so a caller need not know which beard it pulls. The false
  // beard is drawn down from 20 to -38 and springs back while the body stays still. With the real
  // one the whole body jerks, and face and bubble return to normal at 0.85, just inside the 0.9
  // seconds of the clip.
  const tugged: Record<string, PartMotion> = isFalse
    ? {
        'santa/beard': {
          y: { 0: hangs.y, 0.2: [hangs.y - 58, 'quadOut'], 0.5: [hangs.y, 'backOut'] },
          angle: { 0: 0, 0.2: -9, 0.5: 0 },
        },
      }
    : {
        santa: { y: { 0: 0, 0.15: -14, 0.35: 10, 0.6: 0 } },
        'santa/face': { frame: { 0: hurt, 0.85: smiling } },
        ouch: { active: { 0: true, 0.85: false } },
      };
  // The lips go at time 0, since they are a child of the beard and would otherwise fall with it.
  // The beard drops to -160, bounces to -146 and comes to rest at -160.
  const falls = clip('diaoluo', 1, {
    'santa/beard': {
      y: { 0: hangs.y, 0.5: [-160, 'quadIn'], 0.7: [-146, 'quadOut'], 0.85: -160 },
      angle: { 0: 0, 0.6: 24 },
    },
    'santa/beard/lips': { active: { 0: false } },
    'santa/face': { frame: { 0: smiling, 0.3: caught } },
  });
  return node(
    name,
    { x, y: -90, scale: SIZE, with: [use(Figure, { clips: [idle, clip('dd', 0.9, tugged), falls] })] },
    [
      person(
        'santa',
        {
          build: 'old',
          face: smiling,
          arms: 'hips',
          shirt: colours.red,
          trousers: colours.red,
          detail: 'belt',
          detailColour: colours.steel,
          shoes: colours.steel,
        },
        {},
        [
          picture('cap', cap, { x: 18, y: FACE + 70, width: 180 }),
          picture('beard', isFalse ? worn : grown, hangs, [
            picture('lips', lips, { y: 13, width: 38 }),
            ...(isFalse ? [picture('tag', label0, { x: 52, y: -50, width: 50, angle: 30 })] : []),
          ]),
        ],
      ),
      says('ouch', words.ouch.zh, { x: 20, y: 230, active: false }, { width: 190, height: 84, tail: 'left' }),
    ],
  );
};
const left = santa('left', -175, false);
const right = santa('right', 175, true);
/** Wherever one takes hold of him, it is his beard that counts. */
const spot = (name: string, x: number) => node(name, { x, y: -70, width: 250, height: 500 });
/**
 * At 250 wide, the two spots cover -300 to -50 and 50 to 300, which leaves a gap of 100 so that
 * one touch can't mean both.
 */
const leftChest = spot('leftBeard', -175);
const rightChest = spot('rightBeard', 175);
const bgNode = snow({ horizon: -40 });

export default level({
  words,
  scene: [
    bgNode,
    picture('gift0', sack, { x: -20, y: -330, width: 120 }),
    left,
    right,
    leftChest,
    rightChest,
  ],
  mark: { x: 0, y: -470 },
  rules: [
    Level_392,
    { bgNode, leftChest, rightChest, leftGirlSp: left.get(Figure), rightGirlSp: right.get(Figure) },
  ],
});
