import { follow } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { component, type Figure, type Node, screen, type Touch, to, tween } from '../../engine';

/** How far a card may be from the middle of the scene, up and down, and where it is put back to. */
const BOUNDS = { bottom: -410, backToBottom: -400, top: 350, backToTop: 340 };
/** Seconds until the places are looked at. */
const SETTLED = 0.1;

/** 1 + 1 = 1. It is true for snow: two balls make one snowman. */
@component('kvorm_qev_level-12')
export class Level_12 extends SelfContained {
  /** The two equal cards, and the other one. */
  node1!: Node;
  node11!: Node;
  node3!: Node;
  /** The place of each. The equal cards may change theirs. */
  node1Action!: Node;
  node11Action!: Node;
  node3Action!: Node;
  onlooker!: Figure;

  /** Whether a card is held. */
  isClicked = false;
  timer = 0;

  override start(): void {
    for (const card of this.cards) {
      card.on('start', () => this.hold(true), this);
      card.on('move', (touch) => this.carry(card, touch), this);
      card.on('lift', () => this.hold(false), this);
    }
  }

  private get cards(): Node[] {
    return [this.node1, this.node11, this.node3];
  }

  override update(seconds: number): void {
    this.timer += seconds;
    if (this.timer <= SETTLED || this.isWin) return;
    const { node1, node11, node3, node1Action, node11Action, node3Action } = this;
    if (!node3Action.overlaps(node3)) return;
    const isOn = (first: Node, second: Node) => node1Action.overlaps(first) && node11Action.overlaps(second);
    if (isOn(node1, node11)) this.righrAnimation(node1, node11);
    else if (isOn(node11, node1)) this.righrAnimation(node11, node1);
  }

  private hold(isHeld: boolean): void {
    if (!this.isWin) this.isClicked = isHeld;
  }

  /** A card that has passed a bound is put back to it, and this move is lost. */
  private carry(card: Node, touch: Touch): void {
    if (!this.isClicked || this.isWin) return;
    const { x, y } = card.parent!;
    const side = (screen.width - card.width) / 2;
    if (card.y < y + BOUNDS.bottom) card.y = y + BOUNDS.backToBottom;
    else if (card.y > y + BOUNDS.top) card.y = y + BOUNDS.backToTop;
    else if (card.x < x - side) card.x = x - side;
    else if (card.x > x + side) card.x = x + side;
    else follow(card, touch);
  }

  /** Puts the cards into their places: the equal ones as they lie. */
  private righrAnimation(first: Node, second: Node): void {
    tween(first, to(0.1, this.node1Action.position));
    tween(second, to(0.1, this.node11Action.position));
    tween(this.node3, to(0.1, this.node3Action.position));
    this.onlooker.play('cheer');
    this.succeed({ start: 0.2, solved: 0.2, finished: 2 });
  }

  onBtnClick(): void {
    this.onBtnSound();
  }
}
