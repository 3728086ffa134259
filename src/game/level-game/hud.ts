import {
  delay,
  forever,
  hide,
  Label,
  type Node,
  screen,
  stopAll,
  type Timer,
  to,
  touch,
  tween,
} from '../../engine';
import { Manager, ResPath, View } from '../../frame';
import { Platform } from '../../platform';
import { TOY_MODE } from '../modes';
import { SKIP_PRICE } from '../prices';
import { GameData } from '../record';
import { asksBeforeVideos, hidesLevelBars, switchNumber } from '../switches';
import { LevelGameCtrl } from './ctrl';

/** Buttons that stand close together are smaller, with their icons and the rings under them. */
const SMALL = { disc: { width: 65, height: 72 }, icon: { width: 39, height: 39 }, ring: 74 };
/** A smaller ring, whose own point lies beside its middle. */
const ring = (aside: number, below: number) => ({
  width: SMALL.ring,
  height: SMALL.ring,
  anchorX: 0.5 + aside / SMALL.ring,
  anchorY: 0.5 - below / SMALL.ring,
});

/** The top bar with room for a second row. */
const TALLER_BAR = { topGround: { y: 573 }, topEdge: { y: 464 } };

/** Seconds of play after which the hint button pulses. */
const PULSE_AFTER = 60;
/** Seconds without a touch after which it pulses, too. */
const IDLE_AFTER = 20;
/** Seconds between two wiggles of the video button. */
const WIGGLE_EVERY = 10;

type Part =
  | 'Bot'
  | 'btnBack'
  | 'btnHome'
  | 'btnNext'
  | 'btnRestart'
  | 'btnSetting'
  | 'btnTips'
  | 'btnVideo'
  | 'Currency'
  | 'eventBreak'
  | 'imgBotVideo'
  | 'imgSkipVideoNode'
  | 'imgTipsVideoNode'
  | 'imgVideoBg'
  | 'jc_bg'
  | 'jc_bg_1'
  | 'JieYaShenQi'
  | 'JieYaShenQiBg'
  | 'lblLevel'
  | 'lblLevelID'
  | 'levelNode'
  | 'skipKeyNode'
  | 'tipsFreeNode'
  | 'tipsKeyNode'
  | 'Top'
  | 'topEdge'
  | 'topGround'
  | 'transform'
  | 'videoIcon';

/** The bars round a level: how they stand on each host, what the buttons cost, and how they ask for attention. */
export class LevelGameHud extends View<Part> {
  /** Seconds of play, up to the pulse. */
  tipsTimer = 0;
  /** The pulse of the countdown runs. */
  isButtonAnim = false;
  /** Seconds since the last touch. */
  tipsAnimCount = 0;
  /** The pulse of the idle player runs. */
  isAnimAction = false;

  /** How many fingers had come down until the last step. */
  private arrivals = 0;
  private hasCountDown = false;

  // ---- Layout ------------------------------------------------------------------------------------------

  checkPlatform(): void {
    const platform = Platform.instance;
    const isToys = GameData.instance.getGameMode() === TOY_MODE;
    this.shown({ jc_bg: !isToys, jc_bg_1: !isToys, lblLevel: !isToys, Currency: !isToys });
    this.shown({ JieYaShenQi: isToys, JieYaShenQiBg: isToys });
    LevelGameCtrl.data.isBare = platform.getHasPowerSystem() && hidesLevelBars();
    if (platform.getHasPowerSystem()) {
      this.shown({ Currency: false, btnHome: false, imgVideoBg: false, btnSetting: false });
      this.emit(ResPath.UITTPower);
    }
    const isTall = screen.frameWidth / screen.frameHeight < 0.5;
    if (platform.getIsKs() || platform.getIsOppo()) this.layOutBesideHost(isTall);
    if (platform.getIsByteDance()) this.layOutByteDance(isToys);
  }

  /** These two hosts have buttons of their own in the corner. */
  private layOutBesideHost(isTall: boolean): void {
    for (const button of [this.dict.btnBack, this.dict.btnRestart]) {
      button.put(SMALL.disc);
      button.child('icon')?.put(SMALL.icon);
    }
    const below = isTall ? 4.6 : 0;
    this.place({
      jc_bg: { x: -214.116, ...ring(2.6, below) },
      btnBack: { x: -216.72 },
      btnRestart: { x: -139.768 },
      jc_bg_1: { x: -116.587, ...ring(23.2, below) },
      Currency: { x: -219.958 },
      // On a tall screen the stamina stands in a row below.
      lblLevel: isTall ? { x: 0 } : { x: -42, width: 104 },
    });
    if (isTall) {
      const lower = { y: 567.403 };
      this.place({ jc_bg: lower, jc_bg_1: lower, lblLevel: { y: 567.639 } });
      this.place({ btnBack: { y: 576.022 }, btnRestart: { y: 576.022 } });
      this.place(TALLER_BAR);
    }
    this.dict.lblLevel?.getComponent(Label)?.refresh();
  }

  private layOutByteDance(isToys: boolean): void {
    const skipIcon = this.dict.imgSkipVideoNode?.child(0) ?? null;
    const { videoIcon, imgBotVideo } = this.dict;
    if (LevelGameCtrl.data.isBare) {
      this.shown({ Bot: false, jc_bg: false, jc_bg_1: false, btnBack: false, btnRestart: false });
      if (!isToys) {
        this.place({ lblLevel: { y: 594.433 } });
        this.node.y = -45;
      }
    } else {
      for (const icon of [videoIcon, skipIcon]) {
        if (!icon) continue;
        icon.active = !asksBeforeVideos();
        icon.parent?.child('lblPrice')?.put({ x: icon.active ? 20 : 0 });
      }
    }
    for (const icon of [videoIcon, skipIcon]) Manager.Res.setSprite('vipra3/ui/common/sp_gn2', icon);
    if (asksBeforeVideos()) Manager.Res.setSprite('vipra3/ui/common/gn_bf2', imgBotVideo);
  }

  /** Gives nodes new values by their names; a name that the layout lacks is skipped. */
  private place(nodes: { [name in Part]?: Partial<Node> }): void {
    for (const [name, values] of Object.entries(nodes)) this.dict[name as Part]?.put(values);
  }
  private shown(nodes: { [name in Part]?: boolean }): void {
    for (const [name, active] of Object.entries(nodes)) this.place({ [name]: { active } });
  }

  // ---- What the buttons cost ---------------------------------------------------------------------------

  updateView(): void {
    const coins = GameData.instance.getKey();
    this.shown({ btnVideo: Platform.instance.getHasVideos(), btnNext: LevelGameCtrl.data.offersSkip });
    this.visible({ imgSkipVideoNode: coins < SKIP_PRICE, skipKeyNode: coins >= SKIP_PRICE });
    this.updateTipsVideoIcon();
  }

  updateTipsVideoIcon(): void {
    const { data } = LevelGameCtrl;
    const isPaid = data.getTipNumber() >= 1;
    this.visible({
      imgTipsVideoNode: data.isHintForVideo,
      tipsKeyNode: !isPaid && !data.isHintForVideo,
      tipsFreeNode: isPaid,
    });
  }

  private visible(nodes: { [name in Part]?: boolean }): void {
    for (const [name, isVisible] of Object.entries(nodes))
      this.place({ [name]: { opacity: isVisible ? 255 : 0 } });
  }

  // ---- Calls for attention -----------------------------------------------------------------------------

  /** Counts the seconds of play, once for the runner's whole life. */
  initButtonAnimCountDown(): void {
    if (this.hasCountDown) return;
    this.hasCountDown = true;
    this.schedule(() => {
      if (this.tipsTimer < PULSE_AFTER) this.tipsTimer++;
      else if (!this.isButtonAnim) this.startPulse();
    }, 1);
  }

  private startPulse(): void {
    const { btnTips } = this.dict;
    this.isButtonAnim = true;
    atRest(btnTips);
    const grow = to(0.5, { scale: 1.1 }, 'cubicOut');
    tween(btnTips, grow, forever(to(0.5, { scale: 0.6 }), grow, delay(0.3)));
  }

  /** A level begins: no button calls any more. */
  resetCountDown(): void {
    atRest(this.dict.btnTips);
    atRest(this.dict.btnRestart);
    this.tipsTimer = 0;
    this.isButtonAnim = false;
  }

  /** The attempt can't be won any more: the way out beckons until it is used. */
  protected beckonToRestart(): void {
    const { btnRestart } = this.dict;
    atRest(btnRestart);
    tween(btnRestart, forever(to(0.4, { scale: 1.15 }, 'sineInOut'), to(0.4, { scale: 1 }, 'sineInOut')));
  }

  override update(dt: number): void {
    // Whoever touches anything is not stuck.
    this.tipsAnimCount = touch.arrivals === this.arrivals ? this.tipsAnimCount + dt : 0;
    this.arrivals = touch.arrivals;
    this.showBtnTipsAction(this.tipsAnimCount > IDLE_AFTER);
  }

  showBtnTipsAction(isOn: boolean): void {
    if (isOn === this.isAnimAction) return;
    const { btnTips } = this.dict;
    this.isAnimAction = isOn;
    atRest(btnTips);
    if (isOn) tween(btnTips, forever(...[1.2, 1, 0.8, 1].map((scale) => to(0.3, { scale }))));
  }

  /** While the coins are short, the video button rocks now and then. */
  initAnimation(): Timer {
    return this.schedule(() => {
      const { imgBotVideo } = this.dict;
      if (!imgBotVideo || GameData.instance.getKey() >= SKIP_PRICE) return;
      stopAll(imgBotVideo);
      tween(imgBotVideo, ...[5, 0, -5, 0, 5, 0, -5, 0].map((angle) => to(0.1, { angle })));
    }, WIGGLE_EVERY);
  }

  /** Hides the change of levels behind a cover that fades. */
  runTransformState(): void {
    const cover = this.dict.transform;
    if (!cover) return;
    stopAll(cover);
    cover.active = true;
    cover.opacity = 255;
    tween(cover, to(0.4, { opacity: 0 }), hide());
  }

  // ---- Interstitials -----------------------------------------------------------------------------------

  /** Shows one after the first few new levels, and then after every so many. */
  checkAd(): void {
    const player = GameData.instance;
    const index = player.getLevelMapIndex();
    const since = player.getResultTimes() - switchNumber(`Adnewuser_${index}`);
    const every = switchNumber(`Adperlv_${index}`);
    if (player.isFullAdTest || (since >= 0 && every > 0 && since % every === 0)) showInterstitial();
  }
}

function showInterstitial(): void {
  const platform = Platform.instance;
  const isReviewed = platform.getIsByteDance() || switchNumber('isAuditing') !== 1;
  if (isReviewed && switchNumber('FullscreenADS') !== 1) platform.showFullAd();
}

function atRest(node: Node | undefined): void {
  if (!node) return;
  stopAll(node);
  node.scale = 1;
}
