import { follow } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import {
  add,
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
/** From what the guiding hand shows to its middle. */
const HAND_ASIDE = { x: 98, y: -92 };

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
    const aside = (place: Point): Point => add(place, HAND_ASIDE);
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
