/*
 * Shows granny knitting and a bored cat with its paw up over a thread that leads nowhere, and lets
 * the player draw the ball of yarn. The cat is built twice, with a bored and a merry face, and the
 * finished ball belongs to the second state. Where the player may draw and where the ball ends up
 * are two different points.
 */
import catFace from 'noto:cat-face';
import merry from 'noto:grinning-cat-with-smiling-eyes';
import yarnPicture from 'noto:yarn';
import { drawable } from '../../component/draw-answer';
import { level } from '../../component/level';
import { clip, node, type Picture, picture, playing } from '../../engine';
import { colours, granny, room, sofa } from '../../look';
import { meow } from '../../sound';
import { cat, knitting, thread } from './cat';
import words from './words';

/** The thread ends here, under the paw. */
const BALL = { x: 235, y: -420 };
/** A ball may be drawn anywhere from above the raised paw to below the thread's end: this is halfway. */
const PLAY = { x: 210, y: -350 };

/**
 * Both cats share this position and the place of the head, so the change shows in the face alone.
 */
const player = (name: string, face: Picture) =>
  node(name, { x: 0, y: -325 }, [picture('cat', cat), picture('head', face, { x: -34, y: 140, width: 220 })]);

/** It won't lie still. */
const rolling = clip(
  'rolling',
  1.2,
  {
    yarn: {
      x: { 0: -10, 0.6: [14, 'sineInOut'], 1.2: [-10, 'sineInOut'] },
      angle: { 0: 12, 0.6: [-16, 'sineInOut'], 1.2: [12, 'sineInOut'] },
    },
  },
  0,
);
/**
 * The outer node holds the place and the clip moves the picture inside it, so the swing from -10
 * to 14 is measured from BALL.
 */
const yarn = node('ball', { ...BALL, with: [playing(rolling)] }, [
  picture('yarn', yarnPicture, { width: 190 }),
]);

/**
 * Four places, 80 to each side of PLAY, outline a ball. A drawn one needn't be centred there: the
 * circle in answer.ts lies 25 further right and 70 lower.
 */
const { scene, rules } = drawable({
  before: [player('bored', catFace)],
  after: [player('happy', merry), yarn],
  places: [
    { x: PLAY.x - 80, y: PLAY.y },
    { x: PLAY.x, y: PLAY.y + 80 },
    { x: PLAY.x + 80, y: PLAY.y },
    { x: PLAY.x, y: PLAY.y - 80 },
  ],
  reach: 56,
  isLoose: true,
  mostOff: 170,
  pencil: { x: -225, y: -455 },
  moment: { place: BALL, sound: meow },
});

export default level({
  words,
  scene: [
    room({
      wall: '#cfe3c0',
      floor: '#c98d5e',
      window: 'right',
      curtains: colours.warm,
      horizon: -215,
      rug: '#5fa3a0',
    }),
    picture('armchair', sofa(colours.blue, 330), { x: -195, y: -140, height: 250 }),
    granny('granny', { arms: 'hold', legs: 'sit' }, { x: -195, y: -40, scale: 1.25 }),
    picture('knitting', knitting, { x: -195, y: -108, width: 150 }),
    picture('thread', thread, { x: -20, y: -285, width: 470 }),
    ...scene,
  ],
  rules,
  mark: { x: 235, y: 0 },
});
