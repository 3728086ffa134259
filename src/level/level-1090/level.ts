import { isTap } from '../../component/gesture';
import { TakeOffLevel } from '../../component/piece-level';
import { remark } from '../../component/remark';
import { component, type Node } from '../../engine';

/** It rains on one man only, and his hair must not get wet. Luckily it comes off. */
@component('kvorm_qev_level-1090')
export class Level_1090 extends TakeOffLevel {
  /** He and the cloud: moving either away from the other is in vain, and he says why. */
  inseparable: Node[] = [];
  sigh!: Node;

  override onLoad(): void {
    super.onLoad();
    for (const one of this.inseparable)
      one.on('lift', (touch) => !this.isWin && !isTap(touch) && remark(this.sigh), this);
  }
}
