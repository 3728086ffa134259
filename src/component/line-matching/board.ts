import {
  audio,
  ClipPlayer,
  Component,
  contains,
  Drawing,
  delay,
  distance,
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
import { isRight, isSameRow, joined, keysIn, type Lines, lineOf, loosened } from './lines';

/** How a line is drawn: a bright core in a broad band of a deeper shade. */
const [CORE, BAND] = [3, 16];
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
  currentMatchingData: Lines = [];
  /** The cards over which the finger has led its line so far. */
  currentLineData = '';
  /** What was joined before this finger came. */
  private before: Lines = [];
  /** The card that was tapped last and waits for another one. */
  private chosen = '';
  private readonly pool = new NodePool();

  /** The level's own: what follows when the board is full. */
  gameRight(): void {}
  gameError(): void {}

  /** What holds the cards of each row, from the first row to the last. */
  protected abstract readonly rows: readonly Node[];
  protected abstract keyOf(item: Node): string;

  override onLoad(): void {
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
    this.chosen = '';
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
    this.before = this.currentMatchingData;
    this.currentLineData = this.keyOf(item);
    this.updateLineView();
  }

  private touchMove({ previousLocation, location }: Touch): void {
    if (!this.currentLineData) return;
    for (const item of this.passed(previousLocation, location)) this.leadTo(this.keyOf(item));
    const keys = keysIn(this.currentLineData);
    const from = this.placeOf(keys[keys.length - 1]);
    this.graphics.clear();
    if (keys.length < this.rows.length) stroke(this.graphics, [from, this.node.toLocal(location)], OPEN);
  }

  /** The cards that a finger means that goes by: it doesn't just cut their corners on the way to others. */
  private passed(from: Point, to: Point): Node[] {
    const far = (item: Node) => distance(from, item.worldPosition);
    return this.items
      .filter((item) => distanceToSegment(item.worldPosition, from, to) < item.worldBox().width / 4)
      .sort((a, b) => far(a) - far(b));
  }

  /** Leads the line on. Of the row that it has reached the latest card counts; it doesn't return to earlier rows. */
  private leadTo(key: string): void {
    const keys = keysIn(this.currentLineData);
    const last = keys.length - 1;
    const known = keys.findIndex((each) => isSameRow(each, key));
    if (keys[last] === key || (known >= 0 && (known < last || last === 0))) return;
    const longer = [...(known < 0 ? keys : keys.slice(0, -1)), key];
    this.currentLineData = longer.join('-');
    this.currentMatchingData = joined(this.before, this.meant(longer));
    this.chosen = '';
    audio.playEffect(this.matchSound);
    this.updateLineView();
  }

  /**
   * Who has joined a card of the first row to one of the middle may join it to one of the last as well, and has to
   * cross the middle row again: a card that lies just in the way isn't meant.
   */
  private meant(keys: readonly string[]): readonly string[] {
    if (keys.length < 3) return keys;
    const [from, between, to] = keys;
    const middle = (this.placeOf(from).x + this.placeOf(to).x) / 2;
    const isInTheWay = Math.abs(this.placeOf(between).x - middle) < 1;
    const isRightWithout = isRight(`${from}-${to}`) && !isRight(`${from}-${between}`);
    const hasOther = [from, to].some((key) => {
      const pair = keysIn(lineOf(this.before, key));
      return pair.length === 2 && pair.some((each) => isSameRow(each, between) && each !== between);
    });
    return isInTheWay && (hasOther || isRightWithout) ? [from, to] : keys;
  }

  private touchEnd(location: Point): void {
    if (!this.currentLineData) return;
    // Where the finger lifts, all of a card counts.
    const lifted = this.items.find((item) => this.isContains(item, location));
    if (lifted) this.leadTo(this.keyOf(lifted));
    const key = this.currentLineData;
    this.currentLineData = '';
    this.graphics.clear();
    if (lifted && key === this.keyOf(lifted)) this.tap(key);
    this.updateLineView();
    this.judge();
  }

  isContains(item: Node, location: Point): boolean {
    return contains(item.worldBox(), location);
  }

  // ---- Taps --------------------------------------------------------------------------------------------

  /** A tap chooses a card, or joins it to the one that was chosen before. */
  private tap(key: string): void {
    const { chosen, currentMatchingData: lines } = this;
    const own = lineOf(lines, key);
    const isFull = (line: string) => keysIn(line).length === this.rows.length;
    this.chosen = key;
    if (chosen && chosen !== key && own.includes(chosen)) {
      // They are joined already.
      if (isFull(own)) this.chosen = '';
    } else if (chosen && !isFull(lineOf(lines, chosen)) && this.lacks(lineOf(lines, chosen) || chosen, key)) {
      this.join([chosen, key]);
      this.chosen = '';
    } else if (isFull(own)) {
      this.currentMatchingData = loosened(lines, key);
    } else if (!own) {
      // There may be only one line that it can complete.
      const open = lines.filter((line) => !isFull(line) && this.lacks(line, key));
      if (open.length === 1) this.join([keysIn(open[0])[1], key]);
    }
  }

  private lacks(line: string, key: string): boolean {
    return !keysIn(line).some((each) => isSameRow(each, key));
  }

  private join(keys: readonly string[]): void {
    this.currentMatchingData = joined(this.currentMatchingData, keys);
    audio.playEffect(this.matchSound);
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
    for (const key of [this.chosen, this.currentLineData.slice(0, 2)]) if (key) this.light(key, OPEN);
    for (const line of this.currentMatchingData) {
      const keys = keysIn(line);
      for (const key of keys) this.light(key, colourOf(line));
      this.addLine(
        line,
        keys.map((key) => this.placeOf(key)),
        colourOf(line),
      );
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

/** Gives nodes each other's places. */
function shufflePlaces(items: readonly Node[]): void {
  const places = items.map(({ position }) => position);
  for (const item of items) [item.position] = places.splice(Math.floor(host.random() * places.length), 1);
}
