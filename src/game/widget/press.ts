import { audio, Component, component, type Picture, type Sound, Sprite } from '../../engine';
import { RISE } from '../../look';
import { click } from '../../sound';

/** So far a pressed button sinks: almost onto its shade. */
const DEPTH = RISE - 2;

/** Lets a button sink while it is pressed, with a click. */
@component('Press')
export class Press extends Component {
  /** The button's picture when it lies on its shade. */
  pressed: Picture | null = null;
  sound: Sound | null = click;

  private isDown = false;
  private raised: Picture | null = null;

  override onLoad(): void {
    this.node.on('start', this.sink, this);
    this.node.on('lift', this.rise, this);
  }
  override onDisable(): void {
    this.rise();
  }

  private sink(): void {
    audio.playEffect(this.sound);
    if (this.isDown) return;
    this.isDown = true;
    const sprite = this.getComponent(Sprite);
    this.raised = sprite?.frame ?? null;
    if (sprite && this.pressed) sprite.frame = this.pressed;
    this.shift(-DEPTH);
  }

  private rise(): void {
    if (!this.isDown) return;
    this.isDown = false;
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.frame = this.raised;
    this.shift(DEPTH);
  }

  /** What stands on the button goes with it. */
  private shift(way: number): void {
    for (const child of this.node.children) child.y += way;
  }
}
