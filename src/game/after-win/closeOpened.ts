import { Manager, unawaited } from '../../frame';

/** Closes a screen that somebody else has opened. While it is still coming in it can't be closed: then soon. */
export function closeOpened(path: string, opening: Promise<unknown>): Promise<void> {
  const close = () => Manager.UI.close(path);
  return unawaited(opening.then(close, close));
}
