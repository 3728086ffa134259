import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** So near, in units, one can hand somebody paper. */
const NEAR = 200;

/** The roll is empty, and somebody stands at the mirror who is wrapped in paper from head to foot. */
@component('kvorm_qev_level-456')
export class Level_456 extends LevelRules {
  paperNode!: Node;
  boy!: Node;
  /** What she says when somebody pulls at her. */
  pulled!: Node;
  /** How it sounds when three thousand years come off. */
  unwindSound!: Sound;

  override onLoad(): void {
    const { paperNode, boy, gameBase } = this;
    const homes = new Homes([paperNode]);
    makeDraggable(paperNode, this, {
      onStart: () => gameBase.playClickSound(),
      onDrop: () => {
        if (boy.distanceTo(paperNode) < NEAR) {
          this.unwind();
          return;
        }
        homes.send(paperNode, 0.2);
        remark(this.pulled);
      },
    });
  }

  onClickBg(touch: Touch): void {
    this.gameBase.showWrong(touch);
  }

  private unwind(): void {
    const { paperNode, gameBase } = this;
    paperNode.offOwner(this);
    paperNode.active = false;
    audio.playEffect(this.unwindSound);
    gameBase.gameRight(1);
  }
}
