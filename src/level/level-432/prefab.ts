/*
 * Builds the restaurant where a girl gazes at her phone and the boy must be dragged between them.
 * The couple is a Figure with two looping clips, one in love with the phone and one with the boy.
 * While the rose is held, the rules hide the couple and show two still pictures at the same places
 * instead. On a good drop the dragged boy slides in and hides, and the Figure changes to its
 * second clip, where a seated boy takes over.
 */
import worn from 'noto:backhand-index-pointing-left';
import chocolate from 'noto:chocolate-bar';
import puzzled from 'noto:face-with-raised-eyebrow';
import shy from 'noto:pleading-face';
import heart from 'noto:red-heart';
import rose from 'noto:rose';
import inLove from 'noto:smiling-face-with-heart-eyes';
import blushing from 'noto:smiling-face-with-smiling-eyes';
import gift from 'noto:wrapped-gift';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import {
  boy,
  chair,
  colours,
  drawn,
  flattened,
  phone,
  placed,
  restaurant,
  roundTable,
  says,
  woman,
} from '../../look';
import { Level_432 } from './level';
import words from './words';

/**
 * Her place and the phone's below are shared by the Figure, the still pictures and the touch area,
 * so a swap doesn't make anything jump.
 */
const HER = { x: 215, y: -70 };
const IT = { x: -205, y: -20 };
const looks = { arms: 'chin', legs: 'sit', hair: 'bun', shirt: colours.plum, skirt: colours.plum } as const;

/** The phone with somebody's face on its screen. */
const charmer = (name: string, face: typeof heart) =>
  drawn(name, 190, 360, placed(phone('#ffd7e4', colours.steel), 95, 180, 176), placed(face, 95, 170, 112));
const loving = charmer('charmer', inLove);
const waiting = charmer('charmer-waits', puzzled);

/**
 * The heart flies in an arc from the phone to her and has faded by 1.7 seconds, so its jump back
 * at 2 goes unseen.
 */
const smitten = clip(
  'animation',
  2,
  {
    it: { angle: { 0: -4, 1: [4, 'sineInOut'], 2: [-4, 'sineInOut'] } },
    heart: {
      x: { 0: -110, 1.6: 120 },
      y: { 0: 60, 0.8: [130, 'quadOut'], 1.6: [60, 'quadIn'] },
      opacity: { 0: 0, 0.2: 255, 1.4: 255, 1.7: 0 },
    },
  },
  0,
);
/** The phone lies under the table. */
const together = clip(
  'aniamtion2',
  1.6,
  {
    it: { x: { 0: -250 }, y: { 0: -335 }, angle: { 0: 78 }, scale: { 0: 0.6 } },
    heart: { opacity: { 0: 0 } },
    him: { active: { 0: true }, angle: { 0: -3, 0.8: [3, 'sineInOut'], 1.6: [-3, 'sineInOut'] } },
    'her/face': { frame: { 0: blushing } },
  },
  0,
);
/**
 * The clips reach the children by name: it, her, him and heart. The rules start the second clip by
 * its name as well, so the string there and the one here must stay the same. `him` is off until
 * that clip activates him.
 */
const couple = node('couple', { with: [use(Figure, { clips: [smitten, together] })] }, [
  picture('it', loving, IT),
  woman('her', { ...looks, face: inLove }, HER),
  boy(
    'him',
    { face: blushing, legs: 'sit', shirt: colours.cool },
    { x: -200, y: -60, scale: 1.15, active: false },
  ),
  picture('heart', heart, { x: -110, y: 60, width: 66 }),
]);

/**
 * Only the Sprite is off; the node stays active, and the rules turn the Sprite on and off as the
 * rose is held and let go.
 */
const girl0Node = picture(
  'sheLooksUp',
  flattened('she-looks-up', 300, 400, woman('her', { ...looks, face: puzzled })),
  { ...HER, sprite: { enabled: false } },
);
const girl1Node = picture('itWaits', waiting, { ...IT, sprite: { enabled: false } });

const boyNode = boy('boy', { face: shy, shirt: colours.cool }, { x: 0, y: -440, scale: 0.92 });
/**
 * Where the boy may be dropped. He then slides to its position, x -70, y -60, before the seated
 * one appears at x -200.
 */
const boyPosNode = node('between', { x: -70, y: -60, width: 370, height: 320 });
const handNode = picture('hand', worn, { x: 112, y: -420, width: 70 });
/**
 * The rules take the first child as the one she notices, so the rose has to stay in front.
 */
const moveResetNode = node('goods', {}, [
  picture('0', rose, { x: -285, y: -460, width: 110 }),
  picture('1', chocolate, { x: -160, y: -480, width: 96 }),
  picture('2', gift, { x: 270, y: -470, width: 116 }),
]);
/**
 * A node of its own, so the phone can still be touched while the couple is hidden by the rose.
 */
const phoneNode = node('phone', { ...IT, width: 170, height: 340 });
const aixinNode = hearts('love', { width: 260 }, { y: 40, active: false });
const protest = says(
  'protest',
  words.charging.zh,
  { x: 130, y: 225, active: false },
  { width: 370, tail: 'right' },
);

const place = restaurant({ horizon: -120 });

/**
 * The table follows the couple and covers their laps, and the phone that ends up beneath it.
 */
export default level({
  words,
  scene: [
    place,
    picture('chair0', chair(colours.pink), { x: -205, y: -160, width: 190 }),
    picture('chair1', chair(colours.pink), { x: 215, y: -160, width: 190 }),
    couple,
    girl0Node,
    girl1Node,
    picture('table', roundTable(250, 190, '#fff4ea'), { x: 10, y: -215 }),
    phoneNode,
    boyPosNode,
    boyNode,
    handNode,
    // Over him: what is brought to him must not vanish behind his back.
    moveResetNode,
    aixinNode,
    protest,
  ],
  mark: { x: 0, y: -440 },
  base: { bgNode: [place] },
  rules: [
    Level_432,
    {
      boyNode,
      boyPosNode,
      girl0Node,
      girl1Node,
      aixinNode,
      handNode,
      moveResetNode,
      spine: couple.get(Figure),
      phone: phoneNode,
      protest,
    },
  ],
});
