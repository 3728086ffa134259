import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { component, events, host, type Label, type Node } from '../../engine';
import { Item_580 } from './card';

/** What the cards show; the first is the apple. */
const TYPES = [0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 2, 2, 2, 2, 2];
const APPLES = 6;

/** Sixteen cards lie open until the first apple is taken. The other five have to be remembered. */
@component('kvorm_qev_level-580')
export class Level_580 extends LevelRules {
  game!: Node;
  progress!: Label;

  progressAmount = 0;

  get cards(): Item_580[] {
    return this.game.children.map((node) => node.get(Item_580));
  }

  override onLoad(): void {
    const types = [...TYPES];
    for (const card of this.cards) card.setData(types.splice(Math.floor(host.random() * types.length), 1)[0]);
    events.on('click', () => this.gameBase.onClickSound(), this);
    events.on('updateProgress', this.onFound, this);
    events.on('fail', this.onFail, this);
  }

  private onFound(): void {
    this.progressAmount++;
    this.progress.string = `${this.progressAmount}/${APPLES}`;
    if (this.progressAmount < APPLES) return;
    events.emit('success');
    this.gameBase.gameRight(1);
  }

  /** Two wrong cards that turn at once end the attempt only once. */
  private onFail(): void {
    if (!this.gameBase.isGame) return;
    this.gameBase.showWrong(null, undefined, true);
    this.scheduleOnce(() => askForRestart(), 1);
  }
}
