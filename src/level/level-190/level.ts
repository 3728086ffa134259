/*
 * Lets the player drag a sight, turns the gun towards it and fires one bullet at whatever lies
 * under it. A shot first looks for a target in `booms`, which wins, then for a monster; anything
 * but a win leads through `fail` to `reload`, which restores bullet, monster and sight. The empty
 * magazine blocks aiming and firing in the meantime.
 */
import { callPiece, follow } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  audio,
  call,
  component,
  contains,
  delay,
  type Label,
  type Node,
  type Point,
  type Sound,
  subtract,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

const BULLETS = 1;
/** So far the sight goes: where nobody sees it, nobody aims. */
const WITHIN = { left: -340, right: 340, bottom: -560, top: 420 };

/** Many monsters and a single shot: it has to hit what they have brought along. */
@component('kvorm_qev_level-190')
export class Level_190 extends LevelBase {
  frontSight!: Node;
  booms: Node[] = [];
  lblZiDanNum!: Label;
  monsters: Node[] = [];
  shootSound!: Sound;
  boomSound!: Sound;
  gun!: Node;

  /** The bullets left. */
  private zidan = BULLETS;
  private frontSightStartPos: Point = vec();
  /** The monster that was hit last. */
  private beShoot: Node | null = null;

  override start(): void {
    this.frontSightStartPos = this.frontSight.position;
    callPiece(this.frontSight);
    this.turnGun();
    this.showBullets();
    // Registered on the whole level, so a drag needn't begin on the small sight.
    this.regTouchEvent(this.node, this.onTouchStart, this.aim);
  }

  private aim(touch: Touch): void {
    if (this.zidan === 0) return;
    const { frontSight: sight } = this;
    follow(sight, touch);
    const { left, right, bottom, top } = WITHIN;
    // A sight dragged to x = -400 stops at -340.
    sight.position = {
      x: Math.min(right, Math.max(left, sight.x)),
      y: Math.min(top, Math.max(bottom, sight.y)),
    };
    this.turnGun();
  }

  /** It points to the sight. */
  private turnGun(): void {
    const { x, y } = subtract(this.frontSight.worldPosition, this.gun.worldPosition);
    // Zero points straight up and a turn to the left is positive: a sight 100 to the left and 100
    // above gives 45.
    this.gun.angle = (Math.atan2(-x, y) * 180) / Math.PI;
  }

  onBtnShootClick(): void {
    if (!this.isGame || this.zidan === 0) return;
    audio.playEffect(this.shootSound);
    this.zidan--;
    this.showBullets();
    this.shakeNode(this.gun);
    // The order matters where boxes overlap: a sight on both a monster and one of `booms` wins.
    if (this.booms.some(this.isAimedAt, this)) this.blowUp();
    else this.hit(this.monsters.find(this.isAimedAt, this) ?? null);
  }

  private isAimedAt(target: Node): boolean {
    // The box is in the coordinates of the target's parent, so the sight's point is converted into
    // them first.
    return contains(target.boxInParent(), target.parent!.toLocal(this.frontSight.worldPosition));
  }

  private showBullets(): void {
    this.lblZiDanNum.string = `${this.zidan}`;
  }

  private blowUp(): void {
    this.gameRight(1);
    audio.playEffect(this.boomSound);
  }

  /** One monster less changes nothing: it comes back with the next try. */
  private hit(monster: Node | null): void {
    // Set to null on a miss too, so that `reload` doesn't touch a monster from an earlier try.
    this.beShoot = monster;
    if (!monster) {
      this.fail();
      return;
    }
    tween(
      monster,
      to(0.3, { opacity: 0 }),
      delay(0.2),
      call(() => this.fail()),
    );
  }

  private fail(): void {
    // After a miss the cross comes at 0.5 seconds and the reload at 1.5; a hit monster adds 0.5 to
    // both for its fading.
    this.scheduleOnce(() => {
      this.showWrong();
      this.isGame = false;
    }, 0.5);
    this.scheduleOnce(() => this.reload(), 1.5);
  }

  private reload(): void {
    if (this.beShoot) this.beShoot.opacity = 255;
    this.zidan = BULLETS;
    this.showBullets();
    this.isGame = true;
    this.frontSight.position = this.frontSightStartPos;
    this.turnGun();
  }
}
