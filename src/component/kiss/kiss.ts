import {
  add,
  audio,
  call,
  component,
  contains,
  delay,
  type Node,
  type Sound,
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
/** He rises all the while, in units per second. */
const RISE = 40;
/** The background follows a finger by this share, as long as it stays within these places. */
const FOLLOWS = 0.1;
const [LEFT, RIGHT, BOTTOM, TOP] = [-76, 70, -76, 75];

/**
 * A suitor drifts upwards and grows as he comes nearer. When he is there, his lips have to be on hers: who lets go of
 * him there too early sees him drift past.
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
  private isOver = false;

  override start(): void {
    this.gameBase.regTouchEvent(
      this.roleNode,
      () => this.setOut(),
      (touch) => this.steer(touch),
      () => this.gameBase.playClickSound(),
    );
  }

  override update(dt: number): void {
    if (this.isStartBig && !this.isOver) this.roleNode.y += RISE * dt;
  }

  private setOut(): void {
    this.fingerNode.active = false;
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

  private arrive(): void {
    this.isOver = true;
    if (contains(this.lipsNode.worldBox(), this.smallLipsNode.worldBox())) this.kiss();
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
