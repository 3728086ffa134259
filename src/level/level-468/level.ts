import { LevelRules } from '../../component/level-base';
import { takeAway } from '../../component/take-away';
import { audio, ClipPlayer, call, component, type Node, to, tween } from '../../engine';
import { bark } from '../../sound';

/** The grass has to be so far from where it grew. */
const FAR = 120;

/** A wolf lurks in the high grass. Without the grass it is a dog with a pot on its head. */
@component('kvorm_qev_level-468')
export class Level_468 extends LevelRules {
  pot!: Node;
  potPos!: Node;
  dog!: Node;
  grass!: Node;

  override start(): void {
    takeAway(this.grass, this, {
      from: this.potPos,
      far: FAR,
      onFar: () => void (this.isWin = true),
      onGone: () => this.show(),
    });
  }

  private show(): void {
    const { pot, dog, gameBase } = this;
    tween(pot, to(0.3, { opacity: 0 }));
    tween(
      dog,
      to(0.3, { color: '#ffffff', opacity: 255 }),
      call(() => {
        dog.getComponent(ClipPlayer)?.play();
        audio.playEffect(bark);
        gameBase.gameRight(1);
      }),
    );
  }
}
