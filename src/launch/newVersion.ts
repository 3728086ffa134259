import { isLevelWon } from '../component/outcome';
import { events } from '../engine';
import { Manager, ResPath } from '../frame';
import { GameData } from '../game';

/** The level to which a player comes back. It stays with the page in its history while that is loaded anew. */
interface Place {
  mode: number;
  level: number;
}

/**
 * With a new version on the server none of this page's files is there any more. Once somebody waits for one in vain, the
 * page takes the new version, and goes on where it was.
 */
export function takeNewVersions(): void {
  events.on('got-lost', async () => {
    if (!(await isOutdated())) return;
    history.replaceState(presentPlace(), '');
    location.reload();
  });
}

/** Whether the server answers with a page of the game that starts other scripts than this one. */
async function isOutdated(): Promise<boolean> {
  const page = await fetch('', { cache: 'no-store' }).then(
    (answer) => (answer.ok ? answer.text() : ''),
    () => '',
  );
  const scripts = [...document.querySelectorAll('script[src]')];
  return (
    page.includes('id="greeting"') && scripts.some((script) => !page.includes(script.getAttribute('src')!))
  );
}

function presentPlace(): Place | null {
  const player = GameData.instance;
  if (!Manager.UI.isOpen(ResPath.LevelGame)) return null;
  const next = player.getCurLevel() + Number(isLevelWon());
  return { mode: player.getGameMode(), level: Math.min(next, player.getMaxLevel()) };
}

/** The level to which the page has to go back, if there is one. */
export const placeBefore = (): Place | null => globalThis.history?.state ?? null;

/** The player is there again. */
export const forgetPlace = (): void => globalThis.history?.replaceState(null, '');
