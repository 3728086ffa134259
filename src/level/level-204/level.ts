import { DrawPhysicsLineGame } from '../../component/line-game';
import type { Portal } from '../../component/portal';
import { audio, component, type Node, type Sound } from '../../engine';
import type { RigidBody } from '../../engine/physics';

/** How fast the bed sets off, in units a second. */
const PUSH = 130;
/** How much of its lean the bed takes on in each step. */
const LEANS = 0.15;
/** Seconds from the portal to the desk. */
const LANDS_IN = 1;

/** A sleeper's bed rolls out of the house. Turned round below, it finds the portal to his office. */
@component('kvorm_qev_level-204')
export class Level_204 extends DrawPhysicsLineGame {
  /** The one that leads to the office. */
  mainProtal!: Portal;
  transferSound!: Sound;
  transferEff!: Node;
  bed!: RigidBody;

  override start(): void {
    this.mainProtal.onTransfer = (traveller) => this.arrive(traveller);
  }

  override onFirstDrawEnd(): void {
    this.bed.velocityX = PUSH;
  }

  /** The bed lies on the slope that it slides down. */
  override update(): void {
    const { velocityX, velocityY, node } = this.bed;
    const slope = velocityX ? (Math.atan(velocityY / velocityX) * 180) / Math.PI : 0;
    node.angle += (slope - node.angle) * LEANS;
  }

  private arrive(traveller: Node): void {
    if (!this.isGame || traveller !== this.bed.node) return;
    // He has arrived, wherever his speed would carry him.
    this.bed.linearVelocity = { x: 0, y: 0 };
    this.transferEff.active = true;
    audio.playEffect(this.transferSound);
    this.gameRight(LANDS_IN);
  }

  override onTimeEnd(): void {
    this.showWrong();
  }
}
