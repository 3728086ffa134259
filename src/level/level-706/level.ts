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
    const { m1: man, m2: torch, m3: battery } = this;
    for (const piece of [man, torch, battery]) this.addPiece(piece);
  }

  protected override judge(): boolean {
    const { m1: man, m2: torch, m3: battery } = this;
    if (!this.only1 && battery.overlaps(torch.children[0])) this.insert();
    else if (this.only1 && torch.overlaps(man.children[3])) this.give();
    else return false;
    return true;
  }

  private placeOf(node: Node) {
    return this.node.toLocal(node.worldPosition);
  }

  private insert(): void {
    const { m2: torch, m3: battery } = this;
    const shining = torch.children[1];
    this.only1 = true;
    tween(
      battery,
      to(0.3, this.placeOf(shining)),
      call(() => {
        shining.active = true;
        shining.opacity = 255;
        battery.active = false;
      }),
    );
  }

  private give(): void {
    const { m1: man, m2: torch, m4: dark, star, gameBase } = this;
    const [, seen, held] = man.children;
    this.state = 1;
    tween(
      torch,
      to(0.3, this.placeOf(held)),
      set({ opacity: 0, scale: 0 }),
      call(() => {
        dark.active = false;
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
