import { type Node, type Point, to, tween } from '../../engine';
import { callKept, Homes, makeDraggable } from '../gesture';
import { GameState, isCentreInside, isMultiTouch, SelfContained } from '../self-contained';

/** Seconds in which a piece goes to its place, or home. */
const SNAP = 0.2;

/**
 * Two slots for two pieces, in their order. What holds a slot keeps it until it goes to the other one, or a wrong pair
 * goes home: then the slot belongs to what was laid over it meanwhile.
 */
export abstract class SlotPair extends SelfContained {
  containerNode: Node[] = [];

  /** The piece that holds each slot. */
  protected pairNode: (Node | null)[] = [null, null];
  private homes!: Homes;

  protected abstract get pieces(): readonly Node[];
  /** The names of the right pieces. */
  protected abstract readonly answer: readonly string[];
  protected abstract onRight(): void;

  override onLoad(): void {
    this.homes = new Homes(this.pieces);
    for (const piece of this.pieces) {
      callKept(piece, () => this.pairNode.includes(piece));
      makeDraggable(piece, this, {
        when: (touch) => !isMultiTouch(touch) && this.gameState === GameState.Playing && !this.isFixed(piece),
        isRaised: true,
        onDrop: () => this.release(piece),
      });
    }
  }

  protected isFixed(piece: Node): boolean {
    return this.pairNode.includes(piece);
  }

  /** Brings a piece into a slot, or back to where it lay at first. */
  protected bring(piece: Node, place: Point, _slot: Node | null): void {
    tween(piece, to(SNAP, place));
  }

  private release(piece: Node): void {
    const index = this.containerNode.findIndex((slot, index) => {
      const holder = this.pairNode[index];
      return (!holder || holder === piece) && isCentreInside(piece, slot);
    });
    if (index < 0) return;
    // Who changes the slot leaves the other one.
    this.pairNode = this.pairNode.map((holder) => (holder === piece ? null : holder));
    this.fill(index, piece);
    this.fillFreeSlots();
    this.judge();
  }

  private fill(index: number, piece: Node): void {
    const slot = this.containerNode[index];
    this.pairNode[index] = piece;
    this.bring(piece, slot.position, slot);
  }

  private judge(): void {
    if (!this.pairNode.every(Boolean)) return;
    if (this.pairNode.every((piece, index) => piece!.name === this.answer[index])) this.onRight();
    else this.refuse();
  }

  private refuse(): void {
    this.gameState = GameState.Busy;
    for (const piece of this.pairNode) this.sendHome(piece!);
    this.scheduleOnce(() => this.slip({ onGrown: () => this.playOn() }), SNAP);
  }

  private sendHome(piece: Node): void {
    this.bring(piece, this.homes.of(piece), null);
  }

  private playOn(): void {
    this.gameState = GameState.Playing;
    this.pairNode = [null, null];
    this.fillFreeSlots();
    this.judge();
  }

  private fillFreeSlots(): void {
    for (const [index, slot] of this.containerNode.entries()) {
      if (this.pairNode[index]) continue;
      const over = this.pieces.filter((piece) => isCentreInside(piece, slot));
      const top = over.pop();
      for (const piece of over) this.sendHome(piece);
      if (top) this.fill(index, top);
    }
  }
}
