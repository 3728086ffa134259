import { Surgery } from '../../component/surgery';
import { by, call, component, delay, jumpBy, type Node, parallel, to, tween } from '../../engine';

/** How large the tool is while it works. */
const WORKING = 0.8;
/** What the tool can take out: these places of the bag. */
const [FIRST, LAST] = [2, 7];
const isInside = (index: number): boolean => index >= FIRST && index <= LAST;

/** A bitter melon, and why it is: six bitter things have to come out of its belly. */
@component('kvorm_qev_level1059')
export class Level1059 extends Surgery {
  /** Things that are still inside. */
  finshNum = 6;

  protected override readonly markPlace = { x: 240, y: -249 };

  protected changeTools(): void {
    const [knife, tool] = this.bagArray;
    tween(knife, to(1, { x: -212, y: 263, scale: 0.5 }));
    tween(
      tool,
      delay(1),
      to(1, { x: -202, y: -395, scale: WORKING }),
      call(() => {
        this.isRuning = false;
      }),
    );
  }

  protected operate(touched: readonly number[]): void {
    if (this.finshArr[1]) return;
    for (const index of touched.filter(isInside)) {
      const record = this.mountainPos[index];
      if (record.isRuning) continue;
      record.isRuning = true;
      this.takeOut(this.bagArray[index]);
    }
  }

  private takeOut(thing: Node): void {
    thing.reparent(this.bagArray[1]);
    this.clickMusic();
    tween(
      thing,
      parallel<Node>(to(0.3, { scale: 0.3 }), jumpBy(1, { x: -80, y: 0 }, 30, 4)),
      parallel<Node>(by(0.3, { y: -300 }), to(0.3, { opacity: 0 })),
      call(() => this.count()),
    );
  }

  private count(): void {
    this.finshNum--;
    if (this.finshNum > 0) return;
    this.finshArr[1] = 1;
    const [, tool] = this.bagArray;
    tween(
      tool,
      to(1, { x: 225, y: 258, scale: 0.3 }),
      call(() => this.prepareClosing()),
    );
  }
}
