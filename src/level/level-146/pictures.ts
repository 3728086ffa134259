import { box, circle, drawn, oval, row, scattered, shape } from '../../look';

/** How far the waves are below the upper edge of the tank. */
const WAVES = 136;
const WAVE = 'q27 -16 54 0t54 0t54 0t54 0t54 0t52 0';

/** A tank of water: things float on its waves, or lie on its ground. */
export const tank = drawn(
  'tank',
  346,
  540,
  oval(173, 524, 176, 15, 'rgba(0,0,0,.13)'),
  box(0, 0, 346, 524, 'rgba(255,255,255,.55)', 34),
  shape(`M12 ${WAVES}${WAVE}V488Q334 512 310 512H36Q12 512 12 488Z`, '#7cc9f2'),
  shape(`M12 ${WAVES}${WAVE}v26H12Z`, '#b9e7fa'),
  shape('M12 410Q100 384 180 404T334 398V488Q334 512 310 512H36Q12 512 12 488Z', '#f2d79a'),
  row(9, (i) =>
    oval(40 + Math.round(scattered(i) * 266), 430 + Math.round(scattered(i, 3) * 66), 9, 5, '#dcb96f'),
  ),
  row(6, (i) =>
    circle(40 + Math.round(scattered(i, 5) * 260), 300 + i * 17, 6 + (i % 3) * 3, 'rgba(255,255,255,.4)'),
  ),
  box(26, 20, 16, 460, 'rgba(255,255,255,.45)', 8),
);
