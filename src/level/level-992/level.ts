import { PieceLevel } from '../../component/piece-level';
import { audio, call, component, type Node, type Sound, to, tween } from '../../engine';

/** Where a hat belongs, and what changes when it is there. */
interface Match {
  hat: Node;
  target: Node;
  bare: Node;
  hatted: Node;
  sound: Sound;
}

/** Two hats for two bearded men, only one of whom is what he looks like. */
@component('kvorm_qev_level-992')
export class Level_992 extends PieceLevel {
  /** The heads. */
  m1!: Node;
  m2!: Node;
  /** Those two with their hats: the second and the first. */
  m3!: Node;
  m4!: Node;
  /** The hats. */
  m5!: Node;
  m6!: Node;
  /** Those two without. */
  m7!: Node;
  m8!: Node;
  Merry_Christmas!: Sound;
  sister_laugh!: Sound;

  private readonly placed = new Set<Node>();

  override onLoad(): void {
    const { m5: redHat, m6: woolHat } = this;
    for (const hat of [redHat, woolHat]) this.addPiece(hat);
  }

  protected override judge(hat: Node): boolean {
    const {
      m1: pyjamasHead,
      m2: coatHead,
      m3: coatInHat,
      m4: pyjamasInHat,
      m5: redHat,
      m7: pyjamas,
      m8: coat,
    } = this;
    const match: Match =
      hat === redHat
        ? { hat, target: pyjamasHead, bare: pyjamas, hatted: pyjamasInHat, sound: this.Merry_Christmas }
        : { hat, target: coatHead, bare: coat, hatted: coatInHat, sound: this.sister_laugh };
    // A hat that is on its way to a head, or on it, can't be taken back.
    if (this.placed.has(hat)) return true;
    if (!hat.overlaps(match.target)) return false;
    this.placed.add(hat);
    this.isWin = this.placed.size === 2;
    this.putOn(match);
    return true;
  }

  private putOn({ hat, target, bare, hatted, sound }: Match): void {
    tween(
      hat,
      to(0.3, target.position),
      call(() => {
        hat.active = false;
        bare.active = false;
        hatted.active = true;
        this.scheduleOnce(() => {
          this.verticalAnimtion(hatted);
          audio.playEffect(sound);
        }, 0.1);
        this.scheduleOnce(() => this.finish(), 0.6);
      }),
    );
  }

  private finish(): void {
    const { m3: coatInHat, m4: pyjamasInHat } = this;
    if (coatInHat.active && pyjamasInHat.active) this.gameBase.gameRight();
  }
}
