import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  ClipPlayer,
  component,
  type Node,
  type Picture,
  type Sound,
  Sprite,
  type Touch,
} from '../../engine';

/** Whoever knocks so often is heard. */
const KNOCKS = 3;

/** No key fits and no tool helps. Somebody is at home: one knocks. */
@component('kvorm_qev_level-425')
export class Level_425 extends LevelRules {
  /** Holds the things that lie about. */
  goodsNode!: Node;
  doorNode!: Node;
  /** What is seen of the door. */
  door0Node!: Node;
  /** Shows where the door was knocked. */
  knockNode!: Node;
  bgNode: Node[] = [];
  /** The door at rest, and while it is knocked. */
  doorSpriteFrame: Picture[] = [];
  openSound!: Sound;

  times = 0;

  override start(): void {
    offerGoods(this.goodsNode.children, this);
    this.doorNode.on('lift', this.knock, this);
    this.watchBackground(this.bgNode);
  }

  private knock({ location }: Touch): void {
    if (this.isWin) return;
    const door = this.door0Node.get(Sprite);
    this.gameBase.onClickSound();
    door.frame = this.doorSpriteFrame[1];
    this.scheduleOnce(() => void (door.frame = this.doorSpriteFrame[0]), 0.3);
    this.knockNode.put({ ...this.node.toLocal(location), active: true });
    this.knockNode.get(ClipPlayer).play();
    this.times++;
    if (this.times === KNOCKS) this.open();
  }

  private open(): void {
    audio.playEffect(this.openSound);
    this.gameBase.gameRight(1.3);
  }
}
