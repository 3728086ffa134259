import { Surgery } from '../../component/surgery';
import {
  add,
  by,
  call,
  component,
  type Figure,
  type Node,
  type Point,
  sequence,
  subtract,
  to,
  tween,
} from '../../engine';

/** Where the baby lies inside, and the cradle: these places of the bag. */
const [INSIDE, CRADLE] = [2, 3];
/** How far the cradle comes in. */
const IN = { x: -300, y: 0 };
/** Where the hands wait, beyond the edge of the screen. */
const BESIDE = { x: 560, y: -184 };
/** The size of the hands at their work. */
const HELPING = 0.8;

/** An aubergine is going to be a mother. The baby is lifted out and laid into its cradle. */
@component('kvorm_qev_level1060')
export class Level1060 extends Surgery {
  babyAnim!: Figure;

  // The cut, the baby in the hands, the baby in its cradle, the closing.
  override finshArr = [0, 0, 0, 0];
  protected override readonly markPlace = { x: -250, y: -150 };

  protected override open(): void {
    super.open();
    this.babyAnim.node.opacity = 255;
    this.bagArray[INSIDE].opacity = 255;
  }

  protected changeTools(): void {
    const [knife, hands] = this.bagArray;
    tween(knife, to(1, { x: -212, y: 263, scale: 0.5 }));
    tween(this.bagArray[CRADLE], by(0.5, IN));
    const cradle = this.mountainPos[CRADLE];
    cradle.pos = add(cradle.pos, IN);
    const beckon = sequence<Node>(by(0.5, { x: 100 }), by(0.5, { x: -100 }));
    const arrive = sequence<Node>(by(0.5, IN), to(1, { x: 179, y: -184, scale: HELPING }));
    tween(
      hands,
      arrive,
      beckon,
      beckon,
      call(() => {
        this.isRuning = false;
      }),
    );
  }

  protected operate(touched: readonly number[], delta: Point): void {
    const { finshArr } = this;
    const baby = this.babyAnim.node;
    const [, hands] = this.bagArray;
    if (!finshArr[1]) {
      if (touched.includes(INSIDE)) this.lift(baby, hands);
      return;
    }
    baby.position = add(baby.position, delta);
    if (!finshArr[2] && touched.includes(CRADLE)) this.layDown(baby, hands);
  }

  private lift(baby: Node, hands: Node): void {
    this.finshArr[1] = 1;
    // By a way, not to a place: the hands go on meanwhile.
    tween(baby, by(0.1, subtract(this.node.toLocal(hands.children[0].worldPosition), baby.position)));
    this.clickMusic();
  }

  private layDown(baby: Node, hands: Node): void {
    const cradle = this.bagArray[CRADLE];
    this.isRuning = true;
    this.finshArr[2] = 1;
    this.babyAnim.play('asleep');
    baby.reparent(cradle);
    baby.setSiblingIndex(0);
    tween(baby, to(1, { x: 0, y: 56, scale: 0.8 }));
    tween(
      hands,
      to(1, BESIDE),
      call(() => {
        hands.active = false;
        this.prepareClosing();
      }),
    );
  }
}
