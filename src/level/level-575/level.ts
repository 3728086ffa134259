import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { call, component, Layout, type Node, type Touch, to, tween } from '../../engine';

/** A finger needs so much room, however short the word is. */
const THUMB = 84;
/** A longer question is drawn smaller. */
const WIDEST = 690;

/** Cats of all colours but black. The word for it stands in the question, and can be taken out. */
@component('kvorm_qev_level-575')
export class Level_575 extends LevelRules {
  word!: Node;
  /** Its children are the cats; the first child of each is the same cat in black. */
  cat!: Node;

  private wordStartPos!: Homes;

  override onLoad(): void {
    const { word } = this;
    // How wide the word is, and where it stands, depends on the language.
    word.width = Math.max(THUMB, word.child(0)!.width);
    const question = word.parent!;
    question.get(Layout).updateNow();
    const scale = Math.min(1, WIDEST / question.width);
    question.scale = scale;
    this.wordStartPos = new Homes([word]);
    makeDraggable(word, this, {
      scale,
      when: () => !this.isWin,
      onStart: () => this.gameBase.onClickSound(),
      onDrop: (touch) => this.letGo(touch),
    });
  }

  private letGo(touch: Touch): void {
    const { word, cat } = this;
    const { children } = cat;
    // The word is wide enough for two cats: it's the one under the finger.
    const found =
      children.find((one) => one.holds(touch.location)) ?? children.find((one) => one.overlaps(word));
    if (found) {
      this.paint(found);
      return;
    }
    this.gameBase.showWrong(touch);
    this.wordStartPos.send(word, 0.3);
  }

  private paint(cat: Node): void {
    this.isWin = true;
    this.word.active = false;
    tween(
      cat.child(0)!,
      to(0.3, { opacity: 255 }),
      call(() => this.gameBase.gameRight(1)),
    );
  }
}
