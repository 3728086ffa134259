import { FOUND, OptionLevel } from '../../component/detective';
import { GameState } from '../../component/self-contained';
import { Button, call, component, type Node, Sprite, type Touch, to, tween } from '../../engine';

/** Pieces of evidence. */
const NEEDED = 2;

/** Three in the water. The one who shouts can stand; the quiet one has a leak. */
@component('kvorm_qev_level-81')
export class Level_81 extends OptionLevel {
  /** Names of the evidence that counts, in the order in which it was found. */
  evidenceArr: string[] = [];
  private readonly begun = new Set<Node>();

  /** A circle is drawn round a piece of evidence, once. */
  evidenceHandle({ currentTarget: evidence }: Touch): void {
    if (this.gameState !== GameState.Playing || this.begun.has(evidence)) return;
    this.begun.add(evidence);
    const circle = evidence.children[0].get(Sprite);
    tween(
      circle,
      to(0.4, { fillRange: 1 }),
      call(() => this.onFound(evidence)),
    );
  }

  private onFound(evidence: Node): void {
    this.evidenceArr.push(evidence.name);
    const button = evidence.getComponent(Button);
    if (button) button.interactable = false;
    if (this.evidenceArr.length === NEEDED) this.gameState = FOUND;
  }

  protected isRight(option: Node): boolean {
    return option.name === '0';
  }

  protected override onWrong(option: Node): void {
    const place = this.optionRootNode.children[Number(option.name)];
    if (this.errorNode) this.errorNode.worldPosition = place.worldPosition;
    this.slipUncut();
  }
}
