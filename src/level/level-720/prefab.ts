/*
 * Draws a witch hovering between a lamp and a bundle of bristles, and a second picture in which
 * the stick joins them under her. The drawable helper gets both pictures, the places for the
 * stroke and the pencil, and returns the scene together with the nodes for the rules. Level_720
 * hides the whole picture at the start and fades it in over the first one once a stroke counts as
 * right.
 */
import blackCat from 'noto:black-cat';
import flushed from 'noto:flushed-face';
import glad from 'noto:grinning-face-with-smiling-eyes';
import lamp from 'noto:red-paper-lantern';
import { drawable } from '../../component/draw-answer';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { box, colours, drawn, line, night, shade, shape, woman } from '../../look';
import { magic } from '../../sound';
import { Level_720 } from './level';
import words from './words';

/** The height of the broomstick, and its ends. */
const STICK = -120;
const [HANDLE, BRISTLES] = [-200, 180];

/**
 * At x 264 and 190 wide they begin at x 169, while the stick ends at 222, so the two overlap by 53
 * and no gap shows.
 */
const bristles = drawn(
  'bristles',
  190,
  130,
  shape('M6 52Q60 14 182 6Q168 66 184 124Q60 116 6 78Z', shade('#e0a94e')),
  shape('M6 52Q60 14 176 8Q160 62 176 114Q60 108 6 74Z', '#e0a94e'),
  line('M40 54Q100 40 156 34M40 65H158M40 76Q100 90 156 94', shade('#e0a94e'), 5),
  box(22, 38, 18, 54, colours.red, 7),
);
const stick = drawn(
  'stick',
  460,
  26,
  box(0, 4, 460, 20, shade(colours.wood), 10),
  box(0, 2, 460, 16, colours.wood, 8),
);

const witch = (name: string, face: typeof flushed) =>
  woman(
    name,
    {
      face,
      shadow: false,
      hat: 'wizard',
      hatColour: colours.purple,
      legs: 'sit',
      arms: 'hang',
      shirt: colours.plum,
      skirt: colours.plum,
      hairColour: '#d9763f',
    },
    { x: -6, y: 0, scale: 1.25 },
  );
/**
 * Called once for each picture, so that both get nodes of their own at the same places and nothing
 * seems to move in the cross-fade.
 */
const around = () => [
  picture('bristles', bristles, { x: BRISTLES + 84, y: STICK, width: 190 }),
  picture('lamp', lamp, { x: HANDLE - 10, y: STICK - 62, width: 110 }),
];

const { scene, rules } = drawable({
  before: [witch('witch', flushed), ...around()],
  after: [
    picture('stick', stick, { x: -8, y: STICK }),
    witch('rider', glad),
    ...around(),
    picture('cat', blackCat, { x: 160, y: STICK + 64, width: 120, scaleX: -1 }),
  ],
  places: [
    // From under her is enough, whether or not it reaches the lamp.
    { x: -20, y: STICK },
    { x: BRISTLES - 10, y: STICK },
  ],
  reach: 80,
  pencil: { x: 0, y: -420 },
});
/**
 * These must be the very nodes that stand in the scene, since Level_720 changes their opacity and
 * switches the pencil off.
 */
const { pic1, pic2, tip } = rules[1];

export default level({
  words,
  scene: [night({ horizon: -400 }), ...scene],
  mark: { x: 0, y: -390 },
  rules: [Level_720, { pic1, pic2, tip, shanAudio: magic }],
});
