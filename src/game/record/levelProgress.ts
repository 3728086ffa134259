import { Cfg, type LevelMapRow, type TConfig } from '../../config';
import { events, host } from '../../engine';
import { Platform } from '../../platform';
import { switchNumber } from '../switches';
import { PlayerRecord } from './playerRecord';

/** The main series. */
export const FIRST_MODE = 1001;

/** Knows which levels each mode plays, how far the player has come, and which modes are open. */
export class LevelProgress extends PlayerRecord {
  /** Level numbers of the present mode by the level whose win opens them. */
  cfgLevelMapBySpecialUnlock: Record<string, number[]> = {};

  // ---- Modes -------------------------------------------------------------------------------------------

  getGameMode(): number {
    return this._vo.gameMode;
  }
  setGameMode(mode: number): void {
    this._vo.gameMode = mode;
  }
  getFirstMode(): number {
    return FIRST_MODE;
  }
  isFirstGameMode(): boolean {
    return this._vo.gameMode === FIRST_MODE;
  }
  isFristGameMode(): boolean {
    return this.isFirstGameMode();
  }
  /** The mode's number in the names of analytics. */
  getCurModeInstID(): number {
    return this.getGameModeInstID(this._vo.gameMode);
  }
  getGameModeInstID(mode: number): number {
    return mode;
  }

  // ---- Level maps --------------------------------------------------------------------------------------

  getLevelMapIndex(): number {
    return this._vo.mapIndex;
  }
  setLevelMapIndex(index: number): void {
    this._vo.mapIndex = index;
  }
  getMapName(): string {
    return this._vo.mapName;
  }
  setMapName(name: string): void {
    this._vo.mapName = name;
  }

  /** Chooses the table that a mode plays, and remembers it as the last one. */
  getMapNameByGameMode(mode: number): string {
    let name = `LevelMap${mode}`;
    if (mode === FIRST_MODE) {
      const platform = Platform.instance;
      if (this._vo.mapIndex === -1) this._vo.mapIndex = platform.getLevelMapRandIndex() || 0;
      if (isUnderReview()) {
        this._vo.mapIndex = switchNumber('LevelMap');
        name = 'LevelMap999';
      }
    }
    this._vo.mapName = name;
    return name;
  }
  getRandomMapName(): string {
    return this.getMapNameByGameMode(this._vo.gameMode);
  }
  getLevelMapCfg(): TConfig<LevelMapRow> {
    return this.getLevelMapCfgByGameMode(this._vo.gameMode);
  }
  getLevelMapCfgByGameMode(mode: number): TConfig<LevelMapRow> {
    return Cfg.findLevelMap(this.getMapNameByGameMode(mode).replace('LevelMap', '')) ?? Cfg.LevelMap1001;
  }

  getMaxLevel(): number {
    return this.getMaxLevelByGameMode(this._vo.gameMode);
  }
  getMaxLevelByGameMode(mode: number): number {
    return this._vo.maxLevels[mode] || this.updateMaxLevelByGameMode(mode);
  }
  updateMaxLevel(): number {
    return this.updateMaxLevelByGameMode(this._vo.gameMode);
  }
  /** Counts the mode's levels anew. */
  updateMaxLevelByGameMode(mode: number): number {
    return (this._vo.maxLevels[mode] = this.getLevelMapCfgByGameMode(mode).count);
  }
  /** The tables may have changed: every mode is counted anew, and what is announced has to be open still. */
  updateMapCount(): void {
    this._vo.maxLevels = {};
    this.updateMaxLevel();
    if (this._vo.newGameMode) {
      this._vo.newGameMode = 0;
      this.updateCurUnlockGameModeIndex();
    }
    events.emit('mapcount-update');
  }

  // ---- Levels ------------------------------------------------------------------------------------------

  getTopLevelByGameMode(mode: number): number {
    return this._vo.topLevels[mode] ?? 0;
  }
  setTopLevelByGameMode(mode: number, level: number): void {
    this._vo.topLevels[mode] = level;
  }
  getTopLevel(): number {
    return Math.min(this.getTopLevelByGameMode(this._vo.gameMode), this.getMaxLevel());
  }
  setTopLevel(level: number): void {
    this.setTopLevelByGameMode(this._vo.gameMode, level);
  }
  getCurLevel(): number {
    return Math.min(this._vo.curLevel, this.getMaxLevel());
  }
  setCurLevel(level: number): void {
    host.log('log', '设置当前挑战关卡===', level);
    this._vo.curLevel = level;
  }
  getIsLevelMax(): boolean {
    const [level, count] = [this.getCurLevel(), this.getMaxLevel()];
    host.log('log', level, count);
    return level === count;
  }
  /** 1 once the level was won beyond a mode's top level. */
  getGameLevelClear(level: number): number {
    return this._vo.passLevel[level] ?? 0;
  }
  setGameLevelClear(level: number, value: number): void {
    this._vo.passLevel[level] = value;
  }

  /** Takes a win at the present level: the top level rises when it was the next one. True at the mode's end. */
  checkTopLevel(): boolean {
    const wasAtEnd = this._vo.levelIsMax;
    this._vo.levelIsMax = this.getTopLevel() === this.getMaxLevel();
    // The table may have become shorter since the level was begun: the win counts all the same.
    const { gameMode, curLevel: level } = this._vo;
    const top = this.getTopLevelByGameMode(gameMode);
    if (level - 1 === top) {
      this.setTopLevel(top + 1);
      events.emit('next-topLevel');
    }
    const isLast = this.getIsLevelMax();
    if (isLast) events.emit('game-max');
    if (this._vo.levelIsMax && !wasAtEnd) events.emit('gamelog', 'Level_marker_All', this.getLoginDay());
    this.updateCurUnlockGameModeIndex();
    events.emit('game-nextLevel', level, level);
    this.saveData();
    return isLast;
  }

  // ---- Opening of modes --------------------------------------------------------------------------------

  getGameModeIsUnlock(mode: number): boolean {
    if (this._vo.gameModeUnlockByVideo[mode]) return true;
    const row = Cfg.GameMode.filter({ GameModeID: mode })[0];
    return row !== undefined && this.getTopLevelByGameMode(FIRST_MODE) >= row.UnlockLevel;
  }
  getGameModeUnlockByVideo(mode: number): number {
    return this._vo.gameModeUnlockByVideo[mode] ?? 0;
  }
  setGameModeUnlockByVideo(mode: number, value = 1): void {
    this._vo.gameModeUnlockByVideo[mode] = value;
    this.saveData();
  }
  /** The mode's opening was announced and dismissed. */
  getIsNotFirstEnterGameNode(mode: number): boolean {
    return this._vo.isEnterGameModeNotFirst[mode] ?? false;
  }
  setIsNotFirstEnterGameNode(mode: number, isDismissed = true): void {
    this._vo.isEnterGameModeNotFirst[mode] = isDismissed;
  }
  getNewGameMode(): number {
    return this._vo.newGameMode;
  }
  setNewGameMode(mode: number): void {
    this._vo.newGameMode = mode;
  }
  updateTotalPassLevel(): void {
    this.updateCurUnlockGameModeIndex();
  }
  /** Picks the mode whose opening is to be announced: the last theme that is open and was not dismissed. */
  updateCurUnlockGameModeIndex(): void {
    const top = this.getTopLevelByGameMode(FIRST_MODE);
    for (const { GameModeID, UnlockLevel } of Cfg.GameMode.filter({ NewYearMode: '0' })) {
      const isOpen = UnlockLevel > 0 && UnlockLevel <= top;
      if (isOpen && !this.getIsNotFirstEnterGameNode(GameModeID)) this._vo.newGameMode = GameModeID;
    }
  }
  /** How many levels of the main series are left until the next theme opens; 0 when none is left. */
  getNextGameModeUnlockLevel(): number {
    const top = this.getTopLevelByGameMode(FIRST_MODE);
    const next = Cfg.GameMode.filter({ NewYearMode: '0' }).find((row) => row.UnlockLevel > top);
    return next ? next.UnlockLevel - top : 0;
  }

  // ---- Challenge levels --------------------------------------------------------------------------------

  initLevelMapBySpecialUnlock(): void {
    host.log('log', '处理关卡表数据特殊关卡解锁条件', this._vo.gameMode);
    this.cfgLevelMapBySpecialUnlock = {};
    for (const { id, SpecialUnlock } of this.getLevelMapCfg().getAll().values()) {
      if (SpecialUnlock) (this.cfgLevelMapBySpecialUnlock[SpecialUnlock] ??= []).push(id);
    }
  }
  getUnlockSpecialLevel_Mode(): Record<string, number[]> {
    return this._vo.unlockSpecialLevelArr_Mode;
  }
  addKeyToSpecialLevel_Mode(mode: number): void {
    this._vo.unlockSpecialLevelArr_Mode[mode] = [];
    this.saveData();
  }
  addUnlockSpecialLevel_Mode(mode: number, level: number): void {
    if (!this._vo.unlockSpecialLevelArr_Mode[mode]) this.addKeyToSpecialLevel_Mode(mode);
    const levels = this._vo.unlockSpecialLevelArr_Mode[mode];
    if (levels.includes(level)) return;
    levels.push(level);
    this.saveData();
  }
  /** Opens the challenge levels that wait for a win. On the other hosts only videos open them. */
  unlockSpecialLevels(level: number): void {
    const { getIsByteDance, getIsKs, getIsOppo, getIsQQ } = Platform.instance;
    if (![getIsByteDance, getIsKs, getIsOppo, getIsQQ].some((isHere) => isHere())) return;
    this.initLevelMapBySpecialUnlock();
    const opened = this.cfgLevelMapBySpecialUnlock[level] ?? [];
    for (const each of opened) this.addUnlockSpecialLevel_Mode(this._vo.gameMode, each);
  }
  /** Opens a challenge level of the present mode for good, and goes to it. */
  openChallengeLevel(level: number): void {
    this.addUnlockSpecialLevel_Mode(this._vo.gameMode, level);
    this.setCurLevel(level);
  }
}

/** Some hosts play a short series while their store looks at the game. */
function isUnderReview(): boolean {
  const platform = Platform.instance;
  const canBe = platform.getIsByteDance() || platform.getIsKs() || platform.getIsOppo();
  return canBe && switchNumber('isAuditing') !== 0;
}
