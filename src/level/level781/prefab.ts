/*
 * Sets up a hot dog cart where the player fills an empty roll with one stroke. The roll and the
 * dachshund each have a picture for before and after, put at the same place so that they change
 * without moving.
 */
import sweating from 'noto:grinning-face-with-sweat';
import { drawable } from '../../component/draw-answer';
import { level } from '../../component/level';
import { type Picture, picture } from '../../engine';
import { chef, colours, street } from '../../look';
import { sizzle } from '../../sound';
import { awning, cart, dachshunds, rolls } from './stand';
import words from './words';

const ROLL = { x: 0, y: -120 };
const DOG = { x: 75, y: -480, width: 440 };

const seller = (name: string, face: Picture) =>
  chef(name, { face, arms: 'hips', detailColour: colours.red }, { x: 0, y: -48, scale: 1.35 });

/**
 * Three places lie along the roll, at x -130, 0 and 130 and y -120. The dog is far below: even the
 * top of a loop round it, at y -400, is 280 away.
 */
const { scene, rules } = drawable({
  before: [picture('empty', rolls.empty, ROLL), picture('worried', dachshunds.worried, DOG)],
  after: [picture('filled', rolls.filled, ROLL), picture('relieved', dachshunds.relieved, DOG)],
  places: [-130, 0, 130].map((x) => ({ x, y: ROLL.y })),
  reach: 62,
  pencil: { x: -195, y: -450 },
  moment: { place: ROLL, sound: sizzle },
});

export default level({
  words,
  scene: [
    street({ horizon: -260, storeys: 1, sky: '#d5f0e4', road: false }),
    seller('seller', sweating),
    picture('awning', awning, { y: 30 }),
    picture('cart', cart, { y: -320 }),
    ...scene,
  ],
  rules,
  mark: { x: 215, y: -300 },
});
