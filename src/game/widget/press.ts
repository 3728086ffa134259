import { audio, Component, component, type Picture, type Sound, Sprite } from '../../engine';
import { RISE } from '../../look';
import { click } from '../../sound';

/** Lets a raised button sink onto its shade while it is pressed, with a click. */
@component('Press')
export class Press extends Component {
  /** The button's picture when it lies on its shade. */
  pressed: Picture | null = null;
  sound: Sound | null = click;

  private raised: Picture | null = null;

  onLoad(): void {
    this.node.on('start', this.sink, this);
    this.node.on('end', this.rise, this);
    this.node.on('cancel', this.rise, this);
  }
  onDisable(): void {
    this.rise();
  }

  private sink(): void {
    audio.playEffect(this.sound);
    if (this.raised) return;
    const sprite = this.getComponent(Sprite);
    if (!sprite) return;
    this.raised = sprite.frame;
    sprite.frame = this.pressed ?? sprite.frame;
    this.shift(2 - RISE);
  }

  private rise(): void {
    const sprite = this.getComponent(Sprite);
    if (!this.raised || !sprite) return;
    sprite.frame = this.raised;
    this.raised = null;
    this.shift(RISE - 2);
  }

  /** What stands on the button goes with it. */
  private shift(way: number): void {
    for (const child of this.node.children) child.y += way;
  }
}
