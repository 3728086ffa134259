/*
 * Builds a girl with chocolate on her face and the photo that is taken once it is gone. The smears
 * lie over her face under an inverted mask, so that rubbing takes them away. Level_715 then hides
 * her and shows the photo, in which the dog has the chocolate.
 */
import beaming from 'noto:beaming-face-with-smiling-eyes';
import camera from 'noto:camera-with-flash';
import chocolate from 'noto:chocolate-bar';
import dog from 'noto:dog-face';
import licking from 'noto:face-savoring-food';
import { level } from '../../component/level';
import { Mask, node, picture, use } from '../../engine';
import { box, circle, colours, drawn, girl, line, oval, room, row, tint } from '../../look';
import { camera as shutter } from '../../sound';
import { Level_715 } from './level';
import words from './words';

/**
 * The face, the smears and the spots are placed from here and move along with her. The smears keep
 * their size, though, if her scale changes.
 */
const HER = { x: 0, y: -140, scale: 2.1 };
/** The middle of her face. */
const FACE = { x: 0, y: HER.y + 62 * HER.scale };
const SIDE = 290;
const BROWN = '#6b3f26';
/**
 * Middle and half sizes of each smear, in a square of 290 where y goes down. The first is the wide
 * one, below the middle.
 */
const SMEARS = [
  [145, 206, 96, 44],
  [64, 168, 44, 36],
  [226, 172, 42, 40],
  [104, 62, 52, 26],
  [198, 66, 30, 20],
  [150, 134, 26, 18],
] as const;
const smeared = drawn(
  'smeared',
  SIDE,
  SIDE,
  row(SMEARS.length, (i) => {
    // The second oval is a paler gleam, up and to the left: for the first smear its middle is at
    // about 116, 191.
    const [x, y, across, up] = SMEARS[i];
    return (
      oval(x, y, across, up, BROWN) +
      oval(x - across * 0.3, y - up * 0.35, across * 0.4, up * 0.22, '#8f5d3c')
    );
  }),
  line('M70 196V236M214 200V246M128 236V266M100 82V104', BROWN, 17),
);
const looks = { hair: 'bob', shirt: colours.yellow, skirt: colours.yellow, detail: 'collar' } as const;
const m3 = girl('before', { ...looks, face: licking, arms: 'hang' }, HER);
/** Reaches a little beyond her face, for a finger that begins beside it. */
const m1 = node('chocolate', { ...FACE, width: SIDE + 100, height: SIDE + 100 }, [
  node('covered', { with: [use(Mask, { kind: 'drawn', inverted: true })] }, [picture('smeared', smeared)]),
]);
/**
 * Measured from the middle of her face, with y going up. The smear at 104, 62 is 41 left of 145
 * and 83 above it, hence about -42, 84. The wide one has three spots, the others one each, so a
 * moved smear needs its spots moved too.
 */
const spots = [
  [0, -60],
  [-60, -62],
  [60, -62],
  [-82, -22],
  [82, -26],
  [-42, 84],
  [54, 80],
  [4, 10],
].map(([x, y]) => node('spot', { x: FACE.x + x, y: FACE.y + y }));
const m1node = node('spots', {}, spots);

/** The photo, a little askew. Somebody else has the chocolate now. */
const paper = drawn(
  'photo',
  560,
  720,
  box(6, 12, 550, 704, 'rgba(0,0,0,.16)', 10),
  box(0, 0, 550, 704, '#ffffff', 10),
  box(30, 30, 490, 550, '#bfe3ee'),
  circle(420, 130, 46, colours.yellow),
);
const dirt = drawn(
  'dirt',
  100,
  60,
  oval(50, 30, 46, 20, BROWN) + oval(22, 18, 12, 9, BROWN) + oval(82, 16, 10, 8, BROWN),
);
/**
 * She has to stay the first child, as Level_715 shakes children[0]. The paper comes after her, so
 * zIndex lifts her and the dog above it.
 */
const m5 = node('photo', { y: -60, angle: -3 }, [
  girl(
    'posing',
    { ...looks, face: beaming, arms: ['wave', 'hips'] },
    { x: -60, y: 0, scale: 1.55, zIndex: 1 },
  ),
  picture('paper', paper),
  node('dog', { x: 150, y: -130, zIndex: 2 }, [
    picture('face', dog, { width: 190 }),
    picture('dirt', dirt, { y: -54, width: 90 }),
  ]),
]);

const cameraBeside = picture('camera', camera, { x: -270, y: -450, width: 150 });
const bar = picture('bar', chocolate, { x: 270, y: -440, width: 120 });

const ground = room({
  wall: tint(colours.plum, 0.7),
  pattern: 'stripes',
  floor: '#a98fa8',
  window: 'none',
  horizon: -330,
});

/**
 * The photo comes last and so covers the rest when it appears. The field sister_laugh gets the
 * sound of the camera here.
 */
export default level({
  words,
  scene: [ground, cameraBeside, m3, m1, m1node, bar, m5],
  base: { bgNode: [ground, cameraBeside, bar] },
  mark: { x: 0, y: -490 },
  rules: [Level_715, { m1, m1node, m3, m5, sister_laugh: shutter }],
});
