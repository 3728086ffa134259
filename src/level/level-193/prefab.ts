/*
 * Sets up a beach where a woman in white is tied to a paint bomb, and hands the nodes to
 * Level_193. Paint exists twice, as stains on her and as a burst in the sky, both inactive; the
 * rule activates the first on failure and the second on success. Several values here must agree
 * with constants of the rule, such as the time and the layers.
 */
import afraid from 'noto:anxious-face-with-sweat';
import balloon from 'noto:balloon';
import candlePicture from 'noto:candle';
import crabPicture from 'noto:crab';
import spadePicture from 'noto:shovel';
import relieved from 'noto:smiling-face-with-smiling-eyes';
import { breath } from '../../component/breath';
import { level } from '../../component/level';
import { clip, Figure, Label, label, node, picture, use } from '../../engine';
import { beach, colours, partOf, woman } from '../../look';
import { scissors, whoosh } from '../../sound';
import { Level_193 } from './level';
import { cutRope, paintBomb, sandTower, snip, spots, wholeRope } from './pictures';
import words from './words';

/**
 * The tower is placed from this point and moves along with it. The rule throws the bomb beyond 300
 * to any side, so from here 120 to the right is the shortest way out.
 */
const BOMB = { x: 180, y: -34 };
/**
 * Shared with the snip, so that it flashes at the middle of the rope.
 */
const ROPE = { x: 18, y: -76 };

const stains = picture(
  'stains',
  spots('stains', 190, 260, [
    [60, 50, 70],
    [130, 90, 86],
    [70, 140, 80],
    [128, 190, 66],
    [50, 214, 54],
  ]),
  { y: -46, width: 150, active: false },
);
/**
 * The stains are her child, so they shake with her and stay on the dress.
 */
const her = woman(
  'her',
  {
    face: afraid,
    arms: ['up', 'reach'],
    shirt: '#ffffff',
    skirt: '#ffffff',
    detail: 'heart',
    detailColour: colours.pink,
    hat: 'flower',
  },
  { x: -212, y: -82, scale: 1.3 },
  [stains],
);

/**
 * Has to equal TIME in the rule, which writes the label for the first time only after a second.
 */
const lblTime = label('time', '30', {
  x: -2,
  y: -43,
  size: 50,
  color: '#ff7a6b',
  style: { plain: true, bold: true },
});
/** It hangs on a balloon: wherever one lets it go, there it stays. */
const bomb = picture('bomb', paintBomb, { ...BOMB, width: 170 }, [
  picture('balloon', balloon, { x: -6, y: 146, width: 150 }),
  lblTime,
]);
const rope = picture('rope', wholeRope, { ...ROPE, width: 210 });

/**
 * Hidden by opacity and not by active, because the rule shows it by setting the opacity to 255 and
 * fading it out.
 */
const cutEff = picture('snip', snip, { ...ROPE, opacity: 0 });

/**
 * The zIndex of 1 is the rule's layer for tools at rest. Only the crab is made here and breathes;
 * candle and spade keep still.
 */
const tool = (name: string, frame: typeof crabPicture, x: number, width: number, seconds: number) =>
  picture(name, frame, { x, y: -470, width, zIndex: 1, with: [breath(seconds, 0.05)] });
/**
 * The order matters: the rule cuts with the first and fails with the others.
 */
const items = [
  tool('crab', crabPicture, 226, 168, 0.9),
  picture('candle', candlePicture, { x: -224, y: -464, width: 160, zIndex: 1 }),
  picture('spade', spadePicture, { x: 0, y: -464, width: 160, zIndex: 1 }),
];

/** The sky, after the bomb. */
const burst = spots('burst', 700, 330, [
  [90, 120, 150],
  [246, 70, 120],
  [380, 170, 170],
  [540, 80, 140],
  [632, 214, 150],
  [190, 230, 110],
  [486, 270, 96],
]);
/**
 * Nothing shows for the first 0.3 seconds, as long as the bomb takes to fly off and fade. Then the
 * paint grows to 1.08 and settles at 1. For a bomb thrown down, the rule lowers this whole node to
 * the sand.
 */
const sky = node(
  'sky',
  {
    active: false,
    with: [
      use(Figure, {
        clips: [
          clip('burst', 0.7, {
            colours: {
              scale: { 0: 0, 0.3: 0, 0.6: [1.08, 'backOut'], 0.7: 1 },
              opacity: { 0: 0, 0.3: 0, 0.32: 255 },
            },
          }),
        ],
      }),
    ],
  },
  [picture('colours', burst, { y: 150 })],
);

/**
 * The sky comes before her, so the burst stays behind her. The rule's field colours gets that sky
 * node and not the palette of the same name.
 */
export default level({
  words,
  scene: [
    beach({ horizon: 60, palm: false }),
    picture('tower', sandTower, { x: BOMB.x, y: BOMB.y - 188 }),
    sky,
    her,
    rope,
    cutEff,
    bomb,
    ...items,
  ],
  mark: { x: 130, y: -60 },
  rules: [
    Level_193,
    {
      items,
      face: partOf(her),
      faceFrameArr: [afraid, relieved],
      role: her,
      lblTime: lblTime.get(Label),
      cutSound: scissors,
      throwSound: whoosh,
      ropeNode: rope,
      cutEff,
      ropeFrame: [wholeRope, cutRope],
      boomNode: bomb,
      stains,
      colours: sky,
    },
  ],
});
