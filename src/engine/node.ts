import { Change, changes } from './changes';
import { type Colour, colourNumber, colourText } from './colour';
import { type Component, type ComponentClass, type ComponentKind, componentClass, nameOf } from './component';
import {
  applied,
  appliedBack,
  type Box,
  boxAround,
  combined,
  distance,
  intersects,
  type Matrix,
  type Point,
  vec,
} from './geometry';
import { activate, addToNode, deactivate, destroyNode } from './life';
import { Listeners } from './listeners';
import type { NodeValues } from './prefab';
import { type HeardKind, kindsIn, type Touch, type TouchParts } from './touch';

let lastUuid = 0;

const ORIGIN: Point = { x: 0, y: 0 };

/** What a component on a node or on its parent hears of it, such as a layout of its children. */
type Observer = (node: Node, what: number) => void;

/**
 * A thing in the scene: a place, a size, a look, children and components.
 * Its point (0, 0) is its anchor; y points up; angles are degrees, counter-clockwise.
 */
export class Node {
  name: string;
  readonly uuid = `n${++lastUuid}`;
  /** Names the node's kind for collisions and contacts. */
  group = 'default';
  /** Free fields that rules hang on a node. */
  readonly bag: Record<string, any> = {};
  /** Also lets the next node behind have the touches that this one takes. */
  passThrough = false;

  isValid = true;
  /** In the scene, and neither the node nor an ancestor is switched off. */
  activeInHierarchy = false;
  /** Set at the end of the step in which the node was destroyed. */
  isGone = false;

  components: readonly Component[] = [];
  /** A new list after each change; lists taken earlier stay as they were. */
  children: readonly Node[] = [];

  /** What the painter has not seen yet. */
  unpainted = 0;
  /** The painter's picture of this node. */
  painted: unknown = null;
  /** What makes the node take touches besides its listeners. */
  readonly touchParts: TouchParts = {};

  private above: Node | null = null;
  private listeners: Listeners | null = null;
  private observers: readonly Observer[] = [];
  private left = 0;
  private bottom = 0;
  private wide = 0;
  private high = 0;
  private stretchX = 1;
  private stretchY = 1;
  private turn = 0;
  private anchorLeft = 0.5;
  private anchorBottom = 0.5;
  private tint = 0xffffff;
  private opaque = 255;
  private switchedOn = true;
  private depth = 0;
  private shownAside = ORIGIN;

  constructor(name = '') {
    this.name = name;
  }

  /** Sets several values in one go: `node.put({ active: true, scale: 0 })`. */
  put(values: NodeValues): this {
    return Object.assign(this, values);
  }

  // ---- Place -------------------------------------------------------------------------------------------

  get x(): number {
    return this.left;
  }
  set x(value: number) {
    if (value === this.left) return;
    this.left = value;
    this.changed(Change.Place);
  }
  get y(): number {
    return this.bottom;
  }
  set y(value: number) {
    if (value === this.bottom) return;
    this.bottom = value;
    this.changed(Change.Place);
  }
  get position(): Point {
    return { x: this.left, y: this.bottom };
  }
  set position(point: Point) {
    this.x = point.x;
    this.y = point.y;
  }
  get scaleX(): number {
    return this.stretchX;
  }
  set scaleX(value: number) {
    if (value === this.stretchX) return;
    this.stretchX = value;
    this.changed(Change.Place);
  }
  get scaleY(): number {
    return this.stretchY;
  }
  set scaleY(value: number) {
    if (value === this.stretchY) return;
    this.stretchY = value;
    this.changed(Change.Place);
  }
  /** Both scales at once; reads the horizontal one. */
  get scale(): number {
    return this.stretchX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  /** Degrees, counter-clockwise, kept as set. */
  get angle(): number {
    return this.turn;
  }
  set angle(value: number) {
    if (value === this.turn) return;
    this.turn = value;
    this.changed(Change.Place);
  }
  /** How far beside its place the node is painted: it can tremble, and rules find it at rest. */
  get aside(): Point {
    return this.shownAside;
  }
  set aside(way: Point) {
    this.shownAside = way;
    if (changes.noted) changes.note(this, Change.Place);
  }
  /** The same turn, clockwise. */
  get rotation(): number {
    return 0 - this.turn;
  }
  set rotation(value: number) {
    this.angle = 0 - value;
  }

  // ---- Size and look -----------------------------------------------------------------------------------

  get width(): number {
    return this.wide;
  }
  set width(value: number) {
    if (value === this.wide) return;
    this.wide = value;
    this.changed(Change.Size);
  }
  get height(): number {
    return this.high;
  }
  set height(value: number) {
    if (value === this.high) return;
    this.high = value;
    this.changed(Change.Size);
  }
  get anchorX(): number {
    return this.anchorLeft;
  }
  set anchorX(value: number) {
    if (value === this.anchorLeft) return;
    this.anchorLeft = value;
    this.changed(Change.Size);
  }
  get anchorY(): number {
    return this.anchorBottom;
  }
  set anchorY(value: number) {
    if (value === this.anchorBottom) return;
    this.anchorBottom = value;
    this.changed(Change.Size);
  }
  /** Tints the node's own picture or text, not its children. */
  get color(): string {
    return colourText(this.tint);
  }
  set color(value: Colour) {
    const next = colourNumber(value);
    if (next === this.tint) return;
    this.tint = next;
    this.changed(Change.Look);
  }
  /** The colour as a number, 0xRRGGBB. */
  get colorNumber(): number {
    return this.tint;
  }
  /** 0 to 255, multiplied down to all descendants. */
  get opacity(): number {
    return this.opaque;
  }
  set opacity(value: number) {
    const next = Math.min(255, Math.max(0, value));
    if (next === this.opaque) return;
    this.opaque = next;
    this.changed(Change.Look);
  }
  /** Draws above siblings with a lower one; doesn't reorder the children. */
  get zIndex(): number {
    return this.depth;
  }
  set zIndex(value: number) {
    if (value === this.depth) return;
    this.depth = value;
    this.changed(Change.ZIndex);
  }

  // ---- Activity and life -------------------------------------------------------------------------------

  /** The node's own switch; its ancestors have theirs. */
  get active(): boolean {
    return this.switchedOn && !this.isGone;
  }
  set active(value: boolean) {
    if (value === this.switchedOn || !this.isValid) return;
    this.switchedOn = value;
    this.changed(Change.Active);
    this.settle();
  }

  /** Ends the node and all below it: at once for rules, at the end of the step for `onDestroy`. */
  destroy(): void {
    if (!this.isValid) return;
    this.above?.dropChild(this);
    destroyNode(this);
  }

  /** Runs the life steps that follow from a change of activity or place. */
  private settle(): void {
    const live = this.switchedOn && this.isValid && (this.above?.activeInHierarchy ?? false);
    if (live === this.activeInHierarchy) return;
    if (live) activate(this);
    else deactivate(this);
  }

  // ---- Family ------------------------------------------------------------------------------------------

  get parent(): Node | null {
    return this.above;
  }
  /** Keeps the node's own place and size values; `reparent` keeps its place on the screen. */
  set parent(parent: Node | null) {
    if (parent === this.above || !this.isValid) return;
    if (parent && !parent.isValid) return;
    this.above?.dropChild(this);
    this.above = parent;
    if (parent) {
      parent.children = [...parent.children, this];
      parent.changed(Change.Children);
    }
    this.settle();
  }

  add(child: Node): Node {
    child.parent = this;
    return child;
  }

  removeFromParent(): void {
    this.parent = null;
  }

  removeAllChildren(): void {
    for (const child of this.children) child.parent = null;
  }

  destroyAllChildren(): void {
    for (const child of this.children) child.destroy();
  }

  reparent(parent: Node): void {
    const place = this.worldPosition;
    this.parent = parent;
    this.worldPosition = place;
  }

  private dropChild(child: Node): void {
    this.children = this.children.filter((other) => other !== child);
    this.changed(Change.Children);
  }

  getSiblingIndex(): number {
    return this.above ? this.above.children.indexOf(this) : 0;
  }

  /** Takes the node out of the row and puts it in at an index; past the end is last, below 0 first. */
  setSiblingIndex(index: number): void {
    const parent = this.above;
    if (!parent || !this.isValid) return;
    const others = parent.children.filter((child) => child !== this);
    others.splice(Math.max(0, index), 0, this);
    parent.children = others;
    parent.changed(Change.Children);
  }

  child(which: string | number): Node | null {
    if (typeof which === 'number') return this.children[which] ?? null;
    return this.children.find((child) => child.name === which) ?? null;
  }

  /** A descendant by the names on the way to it, such as "sp/e1/ez". */
  find(path: string): Node | null {
    let found: Node | null = this;
    for (const name of path.split('/')) found = found?.child(name) ?? null;
    return found;
  }

  isInside(ancestor: Node): boolean {
    for (let node: Node | null = this; node; node = node.above) if (node === ancestor) return true;
    return false;
  }

  /** The names from the scene down to this node: for messages. */
  get path(): string {
    return this.above?.above ? `${this.above.path}/${this.name}` : this.name;
  }

  /** The children from the rear-most to the front-most. */
  get drawOrder(): readonly Node[] {
    const children = this.children;
    return children.some((child) => child.depth !== 0)
      ? [...children].sort((a, b) => a.depth - b.depth)
      : children;
  }

  // ---- Components --------------------------------------------------------------------------------------

  /** A component that has to be there. */
  get<T extends Component>(which: ComponentKind<T>): T {
    const found = this.getComponent(which);
    if (!found) throw new Error(`"${this.path}" has no ${nameOf(which)}.`);
    return found;
  }

  /** A component that may be missing. */
  getComponent<T extends Component>(which: ComponentKind<T>): T | null;
  getComponent(which: string): any;
  getComponent(which: ComponentKind | string): Component | null {
    const wanted = typeof which === 'string' ? componentClass(which) : which;
    return (wanted && this.components.find((component) => component instanceof wanted)) ?? null;
  }

  getComponents<T extends Component>(wanted: ComponentKind<T>): T[] {
    return this.components.filter((component): component is T => component instanceof wanted);
  }

  /** On this node and on all below it, parents first. */
  getComponentsInChildren<T extends Component>(wanted: ComponentKind<T>): T[] {
    return [
      ...this.getComponents(wanted),
      ...this.children.flatMap((child) => child.getComponentsInChildren(wanted)),
    ];
  }

  getComponentInChildren<T extends Component>(wanted: ComponentKind<T>): T | null {
    return this.getComponentsInChildren(wanted)[0] ?? null;
  }

  /** On an active node the new component is loaded and enabled when the call returns. */
  addComponent<T extends Component>(wanted: ComponentClass<T>, values: Partial<T> = {}): T {
    const component = new wanted();
    addToNode(this, component, values);
    return component;
  }

  // ---- Touches -----------------------------------------------------------------------------------------

  /** Hears touches on this node, and those that bubble up from below. The owner is `this` in the handler. */
  on(heard: HeardKind, handler: (touch: Touch) => void, owner: object | null = null): void {
    if (!this.isValid) return;
    this.listeners ??= new Listeners();
    for (const kind of kindsIn(heard)) this.listeners.add(kind, handler, owner);
  }

  off(heard: HeardKind, handler?: (touch: Touch) => void, owner?: object | null): void {
    for (const kind of kindsIn(heard)) this.listeners?.drop(kind, handler, owner);
  }

  /** Drops all that an owner listens to here; without an owner, all that anybody does. */
  offOwner(owner?: object): void {
    this.listeners?.drop(null, null, owner);
  }

  get touchListeners(): Listeners | null {
    return this.listeners && !this.listeners.isEmpty ? this.listeners : null;
  }

  // ---- Space -------------------------------------------------------------------------------------------

  /** From this node's space to its parent's. */
  get localMatrix(): Matrix {
    const radians = (this.turn * Math.PI) / 180;
    const cos = this.turn === 0 ? 1 : Math.cos(radians);
    const sin = this.turn === 0 ? 0 : Math.sin(radians);
    const { stretchX, stretchY } = this;
    return {
      a: cos * stretchX,
      b: sin * stretchX,
      c: -sin * stretchY,
      d: cos * stretchY,
      tx: this.left,
      ty: this.bottom,
    };
  }

  get worldMatrix(): Matrix {
    const own = this.localMatrix;
    return this.above ? combined(this.above.worldMatrix, own) : own;
  }

  toWorld(point: Point = ORIGIN): Point {
    return applied(this.worldMatrix, point);
  }

  toLocal(worldPoint: Point): Point {
    return appliedBack(this.worldMatrix, worldPoint);
  }

  get worldPosition(): Point {
    return this.above ? this.above.toWorld(this.position) : this.position;
  }
  set worldPosition(point: Point) {
    this.position = this.above ? this.above.toLocal(point) : point;
  }

  /** The node's own rectangle, in its own space. */
  get rectangle(): Box {
    return {
      x: -this.anchorLeft * this.wide,
      y: -this.anchorBottom * this.high,
      width: this.wide,
      height: this.high,
    };
  }

  /** Whether the node's own rectangle, as it lies in the world, holds a point. */
  holds(worldPoint: Point): boolean {
    const matrix = this.worldMatrix;
    if (this.wide <= 0 || this.high <= 0 || matrix.a * matrix.d === matrix.b * matrix.c) return false;
    const { x, y } = appliedBack(matrix, worldPoint);
    const own = this.rectangle;
    return x >= own.x && y >= own.y && x <= own.x + own.width && y <= own.y + own.height;
  }

  /** The box in the world round this node and all below it that is not switched off. */
  worldBox(): Box {
    const points: Point[] = [];
    this.collectCorners(this.worldMatrix, points);
    return boxAround(points.length > 0 ? points : corners(this.worldMatrix, this.rectangle));
  }

  /** The box in the world round the node's own rectangle. */
  ownBox(): Box {
    return boxAround(corners(this.worldMatrix, this.rectangle));
  }

  /** The box of the node's own rectangle, in its parent's space. */
  boxInParent(): Box {
    return boxAround(corners(this.localMatrix, this.rectangle));
  }

  private collectCorners(matrix: Matrix, points: Point[]): void {
    const flat = matrix.a * matrix.d === matrix.b * matrix.c;
    if (this.wide > 0 && this.high > 0 && !flat) points.push(...corners(matrix, this.rectangle));
    for (const child of this.children) {
      if (child.active) child.collectCorners(combined(matrix, child.localMatrix), points);
    }
  }

  /** From one point to the other, in world units. */
  distanceTo(other: Node): number {
    return distance(this.worldPosition, other.worldPosition);
  }

  /** Whether the boxes round the two nodes and all below them overlap. */
  overlaps(other: Node): boolean {
    return intersects(this.worldBox(), other.worldBox());
  }

  // ---- Being watched -----------------------------------------------------------------------------------

  /** Hears every change of this node, and of its children's size, order and activity. Returns the way to stop. */
  observe(observer: Observer): () => void {
    this.observers = [...this.observers, observer];
    return () => {
      this.observers = this.observers.filter((other) => other !== observer);
    };
  }

  /** Components call it when what they show has changed. */
  changed(what: number): void {
    if (what & (Change.Place | Change.Size | Change.Look | Change.Active)) changes.count++;
    if (changes.noted) changes.note(this, what);
    for (const observer of this.observers) observer(this, what);
    if (
      this.above &&
      this.above.observers.length > 0 &&
      what & (Change.Size | Change.Active | Change.ZIndex)
    ) {
      for (const observer of this.above.observers) observer(this, what);
    }
  }
}

function corners(matrix: Matrix, box: Box): Point[] {
  const right = box.x + box.width;
  const top = box.y + box.height;
  return [vec(box.x, box.y), vec(right, box.y), vec(right, top), vec(box.x, top)].map((corner) =>
    applied(matrix, corner),
  );
}
