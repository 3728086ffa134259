import { isLevelWon, LevelEvent } from '../../component/outcome';
import { type LevelMapRow, riseOf, withPlace } from '../../config';
import {
  audio,
  clickLock,
  component,
  engine,
  host,
  instantiate,
  loadWanted,
  type Node,
  type Picture,
  type Prefab,
  resources,
  type Sound,
  stillness,
  type Timer,
  touch,
} from '../../engine';
import {
  type ClickEntry,
  GameUtils,
  Manager,
  ResPath,
  Screenshot,
  SoundItemData,
  unawaited,
} from '../../frame';
import { Platform } from '../../platform';
import { Effect } from '../constDefine';
import { formatted } from '../format';
import { RATING_ID, TOY_MODE } from '../modes';
import { GameData } from '../record';
import { SoundPath } from '../soundDefine';
import { chargeLevel } from '../stamina';
import { switchNumber, switchNumbers } from '../switches';
import { hintPath } from '../tips/hintPath';
import { clicks, write } from '../widget';
import { LevelGameAids, padded } from './aids';
import { LevelGameCtrl } from './ctrl';
import words from './words';

/** Seconds after which a level's own pictures are drawn. */
const THINKING = 3;
/** What may open over a level. */
const PANELS = [ResPath.UISkipView, ResPath.UIAddKey, ResPath.UISetting];
/** What is offered for a level, or asked about it. */
const OFFERS = [
  ResPath.UISkipView,
  ResPath.UITipsView,
  ResPath.UIBeforeVideoTip,
  ResPath.UILevelVideoTip,
  ResPath.UIGiveUpCurrentLevel,
];
/** What may follow a win, and leads on. */
const RESULTS = [
  ResPath.UIGetFans,
  ResPath.UIPigResult,
  ResPath.UIPigReward,
  ResPath.UIResultView,
  ResPath.UIGameModeUnlockTips,
];
/** Up here, above every question, a toast lies neither on a right mark nor on what the result says. */
const ABOVE = 607;
/** The music of the levels, among those that the game scene plays. */
const LEVEL_MUSIC = 2;

/** Plays the levels of a mode, one after the other: loads them, hears how they end, and hands over to the results. */
@component('LevelGameView')
export class LevelGameView extends LevelGameAids {
  /** The music of the levels. */
  bgm: Sound | null = null;

  levelDirPath = 'kvorm_qev/prefab/level/';
  /** The player has begun the same level anew. */
  isRestart = false;
  /** The last picture of the level, and the level that it shows. */
  screenShotPicture: Picture | null = null;
  levelInst2: Node | null = null;

  /** The number of the latest load: what an earlier one brings comes too late. */
  private loads = 0;
  /** A new level is on its way, and nobody has heard of it yet. */
  private isAwaited = true;
  /** What the level on the screen has planned here. */
  private planned: Timer[] = [];

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnBack: this.onBtnBackClick,
      btnHome: this.onBtnHomeClick,
      btnRestart: this.onBtnRestartClick,
      btnVideo: this.onBtnAddClick,
      btnTips: this.onBtnTipsClick,
      btnNext: this.onBtnSkipClick,
      btnSetting: this.onBtnSettingClick,
    });
  }

  override registerEventListener(): void {
    this.on('onVideoTips', this.onVideoTipsSuccess);
    this.on('jumpToLevel', this.onJump);
    this.on('player-thinks', this.fetchNext);
  }

  override onLoadComplete(): void {
    LevelGameCtrl.data.videoButton = this.dict.btnVideo;
    // Between two levels, too, nothing behind hears a finger.
    this.node.on('start', () => {}, this);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.dropOffers();
    engine.reset();
  }

  /** A level waits while a page that covers it is read; what it still does after a win goes on. */
  override update(dt: number): void {
    super.update(dt);
    stillness.place = this.isGame && Manager.UI.isCovered ? this.dict.levelNode : null;
  }

  /** Runs again when the open runner is opened for another level. */
  override onOpen(): void {
    this.checkPlatform();
    this.isRestart = false;
    this.begin(!LevelGameCtrl.data.isPaid);
    this.initLevelGameEvent();
    this.initButtonAnimCountDown();
    this.updateView();
    this.playMusic();
  }

  initLevelGameEvent(): void {
    this.hear({
      [LevelEvent.Won]: this.onLevelWon,
      [LevelEvent.Solved]: this.onLevelSolved,
      [LevelEvent.Finished]: this.gameResult,
      [LevelEvent.Restart]: this.onGameRestart,
      [LevelEvent.Lost]: this.beckonToRestart,
      'stop-music': this.onStopMusic,
      game_initLevel: this.onInitLevel,
      'game-pingfen': this.onRating,
      nodeShot: this.restartNodeShot,
      'game-next': this.onGameNextCallBack,
      'game-skip': this.onGameSkipSuccess,
      'game-max': this.onGameMax,
      'video-key': this.onBtnAddClick,
      'key-change': this.onKeyChange,
      onBtnTipsClick: this.onBtnTipsClick,
      onBtnNextClick: this.onBtnSkipClick,
      onBtnBackClick: this.onBtnBackClick,
      onBtnRestartClick: this.onBtnRestartClick,
      onBtnBackClick2: this.onBtnBackClick2,
      [ResPath.UILevelSelectView]: this.destroyLevel,
      'show-levelID': this.onShowLevelID,
      showFullAd: this.checkAd,
      'not-loaded': this.onNotLoaded,
    });
  }

  // ---- Starting a level --------------------------------------------------------------------------------

  /** Starts a level: the present one, unless a number is given. */
  initLevel(isRestart = false, level = GameData.instance.getCurLevel()): void {
    this.isRestart = isRestart;
    this.begin(!isRestart, level);
  }

  /** A new level is counted, and has its price. What was entered before goes on, after a restart or a reload. */
  private begin(isNew: boolean, level = GameData.instance.getCurLevel()): void {
    GameData.instance.setCurrentIsSuc(false);
    write(this, 'lblLevel', formatted(words.level.zh, level));
    const { data } = LevelGameCtrl;
    // A new version may have it no longer: then what stands in its place is paid.
    const isThere = data.row && resources.has('prefab', this.pathOf(data.row.levelID));
    const row = !isNew && isThere ? data.row : data.getMapCfg().get(level);
    if (!row) {
      // Behind the last level: the solved one stays, and nothing is charged.
      if (level > 0) this.onGameMax();
      return;
    }
    data.begin(row, isNew ? !Platform.instance.getHasPowerSystem() : data.isPaid);
    this.loadLevel(level, row);
    if (isNew) this.countNewLevel();
    this.isGame = true;
    this.dict.eventBreak.active = false;
    if (isNew) {
      this.checkSpecialAndPowerPanel();
      this.emit('levelVideoTipResetTimer');
    }
    if (GameData.bgmID !== LEVEL_MUSIC) {
      audio.stopAll();
      this.playMusic();
    }
  }

  loadLevel(level: number, { levelID }: LevelMapRow): void {
    const isRating = this.isRatingDue(level);
    this.level = level;
    GameData.instance.setCurLevel(level);
    write(this, 'lblLevelID', levelID);
    if (isRating) this.emit('gamelog', 'Evaluate_appear', padded(level));
    this.loadLevelByInstID(isRating ? RATING_ID : levelID);
    // The level before, which may have hidden the bars, has given them back.
    this.dict.Bot.active = LevelGameCtrl.data.offersHelp && !LevelGameCtrl.data.isBare;
  }

  private isRatingDue(level: number): boolean {
    const player = GameData.instance;
    const isAsked = !player.getIsMark() && !player.getIsMarkByList(level);
    return isAsked && player.isFirstGameMode() && switchNumbers('evaluatelv').includes(level);
  }

  /** A toy is chosen by its id, and the level number stays that of the first one. */
  private onJump(levelID: string): void {
    const { data } = LevelGameCtrl;
    if (data.row) data.row = { ...data.row, levelID };
    this.loadLevelByInstID(levelID);
    if (!this.isRestart) this.countNewLevel();
  }

  private pathOf(levelID?: string): string {
    return `${this.levelDirPath}kvorm_qev_level${levelID}`;
  }

  /** Loads what an id names; the level number stays. */
  loadLevelByInstID(levelID: string): void {
    this.destroyLevel(this.isRestart);
    this.runTransformState();
    LevelGameCtrl.data.shownID = levelID;
    const load = ++this.loads;
    const isWanted = () => load === this.loads && this.isValid;
    const show = (level: Prefab) => {
      if (isWanted()) this.showLevel(instantiate(level), levelID);
    };
    const tellLoss = () => {
      if (!isWanted()) return;
      this.toast(words.notLoaded.zh);
      this.beckonToRestart();
    };
    loadWanted<Prefab>('prefab', this.pathOf(levelID), isWanted, tellLoss).then(
      (level) => this.scheduleOnce(() => show(level)),
      () => {},
    );
  }

  private countNewLevel(): void {
    const player = GameData.instance;
    const { shownID } = LevelGameCtrl.data;
    this.isAwaited = true;
    if (shownID === '-1000') this.emit('gamelog', 'level_in-1000');
    else {
      this.emit('gamelog', this.nameFor('level_in_'));
      this.emit('gamelog', `Quest_in_${padded(shownID)}`);
    }
    player.addResultTimes(1);
    this.checkAd();
  }

  private showLevel(level: Node, levelID: string): void {
    const { levelNode, eventBreak } = this.dict;
    levelNode.y = riseOf(levelID);
    eventBreak.active = false;
    this.resetCountDown();
    levelNode.add(level);
    LevelGameCtrl.data.shownLevel = level;
    this.planFor(level);
    this.updateView();
    if (this.isAwaited) {
      touch.changePage();
      this.emit('game-init', this.level);
    }
    this.isAwaited = false;
  }

  /** Ends the level on the screen, and whatever was still to come onto it: what was asked for, unless it begins anew. */
  destroyLevel(beginsAnew = false): void {
    this.loads++;
    for (const plan of this.planned) plan.stop();
    this.planned = [];
    if (!beginsAnew) this.dropOffers();
    this.dict.levelNode.destroyAllChildren();
    engine.reset();
  }

  /** What happens beside the level while it is on the screen. */
  private planFor(level: Node): void {
    const platform = Platform.instance;
    platform.record(false);
    this.planned = [
      this.scheduleOnce(() => platform.record(true), 1),
      this.scheduleOnce(() => this.overRecord(), 15),
      this.initAnimation(),
      this.scheduleOnce(() => this.emit('player-thinks'), THINKING),
    ];
    if (platform.getIsByteDance()) this.planned.push(this.scheduleOnce(() => this.takePicture(level), 0.5));
  }

  /** The next level and the panels for this one travel while the player thinks. */
  private fetchNext(): void {
    for (const panel of PANELS) unawaited(resources.load('prefab', panel));
    const hint = hintPath(LevelGameCtrl.data.shownID);
    unawaited(resources.load('prefab', ResPath.UITipsView).then(() => resources.load('prefab', hint)));
    const next = LevelGameCtrl.data.getMapCfg().get(this.level + 1);
    const path = this.pathOf(next?.levelID);
    // Whatever goes wrong here is told when it is asked for.
    if (next && resources.has('prefab', path)) unawaited(resources.load('prefab', path));
  }

  /** ByteDance's result shows the level as it was. */
  private takePicture(level: Node): void {
    this.levelInst2 = level;
    Screenshot.nodeShot(level).then(
      (picture) => {
        this.screenShotPicture = picture;
        host.globals.screenShotPicture = picture;
      },
      () => {},
    );
  }

  restartNodeShot(): void {
    if (this.levelInst2?.isValid) this.takePicture(this.levelInst2);
  }

  overRecord(): void {
    Platform.instance.record(false);
  }

  private playMusic(): void {
    audio.playMusic(this.bgm);
    GameData.bgmID = LEVEL_MUSIC;
  }

  // ---- What a new level costs --------------------------------------------------------------------------

  /** Takes a point of stamina for a new level, or opens the panel that does. */
  checkSpecialAndPowerPanel(): void {
    if (!Platform.instance.getHasPowerSystem()) return;
    if (this.isLockedChallenge()) {
      this.emit(ResPath.UIChallengeLevel, this.level);
      return;
    }
    if (this.judgePower()) chargeLevel();
  }

  private isLockedChallenge(): boolean {
    if (switchNumber('challengeLevels') === 1 || LevelGameCtrl.data.row?.isSpecial !== 1) return false;
    const player = GameData.instance;
    const mode = player.getGameMode();
    if (!player.getUnlockSpecialLevel_Mode()[mode]) player.addKeyToSpecialLevel_Mode(mode);
    return !player.getUnlockSpecialLevel_Mode()[mode].includes(this.level);
  }

  /** Whether there is stamina enough to take a point; otherwise the stamina panel opens and takes it. */
  judgePower(): boolean {
    const power = GameData.instance.getPower();
    if (power <= 0) this.emit(ResPath.UIPowerNoEnough, 0);
    else if (power < switchNumber('staminaAdsTrigger') && Platform.instance.getHasVideos())
      this.emit(ResPath.UIPowerNoEnough, 1);
    else return true;
    return false;
  }

  // ---- The end of a level ------------------------------------------------------------------------------

  private onLevelWon(): void {
    this.dropOffers();
    this.keepWin();
  }

  /** What is still on its way comes too late for this level. */
  private dropOffers(): void {
    for (const offer of OFFERS) Manager.UI.forget(offer);
  }

  private onLevelSolved(): void {
    GameData.instance.setCurrentIsSuc(true);
    Platform.instance.vibrate(false);
    this.dict.eventBreak.active = true;
    touch.cancelHeld(this.dict.levelNode);
  }

  /**
   * Puts a win into the record as soon as the answer is found, with what it opens: whoever leaves then, or closes the
   * game, has it.
   */
  private keepWin(): void {
    const player = GameData.instance;
    const { level } = this;
    player.unlockSpecialLevels(level);
    if (level <= player.getTopLevelByGameMode(player.getGameMode())) return;
    if (!player.getGameLevelClear(level)) {
      this.emit('gameLevel-log', level);
      player.setGameLevelClear(level, 1);
    }
    player.setCurLevel(level);
    player.checkTopLevel();
  }

  /** Takes a win, once for each start of a level, and shows its result. */
  gameResult(): void {
    if (!this.isGame) return;
    this.isGame = false;
    const player = GameData.instance;
    const { level } = this;
    this.keepWin();
    this.emit('gamelog', this.nameFor('level_win_'));
    const { row } = LevelGameCtrl.data;
    if (row) this.emit('gamelog', `Quest_win_${padded(row.levelID)}`);
    if (level === 30 || level === 50)
      this.emit('gamelog', `Level_marker_${padded(level)}`, player.getLoginDay());
    this.emit('game-result', level);
    this.emit(ResPath.UIEffect, Effect.winEffectID);
    this.showUIResult();
  }

  showUIResult(): void {
    this.dict.eventBreak.active = true;
    const player = GameData.instance;
    const platform = Platform.instance;
    const fan = player.getRoleRewardByLevel(this.level);
    if (fan && !player.isHasRole(fan.id) && player.isFirstGameMode()) {
      player.addEnterEggTimes();
      this.emit(ResPath.UIGetFans, this.level);
    } else if (platform.getIsQQ() || platform.getIsOppo()) this.emit(ResPath.UIPigResult, this.level);
    else this.emit(ResPath.UIResultView, this.level);
  }

  /** Without its result page a win leads on by itself. */
  private onNotLoaded(path: string): void {
    if (this.isGame || !RESULTS.some((result) => result === path)) return;
    this.onGameNextCallBack();
  }

  /** A bought or watched skip counts as a win. */
  override onGameSkipSuccess(): void {
    if (!this.isGame) return;
    this.emit('gamelog', this.nameFor('level_skip_'));
    GameData.instance.setCurrentIsSuc(true);
    LevelGameCtrl.data.isSkipped = true;
    this.destroyLevel();
    this.gameResult();
  }

  onGameRestart(): void {
    this.initLevel(true, this.level);
  }

  /** Goes on only from a level that is over: a second call for the same end would leave one out. */
  onGameNextCallBack(): void {
    if (this.isGame && !GameData.instance.getCurrentIsSuc()) return;
    if (import.meta.env.VITE_OFFICE && bringsItem(this.level)) this.goOnByMap();
    else this.initLevel(false, this.level + 1);
  }

  /** The map hands out what the win has brought, and shows the way to the idle office. */
  private goOnByMap(): void {
    GameData.instance.setCurLevel(this.level + 1);
    this.emit(ResPath.UIHome, this.level, this.level + 1);
  }

  onGameMax(): void {
    GameUtils.showText(formatted(words.allDone.zh), ABOVE);
  }

  // ---- Buttons and events ------------------------------------------------------------------------------

  /** What covers the level leads on, and so does a result on its way: a late tap doesn't, nor a second thumb's. */
  private get isCovered(): boolean {
    return Manager.UI.isCovered || RESULTS.some((result) => Manager.UI.isOpen(result));
  }

  @clickLock(2)
  onBtnRestartClick(): void {
    if (this.isCovered) return;
    audio.playEffect(this.buttonSound);
    this.onGameRestart();
  }

  onBtnBackClick(): void {
    if (this.isCovered) return;
    const platform = Platform.instance;
    // The question offers the answer, too.
    const isAsked = LevelGameCtrl.data.offersHelp && (platform.getIsOppo() || platform.getIsQQ());
    if (isAsked && !isLevelWon()) {
      audio.playEffect(this.buttonSound);
      this.emit(ResPath.UIGiveUpCurrentLevel);
    } else this.onBtnBackClick2();
  }
  onBtnBackClick2(): void {
    // Toys have their shelf on this screen: there is no list of levels to go back to.
    if (GameData.instance.getGameMode() === TOY_MODE) {
      this.onBtnHomeClick();
      return;
    }
    audio.playEffect(this.buttonSound);
    this.onClose();
    this.emit(ResPath.UILevelSelectView);
  }

  onBtnHomeClick(): void {
    audio.playEffect(this.buttonSound);
    engine.loadScene(ResPath.StartScene);
  }

  onBtnSettingClick(): void {
    if (isLevelWon() || this.isCovered) return;
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
    this.emit(ResPath.UISetting);
  }

  private onInitLevel(): void {
    this.initLevel();
  }
  private onKeyChange(): void {
    this.updateView();
  }
  private onStopMusic(): void {
    audio.stopAll();
    GameData.bgmID = 0;
  }
  private onRating(stars: number): void {
    this.emit('gamelog', `Level_evaluate_${padded(this.level)}`, stars);
  }
  private onShowLevelID(): void {
    this.dict.lblLevelID.active = true;
  }
}

/** Whether the newest win brings something for the idle office. */
function bringsItem(level: number): boolean {
  const player = GameData.instance;
  const row = player.getLevelMapCfg().get(level);
  if (!row || !player.isFirstGameMode() || level !== player.getTopLevel()) return false;
  return withPlace(row).reward.length > 0;
}
