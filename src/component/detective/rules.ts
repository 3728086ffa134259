import {
  type ClipPlayer,
  call,
  component,
  type Label,
  type Node,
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

/** A scene that asks who did it. Its people talk, and answers count once there is evidence. */
export class StoryLevel extends SelfContained {
  /** Says that evidence comes first. */
  tipNode: Node | null = null;
  /** What the people say, one after the other. */
  dialogueNode: Node[] = [];

  override onLoad(): void {
    for (const bubble of this.dialogueNode) bubble.active = false;
    this.talk(0);
  }

  private talk(index: number): void {
    this.dialogueNode[index]?.getComponent(Dialogue)?.init(() => this.talk(index + 1));
  }

  /** Asks for evidence; a tap meanwhile does nothing. */
  protected askOnce(isHeard = false): void {
    if (this.isTip || !this.tipNode) return;
    const onGone = () => {
      this.isTip = false;
    };
    this.isTip = showSlip(this.tipNode, isHeard ? this.errorSound : null, { hold: 0.7, onGone }) !== null;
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
  /** Who can be pointed at in place of an answer; and the answers in the same order. */
  suspects: Node[] = [];
  answers: Node[] = [];

  protected abstract get hasEvidence(): boolean;

  override onLoad(): void {
    super.onLoad();
    for (const [index, suspect] of this.suspects.entries())
      suspect.on('start', (touch) => this.point(touch, this.answers[index]), this);
  }

  /** Without evidence, a finger on what a suspect carries is a search: it accuses nobody. */
  private point({ target, currentTarget }: Touch, answer: Node): void {
    if (this.isProven || (!this.hasEvidence && target === currentTarget)) this.choose(answer, currentTarget);
  }

  /** Whether pointing at somebody counts. */
  protected get isProven(): boolean {
    return this.hasEvidence;
  }

  onBtnClick({ currentTarget: chosen }: Touch): void {
    this.choose(chosen);
  }

  /** A wrong answer is marked where it was given: elsewhere, the mark would seem to mean somebody else. */
  private choose(chosen: Node, where = chosen): void {
    this.onBtnSound();
    if (this.isWin) return;
    if (!this.hasEvidence) {
      this.showEvidenceAnimation();
      return;
    }
    const blue = chosen.child('imgBlue');
    if (!blue) {
      this.wrongAt(where);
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
  /** Who can be pointed at in place of an option, in the same order. */
  suspects: Node[] = [];

  override onLoad(): void {
    super.onLoad();
    const options = this.optionRootNode.children;
    for (const option of options) option.on('start', (touch) => this.judge(touch, option), this);
    for (const [index, suspect] of this.suspects.entries())
      suspect.on('start', (touch) => this.judge(touch, options[index]), this);
  }

  protected abstract isRight(option: Node): boolean;

  protected judge(touch: Touch, option: Node): void {
    if (isMultiTouch(touch) || this.gameState === GameState.Solved) return;
    if (this.gameState !== FOUND) this.ask(touch);
    else if (this.isRight(option)) this.onRight(option);
    else this.onWrong(option);
  }

  /** Somebody is accused without evidence. */
  protected ask(_touch: Touch): void {
    this.askOnce();
  }

  /** The accepted answer turns yellow. */
  protected onRight(option: Node): void {
    option.color = ACCEPTED;
    this.close();
  }

  protected onWrong(option: Node): void {
    if (this.errorNode) this.errorNode.worldPosition = option.worldPosition;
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
    this.find(evidence);
  }

  protected find(evidence: Node): void {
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
  /** Where else the same can be seen, for each piece of evidence: found there, it is found. */
  alike: Node[][] = [];
  /** How much evidence there is. */
  amountLabel!: Label;
  /** What happens once the answer is right. */
  ending: ClipPlayer | null = null;

  touchNodeCount = 0;
  private readonly found = new Set<Node>();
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
    const [circle, there] = [spot, place].map((each) => each.child('redCirle'));
    if (there) there.active = true;
    if (!circle || this.found.has(spot)) return;
    this.found.add(spot);
    circle.active = true;
    this.touchNodeCount++;
    this.amountLabel.string = `${this.touchNodeCount}/${this.touchNodeArr.length}`;
    this.touchNodeFlag = this.touchNodeCount >= this.touchNodeArr.length;
  }
}
