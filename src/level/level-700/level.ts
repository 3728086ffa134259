import { colourQuestion } from '../../component/level';
import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';
import { colours } from '../../look';

/** Where is the cat? In bright light one doesn't see her eyes. */
@component('kvorm_qev_level-700')
export class Level_700 extends OneStroke {
  switchCom!: Tessivo3_Daub;
  /** The light: rubbing at it does nothing. */
  yellowCom!: Tessivo3_Daub;
  /** She only opens her eyes in the dark. */
  cat!: Node;

  protected get layers() {
    return { 1: this.switchCom };
  }

  override reset(): void {
    super.reset();
    this.yellowCom.init(this.radius);
  }

  protected isEnough(): boolean {
    return this.curDaubPercent1 >= 0.6;
  }

  protected show(): void {
    for (const { node } of [this.switchCom, this.yellowCom]) node.active = false;
    this.cat.active = true;
    colourQuestion(this.node, colours.paper);
    this.finish();
  }
}
