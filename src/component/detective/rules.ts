import {
  type ClipPlayer,
  call,
  component,
  type Label,
  type Node,
  type Sound,
  Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';
import { Dialogue } from '../dialogue';
import { showSlip } from '../outcome';
import { GameState, isMultiTouch, SelfContained } from '../self-contained';

/** The state of play once the evidence is complete. */
export const FOUND = 2;

/** The colour of the right answer once it is given: (255, 255, 40). */
const ACCEPTED = '#ffff28';

/** Where the wrong mark stands: under the question, and on nobody. */
const VERDICT = { x: 0, y: 290 };

/** A scene that asks who did it. Its people talk, and answers count once there is evidence. */
export class StoryLevel extends SelfContained {
  /** Says that evidence comes first. */
  tipNode: Node | null = null;
  /** Heard with `askOnce`. */
  tipSound: Sound | null = null;
  /** What the people say, one after the other. */
  dialogueNode: Node[] = [];
  /** Who is asked for: a finger on them is heard, and is no answer. */
  suspects: Node[] = [];

  override onLoad(): void {
    this.errorNode?.put(VERDICT);
    for (const suspect of this.suspects) suspect.on('start', () => this.onClickSound(), this);
    for (const bubble of this.dialogueNode) bubble.active = false;
    this.talk(0);
  }

  private talk(index: number): void {
    this.dialogueNode[index]?.getComponent(Dialogue)?.init(() => this.talk(index + 1));
  }

  /** Asks for evidence; a tap meanwhile does nothing. */
  protected askOnce(): void {
    if (this.isTip || !this.tipNode) return;
    const onGone = () => {
      this.isTip = false;
    };
    this.isTip = showSlip(this.tipNode, this.tipSound, { hold: 0.7, onGone }) !== null;
  }

  /** Asks for evidence; every tap begins anew. */
  protected showEvidenceAnimation(): void {
    if (this.tipNode) showSlip(this.tipNode, this.errorSound, { hold: 0.8 });
  }

  /** The case is closed: the right mark follows after some seconds. */
  protected close(start = 0.2): void {
    this.solve({ start, solved: 0.2, finished: 2 }, true);
  }
}

/** A story whose answers are buttons. The right one holds a blue ground, which turns green. */
export abstract class ChoiceLevel extends StoryLevel {
  protected abstract get hasEvidence(): boolean;

  onBtnClick({ currentTarget: chosen }: Touch): void {
    this.onBtnSound();
    if (this.isWin) return;
    if (!this.hasEvidence) {
      this.showEvidenceAnimation();
      return;
    }
    const blue = chosen.child('imgBlue');
    if (!blue) {
      this.slip();
      return;
    }
    this.isWin = true;
    blue.active = false;
    const green = chosen.child('imgGreen');
    if (green) green.active = true;
    this.onRight();
  }

  protected onRight(): void {
    this.close();
  }
}

/** A story whose answers are the children of one node, judged as soon as they are touched. */
export abstract class OptionLevel extends StoryLevel {
  optionRootNode!: Node;

  override onLoad(): void {
    super.onLoad();
    for (const option of this.optionRootNode.children)
      option.on('start', (touch) => this.judge(touch, option), this);
  }

  protected abstract isRight(option: Node): boolean;

  protected judge(touch: Touch, option: Node): void {
    if (isMultiTouch(touch) || this.gameState === GameState.Solved) return;
    if (this.gameState !== FOUND) this.askOnce();
    else if (this.isRight(option)) this.onRight(option);
    else this.onWrong(option);
  }

  /** The accepted answer turns yellow. */
  protected onRight(option: Node): void {
    option.color = ACCEPTED;
    this.close();
  }

  protected onWrong(_option: Node): void {
    this.slipUncut();
  }
}

/** A circle is drawn round each piece of evidence bit by bit. Once there are enough, an option counts. */
export abstract class CircledLevel extends OptionLevel {
  /** Names of the evidence that counts, in the order in which it was found. */
  evidenceArr: string[] = [];
  /** Says how much that is, and how much there has to be. */
  amountLabel: Label | null = null;
  private readonly begun = new Set<Node>();

  /** Pieces of evidence. */
  protected abstract readonly needed: number;

  evidenceHandle({ currentTarget: evidence }: Touch): void {
    if (this.gameState !== GameState.Playing || this.begun.has(evidence)) return;
    this.begun.add(evidence);
    this.onBtnSound();
    tween(
      evidence.children[0].get(Sprite),
      to(0.4, { fillRange: 1 }),
      call(() => this.onFound(evidence)),
    );
  }

  protected onFound(evidence: Node): void {
    this.evidenceArr.push(evidence.name);
    if (this.amountLabel) this.amountLabel.string = `${this.evidenceArr.length}/${this.needed}`;
    if (this.evidenceArr.length === this.needed) this.gameState = FOUND;
  }
}

/** Circles have to be drawn round all the evidence before an answer counts. */
@component('kvorm_qev_level-75')
export class Level_75 extends ChoiceLevel {
  /** The evidence, each with a hidden circle. */
  touchNodeArr: Node[] = [];
  /** Where else each of them shows: a finger can take it there, too. */
  alike: Node[][] = [];
  /** How much evidence there is. */
  amountLabel!: Label;
  /** What happens once the answer is right. */
  ending: ClipPlayer | null = null;

  touchNodeCount = 0;
  touchNodeFlag = false;

  get hasEvidence(): boolean {
    return this.touchNodeFlag;
  }

  override onLoad(): void {
    super.onLoad();
    for (const [index, spot] of this.touchNodeArr.entries())
      for (const place of [spot, ...(this.alike[index] ?? [])])
        place.on('end', () => this.find(spot, place), this);
  }

  protected override onRight(): void {
    this.ending?.play();
    super.onRight();
  }

  private find(spot: Node, place: Node): void {
    if (this.isWin || this.touchNodeFlag) return;
    this.onBtnSound();
    // Who found it elsewhere sees a circle there, and what it is like.
    const own = place === spot ? null : place.child('redCirle');
    if (own) own.active = true;
    const circle = spot.child('redCirle');
    if (!circle || circle.active) return;
    circle.active = true;
    this.touchNodeCount++;
    this.amountLabel.string = `${this.touchNodeCount}/${this.touchNodeArr.length}`;
    this.touchNodeFlag = this.touchNodeCount >= this.touchNodeArr.length;
  }
}
