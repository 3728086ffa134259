import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { call, component, instantiate, type Node, to, tween } from '../../engine';

/** The card that everybody means. */
const HOLIDAY = 0;

/** Three answers are asked for, and the best one is good enough for all of them. */
@component('kvorm_qev_level-478')
export class Level_478 extends LevelRules {
  /** Holds the cards, named by their numbers. */
  item!: Node;
  /** Before and after. */
  face0!: Node;
  face1!: Node;
  /** The places of the answers; the first child of each is where the card lies. */
  option: Node[] = [];
  /** What shows the next place. */
  select: Node[] = [];

  /** The place to be filled next. */
  index = 0;
  answer = [-1, -1, -1];
  /** A card is on its way. */
  isAnim = false;

  override start(): void {
    for (const card of this.item.children) card.on('start', () => this.choose(card), this);
  }

  private choose(card: Node): void {
    this.gameBase.onClickSound();
    if (this.isAnim || this.index >= this.option.length) return;
    this.isAnim = true;
    this.answer[this.index] = Number(card.name);
    const place = this.item.toLocal(this.option[this.index].children[0].worldPosition);
    this.index++;
    this.select.forEach((light, index) => {
      light.active = index === this.index;
    });
    tween(
      this.item.add(instantiate(card)),
      to(0.3, place),
      call(() => this.arrive()),
    );
  }

  private arrive(): void {
    this.isAnim = false;
    if (this.index < this.option.length) return;
    if (this.answer.every((number) => number === HOLIDAY)) {
      this.face0.active = false;
      this.face1.active = true;
      this.gameBase.gameRight(1.5);
      return;
    }
    this.gameBase.showWrong();
    this.scheduleOnce(askForRestart, 1);
  }
}
