import { HomingPieceLevel } from '../../component/piece-level';
import { remark } from '../../component/remark';
import {
  audio,
  by,
  call,
  component,
  delay,
  jumpTo,
  type Node,
  repeat,
  type Sound,
  Sprite,
  to,
  tween,
} from '../../engine';

/** Her key lies under the leaves. A bone on top, and somebody digs. */
@component('kvorm_qev_level-576')
export class Level_576 extends HomingPieceLevel {
  /** She, before and after. */
  m1!: Node;
  m2!: Node;
  /** The dog as it sleeps: its second child is its dream. */
  m3!: Node;
  /** The bone. */
  m4!: Node;
  /** The dog as it leaps. */
  m5!: Node;
  /** The leaves, with the place for the bone, and what is under them. */
  m7!: Node;
  m8!: Node;
  somke!: Node;
  /** What the dog dreams of when it hears the leaves. */
  dream!: Node;
  sister_laugh!: Sound;
  dog!: Sound;

  private dogId = 0;

  override onLoad(): void {
    const { m2: happyGirl, m4: bone, m5: leapingDog, m7: leaves, m8: treasure } = this;
    this.addPiece(bone);
    bone.on('start', () => this.gameBase.onClickSound(), this);
    leaves.on('start', this.rustle, this);
    for (const later of [happyGirl, leapingDog, treasure, this.somke]) later.active = false;
  }

  /** Too many leaves for bare hands. But somebody has heard them. */
  private rustle(): void {
    const { m7: leaves } = this;
    if (this.state === 1) return;
    this.gameBase.onClickSound();
    this.gameBase.shakeNode(leaves, 3);
    remark(this.dream);
  }

  protected override onRelease(): void {
    this.gameBase.onClickSound();
  }

  protected override judge(bone: Node): boolean {
    const { m5: leapingDog, m7: leaves } = this;
    if (!bone.overlaps(leaves.children[0])) return false;
    this.state = 1;
    this.dream.active = false;
    leapingDog.active = true;
    tween(
      leapingDog,
      delay(0.1),
      call(() => this.wakeUp()),
      jumpTo(0.4, leaves.position, 200, 1),
      call(() => {
        bone.opacity = 0;
        this.somke.active = true;
      }),
      delay(1.2),
      call(() => this.find()),
    );
    return true;
  }

  private wakeUp(): void {
    const { m3: sleepingDog } = this;
    sleepingDog.get(Sprite).enabled = false;
    sleepingDog.children[1].active = false;
    this.dogId = audio.playEffect(this.dog, true);
  }

  private find(): void {
    const { m1: sadGirl, m2: happyGirl, m5: leapingDog, m7: leaves, m8: treasure, somke } = this;
    audio.stop(this.dogId);
    for (const old of [somke, leapingDog, leaves, sadGirl]) old.active = false;
    for (const found of [treasure, happyGirl]) found.active = true;
    tween(happyGirl, repeat(4, to(0.1, { scale: 1.06 }), to(0.1, { scale: 1 })));
    tween(treasure, by(0.15, { y: 26 }, 'quadOut'), by(0.15, { y: -26 }, 'quadIn'));
    audio.playEffect(this.sister_laugh);
    this.scheduleOnce(() => this.gameBase.gameRight(), 1);
  }

  /** Whoever leaves early doesn't take the barking along. */
  override onDestroy(): void {
    audio.stop(this.dogId);
  }
}
