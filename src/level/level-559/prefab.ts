/*
 * Sets up the garden with two versions of each dog, the gate and an unseen node that marks the way
 * through. The barking dogs face each other across the gate, while the calm ones stand at the same
 * spots and look away. All of them are in the scene from the start; the rules hide the calm pair
 * while loading and swap the pairs when the gate is moved off the way.
 */
import notePicture from 'noto:musical-note';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { colours, kennel, meadow, says } from '../../look';
import { bark } from '../../sound';
import { Level_559 } from './level';
import { barking, coats, gate, hedges, shy } from './pictures';
import words from './words';

const GROUND = -190;
const [LEFT, RIGHT] = [-222, 222];
const WIDTH = 280;

const m1 = node('left', { x: LEFT, y: GROUND, width: 240, height: 260 }, [
  picture('dog', barking('brown', coats.brown), { width: WIDTH }),
  says('woof', words.woof.zh, { x: -20, y: 210 }, { width: 210, height: 90, tail: 'right' }),
]);
/**
 * The dogs are drawn facing right, so the one on the right is mirrored to bark at the gate. The
 * bubble is a sibling of the picture and isn't mirrored with it.
 */
const m3 = node('right', { x: RIGHT, y: GROUND, width: 240, height: 260 }, [
  picture('dog', barking('grey', coats.grey), { width: WIDTH, scaleX: -1 }),
  says('wow', words.wow.zh, { x: 20, y: 210 }, { width: 210, height: 90, tail: 'left' }),
]);
// Each has turned away, and looks as if nothing had been.
const m2 = node('calm-left', { x: LEFT, y: GROUND }, [
  picture('dog', shy('shy-brown', coats.brown), { width: WIDTH, scaleX: -1 }),
  picture('note', notePicture, { x: -96, y: 176, width: 60 }),
]);
/**
 * Not mirrored, so it faces right, away from the other dog. The brown one is mirrored for the same
 * reason.
 */
const m4 = node('calm-right', { x: RIGHT, y: GROUND }, [
  picture('dog', shy('shy-grey', coats.grey), { width: WIDTH }),
]);

const m5 = picture('gate', gate, { y: GROUND + 6 });
/**
 * Has no picture and serves as a measure only: as long as the box of the gate contains it, the way
 * counts as shut. A larger one would make the level easier to solve.
 */
const m6 = node('way', { y: GROUND, width: 70, height: 150 });

/**
 * The order is the depth: the gate lies over the dogs, and the near hedge over the gate.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 120, sky: '#d9e8ff', grass: '#a5d67c', trees: 'none', sun: 'right' }),
    picture('kennel', kennel(colours.red), { x: -262, y: 110, width: 180 }),
    picture('kennel', kennel(colours.cool), { x: 262, y: 110, width: 180 }),
    picture('far', hedges.far, { y: 70 }),
    m2,
    m4,
    m6,
    m1,
    m3,
    m5,
    picture('near', hedges.near, { y: -345, anchorY: 1 }),
  ],
  mark: { x: 0, y: GROUND },
  rules: [Level_559, { m1, m2, m3, m4, m5, m6, dogWang: bark }],
});
