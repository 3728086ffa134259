/*
 * Builds the crow's scene as four stages: `crow0` is shown at first, and the others wait inactive
 * until `Level_554` swaps them in. The glass is see-through, so the first three stages come before
 * the bottle in the scene and are seen through it. The neck is a node of its own, because it
 * vanishes at the tear while the body stays.
 */
import cactus from 'noto:cactus';
import dizzy from 'noto:dizzy';
import droplet from 'noto:droplet';
import { breath } from '../../component/breath';
import { level } from '../../component/level';
import { clip, Figure, label, node, picture, use } from '../../engine';
import { groundShadow, meadow, thought } from '../../look';
import { gulp, tear } from '../../sound';
import { Level_554 } from './level';
import { bottleBody, bottleNeck, crow, pebble, swish, tearLine } from './pictures';
import words from './words';

const GROUND = -400;
const BOTTLE = 120;
/** The height at which the bottle tears. */
const RIM = GROUND + 262;

const bottle0 = picture('bottle', bottleBody(), { x: BOTTLE, y: GROUND, anchorY: 0 });
/** Down to the words below the line. */
const mouth0 = node('neck', { x: BOTTLE, y: RIM - 80, width: 460, height: 280, anchorY: 0 }, [
  picture('glass', bottleNeck, { y: 80, anchorY: 0 }),
]);
const mouth1 = node('strip', { x: BOTTLE, y: RIM }, [
  picture('line', tearLine, { x: -18 }),
  label('tear', words.tear.zh, { y: -46, width: 210, height: 50, size: 40, color: '#c94f1d' }),
]);

/** The neck flies off to the side, over and over itself. */
const off = clip('off', 0.9, {
  '.': {
    x: { 0: BOTTLE, 0.9: 520 },
    y: { 0: RIM + 95, 0.35: [RIM + 240, 'quadOut'], 0.9: [RIM - 60, 'quadIn'] },
    angle: { 0: 0, 0.9: -420 },
  },
});
/**
 * It is over at 0.5, and the flight of the neck at 0.9, both before `Level_554` switches off the
 * whole of `crow0` at 1.
 */
const fade = clip('fade', 0.5, { '.': { opacity: { 0: 255, 0.2: 255, 0.5: 0 } } });

/**
 * The order of the children counts: `Level_554` switches on numbers 2 and 3, the flying neck and
 * the streak. The flying neck is 190 high and placed by its middle, so RIM + 95 puts its lower
 * edge on the rim, just where the neck was.
 */
const crow0 = node('crow0', {}, [
  picture('bird', crow('longing', 'open'), { x: -190, y: GROUND, anchorY: 0, with: [breath(4, 0.02)] }),
  picture('thirst', thought(150, 120, 'right'), { x: -240, y: -50 }, [
    picture('water', droplet, { y: 25, width: 66 }),
  ]),
  picture('neck-off', bottleNeck, {
    x: BOTTLE,
    y: RIM + 95,
    active: false,
    with: [use(Figure, { clips: [off] })],
  }),
  picture('swish', swish, { x: BOTTLE, y: RIM, active: false, with: [use(Figure, { clips: [fade] })] }),
]);

/** Head over heels in the neck. */
const crow1 = node('crow1', { active: false }, [
  picture('bird', crow('dizzy', 'shut'), { x: BOTTLE - 52, y: RIM + 230, angle: -78, width: 250 }),
  picture('stars', dizzy, { x: BOTTLE + 130, y: RIM + 190, width: 96 }),
]);
/**
 * Starts and ends at -62, the angle the bird in `crow2` is given, so neither the start nor a
 * repeat makes it jump.
 */
const sips = clip(
  'sips',
  0.4,
  { '.': { angle: { 0: -62, 0.2: [-56, 'sineInOut'], 0.4: [-62, 'sineInOut'] } } },
  0,
);
const crow2 = node('crow2', { active: false }, [
  picture('bird', crow('happy', 'shut'), {
    x: BOTTLE - 120,
    y: RIM + 30,
    anchorX: 0.4,
    anchorY: 0.3,
    angle: -62,
    with: [use(Figure, { clips: [sips] })],
  }),
]);
/**
 * `bottleBody(0)` brings no shadow, since that would turn by 90 degrees with the bottle;
 * `groundShadow` lies flat in its place.
 */
const crow3 = node('crow3', { active: false }, [
  picture('shadow', groundShadow(236), { x: 232, y: GROUND - 2 }),
  picture('empty', bottleBody(0), { x: 232, y: GROUND + 96, angle: 90, scale: 0.9 }),
  picture('bird', crow('happy', 'open', 1), { x: -110, y: GROUND - 10, anchorY: 0, width: 340 }),
]);

/** One sees that they don't fit into the neck. */
const PEBBLE = 145;
const pebbles = [0, 1, 2].map((index) =>
  picture(`${index}`, pebble(index), {
    x: [-270, -105, 60][index],
    y: [-490, -530, -485][index],
    width: PEBBLE,
  }),
);
const moveResetNode = node('pebbles', {}, pebbles);
/**
 * An area to touch, with no picture. Its right edge, -215 + 105 = -110, just meets the left edge
 * of the neck's area, 120 - 230 = -110, so the two don't overlap.
 */
const crow0Touch = node('crow', { x: -215, y: GROUND + 130, width: 210, height: 270 });

export default level({
  words,
  scene: [
    meadow({ horizon: -40, sky: '#ffe3b3', grass: '#eec07a', trees: 'none', flowers: false }),
    picture('cactus', cactus, { x: 300, y: 20, width: 120 }),
    crow0,
    crow1,
    crow2,
    bottle0,
    mouth0,
    mouth1,
    crow3,
    moveResetNode,
    crow0Touch,
  ],
  mark: { x: 190, y: 120 },
  base: { moveResetNode },
  rules: [
    Level_554,
    {
      mouth0,
      mouth1,
      crow0,
      crow1,
      crow2,
      crow3,
      crow0Touch,
      bottle0,
      tearSound: tear,
      drinkSound: gulp,
    },
  ],
});
