import { StoryLevel } from '../../component/detective';
import { swipeOf } from '../../component/gesture';
import { isMultiTouch } from '../../component/self-contained';
import { audio, ClipPlayer, component, type Node, type Sound, type Touch } from '../../engine';

/** Two who didn't eat the chicken, and a cupboard whose handle is a bone. */
@component('kvorm_qev_level-209')
export class Level_209 extends StoryLevel {
  bgNode!: Node;
  /** The handle; its first child is the shut door. */
  boneNode!: Node;
  /** What shows once the door is down. */
  boneNode2: Node | null = null;
  boxSound!: Sound;
  /** A swipe has to be longer than this, in units. */
  minLength = 50;

  override onLoad(): void {
    super.onLoad();
    this.bgNode.on('start', this.onBackground, this);
    this.boneNode.on('lift', this.onSwipe, this);
  }

  private onBackground(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    if (this.errorNode) this.errorNode.position = this.node.toLocal(touch.location);
    this.slipUncut();
  }

  private onSwipe(touch: Touch): void {
    if (this.isWin || swipeOf(touch, this.minLength) !== 'down') return;
    const [door] = this.boneNode.children;
    const { boneNode2 } = this;
    audio.playEffect(this.boxSound);
    door.getComponent(ClipPlayer)?.play();
    if (boneNode2) boneNode2.active = true;
    this.scheduleOnce(() => {
      if (boneNode2) boneNode2.opacity = 255;
      door.active = false;
    }, 0.2);
    // The swipe counts at once, the mark comes after the surprise.
    this.close(0.7);
  }
}
