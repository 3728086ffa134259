import {
  audio,
  by,
  Collider,
  component,
  Figure,
  hide,
  instantiate,
  type Node,
  type Point,
  type Prefab,
  type Sound,
  to,
  tween,
} from '../../engine';
import { type Contact, RigidBody } from '../../engine/physics';
import { DrawPhysicsLineGame } from '../line-game';

/** The calf minds all but what is harmless. A bomb stays where it hits. */
export const Tag = { Calf: 1, Harmless: 2, Bomb: 3 } as const;
/** Seconds from one bullet to the next. */
const BULLET_INTERVAL = 0.5;

/** A frightened calf, and a line that must shield it until the time is up. */
@component('kvorm_qev_level-soundcow-base')
export class SoundCowBase extends DrawPhysicsLineGame {
  /** The calf is the first. */
  actors: readonly Figure[] = [];
  /** A bomb or a cannon goes off. */
  bombSound1: Sound | null = null;
  helpNode: Node | null = null;
  /** What hangs in the air lies on them. */
  clouds: Node | null = null;

  override onDrawEndCallBack(...touch: Parameters<DrawPhysicsLineGame['onDrawEndCallBack']>): void {
    // The player's own line does the calf no harm.
    const line = this.lines.at(-1)?.node.getComponent(Collider);
    if (line) line.tag = Tag.Harmless;
    super.onDrawEndCallBack(...touch);
    if (this.hasDrawnLine) this.hideHelp();
  }

  override onFirstDrawEnd(): void {
    if (this.clouds) tween(this.clouds, to(0.4, { opacity: 0 }), hide());
  }

  override onTimeEnd(): void {
    this.gameRight(1);
    this.actors[0]?.setAnimation(0, 'happy', true);
    this.hideHelp();
  }

  override onBreakObjBeginContact(_contact: Contact, own: Collider, other: Collider): void {
    if (!this.isGame || own.tag !== Tag.Calf || other.tag === Tag.Harmless) return;
    own.enabled = false;
    this.isGame = false;
    this.actors[0]?.setAnimation(0, 'die', false);
    this.showWrong();
    this.hideHelp();
    if (other.tag === Tag.Bomb) this.explode(other.node);
    else this.playBombSound();
  }

  private explode(bomb: Node): void {
    this.scheduleOnce(() => {
      const body = bomb.getComponent(RigidBody);
      if (body) body.type = 'static';
    });
    bomb.getComponent(Figure)?.setAnimation(0, 'baozha', false);
    audio.playEffect(this.bombSound1);
  }

  private hideHelp(): void {
    if (this.helpNode) this.helpNode.active = false;
  }
}

/** Cannons fire as soon as the first line is there. */
@component('SoundCowCannons')
export class SoundCowCannons extends SoundCowBase {
  bulletBodys: readonly RigidBody[] = [];
  dapao: readonly Figure[] = [];
  /** How each ball sets off, in units a second. */
  speeds: readonly Point[] = [];

  override onFirstDrawEnd(): void {
    super.onFirstDrawEnd();
    for (const [index, ball] of this.bulletBodys.entries()) ball.linearVelocity = this.speeds[index];
    for (const cannon of this.dapao) cannon.setAnimation(0, 'animation', false);
    audio.playEffect(this.bombSound1);
  }
}

/** A monster passes overhead and drops one thing after another, whatever becomes of the calf. */
@component('SoundCowMonster')
export class SoundCowMonster extends SoundCowBase {
  monster!: Node;
  bullet1!: Prefab;
  bulletLayer!: Node;
  /** How far it goes, in how many seconds, and what it has with it. */
  way = 544;
  seconds = 5;
  bullets = 16;

  override onFirstDrawEnd(): void {
    super.onFirstDrawEnd();
    if (this.way < 0) this.monster.scaleX = -1;
    tween(this.monster, by(this.seconds, { x: this.way }));
    this.schedule(() => this.drop(), BULLET_INTERVAL, this.bullets - 1);
  }

  private drop(): void {
    this.bulletLayer.add(instantiate(this.bullet1)).worldPosition = this.monster.worldPosition;
  }
}
