import { swipeOf } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Sound } from '../../engine';

/** So many have to show their faces. */
const ALL = 3;

/** Three people in a lift hide, each behind two things. Whoever is the last to be seen has done it. */
@component('kvorm_qev_level-393')
export class Level_393 extends LevelRules {
  bgNode!: Node;
  /**
   * What hears the finger, one for each figure. Beside it in the figure lie, in this order, what hides it, what
   * hides it then, itself, and the cloud.
   */
  touchArr: Node[] = [];
  xiuSound!: Sound;

  /** Faces seen by now. */
  private currentNoPantsAmount = 0;

  override start(): void {
    for (const face of this.touchArr)
      face.on('lift', (touch) => swipeOf(touch) === 'down' && this.pull(face), this);
  }

  private pull(face: Node): void {
    if (this.currentNoPantsAmount === ALL) return;
    const [outer, inner, , cloud] = face.parent!.children;
    audio.playEffect(this.xiuSound);
    if (outer.active) {
      outer.active = false;
      inner.active = true;
      return;
    }
    inner.active = false;
    this.currentNoPantsAmount++;
    if (this.currentNoPantsAmount < ALL) return;
    cloud.active = true;
    this.gameBase.gameRight(1);
  }
}
