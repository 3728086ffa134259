/*
 * Places nodes in two ways: a layout lines up the children of its node, a widget ties its node to
 * its parent's rectangle. Both work at once when they are enabled and then watch for changes. A
 * change that matters puts them into one shared set, which a step called 'layout' empties by
 * calling `updateNow` on what is still valid. So many changes between two steps cost one update,
 * while code that needs the result sooner calls `updateNow` itself.
 */
import { Change } from './changes';
import { Component } from './component';
import { onStep } from './engine';
import type { Node } from './node';
import { screen } from './screen';

/**
 * A set, so a component that hears ten changes before the next step still waits here once.
 */
const unsettled = new Set<{ isValid: boolean; updateNow(): void }>();

onStep('layout', () => {
  if (unsettled.size === 0) return;
  // Copied and cleared before the loop: an update can change sizes that others watch, and what
  // they add then stays for the next step instead of lengthening this one.
  const waiting = [...unsettled];
  unsettled.clear();
  for (const each of waiting) if (each.isValid) each.updateNow();
});

/** Lines its children up: in a row, in a column, or in rows of a grid as wide as its node. */
export class Layout extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = [
    'kind',
    'spacingX',
    'spacingY',
    'paddingLeft',
    'paddingRight',
    'paddingTop',
    'paddingBottom',
    'grows',
    'reversed',
  ];

  kind: 'row' | 'column' | 'grid' = 'row';
  spacingX = 0;
  spacingY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** The node takes the size of what it holds; a grid keeps its width. */
  grows = false;
  /** From right to left, or from bottom to top. */
  reversed = false;

  private stopObserving: (() => void) | null = null;
  /**
   * True while positions and sizes are being set, so that the changes a layout makes itself don't
   * ask for another round.
   */
  private isArranging = false;

  set padding(value: number) {
    this.paddingLeft = this.paddingRight = this.paddingTop = this.paddingBottom = value;
  }

  override onEnable(): void {
    this.stopObserving = this.node.observe((changed, what) => {
      // Of the node itself only its size and its set of children count. From other nodes, size,
      // activity and z-index count, as they decide how much room is taken, by whom and in which
      // order.
      const matters =
        changed === this.node ? Change.Children | Change.Size : Change.Size | Change.Active | Change.ZIndex;
      if (!this.isArranging && what & matters) unsettled.add(this);
    });
    this.updateNow();
  }

  override onDisable(): void {
    this.stopObserving?.();
  }

  /** Lines up at once: positions and size are final when it returns. */
  updateNow(): void {
    // A layout may still wait in the set after it was disabled; it then does nothing here.
    if (!this.node.isValid || !this.enabled) return;
    this.isArranging = true;
    // Inactive children take no room and leave no gap.
    const items = this.node.drawOrder.filter((child) => child.active);
    if (this.kind === 'row') this.arrangeRow(items);
    else if (this.kind === 'column') this.arrangeColumn(items);
    else this.arrangeGrid(items);
    this.isArranging = false;
  }

  private arrangeRow(items: readonly Node[]): void {
    // Starting at minus one gap leaves n items with n - 1 gaps: widths 100 and 50 with spacing 10
    // give -10 + 110 + 60 = 160. An empty row would end at -10, hence the `Math.max` below.
    const total = items.reduce((sum, item) => sum + item.width + this.spacingX, -this.spacingX);
    if (this.grows) this.node.width = Math.max(0, total) + this.paddingLeft + this.paddingRight;
    // Read only after the width is set, because the edges move when the node grows.
    const own = this.node.rectangle;
    let passed = 0;
    for (const item of items) {
      const fromLeft = own.x + this.paddingLeft + passed + item.anchorX * item.width;
      const fromRight = own.x + own.width - this.paddingRight - passed - (1 - item.anchorX) * item.width;
      item.x = this.reversed ? fromRight : fromLeft;
      passed += item.width + this.spacingX;
    }
  }

  private arrangeColumn(items: readonly Node[]): void {
    const total = items.reduce((sum, item) => sum + item.height + this.spacingY, -this.spacingY);
    if (this.grows) this.node.height = Math.max(0, total) + this.paddingTop + this.paddingBottom;
    const own = this.node.rectangle;
    let passed = 0;
    for (const item of items) {
      // y points up, so the first item hangs from the upper edge and later ones follow below;
      // reversed, the first stands at the bottom.
      const fromTop = own.y + own.height - this.paddingTop - passed - (1 - item.anchorY) * item.height;
      const fromBottom = own.y + this.paddingBottom + passed + item.anchorY * item.height;
      item.y = this.reversed ? fromBottom : fromTop;
      passed += item.height + this.spacingY;
    }
  }

  private arrangeGrid(items: readonly Node[]): void {
    const own = this.node.rectangle;
    const right = own.x + own.width - this.paddingRight;
    // Rows are measured downwards from the top first and placed afterwards, since the height of a
    // growing grid is known only after the last item.
    const places: { item: Node; left: number; down: number }[] = [];
    let [left, down, high] = [own.x + this.paddingLeft, 0, 0];
    for (const item of items) {
      // The first item of a row never wraps, even if it is wider than the grid. The 0.01 forgives
      // rounding. In a width of 300, items of 100 with spacing 10 start at 0 and 110; the third
      // would end at 320 and begins a new row.
      if (left > own.x + this.paddingLeft && left + item.width > right + 0.01) {
        left = own.x + this.paddingLeft;
        down += high + this.spacingY;
        high = 0;
      }
      places.push({ item, left, down });
      left += item.width + this.spacingX;
      high = Math.max(high, item.height);
    }
    if (this.grows) this.node.height = down + high + this.paddingTop + this.paddingBottom;
    // Reads the rectangle again, as growing may have moved the lower edge.
    const top = this.node.rectangle.y + this.node.height - this.paddingTop;
    for (const place of places) {
      const { item } = place;
      item.x = place.left + item.anchorX * item.width;
      item.y = top - place.down - (1 - item.anchorY) * item.height;
    }
  }
}

/** Holds its node to sides of its parent, or to its middle. Two opposite sides stretch it. */
export class Widget extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = [
    'left',
    'right',
    'top',
    'bottom',
    'centerX',
    'centerY',
    'everyFrame',
  ];

  /** For children of an edge that moves. */
  everyFrame = false;

  /**
   * A missing side and `null` mean the same; a margin of 0 does hold the side.
   */
  private readonly sides: Record<string, number | null> = {};
  private stopObserving: (() => void) | null = null;

  /** Margins in units; `null` leaves the side alone. A new margin acts at once. */
  get left(): number | null {
    return this.sides.left ?? null;
  }
  set left(margin: number | null) {
    this.hold('left', margin);
  }
  get right(): number | null {
    return this.sides.right ?? null;
  }
  set right(margin: number | null) {
    this.hold('right', margin);
  }
  get top(): number | null {
    return this.sides.top ?? null;
  }
  set top(margin: number | null) {
    this.hold('top', margin);
  }
  get bottom(): number | null {
    return this.sides.bottom ?? null;
  }
  set bottom(margin: number | null) {
    this.hold('bottom', margin);
  }
  /** Distance from the parent's middle. */
  get centerX(): number | null {
    return this.sides.centerX ?? null;
  }
  set centerX(distance: number | null) {
    this.hold('centerX', distance);
  }
  get centerY(): number | null {
    return this.sides.centerY ?? null;
  }
  set centerY(distance: number | null) {
    this.hold('centerY', distance);
  }

  override onEnable(): void {
    const { parent } = this.node;
    this.stopObserving =
      parent?.observe((changed, what) => {
        if (changed === parent && what & Change.Size) unsettled.add(this);
      }) ?? null;
    this.updateNow();
  }

  override onDisable(): void {
    this.stopObserving?.();
  }

  override lateUpdate(): void {
    if (this.everyFrame) this.updateNow();
  }

  updateNow(): void {
    const { node, left, right, top, bottom, centerX, centerY } = this;
    // Margins set before the widget runs are only stored; `onEnable` applies them.
    if (!node?.parent || !this.isRunning) return;
    const area = holder(node.parent);
    const [wide, high] = [Math.abs(node.scaleX), Math.abs(node.scaleY)];
    // Margins count in the parent's units, the width in the node's own, before scaling. In an area
    // 600 wide, margins 20 and 30 at scale 0.5 give 550 / 0.5 = 1100. A scale of 0 counts as 1 to
    // avoid dividing by zero.
    if (left !== null && right !== null) node.width = (area.width - left - right) / (wide || 1);
    if (top !== null && bottom !== null) node.height = (area.height - top - bottom) / (high || 1);
    const [width, height] = [node.width * wide, node.height * high];
    // Left goes before right, and right before the middle. With both sides set, the width already
    // fits, so placing by the left meets the right margin, too.
    if (left !== null) node.x = area.x + left + node.anchorX * width;
    else if (right !== null) node.x = area.x + area.width - right - (1 - node.anchorX) * width;
    else if (centerX !== null) node.x = area.x + area.width / 2 + centerX + (node.anchorX - 0.5) * width;
    // Here bottom goes before top, and top before the middle.
    if (bottom !== null) node.y = area.y + bottom + node.anchorY * height;
    else if (top !== null) node.y = area.y + area.height - top - (1 - node.anchorY) * height;
    else if (centerY !== null) node.y = area.y + area.height / 2 + centerY + (node.anchorY - 0.5) * height;
  }

  private hold(side: string, margin: number | null): void {
    this.sides[side] = margin;
    if (this.isRunning) this.updateNow();
  }
}

/** The rectangle to hold to: a parent without a size stands for the whole screen round it. */
function holder(parent: Node) {
  // One side above 0 is enough to use the parent's own rectangle. Otherwise the screen's rectangle
  // is centred on the parent's origin.
  if (parent.width > 0 || parent.height > 0) return parent.rectangle;
  return { x: -screen.width / 2, y: -screen.height / 2, width: screen.width, height: screen.height };
}
