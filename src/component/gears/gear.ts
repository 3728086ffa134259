import {
  audio,
  type Box,
  by,
  call,
  component,
  delay,
  forever,
  intersects,
  type Node,
  type Point,
  type Sound,
  sequence,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';
import { follow, glide } from '../gesture';
import { isMultiTouch, SelfContained } from '../self-contained';
import { teethOf } from './train';

/** How a gear turns. */
const GearDirection = { None: -1, Clockwise: 0, Counter: 1 } as const;

/** Seconds in which a gear turns by one tooth: so those that mesh keep in step. */
const TOOTH = 0.25;
/** Seconds in which a gear slides onto its axle, and flies home. */
const [SLIDE, RETURN] = [0.2, 0.3];
/** Seconds for which the whole train is seen to turn before it makes room for the machine. */
const SHOWN = 1;

/** The number that the name of a gear or a slot begins with. */
const numberOf = ({ name }: Node): number => Number.parseInt(name, 10);

/** What of a gear must not overlap another one: all but its teeth. */
const bodyOf = (gear: Node): Node => gear.child(0)!;

/** How far the teeth stand out of a gear's body. */
const TEETH = 18;

/** Turns a gear until its teeth stand in the gaps of another one. */
function mesh(gear: Node, other: Node): void {
  const { x, y } = subtract(gear.worldPosition, other.worldPosition);
  const way = (Math.atan2(y, x) * 180) / Math.PI;
  // A tooth points upwards. So many teeth has the other one turned past the line between them.
  const past = ((other.angle + 90 - way) * teethOf(other)) / 360;
  gear.angle = way + 90 + ((0.5 - past) * 360) / teethOf(gear);
}

/** The room that a gear's body takes, however far the gear has turned, and so much around it. */
function roomOf(gear: Node, around = 0): Box {
  const { angle } = gear;
  gear.angle = 0;
  const { x, y, width, height } = bodyOf(gear).worldBox();
  gear.angle = angle;
  return { x: x - around, y: y - around, width: width + 2 * around, height: height + 2 * around };
}

/** A driving gear, a driven one, and axles between them for loose gears, which pass the motion on. */
@component('Gear')
export class Gear extends SelfContained {
  drivingGearNode!: Node;
  /** The goal of the chain. */
  drivenGearNode!: Node;
  /** Holds the slots. A slot's first child probes whether a gear fits there. */
  containerRootNode!: Node;
  /** Holds the loose gears. */
  gearRootNode!: Node;
  drivingGearDir: number = GearDirection.Clockwise;

  /** The gear in each slot, by the slot's number. The driving gear stands before the first one. */
  pairNode: (Node | null)[] = [];
  /** Where the loose gears lay at first, by their numbers. */
  gearStartPos: Point[] = [];

  private readonly directions = new Map<Node, number>();

  override start(): void {
    for (const gear of this.gearRootNode.children) {
      this.gearStartPos[numberOf(gear)] = gear.position;
      gear.on('start', this.touchStart, this);
      gear.on('move', this.touchMove, this);
      gear.on('lift', this.touchEnd, this);
    }
    this.pairNode[this.firstSlot - 1] = this.drivingGearNode;
    this.whirlGear(this.drivingGearNode, this.drivingGearDir);
  }

  /** The driven gear has been seen to turn. */
  protected gameRight(): void {}

  /** A loose gear is taken up, or comes onto an axle. */
  protected onTake(): void {}
  protected onMatch(): void {}

  private get firstSlot(): number {
    return Math.min(...this.containerRootNode.children.map(numberOf));
  }

  private dirOf(gear: Node): number {
    return this.directions.get(gear) ?? GearDirection.None;
  }

  private isTurning(gear: Node | null | undefined): gear is Node {
    return Boolean(gear) && this.dirOf(gear!) !== GearDirection.None;
  }

  // ---- The player's hand -------------------------------------------------------------------------------

  touchStart(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    const gear = touch.currentTarget;
    const slot = this.pairNode.indexOf(gear);
    stopAll(gear);
    if (slot >= 0) this.lift(gear, slot);
    gear.setSiblingIndex(this.gearRootNode.children.length);
    this.onTake();
  }

  private lift(gear: Node, slot: number): void {
    const wasTurning = this.isTurning(gear);
    this.pairNode[slot] = null;
    this.probeOf(slot, null);
    this.stopGear(gear);
    if (wasTurning) this.stopNextGear(slot + 1);
  }

  private touchMove(touch: Touch): void {
    const gear = touch.currentTarget;
    if (!this.isWin && !this.pairNode.includes(gear)) follow(gear, touch);
  }

  touchEnd(touch: Touch): void {
    const gear = touch.currentTarget;
    if (isMultiTouch(touch) || this.isWin || this.pairNode.includes(gear)) return;
    const slot = this.containerRootNode.children.find((slot) => this.takes(slot, gear));
    if (slot) this.place(gear, slot);
    else glide(gear, this.gearStartPos[numberOf(gear)], RETURN, 'expoOut');
  }

  /** Whether a gear is held over a free slot in which it has room. */
  private takes(slot: Node, gear: Node): boolean {
    const number = numberOf(slot);
    if (this.pairNode[number] || !intersects(roomOf(gear), slot.worldBox())) return false;
    const probe = this.probeOf(number, gear);
    if (this.isCanPlace(probe)) return true;
    this.probeOf(number, null);
    return false;
  }

  /** A slot's probe, made as large as a gear's body, or nothing. */
  private probeOf(number: number, gear: Node | null): Node {
    const slot = this.containerRootNode.children.find((slot) => numberOf(slot) === number)!;
    const { width, height } = gear ? bodyOf(gear) : { width: 0, height: 0 };
    return slot.child(0)!.put({ width, height });
  }

  /** Whether no other gear's body is in the way. */
  isCanPlace(probe: Node): boolean {
    const box = probe.worldBox();
    return [...this.pairNode, this.drivenGearNode].every((gear) => !gear || !intersects(roomOf(gear), box));
  }

  private place(gear: Node, slot: Node): void {
    this.pairNode[numberOf(slot)] = gear;
    this.onMatch();
    tween(
      gear,
      to(SLIDE, slot.position),
      call(() => {
        gear.setSiblingIndex(0);
        this.probeOf(numberOf(slot), null);
        this.judgeDrive(gear);
      }),
    );
  }

  // ---- Motion ------------------------------------------------------------------------------------------

  /** Whether two gears touch each other, their teeth included. */
  override isIntersects(one: Node | null, other: Node | null): boolean {
    return Boolean(one && other && intersects(roomOf(one, TEETH), roomOf(other, TEETH)));
  }

  /** Lets a gear turn if a turning one touches it, and the driven gear if this one reaches it. */
  judgeDrive(gear: Node): void {
    const { drivenGearNode } = this;
    const touching = [...this.pairNode, drivenGearNode].filter(
      (other): other is Node => other !== gear && this.isIntersects(other, gear),
    );
    const driver = touching.find((other) => this.isTurning(other));
    if (driver) this.drive(gear, driver);
    else if (touching.length > 0) mesh(gear, touching[0]);
    if (this.isTurning(gear) && !this.isTurning(drivenGearNode) && touching.includes(drivenGearNode))
      this.drive(drivenGearNode, gear);
  }

  private drive(gear: Node, driver: Node): void {
    mesh(gear, driver);
    this.whirlGear(gear, this.against(driver));
  }

  /** The direction in which a gear turns its neighbours. */
  private against(gear: Node): number {
    return this.dirOf(gear) === GearDirection.Clockwise ? GearDirection.Counter : GearDirection.Clockwise;
  }

  whirlGear(gear: Node, direction: number = GearDirection.Clockwise): void {
    this.directions.set(gear, direction);
    const turn = direction === GearDirection.Clockwise ? -360 : 360;
    tween(gear, forever(by(TOOTH * teethOf(gear), { angle: turn })));
    const slot = this.pairNode.indexOf(gear);
    for (const neighbour of slot < 0 ? [] : [this.pairNode[slot - 1], this.pairNode[slot + 1]]) {
      if (neighbour && !this.isTurning(neighbour)) this.judgeDrive(neighbour);
    }
    if (gear === this.drivenGearNode) this.end();
  }

  private stopGear(gear: Node): void {
    this.directions.set(gear, GearDirection.None);
    stopAll(gear);
  }

  /** Stops the gears from a slot on that were turned through the one before it. */
  stopNextGear(slot: number): void {
    const gear = this.pairNode[slot];
    if (!this.isTurning(gear)) return;
    this.stopGear(gear);
    this.stopNextGear(slot + 1);
  }

  private end(): void {
    this.isWin = true;
    const fade = sequence(delay(SHOWN), to(0.5, { opacity: 0 }));
    for (const node of [this.drivenGearNode, this.drivingGearNode, this.containerRootNode]) tween(node, fade);
    tween(
      this.gearRootNode,
      fade,
      call(() => this.gameRight()),
    );
  }
}

/** The same with sounds. */
@component('Gear2')
export class Gear2 extends Gear {
  matchSound: Sound | null = null;

  protected override onTake(): void {
    this.onClickSound();
  }

  protected override onMatch(): void {
    audio.playEffect(this.matchSound);
  }
}
