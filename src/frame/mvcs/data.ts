import { host } from '../../engine';
import { BigNum } from '../bigNum';
import { EventSystem } from '../eventSystem';
import { LocalStore } from '../localStore';
import { LogUtils } from '../logUtils';

type Fields = Record<string, unknown>;

/** The values of a record. */
export class VO extends EventSystem {
  /** The fields that are stored. */
  saveField(): string[] {
    return [];
  }
}

/**
 * A record with its values. One millisecond after construction it takes over what was stored under its `NAME`,
 * also what `saveField` no longer lists: that is gone with the next save.
 *
 *     class UISettingData extends Data<UISettingVO> {
 *       NAME = 'UISettingData';
 *       _vo = new UISettingVO();
 *     }
 */
export class Data<V extends VO = VO> extends EventSystem {
  /** All records by name, in the order in which they were loaded. */
  static readonly allData = new Map<string, Data>();
  /** Once set, nothing is saved any more. */
  static isClearData = false;

  NAME = '';
  _vo: V | null = null;

  constructor() {
    super();
    host.setTimeout(() => this.load(), 1);
  }

  get vo(): V {
    return this._vo!;
  }

  static saveAllData(): void {
    if (Data.isClearData) return;
    EventSystem.emit('save-data');
    for (const record of Data.allData.values()) record.saveData();
  }

  static clearAllData(): void {
    for (const name of Data.allData.keys()) LocalStore.removeItem(name);
    Data.isClearData = true;
  }

  /** Runs once, when the stored values are in place. */
  init(): void {}

  /** Writes the fields that `saveField` lists, before it returns. */
  async saveData(): Promise<void> {
    const names = this._vo?.saveField() ?? [];
    if (Data.isClearData || names.length === 0) return;
    const values = this._vo as unknown as Fields;
    LocalStore.setItem(
      this.NAME,
      JSON.stringify(Object.fromEntries(names.map((name) => [name, values[name]]))),
    );
  }

  saveAllData(): void {
    Data.saveAllData();
  }

  private load(): void {
    Data.allData.set(this.NAME, this);
    const text = LocalStore.getItem(this.NAME);
    const stored = text ? read(this.NAME, text) : {};
    if (this._vo) Object.assign(this._vo, stored);
    this.init();
  }
}

/** The stored values; nothing of a text that can't be read, which the next save replaces. */
function read(name: string, text: string): Fields {
  try {
    const stored: unknown = JSON.parse(text);
    return isPlain(stored) ? revived(stored) : {};
  } catch {
    LogUtils.error('存档无法读取: ', name);
    return {};
  }
}

const isPlain = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Turns stored big numbers back into live ones; lists are taken as they are. */
function revived(stored: Fields): Fields {
  for (const [key, value] of Object.entries(stored)) {
    if (!isPlain(value)) continue;
    const isBigNum = Object.hasOwn(value, '_num') && Object.hasOwn(value, '_unit');
    stored[key] = isBigNum ? new BigNum(value._num as number, value._unit as number) : revived(value);
  }
  return stored;
}
