import { glide, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  hide,
  type Node,
  type Point,
  randomOf,
  type Sound,
  stopAll,
  to,
  tween,
  vec,
} from '../../engine';

/** The bird dodges so far to one of the sides. */
const ASIDE = 209.565;
/** Where the next pebble comes from: the heap beside the sling. */
const HEAP = vec(254.596, -408.002);
/** Seconds of the great stone's flight: less than the bird needs to get away. */
const FLIGHT = 0.25;

/** A bird at a fair dodges every pebble. It is not quick enough for something as large as itself. */
@component('kvorm_qev_level-411')
export class Level_411 extends LevelRules {
  /** The bird. */
  birlNode!: Node;
  /** The pebble in the sling. */
  stonesNode!: Node;
  /** The sling, where it is let go. */
  touchNode!: Node;
  largeStonesNode!: Node;
  /** The sling's pouch. */
  largeStonesPosNode!: Node;
  /** What the great stone has pressed into the grass: its shadow lies there. */
  dent!: Node;
  /** The rubber: drawn back, and let go. */
  rope0!: Node;
  rope1!: Node;
  trajectoryNode!: Node;
  xiuSound!: Sound;
  hitSound!: Sound;
  /** Things that only click. */
  clickNode: Node[] = [];

  /** A shot is under way. */
  private isMove = false;
  /** The great stone is in the pouch. */
  private isPair = false;
  private largeStoneStartPos!: Point;

  override start(): void {
    const { gameBase, largeStonesNode, touchNode } = this;
    this.largeStoneStartPos = largeStonesNode.position;
    for (const node of this.clickNode) node.on('start', () => gameBase.onClickSound(), this);
    makeDraggable(largeStonesNode, this, {
      when: () => !this.isPair,
      onMove: () => void (this.dent.active = false),
      onDrop: () => this.load(),
    });
    gameBase.regTouchEvent(touchNode, null, null, () => this.letGo());
  }

  // ---- The great stone ---------------------------------------------------------------------------------

  private load(): void {
    const { gameBase, largeStonesNode, largeStonesPosNode } = this;
    if (!largeStonesNode.overlaps(largeStonesPosNode)) {
      gameBase.showWrong(largeStonesNode);
      glide(largeStonesNode, this.largeStoneStartPos, 0.2).ended.then((end) => {
        if (end === 'done') this.dent.active = true;
      });
      return;
    }
    tween(
      largeStonesNode,
      to(0.2, largeStonesPosNode.position),
      call(() => {
        this.stonesNode.active = false;
        this.isPair = true;
      }),
    );
  }

  // ---- The shots ---------------------------------------------------------------------------------------

  private letGo(): void {
    if (this.isMove) return;
    this.isMove = true;
    audio.playEffect(this.xiuSound);
    if (this.isPair) this.hit();
    else this.miss();
  }

  private miss(): void {
    this.stonesNode.getComponent(ClipPlayer)?.play();
    this.snap(true);
    this.scheduleOnce(() => {
      this.trajectoryNode.active = true;
    }, 0.3);
    this.dodge(() => this.reload());
  }

  /** To one side and back. */
  private dodge(onBack: () => void): void {
    tween(
      this.birlNode,
      to(0.4, { x: randomOf([-ASIDE, ASIDE]) }),
      call(() => {
        this.trajectoryNode.active = false;
      }),
      delay(0.3),
      to(0.4, { x: 0 }),
      call(onBack),
    );
  }

  private reload(): void {
    const { stonesNode } = this;
    // The great stone may have come meanwhile.
    stonesNode.put({ scale: 1, opacity: 255, position: HEAP, active: !this.isPair });
    this.snap(false);
    tween(
      stonesNode,
      to(0.3, { x: 0 }),
      call(() => {
        this.isMove = false;
        if (this.isPair) stonesNode.active = false;
      }),
    );
  }

  private snap(isLoose: boolean): void {
    this.rope0.active = !isLoose;
    this.rope1.active = isLoose;
  }

  private hit(): void {
    const { birlNode, largeStonesNode, gameBase } = this;
    this.snap(true);
    largeStonesNode.getComponent(ClipPlayer)?.play();
    this.dodge(() => {});
    this.scheduleOnce(() => {
      stopAll(birlNode);
      audio.playEffect(this.hitSound);
      birlNode.getComponent(ClipPlayer)?.play();
      tween(largeStonesNode, to(0.3, { opacity: 0 }), hide());
    }, FLIGHT);
    gameBase.gameRight(FLIGHT + 1.3);
  }
}
