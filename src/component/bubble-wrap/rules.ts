import {
  audio,
  component,
  contains,
  type Figure,
  host,
  type Node,
  type Picture,
  type Sound,
  Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';
import { LevelRules } from '../level-base';

/** The pictures of a bubble, by what is left of it. */
const Layer = { Popped: 0, Whole: 1, Double: 2 } as const;

/** The clip in which the empty sheet comes off. */
export const UNWRAP = 'unwrap';

const randomRangeInt = (least: number, greatest: number) =>
  least + Math.floor(host.random() * (greatest + 1 - least));

/** A sheet of bubbles. A finger that slides over it pops each bubble that it comes to. */
@component('kvorm_qev_level-875')
export class BubbleWrap extends LevelRules {
  /** Its children are the rows, and theirs the bubbles. */
  content!: Node;
  /** A popped bubble, a whole one, and one that needs two touches. */
  sfs: Picture[] = [];
  clickSound1!: Sound;
  clickSound2!: Sound;
  /** How many bubbles are double. */
  clickTwice = 0;
  /** What the sheet was wrapped round shows itself at the end. */
  parcel: Figure | null = null;
  parcelSound: Sound | null = null;

  curNum = 0;
  targetNum = 0;
  isEnd = false;
  protected lastClickUUID = '';

  override onLoad(): void {
    this.initMap();
    this.initEvent();
  }

  private initEvent(): void {
    this.node.on('start', (touch) => this.hear(true, touch), this);
    this.node.on('move', (touch) => this.hear(false, touch), this);
  }

  get bubbles(): Node[] {
    return this.content.children.flatMap((row) => row.children);
  }

  /** Lays the sheet out anew. */
  initMap(): void {
    const { bubbles } = this;
    this.curNum = 0;
    this.lastClickUUID = '';
    this.targetNum = bubbles.length;
    for (const bubble of bubbles) this.show(bubble, Layer.Whole);
    for (const bubble of this.shuffle(bubbles).slice(0, this.clickTwice)) this.show(bubble, Layer.Double);
  }

  protected shuffle<T>(list: readonly T[]): T[] {
    const mixed = [...list];
    for (const index of mixed.keys()) {
      const other = randomRangeInt(0, mixed.length - 1);
      [mixed[index], mixed[other]] = [mixed[other], mixed[index]];
    }
    return mixed;
  }

  private hear(isStart: boolean, touch: Touch): void {
    if (this.isEnd) return;
    for (const bubble of this.bubbles) {
      const box = bubble.worldBox();
      // A finger that stays where it is doesn't come to a bubble again, whatever another one does meanwhile.
      const isMet = contains(box, touch.location) && (isStart || !contains(box, touch.previousLocation));
      if (isMet && (this.actsAgain(isStart) || bubble.uuid !== this.lastClickUUID)) this.press(bubble);
    }
  }

  /** Whether a touch also acts on the bubble that was touched last. */
  protected actsAgain(_isStart: boolean): boolean {
    return false;
  }

  protected press(bubble: Node): void {
    bubble.scale = 1.1;
    tween(bubble, to(0.1, { scale: 1 }));
    this.lastClickUUID = bubble.uuid;
    const { frame } = bubble.get(Sprite);
    if (frame === this.sfs[Layer.Double]) {
      audio.playEffect(this.clickSound2);
      this.show(bubble, Layer.Whole);
    } else if (frame === this.sfs[Layer.Whole]) {
      this.pop(bubble, this.clickSound1);
    }
  }

  protected pop(bubble: Node, sound: Sound): void {
    audio.playEffect(sound);
    this.show(bubble, Layer.Popped);
    this.curNum++;
    if (this.curNum < this.targetNum) return;
    this.isEnd = true;
    this.finish();
  }

  protected finish(): void {
    this.parcel?.play(UNWRAP, 1);
    audio.playEffect(this.parcelSound);
    this.gameBase.gameRight(0.5);
  }

  private show(bubble: Node, layer: number): void {
    bubble.get(Sprite).frame = this.sfs[layer];
  }
}

/** The same with bubbles that need two touches: a new touch acts on any bubble. */
@component('kvorm_qev_level-877')
export class DoubleBubbleWrap extends BubbleWrap {
  protected override actsAgain(isStart: boolean): boolean {
    return isStart;
  }
}

/** A toy without an end: when the last bubble has popped, the sheet is whole again. */
@component('kvorm_qev_level-960')
export class EndlessBubbleWrap extends DoubleBubbleWrap {
  protected override press(bubble: Node): void {
    this.lastClickUUID = bubble.uuid;
    const isWhole = bubble.get(Sprite).frame === this.sfs[Layer.Whole];
    if (isWhole) this.pop(bubble, randomRangeInt(0, 1) ? this.clickSound2 : this.clickSound1);
  }

  protected override finish(): void {
    this.scheduleOnce(() => {
      this.initMap();
      this.isEnd = false;
    }, 0.5);
  }
}
