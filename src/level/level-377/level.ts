import { LevelBase } from '../../component/level-base';
import { audio, component, type Node, type Touch, to, tween } from '../../engine';

/** Two pictures of one sea, and five differences. */
@component('kvorm_qev_level-377')
export class Level_377 extends LevelBase {
  imgPic!: Node;
  touchNode: Node | null = null;
  /** How far one has come, step by step. */
  layoutNodeArr: Node[] = [];

  findArr = [0, 0, 0, 0, 0];

  override onLoad(): void {
    this.imgPic.on('start', this.onTouchStart, this);
  }

  /** A difference was tapped, in the one picture or the other: its number is handed over. */
  btnClick_touch({ currentTarget: place }: Touch, text: string): void {
    const index = Number.parseInt(text, 10) - 1;
    if (this.findArr[index] !== 0) return;
    audio.playEffect(this.rightSound);
    this.findArr[index] = 1;
    const circle = place.child('redCirle');
    if (circle && !circle.active) {
      circle.put({ active: true, opacity: 0 });
      tween(circle, to(0.3, { opacity: 255 }));
    }
    this.showProgress();
  }

  private showProgress(): void {
    const count = this.findArr.filter(Boolean).length;
    if (count >= this.findArr.length) this.gameRight();
    for (const [step, node] of this.layoutNodeArr.entries()) {
      node.child('imgDone')!.active = step <= count;
      node.child('imgNow')!.active = step === count;
      node.child('imgDoing')!.active = step > count;
    }
  }
}
