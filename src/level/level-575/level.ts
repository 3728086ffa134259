import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { call, component, Layout, type Node, to, tween } from '../../engine';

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

  override onLoad(): void {
    const { word } = this;
    // How wide the word is, and where it stands, depends on the language.
    word.width = Math.max(THUMB, word.child(0)!.width);
    const question = word.parent!;
    question.get(Layout).updateNow();
    const scale = Math.min(1, WIDEST / question.width);
    question.scale = scale;
    const home = new Homes([word]);
    makeDraggable(word, this, {
      scale,
      when: () => !this.isWin,
      onStart: () => this.gameBase.onClickSound(),
      onDrop: (touch) => {
        const found = this.cat.children.find((cat) => cat.overlaps(word));
        if (found) {
          this.paint(found);
          return;
        }
        this.gameBase.showWrong(touch);
        home.send(word, 0.3);
      },
    });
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
