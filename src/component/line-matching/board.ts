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
import { drawn, isRight, type Joined, keysIn, mayGoOn, tapped } from './lines';

/** How a line is drawn: a bright core in a broad band of a deeper shade. */
const [CORE, BAND] = [3, 16];
/** From a card's middle: a finger that passes further away only cuts its corner, on the way to another one. */
const PASSED = 45;
const NOTHING: Joined = { lines: [], current: '' };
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
  private joined = NOTHING;
  /** What was joined before the present touch, and the cards through which that leads a line. */
  private before = NOTHING;
  private way: readonly string[] = [];
  private readonly pool = new NodePool();

  get currentMatchingData(): readonly string[] {
    return this.joined.lines;
  }
  get currentLineData(): string {
    return this.joined.current;
  }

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
    this.way = [];
    this.graphics.clear();
    this.join(NOTHING);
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
    this.before = this.joined;
    this.way = [key];
    this.join(tapped(this.before, key));
    if (this.currentLineData !== key) audio.playEffect(this.matchSound);
  }

  private join(joined: Joined): void {
    this.joined = joined;
    this.updateLineView();
  }

  private touchMove({ previousLocation, location }: Touch): void {
    if (this.gameState !== 0) return;
    this.leadTo(
      location,
      (item) => distanceToSegment(item.worldPosition, previousLocation, location) < PASSED,
    );
    this.graphics.clear();
    const from = this.way.at(-1);
    if (from) stroke(this.graphics, [this.placeOf(from), this.node.toLocal(location)], OPEN);
  }

  /** Joins the card under the finger, if the line has a place for it. Who has left the first card draws, and hasn't tapped. */
  private leadTo(location: Point, isUnderFinger: (item: Node) => boolean): void {
    const from = this.way.at(-1);
    if (!from) return;
    const isTapped = this.way.length === 1 && this.currentLineData !== from;
    if (isTapped && !this.isContains(this.getNodeByName(from), location))
      this.join(drawn(this.before, this.way));
    const reached = this.items.find(
      (item) => mayGoOn(this.joined, from, this.keyOf(item)) && isUnderFinger(item),
    );
    if (!reached) return;
    audio.playEffect(this.matchSound);
    this.way = [...this.way, this.keyOf(reached)];
    this.join(drawn(this.before, this.way));
    if (keysIn(this.currentLineData).length < this.rows.length) return;
    this.way = [];
    this.joined = { ...this.joined, current: '' };
  }

  private touchEnd(location: Point): void {
    if (this.gameState !== 0) return;
    // Where the finger lifts, all of a card counts.
    this.leadTo(location, (item) => this.isContains(item, location));
    this.way = [];
    this.graphics.clear();
    this.judge();
  }

  isContains(node: Node, location: Point): boolean {
    return contains(node.worldBox(), location);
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

/** Gives nodes each other's places. */
function shufflePlaces(items: readonly Node[]): void {
  const places = items.map(({ position }) => position);
  for (const item of items) [item.position] = places.splice(Math.floor(host.random() * places.length), 1);
}
