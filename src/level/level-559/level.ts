/*
 * Lets the player drag two barking dogs and the gate between them, and wins when the gate no
 * longer covers the way. Loading hides the calm dogs, sets the barking ones in motion and starts
 * the noise. After each release `judge` looks at the piece; on success it silences the noise and
 * swaps the barking dogs for the calm ones.
 */
import { HomingPieceLevel } from '../../component/piece-level';
import { audio, by, component, contains, forever, type Node, type Sound, to, tween } from '../../engine';

/** Two dogs bark at each other through a gate. Without the gate they have nothing to say. */
@component('kvorm_qev_level-559')
export class Level_559 extends HomingPieceLevel {
  /** The dogs as they bark (1, 3) and as they are (2, 4). */
  m1!: Node;
  m2!: Node;
  m3!: Node;
  m4!: Node;
  /** The gate, and the way that it shuts. */
  m5!: Node;
  m6!: Node;
  dogWang!: Sound;

  protected override readonly pause = 0.2;
  /**
   * Kept from the start of the barking, so that both the win and `onDisable` can pause that very
   * sound.
   */
  private dogWangID: ReturnType<typeof audio.playEffect> = null!;

  override onLoad(): void {
    const { m1: barkingLeft, m2: calmLeft, m3: barkingRight, m4: calmRight, m5: gate } = this;
    calmLeft.active = false;
    calmRight.active = false;
    this.pulse(barkingLeft);
    this.verticalAnimtion2(barkingRight);
    // The calm dogs and the way are left out, so they can't be dragged.
    for (const piece of [barkingLeft, barkingRight, gate]) this.addPiece(piece);
    this.dogWangID = audio.playEffect(this.dogWang, true);
  }

  /**
   * The barking would otherwise go on after the level has been left unsolved.
   */
  override onDisable(): void {
    audio.pause(this.dogWangID);
  }

  private pulse(dog: Node): void {
    tween(dog, forever(to(0.1, { scale: 1.1 }), to(0.1, { scale: 1 })));
  }

  /**
   * The two relative steps cancel out, so the dog trembles around wherever it is instead of being
   * pulled to a fixed point.
   */
  private verticalAnimtion2(dog: Node): void {
    tween(dog, forever(by(0.1, { x: -5, y: -5 }), by(0.1, { x: 5, y: 5 })));
  }

  protected override onRelease(): void {
    this.gameBase.onClickSound();
  }

  protected override judge(piece: Node): boolean {
    const { m1: barkingLeft, m2: calmLeft, m3: barkingRight, m4: calmRight, m5: gate, m6: way } = this;
    // Dogs never solve it, wherever they are dropped. The gate is 190 wide and the way 70, both
    // centred on x = 0, so a shift of less than 60 sideways still covers it.
    if (piece !== gate || contains(gate.worldBox(), way.worldBox())) return false;
    this.state = 1;
    tween(gate, to(0.2, { opacity: 0 }));
    audio.pause(this.dogWangID);
    for (const loud of [barkingLeft, barkingRight]) loud.active = false;
    for (const quiet of [calmLeft, calmRight]) quiet.active = true;
    this.gameBase.gameRight(0.3);
    return true;
  }
}
