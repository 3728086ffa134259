import { Rubbing } from '../../component/rubbing';
import { component, type Figure, type Node } from '../../engine';

/** Seconds from the end of the stone to the hammer in the air. */
const LIFTED_AFTER = 0.5;

/** A hammer sticks in a stone. Nobody can pull it out, but the stone is soft: it can be rubbed away. */
@component('kvorm_qev_level-97')
export class Level_97 extends Rubbing {
  painNode!: Node;
  liftNode!: Node;
  stoneNode!: Node;
  /** Those who always knew he could. */
  praiseDragonBones!: Figure;

  protected readonly enough = 0.7;
  protected override readonly markAfter = 0.6;

  protected onEnough(): void {
    this.stoneNode.active = false;
    this.daubCom.drawFinish();
    this.scheduleOnce(() => this.lift(), LIFTED_AFTER);
  }

  private lift(): void {
    this.painNode.active = false;
    this.liftNode.active = true;
    this.praiseDragonBones.node.active = true;
    this.gameRight();
  }
}
