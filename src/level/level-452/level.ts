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

/**
 * Nobody can tell who is under the bandages. The card round the neck does. Who is led to her own door shows it there
 * herself; anywhere else it waves until somebody reads it.
 */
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

  override onLoad(): void {
    const { touchNode, cardNode } = this;
    this.home = touchNode.position;
    this.cardLook = { scale: cardNode.scale, angle: cardNode.angle };
    touchNode.on('start', () => this.gameBase.playClickSound(), this);
    touchNode.on('move', (touch) => this.lead(touch), this);
    cardNode.on('lift', (touch) => this.read(touch), this);
    touchNode.on('lift', (touch) => this.letGo(touch), this);
  }

  /** Her door may also just be tapped. */
  onTouchRoom(touch: Touch): void {
    if (this.isWin) return;
    if (this.doorCloseNode.holds(touch.location)) this.goIn();
    else this.refuse(touch);
  }

  private lead(touch: Touch): void {
    if (!isTap(touch)) this.isMoving = true;
    if (this.isMoving) follow(this.touchNode, touch);
  }

  /** The card hangs on its owner: a drag that began on it leads the owner. */
  private read(touch: Touch): void {
    if (this.isMoving) return;
    touch.stopPropagation();
    this.showCard();
  }

  private showCard(): void {
    const { cardNode } = this;
    cardNode.offOwner(this);
    stopAll(cardNode);
    cardNode.reparent(this.node);
    tween(cardNode, to(0.3, { ...CARD, angle: 0, scale: 1 }, 'quadOut'));
  }

  private letGo(touch: Touch): void {
    const { touchNode, doorCloseNode } = this;
    if (!this.isMoving) return;
    this.isMoving = false;
    if (doorCloseNode.distanceTo(touchNode) < NEAR || doorCloseNode.holds(touch.location)) {
      this.goIn();
      return;
    }
    touchNode.position = this.home;
    this.refuse(touch);
  }

  private refuse(touch: Touch): void {
    this.gameBase.showWrong(touch);
    if (this.isWorn) this.waveCard();
  }

  /** Once the card is taken off its owner, it is being read. */
  private get isWorn(): boolean {
    return this.cardNode.parent === this.touchNode;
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
    if (this.isWorn) this.showCard();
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
