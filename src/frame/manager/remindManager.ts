import type { Node } from '../../engine';
import { BaseManager } from '../eventSystem';
import { LogUtils } from '../logUtils';
import { ResPath } from '../resPath';
import type { ResManager } from './resManager';

/** What the event "reg-remind" asks for: a red dot on a node while the check gives more than 0. */
export interface Reminder {
  parent: Node;
  checkFunc: () => number;
  /** The dot, once it is there. */
  remindNode?: Node;
}

/** The dot's place, from the upper right corner of its parent. */
const INSET = { x: 13, y: 11 };

/** Keeps red dots up to date. */
export class RemindManager extends BaseManager {
  readonly remindList = new Map<string, Reminder>();

  constructor(private readonly res: ResManager) {
    super();
    this.on('reg-remind', this.registerRemind);
    this.checkRemindRun();
  }

  async registerRemind(reminder?: Reminder): Promise<void> {
    const parent = reminder?.parent;
    if (!parent) return;
    if (this.remindList.has(parent.uuid)) {
      LogUtils.error(`红点提示已被注册uuid: ${parent.uuid}`);
      return;
    }
    this.remindList.set(parent.uuid, reminder);
    const dot = await this.res.getPrefab(ResPath.Remind).catch(() => null);
    if (!dot || !parent.isValid) return;
    dot.active = false;
    dot.position = { x: parent.width / 2 - INSET.x, y: parent.height / 2 - INSET.y };
    reminder.remindNode = parent.add(dot);
    this.updateRemindByUUID(parent.uuid);
  }

  checkRemindRun(): void {
    this.schedule(() => this.updateRemind(), 1);
  }

  updateRemind(): void {
    for (const key of [...this.remindList.keys()]) this.updateRemindByUUID(key);
  }

  /** A reminder whose node has died or whose check fails is forgotten; its dot stays as it was. */
  updateRemindByUUID(key: string): void {
    const reminder = this.remindList.get(key);
    if (!reminder) return;
    try {
      if (!reminder.parent.isValid) this.remindList.delete(key);
      else if (reminder.remindNode) reminder.remindNode.active = reminder.checkFunc() > 0;
    } catch {
      this.remindList.delete(key);
    }
  }
}
