import { makeDraggable } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, delay, type Figure, type Node, to, tween } from '../../engine';

/** The sun can't be lifted higher than this. */
const NOON = 239.438;
/** Here the sun sets by itself, down to where the hills hide it. */
const [DUSK, SET] = [119.044, -143.103];
/** Where the moon comes to a rest. */
const MOON = 208.785;

/** Bone, ball and garlic tell nothing about three men in the sun. The night does. */
@component('kvorm_qev_level-72')
export class Level_72 extends SelfContained {
  sunNode!: Node;
  moonNode!: Node;
  nightNode!: Node;
  /** Its children can be dragged, to no avail. */
  goodsRootNode!: Node;
  manC!: Node;
  werewolfNode!: Node;
  /** The two who are none. */
  others: Figure[] = [];

  override onLoad(): void {
    offerGoods(this.goodsRootNode.children, this, { when: () => !this.isWin });
    makeDraggable(this.sunNode, this, {
      when: (touch) => !isMultiTouch(touch) && !this.isWin && this.sunNode.y + touch.delta.y <= NOON,
      axis: 'y',
    });
  }

  override update(): void {
    if (!this.isWin && this.sunNode.y <= DUSK) this.nightfall();
  }

  private nightfall(): void {
    this.solve({ start: 2, solved: 0.2, finished: 2 }, true);
    const rise = () => {
      tween(this.nightNode, to(0.8, { opacity: 50 }, 'expoOut'));
      tween(
        this.moonNode,
        to(0.8, { y: MOON }, 'expoOut'),
        call(() => this.change()),
      );
    };
    tween(this.sunNode, to(0.5, { y: SET }, 'expoOut'), delay(0.2), call(rise));
  }

  private change(): void {
    this.manC.active = false;
    this.werewolfNode.active = true;
    for (const each of this.others) each.play('afraid');
  }
}
