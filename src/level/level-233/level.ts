/*
 * Counts the fingers on the leaks and lets the water figure show the result. One finger closes a
 * spout, a lifted finger brings back the idle clip, and a count of two wins. Transitions go
 * through `flow`, which plays one clip to its end and then loops another.
 */
import { LevelRules } from '../../component/level-base';
import { audio, component, type Figure, type Node, type Sound } from '../../engine';

/** Her hose has two leaks. With a finger on each, the water gets where it should. */
@component('kvorm_qev_level-233')
export class Level_233 extends LevelRules {
  waterSpine!: Figure;
  /**
   * Order matters: index 0 picks the `b` clips, which close `spout0`, and any other index the `c`
   * clips.
   */
  touchNodes: Node[] = [];
  endSound!: Sound;

  /** Fingers on leaks. */
  private touchNum = 0;

  override start(): void {
    for (const [index, leak] of this.touchNodes.entries()) {
      leak.on('start', () => this.press(index), this);
      leak.on('lift', () => this.release(), this);
    }
  }

  /** Once this, and from then on that. */
  private flow(once: string, then: string): void {
    // The old callback goes first, so that an interrupted transition can't start its own follow-up
    // over the new clip.
    const { waterSpine: water } = this;
    water.onComplete = null;
    water.setAnimation(0, once, false);
    water.onComplete = () => {
      water.onComplete = null;
      water.setAnimation(0, then, true);
    };
  }

  private press(index: number): void {
    if (!this.gameBase.isGame) return;
    this.gameBase.onClickSound();
    this.touchNum++;
    if (this.touchNum === 2) this.finish();
    else if (index === 0) this.flow('b01', 'b02');
    else this.flow('c01', 'c02');
  }

  /**
   * Dropping the callback keeps a half-played transition from replacing `a`. Once `isGame` is
   * false, lifting a finger leaves the closing clips alone.
   */
  private release(): void {
    if (!this.gameBase.isGame) return;
    this.touchNum--;
    this.waterSpine.onComplete = null;
    this.waterSpine.setAnimation(0, 'a', true);
  }

  private finish(): void {
    this.gameBase.gameRight(3);
    this.flow('d', 'e');
    audio.playEffect(this.endSound);
  }
}
