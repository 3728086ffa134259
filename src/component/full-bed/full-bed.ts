/*
 * Gives `Full` the animals as the things to pack and, once `onFull` runs, waits 0.9 seconds, puts
 * them to sleep, fades in the night and reports success.
 */
import { component, type Node, type Picture, to, tween } from '../../engine';
import { repaint } from '../self-contained';
import { Full } from '../suitcase';

/** When the bed is full, night falls. */
@component('kvorm_qev_level-442')
export class FullBed extends Full {
  animalRootNode: Node[] = [];
  /** How they look when they sleep. */
  asleep: Picture[] = [];
  starNightBg!: Node;
  starNight!: Node;

  protected get packed(): readonly Node[] {
    return this.animalRootNode;
  }

  protected onFull(): void {
    this.scheduleOnce(() => {
      // `asleep` must have the same order as `animalRootNode`, since they are paired by index.
      for (const [index, animal] of this.animalRootNode.entries()) repaint(animal, this.asleep[index]);
      for (const night of [this.starNightBg, this.starNight]) tween(night, to(0.8, { opacity: 255 }));
      this.succeed({ start: 1.3, solved: 0.2, finished: 1 }, true);
    }, 0.9);
  }
}
