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
    const { m3: nightToy } = this;
    nightToy.active = false;
  }

  clickBtn(): void {
    const { m2: dayToy, m3: nightToy } = this;
    audio.playEffect(this.switch);
    nightToy.active = !nightToy.active;
    dayToy.active = !dayToy.active;
  }
}
