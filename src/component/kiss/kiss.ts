import {
  add,
  audio,
  call,
  component,
  contains,
  delay,
  type Node,
  type Sound,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';
import { follow, glide } from '../gesture';
import { LevelRules } from '../level-base';
import { askForRestart } from '../outcome';

/** Seconds until the suitor has come near, and how large he is then. */
const [WAY, NEAR] = [6, 1.5];
/** He rises unless a finger holds him, in units per second. */
const RISE = 40;
/** The background follows a finger by this share, as long as it stays within these places. */
const FOLLOWS = 0.1;
const [LEFT, RIGHT, BOTTOM, TOP] = [-76, 70, -76, 75];

/**
 * A suitor drifts towards a lady and grows as he comes nearer. When he is there, or is let go before, his lips
 * have to be on hers: left alone he drifts past.
 */
@component('kvorm_qev_level-404')
export class Level_404 extends LevelRules {
  roleNode!: Node;
  /** Hers. */
  lipsNode!: Node;
  /** His. */
  smallLipsNode!: Node;
  bgNode!: Node;
  /** Hearts. */
  aixin!: Node;
  fingerNode!: Node;
  kissSound!: Sound;

  private isStartBig = false;
  private isHeld = false;
  private isOver = false;
  /** He is as near as he comes. As long as a finger still carries him, nothing is decided. */
  private isNear = false;

  override start(): void {
    this.gameBase.regTouchEvent(
      this.roleNode,
      () => this.setOut(),
      (touch) => this.steer(touch),
      () => this.letGo(),
    );
  }

  override update(dt: number): void {
    if (!this.isStartBig || this.isHeld || this.isOver) return;
    this.roleNode.y += RISE * dt;
    // Put on his way under her, he rises to her lips by himself.
    if (this.areLipsMet) this.meet();
  }

  private setOut(): void {
    this.fingerNode.active = false;
    this.isHeld = true;
    if (this.isStartBig) return;
    this.isStartBig = true;
    tween(
      this.roleNode,
      to(WAY, { scale: NEAR }),
      call(() => this.arrive()),
    );
  }

  private steer(touch: Touch): void {
    if (this.isWin) return;
    const { roleNode, bgNode } = this;
    follow(roleNode, touch);
    const x = bgNode.x + touch.delta.x * FOLLOWS;
    const y = bgNode.y + touch.delta.y * FOLLOWS;
    if (x >= LEFT && x <= RIGHT) bgNode.x = x;
    if (y >= BOTTOM && y <= TOP) bgNode.y = y;
  }

  private letGo(): void {
    this.gameBase.playClickSound();
    if (!this.isOver && this.isAtHerLips) this.meet();
    this.isHeld = false;
    if (this.isNear && !this.isOver) this.arrive();
  }

  /** He needn't come any nearer. */
  private meet(): void {
    stopAll(this.roleNode);
    this.arrive();
  }

  /** Who brings him by hand need not aim: he covers her lips himself. */
  private get isAtHerLips(): boolean {
    return this.areLipsMet || (this.isHeld && this.roleNode.holds(this.lipsNode.worldPosition));
  }

  private get areLipsMet(): boolean {
    return contains(this.lipsNode.worldBox(), this.smallLipsNode.worldBox());
  }

  private arrive(): void {
    this.isNear = true;
    if (this.isHeld && !this.isAtHerLips) return;
    this.isOver = true;
    if (this.isAtHerLips) this.kiss();
    else this.miss();
  }

  private kiss(): void {
    this.isWin = true;
    audio.playEffect(this.kissSound);
    const { roleNode, lipsNode, smallLipsNode } = this;
    const [hers, his] = [lipsNode, smallLipsNode].map((node) => roleNode.parent!.toLocal(node.worldPosition));
    glide(roleNode, add(roleNode.position, subtract(hers, his)), 0.2);
    tween(
      this.lipsNode,
      to(0.5, { scale: 0, opacity: 0 }),
      delay(1),
      call(() => {
        this.aixin.active = true;
        this.gameBase.gameRight(1);
      }),
    );
  }

  private miss(): void {
    this.gameBase.showWrong();
    this.scheduleOnce(askForRestart, 1);
  }
}
