import { type Collider, Component, component, Drawing, type Node, type Point, screen } from '../../engine';
import { type Contact, RigidBody, WeldJoint } from '../../engine/physics';
import type { HairTransplant } from './game';
import { smooth } from './smooth';

/** What a hair can touch, by the tags of the colliders. */
export const Tag = { Scalp: 2, Hazard: 3, Segment: 99, Root: 100 } as const;

/** Where the root is held, from its middle. */
const GRIP: Point = { x: 0, y: -3.5 };
/** A planted hair stands up against this pull. */
const UPLIFT = -5;
/** A hair that is still on its way after so many seconds has caught on something. */
const LONGEST_FALL = 6;

/** A dropped hair: a chain of bodies, drawn as one smooth curve. */
@component('HairStrand')
export class HairStrand extends Component {
  ui!: HairTransplant;
  /** The root first, the tip last. */
  allSpheres: RigidBody[] = [];
  /** It has taken hold. */
  ready = false;
  /** It is lost. */
  disable = false;
  /** The game was asked for the next hair. */
  uiHairReseted = false;

  private get segments(): HairSegment[] {
    return this.allSpheres.map((body) => body.node.get(HairSegment));
  }

  setUi(ui: HairTransplant, strand: Node): void {
    this.ui = ui;
    Object.assign(strand.get(Drawing), {
      lineWidth: 6,
      strokeColor: '#000000',
      fillColor: '#000000',
    });
    for (const segment of [...strand.children].reverse()) {
      segment.addComponent(HairSegment).setUi(this, segment);
      this.allSpheres.push(segment.get(RigidBody));
    }
    this.scheduleOnce(() => this.hairDisable(false), LONGEST_FALL);
  }

  override lateUpdate(): void {
    const { x, y } = this.allSpheres[0].node.worldPosition;
    if (x < 0 || x > screen.width || y < 0 || y > screen.height) {
      this.resetUiHair();
      this.node.destroy();
      return;
    }
    this.draw();
  }

  private draw(): void {
    const drawing = this.node.get(Drawing);
    const last = this.allSpheres.length - 1;
    const knots = this.allSpheres.map(({ node }, index) => {
      const end = index === 0 ? -node.height / 2 : index === last ? node.height / 2 : 0;
      return { x: node.x, y: node.y + end };
    });
    const [first, second] = smooth(knots);
    drawing.clear();
    drawing.moveTo(knots[0].x, knots[0].y);
    for (const [index, { x, y }] of knots.slice(1).entries()) {
      drawing.bezierCurveTo(first[index].x, first[index].y, second[index].x, second[index].y, x, y);
    }
    drawing.stroke();
  }

  /** It takes hold and stands up. */
  hairStable(scalp: RigidBody): void {
    if (this.disable || this.ready) return;
    this.ready = true;
    this.ui.reFreshCompletedLbl();
    this.ui.happyAnim();
    const [root, ...others] = this.allSpheres;
    root.linearVelocity = { x: 0, y: 0 };
    const hold = root.node.addComponent(WeldJoint);
    Object.assign(hold, { connected: scalp, anchor: GRIP, referenceAngle: 0 });
    const [base, ...rest] = this.segments;
    base.ready = true;
    for (const segment of rest) segment.onStable();
    for (const body of others) body.gravityScale = UPLIFT;
  }

  /** It is lost: thrown off from where it touched, or falling through all that comes. */
  hairDisable(isThrown: boolean, point?: Point): void {
    if (this.disable || this.ready) return;
    this.disable = true;
    this.resetUiHair();
    this.ui.sadAnim();
    if (isThrown) {
      this.ui.createFlyHair(point ?? this.allSpheres[0].node.worldPosition);
      this.node.destroy();
      return;
    }
    for (const segment of this.segments) segment.setDisable();
  }

  resetUiHair(): void {
    if (this.uiHairReseted) return;
    this.uiHairReseted = true;
    this.ui.resetHandHair();
  }
}

/** One body of a hair, which hears what it touches. */
@component('HairSegment')
export class HairSegment extends Component {
  ui!: HairStrand;
  mainBody!: RigidBody;
  mainCollider!: Collider;
  ready = false;
  /** The hair is lost: contacts count no more. */
  loseEfficacy = false;

  setUi(ui: HairStrand, segment: Node): void {
    this.ui = ui;
    this.mainBody = segment.get(RigidBody);
    this.mainCollider = colliderOf(segment);
  }

  setDisable(): void {
    this.loseEfficacy = true;
    this.mainCollider.sensor = true;
  }

  onStable(): void {
    this.ready = true;
  }

  onPostSolve(contact: Contact, own: Collider, other: Collider): void {
    if (this.loseEfficacy) contact.disabled = true;
    const isOfAnother = other.node.parent?.name !== this.ui.node.name;
    const isForeignRoot = other.tag === Tag.Root && isOfAnother;
    if (this.ready && own.tag === Tag.Segment && !isForeignRoot) contact.disabled = true;
    if (own.tag === Tag.Root && !this.loseEfficacy && !this.ready) this.land(contact, other, isOfAnother);
  }

  private land(contact: Contact, other: Collider, isOfAnother: boolean): void {
    const isHair = other.tag === Tag.Segment || other.tag === Tag.Root;
    if (isHair && !isOfAnother) return;
    if (other.tag === Tag.Scalp) {
      this.ui.hairStable(other.node.get(RigidBody));
      this.ui.resetUiHair();
    } else if (isHair || other.tag === Tag.Hazard) {
      this.ui.ui.gameBase.playClickSound();
      this.ui.hairDisable(true, contact.points[0]);
    } else this.ui.hairDisable(false);
  }
}

const colliderOf = (segment: Node): Collider =>
  segment.components.find((each) => 'tag' in each && 'sensor' in each) as Collider;
