import { LevelRules } from '../../component/level-base';
import { stampRing } from '../../component/search-glass';
import { takeAway } from '../../component/take-away';
import { component, type Node } from '../../engine';

/** A thing has to be carried so far from its place. */
const AWAY = 200;
/** The one behind which the shell lies. */
const COVER = '4';

/** Five things lie on the beach, and a shell behind one of them. */
@component('kvorm_qev_level-557')
export class Level_557 extends LevelRules {
  /** Its children are the things, "0" to "4"; those of the other one are their places. */
  touch!: Node;
  touchPos!: Node;
  shell!: Node;
  /** Marks the shell. */
  red!: Node;

  /** A thing fades. */
  private isAnim = false;

  override onLoad(): void {
    for (const thing of this.touch.children)
      takeAway(thing, this, {
        from: this.touchPos.child(thing.name)!,
        far: AWAY,
        fade: 0.3,
        when: () => !this.isAnim,
        onFar: () => void (this.isAnim = true),
        onGone: () => {
          this.isAnim = false;
          if (thing.name === COVER) this.shell.active = true;
        },
      });
  }

  clickShell(): void {
    if (this.isWin) return;
    this.isWin = true;
    this.gameBase.onClickSound();
    stampRing(this.red, () => this.gameBase.gameRight(1));
  }
}
