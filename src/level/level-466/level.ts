import { ActionUtils } from '../../component/action-utils';
import { LevelRules } from '../../component/level-base';
import { takeAway } from '../../component/take-away';
import { audio, call, component, type Node, type Touch, to, tween } from '../../engine';
import { reveal } from '../../sound';

/** A small pull at the pot is enough. */
const FAR = 269.842 - 243.972;
/** How a guest trembles, in shares of her height. */
const TREMBLE = [1.01, 0.99, 1.01, 0.99, 1];

/** One of the guests is a vampire. What is in the pot tells who: garlic. */
@component('kvorm_qev_level-466')
export class Level_466 extends LevelRules {
  pot!: Node;
  potPos!: Node;
  /** The guest, and what she is. */
  face0!: Node;
  face1!: Node;
  /** The open fire, with the garlic. */
  fire!: Node;
  /** Who only looks like one, or sleeps. */
  others: Node[] = [];

  private isShown = false;

  override start(): void {
    for (const guest of [this.face0, this.face1, ...this.others]) guest.on('start', this.accuse, this);
    takeAway(this.pot, this, {
      from: this.potPos,
      far: FAR,
      onGone: () => {
        this.fire.active = true;
        this.scheduleOnce(() => this.tremble(), 0.5);
      },
    });
  }

  private tremble(): void {
    this.isShown = true;
    tween(
      this.face0,
      ...TREMBLE.map((scaleY) => to(0.2, { scaleY })),
      call(() => this.unmask()),
    );
  }

  private unmask(): void {
    const { face0, face1 } = this;
    if (face1.active) return;
    face0.active = false;
    face1.active = true;
    audio.playEffect(reveal);
  }

  /** As long as nobody can tell, no guess is right or wrong: the pot wants to be opened. */
  private accuse(touch: Touch): void {
    if (this.isWin) return;
    if (!this.isShown) {
      tween(this.pot, ActionUtils.hopAction(16, 2));
      return;
    }
    if (this.others.includes(touch.currentTarget)) {
      this.wrongAt(touch);
      return;
    }
    this.unmask();
    this.gameBase.onClickSound();
    this.gameBase.gameRight(0.5);
  }
}
