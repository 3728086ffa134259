import { ScratchOff } from '../../component/scratch-off';
import { audio, ClipPlayer, call, component, delay, type Node, type Sound, to, tween } from '../../engine';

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
  broken!: Sound;
  kvorm_qev_boxing!: Sound;

  protected override readonly radius = 20;
  protected override readonly isHeard = false;

  override onLoad(): void {
    super.onLoad();
    this.m4.active = false;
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
