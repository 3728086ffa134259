import {
  type Collider,
  Component,
  component,
  type Figure,
  instantiate,
  type Node,
  remove,
  stopAll,
  to,
  tween,
} from '../../engine';

/** Where the newest colour stands in the tube, and the step to the one above it. */
const [LOWEST, STEP] = [75, 43];
const SECONDS = 0.3;

/** A colour in the tube, and the region that it came from. */
interface BlockData {
  tag: number;
  color: string;
}

/** A dropper. Its tube holds colours, the newest lowest. */
@component('DropPaintNeedle')
export class DropPaintNeedle extends Component {
  /** The template of a colour in the tube. */
  block!: Node;
  needleDragon!: Figure;

  blockDataList: BlockData[] = [];
  blockUIList: Node[] = [];

  /** The owner's own: what the tip touches. */
  onCollisionEnter(_other: Collider, _self: Collider): void {}
  onCollisionStay(_other: Collider, _self: Collider): void {}
  onCollisionExit(_other: Collider, _self: Collider): void {}

  addBlock(data: BlockData): void {
    const block = instantiate(this.block);
    block.put({ color: data.color, active: true });
    this.blockDataList.push(data);
    this.blockUIList.push(this.block.parent!.add(block));
    this.lineUp();
    block.scale = 0;
    tween(block, to(SECONDS, { scale: 1 }));
  }

  popBlock(): BlockData {
    const block = this.blockUIList.pop()!;
    stopAll(block);
    tween(block, to(SECONDS, { scale: 0 }), remove());
    this.lineUp();
    return this.blockDataList.pop()!;
  }

  private lineUp(): void {
    const highest = this.blockUIList.length - 1;
    for (const [index, block] of this.blockUIList.entries()) {
      stopAll(block);
      block.put({ zIndex: -index, scale: 1 });
      tween(block, to(SECONDS, { y: LOWEST + STEP * (highest - index) }));
    }
  }

  showNeedleAnim(): void {
    const figure = this.needleDragon;
    figure.play('a', 1);
    figure.onComplete = () => {
      figure.onComplete = null;
      figure.play('b', 1);
    };
  }
}
