import { isTap } from '../../component/gesture';
import {
  Button,
  Component,
  component,
  delay,
  events,
  forever,
  type Node,
  type Sprite,
  set,
  show,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { GameUtils } from '../../frame';
import { Language } from '../../language';
import { Platform } from '../../platform';
import { GameData } from '../record';
import { switchNumber } from '../switches';
import type { Stars } from './stars';

/** Where the cover belongs, and how near it must be let go. */
const PLACE = { x: -2, y: 164 };
const REACH = { x: 50, y: 50 };
/** How far the cover can be moved. */
const BOUNDS = { x: 375, y: 667 };
/** Seconds without a drag until a hand shows the way: this page has no hint, and can't be skipped. */
const PATIENCE = 4;
/** Seconds from the rating to the level whose place it took. */
const FAREWELL = 2;

/** Asks for a rating, like a puzzle: once the cover lies on its place, the stars appear. */
@component('kvorm_qev_level-100000')
export class Rating extends Component {
  stars!: Stars;
  /** The cover that the player drags. */
  mask!: Node;
  /** Carries a copy of the cover. */
  guideHand!: Node;
  btnOK!: Node;
  /** The ground of the words. */
  imgText!: Sprite;
  languageEN!: Node;
  languageZH!: Node;

  protected touchNode!: Node;
  /** The cover has reached its place. */
  isResult = false;
  /** OK was pressed. */
  isMark = false;

  override onLoad(): void {
    this.touchNode = this.node;
    this.touchNode.on('start', this.onTouchStart, this);
    this.touchNode.on('move', this.onTouchMove, this);
    this.touchNode.on('end', this.onTouchEnd, this);
    this.stars.node.active = false;
    this.stars.setCanMark(true);
    this.btnOK.active = false;
    this.btnOK.getComponent(Button)?.onClick(this.onBtnOK, this);
    const isChinese = Language.instance.lan === 'zh';
    this.imgText.node.position = isChinese ? { x: -28, y: 124 } : { x: 2, y: 164 };
    this.languageZH.active = isChinese;
    this.languageEN.active = !isChinese;
    this.guide();
  }

  private guide(): void {
    const { guideHand, mask } = this;
    stopAll(guideHand);
    guideHand.active = false;
    const way = forever(set(mask.position), to(1, PLACE, 'sineInOut'), delay(1));
    tween(guideHand, delay(PATIENCE), show(), way);
  }

  private onTouchStart(): void {
    if (this.isResult) this.btnOK.active = true;
    else stopAll(this.mask);
  }

  private onTouchMove(touch: Touch): void {
    if (this.isResult) return;
    const { mask } = this;
    mask.x = GameUtils.range(mask.x, -BOUNDS.x, BOUNDS.x) + touch.delta.x;
    mask.y = GameUtils.range(mask.y, -BOUNDS.y, BOUNDS.y) + touch.delta.y;
    if (!isTap(touch)) this.guide();
  }

  private onTouchEnd(): void {
    const { x, y } = this.mask;
    if (this.isResult || Math.abs(x - PLACE.x) > REACH.x || Math.abs(y - PLACE.y) > REACH.y) return;
    stopAll(this.mask);
    this.reveal();
    tween(this.mask, to(0.5, PLACE));
  }

  private reveal(): void {
    this.isResult = true;
    this.guideHand.destroy();
    this.stars.node.active = true;
    const showOK = () => {
      this.btnOK.active = true;
    };
    this.scheduleOnce(showOK, switchNumber('evaluatebtndelay'));
  }

  onBtnOK(): void {
    if (this.isMark) return;
    this.isMark = true;
    const { starNum } = this.stars;
    const player = GameData.instance;
    this.stars.setCanMark(false);
    // The heart beats until the level comes.
    tween(this.mask, forever(to(0.25, { scale: 1.2 }, 'sineInOut'), to(0.25, { scale: 1 }, 'sineInOut')));
    if (starNum >= switchNumber('evaluatestar')) Platform.instance.gameComment();
    if (starNum > 0) player.setIsMark(true);
    else player.setIsMarkByList(player.getCurLevel());
    events.emit('game-pingfen', starNum);
    this.scheduleOnce(() => events.emit('game_initLevel'), FAREWELL);
  }
}
