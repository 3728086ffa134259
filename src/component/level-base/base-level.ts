import { audio, component, type Node, type Sound, type Touch } from '../../engine';
import { click, right, wrong } from '../../sound';
import { placeOf, Rules, rightMark, showSlip, win, wrongMark } from '../outcome';

/** The level base's twin with fixed times, for levels that find it beside them on their own node. */
@component('BaseLevel')
export class BaseLevel extends Rules {
  /** What it shows and plays unless the level names something else. */
  static readonly usual: object = {
    rightNode: rightMark,
    rightSound: right,
    errorNode: wrongMark,
    errorSound: wrong,
    clickSound: click,
  };

  rightNode: Node | null = null;
  rightSound: Sound | null = null;
  errorNode: Node | null = null;
  errorSound: Sound | null = null;
  clickSound: Sound | null = null;
  bgNode: Node | null = null;

  /** 0 while playing, 1 once solved: set by the level. */
  get gameState(): number {
    return Number(this.isWin);
  }
  set gameState(next: number) {
    this.isWin = next === 1;
  }

  override onLoad(): void {
    if (this.bgNode) this.watchBackground([this.bgNode]);
  }

  gameRight(): void {
    win(this, this.rightNode, this.rightSound);
  }

  gameError(): void {
    if (this.errorNode) showSlip(this.errorNode, this.errorSound);
  }

  wrongAt(where: Touch | Node): void {
    if (this.errorNode) this.errorNode.worldPosition = placeOf(where);
    this.gameError();
  }

  onClickSound(): void {
    audio.playEffect(this.clickSound);
  }

  isIntersects(a: Node, b: Node): boolean {
    return a.overlaps(b);
  }

  getInstance(a: Node, b: Node): number {
    return a.distanceTo(b);
  }
}
