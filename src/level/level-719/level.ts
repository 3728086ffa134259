import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  call,
  component,
  delay,
  type Node,
  repeat,
  type Sound,
  Sprite,
  set,
  to,
  tween,
} from '../../engine';

/** The film is made for red and blue glasses, and he has none. */
@component('kvorm_qev_level-719')
export class Level_719 extends PieceLevel {
  /** His face. Its children show when he has the glasses: himself with them, and what he drops. */
  m2!: Node;
  /** The glasses, one of the things on offer; their first child has to meet his face. */
  m3!: Node;
  /** He as he sees it. */
  m4!: Node;
  kvorm_qev_collideStone!: Sound;

  override onLoad(): void {
    for (const later of [...this.m2.children, this.m4]) later.active = false;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.state === 0 && this.m2.overlaps(this.m3.children[0])) this.putOn();
  }

  private putOn(): void {
    const { m2, m3, m4, gameBase } = this;
    const [face, dropped] = m2.children;
    gameBase.gameRight(2.5);
    m3.active = false;
    m2.get(Sprite).enabled = false;
    for (const shown of [face, dropped, m4]) shown.active = true;
    m4.opacity = 0;
    this.sacleAnimtion(face);
    this.verticalAnimtion(dropped, 10);
    tween(
      m4,
      delay(0.8),
      call(() => void audio.playEffect(this.kvorm_qev_collideStone)),
      delay(0.2),
      call(() => {
        m2.active = false;
      }),
      set({ opacity: 255, ...m2.position }),
    );
  }

  /** Swells again and again. */
  private sacleAnimtion(node: Node): void {
    tween(node, repeat(10, to(0.1, { scale: 1.1 }), to(0.1, { scale: 1 })));
  }
}
