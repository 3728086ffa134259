import { NumberedLevel } from '../../component/numbered-level';
import {
  audio,
  BoxCollider,
  call,
  collisions,
  component,
  delay,
  distance,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  screen,
  sequence,
  type Touch,
  to,
  tween,
} from '../../engine';
import { type Catcher, FallingPiece } from './falling-piece';

/** Seconds until the first piece falls. */
const PAUSE = 1;
/** Whoever wants to catch something moves the plate at least so far. */
const STEP = 100;
/** The size of everything that falls or catches. */
export const SIZE = 0.7;
/** What the pieces answer with; it is right once all have landed. */
const DONE = 2;
const [MARK, WRONG]: Point[] = [
  { x: 25, y: -350 },
  { x: -50, y: 0 },
];

/** A burger comes down in pieces. The cook runs to and fro below, and one slice on the floor spoils it all. */
@component('kvorm_qev_level413')
export class Level413 extends NumberedLevel implements Catcher {
  /** The plate with the first half of the bun, then what falls, in its order. */
  bagArray: Node[] = [];
  /** The floor. */
  bottomNode!: Node;
  /** The cook's face, as it is when all goes well, and at the end. */
  face!: Sprite;
  calmFace!: Picture;
  shockedFace!: Picture;
  proudFace!: Picture;
  landed!: Sound;
  splash!: Sound;

  /** The piece that falls. */
  startNum = 0;
  /** Every piece has landed. */
  isFinsh = false;
  isMoving = false;
  protected override readonly finishedAfter = 1.5;

  private initParent!: Node;
  private way = 0;
  /** Where the plate stood when the last piece came. */
  private stoodAt = 0;

  private get base(): Node {
    return this.bagArray[0];
  }

  override onLoad(): void {
    this.node.on('start', this.press, this);
    this.node.on('move', this.slide, this);
    this.node.on('lift', this.letGo, this);
    this.initParent = this.base.parent!;
    collisions.runFor(this);
    this.bottomNode.put({ width: screen.width, height: 10 });
    this.bottomNode.addComponent(BoxCollider);
  }

  override start(): void {
    this.scheduleOnce(() => this.productFn(), PAUSE);
  }

  /** Lets the next piece fall; after the last one the burger is done. */
  productFn(): void {
    if (this.isEnd) return;
    if (this.startNum > 0) audio.playEffect(this.landed);
    const index = ++this.startNum;
    const piece = this.bagArray[index];
    if (!piece) {
      this.isFinsh = true;
      this.isMoving = false;
      this.onBtn({ target: this.base }, DONE);
      return;
    }
    piece.active = true;
    const falling = piece.addComponent(FallingPiece);
    const isLeftAlone = Math.abs(this.base.x - this.stoodAt) < STEP;
    this.stoodAt = this.base.x;
    falling.init({ level: this, parent: this.base, lastNode: this.bagArray[index - 1], index, isLeftAlone });
  }

  onBtn({ target }: { target: Node }, data: number): void {
    if (this.isEnd) return;
    if (data === DONE && this.isFinsh) {
      this.isEnd = true;
      this.eggAnimation();
      return;
    }
    this.face.frame = this.shockedFace;
    audio.playEffect(this.splash);
    this.playWrongAction(target, WRONG, () => this.init());
  }

  /** Clears the plate and begins anew. */
  init(): void {
    for (const [index, node] of this.bagArray.entries()) {
      node.scale = SIZE;
      if (index === 0) continue;
      node.getComponent(FallingPiece)?.destroy();
      node.parent = this.initParent;
      node.zIndex = index;
      node.active = false;
    }
    this.startNum = 0;
    this.base.x = 0;
    this.stoodAt = 0;
    this.face.frame = this.calmFace;
    const collider = this.base.getComponent(BoxCollider);
    if (collider) collider.enabled = true;
    this.scheduleOnce(() => this.productFn(), PAUSE);
  }

  /** Straightens the pile, from below upwards. */
  eggAnimation(): void {
    const last = this.bagArray.length - 1;
    for (const [index, node] of this.bagArray.entries()) {
      const straighten = sequence<Node>(delay(0.1 * index), to(0.2, { x: 0 }));
      tween(
        node,
        straighten,
        call(() => void (index === last && this.serve())),
      );
    }
  }

  private serve(): void {
    this.face.frame = this.proudFace;
    this.playRightAction(this.node, MARK);
  }

  // ---- The cook follows any finger -----------------------------------------------------------------------

  private press(): void {
    if (this.isEnd) return;
    this.isMoving = true;
    this.way = 0;
  }

  private slide({ previousLocation, location, delta }: Touch): void {
    if (!this.isMoving) return;
    this.way += distance(previousLocation, location);
    const x = this.base.x + delta.x;
    if (this.way > 1 && Math.abs(x) + this.base.width / 2 <= screen.width / 2) this.base.x = x;
  }

  private letGo(): void {
    this.isMoving = false;
    this.playBtnAudio();
  }
}
