import { Component } from '../component';
import { add, applied, insidePolygon, type Matrix, type Point, vec } from '../geometry';

/** Points with a reach round them: one point makes a circle, three and more a polygon. */
export interface Shape {
  readonly points: readonly Point[];
  readonly radius: number;
}

/** Marks a node whose colliders belong to the physics world, which then tests them. */
export class Body extends Component {
  static override readonly isEngineOwn = true;
}

let lastId = 0;

/** All that are switched on, in the order in which they were. */
export const colliders = new Set<Collider>();

/**
 * A shape on a node that meets others. On a node with a `RigidBody` it is solid; elsewhere the collision pass
 * tells the scripts of both nodes about overlaps. Its places are relative to the node's anchor.
 */
export abstract class Collider extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties: readonly string[] = [
    'tag',
    'offset',
    'swept',
    'sensor',
    'friction',
    'density',
    'restitution',
  ];

  readonly id = ++lastId;
  /** Tells several colliders, or kinds of them, apart. */
  tag = 0;
  /** Also counts what lies between the last place and the present one: for what moves fast. */
  swept = false;

  /** On a solid node: reports contacts and stops nothing. */
  sensor = false;
  friction = 0.2;
  density = 1;
  /** How much of its speed it keeps in a bounce, 0 to 1. */
  restitution = 0;

  /** Grows whenever the collider is switched on: what it touched before counts no more. */
  spell = 0;
  /** Grows whenever the shape changes without its measures. */
  protected version = 0;
  private moved = vec();

  /** The distance of the shape from the node's anchor. */
  get offset(): Point {
    return this.moved;
  }
  set offset({ x, y }: Point) {
    this.moved = { x, y };
  }

  /** The shape in the node's own space, offset included. */
  abstract get shape(): Shape;

  /** What it is built of in the physics world. */
  get pieces(): readonly Shape[] {
    return [this.shape];
  }

  /** What the shape depends on: equal numbers are an equal shape. */
  get measures(): readonly number[] {
    const { width, height, anchorX, anchorY } = this.node;
    return [this.version, this.moved.x, this.moved.y, width, height, anchorX, anchorY];
  }

  override onEnable(): void {
    this.spell++;
    colliders.add(this);
  }

  override onDisable(): void {
    colliders.delete(this);
  }

  /** Takes up points that were written into the present list. Everything else is taken up by itself. */
  apply(): void {
    this.version++;
  }

  /** The shape as it lies in the world; null without an area. */
  get worldShape(): Shape | null {
    return transformed(this.shape, this.node.worldMatrix);
  }

  protected get middle(): Point {
    const { x, y, width, height } = this.node.rectangle;
    return { x: x + width / 2, y: y + height / 2 };
  }
}

/** A rectangle: its node's own, unless it has a width and a height. */
export class BoxCollider extends Collider {
  static override readonly properties = [...Collider.properties, 'size'];

  /** Lies round the anchor. */
  size: Readonly<{ width: number; height: number }> | null = null;

  get width(): number {
    return this.size?.width ?? this.node.width;
  }
  get height(): number {
    return this.size?.height ?? this.node.height;
  }

  get shape(): Shape {
    const middle = add(this.offset, this.size ? vec() : this.middle);
    const [x, y] = [this.width / 2, this.height / 2];
    const corners = [vec(-x, -y), vec(x, -y), vec(x, y), vec(-x, y)];
    return { points: corners.map((corner) => add(middle, corner)), radius: 0 };
  }

  override get measures(): readonly number[] {
    return [...super.measures, this.width, this.height];
  }
}

/** A circle: as wide as its node, unless it has a radius. */
export class CircleCollider extends Collider {
  static override readonly properties = [...Collider.properties, 'radius'];

  private ownRadius: number | null = null;

  get radius(): number {
    return this.ownRadius ?? this.node.width / 2;
  }
  set radius(radius: number) {
    this.ownRadius = radius;
  }

  get shape(): Shape {
    const middle = this.ownRadius === null ? this.middle : vec();
    return { points: [add(this.offset, middle)], radius: this.radius };
  }

  override get measures(): readonly number[] {
    return [...super.measures, this.radius];
  }
}

/** Any outline without crossings, concave or not, in either direction. */
export class PolygonCollider extends Collider {
  static override readonly properties = [...Collider.properties, 'points'];

  private corners: Point[] = [];

  /** As authored, without the offset. */
  get points(): Point[] {
    return this.corners;
  }
  set points(points: readonly Point[]) {
    this.corners = points.map(({ x, y }) => ({ x, y }));
    this.version++;
  }

  get shape(): Shape {
    return { points: this.corners.map((corner) => add(this.offset, corner)), radius: 0 };
  }

  /** Whether the outline, as it lies in the world, holds a point. */
  holds(worldPoint: Point): boolean {
    return insidePolygon(this.node.toLocal(worldPoint), this.shape.points);
  }
}

export function transformed({ points, radius }: Shape, matrix: Matrix): Shape | null {
  const growth = Math.abs(matrix.a * matrix.d - matrix.b * matrix.c);
  const hasArea = growth > 0 && (radius > 0 || points.length > 2);
  if (!hasArea) return null;
  return { points: points.map((point) => applied(matrix, point)), radius: radius * Math.sqrt(growth) };
}
