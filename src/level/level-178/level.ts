import { Homes, makeDraggable } from '../../component/gesture';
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
    const { m1: carrot, m3: hat } = this;
    const homes = new Homes([carrot]);
    makeDraggable(carrot, this, {
      when: () => !this.isWin,
      onDrop: () => this.touchEnd(homes),
    });
    hat.on('start', this.ask, this);
  }

  private ask(touch: Touch): void {
    this.wrongAt(touch);
    if (!this.isWin) remark(this.sigh);
  }

  private touchEnd(homes: Homes): void {
    const { m1: carrot, m2: brim } = this;
    if (!carrot.overlaps(brim)) {
      this.onBtnSound();
      homes.send(carrot);
      return;
    }
    audio.playEffect(this.bulletSound);
    this.isWin = true;
    tween(
      carrot,
      to(0.3, brim.position),
      call(() => this.comeOut()),
    );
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
