import { component, type Node } from '../../engine';
import { DaubRules } from './rules';

/** The level whose sleeper wakes up: its scene changes, and is looked at a little longer. */
const SLEEPER = -477;

/** One layer hides everything worth seeing. Fingers rub it away. */
@component('kvorm_qev_level-409')
export class Uncover extends DaubRules {
  gameNode: Node | null = null;
  levelID = -409;

  protected readonly thresholds = [0.65];

  protected override onFull(): void {
    const wakes = this.levelID === SLEEPER;
    for (const name of wakes ? ['s1', 's2'] : []) {
      const scene = this.gameNode?.child(name);
      if (scene) scene.active = name === 's2';
    }
    this.gameBase.gameRight(wakes ? 1.5 : 1);
  }
}
