import type { Node } from '../../engine';
import { MarkItem } from './item';
import type { MarkLevel } from './level';

/** What a mark says, and what a slot wants to hear. */
export type MarkState = number | boolean;

/** Knows which mark lies in which slot, and judges every drop. */
export class MarkBoard {
  readonly roots: readonly Node[];
  readonly marks: readonly MarkItem[];
  /** The state that each slot needs. */
  readonly answerDict: readonly MarkState[];
  /** The state that each mark carries. */
  readonly questionDict: readonly MarkState[];
  /** For each slot the state and the number of the mark in it; null while it is empty. */
  readonly rootStateDict: (MarkState | null)[];
  readonly indexDict: (number | null)[];

  constructor(readonly ui: MarkLevel) {
    this.roots = ui.markRoots;
    this.answerDict = ui.answers;
    this.questionDict = ui.states;
    const isFull = ui.startsFull;
    this.marks = ui.marks.map(
      (node, index) => new MarkItem(ui, this, node, this.questionDict[index], index, isFull ? index : null),
    );
    this.rootStateDict = this.roots.map((_, slot) => (isFull ? this.questionDict[slot] : null));
    this.indexDict = this.roots.map((_, slot) => (isFull ? slot : null));
  }

  /** Puts a dropped mark into the slots that it lies on. False if it lay on none but its own. */
  itemCheck(mark: MarkItem): boolean {
    let isMoved = false;
    for (const [slot, root] of this.roots.entries()) {
      if (!root.overlaps(mark.node)) continue;
      if (this.indexDict[slot] !== mark.index) {
        isMoved = true;
        if (this.indexDict[slot] === null) this.moveInto(mark, slot);
        else this.exchange(mark, this.marks[this.indexDict[slot]]);
      }
      this.take(slot, mark);
      this.winCheck(isMoved);
    }
    if (!isMoved) mark.backToLastPos();
    return isMoved;
  }

  winCheck(isMoved: boolean): void {
    const { answerDict, rootStateDict, ui } = this;
    const isRight = answerDict.every((state, slot) => rootStateDict[slot] === state);
    if (isRight) ui.arranged();
    else if (isMoved && !rootStateDict.includes(null)) ui.misjudged();
  }

  private moveInto(mark: MarkItem, slot: number): void {
    if (mark.posIndex !== null) this.clear(mark.posIndex);
    mark.settle(this.roots[slot].position);
  }

  /** The other mark goes to where this one came from. */
  private exchange(mark: MarkItem, other: MarkItem): void {
    const place = other.node.position;
    other.settle(mark.lastPosition);
    mark.settle(place);
    if (mark.posIndex === null) other.posIndex = null;
    else this.take(mark.posIndex, other);
  }

  private take(slot: number, mark: MarkItem): void {
    mark.posIndex = slot;
    this.rootStateDict[slot] = mark.markState;
    this.indexDict[slot] = mark.index;
  }

  private clear(slot: number): void {
    this.rootStateDict[slot] = null;
    this.indexDict[slot] = null;
  }
}
