/*
 * Fetches remote switches, share entries and the IP flag as soon as it is built, and the time when
 * asked. The three first requests run side by side and nobody waits for them, so readers get the
 * built-in switches until an answer is merged into the same table. A failed request leaves the
 * present values as they are.
 */
import { events, host } from '../../engine';
import { unawaited } from '../../frame/unawaited';
import { PlatformConfig } from '../config';
import { settings } from '../settings';
import type { ShareEntry } from './baseServer';
import { Http } from './http';
import { type HostCalls, PromoterServer } from './promoter';
import { defaultSwitches, mergeSwitches, type Switch } from './switches';

interface Answer<T> {
  code: number;
  data?: T;
}

/** The maker's backend: remote switches, shares, the IP flag and the time. It never hears of any progress. */
export class Tamsel extends PromoterServer {
  /**
   * Set once `super` has returned and before the first request goes out. `readonly` holds for the
   * reference: merging changes the table in place.
   */
  readonly switchTable = defaultSwitches();

  constructor(calls: HostCalls) {
    super(calls);
    this.Url = settings.apiAddress;
    // Stands before the check of the address, so a key is checked even where no backend is set.
    // Without a key the cipher is not loaded here.
    if (settings.cipherKey) unawaited(import('./cipher').then(({ checkCipher }) => checkCipher()));
    if (!this.Url) return;
    // The event follows a successful merge; a refused or failed request emits nothing.
    unawaited(this._getSwitchConfig().then(() => events.emit('bms-switch')));
    unawaited(this._getShareConfig());
    unawaited(this._getIsWIP());
  }

  async _getSwitchConfig(): Promise<Record<string, Switch>> {
    const { flag, bmsVer } = PlatformConfig.getAppConfig();
    const answer = await this.read<object>('/common/config/info', { app_name: flag, version: bmsVer });
    host.log('log', '[Tamsel] --> switch', answer);
    // Thrown before merging, so a refusal can't change a single switch.
    if (answer.code !== 0) throw 'err';
    mergeSwitches(this.switchTable, answer.data ?? {});
    return this.switchTable;
  }

  /**
   * Once filled, the list is returned without another request. Malformed entries are dropped, and
   * a list with none left counts as a failure.
   */
  async _getShareConfig(): Promise<ShareEntry[]> {
    if (this.shareList.length > 0) return this.shareList;
    const { flag } = PlatformConfig.getAppConfig();
    const { code, data } = await this.read<{ list: unknown }>('/common/game/share_list', { app_name: flag });
    const list = Array.isArray(data?.list) ? data.list.filter(isShareEntry) : [];
    if (code !== 0 || list.length === 0) throw 'err';
    this.shareList = list;
    return list;
  }

  async _getIsWIP(): Promise<void> {
    const { flag, bmsVer } = PlatformConfig.getAppConfig();
    const { data } = await this.read<{ is_enable: unknown }>('/common/ip/is_enable', {
      app_name: flag,
      version: bmsVer,
    });
    // Takes text or number: '2' gives true and '0' false. A missing flag becomes 'undefined',
    // parses to NaN and gives false.
    this.isWIP = Boolean(Number.parseInt(String(data?.is_enable), 10));
  }

  override getServerTime(): Promise<number> {
    const read = async () => {
      const { code, data } = await this.read<{ time: unknown }>('/common/common/time');
      const time = Number(data?.time);
      // NaN fails `time > 0`, and so does the 0 that `Number(null)` gives.
      if (code !== 0 || !(time > 0 && Number.isFinite(time))) throw undefined;
      return time;
    };
    // Whatever went wrong, the caller gets a rejection without a reason.
    return unawaited(read().catch(() => Promise.reject()));
  }

  protected override switchOr(key: string): Switch {
    // The table has no prototype, so a key such as 'toString' gives undefined unless the backend
    // sent it.
    return this.switchTable[key];
  }

  override getIsOpenByWIPFiled(key: string): boolean {
    const value = this.switchTable[key];
    return value === 'ip' ? this.isWIP : value !== 'no';
  }

  /** A question to the backend. What answers with something else than a record counts as failed. */
  private async read<T>(path: string, parameters?: Record<string, string>): Promise<Answer<T>> {
    if (!this.Url) throw new Error('No backend');
    const answer = await Http.get<Answer<T> | null>(this.Url + path, parameters);
    // `typeof null` is 'object', hence the second check.
    if (typeof answer !== 'object' || answer === null) throw new Error(`No answer to ${path}`);
    return answer;
  }
}

const isShareEntry = (entry: unknown): entry is ShareEntry => {
  // Without the fallback a null entry would throw here and cost the whole list.
  const { title, image } = (entry ?? {}) as Partial<ShareEntry>;
  return typeof title === 'string' && typeof image === 'string';
};
