import { MakeUpLevel } from '../../component/beauty-parlour';
import { component, type Node } from '../../engine';

/** Powder, eye shadow, blush, lipstick. She keeps her eyes shut until they are done. */
@component('kvorm_qev_level-290')
export class Level_290 extends MakeUpLevel {
  /** The closed eyes under the eye shadow. */
  daub1_bg!: Node;
  rightEye!: Node;
  /** The lips while they are being powdered. */
  daub3_tempNode!: Node;

  protected readonly thresholds = [0.9, 0.5, 1, 0.5];

  protected onStepEnd(step: number): void {
    const { daubs, shadowRoot } = this;
    const next = step + 1;
    const isLast = next === daubs.length;
    daubs[step].drawFinish();
    if (step === 0) {
      this.daub3_tempNode.active = false;
      daubs[3].node.active = true;
    }
    shadowRoot.children[step].active = false;
    this.removeTool(step, () => {
      this.makeUpProgress.checkOff(step);
      if (isLast) return;
      this.makeUpProgress.updateProgress(0);
      daubs[next].enabled = true;
    });
    if (isLast) {
      this.gameRight(1);
      this.showStars();
      return;
    }
    daubs[next].node.active = true;
    shadowRoot.children[next].active = true;
    this.xuxianTip();
    this.showTool(next);
    if (step === 1) this.openEyes();
  }

  private openEyes(): void {
    this.daubs[1].node.active = false;
    this.daub1_bg.active = false;
    this.rightEye.active = true;
  }
}
