import { Component, component, find, type Node, type Point, Scratch, type Touch } from '../../engine';

/** Lets strokes anywhere on the screen rub its layer away. */
@component('Tessivo3_Daub')
export class Tessivo3_Daub extends Component {
  /** The layer's picture. */
  displayNode: Node | null = null;
  /** The node whose touches the layer hears. */
  touchNode: Node | null = null;

  private radius = 50;
  private last: Point | null = null;

  /** During strokes: where, and the share that is rubbed away. */
  onDaubCallBack: (point: Point, ratio: number) => void = () => {};
  /** On every release that reaches the canvas. */
  onTouchEndCallBack: (touch: Touch) => void = () => {};

  /** Sets the brush and makes the layer whole again. */
  init(radius: number): void {
    this.radius = radius;
    this.layer?.clear();
  }

  override start(): void {
    this.touchNode = find('Canvas');
    const { touchNode } = this;
    if (!touchNode) return;
    touchNode.on('start', this.onTouchStart, this);
    touchNode.on('move', this.onTouchMove, this);
    touchNode.on('lift', this.onTouchEnd, this);
  }

  onTouchStart({ location }: Touch): void {
    this.rub(location, location);
  }

  onTouchMove({ location }: Touch): void {
    this.rub(this.last ?? location, location);
  }

  onTouchEnd(touch: Touch): void {
    this.last = null;
    this.onTouchEndCallBack(touch);
  }

  private get layer(): Scratch | null {
    const { displayNode } = this;
    return (
      displayNode &&
      (displayNode.getComponent(Scratch) ?? displayNode.addComponent(Scratch, { kind: 'erase' }))
    );
  }

  private rub(from: Point, into: Point): void {
    this.last = into;
    const { layer, displayNode } = this;
    if (!layer || !displayNode || !this.isRunning) return;
    layer.dab(displayNode.toLocal(from), this.radius, displayNode.toLocal(into));
    this.onDaubCallBack(into, layer.share);
  }
}
