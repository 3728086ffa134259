/*
 * Shows the order being worked on and lets the player speed it up. The state lives in
 * IdleGameData: events redraw texts and pictures when the order, a level or the office changes,
 * while update reads the timers each frame. Taps go to the data first and are then shown by a
 * bounce and a flying sheet. The coffee offer slides in on show-buff, leaves on order-end or after
 * a video, and a finished video adds double time.
 */
import {
  by,
  call,
  clickLock,
  component,
  DESIGN,
  host,
  instantiate,
  type Label,
  type Node,
  NodePool,
  type Point,
  type Prefab,
  parallel,
  randomOf,
  Sprite,
  screen,
  set,
  stopAll,
  to,
  tween,
} from '../../engine';
import {
  BigNum,
  type ClickEntry,
  Manager,
  type ReadonlyBigNum,
  ResPath,
  TimeUtils,
  TypewriterDialogue,
} from '../../frame';
import { afterVideo } from '../../game/video';
import { clicks, write } from '../../game/widget';
import { Platform } from '../../platform';
import type { IdleGameData } from '../model/idleGameData';
import { figure, OfficeView } from '../officeView';
import { GuideButton } from '../tables';
import { IdleGameCtrl } from './ctrl';
import words from './words';

/** Seconds between two things that the adviser says. */
const SAY_EVERY = 10;
/** The share of it that is the adviser's own. */
const OWN_SAYINGS = 0.6;
/** Seconds that the coffee offer stands, and how long a cup doubles the work. */
const OFFER = 30;
const COFFEE = 300;
/** The share of a tall phone's extra height by which the scene stands lower. */
const LOWERED = 0.2;
/** So far to the left the offer waits, outside the screen. */
const ASIDE = 300;

type Part =
  | `s${number}`
  | 'btnAdvice'
  | 'btnGameEvent'
  | 'btnGameEventProg'
  | 'Buff'
  | 'desk'
  | 'imgAdviceProgress'
  | 'ImgBubble'
  | 'ImgDialog'
  | 'lblBuffTime'
  | 'lblInfoText1'
  | 'lblName'
  | 'lblNpcLevel'
  | 'lblProfit'
  | 'NpcIcon'
  | 'order'
  | 'scene';

/** The office: who works on what, how far it has come, and a button to lend a hand. */
@component('IdleGameView')
export class IdleGameView extends OfficeView<Part> {
  /** Where the coffee offer stands. */
  orderPos: Point = { x: 0, y: 0 };
  /**
   * True from the arrival of the offer until it starts to leave, so a tap on the button while it
   * slides out brings nothing.
   */
  isShowEventDialog = false;
  /** A sheet that flies off while somebody writes. */
  sheet: Prefab | null = null;
  /** Shows what an order has brought. */
  lblGain: Label | null = null;

  private get data(): IdleGameData {
    return IdleGameCtrl.data;
  }

  /**
   * Sheets come back here after their flight, so there are no more copies than were once in the
   * air together.
   */
  private readonly sheets = new NodePool();
  /** Whose own words stand in the bubble. */
  private speaker = 0;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnAdvice: this.onBtnAdviceClick, btnGameEvent: this.onBtnGameEventClick });
  }

  override registerEventListener(): void {
    this.on('idlegame-orderchange', this.onOrderChange);
    this.on('idlegame-goldchange', this.onGoldChange);
    this.on('idlegame-joined', this.updateView);
    this.on('adviser-levelup', this.onAdviserLevelUp);
    this.on('office-levelup', this._updateBgScene);
    this.on('idlegame-doubleend', this._updateLblProd);
    this.on('order-end', this.hideOrderDialog);
    // Wrapped so that whatever the event carries does not arrive as kind, since a kind other than
    // 0 shows nothing.
    this.on('show-buff', () => this.showDialog());
    this.emit('reg-guide', { id: GuideButton.advice, node: this.dict.btnAdvice });
  }

  /**
   * The resting place is read before a tween moves the offer. With a design height of 1334 and a
   * screen of 1634, the scene goes to (1334 - 1634) * 0.2 = -60, that is 60 lower.
   */
  override onLoadComplete(): void {
    this.orderPos = this.dict.order.position;
    // A taller phone shows more of the ceiling than of the floor.
    this.dict.scene.y = (DESIGN.height - screen.height) * LOWERED;
  }

  override onOpen(): void {
    // The bar is asked for here, so it comes with the office.
    this.emit(ResPath.UIIdleGameCommon);
    this.updateView();
  }
  override onOpenCallBack(): void {
    this.emit('enter-idle');
  }

  /**
   * Covers the ways out that do not pass through onCloseView. A second call does no harm, as
   * offLine stops when the absence is already noted.
   */
  override onDisable(): void {
    IdleGameCtrl.instance.leave();
  }

  override start(): void {
    this._updateDialog();
    this.schedule(() => this._updateDialog(), SAY_EVERY);
  }

  /**
   * Production and double time run on without an event for each step, so they are read every
   * frame.
   */
  override update(): void {
    this._updateAdviceProgress();
    this._updateLblDoubleTime();
    if (this.data.getOrderCount() !== 0) this._updateOrderTimeProg();
  }

  // ---- What is shown -----------------------------------------------------------------------------------

  updateView(): void {
    this._updateLblProd();
    this._updateAdviceProgress();
    this._updateLblAdviserLevel();
    this._updateLblAdviserName();
    this._updateImgAdviserIcon();
    this._updateLblTitle();
    this._updateBgScene();
  }

  private _updateLblProd(): void {
    write(this, 'lblProfit', figure(this.data.getProductionByID(this.data.getCurOrderID())));
  }
  private _updateAdviceProgress(): void {
    const id = this.data.getCurOrderID();
    // A timer at 3 of 12 seconds gives a quarter of the bar; fill caps the share at 1 in case the
    // timer runs over.
    this.fill('imgAdviceProgress', this.data.getProductionTimer(id) / this.data.getCurrProdTime(id));
  }
  private _updateLblAdviserLevel(): void {
    write(this, 'lblNpcLevel', `LV.${this.data.getAdviserLevelByID(this.data.getCurOrderID())}`);
  }
  private _updateLblAdviserName(): void {
    write(this, 'lblName', this.data.getCurOrderConfig().ProductionName);
  }
  private _updateLblTitle(): void {
    write(this, 'lblInfoText1', this.data.getCurOrderConfig().CaseName);
  }
  private _updateImgAdviserIcon(): void {
    const id = this.data.getCurOrderID();
    // The picture arrives later, and by then the order may have changed or the view be gone. A
    // late one is dropped, and after a failed load the former picture stays.
    Manager.Res.getSprite('vipra3/ui/adviser/', String(id)).then(
      (picture) => {
        if (this.isValid && id === this.data.getCurOrderID()) this.dict.NpcIcon.get(Sprite).frame = picture;
      },
      () => {},
    );
  }
  private _updateBgScene(): void {
    // Every id needs a room node, s1 for id 1 and so on, or the lookup finds nothing to switch.
    for (const id of this.data.officeIds()) this.dict[`s${id}`].active = id === this.data.getCurUseOfficeID();
  }
  private _updateLblDoubleTime(): void {
    const left = this.data.getDoubleTime();
    // At zero the text is left as it was, for the whole badge turns transparent in the next step.
    if (left > 0) write(this, 'lblBuffTime', TimeUtils.instance.secondFormat1(left, 2));
    this.dict.Buff.opacity = left > 0 ? 255 : 0;
  }
  private _updateOrderTimeProg(): void {
    // With 15 left of 30, half of the bar is filled.
    this.fill('btnGameEventProg', this.data.getOrderCount() / OFFER);
  }
  private fill(name: Part, share: number): void {
    this.dict[name].get(Sprite).fillRange = Math.min(1, share);
  }

  /** Something that everybody says, or that only this adviser would. */
  private _updateDialog(): void {
    const { id, Sayings } = this.data.getCurOrderConfig();
    const isOwn = host.random() < OWN_SAYINGS;
    // Zero stands for words that anybody might say; onOrderChange leaves those in the bubble.
    this.speaker = isOwn ? id : 0;
    this.say('ImgDialog', isOwn ? randomOf(Sayings) : this.data.getDialogText());
  }
  /** Nobody repeats what a colleague has just said. */
  @clickLock(4)
  private takeTheWord(): void {
    this._updateDialog();
  }
  private say(bubble: Part, text: string): void {
    this.dict[bubble].get(TypewriterDialogue).setText(text);
  }

  private onOrderChange(id: number): void {
    this.updateView();
    // Words of the former adviser must not stand beside the new one's face, so they give way when
    // the order passes to someone else.
    if (this.speaker && this.speaker !== id) this.takeTheWord();
  }
  private onAdviserLevelUp(): void {
    this._updateLblProd();
    this._updateLblAdviserLevel();
  }

  // ---- Work --------------------------------------------------------------------------------------------

  onBtnAdviceClick(): void {
    this.click();
    this.data.advise();
    // Drawn at once, so that the tap shows without waiting for the next frame.
    this._updateAdviceProgress();
    this.bounce(this.dict.NpcIcon);
    this.throwSheet();
  }

  private bounce(node: Node): void {
    // A bounce still running is stopped, so quick taps start afresh from the squashed shape and do
    // not pull at the same scale.
    stopAll(node);
    tween(node, set({ scaleX: 1.05, scaleY: 0.94 }), to(0.3, { scale: 1 }, 'backOut'));
  }

  /** Another page of the plan is full. */
  private throwSheet(): void {
    const sheet = this.sheets.get() ?? instantiate(this.sheet!);
    this.dict.desk.add(sheet);
    const side = host.random() < 0.5 ? -1 : 1;
    // A sheet from the pool is still where its last flight ended, turned and transparent, so all
    // of that is set back.
    sheet.put({ x: 0, y: 120, scale: 0.7, angle: 0, opacity: 255 });
    // It drifts 90 to 210 to one side and turns the other way. The rise takes half the time, 0.35
    // of 0.7 seconds, and the sheet goes back to the pool when the whole flight is over.
    tween(
      sheet,
      parallel<Node>(
        by(0.7, { x: side * (90 + 120 * host.random()), angle: -side * 140 }, 'cubicOut'),
        by(0.35, { y: 130 }, 'cubicOut'),
        to(0.7, { opacity: 0 }, 'cubicIn'),
      ),
      call(() => this.sheets.put(sheet)),
    );
  }

  /** What an order brings rises from the desk; orders may be paid faster than one can read. */
  private onGoldChange(change: { old: ReadonlyBigNum; new: ReadonlyBigNum }): void {
    // The difference is worked out on a fresh BigNum, because the event's own values also go to
    // other listeners, such as the bar.
    if (change.new.gt(change.old)) this.showGain(new BigNum(change.new).sub(change.old));
  }
  /**
   * The flight takes 0.25 + 0.8 = 1.05 seconds, longer than this lock, so a new gain can cut into
   * the last one. That is why the node is stopped and put back to its start first.
   */
  @clickLock(0.6)
  private showGain(gain: BigNum): void {
    this.lblGain!.string = `+${figure(gain)}`;
    const { node } = this.lblGain!;
    stopAll(node);
    node.put({ y: 130, scale: 0.4, opacity: 255 });
    tween(
      node,
      to(0.25, { scale: 1, y: 170 }, 'backOut'),
      parallel<Node>(by(0.8, { y: 70 }), to(0.8, { opacity: 0 }, 'cubicIn')),
    );
  }

  // ---- Coffee ------------------------------------------------------------------------------------------

  /** Somebody comes in with coffee. */
  showDialog(kind = 0): void {
    // Coffee is paid for with a video, so without videos there is no offer.
    if (kind !== 0 || !Platform.instance.getHasVideos()) return;
    this.data.setOrderCount(OFFER);
    this.isShowEventDialog = true;
    const { order } = this.dict;
    // Starts at -246 - 300 = -546, beyond the left edge of a screen 750 wide.
    order.x = this.orderPos.x - ASIDE;
    order.active = true;
    // An offer that is just leaving would otherwise switch the node off at the end of its slide,
    // and the new one with it.
    stopAll(order);
    tween(order, to(0.5, this.orderPos));
    this.say('ImgBubble', words.coffee.zh);
    this.emit('gamelog', 'Buffreward1_appear');
  }

  /**
   * The flag falls at once, but the node stays active until the slide of half a second is done, or
   * it would vanish on the spot.
   */
  hideOrderDialog(): void {
    this.isShowEventDialog = false;
    const { order } = this.dict;
    stopAll(order);
    tween(
      order,
      to(0.5, { x: this.orderPos.x - ASIDE }),
      call(() => void (order.active = false)),
    );
  }

  @clickLock(1)
  onBtnGameEventClick(): void {
    this.click();
    if (!this.isShowEventDialog) return;
    this.emit('gamelog', 'Buffreward1_click');
    afterVideo(() => {
      // The reward is booked before the view is checked, so it counts even if the office was
      // closed during the video. What follows the check touches nodes and needs a living view.
      this.data.addDoubleTime(COFFEE);
      this.emit('gamelog', 'Buffreward1_end');
      if (!this.isValid) return;
      this.hideOrderDialog();
      this.updateView();
    });
  }
}
