import { audio, component, events, jumpTo, type Node, type Picture, type Sound, tween } from '../../engine';
import { repaint, SelfContained } from '../self-contained';
import { FoldBlock, updateZindex } from './fold-block';
import { FoldBox } from './fold-box';

/** So many pieces have one colour. */
export const OF_A_COLOUR = 3;

/** Folded clothes lie in boxes, mixed. Each colour wants a box of its own; who watches wants the last one. */
@component('FoldingLevel')
export class FoldingLevel extends SelfContained {
  /** All clothes, colour by colour. */
  blocks: Node[] = [];
  boxes: Node[] = [];
  /** Has waited for an empty box. */
  guest!: Node;
  guestHappy!: Picture;
  guestSound!: Sound;

  override onLoad(): void {
    events.on('gameRightAnim', this.judge, this);
  }

  override start(): void {
    const boxes = this.boxes.map((node) => node.get(FoldBox));
    for (const { bagArray, postionArray } of boxes) {
      for (const [index, block] of bagArray.entries()) block.position = postionArray[index];
    }
    for (const block of this.blocks) block.get(FoldBlock).boxes = this.boxes;
    this.scheduleOnce(() => {
      for (const box of boxes) updateZindex(box);
    }, 0.1);
  }

  private judge(): void {
    if (this.isWin) return;
    const colours = this.blocks.length / OF_A_COLOUR;
    const isSorted = Array.from({ length: colours }, (_, colour) =>
      this.isStack(this.blocks.slice(colour * OF_A_COLOUR, (colour + 1) * OF_A_COLOUR)),
    ).every(Boolean);
    if (!isSorted) return;
    for (const block of this.blocks) block.get(FoldBlock).state = 1;
    this.solve({ start: 0.5, solved: 0.2, finished: 1 }, true);
    this.moveIn();
  }

  /** Whether some pieces lie in one box, in any order. */
  private isStack(pieces: readonly Node[]): boolean {
    return new Set(pieces.map((piece) => piece.get(FoldBlock).postionArr?.box)).size === 1;
  }

  private moveIn(): void {
    const free = this.boxes.find((node) => node.get(FoldBox).bagArray.length === 0);
    if (!free) return;
    repaint(this.guest, this.guestHappy);
    this.guest.zIndex = 1;
    audio.playEffect(this.guestSound);
    tween(this.guest, jumpTo(0.6, { x: free.x, y: free.y + 20 }, 160));
  }
}
