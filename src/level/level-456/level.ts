import { Homes, isTap, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** So near, in units, one can hand somebody paper. */
const NEAR = 200;

/** The roll is empty, and somebody stands at the mirror who is wrapped in paper from head to foot. */
@component('kvorm_qev_level-456')
export class Level_456 extends LevelRules {
  paperNode!: Node;
  /** Whoever pulls at it unwinds her, wherever she stands. */
  looseEnd!: Node;
  boy!: Node;
  /** How it sounds when three thousand years come off. */
  unwindSound!: Sound;

  private homes!: Homes;

  override onLoad(): void {
    const { paperNode, looseEnd, gameBase } = this;
    this.homes = new Homes([paperNode]);
    let isUnwinding = false;
    makeDraggable(paperNode, this, {
      onStart: (touch) => {
        gameBase.playClickSound();
        isUnwinding = looseEnd.holds(touch.location);
      },
      onMove: (touch) => void (isUnwinding && !isTap(touch) && this.unwind()),
      onDrop: (touch) => this.offer(touch),
    });
  }

  onClickBg(touch: Touch): void {
    this.gameBase.showWrong(touch);
  }

  private offer(touch: Touch): void {
    const { paperNode, boy, gameBase } = this;
    if (boy.distanceTo(paperNode) >= NEAR && !boy.overlaps(paperNode)) {
      this.homes.send(paperNode, 0.2);
      gameBase.showWrong(touch);
      return;
    }
    this.unwind();
  }

  private unwind(): void {
    const { paperNode, gameBase } = this;
    paperNode.offOwner(this);
    paperNode.active = false;
    audio.playEffect(this.unwindSound);
    gameBase.gameRight(1);
  }
}
