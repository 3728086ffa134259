import { ActionUtils } from '../../component/action-utils';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import {
  audio,
  by,
  call,
  clickLock,
  component,
  forever,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The badge before it can be tapped. */
const PALE = '#777777';

/** A bad man frightens a woman. He goes as an app goes from a phone: press him for long, then tap the badge. */
@component('kvorm_qev_level-168')
export class Level_168 extends LevelBase {
  man!: Node;
  weman!: Node;
  btnDelete!: Node;
  /** Hers, which changes when he is gone, and his, which changes when he trembles. */
  faces: Sprite[] = [];
  faceFrameArr: Picture[] = [];
  deleteSound!: Sound;
  /** What he says when he sees what is coming, and to all that doesn't frighten him. */
  plea!: Node;
  scorn!: Node;

  /** Seconds of pressing that it takes, and how many have passed. */
  deleteTime = 1;
  counter = 0;
  private isTouch = false;
  private isShowDelete = false;
  private isAnim = false;

  override start(): void {
    const { man, weman } = this;
    this.btnDelete.scale = 0;
    tween(weman, forever(...[-5, 5, 5, -5].map((x) => by(0.05, { x }))));
    // Takes what nothing else takes.
    this.node.on('start', () => {}, this);
    man.on('start', this.press, this);
    man.on('move', this.slide, this);
    man.on('end', this.release, this);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.isTouch) this.counter += dt;
    if (this.counter < this.deleteTime) return;
    this.faces[1].frame = this.faceFrameArr[1];
    if (!this.isAnim) this.tremble();
  }

  private tremble(): void {
    this.isAnim = true;
    this.scorn.active = false;
    remark(this.plea);
    tween(this.man, forever(...[1.5, 0, -1.5, 0].map((angle) => to(0.03, { angle }))));
  }

  // ---- The press ---------------------------------------------------------------------------------------

  private press(): void {
    if (!this.isGame) return;
    this.showDelete(true);
    this.isTouch = true;
    this.onClickSound();
  }

  private slide(touch: Touch): void {
    const { man } = this;
    const { x, y } = man.toLocal(touch.location);
    if (Math.abs(x) > man.width / 2 || Math.abs(y) > man.height / 2) this.release();
  }

  private release(): void {
    if (!this.isGame) return;
    this.isTouch = false;
    if (this.counter >= this.deleteTime) return;
    this.counter = 0;
    this.showDelete(false);
  }

  private showDelete(isShown: boolean): void {
    if (isShown === this.isShowDelete) return;
    this.isShowDelete = isShown;
    stopAll(this.btnDelete);
    tween(this.btnDelete, to(0.1, { scale: isShown ? 1 : 0 }));
    if (!isShown) return;
    // It takes on its colour while he is pressed: whoever sees that keeps pressing.
    this.btnDelete.color = PALE;
    tween(this.btnDelete, to(this.deleteTime, { color: '#ffffff' }));
  }

  /** No other app frightens him. */
  onOtherApp(): void {
    this.onClickSound();
    if (!this.isAnim) remark(this.scorn);
  }

  // ---- The badge ---------------------------------------------------------------------------------------

  @clickLock(1)
  onBtnDeleteClick(): void {
    this.onClickSound();
    if (this.counter < this.deleteTime) return;
    stopAll(this.man);
    audio.playEffect(this.deleteSound);
    this.btnDelete.active = false;
    this.gameRight(0.8);
    tween(
      this.man,
      to(0.3, { scale: 0 }),
      call(() => this.cheer()),
    );
  }

  private cheer(): void {
    this.faces[0].frame = this.faceFrameArr[0];
    stopAll(this.weman);
    this.schedule(() => this.onClickSound(), 0.2, 4);
    tween(this.weman, ActionUtils.hopAction(10));
  }
}
