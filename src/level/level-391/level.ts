import { DaubRules } from '../../component/daub-game';
import { audio, component, type Node, type Sound } from '../../engine';

/** Cream, and under it a clown's paint: the party was a success. She is still under both. */
@component('kvorm_qev_level-391')
export class Level_391 extends DaubRules {
  starNode!: Node;
  starSound!: Sound;

  protected readonly thresholds = [0.6, 0.7];

  protected override onFull(index: number): void {
    if (index === 0) {
      this.daubGame.daubs[1].canDraw = true;
      return;
    }
    this.starNode.active = true;
    audio.playEffect(this.starSound);
    this.gameBase.gameRight(1);
  }
}
