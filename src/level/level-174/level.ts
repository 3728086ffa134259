import { LevelBase } from '../../component/level-base';
import { audio, ClipPlayer, component, type Figure, type Node, to, tween } from '../../engine';

/** So often the coins ring in each shower, a tenth of a second apart. */
const RINGS = 14;

/** He has no muscles and can't fly. He can do something else, three times. */
@component('kvorm_qev_level-174')
export class Level_174 extends LevelBase {
  /** The showers of money. */
  dragons: Figure[] = [];
  bubble!: Node;

  /** Taps on the money, and showers that have begun. */
  clickNum = 0;
  curAnimNum = 0;
  isAnim = false;

  override start(): void {
    for (const shower of this.dragons) shower.onComplete = () => this.showerEnds();
  }

  onBtnMoneyClick(): void {
    this.clickNum++;
    this.isWin = this.clickNum >= this.dragons.length;
    this.playNext();
  }

  private playNext(): void {
    const shower = this.dragons[this.curAnimNum];
    if (this.isAnim || !shower) return;
    this.isAnim = true;
    this.curAnimNum++;
    for (let ring = 0; ring < RINGS; ring++)
      this.scheduleOnce(() => audio.playEffect(this.clickSound), ring / 10);
    shower.node.opacity = 255;
    shower.play(String(this.curAnimNum), 1);
    this.get(ClipPlayer).play();
  }

  private showerEnds(): void {
    if (!this.isAnim) return;
    if (this.curAnimNum === this.dragons.length) {
      this.showResult();
      return;
    }
    this.get(ClipPlayer).play('normal');
    this.isAnim = false;
    if (this.curAnimNum < this.clickNum) this.playNext();
  }

  private showResult(): void {
    if (!this.isGame) return;
    this.gameRight(1);
    this.bubble.put({ active: true, scale: 0 });
    tween(this.bubble, to(0.2, { scale: 1 }));
    this.get(ClipPlayer).play();
  }
}
