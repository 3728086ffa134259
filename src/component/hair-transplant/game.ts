import {
  audio,
  by,
  call,
  component,
  delay,
  events,
  type Figure,
  forever,
  instantiate,
  type Label,
  type Node,
  type Particles,
  type Point,
  parallel,
  remove,
  type Sound,
  screen,
  sequence,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { physics } from '../../engine/physics';
import { Language } from '../../language';
import { LevelRules } from '../level-base';
import { LevelEvent } from '../outcome';
import { HairStrand } from './strand';
import words from './words';

/** Seconds in which the hand crosses the screen, and for which it rests at either side. */
const [CROSSES, RESTS] = [3, 1];
/** Degrees by which the head tilts now and then, with the seconds between, on the way and held. */
const TILT = { by: 20, every: 10, way: 2, held: 2 };
/** A hair that is thrown off: its size, how high it flies, and the seconds for it. */
const FLY = { width: 7, height: 43, up: 500, seconds: 0.5 };

/** A hand sweeps over a head and drops hairs: those that land on the scalp take hold. */
@component('hairTransplant')
export class HairTransplant extends LevelRules {
  /** A tap here drops the hair. */
  triggerNode!: Node;
  /** The character: "idle", "happy" and "sad". */
  dragon!: Figure;
  remainingLbl!: Label;
  completedLbl!: Label;
  /** The template of a hair: its last child is the root. */
  hairPrefab!: Node;
  hand!: Node;
  handHair!: Node;
  head!: Node;
  /** Hair behind the head, which tilts with it. */
  behindHair: Node | null = null;
  winHair!: Node;
  /** Who sits on the bare head. */
  guests: readonly Node[] = [];
  shiningParticle!: Particles;
  starSound: Sound | null = null;
  happySound: Sound | null = null;
  sadSound: Sound | null = null;
  totalCount = 10;
  targetCount = 10;

  releaseCount = 0;
  completedCount = 0;
  /** From a drop until the next hair is in the hand. */
  isPlayingAnim = false;
  isEnd = false;
  curAudioEffect: number | null = null;

  private get tilting(): Node[] {
    return [this.head, this.behindHair].filter((node) => node !== null);
  }

  override onLoad(): void {
    this.winHair.put({ active: false, opacity: 0 });
    physics.runFor(this);
    this.writeRemaining();
    this.writeCompleted();
    this.triggerNode.on('end', this.onTap, this);
    this.resetHandHair();
    this.sweep();
    for (const node of this.tilting) this.tilt(node);
    events.on(LevelEvent.Solved, () => physics.stopFor(this), this);
  }

  override onDisable(): void {
    events.offOwner(this);
  }

  private writeRemaining(): void {
    this.remainingLbl.string = Language.formatStr(words.left.zh, this.totalCount - this.releaseCount);
  }

  private writeCompleted(): void {
    this.completedLbl.string = Language.formatStr(
      words.goal.zh,
      `${this.completedCount}/${this.targetCount}`,
    );
  }

  // ---- Hand and head -----------------------------------------------------------------------------------

  private sweep(): void {
    const x = screen.width - this.hand.width / 2;
    tween(this.hand, forever<Node>(by(CROSSES, { x }), delay(RESTS), by(CROSSES, { x: -x }), delay(RESTS)));
  }

  private tilt(node: Node): void {
    const { every, way, held } = TILT;
    const lean = (angle: number) =>
      sequence<Node>(delay(every), to(way, { angle }), delay(held), to(way, { angle: 0 }));
    tween(node, forever<Node>(lean(-TILT.by), lean(TILT.by)));
  }

  // ---- A hair ------------------------------------------------------------------------------------------

  private onTap(touch: Touch): void {
    touch.stopPropagation();
    if (!this.isEnd) this.releaseHair();
  }

  releaseHair(): void {
    if (this.totalCount - this.releaseCount <= 0 || this.isPlayingAnim) return;
    this.isPlayingAnim = true;
    this.handHair.active = false;
    const hair = instantiate(this.hairPrefab);
    hair.name = `actionHair${this.releaseCount}`;
    // Behind the hand, and not in it: what is planted stays when the hand goes.
    this.hand.parent!.add(hair);
    hair.setSiblingIndex(this.hand.getSiblingIndex());
    hair.worldPosition = this.handHair.worldPosition;
    hair.active = true;
    hair.addComponent(HairStrand).setUi(this, hair);
    this.releaseCount++;
    this.writeRemaining();
  }

  private get planted(): Node[] {
    return this.hand.parent!.children.filter((node) => node.getComponent(HairStrand));
  }

  /** Hands the next hair, or ends the game when none is left. */
  resetHandHair(): void {
    if (this.isEnd) return;
    if (this.totalCount - this.releaseCount <= 0) {
      this.isEnd = true;
      this.gameBase.showWrong(this.node, 1, true);
      return;
    }
    this.handHair.active = true;
    this.isPlayingAnim = false;
  }

  /** Something throws a hair off: it whirls away to the nearer side. */
  createFlyHair(point: Point): void {
    const hair = instantiate(this.handHair);
    hair.put({ active: true, width: FLY.width, height: FLY.height });
    this.node.add(hair);
    hair.worldPosition = point;
    const side = point.x >= screen.width / 2 ? 1 : -1;
    tween(
      hair,
      parallel<Node>(
        by(FLY.seconds, { x: side * screen.width, y: FLY.up }),
        by(FLY.seconds, { angle: -720 * side }),
      ),
      remove(),
    );
  }

  // ---- How it goes -------------------------------------------------------------------------------------

  happyAnim(): void {
    this.react('happy', this.happySound);
  }

  sadAnim(): void {
    this.react('sad', this.sadSound);
  }

  private react(mood: string, sound: Sound | null): void {
    if (this.curAudioEffect !== null) audio.stop(this.curAudioEffect);
    this.curAudioEffect = audio.playEffect(sound);
    this.dragon.play(mood, 3);
    this.dragon.addAnimation(0, 'idle', true);
  }

  /** Counts a planted hair. */
  reFreshCompletedLbl(): void {
    this.completedCount++;
    this.writeCompleted();
    if (this.completedCount === this.targetCount) this.win();
  }

  private win(): void {
    this.isEnd = true;
    for (const node of [this.hand, ...this.tilting]) stopAll(node);
    this.scheduleOnce(() => this.showHair(), 0.5);
    this.gameBase.gameRight(2.5, this.gameBase.rightNode);
  }

  private showHair(): void {
    for (const node of this.tilting) node.angle = 0;
    this.hand.active = false;
    this.winHair.active = true;
    // What has been planted is part of the hairdo now.
    for (const node of [...this.guests, ...this.planted]) tween(node, to(0.3, { opacity: 0 }));
    tween(
      this.winHair,
      to(0.3, { opacity: 255 }),
      call(() => {
        this.shiningParticle.node.active = true;
        this.shiningParticle.resetSystem();
        audio.playEffect(this.starSound);
      }),
    );
  }
}
