import { Response } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  boxAround,
  call,
  component,
  delay,
  hide,
  intersects,
  type Node,
  type Sound,
  type Step,
  sequence,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far a plucked tine swings, in degrees. */
const WOBBLE = [1, -0.8, 0.6, -0.6, 0.4, -0.2, 0];
/** Seconds without a slide until a hand shows how to play. */
const PATIENCE = 5;
/** The hand's other place: it dips there three times. */
const DIP = 54;

/** A toy without an end: a thumb piano. Whatever a finger strums sounds, wobbles and glows; a tap doesn't. */
@component('kvorm_qev_level-955')
export class Level_955 extends PieceLevel {
  /** The tines; the second child of each is its glow. */
  m1!: Node;
  /** Where the tines are touched, in the same order. The last child is no tine. */
  m2!: Node;
  /** Shows how to play. */
  m3!: Node;
  pianoAudio: Sound[] = [];

  /** 1 while a tine is busy. */
  btnStatus: number[] = [];
  /** Nobody needs to be shown any more. */
  only2 = false;
  /** Seconds without a slide. */
  timer1 = 0;

  override onLoad(): void {
    const { m1: tines, m3: hand } = this;
    this.posList[hand.name] = hand.position;
    hand.active = false;
    this.btnStatus = this.zones.map(() => 0);
    for (const tine of tines.children) tine.children[1].scale = 0;
    this.m2.on('move', this.clickMusic, this);
    audio.pauseAll(this);
    this.node.get(Response).sound = null;
  }

  override onDestroy(): void {
    audio.resumeAll(this);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.only2) return;
    this.timer1 += dt;
    if (this.timer1 >= PATIENCE) this.showHow();
  }

  /** A quick finger plucks all tines on its way. */
  clickMusic({ previousLocation, location }: Touch): void {
    this.only2 = true;
    this.m3.active = false;
    const way = boxAround([previousLocation, location]);
    for (const [index, zone] of this.zones.entries()) {
      if (intersects(zone.worldBox(), way)) this.pluck(index);
    }
  }

  private pluck(index: number): void {
    if (this.btnStatus[index]) return;
    this.btnStatus[index] = 1;
    audio.playEffect(this.pianoAudio[index]);
    this.scheduleOnce(() => this.keyAnimation(index), 0.05);
    this.scheduleOnce(() => {
      this.btnStatus[index] = 0;
    }, 0.35);
  }

  keyAnimation(index: number): void {
    const { m1: tines } = this;
    const tine = tines.children[index];
    const [, glow] = tine.children;
    tween(tine, ...WOBBLE.map((angle): Step<Node> => to(0.05, { angle })));
    glow.scale = 0.6;
    tween(glow, to(0.04, { scale: 1, opacity: 255 }), delay(0.2), to(0.2, { opacity: 0 }));
  }

  private get zones(): readonly Node[] {
    return this.m2.children.slice(0, -1);
  }

  private showHow(): void {
    this.only2 = true;
    const { m3: hand } = this;
    const home = this.posList[hand.name];
    hand.active = true;
    const dip = sequence<Node>(to(0.2, { y: DIP }, 'quadOut'), delay(0.2));
    const rise = sequence<Node>(to(0.2, { y: home.y }), delay(0.2));
    tween(
      hand,
      dip,
      rise,
      dip,
      rise,
      dip,
      hide(),
      call(() => void (hand.position = home)),
    );
  }
}
