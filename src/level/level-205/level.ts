import { DrawPhysicsLineGame } from '../../component/line-game';
import type { Portal } from '../../component/portal';
import { audio, component, type Node, type Picture, type Sprite } from '../../engine';
import { physics, type RigidBody } from '../../engine/physics';
import { boing, thud, whoosh } from '../../sound';

/** How fast he runs and jumps, in units a second. */
const [SPEED, JUMP] = [250, 330];
/** Where he looks, from his middle, and how far: he sees a high wall from afar, though it leans away. */
const KNEES = { height: -118, ahead: 105 };
const TOO_HIGH = { height: 10, ahead: 150 };
/** So near he has run up to it, with his feet or with his chest. */
const UP_TO = [-110, -50, 10].map((height) => ({ height, ahead: 62 }));
/** Seconds for which something has to hold him until he gives up. */
const HELD = 0.25;
/** How he looks: running, in the air, at last at rest. */
const Look = { Running: 0, Jumping: 1, Resting: 2 } as const;

/** A runner goes round and round through two portals. He jumps over all that is low; a high wall stops him. */
@component('kvorm_qev_level-205')
export class Level_205 extends DrawPhysicsLineGame {
  protals!: Portal[];
  roleSp!: Sprite;
  roleSpFrames!: Picture[];
  role!: RigidBody;
  /** Whether he is in the air. */
  jump = false;
  transferEffs!: Node[];
  /** Seconds for which he has run against something. */
  private held = 0;

  override start(): void {
    for (const [index, portal] of this.protals.entries()) portal.onTransfer = () => this.comeOut(index);
  }

  /** What hangs in the air falls to the ground, and stands there. */
  override onDrawEndCallBack(...touch: Parameters<DrawPhysicsLineGame['onDrawEndCallBack']>): void {
    super.onDrawEndCallBack(...touch);
    this.lines.at(-1)!.fixedRotation = true;
  }

  private comeOut(index: number): void {
    audio.playEffect(whoosh);
    const effect = this.transferEffs[1 - index];
    effect.active = false;
    effect.active = true;
  }

  override update(dt: number): void {
    if (!this.isGame) return;
    const { role } = this;
    this.held = role.velocityX < SPEED / 10 ? this.held + dt : 0;
    if (this.jump && Math.abs(role.velocityY) < 1) this.land();
    const isWall = !this.jump && this.isLineAhead(TOO_HIGH);
    if (!this.jump && (this.held > HELD || (isWall && UP_TO.some((sight) => this.isLineAhead(sight))))) {
      this.rest();
      return;
    }
    if (!this.jump && !isWall && this.isLineAhead(KNEES)) this.leap();
    role.velocityX = SPEED;
  }

  private isLineAhead({ height, ahead }: typeof KNEES): boolean {
    const { x, y } = this.role.node.worldPosition;
    const from = { x, y: y + height };
    // What still falls holds nobody up.
    const drawn = new Set(this.lines.filter(({ velocityY }) => Math.abs(velocityY) < 1));
    return physics.rayCast(from, { x: x + ahead, y: y + height }).some(({ body }) => drawn.has(body));
  }

  private leap(): void {
    this.jump = true;
    this.role.velocityY = JUMP;
    this.roleSp.frame = this.roleSpFrames[Look.Jumping];
    audio.playEffect(boing);
  }

  private land(): void {
    this.jump = false;
    this.roleSp.frame = this.roleSpFrames[Look.Running];
  }

  private rest(): void {
    this.role.linearVelocity = { x: 0, y: 0 };
    this.roleSp.frame = this.roleSpFrames[Look.Resting];
    audio.playEffect(thud);
    this.gameRight(0.8);
  }

  override onTimeEnd(): void {
    this.showWrong();
  }
}
