import { PieceLevel } from '../../component/piece-level';
import { call, component, type Node, to, tween } from '../../engine';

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

  /** Which buttons are spent, by their numbers. */
  btnState = [0, 0, 0, 0, 0, 0];

  override onLoad(): void {
    const { m3: menu, m4: order } = this;
    menu.active = false;
    order.active = false;
  }

  onBtn(_event: unknown, data: string): void {
    const { m1: fridge } = this;
    this.gameBase.onClickSound();
    const number = Number(data);
    if (this.btnState[number] === 1) return;
    this.btnState[number] = 1;
    if (number === 1) fridge.children[0].active = true;
    if (number === 2) this.tip();
    if (number === 3) this.takePhone();
    if (number === 4) this.gameBase.gameRight();
  }

  /** There and back, as often as one likes. */
  private tip(): void {
    const { m2: jar } = this;
    const angle = jar.angle === 90 ? 0 : 90;
    tween(
      jar,
      to(0.3, { angle }),
      call(() => {
        this.btnState[2] = 0;
      }),
    );
  }

  private takePhone(): void {
    const { m3: menu, m4: order, m5: phone } = this;
    menu.put({ active: true, scale: 0 });
    phone.active = false;
    tween(
      menu,
      to(0.4, { scale: 1 }),
      call(() => {
        order.active = true;
      }),
    );
  }
}
