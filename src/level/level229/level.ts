import { WatchfulLevel } from '../../component/numbered-level';
import { TouchDragger } from '../../component/touch-dragger';
import {
  by,
  call,
  component,
  delay,
  type Node,
  type Picture,
  type Point,
  parallel,
  type Sprite,
  to,
  tween,
} from '../../engine';

/**
 * How far the beam is turned, clockwise, by how many more things lie on the left pan than on the right one.
 * Melons are a little heavier than pineapples: against each other, they are never quite level.
 */
const TILT: Record<number, number> = { 3: -10, 2: -5, 1: 0, 0: 5, [-1]: 15, [-2]: 20 };
const LEVEL = 11;

/** So many lie on a pan side by side, and carry the others. */
const BELOW = 2;
const [LIGHTEST, HEAVIEST] = [-2, 3];

interface Load {
  thing: Node;
  /** Where it lies, and at which place of the heap there. */
  pan: Node;
  home: Point;
  isJudged: boolean;
}

/** A pair of scales that is only even with the same on both sides. Nothing weighs as much as nothing, too. */
@component('kvorm_qev_level229')
export class Level229 extends WatchfulLevel {
  btn1!: Node;
  btn2!: Node;
  btn3!: Node;
  btn4!: Node;
  btn5!: Node;
  scaleNode!: Node;
  scaleLeft!: Node;
  scaleRight!: Node;
  /** The scales' own face, and how it looks when it need not squint any more. */
  face!: Sprite;
  relieved!: Picture;
  /** How things are heaped on a pan: one after the other takes the first free place. */
  heap: Point[] = [];

  protected override readonly finishedAfter = 2;
  protected override readonly lookEvery = 0.2;
  private loads: Load[] = [];
  private dropped = 0;

  override onLoad(): void {
    const { btn1, btn2, btn3, btn4, btn5, scaleLeft, scaleRight } = this;
    const on = (pan: Node) => (thing: Node) => ({ thing, pan, home: thing.position, isJudged: true });
    this.loads = [...[btn1, btn2].map(on(scaleRight)), ...[btn3, btn4, btn5].map(on(scaleLeft))];
  }

  protected look(): void {
    for (const load of this.loads) {
      if (!load.isJudged || load.thing.get(TouchDragger).getMoveState()) continue;
      load.isJudged = false;
      const pans = [load.pan, this.scaleLeft, this.scaleRight];
      const pan = pans.find((pan) => load.thing.overlaps(pan.children[0]));
      if (!pan) this.drop(load);
      else if (pan === load.pan) this.putBack(load);
      else this.moveOver(load, pan);
    }
  }

  /** One over to the other side: a good idea, and still never even. */
  private moveOver(load: Load, pan: Node): void {
    load.home = this.freePlaceOn(pan) ?? load.home;
    load.pan = pan;
    load.thing.reparent(pan);
    this.playBtnAudio();
    this.putBack(load);
    this.scaleAction();
  }

  private freePlaceOn(pan: Node, places: readonly Point[] = this.heap): Point | undefined {
    const taken = this.loads.filter(({ thing }) => thing.parent === pan).map(({ home }) => home);
    return places.find(({ x, y }) => !taken.some((home) => home.x === x && home.y === y));
  }

  /** What lay on top comes down where there is room on the pan. */
  private settle(): void {
    const low = this.heap.slice(0, BELOW);
    for (const load of this.loads) {
      const { thing, pan, home } = load;
      const place = home.y > low[0].y && thing.parent === pan && this.freePlaceOn(pan, low);
      if (!place) continue;
      load.home = place;
      if (!thing.get(TouchDragger).getMoveState()) this.putBack(load);
    }
  }

  private putBack(load: Load): void {
    tween(
      load.thing,
      to(0.1, load.home),
      call(() => {
        load.isJudged = true;
      }),
    );
  }

  private drop({ thing }: Load): void {
    thing.get(TouchDragger).stopMove();
    this.dropped++;
    this.isEnd = this.dropped === this.loads.length;
    this.playBtnAudio();
    tween(
      thing,
      parallel<Node>(by(0.3, { y: -90 }), to(0.3, { opacity: 0 })),
      delay(0.3),
      call(() => {
        thing.removeFromParent();
        thing.active = false;
        this.scaleAction();
      }),
    );
  }

  /** As many melons here as there, and as many pineapples. */
  private get isSameLoad(): boolean {
    const { btn1, btn2, btn3, btn4, btn5, scaleLeft, scaleRight } = this;
    const [left, right] = [scaleLeft, scaleRight].map((pan) =>
      [
        [btn1, btn2],
        [btn3, btn4, btn5],
      ].map((kind) => kind.filter(({ parent }) => parent === pan).length),
    );
    return left.every((count, kind) => count === right[kind]);
  }

  scaleAction(): void {
    this.settle();
    const [left, right] = [this.scaleLeft, this.scaleRight].map((pan) => pan.children.length);
    if (this.isSameLoad) {
      this.isEnd = true;
      for (const { thing } of this.loads) thing.get(TouchDragger).stopMove();
      this.turn(LEVEL, 0.7);
      this.scheduleOnce(() => {
        this.face.frame = this.relieved;
        this.celebrateWith(this.rightNode);
      }, 0.7);
    } else this.turn(TILT[Math.max(LIGHTEST, Math.min(HEAVIEST, left - right))], 0.5);
  }

  private turn(clockwise: number, seconds: number): void {
    tween(this.scaleNode, to(seconds, { angle: -clockwise }));
    for (const pan of [this.scaleLeft, this.scaleRight]) tween(pan, to(0.7, { angle: clockwise }));
  }
}
