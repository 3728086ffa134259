/*
 * Places a bald man with a loose hairpiece under a cloud that rains on him alone. Positions on his
 * head are derived from his height and scale, and the rain hangs in the cloud's node so that it
 * travels along. The level gets the hair, the forehead spot and the man, plus body and cloud as
 * the two that cannot be parted.
 */
import glad from 'noto:beaming-face-with-smiling-eyes';
import worried from 'noto:worried-face';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { beach, colours, man, says } from '../../look';
import { laugh } from '../../sound';
import { Level_1090 } from './level';
import { bagged, cloud, hair, raindrop, ribs, sieve } from './pictures';
import words from './words';

const SIZE = 1.42;
/**
 * Both figures share these looks, so that the change from worried to glad alters only face, arms
 * and what he holds.
 */
const looks = {
  hair: undefined,
  shirt: '#2fa7a0',
  detail: 'heart',
  detailColour: colours.yellow,
  trousers: '#f2b04e',
  sleeves: 'short',
} as const;
const dry = man('worried', { ...looks, face: worried, arms: 'crossed' });
const MAN = { x: 0, y: -236 };
/**
 * Half the figure's height up from his middle and 70 back down, in his own units and then scaled.
 * A height of 400 would give -236 + 130 * 1.42, about -51.
 */
const FACE = MAN.y + ((dry.values.height ?? 0) / 2 - 70) * SIZE;

const m3 = node('man', { ...MAN, scale: SIZE }, [
  dry,
  man(
    'glad',
    { ...looks, face: glad, arms: ['hips', 'reach'], holds: bagged, holdsWidth: 120 },
    { active: false },
  ),
]);
/** All of him below his chin. */
const body = node('body', { x: 0, y: MAN.y - 92, width: 220, height: 240 });
/** Only a spot on his forehead: hair that hangs beside his ear, or hovers over him, is off. */
const m2 = node('forehead', { x: 14, y: FACE + 38, width: 10, height: 30 });
/**
 * Same x as the forehead spot and 18 higher, so the hair starts out on him.
 */
const m1 = picture('hair', hair, { x: 14, y: FACE + 56, width: 244, angle: -3 });

// ---- The rain -------------------------------------------------------------------------------------------

const DROPS = Array.from({ length: 9 }, (_, i) => ({
  x: -128 + i * 32,
  at: [3, 7, 0, 5, 2, 8, 4, 1, 6][i] * 0.08,
}));
/**
 * Drops start at 170, behind the cloud, whose lower edge is near 156, and end 40 above the middle
 * of the hair.
 */
const [TOP, SPLASH] = [170, FACE + 96];
const rains = clip(
  'rains',
  0.72,
  Object.fromEntries(
    DROPS.map(({ at }, i) => {
      // Must equal the clip's length, or the last key would miss its end.
      const round = 0.72;
      // Where the drop is when the clip starts and ends, so that repeats join at an even speed.
      // With a splash at 0.24 it has a third of the way left: it lands, jumps to the top within
      // 0.001 and falls two thirds by 0.72.
      const middle = SPLASH + (TOP - SPLASH) * (1 - (round - at) / round);
      return [`drop${i}`, { y: { 0: middle, [at]: SPLASH, [at + 0.001]: TOP, [round]: middle } }];
    }),
  ),
  0,
);
const CLOUD = { x: 0, y: 236 };
/**
 * The negative y cancels the cloud's own, so TOP and SPLASH count in the scene's coordinates.
 */
const rain = node('rain', { y: -CLOUD.y, with: [use(Figure, { clips: [rains] })] }, [
  ...DROPS.map(({ x }, i) => picture(`drop${i}`, raindrop, { x, y: TOP })),
]);

/** Whoever pulls it away learns how attached it is to him. */
const weather = node('weather', { ...CLOUD, width: 330, height: 160 }, [
  rain,
  picture('cloud', cloud, { width: 330 }),
]);

const sigh = says(
  'sigh',
  words.sigh.zh,
  { x: 232, y: -40, active: false },
  { width: 266, height: 130, size: 34 },
);

const shelters = node('shelters', {}, [
  weather,
  picture('0', ribs, { x: -256, y: -430, width: 190 }),
  picture('1', sieve, { x: 250, y: -480, width: 170 }),
]);

/**
 * The hair comes after the shelters and thus lies over the rain and anything dragged onto it.
 */
export default level({
  words,
  scene: [beach({ horizon: 40, cloudX: 374 }), m3, m2, body, shelters, m1, sigh],
  mark: { x: 240, y: -40 },
  rules: [Level_1090, { m1, m2, m3, inseparable: [body, weather], sigh, brotherSmile: laugh }],
  base: { moveResetNode: shelters },
});
