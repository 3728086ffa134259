import { PieceLevel } from '../../component/piece-level';
import { audio, component, type Node, type Sound } from '../../engine';

/** A toy without an end: a light switch that can be pressed as often as nobody lets you at home. */
@component('kvorm_qev_level-956')
export class Level_956 extends PieceLevel {
  /** The toy by day and by night. */
  m2!: Node;
  m3!: Node;
  switch!: Sound;

  override onLoad(): void {
    this.m3.active = false;
  }

  clickBtn(): void {
    audio.playEffect(this.switch);
    this.m3.active = !this.m3.active;
    this.m2.active = !this.m2.active;
  }
}
