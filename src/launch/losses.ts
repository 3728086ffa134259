import { isLevelWon } from '../component/outcome';
import type { LevelMapRow } from '../config';
import { engine, events, host, textStorage } from '../engine';
import { Manager, ResPath } from '../frame';
import { GameData } from '../game';
import { LevelGameCtrl } from '../game/level-game/ctrl';
import { Platform } from '../platform';

/** Where a player goes on after a reload. */
interface Place {
  mode: number;
  /** 0 means that none was chosen yet. */
  level: number;
  /** What is played there, once it is paid. */
  row: LevelMapRow | null;
}

/** Milliseconds until it is asked again whether the page may go. */
const PAUSE = 500;

/** Outlives a reload, but not the tab. */
const tab = textStorage(() => sessionStorage);
const PLACE = 'vipra3_place';

/**
 * What gets lost is asked for again, and mostly comes. But some browsers hold on to a loss, and all of them to what came
 * damaged or never ends; and with a new version on the server, none of this page's files is there any more. So what gets
 * lost again though it can be had brings a new page, which goes on where this one was. What isn't stored would be gone:
 * then the page stays.
 */
export function seeToLosses(): void {
  const found = new Set<string>();
  const leaveFor = (what: string) => {
    if (found.has(what)) return leave();
    found.add(what);
    return false;
  };
  events.on('got-lost', (what) => {
    if (host.storage.isKept()) void arrival.reload(() => leaveFor(what));
  });
}

/** Waits until the page may go, and tells whether it may. */
async function leave(): Promise<boolean> {
  while (Platform.instance.isBusy) await new Promise<void>((resolve) => void host.setTimeout(resolve, PAUSE));
  if (!host.storage.isKept()) return false;
  // On a slow line the player goes on for a while, until the new page answers.
  addEventListener('pagehide', () => tab.set(PLACE, JSON.stringify(presentPlace())));
  return true;
}

function presentPlace(): Place | null {
  // Whoever is still on the way back knows it.
  const before = placeBefore();
  if (before) return before;
  const player = GameData.instance;
  const mode = player.getGameMode();
  if (engine.nextScene === ResPath.GameScene) return { mode, level: 0, row: null };
  if (!Manager.UI.isOpen(ResPath.LevelGame)) return null;
  const { isSkipped, isPaid, row } = LevelGameCtrl.data;
  if (!isLevelWon() && !isSkipped) return { mode, level: player.getCurLevel(), row: isPaid ? row : null };
  return { mode, level: Math.min(player.getCurLevel() + 1, player.getMaxLevel()), row: null };
}

/** The place to which the page has to go back, if there is one. */
export const placeBefore = (): Place | null => JSON.parse(tab.get(PLACE) ?? 'null');

/** The player is there again. */
export const forgetPlace = (): void => tab.remove(PLACE);
