import { component, host, type Node, type Picture, parallel, Sprite, to, tween } from '../../engine';
import { LevelRules } from '../level-base';

/** Seconds until the cards go after the odd one has been found, and in which they do. */
const [LOOK, FOLD] = [1, 0.5];

/** All cards show the same, but for one. A wrong one ends the attempt. */
@component('kvorm_qev_level-656')
export class OddOneOut extends LevelRules {
  /** Its children are the cards. */
  m1!: Node;
  /** Lies under the cards. */
  board!: Node;
  /** What all show, and what the odd one shows. */
  spriteFrameArr: Picture[] = [];

  tureIndex = 0;

  override onLoad(): void {
    this.initSpriteFrameNode();
  }

  initSpriteFrameNode(): void {
    const cards = this.m1.children;
    this.tureIndex = Math.floor(host.random() * cards.length);
    for (const [index, card] of cards.entries()) {
      card.get(Sprite).frame = this.spriteFrameArr[index === this.tureIndex ? 1 : 0];
      card.put({ scale: 0, angle: 180 });
      tween(card, parallel<Node>(to(0.4, { angle: 0 }), to(0.3, { scale: 1 })));
      card.on('end', () => this.choose(card, index), this);
    }
  }

  private choose(card: Node, index: number): void {
    this.onClickSound();
    if (index !== this.tureIndex) {
      this.gameBase.showWrong(card, 0.2, true);
      return;
    }
    card.offOwner(this);
    card.zIndex = 1;
    tween(card, to(0.2, { scale: 1.25 }, 'backOut'));
    this.gameBase.gameRight(0.1);
    this.scheduleOnce(() => this.foldAway(card), LOOK);
  }

  private foldAway(odd: Node): void {
    tween(this.board, to(FOLD, { opacity: 0 }));
    for (const card of this.m1.children) {
      tween(card, to(FOLD, { scale: 0 }));
      if (card === odd) tween(card, to(FOLD, { y: card.y + 50 }));
      else tween(card, to(FOLD, { angle: 180 }));
    }
  }
}
