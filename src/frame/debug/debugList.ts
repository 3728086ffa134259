import { Drawing, Label, Layout, Mask, Node, ScrollView } from '../../engine';

const LINE = { size: 20, color: '#e8f0ff' };

/** A plain box. */
export function box(name: string, width: number, height: number, color: string, alpha = 1): Node {
  const node = Object.assign(new Node(name), { width, height });
  const drawing = node.addComponent(Drawing);
  drawing.fillAlpha = alpha;
  drawing.rect(-width / 2, -height / 2, width, height);
  drawing.fill(color);
  return node;
}

/** A line of text as it is, without translation. */
export function textLine(text: string, width: number, color = LINE.color): Node {
  const node = Object.assign(new Node('line'), { width, color });
  node.addComponent(Label, {
    fontSize: LINE.size,
    plain: true,
    overflow: 'grow',
    wraps: true,
    horizontal: 'left',
    string: text,
  });
  return node;
}

/** A scrolling column of lines. */
export class DebugList {
  readonly node: Node;
  private readonly content: Node;
  private readonly scroll: ScrollView;

  constructor(
    name: string,
    private readonly width: number,
    height: number,
  ) {
    this.node = box(name, width, height, '#000000', 0.3);
    this.node.addComponent(Mask);
    this.content = Object.assign(new Node('content'), { width, anchorY: 1, y: height / 2 });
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
  toTop(): void {
    this.scroll.scrollToTop();
  }
  toBottom(): void {
    this.content.getComponent(Layout)?.updateNow();
    this.scroll.scrollToBottom();
  }
}
