import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { Button, component, host, type Label, type Node } from '../../engine';
import { Card } from './card';

/** What the cards show; the first is the apple. */
const TYPES = [0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 2, 2, 2, 2, 2];
const APPLES = 6;

/** Sixteen cards lie open until the first apple is taken. The other five have to be remembered. */
@component('kvorm_qev_level-580')
export class Level_580 extends LevelRules {
  game!: Node;
  progress!: Label;

  progressAmount = 0;
  private isOver = false;

  get cards(): Card[] {
    return this.game.children.map((node) => node.get(Card));
  }

  override onLoad(): void {
    const types = [...TYPES];
    for (const card of this.cards) {
      [card.type] = types.splice(Math.floor(host.random() * types.length), 1);
      for (const [type, picture] of card.face.children.entries()) picture.active = type === card.type;
      card.node.get(Button).onClick(() => this.choose(card));
    }
  }

  private choose(card: Card): void {
    if (this.isOver) return;
    this.gameBase.onClickSound();
    const isApple = card.type === 0;
    if (card.currentState === 'covered') {
      card.uncover(() => {
        if (!isApple) this.fail();
      });
      if (isApple) this.find();
    } else if (card.currentState === 'open') {
      card.currentState = 'chosen';
      if (!isApple) {
        this.fail();
        return;
      }
      this.find();
      for (const other of this.cards) if (other !== card) other.cover();
    }
  }

  private find(): void {
    this.progressAmount++;
    this.progress.string = `${this.progressAmount}/${APPLES}`;
    if (this.progressAmount < APPLES) return;
    this.isOver = true;
    this.gameBase.gameRight(1);
  }

  private fail(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.gameBase.showWrong();
    this.scheduleOnce(() => askForRestart(), 1);
  }
}
