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

interface Load {
  thing: Node;
  /** Where it lies, and at which place there. */
  pan: Node;
  home: Point;
  isJudged: boolean;
}

/** Two kinds of fruit are never even on a pair of scales. Nothing weighs as much as nothing. */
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
      if (load.thing.overlaps(load.pan.children[0])) this.putBack(load);
      else this.drop(load);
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

  scaleAction(): void {
    const [left, right] = [this.scaleLeft, this.scaleRight].map((pan) => pan.children.length);
    if (left > 1 || right > 1) {
      this.turn(TILT[left - right], 0.5);
      return;
    }
    this.turn(LEVEL, 0.7);
    this.scheduleOnce(() => {
      this.face.frame = this.relieved;
      this.celebrateWith(this.rightNode);
    }, 0.7);
  }

  private turn(clockwise: number, seconds: number): void {
    tween(this.scaleNode, to(seconds, { angle: -clockwise }));
    for (const pan of [this.scaleLeft, this.scaleRight]) tween(pan, to(0.7, { angle: clockwise }));
  }
}
