import { CarryLevel } from '../../component/carry-level';
import { glide } from '../../component/gesture';
import { byLanguage } from '../../component/numbered-level';
import {
  audio,
  call,
  component,
  distance,
  type Label,
  lettering,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  to,
  tween,
} from '../../engine';
import { whoosh } from '../../sound';

/** Where the question ends, which its mark closes. */
const PLACE = { chinese: { x: 295, y: 368 }, other: { x: 70, y: 322 } };
/** From the last letter to the middle of the mark. */
const GAP = 32;
/** Seconds until the right mark. */
const ADMIRED = 0.5;

/** The pirate's hook is not on the ship. It hangs at the end of the question, as its mark. */
@component('kvorm_qev_level361')
export class Level361 extends CarryLevel {
  /** The question mark, and the hook on his arm; both have the same parent. */
  hook1!: Node;
  hook2!: Node;
  pirate!: Node;
  question!: Label;
  face!: Sprite;
  happyFace!: Picture;
  snap!: Sound;

  /** So near the arm the hook finds its place. */
  targetDis = 100;
  readonly positionDict: Record<string, { x: number; y: number }> = {};
  protected override readonly finishedAfter = 1.5;

  override onLoad(): void {
    const { hook1, hook2 } = this;
    hook2.active = false;
    this.checkLanguage();
    this.positionDict[hook1.name] = hook1.position;
    this.click_event1(hook1);
    this.wrongToTouch(this.pirate);
  }

  /** Puts the mark in its place, and the question so that it ends there. */
  checkLanguage(): void {
    const { hook1, question } = this;
    hook1.position = byLanguage(PLACE.chinese, PLACE.other);
    const { lines, shownSize, style } = question;
    const lastLine = lettering.width(lines[lines.length - 1], shownSize);
    question.node.x = hook1.x - GAP - lastLine / 2;
    question.node.y = hook1.y + ((lines.length - 1) * style.lineHeight) / 2;
  }

  override end_cancel_event(): void {
    const { hook1, hook2 } = this;
    if (distance(hook1.worldPosition, hook2.worldPosition) < this.targetDis) this.putOn();
    else {
      audio.playEffect(whoosh);
      glide(hook1, this.positionDict[hook1.name], 0.1);
    }
  }

  private putOn(): void {
    const { hook1, hook2 } = this;
    this.isEnd = true;
    tween(
      hook1,
      to(0.1, hook2.position),
      call(() => {
        hook2.active = true;
        hook1.active = false;
        this.face.frame = this.happyFace;
        audio.playEffect(this.snap);
      }),
    );
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 0.1 + ADMIRED);
  }
}
