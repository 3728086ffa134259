import {
  add,
  type Box,
  call,
  delay,
  distance,
  type Node,
  type Point,
  screen,
  type Touch,
  type Tween,
  to,
  tween,
} from '../../engine';
import { isTap } from '../gesture';
import { NumberedLevel, randomNum } from '../numbered-level';

/** How the levels of this kind differ. */
interface BagValues {
  /** Draws a pressed node that can be carried over its siblings until it is let go. */
  isRaised: boolean;
  /** Makes a pressed node a little larger until it is let go. */
  grows: boolean;
  /** A node follows the finger when that has gone further than this. */
  followsAfter: number;
  /** The lowest and the highest place of a dragged node, on a screen of the design's height. */
  low: number;
  high: number;
  /** What parts of their sides boxes reach from their middles when a node is dropped: 2 is a whole box. */
  ownPart: number;
  otherPart: number;
}

const USUAL: BagValues = {
  isRaised: false,
  grows: false,
  followsAfter: 1,
  low: -450,
  high: 450,
  ownPart: 2,
  otherPart: 2,
};

/** The usual values with those of one level. */
export const bagValues = (own: Partial<BagValues>): BagValues => ({ ...USUAL, ...own });

/** Where a node of the bag stands, for others to be dropped on. */
export interface Target {
  index: number;
  pos: Point;
  size: { width: number; height: number };
  /** Under way already: it isn't taken twice. */
  isRuning?: boolean;
}

/** What the level remembers of the finger on a node, and of how the node was before. */
interface Press {
  readonly node: Node;
  readonly index: number;
  readonly scale: Point;
  readonly siblingIndex: number;
  previous: Point | null;
  /** How far the finger has gone, to and fro. */
  way: number;
  /** The finger has never been far from where it came down. */
  isTap: boolean;
  /** What moves or scales the node by itself, until a finger takes it. */
  tweens: Tween[];
}

const GROWTH = 0.05;
const FRONT = 999;
const DESIGN_HEIGHT = 1334;
/** Seconds until what was judged wrong stands at home again, and those that another node takes to glide there. */
const [BACK_AFTER, GLIDE] = [0.5, 0.2];

/**
 * A bag of things to press, drag and drop; what a thing is, its place in `bagArray` tells.
 * A level gives its values and says what follows when something moves or is let go.
 */
export abstract class BagLevel extends NumberedLevel {
  bagArray: Node[] = [];

  /** Where everything stands, and where it stood at first. */
  mountainPos: Target[] = [];
  initPos: { pos: Point }[] = [];
  /** What has to be done is done. */
  isFinsh = false;
  /** A finger holds something. */
  isMoving = false;
  /** The level is busy with itself: touches mean nothing. */
  isRuning = false;

  protected readonly values: BagValues = USUAL;
  private readonly presses: Press[] = [];

  override onLoad(): void {
    for (const [index, node] of this.bagArray.entries()) {
      const { position: pos, width, height } = node;
      this.mountainPos[index] = { index, pos, size: { width, height } };
      this.initPos[index] = { pos };
      this.setUpTouch(node, index);
    }
  }

  // ---- What a level says ---------------------------------------------------------------------------------

  /** Whether a node follows the finger now. */
  protected canDrag(_index: number): boolean {
    return true;
  }

  /** The nodes that grow when one is pressed. */
  protected grownWith(index: number): readonly Node[] {
    return [this.bagArray[index]];
  }

  /** Something was pressed. */
  protected pressed(_index: number): void {}

  /** Moves a node as far as the finger went. */
  protected carry(index: number, delta: Point): void {
    const node = this.bagArray[index];
    node.position = add(node.position, delta);
    this.mountainPos[index].pos = node.position;
  }

  /** Something was let go, or only tapped. */
  protected abstract released(index: number, isTap: boolean): void;

  /** Whether a node wins once `isFinsh` is set. */
  protected isWinner(index: number): boolean {
    return index === 0;
  }

  /** The level's own celebration, up to the right mark. */
  protected abstract succeed(): void;

  protected markWrong(node: Node): void {
    this.wrongAt(node);
  }

  // ---- What a level asks for -----------------------------------------------------------------------------

  /** Judges a node; also what buttons of a scene call. */
  onBtn({ target }: { target: Node }, index: number | string): void {
    if (this.isEnd) return;
    if (!this.isFinsh || !this.isWinner(Number(index))) {
      this.markWrong(target);
      return;
    }
    this.isEnd = true;
    this.succeed();
  }

  clickMusic(): void {
    this.playBtnAudio();
  }

  randomNum(min: number, max: number, isWhole = true): number {
    return randomNum(min, max, isWhole);
  }

  /** The other shown nodes that one lies on, by their places in the bag. */
  protected touchedBy(index: number): number[] {
    const node = this.bagArray[index];
    return this.nodesIn(boxAt(node.position, node, this.values.ownPart), index);
  }

  /** The shown nodes that an area of the level overlaps. */
  protected nodesIn(area: Box, except = -1): number[] {
    return this.mountainPos
      .filter(({ index }) => index !== except && this.bagArray[index].active)
      .filter(({ pos, size }) => overlap(area, boxAt(pos, size, this.values.otherPart)))
      .map(({ index }) => index);
  }

  /** After a release: the node is judged and goes home unless it has won, or it glides home unjudged. */
  protected judgeAndReturn(index: number, isTap: boolean, isJudged: boolean): void {
    const { node, tweens } = this.presses[index];
    const home = this.initPos[index].pos;
    const target = this.mountainPos[index];
    if (!isJudged) {
      this.clickMusic();
      target.pos = home;
      tweens.push(tween(node, to(GLIDE, home)));
      return;
    }
    this.onBtn({ target: node }, index);
    const goHome = () => {
      if (this.isFinsh) return;
      node.position = home;
      target.pos = home;
    };
    tweens.push(tween(node, delay(isTap ? 0 : BACK_AFTER), call(goHome)));
  }

  // ---- Touches -------------------------------------------------------------------------------------------

  setUpTouch(node: Node, index: number): void {
    const press: Press = {
      node,
      index,
      scale: { x: node.scaleX, y: node.scaleY },
      siblingIndex: node.getSiblingIndex(),
      previous: null,
      way: 0,
      isTap: true,
      tweens: [],
    };
    this.presses[index] = press;
    node.on('start', (touch) => this.take(press, touch), this);
    node.on('move', (touch) => this.follow(press, touch), this);
    node.on('lift', () => this.letGo(press), this);
  }

  private take(press: Press, { location }: Touch): void {
    if (this.isEnd || this.isRuning) return;
    this.isMoving = true;
    press.previous = location;
    press.way = 0;
    press.isTap = true;
    if (this.values.isRaised && this.canDrag(press.index)) press.node.setSiblingIndex(FRONT);
    this.grow(press, GROWTH);
    this.pressed(press.index);
  }

  private follow(press: Press, touch: Touch): void {
    if (this.isEnd || this.isRuning || !this.isMoving) return;
    const { location, delta } = touch;
    press.isTap &&= isTap(touch);
    press.way += distance(press.previous ?? location, location);
    press.previous = location;
    if (press.way <= this.values.followsAfter || !this.canDrag(press.index)) return;
    const { position } = press.node;
    if (this.hasRoom(position, add(position, delta))) this.carry(press.index, delta);
  }

  private letGo(press: Press): void {
    if (this.isEnd || this.isRuning) return;
    this.grow(press, 0);
    this.released(press.index, press.isTap);
    if (this.values.isRaised) press.node.setSiblingIndex(press.siblingIndex);
    this.isMoving = false;
    press.previous = null;
    press.way = 0;
  }

  /** Gives a node and those that go with it a size, and ends what still moved it. */
  private grow({ index, scale, tweens }: Press, more: number): void {
    for (const running of tweens.splice(0)) running.stop();
    if (!this.values.grows) return;
    const size = { scaleX: scale.x + more * Math.sign(scale.x), scaleY: scale.y + more * Math.sign(scale.y) };
    for (const node of this.grownWith(index)) tweens.push(tween(node, to(0.1, size)));
  }

  /** A step that would leave the area isn't done at all. What lies outside at first comes in by steps of any length. */
  private hasRoom(from: Point, { x, y }: Point): boolean {
    const stretch = screen.height / DESIGN_HEIGHT;
    const [low, high] = [this.values.low * stretch, this.values.high * stretch];
    const isBeside = Math.abs(x) > Math.max(screen.width / 2, Math.abs(from.x));
    return !isBeside && y >= Math.min(low, from.y) && y <= Math.max(high, from.y);
  }
}

/** The box round a place that reaches a part of its size to each side. */
export const boxAt = ({ x, y }: Point, size: { width: number; height: number }, part: number): Box => {
  const [side, up] = [size.width / part, size.height / part];
  return { x: x - side, y: y - up, width: 2 * side, height: 2 * up };
};

/** Edges that only touch don't count. */
const overlap = (a: Box, b: Box): boolean =>
  a.x + a.width > b.x && a.x < b.x + b.width && a.y + a.height > b.y && a.y < b.y + b.height;
