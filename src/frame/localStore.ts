import { host } from '../engine';
import { LogUtils } from './logUtils';

/** Texts that outlive the run, under the game's own prefix. */
export const LocalStore = {
  /** A write that the host refuses costs one log line; the game goes on. */
  setItem(name: string, text: string): boolean {
    const isStored = host.storage.set(LocalStore._genKey(name), text);
    if (!isStored) LogUtils.error('存储失败: ', name);
    return isStored;
  },
  /** The text, or nothing. */
  getItem: (name: string): string | null => host.storage.get(LocalStore._genKey(name)) || null,
  readBefore: (name: string): string | null => host.storage.readBefore(LocalStore._genKey(name)),
  removeItem: (name: string): void => host.storage.remove(LocalStore._genKey(name)),
  _genKey: (name: string): string => `ls_vipra3_${name}`,
};
