import { audio, collisions, component, type Point, type Sound } from '../../engine';
import { DaubGameBase } from '../daub-game';

/** A razor that has taken no hair for so many seconds is on its way to some, or back to the floor. */
const DONE = 0.25;

/** A razor takes the hair off somebody's legs. What it must not touch are colliders on the level's own node. */
@component('Shaving')
export class Shaving extends DaubGameBase {
  /** Sounds for as long as the razor is in hand. */
  cutHairSound: Sound | null = null;
  /** More than this share has to go. */
  enough = 0.75;
  /** Whether there is something that the razor must not touch. */
  hasObstacle = false;

  private soundID = 0;
  /** How much was shaved at the last hair that fell. */
  private shaved = 0;
  /** Seconds since then, or since the razor was taken up. */
  private idle = Infinity;
  /** The razor is over what it must not touch. */
  private isOver = false;

  override start(): void {
    super.start();
    if (this.hasObstacle) collisions.runFor(this);
  }

  override update(dt: number): void {
    super.update(dt);
    this.idle += dt;
  }

  override onItemDragStart(): void {
    this.idle = Infinity;
    this.daubs[0].canDraw = true;
    this.soundID = audio.playEffect(this.cutHairSound, true);
  }

  /** The razor stays where it was put down. */
  override onItemDragEnd(): void {
    this.rest();
    if (this.isOver) this.slip();
  }

  private rest(): void {
    this.daubs[0].canDraw = false;
    audio.stop(this.soundID);
  }

  override onDaubCallBack(_point: Point, ratio: number): void {
    if (ratio > this.shaved) this.idle = 0;
    this.shaved = ratio;
    if (ratio <= this.enough) return;
    this.daubs[0].drawFinish();
    this.gameRight();
    this.resetAllItemPos();
    audio.stop(this.soundID);
  }

  /** Who passes by, on the way to the hair or back, has shaved nothing wrong. */
  onCollisionEnter(): void {
    this.isOver = true;
    if (this.idle <= DONE) this.slip();
  }

  onCollisionExit(): void {
    this.isOver = false;
  }

  /** All hair is back, and the razor is at home: no finger shaves without it. */
  private slip(): void {
    if (!this.isGame) return;
    this.isOver = false;
    this.daubs[0].reset();
    this.showWrong();
    this.rest();
  }

  override onDestroy(): void {
    audio.stop(this.soundID);
  }
}
