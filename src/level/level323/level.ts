import { NumberedLevel } from '../../component/numbered-level';
import {
  audio,
  by,
  component,
  type Node,
  type Picture,
  repeat,
  type Sound,
  Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';
import { changeLooks, type Looks } from '../../look';

/** What the button of the right answer says. */
const HIMSELF = 2;

/** The strong man lifts whatever is named. Only one thing stays on the ground: he himself. */
@component('kvorm_qev_level323')
export class Level323 extends NumberedLevel {
  him!: Node;
  /** What he holds over his head. */
  load!: Sprite;
  /** How he looks when he has hold of himself. */
  straining!: Looks;
  lift!: Sound;
  groan!: Sound;

  protected override readonly finishedAfter = 1.5;

  onBtn({ target }: Touch, data: string): void {
    if (this.isEnd) return;
    if (Number(data) === HIMSELF) {
      this.isEnd = true;
      this.tryInVain();
      this.celebrateWith(this.rightNode);
      return;
    }
    this.playWrongAction(target);
    const thing = target.children[0].getComponent(Sprite);
    if (thing?.frame) this.raise(thing.frame);
  }

  private raise(thing: Picture): void {
    const { node } = this.load;
    this.load.frame = thing;
    node.height = (node.width * thing.height) / thing.width;
    node.scale = 0.4;
    tween(node, to(0.35, { scale: 1 }, 'backOut'));
    audio.playEffect(this.lift);
  }

  private tryInVain(): void {
    this.load.node.active = false;
    changeLooks(this.him, this.straining);
    tween(this.him, repeat<Node>(8, by(0.06, { y: 7 }), by(0.06, { y: -7 })));
    audio.playEffect(this.groan);
  }
}
