import { Homes, isTap, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { by, call, component, delay, forever, type Node, type Touch, to, tween } from '../../engine';

/** A row of ice creams, and one of them is plastic. The sun knows which. */
@component('kvorm_qev_level-635')
export class Level_635 extends LevelRules {
  /** The sun can be taken along; its second child is its body. */
  sunRoot!: Node;
  /** The place above the ice creams. */
  sunPos!: Node;
  light!: Node;
  /** Each has a first child that shows what the heat does to it, and a second one as it was before. */
  iceCream!: Node;

  private sunRootStartPos!: Homes;

  override onLoad(): void {
    const { sunRoot } = this;
    this.sunRootStartPos = new Homes([sunRoot]);
    makeDraggable(sunRoot, this, {
      when: () => !this.isWin,
      onStart: () => this.gameBase.onClickSound(),
      onEnd: (touch) => this.letGo(touch),
    });
  }

  private letGo(touch: Touch): void {
    const { sunRoot, sunPos, iceCream } = this;
    const body = sunRoot.child(1)!;
    // Above the row, or right on one of them.
    if ([sunPos, ...iceCream.children].some((place) => body.overlaps(place))) {
      this.shine();
      return;
    }
    if (isTap(touch)) this.gameBase.shakeNode(body);
    else this.gameBase.showWrong(touch);
    this.sunRootStartPos.send(sunRoot, 0.3);
  }

  private shine(): void {
    const { sunRoot, sunPos, light } = this;
    this.isWin = true;
    light.active = true;
    tween(light, forever(by(2, { angle: 360 })));
    tween(
      sunRoot,
      to(0.3, sunPos.position),
      delay(0.5),
      call(() => this.melt()),
    );
  }

  private melt(): void {
    for (const ice of this.iceCream.children) {
      const [after, before] = ice.children;
      tween(after, to(0.5, { opacity: 255 }));
      tween(before, to(0.5, { opacity: 0 }));
    }
    this.gameBase.gameRight(1.5);
  }
}
