/*
 * Builds the flames, the smoke and the foam that covers the flames. One table of places serves
 * both the fires and the foam, so moving a fire also moves the target of its flakes. The level
 * switches the later fires on and raises the opacity of the smoke layer. The foam waits inactive
 * until the level activates its node and plays its clip.
 */
import flame from 'noto:fire';
import { ClipPlayer, clip, Figure, node, picture, playing, use } from '../../engine';
import { puff } from '../../look';
import { foam } from './entrance';

const flicker = (seconds: number) =>
  clip(
    'flicker',
    seconds,
    {
      flame: {
        scaleY: { 0: 1, [seconds / 4]: 1.1, [seconds / 2]: 0.94, [seconds]: 1 },
        angle: { 0: -3, [seconds / 2]: 3, [seconds]: -3 },
      },
    },
    0,
  );
/** Each in a place of its own, in which it shrinks. */
const places = [
  { x: -318, y: -150, width: 130 },
  { x: 322, y: -230, width: 150 },
  { x: -300, y: -430, width: 190 },
  { x: 265, y: -480, width: 220 },
  { x: -160, y: -180, width: 110 },
  { x: 100, y: -590, width: 180 },
  { x: -225, y: -605, width: 190 },
];
/**
 * The level relies on this order: 0 to 2 burn from the start, 3 to 6 flare up one by one.
 */
export const fires = places.map(({ width }, index) =>
  node(`fire${index}`, { with: [playing(flicker(0.5 + (index % 3) * 0.1))] }, [
    picture('flame', flame, { width, anchorY: 0 }),
  ]),
);
/**
 * The place shrinks at the win, the fire in it grows as it flares up, and the flame inside that
 * flickers, so the three motions never write the same node's scale.
 */
const burning = fires.map((fire, index) => {
  const { x, y } = places[index];
  return node(`place${index}`, { x, y }, [fire]);
});
const isFar = ({ values }: { values: { y?: number } }) => values.y! > -300;
/** The fires in their places: along the wall, and nearer than the people. */
export const [farFires, nearFires] = [burning.filter(isFar), burning.filter((place) => !isFar(place))];

/**
 * Opacity is 0 at both ends, which hides the leap from x + 60 back to x on a repeat.
 */
const drift = (x: number, y: number) =>
  clip(
    'drift',
    3,
    {
      '.': {
        x: { 0: x, 3: x + 60 },
        y: { 0: y, 3: y + 70 },
        opacity: { 0: 0, 0.8: 190, 2.2: 190, 3: 0 },
      },
    },
    0,
  );
const smoke = puff('#9d9097');
/** Round the door, which stays in sight. */
const smokes = [
  { x: -340, y: 130 },
  { x: 290, y: 60 },
  { x: -330, y: -130 },
  { x: 280, y: -190 },
  { x: -230, y: 20 },
  { x: -330, y: -460 },
  { x: 230, y: -500 },
];
export const fogs = smokes.map(({ x, y }, index) =>
  picture(`fog${index}`, smoke, {
    width: 300,
    with: [
      use(ClipPlayer, {
        clips: [drift(x, y)],
        playOnLoad: true,
        speeds: { drift: 0.8 + (index % 4) * 0.15 },
      }),
    ],
  }),
);
export const fogLayer = node('fogLayer', { opacity: 0 }, fogs);

const flakes = Array.from({ length: 12 }, (_, index) => picture(`foam${index}`, foam, { opacity: 0 }));
const spray = clip(
  'newAnimation',
  0.9,
  Object.fromEntries(
    flakes.map(({ name }, index) => {
      // Flakes 7 to 11 take places 0 to 4 again, 40 further right and up: flake 8 goes to place 1
      // and lands at (362, -140).
      const { x, y } = places[index % places.length];
      // The last flakes leave at 0.15 and land at 0.5, just before the fade at 0.55.
      const start = (index % 4) * 0.05;
      return [
        name,
        {
          x: { 0: 260, [start]: 260, [start + 0.35]: [x + (index > 6 ? 40 : 0), 'quadOut'] },
          y: { 0: -70, [start]: -70, [start + 0.35]: [y + 50 + (index > 6 ? 40 : 0), 'quadOut'] },
          scale: { 0: 0.3, [start]: 0.3, [start + 0.35]: 1.5, 0.9: 1.7 },
          opacity: { 0: 255, 0.55: 255, 0.9: 0 },
        } as const,
      ];
    }),
  ),
);
/** Foam flies from the extinguisher onto every fire. */
export const extinguishing = node(
  'dragon',
  { active: false, with: [use(Figure, { clips: [spray] })] },
  flakes,
);
