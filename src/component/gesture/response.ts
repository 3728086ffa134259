import { audio, Component, component, falling, type Node, Scratch, type Touch, touch } from '../../engine';
import { tap } from '../../sound';
import { isLevelWon } from '../outcome';
import { isScrolled } from './handling';
import { hop, Nudge, sway } from './nudge';
import { isTap } from './swipe';
import { isBackdrop, thingAt } from './thing-at';

/**
 * No touch of a thing meets with silence, whether rules listen to it or not. What can be carried hops at a mere tap, the
 * right thing and the wrong one alike. What can't be carried sways in its place when somebody tries.
 */
@component('Response')
export class Response extends Component {
  private nudges: Nudge[] = [];
  /** What the finger has tapped so far. */
  private tapped: Node | null = null;

  override onLoad(): void {
    touch.watch(this, { start: this.feel, move: this.pull, lift: this.release });
  }

  override update(dt: number): void {
    this.nudges = this.nudges.filter((nudge) => nudge.advance(dt));
  }

  private feel({ location }: Touch): void {
    for (const nudge of this.nudges.splice(0)) nudge.end();
    this.tapped = touch.takerAt(location);
    if (!this.tapped) this.nudge(thingAt(this.node, location), sway, 0.35);
  }

  private pull(touch: Touch): void {
    const { tapped } = this;
    if (!tapped || isTap(touch)) return;
    this.tapped = null;
    if (!this.carriedWith(tapped) && !tapped.touchParts.button) this.nudge(tapped, sway, 0.35);
  }

  private release(): void {
    if (this.tapped) this.nudge(this.carriedWith(this.tapped), hop, 0.16);
    this.tapped = null;
  }

  /** The thing that follows a finger on a node, if one does. */
  private carriedWith(node: Node): Node | null {
    let thing: Node | null = node;
    while (thing && thing !== this.node && !thing.touchListeners?.has('move')) thing = thing.parent;
    return thing === this.node ? null : thing;
  }

  private nudge(thing: Node | null, way: typeof hop, seconds: number): void {
    if (!thing?.isInside(this.node) || thing === this.node || falling.isOn || isLevelWon()) return;
    // Grounds and layers to wipe don't move.
    if (isBackdrop(thing) || isScrolled(thing) || thing.getComponent(Scratch)) return;
    audio.playEffect(tap);
    this.nudges.push(new Nudge(thing, way, seconds));
  }
}
