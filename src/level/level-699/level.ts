import { remark } from '../../component/remark';
import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node, type Picture, type Sprite, type Touch } from '../../engine';

/** So much of the switch has to go. */
const ENOUGH = 0.8;

/** A fan blows her hair into her face. Its wind can't be rubbed away; its switch can. */
@component('kvorm_qev_level-699')
export class Level_699 extends OneStroke {
  airCom!: Tessivo3_Daub;
  switchCom!: Tessivo3_Daub;
  /** Her scarf: it only flies along. */
  dressCom!: Tessivo3_Daub;
  personInGress!: Node;
  person!: Node;
  /** What she says when the wind is back. */
  complaint!: Node;
  /** The fan, and how it stands still. */
  airOn!: Node;
  airOff!: Node;
  air!: Sprite;
  sfs1: Picture[] = [];

  /** Seconds between two pictures of the wind. */
  tweenTime = 0.1;

  protected get layers() {
    return { 1: this.airCom, 3: this.switchCom };
  }

  override onLoad(): void {
    super.onLoad();
    let step = 0;
    const blow = () => {
      this.air.frame = this.sfs1[step++ % this.sfs1.length];
    };
    blow();
    this.schedule(blow, this.tweenTime);
  }

  override reset(): void {
    super.reset();
    this.dressCom.init(this.radius);
    this.personInGress.active = true;
    this.person.active = false;
    this.airOff.active = false;
  }

  override check(touch: Touch): void {
    const wasWindGone = this.curDaubPercent1 > ENOUGH / 2;
    super.check(touch);
    if (wasWindGone) remark(this.complaint);
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 > ENOUGH && this.curDaubPercent1 < 0.3;
  }

  protected show(): void {
    for (const { node } of [this.switchCom, this.dressCom, this.airCom]) node.active = false;
    this.personInGress.active = false;
    this.person.active = true;
    this.airOn.active = false;
    this.airOff.active = true;
    this.finish();
  }
}
