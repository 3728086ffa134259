import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  by,
  call,
  component,
  contains,
  delay,
  type Node,
  type Sound,
  type Touch,
  tween,
} from '../../engine';

/** How far a blow drives a nail in. */
const DEPTH = 102;
/** The nails with nothing under them but the board. */
const WRONG = [2, 3];

/** Four nails in a wobbly table: two hold its legs, the other two split the board. */
@component('kvorm_qev_level-703')
export class Level_703 extends PieceLevel {
  /** The crack under the nail that holds nothing. */
  m5!: Node;

  /** In their order. */
  nails: Node[] = [];

  /** Which nails are in already, by their numbers. */
  btnState = [0, 0, 0, 0, 0];
  smashIndex = 0;
  kvorm_qev_collideStone!: Sound;

  override onLoad(): void {
    for (const nail of this.nails) {
      // Whoever strikes once more where its head was hasn't meant the ground.
      const stood = nail.worldBox();
      nail.touchParts.outline = (point) => nail.holds(point) || contains(stood, point);
    }
  }

  onBtn(_touch: Touch, data: string): void {
    const number = Number(data);
    const nail = this.nails[number - 1];
    if (this.btnState[number] === 1) return;
    this.btnState[number] = 1;
    this.onClickSound();
    this.isWin = this.btnState[1] + this.btnState[4] === 2;
    tween(
      nail,
      by(0.2, { y: -DEPTH }),
      call(() => {
        audio.playEffect(this.kvorm_qev_collideStone);
        if (WRONG.includes(number)) this.crack(nail);
        else this.fasten();
      }),
    );
  }

  /** A split board is a slip: the table can still be mended. */
  private crack(nail: Node): void {
    this.m5.put({ active: true, x: nail.x });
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
