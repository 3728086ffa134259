import { callPen } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import {
  ClipPlayer,
  call,
  component,
  contains,
  type Drawing,
  hide,
  length,
  type Node,
  type Point,
  repeat,
  scaled,
  subtract,
  to,
  tween,
} from '../../engine';

/** Apples in a row. */
const COLUMNS = 5;
/** So many joins take in every apple. */
const ALL = 29;
/** Less than an apple's width. */
const STEP = 40;

/** One stroke over all apples. A ladybird sits on one of them until somebody asks it to fly. */
@component('kvorm_qev_level-684')
export class Level_684 extends LevelRules {
  /** Its children are the apples, row by row; the one under the ladybird is named "1". */
  appleRoot!: Node;
  red!: Node;
  /** The joins, and the line to the finger. */
  graphics!: Drawing;
  graphics2!: Drawing;

  /** The apple at the end of the stroke. */
  startNode: Node | null = null;
  endPoint: Point | null = null;
  /** The apples joined so far, without the first one. */
  alreadyConnected: Node[] = [];
  isAnim = false;
  isOver = false;

  private first: Node | null = null;

  override onLoad(): void {
    const { appleRoot, red } = this;
    callPen(this.graphics.node);
    appleRoot.on('start', ({ location }) => this.begin(location), this);
    // A quick finger leaps: it has been on every apple of its way.
    appleRoot.on(
      'move',
      ({ location, delta }) => {
        const steps = Math.max(1, Math.ceil(length(delta) / STEP));
        for (let left = steps - 1; left >= 0; left--)
          this.draw(subtract(location, scaled(delta, left / steps)));
      },
      this,
    );
    appleRoot.on('lift', () => this.letGo(), this);
    red.on('lift', () => this.wake(), this);
  }

  override update(): void {
    const { graphics2, startNode, endPoint } = this;
    if (!startNode || !endPoint || this.isOver) return;
    graphics2.clear();
    strokeLine(graphics2, startNode.position, endPoint);
  }

  private begin(location: Point): void {
    this.gameBase.onClickSound();
    if (this.isOver || this.startNode) return;
    this.first = this.appleAt(location);
    this.startNode = this.first;
  }

  /** The stroke only grows, and may come back onto its first apple. */
  private draw(location: Point): void {
    if (this.isOver) return;
    this.endPoint = this.graphics2.node.toLocal(location);
    const { startNode, alreadyConnected } = this;
    const apple = this.appleAt(location);
    if (!startNode || !apple || alreadyConnected.includes(apple) || !this.isBeside(apple, startNode)) return;
    strokeLine(this.graphics, startNode.position, apple.position);
    alreadyConnected.push(apple);
    this.startNode = apple;
  }

  private letGo(): void {
    if (this.isOver) return;
    this.endPoint = null;
    this.graphics2.clear();
  }

  private appleAt(location: Point): Node | null {
    const found = this.appleRoot.children.find(
      (apple) => contains(apple.worldBox(), location) && !(apple.name === '1' && this.red.active),
    );
    return found ?? null;
  }

  private isBeside(apple: Node, other: Node): boolean {
    const [a, b] = [apple, other].map((each) => this.appleRoot.children.indexOf(each));
    const across = Math.abs((a % COLUMNS) - (b % COLUMNS));
    return across + Math.abs(Math.floor(a / COLUMNS) - Math.floor(b / COLUMNS)) === 1;
  }

  /** Off it flies. */
  private wake(): void {
    this.gameBase.onClickSound();
    if (this.isAnim) return;
    this.isAnim = true;
    this.getComponent(ClipPlayer)?.play();
    tween(
      this.red,
      to(0.3, { opacity: 0 }),
      hide(),
      call(() => {
        this.isAnim = false;
      }),
    );
  }

  submitHandle(): void {
    if (this.isOver) return;
    this.gameBase.onClickSound();
    if (this.alreadyConnected.length >= ALL) {
      this.gameBase.gameRight(1);
      return;
    }
    this.isOver = true;
    this.graphics2.clear();
    this.gameBase.showWrong();
    this.showMissed();
    this.scheduleOnce(askForRestart, 1);
  }

  /** What the stroke has left out jumps up, and the ladybird with its apple. */
  private showMissed(): void {
    const missed = this.appleRoot.children.filter(
      (apple) => apple !== this.first && !this.alreadyConnected.includes(apple),
    );
    for (const thing of [...missed, this.red]) {
      const { scale } = thing;
      tween(thing, repeat(2, to(0.2, { scale: scale * 1.4 }, 'quadOut'), to(0.2, { scale }, 'quadIn')));
    }
  }
}

function strokeLine(drawing: Drawing, from: Point, into: Point): void {
  drawing.moveTo(from.x, from.y);
  drawing.lineTo(into.x, into.y);
  drawing.stroke();
}
