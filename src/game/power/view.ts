import { LevelEvent } from '../../component/outcome';
import {
  Button,
  by,
  call,
  component,
  delay,
  forever,
  type Node,
  screen,
  show,
  stopAll,
  type Timer,
  touch,
  tween,
} from '../../engine';
import { type ClickEntry, ResPath, TimeUtils, View } from '../../frame';
import { Platform } from '../../platform';
import { LevelGameCtrl } from '../level-game/ctrl';
import { TOY_MODE } from '../modes';
import { GameData } from '../record';
import { switchNumber } from '../switches';
import { clicks, Press, write } from '../widget';
import { catchUp, regainRules } from './regain';

/** With so few points or fewer, the second set of buttons offers more. */
const FEW_POINTS = 3;

type Part =
  | 'Bot'
  | 'btnAdd'
  | 'Currency'
  | 'lblVideoNum'
  | 'plus'
  | 'powerBtn'
  | 'powerLabel'
  | 'restartBtn'
  | 'returnBtn'
  | 'skipBtn0'
  | 'skipBtn1'
  | 'state2'
  | 'timeLabel'
  | 'tipBtn0'
  | 'tipBtn1'
  | 'Top2';

/**
 * The bar over a level on hosts with stamina: it shows the points and brings them back over time,
 * carries a second set of buttons where the makers want it, and notices a player who is stuck.
 */
@component('PowerView')
export class PowerView extends View<Part> {
  maxPower = 10;
  /** Seconds for a point that comes back. */
  recoveryTime = 120;
  /** The points that a video gives. */
  adReceiveVal = 5;
  /** A countdown runs. */
  running = false;

  /** Seconds in a level after which touches count, and how many of them make a stuck player. */
  timeLimit = 20;
  operateAmountLimit = 5;
  currentOperateAmount = 0;
  currentTime = 0;

  private countDown: Timer | null = null;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnAdd: this.onAddPower,
      powerBtn: this.getPowerHandle,
      tipBtn0: this.getTipsHandle,
      tipBtn1: this.getTipsHandle,
      skipBtn0: this.skipHandle,
      skipBtn1: this.skipHandle,
      returnBtn: this.returnHandle,
      restartBtn: this.restartHandle,
    });
  }

  override onLoadComplete(): void {
    this.on('power-change', this.refresh);
    this.on('onshow', this.onShow);
    this.on('game-init', this.initState2BottomBtn);
    for (const event of ['levelVideoTipClose2', 'levelVideoTipResetTimer', LevelEvent.Won] as const) {
      this.on(event, this.resetStuck);
    }
    this.placeForHost();
    const count = () => this.countTouch();
    touch.watch(this, { lift: count });
  }

  /** Again whenever the runner opens: the switches may have come meanwhile. */
  override onOpen(): void {
    this.init();
  }

  private placeForHost(): void {
    const platform = Platform.instance;
    const isTall = screen.frameWidth / screen.frameHeight < 0.5;
    if (!platform.getHasVideos()) this.showPointsAlone();
    if (!platform.getIsKs() && !platform.getIsOppo()) return;
    // On a short screen that place is taken by the buttons of the level, and the bar is full.
    this.dict.Currency.put({ ...(isTall ? { x: -219.958, y: 509.053 } : { x: 52 }), scale: 0.88 });
    if (isTall) this.dict.btnAdd.put({ y: -8, height: 62 });
  }

  /** Where nothing gives more of them, there is no way there. */
  private showPointsAlone(): void {
    const { btnAdd, plus } = this.dict;
    plus.active = false;
    btnAdd.get(Button).destroy();
    btnAdd.get(Press).destroy();
  }

  init(): void {
    Object.assign(this, regainRules());
    this.adReceiveVal = switchNumber('staminaPerAds');
    this.timeLimit = switchNumber('Tipjumptime');
    const { isBare } = LevelGameCtrl.data;
    this.dict.state2.active = isBare;
    if (isBare) this.initState2();
    this.refresh();
  }

  // ---- Stamina -----------------------------------------------------------------------------------------

  refresh(): void {
    const power = GameData.instance.getPower();
    write(this, 'powerLabel', power);
    write(this, 'lblVideoNum', `+${this.adReceiveVal}`);
    if (power >= this.maxPower) this.stopCountDown();
    this.refreshPowerStatus();
  }

  /** Brings back the points of the time that has passed, and counts down to the next one. */
  refreshPowerStatus(): void {
    if (this.running) return;
    const left = catchUp(this);
    write(this, 'powerLabel', GameData.instance.getPower());
    if (left > 0) this.runPowerCountDown(left);
    else this.stopCountDown();
  }

  runPowerCountDown(seconds: number): void {
    this.countDown?.stop();
    this.running = true;
    this.dict.timeLabel.active = true;
    let left = seconds;
    const showTime = () => write(this, 'timeLabel', TimeUtils.instance.secondFormat1(left, 2));
    showTime();
    this.countDown = this.schedule(() => {
      left--;
      showTime();
      if (left > 0) return;
      this.running = false;
      this.refreshPowerStatus();
    }, 1);
  }

  private stopCountDown(): void {
    this.countDown?.stop();
    this.running = false;
    this.dict.timeLabel.active = false;
  }

  private onShow(): void {
    this.stopCountDown();
    this.refresh();
  }

  // ---- The second set of buttons -----------------------------------------------------------------------

  private initState2(): void {
    const { Top2, Currency, returnBtn, restartBtn } = this.dict;
    const isToys = GameData.instance.getGameMode() === TOY_MODE;
    // Only ByteDance hides the level's own way back and its restart, and leaves their place.
    const isFree = Platform.instance.getIsByteDance();
    Top2.active = true;
    returnBtn.active = isFree;
    restartBtn.active = !isToys && isFree;
    // The toys' shelf stands below: then the way back is in the bar above.
    if (isToys) Top2.put({ x: 167, y: screen.height - 711, scale: 0.8 });
    this.initState2BottomBtn();
    if (!isFree) return;
    this.node.y = -25;
    Currency.position = { x: -335.406, y: 610.405 };
  }

  /** Offers stamina, then the answer, then the way past, the longer a level takes. */
  initState2BottomBtn(): void {
    if (!LevelGameCtrl.data.isBare) return;
    const player = GameData.instance;
    const { offersHelp } = LevelGameCtrl.data;
    const { powerBtn, tipBtn0, tipBtn1, skipBtn0, skipBtn1 } = this.dict;
    for (const button of [powerBtn, tipBtn1, skipBtn1]) {
      stopAll(button);
      button.put({ angle: 0, active: false });
    }
    for (const button of [tipBtn0, skipBtn0]) button.active = offersHelp;
    if (!offersHelp) return;
    const showUnsolved = (button: Node) =>
      call(() => {
        button.active = !player.getCurrentIsSuc();
      });
    const hasVideos = Platform.instance.getHasVideos();
    if (hasVideos && player.getPower() <= FEW_POINTS) tween(powerBtn, delay(2), show());
    const rock = [6, -12, 12, -12, 6].map((angle) => by(0.08, { angle }));
    tween(tipBtn1, delay(6), showUnsolved(tipBtn1), forever(delay(3), ...rock));
    tween(skipBtn1, delay(12), showUnsolved(skipBtn1));
  }

  // ---- A player who is stuck ---------------------------------------------------------------------------

  override update(dt: number): void {
    const { Bot, skipBtn0, skipBtn1 } = this.dict;
    const { videoButton, offersHelp, offersSkip } = LevelGameCtrl.data;
    // What a video gives stands on a button of the level, and goes with it.
    Bot.active = videoButton?.activeInHierarchy ?? false;
    // A hint may have taken the coins for it.
    if (!offersSkip) skipBtn0.active = skipBtn1.active = false;
    this.currentTime += dt;
    if (this.currentTime < this.timeLimit || this.currentOperateAmount < this.operateAmountLimit) return;
    if (LevelGameCtrl.data.getTipNumber() >= 1) return;
    this.currentOperateAmount = 0;
    if (offersHelp && Platform.instance.getHasVideos()) this.emit(ResPath.UILevelVideoTip);
  }

  private countTouch(): void {
    if (this.currentTime >= this.timeLimit) this.currentOperateAmount++;
  }
  private resetStuck(): void {
    this.currentTime = 0;
    this.currentOperateAmount = 0;
  }

  // ---- Buttons -----------------------------------------------------------------------------------------

  onAddPower(): void {
    if (switchNumber('FakeBug') === 0) GameData.instance.setHasPowerBug(true);
    this.emit(ResPath.UIPowerNoEnough, 2);
  }
  getPowerHandle(): void {
    this.emit('video-key');
  }
  getTipsHandle(): void {
    this.emit('onBtnTipsClick');
  }
  skipHandle(): void {
    this.emit('onBtnNextClick');
    GameData.instance.setCurrentIsSuc(true);
  }
  returnHandle(): void {
    this.emit('onBtnBackClick');
  }
  restartHandle(): void {
    this.emit('onBtnRestartClick');
  }
}
