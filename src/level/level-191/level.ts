import { takeBy } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  audio,
  component,
  type Node,
  type Picture,
  type Point,
  type ProgressBar,
  type Sound,
  type Sprite,
  stopAll,
  subtract,
  to,
  tween,
  vec,
} from '../../engine';

/** What a puff takes of the health, which begins at a hundred. */
const [HEALTHY, PUFF] = [100, 25];
/** The cigarette's length: what is left in the end, and what burns away with the health. */
const [STUB, BURNS] = [120, 400];
/** The ember goes out when it is pressed for longer than so many seconds. */
const PRESS = 1.5;

/** Whoever taps takes a puff. The cigarette has to be put out: a wet sponge on the ember, and patience. */
@component('kvorm_qev_level-191')
export class Level_191 extends LevelBase {
  progBar!: ProgressBar;
  smokeNode!: Node;
  /** The lit end. */
  smokeHead!: Sprite;
  smokeFireHead!: Node;
  smokeEff!: Node;
  /** Says that this was the last one. */
  stop!: Node;
  icon!: Node;
  stopSound!: Sound;
  /** Lies under the finger while it presses: nobody shall do this with a bare one. */
  sponge!: Node;
  /** Who has to breathe this, and how that looks after each puff. */
  lungs!: Sprite;
  lungsFrames: Picture[] = [];

  private range = HEALTHY;
  private isTouch = false;
  private touchTime = 0;
  private smokeEffOffset: Point = vec();
  private smokeHeadOffsetX = 0;

  override start(): void {
    const head = this.smokeHead.node;
    this.smokeEffOffset = subtract(head.position, this.smokeEff.position);
    this.smokeHeadOffsetX = head.x - this.smokeNode.width;
    this.reset();
    takeBy(head, [this.smokeFireHead]);
    this.regTouchEvent(head, this.press, null, this.release);
    this.node.on('start', () => this.isTouch || this.onSmoke(), this);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isGame || !this.isTouch) return;
    this.touchTime += dt;
    this.smokeFireHead.opacity = 255 * Math.max(0, 1 - this.touchTime / PRESS);
    if (this.touchTime > PRESS) this.putOut();
  }

  // ---- Puffs -------------------------------------------------------------------------------------------

  onSmoke(): void {
    if (!this.isGame) return;
    this.onClickSound();
    this.range = Math.max(0, this.range - PUFF);
    this.showHealth();
    if (this.range === 0 || this.smokeNode.width <= STUB) this.fail();
  }

  /** Quitting tomorrow changes nothing. */
  onClick(): void {}

  private showHealth(): void {
    const share = this.range / HEALTHY;
    const head = this.smokeHead.node;
    this.progBar.progress = share;
    this.lungs.frame = this.lungsFrames[(HEALTHY - this.range) / PUFF];
    this.smokeNode.width = STUB + BURNS * share;
    head.x = this.smokeNode.width + this.smokeHeadOffsetX;
    this.smokeEff.position = subtract(head.position, this.smokeEffOffset);
  }

  private fail(): void {
    this.wrongNode!.worldPosition = this.smokeFireHead.worldPosition;
    this.showWrong();
    this.isGame = false;
    this.scheduleOnce(() => this.reset(), 1);
    stopAll(this.icon);
    this.icon.scale = 0;
    tween(this.icon, to(0.3, { scale: 1 }), to(0.3, { scale: 0 }));
  }

  private reset(): void {
    this.isGame = true;
    this.range = HEALTHY;
    this.touchTime = 0;
    this.smokeEff.opacity = 255;
    this.stop.opacity = 0;
    this.icon.scale = 0;
    this.showHealth();
  }

  // ---- The ember ---------------------------------------------------------------------------------------

  private press(): void {
    this.isTouch = true;
    stopAll(this.smokeEff);
    this.smokeEff.opacity = 0;
    this.sponge.active = this.isGame;
  }

  private release(): void {
    this.isTouch = false;
    this.touchTime = 0;
    this.sponge.active = false;
    if (!this.isGame) return;
    this.smokeFireHead.opacity = 255;
    tween(this.smokeEff, to(0.3, { opacity: 255 }));
  }

  private putOut(): void {
    this.gameRight(1);
    this.smokeFireHead.active = false;
    this.smokeEff.active = false;
    this.lungs.frame = this.lungsFrames[0];
    tween(this.progBar, to(0.3, { progress: 1 }));
    this.stop.put({ opacity: 255, scale: 2 });
    tween(this.stop, to(0.3, { scale: 1 }));
    audio.playEffect(this.stopSound);
  }
}
