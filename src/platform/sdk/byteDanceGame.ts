/*
 * Describes to the compiler which calls can be made on the ByteDance host's global object, and
 * hands that object out. Members marked optional have to be tested before a call; the others are
 * taken as present.
 */
import { host } from '../../engine';
import type { Paper } from '../../frame/screenshot';
import type { MiniGame, Recorder } from './miniGame';

/** A canvas that can write its picture to a file. */
export interface FileCanvas extends Paper {
  toTempFilePath(options: object): void;
}

/** The ByteDance host's interface. */
export interface ByteDanceGame extends MiniGame {
  showLoading(options: object): void;
  hideLoading(options: object): void;
  getGameRecorderManager?(): Recorder;
  reportAnalytics?(event: string, values: object): void;
  getLaunchOptionsSync(): { query?: Record<string, string> };
  request(options: object): void;
  setClipboardData(options: object): void;
  createCanvas(): FileCanvas;
  getFileSystemManager(): { saveFile(options: object): void };
  openAwemeUserProfile?(): void;
  authenticateRealName?(options: object): void;
  createMoreGamesButton?(options: object): { show(): void };
  showMoreGamesModal?(options: object): void;
}

/**
 * Reads the global anew at each call and keeps no copy; no run-time check stands behind the type.
 */
export const byteDanceGame = (): ByteDanceGame => host.globals.tt;
