/*
 * Draws the portrait board, its three rows of options, the buttons and the finished photo, and
 * wires them to Level_206. The rows lie behind a masked window, so options slide in from beyond
 * its edge. Which option is right is decided by position alone: the lists here, the clues and
 * rightOptionIndex in the rules have to agree. The photo is drawn beforehand from the right
 * options and stays hidden until the last row is confirmed.
 */
import hand from 'noto:backhand-index-pointing-up';
import common from '../../component/common/words';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { button, Label, label, mask, node, type Picture, picture, use } from '../../engine';
import {
  box,
  buttonOf,
  circle,
  colours,
  disc,
  drawn,
  flattened,
  type Hair,
  line,
  man,
  note,
  office,
  oval,
  partOf,
  pill,
  placed,
  row,
  shade,
  shape,
} from '../../look';
import { camera } from '../../sound';
import { Level_206 } from './level';
import words from './words';

/** The portrait is drawn larger than life. */
const SIZE = 1.9;
/**
 * The board and the photo both place their rows here, so the features sit alike on the head in
 * both.
 */
const FACE = { x: 0, y: -30 };
const BOARD = { width: 380, height: 470 };

// ---- What a face is made of ------------------------------------------------------------------------------

const hairs: [Hair, string][] = [
  ['curly', '#4b2e20'],
  ['bun', '#f2b632'],
  ['short', '#f2b632'],
  ['short', '#4b2e20'],
];
/**
 * Takes the hair off a complete figure, so that it fits the head as it does there. The height of
 * the hair above the face is scaled along with its width: 30 units apart on the figure become 57
 * here. The picture is read from the first component of the hair node, so that one has to carry
 * the frame.
 */
const hairOption = ([hair, hairColour]: [Hair, string], index: number) => {
  const model = man('model', { hair, hairColour });
  const [found, face] = ['hair', 'face'].map((name) => partOf(model, name).node);
  const frame = found.components[0].values.frame as Picture;
  const up = (found.values.y ?? 0) - (face.values.y ?? 0);
  return picture(String(index), frame, { y: up * SIZE, width: frame.width * SIZE });
};

/**
 * The pupils stand 86 apart and the whites 92, so each eye looks 3 units inwards. The largest
 * radius in use, 36, reaches from x 18 to 182 and still fits the width of 200.
 */
const eyesPicture = (radius: number, isScarred: boolean): Picture =>
  drawn(
    'eyes',
    200,
    120,
    row(
      2,
      (i) =>
        circle(54 + i * 92, 64, radius, colours.white) +
        circle(57 + i * 86, 66, radius * 0.52, colours.ink) +
        circle(53 + i * 86, 62, radius * 0.17, colours.white),
    ),
    line('M28 24L76 20M124 20L172 24', colours.ink, 9),
    isScarred ? line('M180 34L158 104M158 52L182 60M152 74L178 84', '#c4473f', 7) : '',
  );
/**
 * Index 2 answers the clue: big and scarred. The others lack the size, the scar or both.
 */
const eyes = [eyesPicture(17, false), eyesPicture(36, false), eyesPicture(36, true), eyesPicture(17, true)];

/**
 * Nose and mouth share one picture, so a single choice settles both halves of the clue.
 */
const mouthPicture = (isWide: boolean, nostril: number): Picture =>
  drawn(
    'mouth',
    120,
    110,
    oval(44, 26, nostril, nostril * 1.2, '#8a4a1c'),
    oval(76, 26, nostril, nostril * 1.2, '#8a4a1c'),
    isWide
      ? shape('M8 62Q60 76 112 62Q104 106 60 106Q16 106 8 62Z', colours.ink) +
          shape('M16 67Q60 78 104 67L100 76Q60 86 20 76Z', colours.white)
      : oval(60, 80, 15, 11, colours.ink) + oval(60, 84, 9, 5, colours.red),
  );
/**
 * Index 0 is right, a small mouth under big nostrils. Sorting this list anew means changing
 * rightOptionIndex and the portrait too.
 */
const mouths = [
  mouthPicture(false, 12),
  mouthPicture(true, 12),
  mouthPicture(false, 4),
  mouthPicture(true, 4),
];

/** Their turn comes later. */
const waiting = (frames: Picture[]) =>
  frames.map((frame, index) => picture(String(index), frame, { active: false }));

const hairOptions = hairs.map(hairOption);
/**
 * The order of the rows is the order of the clues, and the rules also look up the step width and
 * the right option by it. The hair comes first and is the one row that starts active.
 */
const allNode = node('rows', FACE, [
  node('hairRootNode', {}, hairOptions),
  node('eyeRootNode', { y: -2 }, waiting(eyes)),
  node('mouthNode', { y: -76 }, waiting(mouths)),
]);

// ---- The board -------------------------------------------------------------------------------------------

const head = drawn(
  'head',
  420,
  430,
  shape('M70 430Q70 300 210 296Q350 300 350 430Z', shade(colours.steel)),
  row(3, (i) => box(88 - i * 8, 340 + i * 32, 244 + i * 16, 14, colours.white)),
  circle(210, 176, 128, shade(colours.skin)),
  circle(210, 170, 128, '#fddb3a'),
);
const headNode = picture('head', head, { y: FACE.y - 45 });
const sheet = drawn(
  'sheet',
  BOARD.width,
  BOARD.height,
  box(0, 0, BOARD.width, BOARD.height, colours.paper),
  row(7, (i) => line(`M0 ${40 + i * 66}H${BOARD.width}`, '#ead9b8', 4)),
);
const frameAround = drawn(
  'frame',
  BOARD.width + 44,
  BOARD.height + 52,
  box(0, 8, BOARD.width + 44, BOARD.height + 44, shade(colours.wood), 22),
  box(0, 0, BOARD.width + 44, BOARD.height + 44, colours.wood, 22),
);
/**
 * The mask hides the neighbours of the chosen option. The window ends 190 from its middle. A mouth
 * is 120 wide and its neighbour stands 250 away, so it begins at 190, right at the edge; a wider
 * mouth or a shorter step would show.
 */
const boardNode = node('board', { y: -90, width: frameAround.width, height: frameAround.height }, [
  picture('frame', frameAround, { y: -4 }),
  node('window', { ...BOARD, with: [mask()] }, [picture('sheet', sheet), headNode, allNode]),
]);

/**
 * Hair 2, eyes 2 and mouth 0 repeat rightOptionIndex by hand, and the heights -2 and -76 repeat
 * those of the rows. Change them together, or the photo shows another face than the one put
 * together.
 */
const portrait = flattened(
  'portrait',
  330,
  350,
  headNode,
  node('rows', FACE, [
    hairOptions[2],
    picture('eyes', eyes[2], { y: -2 }),
    picture('mouth', mouths[0], { y: -76 }),
  ]),
);
/**
 * The portrait spans y 37 to 387 inside the blue field. The white strip from 386 is drawn after it
 * and covers its lower edge.
 */
const photo = drawn(
  'photo',
  400,
  490,
  box(0, 8, 400, 482, 'rgba(0,0,0,.25)', 12),
  box(0, 0, 400, 482, colours.white, 12),
  box(28, 28, 344, 360, '#bfe0ee', 6),
  placed(portrait, 200, 212),
  box(28, 386, 344, 14, colours.white),
  line('M112 448Q130 410 146 440T180 440T214 438T290 432', colours.navy, 8),
);

// ---- Buttons ---------------------------------------------------------------------------------------------

const arrow = (side: number) =>
  drawn('arrow', 60, 60, line(side < 0 ? 'M38 12L18 30L38 48' : 'M22 12L42 30L22 48', colours.white, 12));
/**
 * A side of -1 gives x -300 and an arrow to the left, 1 the mirror image.
 */
const browse = (name: string, side: number) =>
  buttonOf(name, disc(92, colours.go), { icon: arrow(side) }, { x: side * 300, y: -90, with: [button()] });
const leftBtnNode = browse('left', -1);
const rightBtnNode = browse('right', 1);
const defineBtnNode = buttonOf(
  'confirm',
  pill(260, 96, colours.fresh),
  { text: common.confirm.zh, size: 46 },
  {
    y: -450,
    with: [button()],
  },
);
/**
 * Points at the right-hand button until one of the three buttons is first pressed; then the rules
 * stop it and hide it.
 */
const handNode = picture('hand', hand, {
  x: 312,
  y: -190,
  width: 84,
  with: [use(FloatEffect, { duration: 0.5 })],
});

const clue = label('clue', words.hair.zh, { x: -22, width: 510, height: 84, size: 38, color: colours.ink });
const bgNode = office({ horizon: -330 });
/**
 * Starts at scale 0 and grows to full size once the flash is over.
 */
const photoNode = picture('photo', photo, { y: -90, scale: 0 });
/**
 * White over the whole screen and unseen at first; the rules fade it in and out in 0.2 seconds
 * each.
 */
const lightNode = picture('light', drawn('light', 750, 2000, box(0, 0, 750, 2000, colours.white)), {
  opacity: 0,
});

export default level({
  words,
  scene: [
    bgNode,
    boardNode,
    picture('slip', note(610, 100, '#ffe58a', false), { y: 262 }, [clue]),
    leftBtnNode,
    rightBtnNode,
    defineBtnNode,
    handNode,
    photoNode,
    lightNode,
  ],
  mark: { x: 110, y: -330 },
  rules: [
    Level_206,
    {
      leftBtnNode,
      rightBtnNode,
      defineBtnNode,
      handNode,
      bgNode,
      allNode,
      clueLabel: clue.get(Label),
      photoNode,
      lightNode,
      takePhoto: camera,
    },
  ],
});
