import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** So near, in units, one can hand somebody paper. */
const NEAR = 200;

/** The roll is empty, and somebody stands at the mirror who is wrapped in paper from head to foot. */
@component('kvorm_qev_level-456')
export class Level_456 extends LevelRules {
  paperNode!: Node;
  boy!: Node;
  /** How it sounds when three thousand years come off. */
  unwindSound!: Sound;

  private homes!: Homes;

  override onLoad(): void {
    const { paperNode, gameBase } = this;
    this.homes = new Homes([paperNode]);
    makeDraggable(paperNode, this, {
      onStart: () => gameBase.playClickSound(),
      onDrop: (touch) => this.offer(touch),
    });
  }

  onClickBg(touch: Touch): void {
    this.gameBase.showWrong(touch);
  }

  private offer(touch: Touch): void {
    const { paperNode, boy, gameBase } = this;
    // Whoever pulls at the loose end holds her far from her middle.
    if (boy.distanceTo(paperNode) >= NEAR && !boy.overlaps(paperNode)) {
      this.homes.send(paperNode, 0.2);
      gameBase.showWrong(touch);
      return;
    }
    paperNode.offOwner(this);
    paperNode.active = false;
    audio.playEffect(this.unwindSound);
    gameBase.gameRight(1);
  }
}
