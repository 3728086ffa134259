import { Cfg } from '../config';
import { audio, component, engine, events, type Sound } from '../engine';
import {
  GameUtils,
  Global,
  LogUtils,
  Manager,
  ModuleManager,
  ResPath,
  Scene,
  startDebug,
  TimeUtils,
  unawaited,
} from '../frame';
import { GameData } from '../game';
import { switchNumber } from '../game/switches';
import { fetchTables, Language } from '../language';
import { Platform } from '../platform';
import { controllers } from './controllers';
import { GameLog } from './gameLog';
import words from './words';

/** A record with more stamina than this, got by a known fault, is put back to it. */
const LEGAL_POWER = 10;

/** These fill the game scene by turns: without them the player would stand before an empty page. */
const PAGES: string[] = [ResPath.LevelGame, ResPath.UILevelSelectView, ResPath.UIHome];
/** Nobody has tapped for these, and the game goes on without them. */
const UNASKED: string[] = [ResPath.UIFloatText, ResPath.UIEffect, ResPath.UIGetFans, ResPath.UIPigResult];

/** Seconds that a toast stands. */
const READING = 2;

/** So many seconds count as passed when the switches arrive. */
const FIRST_PAUSE = 180;

/** Builds the game's systems in their order and goes on to the start scene. Its node lives for the whole run. */
@component('GameLaunch')
export class GameLaunch extends Scene {
  static instance: GameLaunch;

  goldSound: Sound | null = null;
  clickSound: Sound | null = null;

  override onLoad(): void {
    super.onLoad();
    GameLaunch.instance = this;
    startDebug(false, true);
    engine.keep(this.node);
    // Before the record listens to the same event: it counts the levels of the tables then in force.
    this.on('bms-switch', this.updateGameMode);
    this.initGameSystem();
    this.judgePowerIsLegal();
    this.launchComplete();
    this.on('gold-sound', () => audio.playEffect(this.goldSound));
    this.on('click-sound', () => audio.playEffect(this.clickSound));
    this.on('not-loaded', this.tellLoss);
    events.once('not-saved', this.tellUnsaved, this);
    // No screen waits for these, and a development server would send hundreds of files for them.
    if (import.meta.env.PROD) this.on('player-thinks', () => unawaited(fetchTables()));
  }

  /** A screen or a scene that was asked for can't be fetched: without a word its button would seem dead. */
  private async tellLoss(path: string): Promise<void> {
    if (UNASKED.includes(path)) return;
    if (PAGES.includes(path)) await engine.loadScene(ResPath.StartScene);
    GameUtils.showText(words.notLoaded.zh);
  }

  /** Once is enough, and first the player reads what was earned. */
  private tellUnsaved(): void {
    this.scheduleOnce(() => GameUtils.showText(words.notSaved.zh), READING);
  }

  initGameSystem(): void {
    new GameLog().init();
    new GameData().init();
    new Global();
    ModuleManager.controllers = controllers;
    new Manager();
    void TimeUtils.instance;
    Platform.instance.registerOnShowEvent(() => this.onShow(), this);
    Platform.instance.registerOnHideEvent(() => this.onHide(), this);
  }

  /** Runs at the start and whenever the game comes back to the front. */
  private onShow(): void {
    Platform.instance.server.getServerTime().then(
      (time) => {
        TimeUtils.instance.isGetServerTimeDt = true;
        TimeUtils.instance.updateServerTimeDt(time);
        events.emit('player-login');
      },
      () => {},
    );
    events.emit('onshow');
    Language.instance.init();
  }

  private onHide(): void {
    TimeUtils.instance.isGetServerTimeDt = false;
    events.emit('onhide');
    events.emit('player-offline');
  }

  judgePowerIsLegal(): void {
    LogUtils.log('判断体力是否合法');
    const record = GameData.instance;
    if (!record.getIsEmitPowerBug()) return;
    LogUtils.log('体力不合法');
    record.setIsEmitPowerBug(false);
    if (record.getPower() > LEGAL_POWER) record.setPower(LEGAL_POWER);
  }

  launchComplete(): void {
    const enter = (line: string) => {
      LogUtils.log(line);
      engine.loadScene(ResPath.StartScene);
    };
    if (Platform.instance.getIsKs()) {
      Platform.instance.readyGo();
      enter('开始加载分包');
    } else this.scheduleOnce(() => enter('跳转'));
  }

  /** What the remote switches change, once they have arrived. */
  updateGameMode(): void {
    const { server } = Platform.instance;
    if (switchNumber('LevelMap') === 1) {
      Cfg.LevelMap1001.initByMap(Cfg.LevelMap1001_1.getAll());
    }
    if (switchNumber('GameModeControl') === 2) {
      LogUtils.log('替换为模式二表');
      Cfg.GameMode.initByMap(Cfg.GameMode_2.getAll());
    }
    Platform.instance.saveNativeAdPosId(server.getSwitchStringFiled('nativeAd_id'));
    this.computerCD();
  }

  /** Lets an interstitial come only when enough seconds have passed since the last one. */
  computerCD(): void {
    const threshold = switchNumber('AdFullVideo180');
    LogUtils.log('AdFullVideo180', threshold);
    let passed = FIRST_PAUSE;
    const decide = () => {
      Platform.instance.isCanShowInsert = passed >= threshold;
      LogUtils.log('checkCanShowInsert', Platform.instance.isCanShowInsert);
    };
    this.schedule(() => {
      passed++;
      decide();
    }, 1);
    this.on('showInsert-success', () => {
      passed = 0;
      decide();
    });
  }
}
