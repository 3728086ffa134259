import { Homes } from '../../component/gesture';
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
  /** Nobody has to paint anything. */
  tools: Node[] = [];
  neighbour!: Sprite;
  gladNeighbour!: Picture;
  honk!: Sound;

  protected override readonly finishedAfter = 2;

  override onLoad(): void {
    this.checkLanguage();
    this.middleNode.width = this.textNode.children[0].width;
    this.centreGap();
    const homes = new Homes(this.tools);
    for (const tool of this.tools) {
      tool.get(TouchDragger).moveEndFun = () => {
        if (!this.isOnSign(tool)) return;
        this.wrongAt(tool);
        homes.send(tool, 0.3);
      };
    }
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

  private isOnSign({ x, y }: Node): boolean {
    const { redCircleNode: ring } = this;
    return Math.abs(x - ring.x) <= REACH && Math.abs(y - ring.y) <= REACH;
  }

  protected look(): void {
    const { textNode, redCircleNode } = this;
    if (textNode.get(TouchDragger).getMoveState() || !this.isOnSign(textNode)) return;
    this.isEnd = true;
    for (const thing of [textNode, ...this.tools]) thing.get(TouchDragger).stopMove();
    this.celebrateWith(this.rightNode);
    textNode.position = redCircleNode.position;
    tween(textNode, to(0.3, { scale: this.fit() }, 'backOut'));
    this.neighbour.frame = this.gladNeighbour;
    audio.playEffect(this.honk);
    this.getComponent(ClipPlayer)?.play();
  }
}
