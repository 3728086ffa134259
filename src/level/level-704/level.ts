import { PieceLevel } from '../../component/piece-level';
import { ClipPlayer, call, component, type Node, to, tween } from '../../engine';

/** The fridge is empty, and so is the jar. There is a telephone, though. */
@component('kvorm_qev_level-704')
export class Level_704 extends PieceLevel {
  /** The fridge; its first child is what is in it. */
  m1!: Node;
  /** The jar that tips over. */
  m2!: Node;
  /** The telephone in the hand, its button, and the telephone as it lay there. */
  m3!: Node;
  m4!: Node;
  m5!: Node;
  /** What the telephone offers. */
  offer!: Node;

  /** Which buttons are spent, by their numbers. */
  btnState = [0, 0, 0, 0, 0, 0];

  override onLoad(): void {
    this.m3.scale = 0;
    this.m3.active = false;
    this.m4.active = false;
    this.offer.on('end', () => this.m4.active && this.onBtn(null, '4'), this);
  }

  onBtn(_event: unknown, data: string): void {
    this.gameBase.onClickSound();
    const number = Number(data);
    if (this.btnState[number] === 1) return;
    this.btnState[number] = 1;
    if (number === 1) this.m1.children[0].active = true;
    if (number === 2) this.tip();
    if (number === 3) this.takePhone();
    if (number === 4) this.order();
  }

  /** There and back, as often as one likes. */
  private tip(): void {
    const angle = this.m2.angle === 90 ? 0 : 90;
    tween(
      this.m2,
      to(0.3, { angle }),
      call(() => {
        this.btnState[2] = 0;
      }),
    );
  }

  private takePhone(): void {
    const { m3, m4, m5 } = this;
    m3.active = true;
    m5.active = false;
    tween(
      m3,
      to(0.4, { scale: 1 }),
      call(() => {
        m4.active = true;
      }),
    );
  }

  private order(): void {
    this.getComponent(ClipPlayer)?.play();
    this.gameBase.gameRight();
  }
}
