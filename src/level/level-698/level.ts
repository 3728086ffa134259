import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';

/** Under the cloth there should be a statue. */
@component('kvorm_qev_level-698')
export class Level_698 extends OneStroke {
  clothCom!: Tessivo3_Daub;
  /** Who is there instead, asleep and awake. */
  person!: Node;
  person2!: Node;

  protected get layers() {
    return { 3: this.clothCom };
  }

  override onLoad(): void {
    super.onLoad();
    this.person.active = true;
    this.person2.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 >= 0.6;
  }

  protected show(): void {
    this.clothCom.node.active = false;
    this.person.active = false;
    this.person2.active = true;
    this.finish();
  }
}
