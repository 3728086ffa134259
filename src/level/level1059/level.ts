import { Surgery, TOOL } from '../../component/surgery';
import {
  by,
  call,
  component,
  delay,
  jumpBy,
  type Node,
  type Point,
  parallel,
  stopAll,
  to,
  tween,
} from '../../engine';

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

  override onLoad(): void {
    for (const node of this.bagArray.slice(TOOL, LAST + 1)) node.on('start', this.takeEarly, this);
    super.onLoad();
  }

  /** Nobody has to wait until the tool has been handed over. */
  private takeEarly(): void {
    const [isOpen, isDone] = this.finshArr;
    if (!this.isRuning || !isOpen || isDone) return;
    const tool = this.bagArray[TOOL];
    stopAll(tool);
    tool.scale = WORKING;
    this.isRuning = false;
  }

  protected override canDrag(index: number): boolean {
    const held = isInside(index) ? TOOL : index;
    return super.canDrag(held) && !(held === TOOL && this.finshArr[1]);
  }

  protected override carry(index: number, delta: Point): void {
    if (!isInside(index)) {
      super.carry(index, delta);
      return;
    }
    // From then on it is part of the tool, which hears the finger itself.
    if (this.mountainPos[index].isRuning) return;
    this.reachFor(this.bagArray[index]);
    super.carry(TOOL, delta);
  }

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
