import { CircledLevel } from '../../component/detective';
import { Button, component, type Node } from '../../engine';

/** Three in the water. The one who shouts can stand; the quiet one has a leak. */
@component('kvorm_qev_level-81')
export class Level_81 extends CircledLevel {
  protected readonly needed = 2;

  protected override onFound(evidence: Node): void {
    super.onFound(evidence);
    const button = evidence.getComponent(Button);
    if (button) button.interactable = false;
  }

  protected isRight(option: Node): boolean {
    return option.name === '0';
  }

  protected override onWrong(option: Node): void {
    if (this.errorNode) this.errorNode.worldPosition = option.worldPosition;
    super.onWrong(option);
  }
}
