import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  host,
  instantiate,
  type Node,
  type Picture,
  type Touch,
  to,
  tween,
} from '../../engine';
import { follow, glide, isTap } from '../gesture';
import { repaint, SelfContained } from '../self-contained';

/** Where a card belongs, or has been put: the right half of the screen, or the left one. */
export type Side = 1 | -1;

/** Seconds from a wrong card's arrival until the level starts anew. */
const RESTART_AFTER = 1.1;

/** Cards come one after the other, in any order. Each goes to the side where it is dropped; one slip ends it. */
@component('kvorm_qev_level-145')
export class Level_145 extends SelfContained {
  /** Where each card appears. */
  actionNode!: Node;
  /** A card that is dropped here goes back to where it appeared. */
  actionNode2: Node | null = null;
  /** What every card is a copy of: its child `thing` takes the picture, its clips "1" and "-1" play at the end. */
  card!: Node;
  /** The pictures still to come, and the side of each. */
  boardSpriteFrame: Picture[] = [];
  cardType: Side[] = [];
  /** The places of side 1, on the right half of the screen: its left side is that of the cards, who face the player. */
  leftNodes: Node[] = [];
  rightNodes: Node[] = [];

  /** The next free place of either side. */
  index1 = 0;
  index2 = 0;

  private readonly sorted: Node[] = [];

  override start(): void {
    this.boardSpriteFrame = [...this.boardSpriteFrame];
    this.cardType = [...this.cardType];
    this.bringCard();
  }

  private bringCard(): void {
    if (this.boardSpriteFrame.length === 0) {
      this.solve({ start: 0.7, solved: 0.7, finished: 1 }, true);
      for (const card of this.sorted) card.getComponent(ClipPlayer)?.play(String(card.bag.cardTpye));
      return;
    }
    const card = this.node.add(instantiate(this.card));
    const drawn = Math.floor(host.random() * this.boardSpriteFrame.length);
    const [picture] = this.boardSpriteFrame.splice(drawn, 1);
    [card.bag.idx] = this.cardType.splice(drawn, 1);
    repaint(card.child('thing')!, picture);
    card.put({ position: this.actionNode.position, scale: 0, active: true });
    card.on('move', (touch) => void (card.bag.cardTpye || follow(card, touch)), this);
    card.on('lift', (touch) => this.release(card, touch), this);
    tween(card, to(0.5, { scale: 1.1 }), delay(0.2), to(0.2, { scale: 0.9 }));
  }

  private release(card: Node, touch: Touch): void {
    if (card.bag.cardTpye) return;
    audio.playEffect(this.buttonSound);
    if (isTap(touch) || this.actionNode2?.overlaps(card)) {
      glide(card, this.actionNode.position, 0.2);
      return;
    }
    this.sort(card, card.x > 0 ? 1 : -1);
  }

  private sort(card: Node, side: Side): void {
    const place = side === 1 ? this.leftNodes[this.index1] : this.rightNodes[this.index2];
    // A full side takes no more: the card stays and can still be dragged.
    if (!place) return;
    if (side === 1) this.index1++;
    else this.index2++;
    card.bag.cardTpye = side;
    this.isWin = this.boardSpriteFrame.length === 0 && card.bag.idx === side;
    this.sorted.push(card);
    tween(
      card,
      to(0.3, place.position),
      call(() => this.judge(card)),
    );
  }

  private judge(card: Node): void {
    if (card.bag.idx === card.bag.cardTpye) this.bringCard();
    else this.fail(RESTART_AFTER);
  }
}
