import { isLevelWon } from '../component/outcome';
import { events, host } from '../engine';
import { Manager, ResPath, unawaited } from '../frame';
import { GameData } from '../game';
import { LevelGameCtrl } from '../game/level-game/ctrl';
import { Platform } from '../platform';

/** The level to which a player comes back. It stays with the page in its history while that is loaded anew. */
interface Place {
  mode: number;
  level: number;
}

// The page brings these: it needs them before any file of the game is there.
declare const scriptsOf: (page: Document) => string[];
declare const scriptsOnServer: () => Promise<string[]>;
declare const comeAnewFor: (
  scripts: string[],
  memory: () => Promise<{ place: Place | null }>,
) => Promise<void>;

/** Milliseconds until it is asked again whether the page may go. */
const PAUSE = 500;

/**
 * With a new version on the server none of this page's files is there any more. Once somebody waits for one in vain, the
 * page takes the new version, and goes on where it was. What isn't stored would be lost: then the old one goes on.
 */
export function takeNewVersions(): void {
  // The version that the page came anew for runs. Should a file of it get lost once more, that is another matter.
  if (history.state?.cameFor === `${scriptsOf(document)}`) remember({ cameFor: '' });
  events.on('got-lost', () => void unawaited(takeNewVersion()));
}

async function takeNewVersion(): Promise<void> {
  const scripts = await scriptsOnServer();
  const isNew = `${scripts}` !== `${scriptsOf(document)}`;
  if (isNew && host.storage.isKept()) await comeAnewFor(scripts, leave);
}

/** Waits until the page may go, and gives what it has to remember. */
async function leave(): Promise<{ place: Place | null }> {
  while (Platform.instance.isBusy) await new Promise<void>((resolve) => void host.setTimeout(resolve, PAUSE));
  if (!host.storage.isKept()) throw new Error('What was earned meanwhile would be lost.');
  return { place: presentPlace() };
}

function presentPlace(): Place | null {
  const player = GameData.instance;
  if (!Manager.UI.isOpen(ResPath.LevelGame)) return null;
  const isPassed = isLevelWon() || LevelGameCtrl.data.isSkipped;
  const next = player.getCurLevel() + Number(isPassed);
  return { mode: player.getGameMode(), level: Math.min(next, player.getMaxLevel()) };
}

/** Changes what stays with the page while it comes anew. */
const remember = (change: { place: null } | { cameFor: '' }): void =>
  globalThis.history?.replaceState({ ...history.state, ...change }, '');

/** The level to which the page has to go back, if there is one. */
export const placeBefore = (): Place | null => globalThis.history?.state?.place ?? null;

/** The player is there again. */
export const forgetPlace = (): void => remember({ place: null });
