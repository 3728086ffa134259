/*
 * Builds the quarrel of two women over one husband, with the proof in a handbag. A tap on the bag
 * calls licenseHandle, which hides the booklet, flies the licence to the middle and plays 'proved'
 * on all three people. The answer is then given with the options A and B below.
 */
import angry from 'noto:face-with-steam-from-nose';
import happy from 'noto:grinning-face-with-smiling-eyes';
import sweating from 'noto:grinning-face-with-sweat';
import handbag from 'noto:handbag';
import crying from 'noto:loudly-crying-face';
import heart from 'noto:red-heart';
import pouting from 'noto:smirking-face';
import { idle } from '../../component/breath';
import { choice, evidenceCount, evidenceTip, spoken } from '../../component/detective';
import { level } from '../../component/level';
import { button, clip, Figure, node, type Picture, picture, use } from '../../engine';
import {
  box,
  colours,
  drawn,
  flattened,
  type Looks,
  line,
  man,
  placed,
  room,
  shade,
  woman,
} from '../../look';
import { wrong } from '../../sound';
import { Level_70 } from './level';
import words from './words';

/**
 * Used for the husband in the room and again in the wedding picture, so that he is recognised.
 */
const his: Looks = { shirt: colours.steel, detail: 'tie', detailColour: colours.red, trousers: colours.navy };
/**
 * These looks are the evidence. The wedding picture reuses them, so the bride matches woman A in
 * hair and dress; changing them here changes both.
 */
const wife: Looks = { hair: 'bob', hairColour: '#e9b34c', shirt: colours.green, skirt: colours.green };
/**
 * Has to differ plainly from the wife, or the licence would prove nothing.
 */
const other: Looks = { hair: 'long', hairColour: '#3d2a22', shirt: colours.plum, skirt: colours.plum };

/**
 * Changes the face at once, then rocks the body to 6 and -6 degrees and back within half a second.
 * The paths need a child called 'person', which is why all three figures have one. The level plays
 * the clip by its name.
 */
const proved = (face: Picture) =>
  clip('proved', 0.5, {
    'person/face': { frame: { 0: face } },
    person: { angle: { 0: 0, 0.15: 6, 0.35: -6, 0.5: 0 } },
  });
/**
 * Gives a figure its idle movement and its own reaction to the proof. The result is a tuple that
 * goes straight into a node's 'with'.
 */
const moved = (face: Picture) => [use(Figure, { clips: [idle, proved(face)] })] as const;

/**
 * Angry until the licence is found, then happy, because she is the wife. Option A stands for her.
 */
const womanA = node('womanA', { x: -225, y: -140, with: moved(happy) }, [
  woman('person', { ...wife, face: angry, arms: ['hips', 'point'] }, { scale: 1.15 }),
]);
const womanB = node('womanB', { x: 225, y: -140, with: moved(crying) }, [
  woman('person', { ...other, face: pouting, arms: ['hips', 'hang'] }, { scale: 1.15 }),
]);
const husband = node('man', { x: 0, y: -285, with: moved(crying) }, [
  man('person', { ...his, face: sweating, arms: 'up' }, { scale: 1.05 }),
]);

/** The two on their great day. */
const couple = flattened(
  'couple',
  260,
  190,
  man('man', { ...his, face: happy }, { x: -52, y: -90 }),
  woman('woman', { ...wife, face: happy }, { x: 58, y: -98 }),
);
/**
 * The couple, 270 wide, would be about 197 high, but the frame has only 160, so the clip path
 * trims them to it. Its id must stay the same in both places.
 */
const licence = drawn(
  'licence',
  340,
  260,
  box(0, 8, 340, 252, shade(colours.red), 18),
  box(0, 0, 340, 252, colours.red, 18),
  box(16, 16, 308, 220, colours.paper, 8),
  box(32, 28, 276, 160, '#ffd9d2', 6),
  `<clipPath id="wedding"><rect x="32" y="28" width="276" height="160" rx="6"/></clipPath><g clip-path="url(#wedding)">${placed(couple, 170, 110, 270)}</g>`,
  line('M60 212H130M210 212H280', colours.grey, 7),
  placed(heart, 170, 210, 44),
);
/** So large it leaves the faces on both sides free. */
const licenseNode = picture('licence', licence, {
  x: 310,
  y: -360,
  width: 265,
  angle: 20,
  scale: 0.25,
  active: false,
});

const bookletPicture = drawn(
  'booklet',
  76,
  96,
  box(0, 4, 76, 92, shade(colours.red), 9),
  box(0, 0, 76, 92, colours.red, 9),
  placed(heart, 38, 34, 34),
  line('M20 62H56', colours.yellow, 5),
);
/**
 * Only this disappears when the licence is found; the handbag stays.
 */
const book = picture('book', bookletPicture, { x: 8, y: 46, angle: -14 });
/**
 * The booklet comes before the handbag, so the bag covers its lower end and the top peeks out. The
 * node has its own size, so a tap on either part counts. A second tap changes nothing, as the
 * level has left the Playing state.
 */
const booklet = node('booklet', { x: 305, y: -370, width: 130, height: 170, with: [button()] }, [
  book,
  picture('handbag', handbag, { y: -24, width: 130 }),
]);

/**
 * One piece of evidence to find. The count goes into the scene, and the level writes '1/1' into
 * its label.
 */
const { count, amountLabel } = evidenceCount(1, { y: 290 });
/**
 * Kept by name because isRight compares the chosen option with this very node.
 */
const optionANode = choice('A', 'A', { x: -200 });
/**
 * A and B stand 200 to the left and right, below the women they mean.
 */
const optionRootNode = node('options', { y: -525 }, [optionANode, choice('B', 'B', { x: 200 })]);
/**
 * One list for two uses: spread into the scene, and handed whole to the level.
 */
const dialogueNode = [
  spoken('hers', words.mine.zh, { x: -222, y: 195 }, { width: 280, tail: 'middle' }),
  spoken('no', words.ours.zh, { x: 222, y: 195 }, { width: 280, tail: 'middle' }),
];

/**
 * The suspects are the 'person' nodes inside the women, not the outer nodes that carry the clips.
 * The handbag has two handlers, one for the licence and one for the click sound.
 */
export default level({
  words,
  scene: [
    room({
      wall: '#f6dfe6',
      floor: '#b98a6c',
      pattern: 'dots',
      window: 'none',
      horizon: -230,
      rug: '#8fb7d9',
    }),
    womanA,
    womanB,
    husband,
    booklet,
    count,
    ...dialogueNode,
    optionRootNode,
    licenseNode,
    evidenceTip,
  ],
  mark: { x: 0, y: -518 },
  rules: [
    Level_70,
    {
      book,
      licenseNode,
      amountLabel,
      optionANode,
      optionRootNode,
      dialogueNode,
      suspects: [womanA, womanB].map(({ children }) => children[0]),
      tipNode: evidenceTip,
      tipSound: wrong,
      people: [womanA.get(Figure), womanB.get(Figure), husband.get(Figure)],
    },
  ],
  clicks: { licenseHandle: booklet, onClickSound: booklet },
});
