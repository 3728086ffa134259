import type { Picture, Sprite } from '../../engine';
import { drawn, line, row, scattered } from '../../look';
import { OneStroke } from './one-stroke';

/** Drops on their way, a little further down each time. */
export const rain = [0, 1, 2].map((step) =>
  drawn(
    `rain${step}`,
    750,
    760,
    row(44, (i) => {
      const [x, y] = [scattered(i) * 740, (scattered(i, 2) * 740 + step * 247) % 740];
      return line(`M${x.toFixed(0)} ${y.toFixed(0)}l-7 30`, 'rgba(226,241,252,.75)', 5);
    }),
  ),
);

/** And where they land. */
export const drops = [0, 1, 2].map((step) =>
  drawn(
    `drops${step}`,
    750,
    300,
    row(9, (i) => {
      const [x, y] = [40 + scattered(i * 3 + step) * 660, 30 + scattered(i * 3 + step, 2) * 240];
      return line(
        `M${(x - 14).toFixed(0)} ${y.toFixed(0)}q-8 -6 -12 -16M${(x + 14).toFixed(0)} ${y.toFixed(0)}q8 -6 12 -16`,
        'rgba(240,249,255,.8)',
        5,
      );
    }),
  ),
);

/** One stroke in the rain, which doesn't stop for it. */
export abstract class OneStrokeInRain extends OneStroke {
  /** The rain on the ground and in the air. */
  uRainSp!: Sprite;
  rainSp!: Sprite;
  uRainSfs: Picture[] = [];
  rainSfs: Picture[] = [];

  /** Seconds between two pictures of the rain. */
  tweenTime = 0.1;

  override onLoad(): void {
    super.onLoad();
    let step = 0;
    const rain = () => {
      this.uRainSp.frame = this.uRainSfs[step % this.uRainSfs.length];
      this.rainSp.frame = this.rainSfs[step % this.rainSfs.length];
      step++;
    };
    rain();
    this.schedule(rain, this.tweenTime);
  }
}
