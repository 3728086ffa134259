import type { Node } from '../../engine';
import { MakeUpLevel } from './make-up';

/** Four tools for a face. She keeps her eyes shut until they are painted. */
export abstract class FourStrokes extends MakeUpLevel {
  declare shadowRoot: Node;
  /** The closed eyes under the eye shadow. */
  daub1_bg!: Node;
  rightEye!: Node;
  /** The lips while the face is being powdered. */
  daub3_tempNode: Node | null = null;

  /** What is ticked off before the first stroke. */
  protected readonly stepsBefore: number = 0;
  /** The stroke that paints her eyes. */
  protected readonly eyes: number = 1;

  protected onStepEnd(step: number): void {
    const { daubs, shadowRoot } = this;
    const next = step + 1;
    daubs[step].drawFinish();
    if (step === 0 && this.daub3_tempNode) {
      this.daub3_tempNode.active = false;
      daubs[3].node.active = true;
    }
    shadowRoot.children[step].active = false;
    this.removeTool(step, () => {
      this.tick(step);
      if (daubs[next]) daubs[next].enabled = true;
    });
    if (next === daubs.length) {
      this.onPainted();
      return;
    }
    daubs[next].node.active = true;
    this.begin(next);
    if (step === this.eyes) this.openEyes();
  }

  /** Shows where the next tool goes, and the tool. */
  protected begin(step: number): void {
    this.shadowRoot.children[step].active = true;
    this.xuxianTip();
    this.showTool(step);
  }

  /** A tool is gone. */
  protected tick(step: number): void {
    this.makeUpProgress.checkOff(this.stepsBefore + step);
    if (step < this.daubs.length - 1) this.makeUpProgress.updateProgress(0);
  }

  /** All four are done. */
  protected onPainted(): void {
    this.gameRight(1);
    this.showStars();
  }

  private openEyes(): void {
    this.daubs[this.eyes].node.active = false;
    this.daub1_bg.active = false;
    this.rightEye.active = true;
  }
}
