import { follow } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import {
  audio,
  component,
  delay,
  type Figure,
  forever,
  type Node,
  type Point,
  type Sound,
  set,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Where the word counts as in the gap, in the space of its parent. */
const GAP = { left: -117, right: 60, bottom: 21, top: 90 };
const isInGap = ({ x, y }: Point): boolean => x > GAP.left && x < GAP.right && y > GAP.bottom && y < GAP.top;
/** The guiding hand stays this far to the right of what it shows. */
const HAND_ASIDE = 100;

/** A cow wants to greet the player, but a word is missing. A hand shows once more and again how to drag it. */
@component('kvorm_qev_level-1')
export class Level_1 extends SelfContained {
  /** The word in its place. */
  imgMeet!: Node;
  /** The word to be dragged. */
  btnMeet!: Node;
  guideHand!: Node;
  imgFrame!: Node;
  /** Who greets, and is glad in the end. */
  hosts!: Figure;
  greetSound!: Sound;

  override onEnable(): void {
    this.imgRight!.active = false;
  }

  override start(): void {
    const { btnMeet } = this;
    btnMeet.on('start', this.take, this);
    btnMeet.on('move', (touch: Touch) => follow(btnMeet, touch), this);
    btnMeet.on('lift', this.letGo, this);
    this.guide();
  }

  private guide(): void {
    const aside = ({ x, y }: Point): Point => ({ x: x + HAND_ASIDE, y });
    const { guideHand, btnMeet, imgFrame } = this;
    guideHand.active = true;
    stopAll(guideHand);
    tween(guideHand, forever(set(aside(btnMeet.position)), to(1, aside(imgFrame.position)), delay(1)));
  }

  private take(): void {
    this.onBtnSound();
    stopAll(this.guideHand);
    this.guideHand.active = false;
  }

  private letGo(): void {
    if (isInGap(this.btnMeet.position)) this.gameRight();
    else this.guide();
  }

  private gameRight(): void {
    this.imgMeet.active = true;
    this.btnMeet.active = false;
    this.hosts.play('joy');
    audio.playEffect(this.greetSound);
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
  }
}
