/*
 * Builds the couple, the speech bubble with its unfinished sentence, and the heart that fills the
 * gap. Level_7 sets the places of sentence and gap by language when it loads, then lets the heart
 * be dragged and its glow follow.
 */
import bouquet from 'noto:bouquet';
import heart from 'noto:red-heart';
import shy from 'noto:smiling-face-with-smiling-eyes';
import { level } from '../../component/level';
import { label, mask, node, picture } from '../../engine';
import { boy, bubble, colours, drawn, girl, meadow, oval, slot } from '../../look';
import { Level_7 } from './level';
import words from './words';

const BUBBLE = { x: -20, y: 226, width: 600, height: 200 };

/**
 * Has no x here, because the level sets it for the language. Its y of 254 is also the gap's.
 */
const sentence = label('sentence', words.sentence.zh, { y: 254, size: 84, color: colours.ink });
/** It takes a heart that only touches it. */
const containerNode = node('gap', { width: 210, height: 200 }, [picture('slot', slot(130, 120))]);

const glow = drawn('glow', 164, 140, oval(82, 70, 80, 68, '#ffc9d2'));
/**
 * Kept apart from the heart, so that the mask of the paper can cut it. The level copies the
 * heart's world position, as the two have different parents.
 */
const followHeartNode = picture('glow', glow);
/**
 * Cuts off the glow outside the bubble. With the heart still on the boy, at y -252, none of it
 * shows.
 */
const paper = node('paper', { x: BUBBLE.x, y: BUBBLE.y + 14, width: 590, height: 174, with: [mask()] }, [
  followHeartNode,
]);

const SPEAKER = { x: -170, y: -190 };
/**
 * Placed from SPEAKER, so it stays on his chest if he is moved.
 */
const moveHeartNode = picture('heart', heart, { x: SPEAKER.x, y: SPEAKER.y - 62, width: 84 });

/**
 * Heart and gap must keep the same parent: on release the level copies the gap's local position.
 * The heart comes last, so it passes over everything while dragged.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: -60, sky: '#ffd9e4', grass: '#a6d96b', sun: 'none' }),
    picture('bubble', bubble(BUBBLE.width, BUBBLE.height, 'left'), BUBBLE),
    paper,
    sentence,
    containerNode,
    boy('boy', { face: shy, shirt: colours.white, detail: undefined }, { ...SPEAKER, scale: 1.35 }),
    girl('girl', { holds: bouquet }, { x: 190, y: -200, scale: 1.2 }),
    moveHeartNode,
  ],
  mark: { x: 20, y: -470 },
  rules: [Level_7, { moveHeartNode, followHeartNode, containerNode, sentence }],
});
