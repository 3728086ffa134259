import { type Figure, host, type Picture, type ResourceKind } from '../engine';
import { EventSystem } from './eventSystem';
import { Manager } from './manager/manager';
import { ResPath } from './resPath';
import { unawaited } from './unawaited';

/** What lies in a figure's folder. */
export type FigureData = Partial<Pick<Figure, 'clips' | 'skins'>>;

/** Small helpers of screens and levels. */
export const GameUtils = {
  /** Shows a short text that rises and fades. */
  showText(text: string, y?: number): void {
    EventSystem.emit(ResPath.UIFloatText, { text, y });
  },

  /** A whole number from min to max; the two ends come half as often as the others. */
  randomNum(min: number, max: number, share = 0): number {
    return min + Math.round((share || host.random()) * (max - min));
  },

  /** The result of one of some [result, weight] pairs, by their weights; nothing when all weigh 0. */
  randomByWeight2(entries: readonly (readonly [result: number, weight: number])[]): number | undefined {
    let left = host.random() * entries.reduce((sum, [, weight]) => sum + weight, 0);
    return entries.find(([, weight]) => (left -= weight) < 0)?.[0];
  },

  /** Puts "0" in front until the text is long enough; what is long enough stays as it is. */
  padding: <T extends string | number>(value: T, width: number): T | string =>
    String(value).length < width ? String(value).padStart(width, '0') : value,

  /** The nearest whole number as text, with "0" in front up to a width: 7 becomes "007", -1 "0-1". */
  getNumFromat: (value: number, width: number): string =>
    String(Math.sign(value) * Math.round(Math.abs(value)) + 0).padStart(width, '0'),

  getZeroNum: (value: number, width: number): string => String(value).padStart(width, '0'),

  /** The value held between two bounds, given in any order. */
  range: (value: number, a: number, b: number): number =>
    Math.min(Math.max(value, Math.min(a, b)), Math.max(a, b)),

  mlog: (base: number, x: number): number => Math.log(x) / Math.log(base),

  /** Calls back with what lies at a path; not at all when nothing does. */
  loadRes<T>(path: string, kind: ResourceKind, callback: (loaded: T) => void): void {
    unawaited(Manager.Assets.loadAssetsAsync<T>(path, kind).then(callback));
  },

  /** The picture at a path. */
  loadSprite: (path: string): Promise<Picture> => Manager.Assets.loadSprite(path),

  /** Gives a figure the clips of a folder and plays one; -1 plays it as often as it says itself. */
  playDargonByDirPath(folder: string, display: Figure, animation = 'newAnimation', times = 1): void {
    display.node.opacity = 0;
    const play = (data: FigureData) => {
      if (!display.isValid) return;
      Object.assign(display, data);
      display.play(animation, times);
      display.node.opacity = 255;
    };
    unawaited(Manager.Assets.loadAssetsAsync<FigureData>(folder, 'figure').then(play));
  },
};

/** The few of them that puzzles use. */
export const game_utils = {
  getNumFromat: GameUtils.getNumFromat,
  range: GameUtils.range,
  playDargonByDirPath: GameUtils.playDargonByDirPath,
};
