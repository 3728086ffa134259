import { ChoiceLevel } from '../../component/detective';
import { audio, component, type Node, type Point, type Sound, stopAll, to, tween } from '../../engine';

/** The sizes through which the notes swing to a rest, each within a fifth of a second. */
const SWINGS = [1.6, 0.4, 1.4, 0.6, 1.2, 0.8, 1.1, 0.9, 1];

/** Three doors, three women, and a man who can't remember which is his. His phone can. */
@component('kvorm_qev_level-79')
export class Level_79 extends ChoiceLevel {
  /** Places that tell nothing. */
  touchNodeArr: Node[] = [];
  iphoneTouch!: Node;
  /** The phone, large enough to see who is on it. */
  iphoneNode!: Node;
  /** The right phone rings. */
  musicNode!: Node;
  ringSound!: Sound;

  touchIphoneNodeFlag = false;
  private iphoneNodeOldPos!: Point;

  /** Who simply knows may say so. */
  protected get hasEvidence(): boolean {
    return true;
  }

  override onLoad(): void {
    super.onLoad();
    this.iphoneNodeOldPos = this.iphoneNode.position;
    for (const spot of this.touchNodeArr) spot.on('end', this.onTouchEnd, this);
    this.iphoneTouch.on('end', this.onTouchIphoneEnd, this);
  }

  private onTouchEnd(): void {
    if (this.isWin) return;
    this.onBtnSound();
    if (!this.touchIphoneNodeFlag) this.showEvidenceAnimation();
  }

  private onTouchIphoneEnd(): void {
    if (this.isWin || this.touchIphoneNodeFlag) return;
    this.onBtnSound();
    this.touchIphoneNodeFlag = true;
    const { iphoneNode } = this;
    stopAll(iphoneNode);
    iphoneNode.put({ active: true, scale: 0, angle: -45 });
    iphoneNode.worldPosition = this.iphoneTouch.worldPosition;
    tween(iphoneNode, to(0.5, { ...this.iphoneNodeOldPos, scale: 1, angle: 0 }, 'expoOut'));
  }

  protected override onRight(): void {
    audio.playEffect(this.ringSound);
    this.showMusicNode().ended.then((end) => {
      if (end === 'done') this.close();
    });
  }

  private showMusicNode() {
    const { musicNode } = this;
    stopAll(musicNode);
    musicNode.put({ active: true, scale: 0 });
    return tween(musicNode, ...SWINGS.map((scale) => to(0.2, { scale })));
  }
}
