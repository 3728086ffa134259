import { FloatEffect } from '../../component/float-effect';
import { makeDraggable } from '../../component/gesture';
import { isCentreInside, isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, type Figure, host, type Node, to, tween } from '../../engine';

/**
 * What takes five minutes, and what takes an hour? A toilet alone does, and a toilet with a phone.
 * Every release judges the whole formula.
 */
@component('kvorm_qev_level-25')
export class Level_25 extends SelfContained {
  /** Who waits outside: not seen until an hour has gone by. */
  bgNode!: Node;
  closestoolNode: Node[] = [];
  /** The places of the formula: one alone, and two that are added up. */
  containerNode: Node[] = [];
  phoneNode!: Node;
  clock!: Figure;

  /** What fills each place. */
  private pairNode: Node[] = [];

  override start(): void {
    this.bgNode.active = false;
    for (const item of this.items) {
      makeDraggable(item, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isWin,
        isRaised: true,
        onDrop: () => this.judge(),
      });
    }
  }

  private get items(): Node[] {
    return [this.phoneNode, ...this.closestoolNode];
  }

  private judge(): void {
    const alone = this.closestoolNode.find((toilet) => isCentreInside(toilet, this.containerNode[0]));
    if (!alone) {
      host.log('error', '第一个位置就不对！');
      return;
    }
    const sum = this.sum();
    if (!sum) return;
    this.isWin = true;
    this.pairNode = [alone, ...sum];
    this.pairNode.forEach((item, place) => {
      const arrive = call(() => place === 0 && this.pass());
      tween(item, to(0.2, this.containerNode[place].position), arrive);
    });
  }

  /** The phone and a toilet in the places of the sum, in either order. */
  private sum(): [Node, Node] | null {
    const { phoneNode: phone, closestoolNode: toilets } = this;
    const [, first, second] = this.containerNode;
    const isIn = (item: Node, place: Node) => item.overlaps(place);
    const right = isIn(phone, first) && toilets.find((toilet) => isIn(toilet, second));
    if (right) return [phone, right];
    const left = isIn(phone, second) && toilets.find((toilet) => isIn(toilet, first));
    return left ? [left, phone] : null;
  }

  /** An hour goes by, and somebody else would like to come in. */
  private pass(): void {
    this.clock.play('hour');
    this.bgNode.active = true;
    const rest = () => {
      for (const item of this.items) item.child(0)?.getComponent(FloatEffect)?.stop();
    };
    this.succeed({ start: 0.2, solved: 0.2, finished: 1.5, onShow: rest });
  }
}
