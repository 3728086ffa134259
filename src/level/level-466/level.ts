import { LevelRules } from '../../component/level-base';
import { takeAway } from '../../component/take-away';
import { audio, call, component, type Node, to, tween } from '../../engine';
import { reveal } from '../../sound';

/** A small pull at the cover is enough. */
const FAR = 269.842 - 243.972;
/** How a guest trembles, in shares of her height. */
const TREMBLE = [1.01, 0.99, 1.01, 0.99, 1];

/** One of the guests is a vampire. What is under the cover tells who: garlic. */
@component('kvorm_qev_level-466')
export class Level_466 extends LevelRules {
  /** The cover. */
  pot!: Node;
  potPos!: Node;
  /** The guest, and what she is. */
  face0!: Node;
  face1!: Node;
  /** The open fire, with the garlic. */
  fire!: Node;

  override start(): void {
    this.face1.on('start', this.accuse, this);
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
    tween(
      this.face0,
      ...TREMBLE.map((scaleY) => to(0.2, { scaleY })),
      call(() => this.unmask()),
    );
  }

  private unmask(): void {
    this.face0.active = false;
    this.face1.active = true;
    audio.playEffect(reveal);
  }

  private accuse(): void {
    this.gameBase.onClickSound();
    this.gameBase.gameRight(0.5);
  }
}
