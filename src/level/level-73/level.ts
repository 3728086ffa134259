import { ActionUtils } from '../../component/action-utils';
import { StoryLevel } from '../../component/detective';
import { audio, call, component, type Node, type Sound, type Touch, to, tween } from '../../engine';
import { changeLooks, type Looks } from '../../look';

/** Five princesses at a ball, a quarter of an hour before midnight. */
@component('kvorm_qev_level-73')
export class Level_73 extends StoryLevel {
  clockNode!: Node;
  /** The minute hand. It points to the left at first. */
  imgMin!: Node;
  /** The one who has to be home by twelve. */
  woman5!: Node;
  /** The cloud in which she changes. */
  puffNode!: Node;
  strike!: Sound;
  /** How she looks on other days. */
  everyday!: Looks;

  override onLoad(): void {
    super.onLoad();
    this.clockNode.on('end', this.onClock, this);
  }

  /** At her, the clock gives a start. */
  onClick({ currentTarget: princess }: Touch): void {
    this.onBtnSound();
    if (!this.isWin && this.woman5.isInside(princess)) tween(this.clockNode, ActionUtils.rockAction(0.4, 5));
  }

  private onClock(): void {
    this.onBtnSound();
    if (this.isWin) return;
    this.isWin = true;
    tween(
      this.imgMin,
      to(0.5, { angle: -90 }),
      call(() => this.changeClothes()),
    );
  }

  private changeClothes(): void {
    audio.playEffect(this.strike);
    const { puffNode } = this;
    puffNode.put({ active: true, scale: 0.3 });
    tween(
      puffNode,
      to(0.2, { scale: 1 }, 'quadOut'),
      call(() => changeLooks(this.woman5, this.everyday)),
      to(0.3, { scale: 1.3, opacity: 0 }),
    );
    this.scheduleOnce(() => this.close(), 0.5);
  }
}
