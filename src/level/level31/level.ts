/*
 * Sets nine as the number to reach, eight friends and the photographer. A press adds one to the
 * number shown; a refused number brings up a complaint, and the right one sounds the shutter and
 * lets the photographer pop up.
 */
import { PlainCounter } from '../../component/counter';
import { remark } from '../../component/remark';
import { audio, by, component, type Node, repeat, type Sound, sequence, to, tween } from '../../engine';

/** Eight friends on a photo, and the shadow of the ninth. */
@component('kvorm_qev_level31')
export class Level31 extends PlainCounter {
  /** Who took the picture. */
  photographer!: Node;
  complaint!: Node;
  shutter!: Sound;

  protected readonly answer = 9;

  onBtn(): void {
    this.press(() => this.count(this.shown + 1));
  }

  protected override refused(): void {
    remark(this.complaint);
  }

  protected override counted(): void {
    audio.playEffect(this.shutter);
    this.photographer.put({ active: true, scale: 0 });
    // Up and down are equal, so he lands where he stood.
    const hop = sequence<Node>(by(0.12, { y: 26 }), by(0.12, { y: -26 }));
    tween(this.photographer, to(0.3, { scale: 0.8 }, 'backOut'), repeat(2, hop));
  }
}
