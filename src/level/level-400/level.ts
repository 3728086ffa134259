import { DrawLineRules } from '../../component/line-game';
import { ClipPlayer, component, type Node } from '../../engine';
import { RigidBody } from '../../engine/physics';

/** How fast they run. */
const RUN = 80;

/** Three who run as soon as something has been drawn, and a lion with his mouth open in their way. */
@component('kvorm_qev_level-400')
export class Level_400 extends DrawLineRules {
  characters: readonly Node[] = [];
  /** The edge of the far side. */
  shore!: Node;

  private haveSetOff = false;

  override start(): void {
    const { drawLine, gameBase } = this;
    drawLine.onFirstDrawEnd = () => {
      this.haveSetOff = true;
      for (const one of this.characters) one.getComponent(ClipPlayer)?.play();
    };
    drawLine.onDrawStartCallBack = () => gameBase.onClickSound();
    drawLine.onTimeEnd = () => {
      if (!gameBase.isGame) return;
      const { x, y } = this.shore.worldPosition;
      const areSafe = this.characters.every(({ worldPosition: at }) => at.x > x && at.y > y);
      if (areSafe) gameBase.gameRight(0.5);
      else gameBase.showWrong(null, 999, true);
    };
  }

  override update(): void {
    if (!this.haveSetOff) return;
    for (const one of this.characters) one.get(RigidBody).velocityX = this.gameBase.isGame ? RUN : 0;
  }
}
