import { StoryLevel } from '../../component/detective';
import { swipeOf } from '../../component/gesture';
import { remark } from '../../component/remark';
import { component, type Node, type Picture, Sprite, type Touch } from '../../engine';

/** The one who likes her. */
const ADMIRER = '1';

/** Three gentlemen look away. One of them has to be turned round. */
@component('kvorm_qev_level-76')
export class Level_76 extends StoryLevel {
  /** Its children are the gentlemen, named "0", "1" and "2". */
  manRootNode!: Node;
  manRightSpriteFrame!: Picture;
  womanHappySpriteFrame!: Picture;
  womanFaceBNode!: Sprite;
  /** A swipe has to be longer. */
  minLength = 50;

  /** What each says when he isn't turned. */
  excuses: Node[] = [];

  override onLoad(): void {
    super.onLoad();
    for (const man of this.manRootNode.children) man.on('lift', (touch) => this.touchEnd(man, touch), this);
  }

  private touchEnd(man: Node, touch: Touch): void {
    if (this.isWin) return;
    if (swipeOf(touch, this.minLength) === 'right') this.moveRight(man);
    else remark(this.excuses[Number(man.name)]);
  }

  private moveRight(man: Node): void {
    const picture = man.children[0];
    if (man.name !== ADMIRER) {
      picture.scaleX = -1;
      return;
    }
    picture.get(Sprite).frame = this.manRightSpriteFrame;
    this.womanFaceBNode.frame = this.womanHappySpriteFrame;
    this.close(0.5);
  }
}
