import { events } from '../engine';
import { GameData } from './record';

/** Takes the point that a level costs. */
export function chargeLevel(): void {
  const player = GameData.instance;
  player.setPower(Math.max(player.getPower() - 1, 0));
  events.emit('power-change');
}

/** Gives the points of a video or a gift. */
export function givePower(points: number): void {
  GameData.instance.addPower(points);
  events.emit('power-change');
}
