import { Button, Drawing, distance, Label, Node, type Touch, Widget } from '../../engine';

const FONT_SIZE = 20;
const TEXT_COLOUR = '#e8f0ff';
/** A finger that moves less than this has tapped, in units. */
const TAP = 10;

type Hear = (touch: Touch) => void;

/** A finger takes the node along. */
export class DragHelper {
  constructor(
    readonly node: Node,
    protected readonly callback: Hear = () => {},
  ) {
    node.on('move', this.onMove, this);
  }

  protected onMove(touch: Touch): void {
    this.node.x += touch.delta.x;
    this.node.y += touch.delta.y;
    this.callback(touch);
  }
}

/** A finger takes the node along, and taps it when it hardly moves. Only the tap is told. */
export class DragTapHelper {
  constructor(node: Node, callback: Hear) {
    new DragHelper(node);
    node.on('end', (touch: Touch) => {
      if (distance(touch.startLocation, touch.location) < TAP) callback(touch);
    });
  }
}

/** A finger makes the node larger or smaller. */
export class DragSizeHelper extends DragHelper {
  protected override onMove(touch: Touch): void {
    this.node.width = Math.max(0, this.node.width + touch.delta.x);
    this.node.height = Math.max(0, this.node.height - touch.delta.y);
    this.callback(touch);
  }
}

/** A text on a box that can be tapped. */
export class TextBtn {
  constructor(readonly node: Node) {
    node.addComponent(Button);
  }

  onTap(call: () => void): this {
    this.node.get(Button).onClick(call);
    return this;
  }
}

/** The sides that a node can be held to. */
export enum WedgetDir {
  top = 'top',
  bottom = 'bottom',
  left = 'left',
  right = 'right',
}

/** A plain box. */
export const box = (name: string, width: number, height: number, colour: string, alpha = 1): Node =>
  fill(new Node(name), width, height, colour, alpha);

function fill(node: Node, width: number, height: number, colour: string, alpha = 1): Node {
  const drawing = node.put({ width, height }).addComponent(Drawing);
  drawing.fillAlpha = alpha;
  drawing.rect(-width / 2, -height / 2, width, height);
  drawing.fill(colour);
  return node;
}

/** A line of text as it is, without translation. */
export function textLine(text: string, width: number, color = TEXT_COLOUR): Node {
  const node = new Node('line').put({ width, color });
  node.addComponent(Label, {
    fontSize: FONT_SIZE,
    plain: true,
    overflow: 'grow',
    wraps: true,
    horizontal: 'left',
    string: text,
  });
  return node;
}

type Plate = [text: string, width: number, height: number, colour: string];

/** What the debug panel is built with. */
export const UITools = {
  addDragTap: (node: Node, callback: Hear) => new DragTapHelper(node, callback),
  addDrag: (node: Node, callback?: Hear) => new DragHelper(node, callback),
  addSizeDrag: (node: Node, callback?: Hear) => new DragSizeHelper(node, callback),

  /** Holds a node to sides of its parent. */
  addWidget: (node: Node, margins: Partial<Record<WedgetDir, number>>): Widget =>
    node.addComponent(Widget, margins),
  addWidgetAll: (node: Node, margin: number): Widget =>
    UITools.addWidget(node, { top: margin, bottom: margin, left: margin, right: margin }),

  /** Gives a node a box with a text on it. */
  addSpLbl(node: Node, ...[text, width, height, colour]: Plate): Node {
    fill(node, width, height, colour).add(textLine(text, width - 4));
    return node;
  },
  createSpLblNode(parent: Node, x: number, y: number, ...plate: Plate): Node {
    return Object.assign(parent.add(UITools.addSpLbl(new Node('button'), ...plate)), { x, y });
  },
  addTextBtn: (node: Node, ...plate: Plate) => new TextBtn(UITools.addSpLbl(node, ...plate)),
  createTextBtn: (parent: Node, x: number, y: number, ...plate: Plate) =>
    new TextBtn(UITools.createSpLblNode(parent, x, y, ...plate)),
};
