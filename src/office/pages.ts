import { type eLayer, eUITranstorm, Manager, unawaited } from '../frame';

/** The screens of the office that were opened last, by their paths. */
const openings = new Map<string, Promise<unknown>>();

/** Opens a screen of the office. */
export function openPage(path: string, layer: eLayer, effect = eUITranstorm.None, showMask = false): void {
  openings.set(path, Manager.UI.open(path, layer, effect, showMask));
}

/** Closes a screen of the office; one that is still coming in, as soon as it stands. */
export function closePage(path: string, destroy = true): Promise<void> {
  const close = () => Manager.UI.close(path, destroy);
  return unawaited((openings.get(path) ?? Promise.resolve()).then(close, close));
}
