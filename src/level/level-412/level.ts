import { LevelRules } from '../../component/level-base';
import { takeAway } from '../../component/take-away';
import { audio, ClipPlayer, component, type Node } from '../../engine';
import { mouse } from '../../sound';

/** The piece of cake has to be so far from the mouse. */
const FAR = 200;

/** Everybody watches the hole in the wall. The mouse is in the cake. */
@component('kvorm_qev_level-412')
export class Level_412 extends LevelRules {
  aCakeNode!: Node;
  mouseNode!: Node;
  /** Not the mouse, or not that kind. */
  clickNode: Node[] = [];

  override start(): void {
    const { gameBase, aCakeNode, mouseNode } = this;
    for (const node of this.clickNode) node.on('start', () => gameBase.onClickSound(), this);
    takeAway(aCakeNode, this, {
      from: mouseNode,
      far: FAR,
      onFar: () => {
        this.isWin = true;
        audio.playEffect(mouse);
        this.getComponent(ClipPlayer)?.play();
      },
      onGone: () => gameBase.gameRight(1),
    });
  }
}
