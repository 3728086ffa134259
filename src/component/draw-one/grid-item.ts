import { Component, component, type Node } from '../../engine';

/** A cell: its floor, and the pieces of line of which it shows one. */
@component('DrawOneGridItem')
export class DrawOneGridItem extends Component {
  nPlane!: Node;
  /** 0 to 3: straight on; 4 to 7: an end; 8 to 11: corners. */
  lineTypeNode: Node[] = [];

  type = 0;
  currLine: Node | null = null;

  override onLoad(): void {
    this.hideAllLine();
  }

  setType(type: number): void {
    this.type = type;
    this.onReflesh();
  }
  private onReflesh(): void {
    this.nPlane.opacity = this.type > 0 ? 255 : 0;
  }

  showLine(piece: number): void {
    this.hideAllLine();
    const line = this.lineTypeNode[piece];
    if (!line) return;
    line.opacity = 255;
    this.currLine = line;
  }

  /** Turns the arrows of a corner for a line that comes from above or below. Other pieces have one way alone. */
  setArrowFlip(piece: Node, isTurned: boolean): void {
    const [a1, a2, fixed1, fixed2] = ['a1', 'a2', 'fixed1', 'fixed2'].map((name) => piece.child(name));
    if (!a1 || !a2) return;
    for (const arrow of [a1, a2]) arrow.scaleX = isTurned ? -1 : 1;
    fixed1?.put({ active: !isTurned });
    fixed2?.put({ active: isTurned });
  }

  hideAllLine(): void {
    for (const line of this.lineTypeNode) line.opacity = 0;
  }
}
