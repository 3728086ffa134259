import { Homes, isTap, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, distance, hide, type Node, type Touch, to, tween } from '../../engine';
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

  private homes!: Homes;

  override onLoad(): void {
    this.homes = new Homes(this.items);
    for (const [index, item] of this.items.entries()) {
      makeDraggable(item, this, {
        when: () => this.gameBase.isGame,
        onStart: () => this.gameBase.playClickSound(),
        onDrop: (touch) => this.release(item, index, touch),
      });
      if (index >= FIRST_SHEET)
        item.on('end', (touch) => this.gameBase.isGame && isTap(touch) && this.tearOff(item, index), this);
    }
  }

  private release(item: Node, index: number, touch: Touch): void {
    const home = this.homes.of(item);
    if (index < FIRST_SHEET) this.gameBase.showWrong(touch);
    if (index < FIRST_SHEET || distance(item.position, home) < LOOSE) {
      item.position = home;
      if (index >= FIRST_SHEET) this.gameBase.shakeNode(item);
      return;
    }
    this.tearOff(item, index);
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
