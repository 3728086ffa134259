import { PhysicsCollider } from '../../component/physics-contact';
import { ToyBox } from '../../component/toy-box';
import {
  audio,
  type Collider,
  component,
  instantiate,
  type Node,
  Particles,
  type Point,
  type Sound,
} from '../../engine';
import { type Contact, physics, RigidBody } from '../../engine/physics';

/** How fast a ball follows the finger. */
const DRAG = 100;
/** A collider with this tag lies in each cup. */
const IN_THE_CUP = 9;

/** A toy without an end: a ball to throw into a cup. Each hit brings fireworks and the next cup. */
@component('kvorm_qev_level-979')
export class Level_979 extends ToyBox {
  /** Its children are the scenes, shown one at a time. */
  partNode!: Node;
  /** The ball of each scene. */
  balls: Node[] = [];
  /** The cups. */
  rightNodes: Node[] = [];
  particleNode!: Node;
  pingpangSound!: Sound;
  fireworkSound!: Sound;

  curPartNum = 0;
  private posMap = new Map<string, Point>();

  override onLoad(): void {
    physics.runFor(this);
    for (const cup of this.rightNodes) cup.get(RigidBody).type = 'static';
    for (const ball of this.balls) {
      this.posMap.set(ball.uuid, ball.position);
      const contact = ball.addComponent(BallContact, { gameMgr: this });
      this.addThing(ball, DRAG, () => {
        contact.isSound = true;
      });
    }
    this.updateView();
  }

  /** Shows the present scene with its ball at rest. */
  updateView(): void {
    const scenes = this.partNode.children;
    this.curPartNum %= scenes.length;
    for (const [index, scene] of scenes.entries()) scene.active = index === this.curPartNum;
    this.balls[this.curPartNum].get(BallContact).show();
  }

  startOf(ball: Node): Point {
    return this.posMap.get(ball.uuid)!;
  }

  playColliderSound(): void {
    audio.playEffect(this.pingpangSound);
  }

  /** The ball's scene celebrates, then the next one comes. */
  fly(ball: Node): void {
    audio.playEffect(this.fireworkSound);
    const place = ball.parent!.child('particle')!;
    const firework = place.add(instantiate(this.particleNode));
    firework.put({ x: 0, y: 0, angle: ball.parent!.angle, active: true });
    firework.get(Particles).resetSystem();
    this.scheduleOnce(() => {
      firework.destroy();
      this.updateView();
    }, 1);
  }
}

/** Hears what a ball meets. */
class BallContact extends PhysicsCollider {
  gameMgr!: Level_979;
  canCollider = false;
  /** It has been in the cup since its scene came. */
  isCollider = false;
  /** The next contact knocks: the first one after each throw. */
  isSound = false;

  show(): void {
    const body = this.get(RigidBody);
    this.node.active = true;
    body.type = 'dynamic';
    body.linearVelocity = { x: 0, y: 0 };
    this.isCollider = false;
    this.canCollider = true;
  }

  hide(): void {
    this.get(RigidBody).type = 'static';
    this.node.position = this.gameMgr.startOf(this.node);
    this.node.active = false;
  }

  override onBeginContact(_contact: Contact, _own: Collider, { tag }: Collider): void {
    if (!this.canCollider) return;
    if (this.isSound) {
      this.isSound = false;
      this.gameMgr.playColliderSound();
    }
    if (tag !== IN_THE_CUP || this.isCollider) return;
    this.isCollider = true;
    this.gameMgr.curPartNum++;
    // The world stands still only after its step.
    this.gameMgr.scheduleOnce(() => {
      this.hide();
      this.gameMgr.fly(this.node);
    });
  }
}
