/*
 * Sets up the cinema with him and her each built twice, before and after the hat flies off. The
 * later versions start inactive, and Level_414 swaps them in once the fan is let go over the
 * girl's area. Places shared by both versions keep the swap from making anything jump.
 */
import laughing from 'noto:grinning-squinting-face';
import popcorn from 'noto:popcorn';
import content from 'noto:slightly-smiling-face';
import amazed from 'noto:star-struck';
import annoyed from 'noto:unamused-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, Figure, FrameAnim, type NodeData, node, picture, use } from '../../engine';
import { boy, colours, girl, granny, man, thought } from '../../look';
import { star } from '../../sound';
import { Level_414 } from './level';
import { cinema, fan, film, glasses, hat, onlyHat } from './pictures';
import words from './words';

/** The middles of those who sit in the two rows. */
const [BACK, FRONT] = [-16, -270];

// ---- Him -----------------------------------------------------------------------------------------------------

const looks = { shirt: colours.fresh, legs: 'sit' } as const;
/**
 * Used by both thoughts, so the bubble stays put when the hat gives way to the film.
 */
const THOUGHT = { x: 218, y: 186 };
/**
 * Each call makes a new cloud, followed by what it shows.
 */
const thinks = (shows: NodeData) => [picture('cloud', thought(264, 196, 'left'), {}), shows];

/**
 * This version is visible from the start; its thought shows nothing but hat.
 */
const boyNode = node('boy', { y: BACK }, [
  node('sees', THOUGHT, thinks(picture('hat', onlyHat, { y: 22, width: 166 }))),
  boy('him', { ...looks, face: annoyed }),
]);

/** Where his popcorn stands, clear of the head before him. */
const LAP = -62;
/**
 * The dot means the node that holds the player. The bubble swells past full size to 1.12, then
 * settles at 1.
 */
const pop = clip('pop', 0.8, { '.': { scale: { 0: 0.7, 0.4: [1.12, 'quadOut'], 0.8: [1, 'sineInOut'] } } });
/**
 * The popcorn rises 72 units, from -62 to 10, and falls back. At the doubled speed set in
 * Level_414 this takes 0.4 s.
 */
const jump = clip('jump', 0.8, {
  '.': { y: { 0: LAP, 0.4: [10, 'quadOut'], 0.8: [LAP, 'quadIn'] }, angle: { 0: 0, 0.4: -14, 0.8: 0 } },
});
/**
 * Keep the thought and the popcorn as the first two children: Level_414 looks for clip players in
 * those two places.
 */
const boyNode1 = node('gladBoy', { y: BACK, active: false }, [
  node(
    'sees',
    { ...THOUGHT, with: [use(ClipPlayer, { clips: [pop] })] },
    thinks(picture('film', film, { y: 22, width: 166 })),
  ),
  picture('popcorn', popcorn, {
    x: 4,
    y: LAP,
    width: 92,
    zIndex: 1,
    with: [use(ClipPlayer, { clips: [jump] })],
  }),
  boy('him', { ...looks, face: amazed, arms: 'up' }),
]);

// ---- Her -----------------------------------------------------------------------------------------------------

const dress = { shirt: colours.yellow, skirt: colours.yellow, legs: 'sit', hair: 'bob' } as const;
/**
 * Where the hat sits in both versions of her; the flight starts here too.
 */
const HAT = { x: 0, y: 200 };
/**
 * The answers address the hat by the path girl/hat, so both names matter.
 */
const girl0Node = node('girl', { y: FRONT }, [
  girl('her', { ...dress, face: content }),
  picture('hat', hat, HAT),
]);

/** Away it goes, over the heads. */
const fly = clip('fly', 0.9, {
  hat: {
    x: { 0: 0, 0.9: [620, 'quadIn'] },
    y: { 0: HAT.y, 0.4: [HAT.y + 120, 'quadOut'], 0.9: [HAT.y + 20, 'quadIn'] },
    angle: { 0: 0, 0.9: -300 },
  },
});
/**
 * Her hat starts in the same place, then flies to x 620, past the side of the 750-wide backdrop.
 */
const girl1Node = node('hatlessGirl', { y: FRONT, active: false, with: [use(Figure, { clips: [fly] })] }, [
  girl('her', { ...dress, face: laughing, arms: 'up' }),
  picture('hat', hat, HAT),
]);

// ---- The others ------------------------------------------------------------------------------------------------

const eyes = (y: number) => picture('glasses', glasses, { y, width: 122 });
/**
 * The scene takes these by index: the viewer before the girl, granny after her. Reordering them
 * would swap their places in the list.
 */
const others = [
  man(
    'viewer',
    { legs: 'sit', shirt: '#5f86c9', holds: popcorn, arms: 'hold' },
    { x: -238, y: BACK + 4, scale: 0.94 },
    [eyes(92)],
  ),
  granny('granny', { legs: 'sit', wears: [] }, { x: 238, y: FRONT, scale: 0.94 }, [eyes(86)]),
];

/**
 * Three frames of 0.05 s make a loop of 0.15 s. It starts with its right edge at -182, clear of
 * the girl's area, which begins near -110.
 */
const tuyereNode = picture('fan', fan[0], {
  x: -282,
  y: -484,
  width: 200,
  with: [use(FrameAnim, { frames: fan, interval: 0.05, playOnLoad: true })],
});
/** The fan's place is beside her; it may be let go anywhere on her or her hat's brim. */
const girlPosNode = node('beside', {
  x: -150,
  y: -316,
  width: 245,
  height: 300,
  anchorX: -0.163,
  anchorY: 0.28,
});

/**
 * The list goes from the back row to the front, with the fan last.
 */
export default level({
  words,
  scene: [cinema(), boyNode, boyNode1, others[0], girl0Node, girl1Node, others[1], girlPosNode, tuyereNode],
  mark: { x: 130, y: -500 },
  base: { needClickAudioNode: [tuyereNode, girl0Node, ...others] },
  rules: [
    Level_414,
    {
      tuyereNode,
      girlPosNode,
      boyNode,
      boyNode1,
      girl0Node,
      girl1Node,
      starSound: star,
    },
  ],
});
