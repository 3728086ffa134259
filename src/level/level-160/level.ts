import { ActionUtils } from '../../component/action-utils';
import { FloatEffect } from '../../component/float-effect';
import { follow } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  audio,
  by,
  call,
  component,
  delay,
  length,
  type Node,
  type Point,
  type Sound,
  scaled,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';
import { thud } from '../../sound';

/** So near its socket, in units, an eyeball finds the rest of the way by itself. */
const NEAR = 55;

/** Six loose eyeballs, and figures with empty sockets. Every pupil looks at the socket where its eyeball belongs. */
@component('kvorm_qev_level-160')
export class Level_160 extends LevelBase {
  eyes: Node[] = [];
  /** The sockets, in the order of their eyeballs. */
  zEyes: Node[] = [];
  zombi: Node[] = [];
  /** What is seen at the end. */
  result!: Node;
  /** The flash. */
  transform!: Node;
  eyeResetSound!: Sound;
  kaca!: Sound;

  /** How far a pupil can leave its middle. */
  radius = 20;
  private matchNum = 0;
  private zombiOriginPos: Point[] = [];

  override start(): void {
    this.zombiOriginPos = this.zombi.map((figure) => figure.position);
    for (const [index, eye] of this.eyes.entries()) {
      this.aim(index);
      eye.on('start', () => this.onClickSound(), this);
      eye.on('move', (touch) => this.drag(index, touch), this);
      eye.on('end', () => this.refuse(index), this);
    }
    for (const [index, figure] of this.zombi.entries()) figure.on('end', () => this.hop(index), this);
  }

  private pupil(index: number): Node {
    return this.eyes[index].find(`sp/e${index + 1}/ez`)!;
  }

  /** From an eyeball to its socket, in the world. */
  private wayHome(index: number): Point {
    return subtract(this.zEyes[index].worldPosition, this.eyes[index].worldPosition);
  }

  private aim(index: number): void {
    const way = this.wayHome(index);
    this.pupil(index).position = scaled(way, Math.min(1, this.radius / (length(way) || 1)));
  }

  private drag(index: number, touch: Touch): void {
    if (!this.isGame) return;
    follow(this.eyes[index], touch);
    this.aim(index);
    if (length(this.wayHome(index)) < NEAR) this.settle(index);
  }

  private settle(index: number): void {
    const eye = this.eyes[index];
    eye.offOwner(this);
    // Whatever else was laid into this socket stays in sight.
    eye.setSiblingIndex(0);
    tween(this.pupil(index), to(0.5, { x: 0, y: 0 }));
    tween(
      eye,
      by(0.5, this.wayHome(index)),
      call(() => {
        if (this.isWin) this.showWinAction();
      }),
    );
    this.matchNum++;
    this.isWin = this.matchNum === this.zEyes.length;
    eye.child('sp')?.getComponent(FloatEffect)?.stop();
    audio.playEffect(this.eyeResetSound);
  }

  /** Let go on a socket that isn't its own, an eyeball shakes its head, as far as it has one. */
  private refuse(index: number): void {
    const eye = this.eyes[index];
    if (!this.zEyes.some((socket) => eye.distanceTo(socket) < NEAR)) return;
    audio.playEffect(thud);
    this.shakeNode(eye.child('sp')!);
  }

  private hop(index: number): void {
    const figure = this.zombi[index];
    this.onClickSound();
    stopAll(figure);
    figure.y = this.zombiOriginPos[index].y;
    tween(figure, ActionUtils.hopAction(10));
  }

  /** A flash, and everybody is in the picture. */
  private showWinAction(): void {
    const { transform: flash } = this;
    stopAll(flash);
    flash.opacity = 0;
    audio.playEffect(this.kaca);
    tween(
      flash,
      to(0.2, { opacity: 255 }),
      call(() => {
        this.result.active = true;
      }),
      to(0.2, { opacity: 0 }),
      delay(0.5),
      call(() => this.gameRight()),
    );
  }
}
