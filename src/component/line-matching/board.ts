import {
  audio,
  Component,
  contains,
  Drawing,
  host,
  Node,
  NodePool,
  type Point,
  type Sound,
  Sprite,
} from '../../engine';

/** How a line is drawn: a bright core in a broad band of a deeper shade. */
const [CORE, BAND] = [3, 16];
export const [RIGHT, WRONG] = ['#00ff0d', '#ff0000'];
const bands: Record<string, string> = { [RIGHT]: '#2f9e44', [WRONG]: '#a61e1e' };

/** What both boards share: pictures whose own frame lights up, and lines that are drawn between them. */
export abstract class LineBoard extends Component {
  /** Holds the finished lines, in the space of the board's own node. */
  resultRootNode!: Node;
  matchSound!: Sound;
  clickSound!: Sound;

  /** While it is 1 or 2 nothing can be joined; at 1 nothing is judged either. */
  gameState = 0;
  /** The present touch may still join something. */
  protected tempSwitch = false;
  protected startPoint: Point = { x: 0, y: 0 };
  private readonly pool = new NodePool();

  /** The level's own: what follows when the board is full. */
  gameRight(): void {}
  gameError(): void {}

  abstract restart(): void;

  protected listen(
    item: Node,
    on: { start(item: Node): void; move(item: Node, place: Point): void; end(place: Point): void },
  ): void {
    item.on(
      'start',
      ({ touches }) => {
        audio.playEffect(this.clickSound);
        if (touches.length === 1 && this.gameState === 0) on.start(item);
      },
      this,
    );
    item.on(
      'move',
      ({ touches, location }) => {
        if (touches.length === 1 && this.gameState === 0 && this.tempSwitch) on.move(item, location);
      },
      this,
    );
    item.on(
      'lift',
      ({ location }) => {
        if (this.gameState !== 1) on.end(location);
      },
      this,
    );
  }

  protected get graphics(): Drawing {
    return this.getComponent(Drawing) ?? this.node.addComponent(Drawing);
  }

  /** The line that follows the finger. */
  protected drawLive(location: Point): void {
    this.graphics.clear();
    stroke(this.graphics, [this.startPoint, this.node.toLocal(location)], RIGHT);
  }

  protected placeOf(item: Node): Point {
    return this.node.toLocal(item.worldPosition);
  }

  isContains(item: Node, location: Point): boolean {
    return contains(item.worldBox(), location);
  }

  /** Whether a finger that goes by means an item, and doesn't just cut its corner on the way to another one. */
  protected isMeant(item: Node, location: Point): boolean {
    const { x, y, width, height } = item.worldBox();
    return contains({ x: x + width / 4, y: y + height / 4, width: width / 2, height: height / 2 }, location);
  }

  protected light(item: Node, isLit: boolean): void {
    item.get(Sprite).enabled = isLit;
  }

  // ---- Finished lines ----------------------------------------------------------------------------------

  protected addLine(name: string, through: readonly Point[], colour = RIGHT): void {
    const line = this.pool.get() ?? newLine();
    line.name = name;
    this.resultRootNode.add(line);
    stroke(line.get(Drawing), through, colour);
  }

  protected putObj(line: Node): void {
    line.get(Drawing).clear();
    this.pool.put(line);
  }

  protected putObjAll(): void {
    for (const line of [...this.resultRootNode.children]) this.putObj(line);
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
    [BAND, bands[colour]],
    [CORE, colour],
  ] as const) {
    drawing.lineWidth = width;
    drawing.moveTo(first.x, first.y);
    for (const { x, y } of others) drawing.lineTo(x, y);
    drawing.stroke(shown);
  }
}

/** Gives nodes each other's places. */
export function shufflePlaces(items: readonly Node[]): void {
  const places = items.map(({ position }) => position);
  for (const item of items) [item.position] = places.splice(Math.floor(host.random() * places.length), 1);
}
