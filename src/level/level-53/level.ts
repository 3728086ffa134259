import { StoneGame } from '../../component/protect-men';
import { component, normalized, scaled, subtract } from '../../engine';
import { physics } from '../../engine/physics';

/** How fast rocks drift at him, in units a second. */
const DRIFT = 130;

/** Rocks drift at an astronaut from all sides. Only a line all round him keeps them off. */
@component('kvorm_qev_level-53')
export class Level_53 extends StoneGame {
  override start(): void {
    super.start();
    physics.gravity = { x: 0, y: 0 };
  }

  override onFirstDrawEnd(): void {
    const aim = this.man.node.worldPosition;
    for (const rock of this.dynamicObjs) {
      rock.linearVelocity = scaled(normalized(subtract(aim, rock.node.worldPosition)), DRIFT);
    }
  }
}
