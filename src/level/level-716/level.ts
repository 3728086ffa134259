import { isTap } from '../../component/gesture';
import { ScratchOff } from '../../component/scratch-off';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  type Node,
  type Sound,
  type Touch,
  to,
  touch,
  tween,
} from '../../engine';

/** The mirror breaks into so many pieces. What comes after them is there until then. */
const PIECES = 5;

/** Something buzzes behind the steam on the mirror. She aims well, but not at it. */
@component('kvorm_qev_level-716')
export class Level_716 extends ScratchOff {
  /** The mirror, whole. */
  m2!: Node;
  /** Its pieces, what hits it, and for each piece "0" the place "0n" where it ends. */
  m4!: Node;
  her!: Node;
  mosquito!: Node;
  broken!: Sound;
  kvorm_qev_boxing!: Sound;

  protected override readonly radius = 20;
  protected override readonly isHeard = false;
  private wasSeen = false;

  override onLoad(): void {
    // Heard before the finger rubs: the tap that finds the mosquito doesn't point at it yet.
    touch.watch(this, { start: () => void (this.wasSeen = this.isSeen) });
    super.onLoad();
    this.m4.active = false;
    // She also swats where a finger leads her, or points.
    this.her.on('lift', this.callHer, this);
    this.m1.on('end', this.point, this);
  }

  /** She can't hit what nobody has seen yet. */
  private callHer(touch: Touch): void {
    if (this.isSeen) this.only1 = true;
    else this.wrongAt(touch);
  }

  private point(touch: Touch): void {
    if (this.wasSeen && isTap(touch) && this.mosquito.holds(touch.location)) this.only1 = true;
  }

  private get isSeen(): boolean {
    return Object.values(this.targetCompletedDict).some(Boolean);
  }

  protected succeed(): void {
    const { m1: rubbed, m2: mirror, m4: hit, gameBase } = this;
    const racket = this.her.child('item')!;
    tween(
      this.node,
      delay(0.2),
      call(() => {
        hit.active = true;
        racket.active = false;
        for (const gone of [rubbed, mirror]) gone.active = false;
      }),
      delay(0.2),
      call(() => {
        audio.playEffect(this.broken);
        hit.children[PIECES].active = false;
        racket.active = true;
        this.getComponent(ClipPlayer)?.play();
      }),
      delay(0.2),
      call(() => this.fall()),
      delay(0.3),
      call(() => void audio.playEffect(this.kvorm_qev_boxing)),
      delay(1),
      call(() => gameBase.gameRight()),
    );
  }

  private fall(): void {
    for (const piece of this.m4.children.slice(0, PIECES)) {
      const { position, angle, scale } = this.m4.child(`${piece.name}n`)!;
      tween(piece, to(0.3, { ...position, angle, scale }));
    }
  }
}
