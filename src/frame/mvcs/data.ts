import { host } from '../../engine';
import { BigNum } from '../bigNum';
import { EventSystem } from '../eventSystem';
import { type Form, formOf, isPlain } from '../forms';
import { joined } from '../joined';
import { LocalStore } from '../localStore';
import { LogUtils } from '../logUtils';

type Fields = Record<string, unknown>;

/** The values of a record. */
export class VO extends EventSystem {
  /** The fields that are stored. */
  saveField(): string[] {
    return [];
  }
  /** What the fields hold whose first value doesn't tell it. */
  forms(): Record<string, Form<unknown>> {
    return {};
  }
  /** The numbers, also within others, of which all changes count that several pages of the game make at once. */
  balances(): string[] {
    return [];
  }
}

/**
 * A record with its values. One millisecond after construction it takes over what was stored under its `NAME`,
 * also what `saveField` no longer lists: that is gone with the next save. Several pages of the game may keep one
 * record: each joins in what the others have stored.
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
  /** The stored text that this page has read or written last. */
  private known: string | null = null;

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

  /** Joins in what other pages of the game have stored. */
  static joinAllData(): void {
    for (const record of Data.allData.values()) record.joinData();
  }

  static clearAllData(): void {
    for (const name of Data.allData.keys()) LocalStore.removeItem(name);
    Data.isClearData = true;
  }

  /** Runs once, when the stored values are in place. */
  init(): void {}
  /** Runs when another page's changes have come in. */
  onJoined(): void {}

  /** Writes the fields that `saveField` lists, before it returns. */
  async saveData(): Promise<void> {
    if (Data.isClearData || !this._vo?.saveField().length) return;
    this.joinData();
    this.write();
  }

  private write(): void {
    this.known = this.text;
    LocalStore.setItem(this.NAME, this.known);
  }

  private joinData(): void {
    const text = LocalStore.getItem(this.NAME);
    const waitsSince = LocalStore.readBefore(this.NAME);
    if (!this._vo || !text || (text === this.known && waitsSince === null)) return;
    const [before, own, other] = [waitsSince ?? this.known, this.text, text].map((each) => this.read(each));
    this.known = text;
    renew(this._vo, joined(before, own, other, this._vo.balances()) as Fields);
    // What waits for room has the other page's changes in it from now on.
    if (waitsSince !== null) this.write();
    this.onJoined();
  }

  private get text(): string {
    const values = this._vo as unknown as Fields;
    return JSON.stringify(Object.fromEntries(this.vo.saveField().map((name) => [name, values[name]])));
  }

  saveAllData(): void {
    Data.saveAllData();
  }

  private load(): void {
    Data.allData.set(this.NAME, this);
    this.known = LocalStore.getItem(this.NAME);
    if (this._vo) Object.assign(this._vo, this.read(this.known));
    this.init();
  }

  /** The stored values of the kinds that the record holds; nothing of a text that can't be read. The next save replaces it. */
  private read(text: string | null): Fields {
    try {
      const stored: unknown = JSON.parse(text || '{}');
      return isPlain(stored) ? this.usable(revived(stored)) : {};
    } catch {
      LogUtils.error('存档无法读取: ', this.NAME);
      return {};
    }
  }

  /** Also what the record has no field for, but nothing under the name of what it inherits. */
  private usable(stored: Fields): Fields {
    const own = this.vo as unknown as Fields;
    const forms = this.vo.forms();
    const taken = Object.entries(stored)
      .filter(([name]) => Object.hasOwn(own, name) || !(name in own))
      .map(([name, value]) => [name, (forms[name] ?? formOf(own[name]))(value)]);
    return Object.fromEntries(taken.filter(([, value]) => value !== undefined));
  }
}

/** Turns stored big numbers back into live ones; lists are taken as they are. */
function revived(stored: Fields): Fields {
  for (const [key, value] of Object.entries(stored)) {
    if (!isPlain(value)) continue;
    const isBigNum = Object.hasOwn(value, '_num') && Object.hasOwn(value, '_unit');
    stored[key] = isBigNum ? new BigNum(value._num as number, value._unit as number) : revived(value);
  }
  return stored;
}

/** Puts new values into a record. Whoever holds a part of it keeps that part, with its new values. */
function renew(live: object, values: Fields): void {
  const fields = live as Fields;
  for (const [name, value] of Object.entries(values)) {
    const own = fields[name];
    if (own instanceof BigNum && value instanceof BigNum) own.become(value);
    else if (isPlain(own) && isPlain(value)) {
      for (const gone of Object.keys(own)) if (!Object.hasOwn(value, gone)) delete own[gone];
      renew(own, value);
    } else fields[name] = value;
  }
}
