import { byLanguage, WatchfulLevel } from '../../component/numbered-level';
import { TouchDragger } from '../../component/touch-dragger';
import {
  audio,
  ClipPlayer,
  component,
  Layout,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  subtract,
  to,
  tween,
} from '../../engine';

/** So far from the middle of the circle, across or up, the words still count as being on it. */
const REACH = 170;
/** The width inside the circle. */
const ROOM = 250;
/** Where the words stand in the question. */
const PLACE = { chinese: { x: -46, y: 377 }, other: { x: 31, y: 377 } };

/** A sign is to say "No parking". The words are there: they only have to leave the question. */
@component('kvorm_qev_level13')
export class Level13 extends WatchfulLevel {
  /** The words, which can be taken out of the question, and the gap that they stand in. */
  textNode!: Node;
  middleNode!: Node;
  redCircleNode!: Node;
  neighbour!: Sprite;
  gladNeighbour!: Picture;
  honk!: Sound;

  protected override readonly finishedAfter = 2;

  override onLoad(): void {
    this.checkLanguage();
    this.middleNode.width = this.textNode.children[0].width;
    this.centreGap();
  }

  checkLanguage(): void {
    this.textNode.position = byLanguage(PLACE.chinese, PLACE.other);
  }

  /** Moves the rest of the question until its gap lies below the words. */
  private centreGap(): void {
    const question = this.middleNode.parent!;
    question.getComponent(Layout)?.updateNow();
    question.x = this.textNode.x - this.middleNode.x;
  }

  /** The size at which the words fill the sign. */
  private fit(): number {
    return Math.min(1.35, ROOM / this.textNode.children[0].width);
  }

  protected look(): void {
    const { textNode, redCircleNode } = this;
    const dragger = textNode.get(TouchDragger);
    const { x, y } = subtract(textNode.position, redCircleNode.position);
    if (dragger.getMoveState() || Math.abs(x) > REACH || Math.abs(y) > REACH) return;
    this.isEnd = true;
    dragger.stopMove();
    this.celebrateWith(this.rightNode);
    textNode.position = redCircleNode.position;
    tween(textNode, to(0.3, { scale: this.fit() }, 'backOut'));
    this.neighbour.frame = this.gladNeighbour;
    audio.playEffect(this.honk);
    this.getComponent(ClipPlayer)?.play();
  }
}
