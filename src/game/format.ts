import { host } from '../engine';

/** A text with its "%d" and "%s" filled with values. */
export const formatted = (text: string, ...values: unknown[]): string =>
  values.reduce<string>((filled, value) => filled.replace(/%[ds]/, () => String(value)), text);

/** Whether the player reads Chinese. */
export const isChinese = (): boolean => host.language().startsWith('zh');
