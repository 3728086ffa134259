import { BagLevel } from './bag-level';

/** Things that can be given to somebody: the last node of the bag, who stays where they are. Node 0 is the right one. */
export abstract class GivingLevel extends BagLevel {
  protected get taker(): number {
    return this.bagArray.length - 1;
  }

  protected override canDrag(index: number): boolean {
    return index !== this.taker;
  }

  /** Whether a release solves the level. */
  protected isRight(index: number, isGiven: boolean): boolean {
    return isGiven && index === 0;
  }

  protected released(index: number, isTap: boolean): void {
    if (isTap && this.canDrag(index) && !this.isFinsh) {
      this.bagArray[index].position = this.initPos[index].pos;
      return;
    }
    const isGiven = this.touchedBy(index).includes(this.taker);
    if (this.isRight(index, isGiven)) this.isFinsh = true;
    if (isGiven && !this.isFinsh) this.refused(index);
    this.judgeAndReturn(index, isTap, isGiven || this.isFinsh || isTap);
  }

  /** Something else was given. */
  protected refused(_index: number): void {}
}
