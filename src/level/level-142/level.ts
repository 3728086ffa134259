import { ActionUtils } from '../../component/action-utils';
import { isMultiTouch, repaint, SelfContained } from '../../component/self-contained';
import {
  audio,
  Button,
  component,
  distance,
  Label,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';
import { Platform } from '../../platform';

/** How far the phone can be carried: to the right, and down and up. */
const REACH = { right: 0, bottom: -140, top: 35 };
/** From here on it looks him in the face. */
const BEFORE_THE_FACE = -36.299;
/** The digits of a code. */
const CODE_LENGTH = 4;
/** Seconds until a full code is refused. */
const REFUSED_AFTER = 0.5;
/** A finger that has moved further than this has carried the phone, not pressed a key. */
const PRESS = 30;

/** No code opens the phone. Its owner's face does, and he is fast asleep. */
@component('kvorm_qev_level-142')
export class Level_142 extends SelfContained {
  openSound!: Sound;
  handsetNode!: Node;
  /** The arm that holds the phone: it grows with the way. */
  handNode!: Node;
  /** The light in which the phone looks at a face. */
  lightNode!: Node;
  /** What the phone shows once it is open. */
  photoNode!: Node;
  /** The digits that have been entered, as text. */
  countLabel!: Label;
  /** A child for each digit, with its label as the first child. */
  answerNode!: Node;
  /** A line for each digit that is still to come. */
  nunNode!: Node;
  /** He smiles in his sleep when it is done. */
  face!: Node;
  smile!: Picture;

  private handsetStart: Point = vec();
  private armLength = 0;

  override onLoad(): void {
    this.handsetStart = this.handsetNode.position;
    this.armLength = this.handNode.width;
    // The keys cover most of the phone, so it can be taken by them, too.
    const keys = this.handsetNode.getComponentsInChildren(Button).map(({ node }) => node);
    for (const grip of [this.handsetNode, ...keys]) {
      grip.on('move', this.carry, this);
      grip.on('lift', this.letGo, this);
    }
  }

  override update(): void {
    this.handNode.width = this.armLength + this.handsetNode.x - this.handsetStart.x;
  }

  // ---- The phone ---------------------------------------------------------------------------------------

  /** It goes with the finger up to its ends. What leads beyond one of them is lost, sideways, too. */
  private carry(touch: Touch): void {
    if (isMultiTouch(touch)) return;
    const { x, y } = this.handsetNode;
    const { delta } = touch;
    const share = Math.min(
      shareWithin(x, delta.x, this.handsetStart.x, REACH.right),
      shareWithin(y, delta.y, REACH.bottom, REACH.top),
    );
    this.handsetNode.position = { x: x + share * delta.x, y: y + share * delta.y };
  }

  private letGo(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin || this.handsetNode.x < BEFORE_THE_FACE) return;
    Platform.instance.vibrate(true);
    audio.playEffect(this.openSound);
    tween(this.lightNode, to(0.2, { opacity: 255 }), to(0.2, { opacity: 0 }));
    tween(this.photoNode, to(0.2, { scale: 1 }));
    repaint(this.face, this.smile);
    this.solve({ start: 0.7, solved: 0.7, finished: 1 }, true);
  }

  // ---- The keys ----------------------------------------------------------------------------------------

  onBtn(touch: Touch, digit: string): void {
    if (this.isWin || distance(touch.startLocation, touch.location) > PRESS) return;
    this.onBtnSound();
    const entry = this.countLabel.source + digit;
    if (entry.length > CODE_LENGTH) return;
    this.showEntry(entry);
    if (entry.length === CODE_LENGTH) this.scheduleOnce(() => this.refuse(), REFUSED_AFTER);
  }

  private showEntry(entry: string): void {
    this.countLabel.string = entry;
    for (let place = 0; place < CODE_LENGTH; place++) {
      this.answerNode.children[place].child(0)!.get(Label).string = entry[place] ?? '';
      this.nunNode.children[place].active = place >= entry.length;
    }
  }

  private refuse(): void {
    if (this.isWin) return;
    this.showEntry('');
    tween(this.answerNode, ActionUtils.shackAction(0.4, 10));
    this.slip();
  }
}

/** How much of a way from a place leads nowhere beyond its ends: a quick hand goes as far as a slow one. */
function shareWithin(from: number, way: number, least: number, most: number): number {
  const room = way > 0 ? most - from : least - from;
  return Math.abs(way) <= Math.abs(room) ? 1 : room / way;
}
