import { host } from '../../engine';

const SECOND = 1000;

/** Counts the seconds in which the page can be seen. */
export class Countdown {
  private timer = 0;

  constructor(
    private left: number,
    private readonly isSeen: () => boolean,
    /** Hears the seconds that are left, down to 0. */
    private readonly tick: (left: number) => void,
  ) {
    this.wait();
  }

  stop(): void {
    host.clearTimeout(this.timer);
  }

  private wait(): void {
    this.timer = host.setTimeout(() => {
      if (this.isSeen()) this.tick(--this.left);
      if (this.left > 0) this.wait();
    }, SECOND);
  }
}
