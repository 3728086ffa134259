import { RingedAnswer } from '../../component/numbered-level';
import { remarkAlone } from '../../component/remark';
import { add, component, Drawing, Layout, type Node, type Touch, to, tween } from '../../engine';
import { Language } from '../../language';

/** What the button over the Earth hands over; all others are guests on it. */
const EARTH = 5;
/** The room between two words, whose middle the ring takes. */
const BETWEEN = 16;
/** The widest that the question may be. */
const ROOM = 690;

/** Who lives longest on Earth? The Earth does, and it stands in the question. */
@component('kvorm_qev_level216')
export class Level216 extends RingedAnswer {
  /** Four old ones, and the place over a word of the question. */
  btnNode: Node[] = [];
  /** The word itself. */
  earth!: Node;
  /** How old the four are, in their own words. */
  ages: Node[] = [];
  /** The Earth in person. */
  globe!: Node;

  override onLoad(): void {
    super.onLoad();
    this.checkLanguage();
    const place = this.btnNode[EARTH - 1].position;
    this.redCircleNode.position = place;
    // Below the word, which stays readable.
    if (this.rightNode) this.rightNode.position = add(place, { x: 10, y: -130 });
  }

  /** Puts the button over the word, wherever a language has it, and a ring round the word alone. */
  checkLanguage(): void {
    const question = this.earth.parent!;
    // Chinese begins with the word itself.
    question.child('before')!.active = !['zh', 'tw'].includes(Language.instance.lan);
    question.get(Layout).updateNow();
    question.scale = Math.min(1, ROOM / question.width);
    const button = this.btnNode[EARTH - 1];
    button.put({ ...this.node.toLocal(this.earth.worldPosition), width: this.earth.width + 40 });
    const [width, height] = [(this.earth.width + BETWEEN) * question.scale, 84];
    const ring = this.redCircleNode.get(Drawing);
    ring.rect(-width / 2, -height / 2, width, height, 30);
    ring.stroke();
  }

  onBtn({ currentTarget }: Touch, data: string): void {
    if (this.isEnd) return;
    if (Number(data) === EARTH) {
      this.showRedCircle();
      return;
    }
    this.refuse(data, this.node, currentTarget.position);
    remarkAlone(this.ages, Number(data) - 1);
  }

  protected override revealed(): void {
    this.globe.put({ active: true, scale: 0 });
    tween(this.globe, to(0.5, { scale: 1 }, 'backOut'));
  }
}
