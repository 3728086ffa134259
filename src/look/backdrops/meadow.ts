import type { NodeData, Sprite } from '../../engine';
import { blend, colours, shade } from '../colours';
import { box } from '../shapes';
import { backdrop, down, HEIGHT, WIDTH } from './backdrop';
import { bush, cloud, fir, flower, from, hill, strewn, sun, tree, tuft } from './scenery';

interface Meadow {
  /** The height at which the ground begins: 0 is the scene's middle. */
  horizon?: number;
  sky?: string;
  grass?: string;
  /** Where the sun stands, if there is one. */
  sun?: 'left' | 'right' | 'none';
  cloud?: boolean;
  trees?: 'round' | 'firs' | 'none';
  /** Without flowers a sandy ground is a desert. */
  flowers?: boolean;
}

/** With a higher horizon trees stand behind the hill, so that their crowns stay clear of the question. */
const HIGHEST = 120;

/** Hills under a sky with clouds; the ground is quiet, so that things can stand on it. */
export function meadow(options: Meadow = {}): NodeData<Sprite> {
  const {
    horizon = 60,
    sky = colours.sky,
    grass = colours.meadow,
    sun: side = 'right',
    cloud: hasCloud = true,
    trees = 'round',
    flowers = true,
  } = options;
  const y = down(horizon);
  const far = blend(grass, sky, 0.38);
  const middle = blend(grass, '#d6f0a0', 0.3);
  const green = blend(grass, '#2f9a5b', 0.5);
  const plant = trees === 'firs' ? fir : tree;
  const ground = y + Math.max(0, horizon - HIGHEST);
  return backdrop(
    'meadow',
    box(0, 0, WIDTH, HEIGHT, sky),
    side === 'none' ? '' : sun(side === 'right' ? 616 : 134, down(262), 46),
    hasCloud ? cloud(side === 'right' ? 200 : 550, down(246), 0.85) : '',
    hill(y - 60, y - 130, y - 40, far),
    trees === 'none'
      ? ''
      : plant(70, ground - 32, 0.95, green) +
          plant(148, ground - 40, 0.62, green) +
          plant(690, ground - 12, 0.78, green),
    hill(y - 50, y - 10, y - 40, middle),
    bush(640, y + 2, 0.6, green),
    from(y + 180, grass),
    hill(y + 70, y + 20, y + 64, grass),
    strewn(y + 110, y + 800, 26, (x, y) => tuft(x, y, shade(grass))),
    strewn(y + 160, y + 800, flowers ? 9 : 0, (x, y, i) =>
      flower(x, y, [colours.white, colours.pink, colours.yellow][i % 3]),
    ),
  );
}
