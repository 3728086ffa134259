import { Platform } from '../platform';

/** The number that a remote switch holds. */
export const switchNumber = (key: string): number =>
  Number(Platform.instance.server.getSwitchNumberFiled(key));

/** The numbers that a remote switch lists. */
export function switchNumbers(key: string): number[] {
  const list = Platform.instance.server.getSwitchArrNumberFiled(key);
  return Array.isArray(list) ? list.map(Number) : [];
}
