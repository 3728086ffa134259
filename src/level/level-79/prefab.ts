/*
 * Builds a corridor with three doors, three women and a forgetful man whose phone shows his wife.
 * The looks in `wife` dress both the portrait on the phone and the second woman, so the clue and
 * the answer can't drift apart. Level_79 opens `iphoneNode` when `iphoneTouch` is tapped, and
 * shows `musicNode` once the right button is pressed. The phone is a help and no condition, since
 * Level_79 counts the evidence as given.
 */
import confused from 'noto:confused-face';
import sly from 'noto:face-with-hand-over-mouth';
import notes from 'noto:musical-notes';
import waiting from 'noto:neutral-face';
import heart from 'noto:red-heart';
import smiling from 'noto:smiling-face-with-smiling-eyes';
import gossiping from 'noto:zany-face';
import { answer, evidenceTip, typed } from '../../component/detective';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  box,
  colours,
  door,
  drawn,
  flattened,
  type Looks,
  man,
  PHONE_SCREEN,
  panel,
  phone,
  placed,
  room,
  woman,
} from '../../look';
import { ring } from '../../sound';
import { Level_79 } from './level';
import words from './words';

/**
 * Shared by doors, women and buttons, so the same index means the same column.
 */
const COLUMNS = [-240, 0, 240];
const WALL = -110;

const wife: Looks = {
  hair: 'bun',
  hairColour: '#c8622f',
  shirt: colours.mint,
  skirt: colours.mint,
  wears: ['glasses'],
};
/**
 * Each neighbour shares something with the wife: the first has her hair but wears pink and no
 * glasses, the third has her mint clothes and glasses but a dark bob. Only the second takes over
 * all of `wife`.
 */
const neighbours: Looks[] = [
  {
    face: sly,
    hair: 'bun',
    hairColour: '#c8622f',
    shirt: colours.pink,
    skirt: colours.pink,
    arms: 'crossed',
  },
  { ...wife, face: waiting, arms: 'hips' },
  {
    face: gossiping,
    hair: 'bob',
    hairColour: '#3d2a22',
    shirt: colours.mint,
    skirt: colours.mint,
    wears: ['glasses'],
  },
];
const women = neighbours.map((looks, index) =>
  woman(`woman${index + 1}`, looks, { x: COLUMNS[index], y: -70, scale: 0.95 }),
);
/**
 * With anchorY 0 the doors stand with their lower edge on WALL, which is also the horizon of the
 * room.
 */
const doors = [colours.red, colours.cool, colours.warm].map((colour, index) =>
  picture(`door${index + 1}`, door(colour, true, '#6d5566'), {
    x: COLUMNS[index],
    y: WALL,
    width: 205,
    anchorY: 0,
  }),
);

const him = man(
  'man',
  { face: confused, shirt: colours.navy, detail: 'tie', detailColour: colours.warm, arms: ['hang', 'chin'] },
  { x: -20, y: -335, scale: 1.05 },
);

/** Her picture, as it shines on his phone. */
const portrait = flattened(
  'portrait',
  280,
  300,
  woman('wife', { ...wife, face: smiling }, { y: -131, scale: 1.25 }),
);
const [across, up] = [PHONE_SCREEN.width, PHONE_SCREEN.height];
const call = drawn(
  'call',
  across,
  up,
  placed(portrait, across / 2, 210),
  box(0, 358, across, up - 358, colours.white),
  placed(heart, across / 2, 450, 130),
);
const shown = phone('#ffd9e4');
/**
 * Level_79 remembers this position on loading and lets the phone fly back to it, so x and y are
 * where it comes to rest. The screen picture shrinks by the same factor as the phone, 270 /
 * shown.height, and so keeps fitting its frame.
 */
const iphoneNode = picture('shown', shown, { x: 245, y: -345, height: 270, active: false }, [
  picture('call', call, { width: (across * 270) / shown.height, y: 2 }),
]);
const iphoneTouch = node('phone', { x: 44, y: -385, width: 96, height: 100 }, [
  picture('small', phone('#ffd9e4'), { height: 72, angle: -18 }),
]);
/**
 * Hidden until the right answer; it hangs near the second door, at x 0.
 */
const musicNode = picture('notes', panel(124, 124, colours.yellow, 62), { x: 92, y: 138, active: false }, [
  picture('tune', notes, { width: 84 }),
]);

/**
 * Number 2 is right because the second entry of `neighbours` is built from `wife`.
 */
const buttons = [1, 2, 3].map((number, index) =>
  answer(`btn${number}`, String(number), { x: COLUMNS[index], y: -554 }, number === 2),
);

export default level({
  words,
  scene: [
    room({ wall: '#dbe6c9', floor: '#a98a9c', pattern: 'panels', window: 'none', horizon: WALL }),
    ...doors,
    ...women,
    him,
    iphoneTouch,
    typed('late', words.late.zh, { x: -225, y: 250 }, { width: 270, height: 105, size: 32, tail: 'middle' }),
    typed(
      'forgets',
      words.forgets.zh,
      { x: 215, y: 250 },
      { width: 290, height: 105, size: 32, tail: 'middle', delayTime: 2 },
    ),
    ...buttons,
    iphoneNode,
    musicNode,
    evidenceTip,
  ],
  mark: { x: -235, y: -350 },
  rules: [
    Level_79,
    {
      touchNodeArr: [...doors, ...women, him],
      iphoneTouch,
      iphoneNode,
      musicNode,
      ringSound: ring,
      tipNode: evidenceTip,
    },
  ],
  clicks: { onBtnClick: buttons },
});
