import {
  Component,
  component,
  Figure,
  host,
  instantiate,
  intersects,
  type Node,
  type Touch,
} from '../../engine';
import { follow } from '../gesture';

/** What such a step tells its level. */
interface Owner extends Component {
  startTouch(): void;
  singleAcneBreak?(share: number): void;
  acneHandleSuc?(): void;
  singleBubble?(share: number): void;
  bubbleOver?(): void;
}

/** The level's rules stand first on the root. */
const ownerOf = (node: Node): Owner => node.parent!.components[0] as Owner;

/** Whether the rectangles around two nodes meet. */
const touching = (a: Node, b: Node): boolean => intersects(a.worldBox(), b.worldBox());

/** A tool of its own, which follows one finger until the step is switched off. */
abstract class HandTool extends Component {
  toolNode!: Node;

  protected get owner(): Owner {
    return ownerOf(this.node);
  }

  override start(): void {
    this.toolNode.on('start', () => this.owner.startTouch(), this);
    this.toolNode.on('move', this.carry, this);
  }

  private carry(touch: Touch): void {
    if (touch.touches.length === 1 && this.enabled) follow(this.toolNode, touch);
  }
}

/** Five spots, which vanish where the tool touches them. */
@component('AcneHandle')
export class AcneHandle extends HandTool {
  toolCheckNode!: Node;
  /** The spots; the first child of each is what has to be hit. */
  acneRootNode!: Node;

  isBreakArr = [0, 0, 0, 0, 0];
  breakAmount = 0;

  override update(): void {
    const spots = this.acneRootNode.children;
    const hit = this.isBreakArr.findIndex(
      (isBroken, index) =>
        !isBroken && spots[index] && touching(spots[index].children[0], this.toolCheckNode),
    );
    if (hit >= 0) {
      spots[hit].getComponent(Figure)?.play('animation', 1);
      this.isBreakArr[hit] = 1;
      this.breakAmount++;
      this.owner.singleAcneBreak?.(this.breakAmount / 5);
    }
    if (this.breakAmount === 5) this.owner.acneHandleSuc?.();
  }
}

/** The side of a middling bubble. */
const BUBBLE = 70;

/** Soap that leaves a bubble wherever there is none yet. */
@component('CreateBubble')
export class CreateBubble extends HandTool {
  bubbleRootNode!: Node;
  bubbleItemNode!: Node;
  /** Where bubbles may form. */
  rootCheckNode!: Node;

  maxBubbleAmount = 20;
  isOver = false;

  override update(): void {
    const { bubbleRootNode, maxBubbleAmount } = this;
    const soap = this.toolNode.children[0];
    const isFree = !bubbleRootNode.children.some((bubble) => touching(soap, bubble));
    if (!this.isOver && isFree && touching(soap, this.rootCheckNode)) this.raise();
    if (bubbleRootNode.children.length < maxBubbleAmount) return;
    this.isOver = true;
    this.owner.bubbleOver?.();
  }

  /** Hides what a node touches. Hidden bubbles still count. */
  breakBubble(node: Node): void {
    for (const bubble of this.bubbleRootNode.children) {
      if (bubble.active && touching(bubble, node)) bubble.active = false;
    }
  }

  private raise(): void {
    const { bubbleRootNode, bubbleItemNode, toolNode, maxBubbleAmount } = this;
    const bubble = instantiate(bubbleItemNode);
    const size = BUBBLE * (Math.round((0.7 + host.random() * 0.8) * 10) / 10);
    bubble.width = size;
    bubble.height = size;
    bubble.position = bubbleRootNode.toLocal(toolNode.worldPosition);
    bubble.active = true;
    bubbleRootNode.add(bubble);
    this.owner.singleBubble?.(bubbleRootNode.children.length / maxBubbleAmount);
  }
}

/** Dust flies while the machine is at the nail. It works without its level. */
@component('PolishingMachine')
export class PolishingMachine extends Component {
  machineCheckNode!: Node;
  nailCheckNode!: Node;
  particleNode!: Node;

  override update(): void {
    this.particleNode.active = touching(this.machineCheckNode, this.nailCheckNode);
  }
}
