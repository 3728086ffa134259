import { type ComponentData, clip, Figure, use } from '../../engine';

/**
 * Lets a node of scale 1 breathe, so that it seems alive while it waits: `with: [breath(1.8)]`.
 * Neighbours take different times, or they breathe in step.
 */
export const breath = (seconds = 2, depth = 0.03): ComponentData<Figure> => {
  const half = seconds / 2;
  const breathes = clip(
    'breathes',
    seconds,
    {
      '.': {
        scaleX: { 0: 1, [half]: [1 - depth / 2, 'sineInOut'], [seconds]: [1, 'sineInOut'] },
        scaleY: { 0: 1, [half]: [1 + depth, 'sineInOut'], [seconds]: [1, 'sineInOut'] },
      },
    },
    0,
  );
  return use(Figure, { clips: [breathes] });
};

/** A `person` on the node shifts from one foot to the other. */
export const idle = clip(
  'idle',
  2,
  { person: { angle: { 0: -1.5, 1: [1.5, 'sineInOut'], 2: [-1.5, 'sineInOut'] } } },
  0,
);
