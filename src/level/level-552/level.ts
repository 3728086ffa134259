import { LevelRules } from '../../component/level-base';
import { remarkAlone } from '../../component/remark';
import { type ClipPlayer, component, type Node } from '../../engine';

/** Seconds until the opened book can be read. */
const READ = 0.67;

/** A man in a beret and a lady in a suit. Whose book of sketches it is, the sketches tell. */
@component('kvorm_qev_level-552')
export class Level_552 extends LevelRules {
  /** The shut book, and what opens it. */
  book0!: Node;
  book1!: ClipPlayer;
  /** Both of them, and what each says. */
  people: Node[] = [];
  claims: Node[] = [];

  override onLoad(): void {
    this.book0.on('start', this.open, this);
    for (const [index, person] of this.people.entries())
      person.on('start', () => remarkAlone(this.claims, index), this);
  }

  private open(): void {
    this.isWin = true;
    this.gameBase.onClickSound();
    this.book0.active = false;
    this.book1.play();
    this.scheduleOnce(() => this.gameBase.gameRight(1), READ);
  }
}
