import type { NumFlag } from '../../component/num-flag';
import { remark } from '../../component/remark';
import { slideGlass, stampRing } from '../../component/search-glass';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  Button,
  call,
  component,
  delay,
  hide,
  host,
  type Label,
  type Node,
  type Point,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So many pieces of evidence there are. */
const WANTED = 2;
/** Who it is. */
const CULPRIT = '1';
/** The wrong mark shows on the tray of evidence, where nobody stands. */
const MARK = { x: -222, y: -506 };

/** Three people, and one of them has a bad stomach. Looks deceive; a glass shows what is inside. */
@component('kvorm_qev_level-179')
export class Level_179 extends SelfContained {
  /** The glass. Its first child holds what is seen through it. */
  moveNode!: Node;
  badStomachNode!: Node;
  drugNode!: Node;
  /** The part of the glass that finds things. */
  checkAreaNode!: Node;
  /** The people: the first one is option "1". */
  optionRootNode!: Node;
  /** What the others say once the glass has shown that they are well, in their order. */
  excuses: Node[] = [];
  tipNode!: Node;
  optionANode!: Node;
  evidenceNode0!: Node;
  evidenceNode1!: Node;
  amountLabel!: Label;
  numFlag: NumFlag[] = [];

  private isFindOne = false;
  private isFindTwo = false;
  private findEvidenceAmount = 0;
  private isTold = false;

  override start(): void {
    const { moveNode, errorNode } = this;
    if (errorNode) errorNode.position = MARK;
    moveNode.on('move', this.onTouchMove, this);
    moveNode.on('lift', this.onTouchEnd, this);
    for (const [index, option] of this.optionRootNode.children.entries()) {
      option.on('start', (touch) => this.touchStart(touch, String(index + 1)), this);
    }
  }

  // ---- The search --------------------------------------------------------------------------------------

  private isSearching(touch: Touch): boolean {
    return !isMultiTouch(touch) && this.gameState === GameState.Playing;
  }

  private moveGlass(way: Point): void {
    slideGlass(this.moveNode, this.moveNode.child(0)!.children, way);
  }

  private onTouchMove(touch: Touch): void {
    if (this.isSearching(touch)) this.moveGlass(touch.delta);
  }

  private onTouchEnd(touch: Touch): void {
    this.onBtnSound();
    if (!this.isSearching(touch)) return;
    if (!this.isFindOne && this.badStomachNode.overlaps(this.checkAreaNode)) {
      this.isFindOne = true;
      this.find(this.badStomachNode, 0);
    }
    if (!this.isFindTwo && this.drugNode.overlaps(this.checkAreaNode)) {
      this.isFindTwo = true;
      this.find(this.drugNode, 1);
    }
    this.clear();
  }

  private clear(): void {
    const [, ...others] = this.optionRootNode.children;
    for (const [index, other] of others.entries()) {
      if (other.overlaps(this.checkAreaNode)) remark(this.excuses[index]);
    }
  }

  /** The glass comes to rest over what it has found. */
  private find(evidence: Node, index: number): void {
    const { moveNode } = this;
    this.moveGlass(subtract(moveNode.parent!.toLocal(evidence.worldPosition), moveNode.position));
    this.showRedCirle(evidence.child(0)!);
    this.findEvidenceAmount++;
    this.amountLabel.string = `${this.findEvidenceAmount}/${WANTED}`;
    const flag = this.numFlag[index];
    this.putInOrder(index);
    flag.node.active = true;
    flag.setNum(this.findEvidenceAmount);
  }

  /** What is found first lies in the first box, whichever it is. */
  private putInOrder(index: number): void {
    if (this.findEvidenceAmount > 1 || index === 0) return;
    const [first, second] = [this.evidenceNode0, this.evidenceNode1];
    [first.x, second.x] = [second.x, first.x];
    const [one, other] = this.numFlag.map(({ node }) => node);
    [one.x, other.x] = [other.x, one.x];
  }

  private showRedCirle(circle: Node): void {
    stampRing(circle, () => {
      const evidence = circle.name === 'redCirle0' ? this.evidenceNode0 : this.evidenceNode1;
      evidence.active = true;
      if (this.findEvidenceAmount < WANTED) return;
      this.gameState = GameState.Busy;
      // The glass may rest over the person to be chosen.
      this.moveNode.passThrough = true;
    });
  }

  // ---- The choice --------------------------------------------------------------------------------------

  touchStart(touch: Touch, option: string): void {
    if (isMultiTouch(touch) || this.gameState === GameState.Solved) return;
    if (this.gameState === GameState.Playing) this.askForEvidence();
    else if (option !== CULPRIT) this.slipUncut();
    else this.convict();
  }

  private askForEvidence(): void {
    const { tipNode } = this;
    this.onBtnSound();
    host.log('log', '提示');
    if (this.isTold) return;
    this.isTold = true;
    tipNode.active = true;
    tipNode.scale = 0;
    const end = call(() => {
      this.isTold = false;
    });
    tween(tipNode, to(0.3, { scale: 1 }, 'expoOut'), delay(0.7), hide(), end);
  }

  private convict(): void {
    this.gameState = GameState.Solved;
    this.optionANode.get(Button).interactable = false;
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
  }
}
