import { FOUND, OptionLevel } from '../../component/detective';
import { GameState } from '../../component/self-contained';
import { call, component, type Figure, type Label, type Node, to, tween } from '../../engine';

/** Two women, one husband. The certificate would tell, if it weren't in somebody's handbag. */
@component('kvorm_qev_level-70')
export class Level_70 extends OptionLevel {
  /** The certificate, in the handbag and open. */
  book!: Node;
  licenseNode!: Node;
  /** How much evidence there is. */
  amountLabel!: Label;
  optionANode!: Node;
  people: Figure[] = [];

  licenseHandle(): void {
    if (this.gameState !== GameState.Playing) return;
    this.gameState = FOUND;
    this.amountLabel.string = '1/1';
    this.book.active = false;
    const { licenseNode } = this;
    licenseNode.active = true;
    licenseNode.setSiblingIndex(100);
    tween(
      licenseNode,
      to(0.5, { x: 0, y: 0, scale: 1, angle: 0 }, 'expoOut'),
      call(() => {
        for (const each of this.people) each.play('proved');
      }),
    );
  }

  protected isRight(option: Node): boolean {
    return option === this.optionANode;
  }
}
