import { burst, DrawPhysicsLineGame } from '../../component/line-game';
import { audio, type Collider, component, type Node, type Prefab } from '../../engine';
import { type Contact, LineCollider, type RigidBody } from '../../engine/physics';
import { firework, hiss } from '../../sound';

/** What the fire can touch. */
const Tag = { Bomb: 1, Water: 4 } as const;
/** How fast it sets off, in units a second. */
const PUSH = 120;
/** Seconds for which a line withstands the fire. */
const BURNS_IN = 0.6;

/** A fireball leaps over a pond at a crate of fireworks. Whatever stops it over the water puts it out. */
@component('kvorm_qev_level-203')
export class Level_203 extends DrawPhysicsLineGame {
  fire!: RigidBody;
  bombEff1!: Prefab;
  /** Where the fireworks go off. */
  boomEff!: Node[];
  steam!: Node;

  override onFirstDrawEnd(): void {
    this.fire.velocityX = PUSH;
  }

  override onBreakObjBeginContact(_contact: Contact, _fire: Collider, other: Collider): void {
    if (!this.isGame) return;
    if (other instanceof LineCollider) this.scheduleOnce(() => this.burn(other.node), BURNS_IN);
    if (other.tag === Tag.Bomb) this.explode(other.node);
    if (other.tag === Tag.Water) this.quench();
  }

  private burn(line: Node): void {
    if (line.isValid) line.destroy();
  }

  private explode(crate: Node): void {
    crate.active = false;
    this.fire.node.active = false;
    for (const place of this.boomEff) burst(this.node, this.bombEff1, place);
    this.playBombSound();
    audio.playEffect(firework);
    this.showWrong();
  }

  private quench(): void {
    this.steam.worldPosition = this.fire.node.worldPosition;
    this.steam.active = true;
    this.fire.node.active = false;
    audio.playEffect(hiss);
    this.gameRight(0.8);
  }

  override onTimeEnd(): void {
    this.gameRight(0.2);
  }
}
