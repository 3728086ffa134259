import { audio, ClipPlayer, collisions, component, type Point, type Sound } from '../../engine';
import { DaubGameBase } from '../daub-game';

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

  override start(): void {
    super.start();
    if (this.hasObstacle) collisions.enabled = true;
  }

  override onItemDragStart(): void {
    this.daubs[0].canDraw = true;
    this.soundID = audio.playEffect(this.cutHairSound, true);
  }

  /** The razor stays where it was put down. */
  override onItemDragEnd(): void {
    this.daubs[0].canDraw = false;
    audio.stop(this.soundID);
  }

  override onDaubCallBack(_point: Point, ratio: number): void {
    if (ratio <= this.enough) return;
    this.daubs[0].drawFinish();
    this.gameRight();
    this.resetAllItemPos();
    audio.stop(this.soundID);
    this.getComponent(ClipPlayer)?.play();
  }

  /** All hair is back, and the razor is at home. */
  onCollisionEnter(): void {
    if (!this.isGame) return;
    this.daubs[0].reset();
    this.showWrong();
  }

  override onDestroy(): void {
    super.onDestroy();
    audio.stop(this.soundID);
    if (this.hasObstacle) collisions.enabled = false;
  }
}
