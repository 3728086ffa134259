import { isLevelWon } from '../component/outcome';
import { engine, events, host } from '../engine';
import { Manager, ResPath, unawaited } from '../frame';
import { GameData } from '../game';
import { LevelGameCtrl } from '../game/level-game/ctrl';
import { Platform } from '../platform';

/** The level to which a player comes back. It stays with the page in its history while that is loaded anew. */
interface Place {
  mode: number;
  /** 0 means that none was chosen yet. */
  level: number;
}

/** Milliseconds until it is asked again whether the page may go. */
const PAUSE = 500;

/**
 * With a new version on the server none of this page's files is there any more. Once somebody waits for one in vain, the
 * page takes the new version, and goes on where it was. What isn't stored would be lost: then the old one goes on.
 */
export function takeNewVersions(): void {
  // The version that the page came anew for runs. Should a file of it get lost once more, that is another matter.
  if (history.state?.cameFor === `${arrival.scriptsOf(document)}`) remember({ cameFor: '' });
  addEventListener('vite:preloadError', ({ payload }) => void unawaited(findAgain(payload)));
  events.on('got-lost', () => void unawaited(takeNewVersion()));
}

async function takeNewVersion(): Promise<void> {
  if (!host.storage.isKept()) return;
  const scripts = await arrival.scriptsOnServer();
  if (`${scripts}` !== `${arrival.scriptsOf(document)}`) await arrival.comeAnewFor(scripts, leave);
  // What came damaged may have been kept as if it were whole.
  else if (isStuck) await arrival.comeAnewFor(filesAsked(), leave, 'reload');
}

/** What has been fetched once more after an import had failed. */
const found = new Set<string>();

/**
 * An import fails though all that it needs can be had: some browsers remember for the life of a page what got lost once,
 * and all of them what came damaged. Only a new page helps.
 */
let isStuck = false;

/** The files that were imported, with those that they need: each has its link in the page. */
const filesAsked = (): string[] =>
  Array.from(
    document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload], link[rel=stylesheet]'),
    ({ href }) => href,
  );

async function findAgain(error: Error): Promise<void> {
  const missing = filesAsked().filter((file) => !found.has(file));
  isStuck = missing.length === 0;
  // A damaged file may have been kept as if it were whole.
  const cache = error instanceof SyntaxError ? 'reload' : 'default';
  await Promise.all(
    missing.map(async (file) => {
      if (await arrival.canBeHad(file, cache)) found.add(file);
    }),
  );
}

/** Waits until the page may go, and gives what it has to remember. */
async function leave(): Promise<{ place: Place | null }> {
  while (Platform.instance.isBusy) await new Promise<void>((resolve) => void host.setTimeout(resolve, PAUSE));
  if (!host.storage.isKept()) throw new Error('What was earned meanwhile would be lost.');
  return { place: presentPlace() };
}

function presentPlace(): Place | null {
  const player = GameData.instance;
  if (engine.nextScene === ResPath.GameScene) return { mode: player.getGameMode(), level: 0 };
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
