import {
  audio,
  ClipPlayer,
  Component,
  contains,
  Drawing,
  delay,
  distanceToSegment,
  host,
  jumpBy,
  Node,
  NodePool,
  type Point,
  type Sound,
  Sprite,
  type Touch,
  tween,
} from '../../engine';
import { colours, shade } from '../../look';
import { callPen } from '../gesture';

/** How a line is drawn: a bright core in a broad band of a deeper shade. */
const [CORE, BAND] = [3, 16];
/** From a card's middle: a finger that passes further away only cuts its corner, on the way to another one. */
const PASSED = 45;
/** Lines that are still to be judged, and those that were. */
const [OPEN, RIGHT, WRONG] = [colours.blue, '#43c15a', '#f0413c'];

/** Rows of cards, of which those that belong together are to be joined: two at a time, or all in one stroke. */
export abstract class LineBoard extends Component {
  /** Holds the finished lines, in the space of the board's own node. */
  resultRootNode!: Node;
  matchSound!: Sound;
  clickSound!: Sound;

  /** While it is 1 or 2 nothing can be joined. */
  gameState = 0;
  /**
   * What is joined: "01" is a chosen card, "01-12" a line between two, "00-11-22" one through all three rows, in their
   * order. A card's key is the sign of its row and its own: cards that belong together have the same second sign.
   */
  currentMatchingData: readonly string[] = [];
  /** The entry to which a finger or the next tap may still add a card. */
  currentLineData = '';
  /** The card from which the live line goes to the finger. */
  private currentLineStartNode: Node | null = null;
  /** Whether the present touch may still join something. */
  private tempSwitch = false;
  private readonly pool = new NodePool();

  /** The level's own: what follows when the board is full. */
  gameRight(): void {}
  gameError(): void {}

  /** What holds the cards of each row, from the first row to the last. */
  protected abstract readonly rows: readonly Node[];
  protected abstract keyOf(item: Node): string;

  override onLoad(): void {
    callPen(this.node, () => ({ lineWidth: BAND, strokeColor: shade(OPEN) }));
    for (const item of this.items) {
      item.on('start', () => this.touchStart(item), this);
      item.on('move', (touch) => this.touchMove(touch), this);
      item.on('lift', ({ location }) => this.touchEnd(location), this);
    }
    this.restart();
  }

  /** An empty board, with the cards of each row in another order. */
  restart(): void {
    do for (const { children } of this.rows) shufflePlaces(children);
    while (this.isSolvedAsItLies());
    this.currentMatchingData = [];
    this.currentLineData = '';
    this.currentLineStartNode = null;
    this.tempSwitch = false;
    this.graphics.clear();
    this.updateLineView();
  }

  /** Whether all that belongs together lies side by side already. */
  private isSolvedAsItLies(): boolean {
    const orders = this.rows.map(({ children }) =>
      [...children]
        .sort((a, b) => a.x - b.x || a.y - b.y)
        .map((item) => this.keyOf(item)[1])
        .join(),
    );
    return new Set(orders).size === 1;
  }

  protected get items(): Node[] {
    return this.rows.flatMap(({ children }) => children);
  }
  getNodeByName(key: string): Node {
    return this.items.find((item) => this.keyOf(item) === key)!;
  }

  // ---- Strokes -----------------------------------------------------------------------------------------

  protected touchStart(item: Node): void {
    audio.playEffect(this.clickSound);
    if (this.gameState !== 0) return;
    const key = this.keyOf(item);
    this.tempSwitch = true;
    this.currentLineStartNode = item;
    this.currentMatchingData = this.currentMatchingData.filter(
      (line) => keysIn(line).length > 1 || this.areNeighbours(line, key),
    );
    if (!this.joinByTap(key)) this.beginLine(key);
    this.updateLineView();
  }

  /** A touched card completes the latest line that it fits, or is joined to the one that was chosen before. */
  private joinByTap(key: string): boolean {
    const chosen = this.currentLineData;
    const isNext = keysIn(chosen).length === 1 && this.areNeighbours(chosen, key);
    const [latest, ...earlier] = [...this.currentMatchingData].reverse();
    const open = [latest, ...(isNext ? [] : earlier)].find((line) => this.isCompletedBy(line, key));
    if (open) {
      this.replace(open, inOrder(`${open}-${key}`));
      this.tempSwitch = false;
      this.currentLineData = '';
    } else if (isNext) {
      this.lengthen(chosen, key);
    } else {
      return false;
    }
    audio.playEffect(this.matchSound);
    return true;
  }

  /** Only a card at the end completes a line by itself. */
  private isCompletedBy(line = '', key: string): boolean {
    const keys = keysIn(line);
    return keys.length === 2 && this.rowOf(key) !== 1 && !this.isIn(keys, key);
  }

  /** The card leaves the line that it was in. Of three, two stay joined if they are neighbours. */
  private beginLine(key: string): void {
    this.currentLineData = key;
    const old = this.currentMatchingData.find((line) => keysIn(line).length > 1 && line.includes(key));
    const others = keysIn(old ?? '').filter((each) => each !== key);
    if (old && (others.length === 1 || this.rowOf(key) === 1)) {
      this.replace(old, key);
    } else {
      if (old) this.replace(old, others.join('-'));
      this.currentMatchingData = [...this.currentMatchingData, key];
    }
  }

  private touchMove({ previousLocation, location }: Touch): void {
    if (this.gameState !== 0) return;
    this.leadTo((item) => distanceToSegment(item.worldPosition, previousLocation, location) < PASSED);
    this.graphics.clear();
    const from = this.currentLineStartNode;
    if (this.tempSwitch && from)
      stroke(this.graphics, [this.placeOf(this.keyOf(from)), this.node.toLocal(location)], OPEN);
  }

  /** Joins the card under the finger, if the line has a place for it. */
  private leadTo(isUnderFinger: (item: Node) => boolean): void {
    const from = this.currentLineStartNode;
    if (!this.tempSwitch || !from) return;
    const keys = keysIn(this.currentLineData);
    const reached = this.items.find((item) => {
      const key = this.keyOf(item);
      const isNext = keys.length === 2 || this.areNeighbours(this.keyOf(from), key);
      return isNext && !this.isIn(keys, key) && isUnderFinger(item);
    });
    if (!reached) return;
    audio.playEffect(this.matchSound);
    this.lengthen(this.keyOf(from), this.keyOf(reached));
    this.currentLineStartNode = reached;
    if (keys.length + 1 === this.rows.length) {
      this.tempSwitch = false;
      this.currentLineData = '';
    }
    this.updateLineView();
  }

  /** Leads the current line on. Other lines that one of these cards was in are gone. */
  private lengthen(from: string, to: string): void {
    const longer = `${this.currentLineData}-${to}`;
    this.currentMatchingData = this.currentMatchingData.filter(
      (line) => line === this.currentLineData || !(line.includes(from) || line.includes(to)),
    );
    this.replace(this.currentLineData, inOrder(longer));
    this.currentLineData = longer;
  }

  private replace(line: string, by: string): void {
    this.currentMatchingData = this.currentMatchingData.map((each) => (each === line ? by : each));
  }

  private touchEnd(location: Point): void {
    if (this.gameState !== 0) return;
    // Where the finger lifts, all of a card counts.
    this.leadTo((item) => this.isContains(item, location));
    this.currentLineStartNode = null;
    this.tempSwitch = false;
    this.graphics.clear();
    this.judge();
  }

  isContains(node: Node, location: Point): boolean {
    return contains(node.worldBox(), location);
  }

  private rowOf(key: string): number {
    return this.rows.indexOf(this.getNodeByName(key).parent!);
  }
  private areNeighbours(a: string, b: string): boolean {
    return Math.abs(this.rowOf(a) - this.rowOf(b)) === 1;
  }
  private isIn(keys: readonly string[], key: string): boolean {
    return keys.some((each) => each[0] === key[0]);
  }

  // ---- Judging -----------------------------------------------------------------------------------------

  private judge(): void {
    const lines = this.currentMatchingData;
    const isFull =
      lines.length === this.rows[0].children.length &&
      lines.every((line) => keysIn(line).length === this.rows.length);
    if (!isFull) return;
    this.updateLineView((line) => (isRight(line) ? RIGHT : WRONG));
    if (lines.every(isRight)) {
      this.rejoice();
      this.gameRight();
    } else {
      this.gameError();
    }
  }

  /** The cards hop, line by line, and do what the level has for them. */
  private rejoice(): void {
    for (const [index, line] of this.currentMatchingData.entries())
      for (const key of keysIn(line))
        tween(this.getNodeByName(key), delay(0.12 * index), jumpBy(0.3, { x: 0, y: 0 }, 26));
    this.getComponent(ClipPlayer)?.play('joy');
  }

  // ---- The picture -------------------------------------------------------------------------------------

  private get graphics(): Drawing {
    return this.getComponent(Drawing) ?? this.node.addComponent(Drawing);
  }

  protected placeOf(key: string): Point {
    return this.node.toLocal(this.getNodeByName(key).worldPosition);
  }

  private updateLineView(colourOf: (line: string) => string = () => OPEN): void {
    this.putObjAll();
    for (const item of this.items) item.get(Sprite).enabled = false;
    for (const line of this.currentMatchingData) {
      const keys = keysIn(line);
      for (const key of keys) this.light(key, colourOf(line));
      const places = keys.map((key) => this.placeOf(key));
      if (places.length > 1) this.addLine(line, places, colourOf(line));
    }
  }

  private light(key: string, colour: string): void {
    const item = this.getNodeByName(key);
    item.color = colour;
    item.get(Sprite).enabled = true;
  }

  private addLine(name: string, through: readonly Point[], colour: string): void {
    const line = this.pool.get() ?? newLine();
    line.name = name;
    this.resultRootNode.add(line);
    stroke(line.get(Drawing), through, colour);
  }

  private putObjAll(): void {
    for (const line of [...this.resultRootNode.children]) {
      line.get(Drawing).clear();
      this.pool.put(line);
    }
  }

  override onDestroy(): void {
    this.pool.clear();
  }
}

function newLine(): Node {
  const line = new Node('result');
  line.addComponent(Drawing);
  return line;
}

function stroke(drawing: Drawing, [first, ...others]: readonly Point[], colour: string): void {
  for (const [width, shown] of [
    [BAND, shade(colour)],
    [CORE, colour],
  ] as const) {
    drawing.lineWidth = width;
    drawing.moveTo(first.x, first.y);
    for (const { x, y } of others) drawing.lineTo(x, y);
    drawing.stroke(shown);
  }
}

const keysIn = (line: string): string[] => (line ? line.split('-') : []);
const isRight = (line: string): boolean => keysIn(line).every((key) => key[1] === line[1]);
/** A line through three rows is told from the first one on. */
const inOrder = (line: string): string => (keysIn(line).length === 3 ? keysIn(line).sort().join('-') : line);

/** Gives nodes each other's places. */
function shufflePlaces(items: readonly Node[]): void {
  const places = items.map(({ position }) => position);
  for (const item of items) [item.position] = places.splice(Math.floor(host.random() * places.length), 1);
}
