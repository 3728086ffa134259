import { audio, collisions, component, type Node, type Point, type Sound, type Touch } from '../../engine';
import { DaubGameBase } from '../daub-game';

/** A razor takes the hair off somebody's legs. What it must not touch are colliders on the level's own node. */
@component('Shaving')
export class Shaving extends DaubGameBase {
  /** Sounds for as long as the razor is in hand. */
  cutHairSound: Sound | null = null;
  /** More than this share has to go. */
  enough = 0.75;
  /** What the razor must not touch, as one sees it. */
  obstacles: Node[] = [];

  private soundID = 0;

  override start(): void {
    super.start();
    if (this.obstacles.length > 0) collisions.runFor(this);
  }

  override onItemDragStart(index: number, touch: Touch): void {
    this.aim(0, index, touch);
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
  }

  /** What was touched starts; all hair is back, and the razor is at home. */
  onCollisionEnter(): void {
    if (!this.isGame) return;
    this.daubs[0].reset();
    const [razor] = this.items;
    const [touched] = [...this.obstacles].sort((a, b) => a.distanceTo(razor) - b.distanceTo(razor));
    this.shakeNode(touched);
    this.showWrong(touched);
  }

  override onDestroy(): void {
    audio.stop(this.soundID);
  }
}
