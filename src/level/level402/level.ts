import { ActionUtils } from '../../component/action-utils';
import { NumberedLevel } from '../../component/numbered-level';
import { repaint } from '../../component/self-contained';
import { component, type Node, type Picture, repeat, type Sprite, tween } from '../../engine';

/** Nine pipes between a tap and a thirsty flower. Each touch turns one by a quarter. */
@component('kvorm_qev_level402')
export class Level402 extends NumberedLevel {
  /** Holds the nine tiles in rows; a tile is named "straight" or "bend", and its first child is the pipe. */
  layouNode!: Node;
  /** Dark and lit. */
  bendSpriteFrame: Picture[] = [];
  straightSpriteFrame: Picture[] = [];
  /** What waits for the water, and what becomes of it. */
  flower!: Sprite;
  freshFlower!: Picture;

  /** The right turn of each tile, clockwise. */
  readonly rightArray = [270, 90, 90, 0, 90, 180, 270, 90, 90];
  /** The tiles along the water's way: there, back, and there again. */
  readonly pipeByRightIndex = [0, 1, 2, 5, 4, 3, 6, 7, 8];
  nowArray: number[] = [];
  isFinsh = false;

  override onLoad(): void {
    for (const [index, tile] of this.layouNode.children.entries()) this.setUpTouch(tile, index);
  }

  setUpTouch(tile: Node, index: number): void {
    this.nowArray[index] = tile.children[0].rotation;
    const turn = () => this.turn(tile, index);
    tile.on('lift', turn, this);
  }

  private turn(tile: Node, index: number): void {
    if (this.isEnd) return;
    const [pipe] = tile.children;
    const next = pipe.rotation + 90;
    pipe.rotation = next >= (tile.name === 'straight' ? 180 : 360) ? 0 : next;
    this.nowArray[index] = pipe.rotation;
    this.playBtnAudio();
    if (!this.checkConduit()) return;
    this.isFinsh = true;
    this.onBtn();
  }

  /** Lights the pipes that the water has reached; true when it runs through all of them. */
  checkConduit(): boolean {
    let lit = 0;
    for (const [place, index] of this.pipeByRightIndex.entries()) {
      const isReached = lit === place && this.nowArray[index] === this.rightArray[index];
      if (isReached) lit++;
      this.setPipeStateIsRightSp(this.layouNode.children[index], isReached);
    }
    return lit === this.pipeByRightIndex.length;
  }

  setPipeStateIsRightSp(tile: Node, isLit: boolean): void {
    const frames = tile.name === 'bend' ? this.bendSpriteFrame : this.straightSpriteFrame;
    repaint(tile.children[0], frames[isLit ? 1 : 0]);
  }

  onBtn(): void {
    this.isEnd = true;
    this.flower.frame = this.freshFlower;
    tween(this.flower.node, repeat(5, ActionUtils.rockAction(0.5, 14)));
    this.celebrateWith(this.rightNode);
  }
}
