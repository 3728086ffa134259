import { DrawLineRules } from '../../component/line-game';
import { type Collider, component, type Node } from '../../engine';

/** Who can be hit. */
const Tag = { Penguin: 1, Monster: 2 } as const;

/** A monster of snow stands under a penguin's roost. A snowball that rolls down the slope gets there. */
@component('kvorm_qev_level-399')
export class Level_399 extends DrawLineRules {
  /** What is left of the monster. */
  rest!: Node;

  override start(): void {
    const { drawLine, gameBase } = this;
    drawLine.onBreakObjBeginContact = (_contact, own) => this.strike(own);
    drawLine.onTimeEnd = () => {
      if (gameBase.isGame) gameBase.showWrong(null, 999, true);
    };
    drawLine.onDrawStartCallBack = () => gameBase.onClickSound();
  }

  private strike({ node, tag }: Collider): void {
    const { drawLine, gameBase } = this;
    if (!gameBase.isGame) return;
    drawLine.playBombEff(node);
    drawLine.playBombSound();
    node.active = false;
    if (tag === Tag.Penguin) gameBase.showWrong(null, 999, true, 1);
    if (tag !== Tag.Monster) return;
    this.rest.active = true;
    drawLine.isGame = false;
    gameBase.gameRight(1);
  }
}
