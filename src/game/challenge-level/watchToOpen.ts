import type { Component } from '../../engine';
import { GameData } from '../record';
import { chargeLevel } from '../stamina';
import { afterVideo } from '../video';

/**
 * Opens a challenge level for good when a video was watched. Who has left its gate meanwhile stays where he is, and
 * pays no point for it.
 */
export function watchToOpen(gate: Component, level: number, onOpened: () => void): void {
  const player = GameData.instance;
  const mode = player.getGameMode();
  afterVideo(() => {
    if (!gate.isValid) {
      player.addUnlockSpecialLevel_Mode(mode, level);
      return;
    }
    player.openChallengeLevel(level);
    chargeLevel();
    onOpened();
  });
}
