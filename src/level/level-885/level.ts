/*
 * Waits for a wig to be dragged near a man's head. Coming within `NEAR` is enough, without letting
 * go: `putOn` then swaps man, crowd and chart one after the other and reports the win at the end.
 * A wig dropped too early is marked wrong and returns to where it lay.
 */
import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  call,
  component,
  delay,
  distance,
  hide,
  type Node,
  type Picture,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** The wig has to come nearer than this. */
const NEAR = 200;

/** Nobody buys balloons from a man in a suit. */
@component('kvorm_qev_level-885')
export class Level_885 extends LevelRules {
  man!: Node;
  /** Who stands there with the wig on. */
  girl!: Node;
  people!: Sprite;
  sf!: Picture;
  /** Sales: down, and up. */
  green!: Node;
  red!: Node;
  checkNode!: Node;
  hair!: Node;

  override onLoad(): void {
    const { hair, checkNode } = this;
    const home = hair.position;
    this.reset();
    this.node.on(
      'end',
      (touch) => {
        // A wig that is let go has its own answer in `onDrop`.
        if (touch.target === hair) return;
        this.onClickSound();
        this.gameBase.showWrong(touch);
      },
      this,
    );
    makeDraggable(hair, this, {
      when: () => !this.isWin,
      onStart: () => this.gameBase.onClickSound(),
      onMove: () => {
        // Both positions are relative to their parents, so wig and `checkNode` need the same one.
        if (distance(hair.position, checkNode.position) < NEAR) this.putOn();
      },
      onDrop: (touch) => {
        this.gameBase.showWrong(touch);
        hair.position = home;
      },
    });
  }

  private reset(): void {
    this.green.opacity = 255;
    this.red.opacity = 0;
  }

  private putOn(): void {
    const { hair, man, girl, green, red } = this;
    // Set before the tweens start, or the next move would call `putOn` again.
    this.isWin = true;
    tween(
      hair,
      to(0.2, this.checkNode.position),
      call(() => {
        // The other figure wears a wig already, so the dragged one can be hidden right after this.
        man.active = false;
        girl.active = true;
        this.people.frame = this.sf;
        tween(
          green,
          delay(0.2),
          to(0.2, { opacity: 0 }),
          call(() => {
            tween(
              red,
              to(0.2, { opacity: 255 }),
              call(() => this.gameBase.gameRight(0.5)),
            );
          }),
        );
      }),
      hide(),
    );
  }
}
