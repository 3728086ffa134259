import { follow, isTap } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  add,
  audio,
  call,
  component,
  delay,
  hide,
  type Node,
  type Point,
  type Sound,
  show,
  stopAll,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

/** So near to the door, in units, counts as going in. */
const NEAR = 200;
/** Where the card is read: beside its owner. */
const CARD = { x: -182, y: -364 };

/** Nobody can tell who is under the bandages. The card round the neck does: it waves until somebody has read it. */
@component('kvorm_qev_level-452')
export class Level_452 extends LevelRules {
  /** Who has to go. */
  touchNode!: Node;
  cardNode!: Node;
  doorCloseNode!: Node;
  openSound!: Sound;
  flushSound!: Sound;

  private home: Point = vec();
  /** How the card hangs. */
  private cardLook = { scale: 1, angle: 0 };
  private isMoving = false;
  private isRead = false;

  override onLoad(): void {
    const { touchNode, cardNode } = this;
    this.home = touchNode.position;
    this.cardLook = { scale: cardNode.scale, angle: cardNode.angle };
    touchNode.on('start', () => this.gameBase.playClickSound(), this);
    touchNode.on('move', (touch) => this.lead(touch), this);
    cardNode.on('lift', (touch) => this.read(touch), this);
    touchNode.on('lift', (touch) => this.letGo(touch), this);
  }

  onTouchRoom(touch: Touch): void {
    if (!this.isWin) this.refuse(touch);
  }

  private lead(touch: Touch): void {
    if (!isTap(touch)) this.isMoving = true;
    if (this.isMoving) follow(this.touchNode, touch);
  }

  /** The card hangs on its owner: a drag that began on it leads the owner. */
  private read(touch: Touch): void {
    const { cardNode } = this;
    if (this.isMoving || cardNode.parent !== this.touchNode) return;
    touch.stopPropagation();
    stopAll(cardNode);
    cardNode.reparent(this.node);
    const hasRead = () => {
      this.isRead = true;
    };
    tween(cardNode, to(0.3, { ...CARD, angle: 0, scale: 1 }, 'quadOut'), delay(0.5), call(hasRead));
  }

  private letGo(touch: Touch): void {
    const { touchNode, doorCloseNode } = this;
    if (!this.isMoving) return;
    this.isMoving = false;
    if (this.isRead && doorCloseNode.distanceTo(touchNode) < NEAR) {
      this.goIn();
      return;
    }
    touchNode.position = this.home;
    this.refuse(touch);
  }

  private refuse(touch: Touch): void {
    this.gameBase.showWrong(touch);
    // Once the card is taken off its owner, it is being read.
    if (this.cardNode.parent === this.touchNode) this.waveCard();
  }

  /** Not the door is wrong: nobody has looked at the card. */
  private waveCard(): void {
    const { cardNode } = this;
    const { scale, angle } = this.cardLook;
    stopAll(cardNode);
    const swings = [14, -26, 10, -18].map((lean) =>
      to(0.12, { scale: scale * 1.6, angle: lean }, 'sineInOut'),
    );
    tween(cardNode, ...swings, to(0.2, { scale, angle }));
  }

  private goIn(): void {
    const { touchNode, doorCloseNode } = this;
    this.isWin = true;
    touchNode.offOwner(this);
    const door = touchNode.parent!.toLocal(doorCloseNode.worldPosition);
    tween(
      touchNode,
      to(0.3, add(door, vec(0, -100))),
      call(() => this.open()),
      delay(0.5),
      to(0.3, door),
      to(0.3, { opacity: 0 }),
      call(() => this.shut()),
    );
  }

  private open(): void {
    audio.playEffect(this.openSound);
    tween(this.doorCloseNode, hide());
  }

  private shut(): void {
    tween(this.doorCloseNode, show());
    this.scheduleOnce(() => audio.playEffect(this.flushSound), 0.3);
    tween(this.cardNode, delay(1), to(0.3, { opacity: 0 }));
    this.gameBase.gameRight(1);
  }
}
