import { Change, seen } from './changes';
import { Component } from './component';
import { Drawing } from './drawing';
import type { Point } from './geometry';
import { isPaintedIn } from './painted';
import type { Picture } from './picture';

type MaskKind = 'rectangle' | 'ellipse' | 'picture' | 'drawn';

/** Clips all that lies below its node. A drawn one shows the union of what its node's `Drawing` has filled. */
export class Mask extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['kind', 'frame', 'inverted'];

  @seen kind: MaskKind = 'rectangle';
  /** The outline of a picture mask. */
  @seen frame: Picture | null = null;
  /** Shows what lies outside instead. */
  @seen inverted = false;

  /** What a drawn mask is drawn with. */
  get drawing(): Drawing {
    return this.node.getComponent(Drawing) ?? this.node.addComponent(Drawing);
  }

  override onEnable(): void {
    const { node } = this;
    // Touches are clipped by the node's rectangle, or by its picture; a drawn mask without an area clips none.
    node.touchParts.clips = (point) =>
      this.inverted ||
      (this.kind === 'drawn' && (node.width <= 0 || node.height <= 0)) ||
      (node.holds(point) && this.hasOpening(point));
    node.changed(Change.Look);
  }

  private hasOpening(point: Point): boolean {
    const { kind, frame, node } = this;
    return kind !== 'picture' || !frame || isPaintedIn(node.rectangle, frame, node.toLocal(point));
  }

  override onDisable(): void {
    this.node.touchParts.clips = undefined;
    this.node.changed(Change.Look);
  }
}
