import { LevelRules } from '../../component/level-base';
import {
  add,
  ClipPlayer,
  call,
  component,
  distance,
  type FrameAnim,
  hide,
  host,
  type Node,
  stopAll,
  to,
  tween,
} from '../../engine';

/** So far from its place the sticker comes off. */
const FAR = 100;
/** Where a wrong answer shows. */
const MARK = { x: 0, y: -233.336 };

/** A wheel on which every field says the same, and always the same one wins. One is only covered by a sticker. */
@component('kvorm_qev_level-479')
export class Level_479 extends LevelRules {
  diskNode!: Node;
  /** The fields' places, clockwise in degrees. */
  startAngle = 33;
  angleInterval = 50;
  itemAmount = 7;
  /** The field on which the wheel stops, counted from 1. */
  resultIndex = 3;
  /** The sticker, and where it was stuck. */
  gaizi!: Node;
  gaizi0!: Node;
  /** The lamps round the wheel. */
  plate!: FrameAnim;
  /** The button. */
  confirm!: Node;

  /** The sticker is off. */
  isPair = false;

  isSpinning = false;

  override start(): void {
    this.gaizi.on('move', ({ delta }) => this.peel(delta), this);
  }

  /** The wheel may stand at any angle: the finger's way counts in the world. */
  private peel(delta: { x: number; y: number }): void {
    const { gaizi, gaizi0 } = this;
    if (this.isPair) return;
    gaizi.worldPosition = add(gaizi.worldPosition, delta);
    if (distance(gaizi.worldPosition, gaizi0.worldPosition) < FAR) return;
    this.isPair = true;
    this.isWin = this.isSpinning;
    stopAll(gaizi);
    tween(gaizi, to(0.4, { opacity: 0 }), hide());
  }

  startRun(): void {
    if (this.isSpinning || this.isWin) return;
    const { diskNode, confirm } = this;
    const angles = Array.from(
      { length: this.itemAmount },
      (_, index) => this.startAngle + this.angleInterval * index,
    );
    const turned = ((-diskNode.angle % 360) + 360) % 360;
    confirm.getComponent(ClipPlayer)?.stop();
    confirm.scale = 1;
    this.isSpinning = true;
    this.isWin = this.isPair;
    const way = 1800 + angles[this.resultIndex - 1] - turned;
    tween(
      diskNode,
      to(4 + 2 * host.random(), { angle: diskNode.angle - way }, 'cubicOut'),
      call(() => this.stopped()),
    );
  }

  private stopped(): void {
    this.isSpinning = false;
    if (!this.isPair) {
      const { wrongNode } = this.gameBase;
      if (wrongNode) wrongNode.position = MARK;
      this.gameBase.showWrong();
      this.confirm.getComponent(ClipPlayer)?.play();
      return;
    }
    this.getComponent(ClipPlayer)?.play();
    this.plate.playLoop();
    this.scheduleOnce(() => {
      this.plate.isPlaying = false;
      this.gameBase.gameRight();
    }, 1.5);
  }
}
