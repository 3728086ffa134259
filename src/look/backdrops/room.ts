import type { NodeData, Sprite } from '../../engine';
import { colours } from '../colours';
import { backdrop, down } from './backdrop';
import { boards, framed, type Pattern, plant, rug, wall, windowAt } from './indoors';

interface Room {
  /** The height of the floor's far edge: 0 is the scene's middle. */
  horizon?: number;
  wall?: string;
  pattern?: Pattern;
  floor?: string;
  /** What hangs or stands there; the middle of the wall stays free. */
  window?: 'left' | 'right' | 'none';
  curtains?: string;
  rug?: string;
  plant?: boolean;
}

/** A living room. */
export function room(options: Room = {}): NodeData<Sprite> {
  const {
    horizon = -190,
    wall: paint = colours.wall,
    pattern = 'stripes',
    floor = colours.floor,
    window: side = 'left',
  } = options;
  const y = down(horizon);
  const left = side === 'left';
  return backdrop(
    'room',
    wall(y, paint, pattern),
    boards(y, floor),
    side === 'none'
      ? ''
      : windowAt(left ? 172 : 578, y - 380, options.curtains ?? colours.red) +
          framed(left ? 590 : 160, y - 390, 170),
    options.rug ? rug(375, y + 170, 300, options.rug) : '',
    options.plant ? plant(left ? 690 : 60, y + 34, 1.1) : '',
  );
}
