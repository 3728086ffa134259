import {
  audio,
  ClipPlayer,
  Collider,
  component,
  events,
  instantiate,
  type Point,
  type Prefab,
  type Sound,
} from '../../engine';
import { type Contact, physics, type RigidBody, UNITS_PER_METRE } from '../../engine/physics';
import { LineGame } from '../line-game';
import { LevelEvent } from '../outcome';
import { Man } from './man';

/** Several people under a shower of things: whoever is hit vanishes. Those with tag 1 must stay. */
@component('PhysicsDrawGame')
export class PhysicsDrawGame extends LineGame {
  contactSound: Sound | null = null;
  mans: readonly Man[] = [];
  /** What falls on them, from the first line on. */
  enemys: readonly RigidBody[] = [];
  bombAnim: Prefab | null = null;
  /** Metres per second, every second. */
  gravity: Point = { x: 0, y: -10 };

  lastGravity: Readonly<Point> = { x: 0, y: 0 };
  /** How many of each tag are left. */
  manTagNum = new Map<number, number>();

  override onLoad(): void {
    super.onLoad();
    for (const body of this.enemys) body.type = 'static';
  }

  override onDrawEndCallBack(): void {
    if (!this.hasDrawnLine) return;
    events.emit(LevelEvent.Decided);
    for (const body of this.enemys) if (body.isValid) body.type = 'dynamic';
  }

  override onEnable(): void {
    if (this.imgRight) this.imgRight.active = false;
    if (this.imgWrong) this.imgWrong.active = false;
    this.isGame = true;
    this.lastGravity = physics.gravity;
    physics.gravity = { x: this.gravity.x * UNITS_PER_METRE, y: this.gravity.y * UNITS_PER_METRE };
  }

  override onDisable(): void {
    physics.gravity = this.lastGravity;
  }

  override start(): void {
    for (const man of this.mans) {
      man.onBeginContactCallBack = (...contact) => this.onManBeginContact(...contact);
      const tag = man.getComponent(Collider)?.tag ?? 0;
      this.manTagNum.set(tag, (this.manTagNum.get(tag) ?? 0) + 1);
    }
  }

  /** The last one of a tag is gone. */
  onManTagNumZero(_tag: number): void {}

  onManBeginContact(_contact: Contact, { node, tag }: Collider, _other: Collider): void {
    const man = node.getComponent(Man);
    if (!this.isGame || !man || man.isDeath) return;
    man.isDeath = true;
    const left = this.manTagNum.get(tag) ?? 0;
    if (left > 0) this.manTagNum.set(tag, left - 1);
    if (left === 1) this.onManTagNumZero(tag);
    if (tag === 1) this.gameWrong();
    node.active = false;
    audio.playEffect(this.contactSound);
    if (!this.bombAnim) return;
    const { x, y, angle } = node;
    const bang = this.node.add(instantiate(this.bombAnim));
    bang.put({ x, y, angle, opacity: 255 });
    bang.getComponent(ClipPlayer)?.play();
  }

  override onDrawFailCallBack(): void {
    this.gameWrong(false, true);
  }

  /** Without a word the attempt is lost; otherwise it was but a line that was too long. */
  gameWrong(...slips: boolean[]): void {
    if (slips.length > 0) this.slip();
    else if (this.isGame) this.showWrong();
  }
}
