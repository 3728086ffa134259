/*
 * Builds a line-up of two suspects, their answer buttons, and a phone behind a fern whose selfie
 * shows the culprit. Level_220 plays the phone's clip when phone or fern is touched, and the tip's
 * clip when someone is accused before that. Both clips sit on the nodes they move, hence their '.'
 * as target.
 */
import grinning from 'noto:grinning-face-with-big-eyes';
import moneyBag from 'noto:money-bag';
import pleading from 'noto:pleading-face';
import innocent from 'noto:smiling-face-with-smiling-eyes';
import { evidenceTip, typed } from '../../component/detective';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, node, picture, use } from '../../engine';
import {
  backdrop,
  box,
  card,
  colours,
  drawn,
  flattened,
  type Looks,
  line,
  man,
  PHONE_SCREEN,
  phone,
  placed,
  row,
  shade,
  shape,
} from '../../look';
import { whoosh } from '../../sound';
import { Level_220 } from './level';
import words from './words';

/**
 * Counted downwards from the top of a drawing 2000 high, unlike the scene's y: 1270 of wall and
 * 730 of floor fill it.
 */
const FLOOR = 1270;

/** Where suspects are measured. */
const station = backdrop(
  'station',
  box(0, 0, 750, 2000, '#c9d4e6'),
  row(9, (i) => line(`M0 ${FLOOR - 60 - i * 66}H750`, i % 2 ? '#b4c1d8' : '#97a8c6', i % 2 ? 4 : 7)),
  box(0, FLOOR - 24, 750, 24, '#7888a8'),
  box(0, FLOOR, 750, 730, '#8e86a3'),
  row(4, (i) => line(`M${90 + i * 190} ${FLOOR}L${-60 + i * 290} 2000`, '#837b98', 5)),
);

/**
 * Shared by the left suspect and the man in the selfie. This likeness is the evidence, so change
 * the looks here and not in one of the two.
 */
const shady: Looks = { shirt: colours.green, hair: 'spiky', hairColour: '#4b2e20', detail: 'stripes' };
const roleL = man('roleL', { ...shady, face: innocent, arms: 'heart' }, { x: -175, y: -75, scale: 1.3 });
const roleR = man(
  'roleR',
  {
    face: pleading,
    shirt: colours.plum,
    trousers: colours.steel,
    hair: 'bald',
    hairColour: '#3d2a22',
    arms: 'hold',
    wears: ['patch'],
  },
  { x: 175, y: -75, scale: 1.3 },
);

/** The picture that he should not have taken. */
const selfie = flattened(
  'selfie',
  PHONE_SCREEN.width,
  PHONE_SCREEN.height,
  man('man', { ...shady, face: grinning, arms: 'up' }, { x: -10, y: -110, scale: 1.25 }),
  picture('loot', moneyBag, { x: 60, y: -170, width: 170 }),
);
const shown = phone('#f8e2a0');
/**
 * Frame and selfie become one drawing, so they turn and grow as one when the phone is taken.
 */
const phonePicture = drawn('selfie-phone', 320, 600, placed(shown, 160, 300), placed(selfie, 160, 295));

/**
 * Both the resting place and the clip's first keys, so the phone doesn't jump when it is picked
 * up.
 */
const START = { x: 300, y: -330, angle: -24 };
const taken = clip('taken', 0.5, {
  '.': {
    x: { 0: START.x, 0.5: [0, 'quadOut'] },
    y: { 0: START.y, 0.3: [-120, 'quadOut'], 0.5: -250 },
    scale: { 0: 0.36, 0.5: [1, 'backOut'] },
    angle: { 0: START.angle, 0.5: 0 },
  },
});
/**
 * Rests behind the fern, which follows it in the scene. After 0.3, at the top of its arc and well
 * clear of the leaves, the rule raises its zIndex to 1.
 */
const phoneNode = picture('phone', phonePicture, {
  ...START,
  height: 310,
  scale: 0.36,
  with: [use(ClipPlayer, { clips: [taken] })],
});

/**
 * Seven leaves fan out from -66 to 66 degrees in steps of 22; the pot is drawn after them and
 * covers their feet.
 */
const fern = drawn(
  'fern',
  170,
  190,
  row(
    7,
    (i) =>
      `<g transform="translate(85 112) rotate(${-66 + i * 22})">${shape('M0 0Q-24 -50 0 -104Q24 -50 0 0Z', i % 2 ? '#5cb874' : '#479a60')}</g>`,
  ),
  shape('M44 104H126L114 186H56Z', shade(colours.go)),
  box(36, 96, 98, 26, colours.go, 8),
);

const pop = clip('pop', 1.2, { '.': { scale: { 0: 0, 0.3: [1, 'backOut'], 1: 1, 1.2: 0 } } });
/**
 * Starts at scale 0, and its clip ends there too, so it is out of sight between warnings. Its
 * zIndex of 2 keeps it above the phone, even when that is raised.
 */
const tips = node('tips', { y: 20, scale: 0, zIndex: 2, with: [use(ClipPlayer, { clips: [pop] })] }, [
  picture('card', card(470, 130, colours.yellow)),
  ...evidenceTip.children,
]);

/**
 * The card is white so that the rule can colour it, blue at rest and green while pressed; the
 * white letter needs that colour to be seen.
 */
const answerOf = (name: string, letter: string, x: number) =>
  picture(name, card(190, 96, colours.white, 48), { x, y: -490 }, [
    label('letter', letter, { y: 4, size: 50, color: colours.white }),
  ]);
const plant = picture('fern', fern, { x: 330, y: -350, width: 130 });
/**
 * Same order as the roles below: index 0 is button A and the left man, the one the rule accepts as
 * right.
 */
const btnAnswers = [answerOf('btnA', 'A', -175), answerOf('btnB', 'B', 175)];

export default level({
  words,
  scene: [
    station,
    roleL,
    roleR,
    typed('chance', words.chance.zh, { x: -180, y: 232 }, { tail: 'middle', height: 110 }),
    typed('good', words.good.zh, { x: 180, y: 232 }, { tail: 'middle', height: 110, delayTime: 2 }),
    ...btnAnswers,
    phoneNode,
    plant,
    tips,
  ],
  mark: { x: -225, y: -345 },
  rules: [Level_220, { phoneNode, plant, btnAnswers, roles: [roleL, roleR], tips, xiuSound: whoosh }],
});
