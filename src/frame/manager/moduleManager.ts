import { BaseManager } from '../eventSystem';
import type { Ctrl } from '../mvcs/ctrl';

/** Constructs the controllers of all screens: from then on each screen opens by its event. */
export class ModuleManager extends BaseManager {
  /** The launch tells which there are, in the order in which they come up. */
  static controllers: readonly (new () => Ctrl)[] = [];

  moduleTable: Ctrl[];

  constructor() {
    super();
    this.moduleTable = this.initModule();
  }

  initModule(): Ctrl[] {
    return ModuleManager.controllers.map((Controller) => new Controller());
  }

  override onDestroy(): void {
    for (const controller of this.moduleTable) controller.offTarget(controller);
    this.moduleTable = [];
  }
}
