import { PieceLevel } from '../../component/piece-level';
import { audio, by, call, component, delay, type Node, type Sound, type Touch, tween } from '../../engine';

/** How far a blow drives a nail in. */
const DEPTH = 102;
/** The nails with nothing under them but the board. */
const WRONG = [2, 3];

/** Four nails in a wobbly table: two hold its legs, the other two split the board. */
@component('kvorm_qev_level-703')
export class Level_703 extends PieceLevel {
  /** The cracks under the nails that hold nothing. */
  cracks: Node[] = [];

  /** In their order. */
  nails: Node[] = [];
  hammer!: Node;

  /** Which nails are in already, by their numbers. */
  btnState = [0, 0, 0, 0, 0];
  smashIndex = 0;
  kvorm_qev_collideStone!: Sound;

  override onLoad(): void {
    this.addPiece(this.hammer);
  }

  /** The builder's hammer drives in what it is brought to, and goes back into his hand. */
  protected override judge(hammer: Node): boolean {
    const hit = this.nails.findIndex((nail) => nail.overlaps(hammer));
    if (hit < 0) return false;
    this.sendHome(hammer);
    this.drive(hit + 1);
    return true;
  }

  onBtn(_touch: Touch, data: string): void {
    this.drive(Number(data));
  }

  private drive(number: number): void {
    const nail = this.nails[number - 1];
    if (this.btnState[number] === 1) return;
    this.btnState[number] = 1;
    this.onClickSound();
    tween(
      nail,
      by(0.2, { y: -DEPTH }),
      call(() => {
        audio.playEffect(this.kvorm_qev_collideStone);
        if (WRONG.includes(number)) this.crack(nail, number);
        else this.fasten();
      }),
    );
  }

  /** A split board is a slip: the table can still be mended. */
  private crack(nail: Node, number: number): void {
    this.cracks[WRONG.indexOf(number)].active = true;
    tween(
      nail,
      delay(0.4),
      call(() => this.gameBase.showWrong(nail, 0.3)),
    );
  }

  private fasten(): void {
    this.smashIndex++;
    if (this.smashIndex !== 2) return;
    this.gameBase.gameRight();
  }
}
