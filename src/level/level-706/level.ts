import { PieceLevel } from '../../component/piece-level';
import { audio, ClipPlayer, call, component, delay, type Node, set, to, tween } from '../../engine';

/** In the dark he lacks a torch, and the torch lacks a battery. */
@component('kvorm_qev_level-706')
export class Level_706 extends PieceLevel {
  /** He. His children: himself, what the light shows, the torch in his hand, and the place to give it to him. */
  m1!: Node;
  /** The torch: where the battery belongs, and the torch as it shines. */
  m2!: Node;
  /** The battery. */
  m3!: Node;
  /** The dark. */
  m4!: Node;
  star!: Node;

  /** The battery is in. */
  private only1 = false;

  override onLoad(): void {
    for (const piece of [this.m1, this.m2, this.m3]) this.addPiece(piece);
  }

  protected override judge(): boolean {
    const { m1, m2, m3 } = this;
    if (!this.only1 && m3.overlaps(m2.children[0])) this.insert();
    else if (this.only1 && m2.overlaps(m1.children[3])) this.give();
    else return false;
    return true;
  }

  private placeOf(node: Node) {
    return this.node.toLocal(node.worldPosition);
  }

  private insert(): void {
    const { m2, m3 } = this;
    const shining = m2.children[1];
    this.only1 = true;
    tween(
      m3,
      to(0.3, this.placeOf(shining)),
      call(() => {
        shining.active = true;
        shining.opacity = 255;
        m3.active = false;
      }),
    );
  }

  private give(): void {
    const { m1, m2, m4, star, gameBase } = this;
    const [, seen, held] = m1.children;
    this.state = 1;
    tween(
      m2,
      to(0.3, this.placeOf(held)),
      set({ opacity: 0, scale: 0 }),
      call(() => {
        m4.active = false;
        seen.children[0].active = true;
        held.active = true;
        star.active = true;
        this.getComponent(ClipPlayer)?.play();
        audio.playEffect(gameBase.rightStarSound);
      }),
      delay(1),
      call(() => gameBase.gameRight()),
    );
  }
}
