import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, distance, hide, type Node, to, tween } from '../../engine';
import { tear } from '../../sound';

/** The first of the things that are sheets of the calendar, and the last sheet before the holiday. */
const [FIRST_SHEET, LAST_SHEET] = [2, 3];
/** A sheet that moves less stays on. */
const LOOSE = 30;

/** No coffee helps. The holiday is only two sheets away. */
@component('kvorm_qev_level-487')
export class Level_487 extends LevelRules {
  items: Node[] = [];
  /** He, before and after. */
  roleState: Node[] = [];

  override onLoad(): void {
    const homes = new Homes(this.items);
    for (const [index, item] of this.items.entries())
      makeDraggable(item, this, {
        when: () => this.gameBase.isGame,
        onStart: () => this.gameBase.playClickSound(),
        onDrop: (touch) => {
          const home = homes.of(item);
          if (index >= FIRST_SHEET && distance(item.position, home) >= LOOSE) {
            this.tearOff(item, index);
            return;
          }
          if (index < FIRST_SHEET) this.gameBase.showWrong(touch);
          item.position = home;
        },
      });
  }

  private tearOff(item: Node, index: number): void {
    item.offOwner(this);
    audio.playEffect(tear);
    tween(item, to(0.3, { opacity: 0 }), hide());
    if (index !== LAST_SHEET) return;
    this.gameBase.gameRight(1);
    this.scheduleOnce(() => {
      const [tired, happy] = this.roleState;
      tired.active = false;
      happy.active = true;
    }, 0.5);
  }
}
