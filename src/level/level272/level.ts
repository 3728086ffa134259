import { LooseThings } from '../../component/numbered-level';
import { remark } from '../../component/remark';
import {
  audio,
  component,
  distance,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  sequence,
  to,
  tween,
} from '../../engine';

/** An egg lies so far from the middle at most: all of it is in view. */
const ASIDE = 225;

/** A hungry face among paper cuttings. The sun on a cloud is the oldest breakfast of the world. */
@component('kvorm_qev_level272')
export class Level272 extends LooseThings {
  night!: Node;
  star1!: Node;
  star2!: Node;
  star3!: Node;
  cloud!: Node;
  house!: Node;
  moon!: Node;
  sun!: Node;
  face!: Node;
  /** What the face says to the things that it is fed with: moon, sun, cloud, and the rest. */
  replies: Node[] = [];
  faceSprite!: Sprite;
  tasting!: Picture;
  cloudSprite!: Sprite;
  /** The cloud, once it lies in the pan. */
  eggWhite!: Picture;
  sizzle!: Sound;
  bite!: Sound;

  /** So near the sun has to be to the cloud, and so far the two from the face and the house. */
  readonly targetDis = 150;
  readonly targetDis2 = 150;

  override onLoad(): void {
    const { night, star1, star2, star3, cloud, house, moon, sun, face } = this;
    const things = [night, star1, star2, star3, cloud, house, moon, sun, face];
    for (const thing of things) this.click_event(thing);
  }

  protected look(thing: Node): void {
    const { cloud, sun, face, house, targetDis, targetDis2 } = this;
    const apart = (one: Node, other: Node) => distance(one.position, other.position);
    const isEgg =
      apart(cloud, sun) < targetDis && apart(sun, face) > targetDis2 && apart(cloud, house) > targetDis2;
    if (isEgg) this.fry();
    else if (thing !== face && thing !== this.night && apart(thing, face) < targetDis2) this.taste(thing);
  }

  private taste(thing: Node): void {
    const index = [this.moon, this.sun, this.cloud].indexOf(thing);
    remark(this.replies.at(index)!);
  }

  private fry(): void {
    const { cloud, sun, face } = this;
    this.isEnd = true;
    audio.playEffect(this.sizzle);
    this.cloudSprite.frame = this.eggWhite;
    const x = Math.max(-ASIDE, Math.min(ASIDE, cloud.x));
    tween(cloud, to(0.5, { x }));
    tween(sun, to(0.5, { x: x + 10, y: cloud.y }));
    this.scheduleOnce(() => {
      this.faceSprite.frame = this.tasting;
      audio.playEffect(this.bite);
      tween(face, sequence<Node>(to(0.15, { scale: 1.25 }), to(0.2, { scale: 1 }, 'backOut')));
    }, 0.8);
    this.scheduleOnce(() => this.celebrateAt(sun, { x: 65, y: -sun.height - 20 }), 1);
  }
}
