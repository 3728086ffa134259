import { PieceLevel } from '../../component/piece-level';
import { component } from '../../engine';

/** Four animals race, but the floodlight was there before them all. */
@component('kvorm_qev_level-996')
export class Level_996 extends PieceLevel {
  onPeople(): void {
    this.gameBase.gameRight();
  }
}
