/*
 * Builds a masked box of fixed size with a column of text lines that a scroll view moves. Lines go
 * into the inner content node, whose layout stacks them and grows with them.
 */
import { Layout, Mask, Node, ScrollView } from '../../engine';
import { box, textLine } from './uiTools';

/** A scrolling column of lines. */
export class DebugList {
  readonly node: Node;
  readonly content: Node;
  readonly scroll: ScrollView;

  constructor(
    name: string,
    private readonly width: number,
    height: number,
  ) {
    this.node = box(name, width, height, '#000000', 0.3);
    this.node.addComponent(Mask);
    // Anchored at its top edge and placed at the box's upper border, so the column grows downwards
    // from there.
    this.content = new Node('content').put({ width, anchorY: 1, y: height / 2 });
    this.content.addComponent(Layout, { kind: 'column', spacingY: 4, grows: true });
    this.node.add(this.content);
    this.scroll = this.node.addComponent(ScrollView, { content: this.content });
  }

  add(text: string, color?: string, onTap?: () => void): void {
    const line = this.content.add(textLine(text, this.width - 12, color));
    if (onTap) line.on('end', onTap);
  }
  clear(): void {
    this.content.destroyAllChildren();
    this.scroll.scrollToTop();
  }
  toBottom(): void {
    // The layout is brought up to date first, so that the scroll goes by a height that includes
    // lines just added.
    this.content.getComponent(Layout)?.updateNow();
    this.scroll.scrollToBottom();
  }
}
