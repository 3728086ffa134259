/*
 * Lets two fingers enlarge the hero and a button fire shots at the boss. A shot takes its size and
 * its effect from isBig at the moment of firing: a small one just vanishes on landing, a big one
 * swaps the boss for its other version and leads to the celebration.
 */
import { NumberedLevel } from '../../component/numbered-level';
import {
  audio,
  call,
  component,
  instantiate,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So far apart two fingers make him bigger. */
const SPREAD = 100;

/** A small elephant with a small jet, against a dragon. Two fingers make an elephant of any size. */
@component('kvorm_qev_level355')
export class Level355 extends NumberedLevel {
  hero!: Node;
  boss!: Node;
  brokenBoss!: Node;
  boom!: Node;
  shootBtn!: Node;
  bulletRoot!: Node;
  /** What each shot is a copy of. */
  bullerPrefab!: Node;
  bulletEffect!: Sound;
  boomEffect!: Sound;

  isBig = false;
  /** Until a big shot has landed. */
  only1 = true;

  override onLoad(): void {
    for (const node of [this.brokenBoss, this.boom, this.bullerPrefab]) node.active = false;
    this.hero.on('move', this.grow, this);
    this.shootBtn.on('end', () => this.only1 && this.shootBtnClick(), this);
  }

  private grow({ touches }: Touch): void {
    if (!this.only1 || this.isBig || touches.length < 2) return;
    const [one, other] = touches.map(({ location }) => location);
    // Either direction will do, but one alone has to exceed 100: fingers 101 apart sideways are
    // enough, 100 by 100 is not.
    if (Math.abs(one.x - other.x) <= SPREAD && Math.abs(one.y - other.y) <= SPREAD) return;
    this.isBig = true;
    tween(this.hero, to(0.5, { scale: 2 }));
  }

  shootBtnClick(): void {
    const { hero, boss, bulletRoot, isBig } = this;
    this.playBtnAudio();
    this.isEnd = isBig;
    // The original is switched off in onLoad, so the copy is switched on by hand.
    const bullet = bulletRoot.add(instantiate(this.bullerPrefab));
    bullet.active = true;
    if (isBig) bullet.scale *= 2;
    const { x, y } = boss.worldPosition;
    bullet.position = bulletRoot.toLocal(hero.worldPosition);
    audio.playEffect(this.bulletEffect);
    tween(
      bullet,
      to(0.5, bulletRoot.toLocal({ x, y: y - boss.height / 2 })),
      call(() => {
        bullet.destroy();
        if (isBig) this.hit();
      }),
    );
  }

  private hit(): void {
    // The old value is read before it is cleared. The button still fires while a big shot is in
    // the air, so several may land, and only the first may schedule the celebration.
    const { boom, only1 } = this;
    this.only1 = false;
    // Puts back what an earlier hit left behind: the splash ends at scale 1.5 and opacity 0.
    boom.put({ active: true, opacity: 255, scale: 1 });
    audio.playEffect(this.boomEffect);
    tween(
      boom,
      to(0.15, { scale: 1.5 }),
      call(() => {
        // The swap happens when the splash is at its largest. The fade takes 1 second and the
        // celebration waits 1.5, so it starts on a clear picture.
        this.boss.active = false;
        this.brokenBoss.active = true;
        if (!only1) return;
        this.scheduleOnce(() => this.celebrateWith(this.rightNode), 1.5);
      }),
      to(1, { opacity: 0 }),
    );
  }
}
