/*
 * Sets a crying penguin beside a fish in a block of ice, with a hair dryer and a hammer below as
 * decoys. Level_707 shrinks the ice while a finger rests on it, then plays the lunch clip, in
 * which the fish leaps to the penguin and a heart appears. Clip and scene share their starting
 * values, so nothing jumps when the clip sets in.
 */
import drop from 'noto:droplet';
import hammer from 'noto:hammer';
import penguinPicture from 'noto:penguin';
import heart from 'noto:red-heart';
import fish from 'noto:tropical-fish';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { box, colours, drawn, groundShadow, hairDryer, line, shape, snow } from '../../look';
import { bubble, giggle } from '../../sound';
import { Level_707 } from './level';
import words from './words';

const icePicture = drawn(
  'ice',
  300,
  270,
  shape(
    'M40 40Q42 20 62 20H250Q274 20 276 44L290 226Q290 250 266 250H34Q10 250 12 226Z',
    'rgba(96,178,222,.42)',
  ),
  shape(
    'M52 34Q54 22 68 22H240Q256 22 258 36L268 206Q268 224 250 224H48Q30 224 32 206Z',
    'rgba(206,240,252,.34)',
  ),
  line('M70 60L62 150M92 54L88 92', 'rgba(255,255,255,.9)', 12),
  line('M190 196L226 120M216 200L236 160', 'rgba(255,255,255,.7)', 9),
);

/**
 * Also the goal of the leap, -200 + 60 = -140, and the base for the heart at -105. Moving the
 * penguin takes both along, though the heights in the clip are fixed.
 */
const PENGUIN = { x: -200, y: -140 };
/**
 * The level takes child 1 for the penguin and that one's first child for the tear. The mirroring
 * sits on the place, so the penguin's own scaleX is free for its turns of joy.
 */
const m1 = node('place', { ...PENGUIN, scaleX: -1 }, [
  picture('shadow', groundShadow(210), { y: -128 }),
  picture('penguin', penguinPicture, { width: 270 }, [picture('tear', drop, { x: -24, y: 78, width: 34 })]),
]);
const FISH = { x: 150, y: -170 };
/**
 * Must stay the first child of the fish. The level sets its scale in each frame until it melts,
 * for example 0.9 after 0.6 seconds, so a scale given here would not last.
 */
const ice = picture('ice', icePicture, { y: 4 });
const m2 = picture('fish', fish, { ...FISH, width: 190 }, [ice]);
/** There is no socket in the snow. */
const plug = drawn(
  'plug',
  190,
  90,
  line('M12 8Q14 62 62 50T122 52', colours.steel, 8),
  box(118, 34, 42, 38, colours.steel, 10),
  box(158, 40, 24, 7, colours.grey, 3) + box(158, 58, 24, 7, colours.grey, 3),
);
/**
 * Kept apart from the decoys because the level also listens for its lift: let go over the fish, it
 * makes the fish shake.
 */
const tool = picture('1', hammer, { x: 150, y: -450, width: 150 });
const decoys = node('decoys', {}, [
  picture('0', hairDryer(), { x: -150, y: -450, width: 180 }, [picture('plug', plug, { x: 122, y: -106 })]),
  tool,
]);

/** The fish jumps out of the puddle and into the beak. */
const lunch = clip('lunch', 1, {
  puddle: { scale: { 0: 0.4, 0.5: [1, 'quadOut'] } },
  fish: {
    x: { 0: FISH.x, 0.7: PENGUIN.x + 60 },
    y: { 0: FISH.y, 0.3: [90, 'quadOut'], 0.7: [-90, 'quadIn'] },
    scale: { 0: 1, 0.5: 0.8, 0.8: 0 },
    angle: { 0: 0, 0.7: 120 },
  },
  heart: { opacity: { 0.7: 0, 0.75: 255 }, scale: { 0.7: 0.3, 1: [1, 'backOut'] } },
});

const ground = snow({ horizon: 40, sky: '#cfe6f7' });

/**
 * The puddle waits at scale 0.4 and the heart at opacity 0, the values from which the clip takes
 * them on.
 */
export default level({
  words,
  scene: [
    ground,
    picture(
      'puddle',
      drawn('puddle', 300, 60, shape('M10 34Q30 4 110 10T290 28Q284 56 180 52T10 34Z', '#7cc9f2')),
      {
        x: 150,
        y: -290,
        scale: 0.4,
      },
    ),
    m1,
    m2,
    picture('heart', heart, { x: PENGUIN.x + 95, y: 20, width: 90, opacity: 0 }),
    decoys,
  ],
  mark: { x: 130, y: -160 },
  base: { bgNode: [ground], needClickAudioNode: [m1], moveResetNode: decoys },
  rules: [Level_707, { m1, m2, hammer: tool, smoke: bubble, sister_laugh: giggle }],
  with: [use(ClipPlayer, { clips: [lunch] })],
});
