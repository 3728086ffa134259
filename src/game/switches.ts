import { Platform, type SwitchName } from '../platform';

/** The number that a remote switch holds. */
export const switchNumber = (name: SwitchName): number =>
  Number(Platform.instance.server.getSwitchNumberFiled(name));

/** The numbers that a remote switch lists. */
export function switchNumbers(name: SwitchName): number[] {
  const list = Platform.instance.server.getSwitchArrNumberFiled(name);
  return Array.isArray(list) ? list.map(Number) : [];
}

// 'Adpannel' says how videos are offered: 0 at once, 1 after a panel has asked, 2 without the bars round a level.

/** A panel asks before a video plays. */
export const asksBeforeVideos = (): boolean => switchNumber('Adpannel') === 1;

/** A level has no lower bar: that of the stamina has its buttons. */
export const hidesLevelBars = (): boolean => switchNumber('Adpannel') === 2;

/** Dialogs offer their video in a row beside a button that gives up. */
export const hasVideoRow = (): boolean => asksBeforeVideos() || hidesLevelBars();
