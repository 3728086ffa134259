import { callTied, isTap } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { remark } from '../../component/remark';
import { GameState, SelfContained } from '../../component/self-contained';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  distanceToSegment,
  type FrameAnim,
  type Node,
  type NodeValues,
  type Sound,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';
import { changeLooks, type Looks } from '../../look';

/** So far from the middle of the socket the plug's own middle is, once its pins are in. */
const PLUGGED = 30;
/** How far beside the cable a finger may be that takes it. */
const GRIP = 30;

/** The cable's end and the socket: who lets go of it anywhere else has lost. */
@component('kvorm_qev_level-173')
export class Level_173 extends SelfContained {
  /** The plug, and the socket. */
  m1!: Node;
  m2!: Node;
  /** The lid's two halves. */
  m3!: Node;
  m7!: Node;
  m4!: Node;
  m5!: Node;
  m6!: Node;
  /** Who jumps out of the box. */
  m9!: Node;
  smoke!: FrameAnim;
  goose!: Node;
  boy!: Node;
  /** What the goose says to water. */
  thanks!: Node;
  gladLooks!: Looks;
  /** The cable: it begins at its own place, and its width is its length. */
  line1!: Node;
  smokeSound!: Sound;
  boxSound!: Sound;
  jumpSound!: Sound;

  override start(): void {
    const { m1: plug } = this;
    this.updateLineState();
    callTied(plug, () => [[this.line1, (moved) => this.reaching(moved)]]);
    // It can be taken by its cable, too.
    plug.touchParts.outline = (point) =>
      plug.holds(point) || distanceToSegment(point, this.line1.worldPosition, plug.worldPosition) < GRIP;
    plug.on('move', this.pull, this);
    plug.on('lift', this.letGo, this);
    offerGoods([this.m4, this.m5, this.m6], this, { snaps: true, takes: (thing) => this.squirt(thing) });
  }

  /** Whoever aims at the goose, or arms the boy: it likes water. */
  private squirt(thing: Node): false {
    const { m4: pistol, goose, boy } = this;
    if (thing === pistol && (pistol.overlaps(goose) || pistol.overlaps(boy))) remark(this.thanks);
    return false;
  }

  private updateLineState(): void {
    this.line1.put(this.reaching(this.m1));
  }

  /** How the cable lies when it ends at the plug. */
  private reaching({ worldPosition }: Node): NodeValues {
    const { x, y } = subtract(worldPosition, this.line1.worldPosition);
    return { width: Math.hypot(x, y), angle: (Math.atan2(y, x) * 180) / Math.PI };
  }

  private pull({ delta }: Touch): void {
    if (this.isWin) return;
    const { m1 } = this;
    const [right, top] = [(m1.parent!.width - m1.width) / 2, (m1.parent!.height - m1.height) / 2];
    m1.x = Math.min(right, Math.max(-right, m1.x + delta.x));
    m1.y = Math.min(top, Math.max(-top, m1.y + delta.y));
    this.updateLineState();
  }

  private letGo(touch: Touch): void {
    if (!this.isWin && this.gameState === GameState.Playing && !isTap(touch)) this.plugIn();
  }

  private plugIn(): void {
    const { m1: plug, m2: socket } = this;
    if (!plug.overlaps(socket)) {
      this.onBtnSound();
      this.gameError2();
      return;
    }
    plug.worldPosition = socket.worldPosition;
    plug.x -= PLUGGED;
    this.updateLineState();
    this.isWin = true;
    audio.playEffect(this.smokeSound);
    this.smoke.node.active = true;
    this.smoke.playOnce(() => this.spiderAnimtion());
  }

  private spiderAnimtion(): void {
    const { m3: leftLid, m7: rightLid, m9: robot } = this;
    robot.active = true;
    changeLooks(this.boy, this.gladLooks);
    this.getComponent(ClipPlayer)?.play();
    this.smoke.node.active = false;
    const { y } = robot;
    const boing = call(() => audio.playEffect(this.jumpSound));
    const [high, low] = [
      { y: y + 40, scaleY: 1.1 },
      { y: y - 40, scaleY: 1 },
    ];
    tween(robot, delay(0.3), boing, to(0.05, high), to(0.05, low), boing, to(0.05, high), to(0.05, low));
    // Both halves fly off, and nobody sees where to.
    tween(leftLid, to(0.3, { angle: 90, x: leftLid.x - 200, y: leftLid.y - 100, opacity: 0 }));
    tween(
      rightLid,
      to(0.3, { angle: -90, x: rightLid.x + 200, y: rightLid.y - 100, opacity: 0 }),
      call(() => {
        audio.playEffect(this.boxSound);
        this.scheduleOnce(() => this.succeed({ start: 0.3, solved: 0.5, finished: 0.7 }, true), 0.6);
      }),
    );
  }

  /** The attempt is lost, even if the plug finds the socket before the level starts anew. */
  private gameError2(): void {
    this.gameState = GameState.Busy;
    this.errorNode!.worldPosition = this.m1.worldPosition;
    this.fail(0.6, { grow: 0.2, hold: 0.3 });
  }

  /** The box alone does nothing. */
  onOKBtn({ currentTarget }: Touch): void {
    if (!this.isWin) this.gameError(currentTarget);
  }

  private gameError(where: Node): void {
    this.errorNode!.worldPosition = where.worldPosition;
    this.slipUncut();
  }
}
