import { events } from '../engine';
import { Manager, ResPath } from '../frame';
import { Platform } from '../platform';
import { LevelGameCtrl } from './level-game/ctrl';
import { GameData } from './record';

/** Takes the point that a level costs. */
export function chargeLevel(): void {
  const player = GameData.instance;
  player.setPower(Math.max(player.getPower() - 1, 0));
  LevelGameCtrl.data.isPaid = true;
  events.emit('power-change');
}

/** Gives points: those of a video or a gift, or what has come back. */
export function givePower(points: number): void {
  GameData.instance.addPower(points);
  events.emit('power-change');
}

/** The panel of `offerMore` can come, and isn't there yet. */
export function hasMoreToOffer(): boolean {
  const { getHasPowerSystem, getHasVideos } = Platform.instance;
  return (
    getHasVideos() && !Manager.UI.isOpen(getHasPowerSystem() ? ResPath.UIPowerNoEnough : ResPath.UIAddKey)
  );
}

/** Opens the panel whose videos give what the player pays with on this host: stamina or coins. */
export function offerMore(): void {
  if (Platform.instance.getHasPowerSystem()) events.emit(ResPath.UIPowerNoEnough, 2);
  else events.emit(ResPath.UIAddKey);
}
