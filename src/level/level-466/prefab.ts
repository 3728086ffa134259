/*
 * Lays out the dinner and hands the rules the nodes they work on: the cover and its place, the
 * fire beneath, and two pictures of the same guest. The scene is painted in list order, so the
 * table hides the diners' laps and the cover, coming last, hides the fire.
 */
import bat from 'noto:bat';
import content from 'noto:relieved-face';
import smirking from 'noto:smirking-face';
import tomato from 'noto:tomato';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { node, picture, use } from '../../engine';
import { asleep, colours, girl, grandpa, man } from '../../look';
import { Level_466 } from './level';
import { castle, fangs, pot as potPicture, roast, TABLE, table } from './pictures';
import words from './words';

/** They sit behind the table. */
const SEAT = TABLE + 138;
const SIZE = 1.2;

/** Red cape, black hair, something red in his hand: he is from the theatre next door. */
const actor = man(
  'actor',
  {
    face: smirking,
    shirt: '#2c2733',
    trousers: '#2c2733',
    detail: 'bow',
    detailColour: colours.red,
    cape: colours.red,
    hairColour: '#17141c',
    arms: ['hang', 'carry'],
    holds: tomato,
  },
  { x: -232, y: SEAT, scale: SIZE },
);
/** He sleeps by day and by night. */
const sleeper = grandpa(
  'sleeper',
  { face: asleep, wears: [], arms: 'crossed' },
  { x: 0, y: SEAT + 30, scale: SIZE },
);

const dress = { shirt: '#f7a9bd', skirt: '#f7a9bd' } as const;
/**
 * Both pictures of her stand here at the same scale, so she changes on the spot when the rules
 * switch one off and the other on.
 */
const HER = { x: 232, y: SEAT + 4, scale: SIZE };
/**
 * The deeds and the test look for her by the name 'guest', so a new name has to be changed there
 * too.
 */
const face0 = girl('guest', { ...dress, face: content, arms: 'heart' }, HER);
/**
 * They become children of the vampire, so they stay hidden with her and need no switching of their
 * own.
 */
const bats = [
  { x: -96, y: 92, width: 74 },
  { x: 84, y: 104, width: 60 },
].map((place, index) =>
  picture(`bat${index}`, bat, { ...place, with: [use(FloatEffect, { duration: 0.7, delayRand: 0.3 })] }),
);
/**
 * Starts inactive, and the rules put the winning tap on this node, not on the trembling guest
 * before her.
 */
const face1 = girl(
  'vampire',
  { ...dress, shirt: '#3a2540', skirt: '#3a2540', face: fangs, cape: colours.red, arms: ['wave', 'wave'] },
  { ...HER, active: false },
  bats,
);

const POT = { x: 0, y: TABLE + 58 };
/**
 * The anchor lies 0.36 up the 250 tall picture, so its middle is 0.14 * 250 = 35 higher, at TABLE
 * + 93. That is almost the middle of the fire, at TABLE + 92.
 */
const pot = picture('pot', potPicture, { ...POT, anchorY: 0.36 });
/**
 * Stays where the cover began, as the point from which the rules measure how far it was pulled.
 */
const potPos = node('potPlace', POT);
const fire = picture('garlic', roast, { x: 0, y: TABLE + 92, active: false });

export default level({
  words,
  scene: [
    castle(),
    sleeper,
    actor,
    face0,
    face1,
    picture('table', table, { y: TABLE - 115 }),
    potPos,
    fire,
    pot,
  ],
  mark: { x: 0, y: -430 },
  rules: [Level_466, { pot, potPos, face0, face1, fire }],
});
