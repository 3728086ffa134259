import { DropPaintLevel } from '../../component/drop-paint';
import { component } from '../../engine';

/** A painting to start others from: it tells right and wrong, and makes no sounds of its own. */
@component('kvorm_qev_level-droppaint-template')
export class DropPaintTemplate extends DropPaintLevel {
  override onLoad(): void {
    const game = this.dropPaintGame;
    game.onPaintWrong = (touch) => this.showWrong(touch);
    game.onPaintWin = () => this.gameRight(1);
  }
}
