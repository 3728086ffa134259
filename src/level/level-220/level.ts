import { LevelBase } from '../../component/level-base';
import { audio, ClipPlayer, component, type Node, type Sound, type Touch } from '../../engine';

/** An answer's ground, and while a finger is on it: (65, 132, 245) and (89, 188, 50). */
const [AT_REST, PRESSED] = ['#4184f5', '#59bc32'];

/** Two suspects who both mean well. One of them took a picture of himself at work. */
@component('kvorm_qev_level-220')
export class Level_220 extends LevelBase {
  phoneNode!: Node;
  /** What stands in front of it. */
  plant!: Node;
  btnAnswers: Node[] = [];
  /** The suspects, each with the answer of the same place. */
  roles: Node[] = [];
  /** Says that evidence comes first. */
  tips!: Node;
  xiuSound!: Sound;

  isClickPhone = false;

  override start(): void {
    super.start();
    this.node.on('start', () => this.onClickSound(), this);
    for (const [index, button] of this.btnAnswers.entries()) {
      button.color = AT_REST;
      for (const node of [button, this.roles[index]])
        this.regTouchEvent(
          node,
          () => this.onAnswer(index),
          null,
          () => this.isGame && this.tintAnswer(index, AT_REST),
        );
    }
    for (const node of [this.phoneNode, this.plant]) node.on('start', this.onPhone, this);
  }

  private tintAnswer(index: number, colour: string): void {
    this.btnAnswers[index].color = colour;
  }

  private onPhone(touch: Touch): void {
    if (!this.isGame) return;
    touch.stopPropagation();
    if (this.isClickPhone) return;
    this.isClickPhone = true;
    this.phoneNode.getComponent(ClipPlayer)?.play();
    audio.playEffect(this.xiuSound);
    this.scheduleOnce(() => {
      this.phoneNode.zIndex = 1;
    }, 0.3);
  }

  private onAnswer(index: number): void {
    if (!this.isGame) return;
    this.tintAnswer(index, PRESSED);
    if (!this.isClickPhone) this.tips.getComponent(ClipPlayer)?.play();
    else if (index === 0) this.gameRight(0.6);
    else this.showWrong();
  }
}
