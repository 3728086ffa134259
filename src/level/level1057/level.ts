import { BagLevel, bagValues } from '../../component/bag-drag';
import { component, jumpBy, type Node, to, tween } from '../../engine';

const PIECES = 3;
/** A piece slides into its place within so many seconds. */
const SNAP = 0.1;

/** Two snowmen lack a head, a nose and a hat. All three are there, but nobody thinks of them as that. */
@component('kvorm_qev_level1057')
export class Level1057 extends BagLevel {
  /** Which piece has to lie in each place, and which one does. */
  finshArr = [0, 1, 2];
  nowArr: (number | null)[] = [null, null, null];

  /** The pieces, their places in the same order, and the two snowmen. */
  protected override readonly values = bagValues({ grows: true });

  protected override canDrag(index: number): boolean {
    return index < PIECES;
  }

  /** A place grows with the snowman that it is on. */
  protected override grownWith(index: number): Node[] {
    const [first, second] = this.bagArray.slice(-2);
    if (index === PIECES) return [first];
    if (index === PIECES + 1 || index === PIECES + 2) return [second];
    return [this.bagArray[index]];
  }

  protected released(index: number, isTap: boolean): void {
    if (index < PIECES) this.lay(index);
    this.clickMusic();
    if ((isTap && index >= PIECES) || this.isFinsh) this.onBtn({ target: this.grownWith(index)[0] }, index);
  }

  private lay(piece: number): void {
    const own = piece + PIECES;
    const place = this.touchedBy(piece).includes(own) ? this.mountainPos[own].pos : null;
    if (place) {
      tween(this.bagArray[piece], to(SNAP, place));
      this.mountainPos[piece].pos = place;
    }
    this.nowArr[piece] = place ? piece : null;
    this.isFinsh = this.finshArr.every((wanted, index) => this.nowArr[index] === wanted);
  }

  protected override isWinner(): boolean {
    return true;
  }

  protected succeed(): void {
    const cheer = () => {
      for (const node of this.bagArray) tween(node, jumpBy(1, { x: 0, y: 0 }, 50, 4));
      for (const click of [0.25, 0.5, 0.75, 1]) this.scheduleOnce(() => this.clickMusic(), click);
    };
    this.scheduleOnce(cheer, SNAP);
    this.scheduleOnce(() => this.playRightAction(this.node, { x: 213, y: 277 }), 1);
  }
}
