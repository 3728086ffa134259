/*
 * Builds a gallery where three flawed portraits can be leafed through and judged, while a visitor
 * walks off with the flawless one in a parcel. The same function draws all four, so they differ
 * just in what is added. Buttons lead to the rules by name, and tapping the visitor or his parcel
 * wins. The closing clip then unwraps the parcel and finds its nodes by their names.
 */
import duck from 'noto:duck';
import surprised from 'noto:flushed-face';
import whistling from 'noto:kissing-face';
import mobile from 'noto:mobile-phone';
import sunglasses from 'noto:sunglasses';
import { level } from '../../component/level';
import { button, clip, Label, label, node, picture, Sprite } from '../../engine';
import {
  at,
  backIcon,
  box,
  buttonOf,
  card,
  colours,
  disc,
  drawn,
  framedPicture,
  hall,
  line,
  man,
  nextIcon,
  oval,
  pill,
  placed,
  shade,
  shape,
} from '../../look';
import { Level_371 } from './level';
import words from './words';

/** Lady Duck, with whatever a forger didn't think about. */
const portrait = (...extras: string[]) =>
  framedPicture(
    drawn(
      'portrait',
      290,
      310,
      box(0, 0, 290, 310, '#41594d'),
      oval(145, 150, 140, 120, '#56725f'),
      shape('M0 250Q145 214 290 250V310H0Z', '#6b4a33'),
      placed(duck, 158, 166, 232),
      line('M86 148q16 14 34 4', colours.white, 8),
      ...extras,
    ),
    '#e2b34a',
    26,
  );

/**
 * The order has to fit the names given to the rules below, since one index picks both picture and
 * name.
 */
const fakes = [
  portrait(
    line('M128 90V50Q128 44 120 46', colours.red, 11),
    oval(130, 92, 15, 19, colours.red),
    oval(130, 92, 7, 10, shade(colours.red)),
  ),
  portrait(placed(mobile, 46, 190, 74, -12)),
  portrait(placed(sunglasses, 88, 88, 92)),
];
/**
 * Stays out of `fakes`, so the arrows can't bring it up.
 */
const genuine = portrait();

/**
 * Shows the first fake, as the rules do when they load with index 0.
 */
const painting = picture('painting', fakes[0], { y: 105 });
const btnLeft = buttonOf(
  'left',
  disc(96, colours.warm),
  { icon: backIcon },
  { x: -270, y: 105, with: [button()] },
);
const btnRight = buttonOf(
  'right',
  disc(96, colours.warm),
  { icon: nextIcon },
  { x: 270, y: 105, with: [button()] },
);
const plate = label('plate', words.plate.zh, {
  y: -105,
  width: 320,
  height: 44,
  size: 32,
  color: colours.ink,
});

const index = label('index', words.first.zh, {
  x: 60,
  y: 4,
  width: 200,
  height: 56,
  size: 38,
  color: colours.ink,
});
/**
 * The index label is a child, so fading this card takes the whole sentence with it.
 */
const verdict = picture('verdict', card(400, 88, colours.paper, 24), { x: -100, y: -196 }, [
  label('genuine', words.genuine.zh, { x: -115, y: 4, width: 140, height: 56, size: 38, color: colours.go }),
  index,
]);
/**
 * Leads to benClick_ok, which answers any painting as wrong: there is no right moment to press it.
 */
const sure = buttonOf(
  'sure',
  pill(180, 88, colours.fresh),
  { text: words.sure.zh, size: 40 },
  { x: 215, y: -196, with: [button()] },
);

/** Brown paper round a frame, torn at one corner. */
const parcel = drawn(
  'parcel',
  genuine.width,
  genuine.height,
  genuine.svg,
  shape('M-6 -6H240L262 56L300 74L310 128L348 140V376H-6Z', '#c99a63'),
  line('M240 -6L262 56L300 74L310 128L348 140', '#e7c596', 8),
  line('M0 190H342M150 0V370', shade('#c99a63'), 9),
  at(150, 190, line('M0 0Q-44 -40 -34 -8T0 0Q44 -40 34 -8T0 0', shade('#c99a63'), 9)),
);
/**
 * The tilt of 6 is also the first angle in `unwraps`; change both, or the parcel jumps when the
 * clip starts.
 */
const wrapped = picture('parcel', parcel, { x: -96, y: -24, width: 150, angle: 6 });
const visitor = man(
  'visitor',
  { face: whistling, shirt: '#5b7aa6', trousers: '#44546e', hat: 'cap', hatColour: '#5b7aa6', arms: 'point' },
  { x: 30, scaleX: -1 },
);
/**
 * The node as a whole is the touch target, so its size decides how near a tap may fall. The parcel
 * comes after the visitor and is drawn in front of him.
 */
const leaving = node('leaving', { x: 190, y: -455, scale: 0.92, width: 330, height: 300 }, [
  visitor,
  wrapped,
]);

/**
 * Paths consist of node names, so renaming a node breaks its track. The parcel was drawn at the
 * size of the genuine portrait, which lets the frames swap at 0.1 without a change of proportions
 * while it grows to 1.35.
 */
const unwraps = clip('unwraps', 0.6, {
  'leaving/parcel': {
    frame: { 0: parcel, 0.1: genuine },
    scale: { 0: 1, 0.35: [1.35, 'backOut'] },
    angle: { 0: 6, 0.35: 0 },
  },
  'leaving/visitor/face': { frame: { 0: surprised } },
  // No fake is called genuine any more.
  verdict: { opacity: { 0: 255, 0.3: 0 } },
  sure: { opacity: { 0: 255, 0.3: 0 } },
});

/**
 * The keys under `clicks` are method names of the rules.
 */
export default level({
  words,
  scene: [
    hall({ horizon: -330, wall: '#dfc3c0', floor: '#b98f74' }),
    painting,
    picture('plate-ground', card(350, 60, '#f1dca0', 12), { y: -109 }),
    plate,
    btnLeft,
    btnRight,
    verdict,
    sure,
    leaving,
  ],
  mark: { x: -200, y: -430 },
  rules: [
    Level_371,
    {
      touchNode: leaving,
      btnRight,
      btnLeft,
      imgPic: painting.get(Sprite),
      lbPicIndex: index.get(Label),
      spriteFrameArr: fakes,
      names: [words.first.zh, words.second.zh, words.third.zh],
    },
  ],
  clicks: { benClick_left: btnLeft, benClick_right: btnRight, benClick_ok: sure },
  atTheWin: unwraps,
});
