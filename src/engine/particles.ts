import { Change } from './changes';
import { colourNumber, mixed } from './colour';
import { Component } from './component';
import { onStep } from './engine';
import { guarded } from './errors';
import type { Point } from './geometry';
import { host } from './host';
import type { Picture } from './picture';
import { stillness } from './stillness';

/** A speck in flight, in the space of its emitter's node. The painter reads it. */
export interface Particle {
  x: number;
  y: number;
  /** Width and height in units. */
  size: number;
  /** Degrees, counter-clockwise. */
  angle: number;
  /** 0xRRGGBB. */
  color: number;
  /** 0 to 255. */
  opacity: number;
}

interface Flight extends Particle {
  startSize: number;
  age: number;
  life: number;
  speedX: number;
  speedY: number;
  spin: number;
}

type Range = readonly [least: number, most: number];

const between = ([least, most]: Range) => least + (most - least) * host.random();

const RADIANS = Math.PI / 180;

/** A soft white dot, to be tinted. */
const dot: Picture = {
  name: 'particle',
  width: 32,
  height: 32,
  svg: '<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32"><circle cx="16" cy="16" r="15" fill="#fff"/></svg>',
};

const emitters = new Set<Particles>();

onStep('clips', (seconds) => {
  for (const emitter of [...emitters])
    if (!stillness.holds(emitter.node)) guarded(() => emitter.advance(seconds), 'particles', emitter);
});

/** Throws specks from its node whenever that appears. They move with the node. */
export class Particles extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = [
    'frame',
    'count',
    'duration',
    'life',
    'speed',
    'direction',
    'spread',
    'gravity',
    'area',
    'size',
    'endSize',
    'spin',
    'startColor',
    'endColor',
    'endOpacity',
    'removesNode',
  ];

  /** What flies; soft dots unless it is set. */
  frame: Picture | null = null;
  /** How many come in all, or each second of an endless stream. */
  count = 20;
  /** Seconds in which they come: 0 all at once, `Infinity` without an end. */
  duration = 0;
  /** Seconds that each one lives. */
  life: Range = [0.5, 1];
  /** Units a second, away from the node. */
  speed: Range = [150, 350];
  /** The middle of the directions in which they fly, in degrees, counter-clockwise from the right. */
  direction = 90;
  /** The whole angle that they cover. */
  spread = 360;
  /** Units a second, every second. */
  gravity: Readonly<Point> = { x: 0, y: -400 };
  /** They start anywhere in a rectangle round the node. */
  area: Readonly<{ width: number; height: number }> = { width: 0, height: 0 };
  /** Units across, at the start and, as a share of that, at the end. */
  size: Range = [14, 28];
  endSize = 0.3;
  /** Degrees a second. */
  spin: Range = [-180, 180];
  startColor = '#ffffff';
  endColor = '#ffffff';
  endOpacity = 0;
  /** Destroys the node when the last speck is gone. */
  removesNode = false;

  /** What is in the air: for the painter to read, anew after each change of the node's look. */
  living: readonly Particle[] = [];

  private flights: Flight[] = [];
  private passed = 0;
  private thrown = 0;

  override onEnable(): void {
    emitters.add(this);
    this.resetSystem();
  }

  override onDisable(): void {
    emitters.delete(this);
    this.show([]);
  }

  /** Starts anew. */
  resetSystem(): void {
    this.passed = 0;
    this.thrown = 0;
    this.show([]);
  }

  get look(): Picture {
    return this.frame ?? dot;
  }

  get isOver(): boolean {
    return this.flights.length === 0 && this.passed > 0 && this.passed >= this.duration;
  }

  advance(seconds: number): void {
    if (this.isOver) return;
    for (const flight of this.flights) this.move(flight, seconds);
    const flying = this.flights.filter(({ age, life }) => age < life);
    this.passed += seconds;
    for (const due = this.due; this.thrown < due; this.thrown++) flying.push(this.launch());
    this.show(flying);
    if (this.isOver && this.removesNode) this.node.destroy();
  }

  /** How many must have been thrown by now. */
  private get due(): number {
    if (this.duration === Number.POSITIVE_INFINITY) return Math.floor(this.count * this.passed);
    return this.passed >= this.duration ? this.count : Math.floor((this.count * this.passed) / this.duration);
  }

  private launch(): Flight {
    const { area, startColor } = this;
    const way = (this.direction + (host.random() - 0.5) * this.spread) * RADIANS;
    const speed = between(this.speed);
    const size = between(this.size);
    return {
      x: (host.random() - 0.5) * area.width,
      y: (host.random() - 0.5) * area.height,
      size,
      startSize: size,
      angle: 0,
      color: colourNumber(startColor),
      opacity: 255,
      age: 0,
      life: between(this.life),
      speedX: Math.cos(way) * speed,
      speedY: Math.sin(way) * speed,
      spin: between(this.spin),
    };
  }

  private move(flight: Flight, seconds: number): void {
    const share = Math.min(1, (flight.age + seconds) / flight.life);
    flight.age += seconds;
    flight.size = flight.startSize * (1 + (this.endSize - 1) * share);
    flight.speedX += this.gravity.x * seconds;
    flight.speedY += this.gravity.y * seconds;
    flight.x += flight.speedX * seconds;
    flight.y += flight.speedY * seconds;
    flight.angle += flight.spin * seconds;
    flight.color = mixed(colourNumber(this.startColor), colourNumber(this.endColor), share);
    flight.opacity = 255 + (this.endOpacity - 255) * share;
  }

  private show(flights: Flight[]): void {
    const hasChanged = flights.length > 0 || this.flights.length > 0;
    this.flights = flights;
    this.living = flights;
    if (hasChanged) this.node.changed(Change.Look);
  }
}
