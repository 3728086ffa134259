import { ActionUtils } from '../../component/action-utils';
import { follow } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Sound, stopAll, tween } from '../../engine';

/** So many knocks, and one sees stars. */
const KNOCKS = 3;

/** There are no stars in the sky tonight, whatever one moves. Who wears a pot has his own. */
@component('kvorm_qev_level-490')
export class Level_490 extends LevelRules {
  head!: Node;
  /** Holds what can be moved and hides no star. */
  goods!: Node;
  /** The camper before and after. */
  face0!: Node;
  face1!: Node;
  potSound!: Sound;

  times = 0;

  override onLoad(): void {
    this.head.on('start', this.knock, this);
    for (const thing of this.goods.children) {
      thing.on('start', () => this.gameBase.onClickSound(), this);
      thing.on('move', (touch) => follow(thing, touch), this);
    }
  }

  private knock(): void {
    const { face0, face1, gameBase } = this;
    gameBase.onClickSound();
    audio.playEffect(this.potSound);
    this.times++;
    stopAll(face0);
    face0.angle = 0;
    tween(face0, ActionUtils.rockAction(0.3, 3 * this.times));
    if (this.times !== KNOCKS) return;
    face0.active = false;
    face1.active = true;
    gameBase.gameRight(1);
  }
}
