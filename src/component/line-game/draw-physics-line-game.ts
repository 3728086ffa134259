import {
  audio,
  type Collider,
  component,
  type Label,
  type Node,
  type Prefab,
  type Sound,
  type Touch,
} from '../../engine';
import type { Contact, RigidBody } from '../../engine/physics';
import type { PhysicsContact } from '../physics-contact';
import { burst } from './burst';
import { LineGame } from './line-game';
import { Round } from './round';

/** Lines shield, catch or guide things. A contact of something fragile decides, or the countdown. */
@component('DrawPhysicsLineGame')
export class DrawPhysicsLineGame extends LineGame {
  lineBreakObjs: readonly PhysicsContact[] = [];
  dynamicObjs: readonly RigidBody[] = [];
  bombEff: Prefab | null = null;
  bombSound: Sound | null = null;
  lblTime: Label | null = null;
  resultTime = 5;
  polyNodes: readonly Node[] = [];

  private round!: Round;

  override onLoad(): void {
    super.onLoad();
    this.setBanAreaNodes(this.polyNodes);
    this.round = new Round(this);
  }

  override onDrawEndCallBack(_touch: Touch): void {
    this.round.lineDrawn(this);
  }

  playBombSound(): void {
    audio.playEffect(this.bombSound);
  }

  /** Something goes up in a puff. */
  protected blowUp(node: Node): void {
    burst(this.node, this.bombEff, node);
    node.active = false;
    this.playBombSound();
  }

  /** The first line is there, and all things move. */
  onFirstDrawEnd(): void {}
  onBreakObjBeginContact(_contact: Contact, _selfCollider: Collider, _otherCollider: Collider): void {}
  onBreakObjEndContact(_contact: Contact, _selfCollider: Collider, _otherCollider: Collider): void {}
  onTimeEnd(): void {}
}
