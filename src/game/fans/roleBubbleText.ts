import { Component, call, component, delay, forever, type Label, to, tween } from '../../engine';
import { GameData } from '../record';

/** Seconds of silence between two lines, and so many to read one. */
const SILENCE = 9;
const READING = 2.5;

/** A speech bubble that now and then says a line. */
@component('RoleBubbleText')
export class RoleBubbleText extends Component {
  bubbleText: Label | null = null;

  override start(): void {
    // The lines come over the wire while the first silence lasts.
    import('./names').catch(() => {});
    this.node.scale = 0;
    const speak = call(() => {
      if (this.bubbleText) this.bubbleText.string = GameData.instance.getRandomNumRoleText()?.text;
    });
    tween(
      this.node,
      forever(delay(SILENCE), speak, to(0.3, { scale: 1 }), delay(READING), to(0.3, { scale: 0 })),
    );
  }
}
