import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { by, call, component, delay, forever, type Node, to, tween } from '../../engine';

/** A row of ice creams, and one of them is plastic. The sun knows which. */
@component('kvorm_qev_level-635')
export class Level_635 extends LevelRules {
  /** The sun can be taken along; its second child is its body. */
  sunRoot!: Node;
  /** The place over the ice creams. */
  sunPos!: Node;
  light!: Node;
  /** Each has a first child that shows what the heat does to it, and a second one as it was before. */
  iceCream!: Node;

  override onLoad(): void {
    const { sunRoot, sunPos } = this;
    const takes = () => sunRoot.child(1)!.overlaps(sunPos) && this.shine();
    offerGoods([sunRoot], this, { clicks: true, takes });
  }

  private shine(): true {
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
    return true;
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
