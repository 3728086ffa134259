import {
  audio,
  Component,
  clock,
  component,
  type Node,
  Scratch,
  type Sound,
  type Touch,
  touch,
} from '../../engine';
import { click, tap } from '../../sound';
import { isLevelWon } from '../outcome';
import { isScrolled } from './handling';
import { lookOf, marksOn } from './look-of';
import { hop, Nudge, sway } from './nudge';
import { isTap } from './swipe';
import { giantAt, isBackdrop, partsOf, thingAt } from './thing-at';

/** So long may an answer take, in seconds, before a thing that somebody has touched counts as silent. */
const PATIENCE = 0.15;

/** What a finger has come down on, and how all stood then. */
interface Felt {
  thing: Node;
  time: number;
  look: string;
  marks: number;
  /** How much touches had changed until then. */
  changed: number;
}

/**
 * No touch of a thing meets with silence, whoever listens to it. What can be carried hops at a mere tap, the right thing
 * and the wrong one alike. What can't be carried sways in its place when somebody tries. And so does whatever has neither
 * sounded nor changed by the time the finger is gone. What is too large to move is heard, at least.
 */
@component('Response')
export class Response extends Component {
  /** What one hears of it. Where the player makes music, it would be a false note. */
  sound: Sound | null = tap;

  private nudges: Nudge[] = [];
  /** What the finger has tapped so far. */
  private tapped: Node | null = null;
  /** What waits for an answer. */
  private felt: Felt | null = null;

  override onLoad(): void {
    touch.watch(this, { start: this.feel, move: this.pull, lift: this.release });
  }

  override update(dt: number): void {
    this.nudges = this.nudges.filter((nudge) => nudge.advance(dt));
  }

  private feel({ location }: Touch): void {
    for (const nudge of this.nudges.splice(0)) nudge.end();
    const thing = thingAt(this.node, location);
    const touched = thing ?? giantAt(this.node, location);
    this.felt = touched && {
      thing: touched,
      time: clock.time,
      look: lookOf(touched),
      marks: marksOn(this.node),
      changed: touch.changed,
    };
    this.tapped = touch.takerAt(location);
    // Layers to wipe don't move under the finger: they may still come off.
    if (!this.tapped && !thing?.getComponentInChildren(Scratch)) this.nudge(thing, sway, 0.35);
  }

  private pull(touch: Touch): void {
    if (!isTap(touch)) this.tapped = null;
  }

  private release(touch: Touch): void {
    // A button is pressed, whatever can be carried by it.
    if (this.tapped && !this.tapped.touchParts.button) this.nudge(this.carriedWith(this.tapped), hop, 0.16);
    this.tapped = null;
    const { felt } = this;
    if (felt) this.scheduleOnce(() => this.breakSilence(felt, !isTap(touch)), PATIENCE);
  }

  private breakSilence(felt: Felt, isStroke: boolean): void {
    if (felt !== this.felt) return;
    const { latest } = audio;
    const isHeard = latest !== null && latest.time >= felt.time;
    const isTold = isHeard && latest.sound !== click && latest.volume > 0;
    // A click only tells that a finger was there, and a sound that is switched off tells nothing: their answer is what
    // the rules have changed. A stroke may also draw, wipe or carry without a sound; a silent tap has no answer.
    const isShown = isHeard
      ? touch.changed !== felt.changed
      : isStroke && (lookOf(felt.thing) !== felt.look || marksOn(this.node) !== felt.marks);
    if (isTold || isShown) return;
    this.nudge(felt.thing, sway, 0.35);
    if (!isHeard && isBackdrop(felt.thing) && !isLevelWon()) audio.playEffect(this.sound);
  }

  /** The thing that follows a finger on a node, if one does. */
  private carriedWith(node: Node): Node | null {
    let thing: Node | null = node;
    while (thing && thing !== this.node && !thing.touchListeners?.has('move')) thing = thing.parent;
    return thing && thing !== this.node ? thing : null;
  }

  private nudge(thing: Node | null, motion: typeof hop, seconds: number): void {
    // Grounds don't move.
    if (!thing?.isInside(this.node) || thing === this.node || isBackdrop(thing) || isScrolled(thing)) return;
    if (isLevelWon()) return;
    audio.playEffect(this.sound);
    this.nudges.push(...partsOf(thing, this.node).map((part) => new Nudge(part, motion, seconds)));
    this.felt = null;
  }
}
