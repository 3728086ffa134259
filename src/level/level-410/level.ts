import { DaubRules } from '../../component/daub-game';
import { follow, glide, isTap } from '../../component/gesture';
import { askForRestart } from '../../component/outcome';
import {
  ClipPlayer,
  call,
  component,
  delay,
  hide,
  type Node,
  type Point,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The dragon's throat, where its dinner goes. */
export const THROAT: Point = { x: -2.12, y: 108.316 };
/** What the goods are called. */
const [SWORD, MEAT] = ['0', '1'];

/**
 * A dragon on a blackboard. A sword only makes it angry, meat makes it bigger.
 * But it is made of chalk, and there is a sponge.
 */
@component('kvorm_qev_level-410')
export class Level_410 extends DaubRules {
  /** Holds the sword "0" and the meat "1". */
  moveGoodsNode!: Node;
  /** Its first child is its mouth. */
  dragonNode!: Node;
  roleNode!: Node;
  /** The hero with his sword. */
  roleNode1!: Node;
  /** What the dragon thinks of that is a clip here. */
  gameNode!: Node;

  goodsPos: Record<string, Point> = {};
  /** The dragon is busy. */
  isEat = false;

  protected readonly thresholds = [0.6];

  override onLoad(): void {
    super.onLoad();
    for (const goods of this.moveGoodsNode.children) {
      this.goodsPos[goods.name] = goods.position;
      goods.on('start', this.onClickSound, this);
      goods.on('move', (touch) => this.drag(goods, touch), this);
      goods.on('lift', (touch) => this.drop(goods, touch), this);
    }
  }

  override onTouchStart2(touch: Touch): void {
    if (!this.isEat) super.onTouchStart2(touch);
  }

  protected override onFull(): void {
    this.gameBase.gameRight(1);
  }

  // ---- The sword and the meat --------------------------------------------------------------------------

  private drag(goods: Node, touch: Touch): void {
    if (this.isEat) return;
    follow(goods, touch);
  }

  private drop(goods: Node, touch: Touch): void {
    const { gameBase } = this;
    if (!gameBase.isGame) return;
    // What he is eating already can't be given to him.
    if (isTap(touch) || (goods.name === MEAT && this.isEat)) return;
    if (goods.name === MEAT && goods.overlaps(this.dragonNode.children[0])) this.feed(goods);
    else if (goods.name === SWORD && goods.overlaps(this.roleNode)) this.arm(goods);
    else {
      gameBase.showWrong(goods);
      glide(goods, this.goodsPos[goods.name], 0.2);
    }
  }

  private feed(meat: Node): void {
    this.isEat = true;
    const bites = [0, 255, 0, 255, 0].map((opacity) => to(0.2, { opacity }));
    tween(
      meat,
      to(0.2, THROAT),
      ...bites,
      hide(),
      call(() => {
        this.isEat = false;
      }),
    );
    tween(this.dragonNode, delay(0.2), to(0.3, { scale: 1.1 }), to(0.3, { scale: 1 }));
  }

  /** A mistake: the attempt is over. */
  private arm(sword: Node): void {
    this.isEat = true;
    this.gameBase.isGame = false;
    this.daubGame.daubs[0].touchSwitch(false);
    sword.active = false;
    this.roleNode.active = false;
    this.roleNode1.active = true;
    this.scheduleOnce(() => this.gameNode.get(ClipPlayer).play(), 0.5);
    this.scheduleOnce(() => this.gameBase.showWrong(this.roleNode), 2);
    this.scheduleOnce(askForRestart, 2.5);
  }
}
