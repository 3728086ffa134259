import { offerGoods } from '../../component/goods';
import { remark } from '../../component/remark';
import { repaint, SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Two rabbits have disappeared in a hat. Looking for them is no use: they have to want to come out. */
@component('kvorm_qev_level-178')
export class Level_178 extends SelfContained {
  /** The carrot, and where it has to lie. */
  m1!: Node;
  m2!: Node;
  /** The hat, and how it looks when somebody looks out of it. */
  m3!: Node;
  img2!: Picture;
  m4!: Node;
  m5!: Node;
  starNode!: Node;
  /** Why a tap on the hat is no use, although they are in there. */
  sigh!: Node;
  /** He had given them up. */
  face!: Sprite;
  glad!: Picture;
  bulletSound!: Sound;

  override start(): void {
    const { m1: carrot, m2: brim, m3: hat } = this;
    offerGoods([carrot], this, {
      isUnmarked: true,
      snaps: true,
      takes: () => carrot.overlaps(brim) && this.lure(),
    });
    hat.on('start', this.ask, this);
  }

  private ask(touch: Touch): void {
    this.wrongAt(touch);
    remark(this.sigh);
  }

  private lure(): true {
    audio.playEffect(this.bulletSound);
    this.isWin = true;
    tween(
      this.m1,
      to(0.3, this.m2.position),
      call(() => this.comeOut()),
    );
    return true;
  }

  private comeOut(): void {
    const { m3: hat, m4: firstRabbit, m5: secondRabbit } = this;
    audio.playEffect(this.bulletSound);
    repaint(hat, this.img2);
    firstRabbit.active = true;
    this.face.frame = this.glad;
    tween(secondRabbit, to(0.5, { opacity: 255 }));
    this.starNode.active = true;
    this.scheduleOnce(() => this.succeed({ start: 0.7, solved: 0.7, finished: 1 }, true), 1);
  }
}
