/*
 * Draws two parents, three children and an answer button under each child. The father's curls and
 * the mother's mole are the evidence, laid out as spots over the pictures, and the children have
 * matching spots where they share a feature. Only the third child has both, so C is the right
 * answer. Level_75 gets the spots, the counter, the children and the closing clip.
 */
import beaming from 'noto:beaming-face-with-smiling-eyes';
import happy from 'noto:grinning-face-with-smiling-eyes';
import hoping from 'noto:slightly-smiling-face';
import loving from 'noto:smiling-face-with-smiling-eyes';
import winking from 'noto:winking-face';
import { answer, evidenceCount, evidenceTip, Level_75, spot, typed } from '../../component/detective';
import { level } from '../../component/level';
import { ClipPlayer, clip, type NodeData, node, picture, use } from '../../engine';
import { boy, circle, colours, drawn, girl, type Looks, man, room, woman } from '../../look';
import words from './words';

const CURLS = '#e0692f';
const BLACK = '#2f2a2c';

/** The mole, from the middle of a face. */
const MOLE = { x: 38, y: -14 };
/**
 * The mole that is seen. It is named apart from the spots that are tapped, which are called
 * "mole", "mole0" and "mole2".
 */
const molePicture = drawn('mole', 18, 18, circle(9, 9, 9, '#6b3a1e'), circle(7, 6, 2.5, '#a36a45'));
/** The middle of a face above the middle of a person. */
const [ADULT, CHILD] = [89, 62];
/**
 * Takes the height of the face, since adults and children differ: 89 - 14 = 75 for the mother, 62
 * - 14 = 48 for a child.
 */
const mole = (up: number) => picture('spot', molePicture, { x: MOLE.x, y: up + MOLE.y });

const curls = spot('curls', { x: 0, y: ADULT + 44, width: 190 }, 128);
/**
 * Uses the same sum as the mole picture, so the spot stays centred on it.
 */
const cheek = spot('mole', { x: MOLE.x, y: ADULT + MOLE.y }, 92);

const dad = man(
  'dad',
  { face: happy, hair: 'curly', hairColour: CURLS, shirt: colours.blue, arms: ['wave', 'reach'] },
  { x: -120, y: 90 },
  [curls],
);
const mum = woman(
  'mum',
  {
    face: loving,
    hair: 'long',
    hairColour: BLACK,
    shirt: colours.plum,
    skirt: colours.plum,
    arms: ['reach', 'wave'],
  },
  { x: 120, y: 90 },
  [mole(ADULT), cheek],
);

/**
 * Shared by the children and the buttons, which keeps each letter under its child.
 */
const COLUMNS = [-235, 0, 235];
const KIDS = -305;
/** The children have it from their parents: who sees it on them has found it, too. */
const curlsOf = [1, 2].map((kid) => spot(`curls${kid}`, { y: CHILD + 44, width: 150, height: 76 }, 100));
/**
 * Indexed by position and not by child: cheekOf[1] belongs to the third child, just as curlsOf[0]
 * belongs to the second.
 */
const cheekOf = [0, 2].map((kid) => spot(`mole${kid}`, { x: MOLE.x, y: CHILD + MOLE.y }, 64));
const kid = (index: number, looks: Looks, inherited: readonly NodeData[]) =>
  (index === 0 ? girl : boy)(`kid${index}`, looks, { x: COLUMNS[index], y: KIDS }, inherited);
/**
 * The first has the mole and the father's colour but no curls, the second has curls but no mole,
 * and the third has both. Changing a feature here means changing its spot and perhaps the right
 * button.
 */
const kids = [
  kid(0, { face: beaming, hair: 'pigtails', hairColour: CURLS, arms: 'up' }, [mole(CHILD), cheekOf[0]]),
  kid(1, { face: winking, hair: 'curly', hairColour: CURLS, shirt: colours.mint, arms: ['hips', 'wave'] }, [
    curlsOf[0],
  ]),
  kid(2, { face: hoping, hair: 'curly', hairColour: CURLS, shirt: colours.yellow, arms: 'hang' }, [
    mole(CHILD),
    curlsOf[1],
    cheekOf[1],
  ]),
];

/**
 * The last argument marks the right one, index 2, which is C.
 */
const buttons = COLUMNS.map((x, index) =>
  answer(`btn${'ABC'[index]}`, 'ABC'[index], { x, y: -520 }, index === 2),
);

/** Home at last. */
const home = clip('home', 0.8, {
  kid2: {
    y: {
      0: KIDS,
      0.2: [KIDS + 50, 'quadOut'],
      0.4: [KIDS, 'quadIn'],
      0.6: [KIDS + 36, 'quadOut'],
      0.8: [KIDS, 'quadIn'],
    },
  },
  'kid2/face': { frame: { 0: beaming } },
});
/**
 * The clip finds "kid2" among the children of this node. It sets the height outright, from KIDS
 * and back, so the family has to stay at the origin.
 */
const ending = node('family', { with: [use(ClipPlayer, { clips: [home] })] }, kids);

/**
 * Two pieces of evidence, as many as there are in touchNodeArr below.
 */
const { count, amountLabel } = evidenceCount(2, { y: 290 });

/**
 * The lists in "alike" follow the order of touchNodeArr: curls first, then moles.
 */
export default level({
  words,
  scene: [
    room({
      wall: '#fde8b0',
      floor: '#c98f6a',
      pattern: 'stripes',
      window: 'none',
      horizon: -40,
      rug: '#79b8a4',
    }),
    dad,
    mum,
    ending,
    typed('mummy', words.mum.zh, { x: -250, y: -110 }, { width: 180, height: 76, size: 32, tail: 'middle' }),
    typed(
      'daddy',
      words.dad.zh,
      { x: 0, y: -110 },
      { width: 180, height: 76, size: 32, tail: 'middle', delayTime: 1.4 },
    ),
    ...buttons,
    count,
    evidenceTip,
  ],
  mark: { x: 225, y: -75 },
  rules: [
    Level_75,
    {
      touchNodeArr: [curls, cheek],
      alike: [curlsOf, cheekOf],
      amountLabel,
      tipNode: evidenceTip,
      ending: ending.get(ClipPlayer),
      suspects: kids,
    },
  ],
  clicks: { onBtnClick: buttons },
});
