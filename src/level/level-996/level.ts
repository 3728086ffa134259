import { PieceLevel } from '../../component/piece-level';
import { component, type Node, Sprite } from '../../engine';

/** Four animals race, but the floodlight was there before them all. */
@component('kvorm_qev_level-996')
export class Level_996 extends PieceLevel {
  /** The light on the track. */
  beam!: Node;

  override onLoad(): void {
    const { beam } = this;
    // Beside it the sky is dark, and nobody's answer.
    beam.touchParts.outline = (point) => beam.get(Sprite).shows(beam.toLocal(point));
  }

  onPeople(): void {
    this.gameBase.gameRight();
  }
}
