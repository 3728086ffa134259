import { takeBy } from '../../component/gesture';
import { HomingPieceLevel } from '../../component/piece-level';
import { remark } from '../../component/remark';
import { audio, call, component, Label, type Node, type Sound, to, tween } from '../../engine';

/** Seconds in which a pig doesn't grunt again. */
const QUIET = 0.7;

/** Three pigs with their weights. The heaviest hides three more, and the last of them is the lightest. */
@component('kvorm_qev_level-561')
export class Level_561 extends HomingPieceLevel {
  /** Two pigs to be weighed, and their mother. */
  m1!: Node;
  m2!: Node;
  m3!: Node;
  /** Who comes out from behind her. */
  m4!: Node;
  m5!: Node;
  m6!: Node;
  /** Where the wrong marks of the first two of them show. */
  erroRef4!: Node;
  erroRef5!: Node;
  /** What one sees of the hidden ones. */
  tails: Node[] = [];
  /** What they say to whoever pulls at them. */
  knock!: Node;
  scaleAudio!: Sound;
  pig!: Sound;

  /** How many have come out. */
  pigIndex = 0;
  /** One is coming out just now. */
  only1 = false;
  isOnPig = false;
  protected override readonly pause = 0;

  override onLoad(): void {
    const { m1: heavyPig, m2: lightPig, m3: sow, m4: firstPiglet, m5: secondPiglet, m6: thirdPiglet } = this;
    sow.children[0].children[0].get(Label).string = '333KG';
    for (const piece of [heavyPig, lightPig, firstPiglet, secondPiglet]) this.addPiece(piece);
    for (const hidden of [firstPiglet, secondPiglet, thirdPiglet]) {
      hidden.scale = 0;
      hidden.children[0].active = false;
    }
    takeBy(sow, this.tails);
    sow.on('end', this.callOut, this);
    sow.on('cancel', () => void (this.state === 1 || remark(this.knock)), this);
  }

  private callOut(): void {
    const { m4: firstPiglet, m5: secondPiglet, m6: thirdPiglet } = this;
    if (this.state === 1 || this.only1) return;
    this.only1 = true;
    const next = [firstPiglet, secondPiglet, thirdPiglet][this.pigIndex];
    this.tails[this.pigIndex].active = false;
    this.pigIndex++;
    audio.playEffect(this.scaleAudio);
    if (next === thirdPiglet) this.state = 1;
    tween(
      next,
      to(0.2, { scale: 1 }),
      call(() => this.weigh(next)),
    );
  }

  private weigh(piglet: Node): void {
    const { m6: thirdPiglet } = this;
    const [weight] = piglet.children;
    weight.put({ active: true, opacity: 0 });
    tween(weight, to(0.2, { opacity: 255 }));
    this.only1 = false;
    if (piglet === thirdPiglet) this.scheduleOnce(() => this.gameBase.gameRight(), 0.4);
  }

  protected override judge(): boolean {
    return false;
  }

  /** Whoever taps a pig has named it. */
  protected override tapped(piece: Node): void {
    this.sendHome(piece);
  }

  protected override onRelease(): void {
    this.onPig();
  }

  private onPig(): void {
    if (this.isOnPig) return;
    this.isOnPig = true;
    audio.playEffect(this.pig);
    this.scheduleOnce(() => {
      this.isOnPig = false;
    }, QUIET);
  }

  protected override marked(piece: Node): Node {
    const { m4: firstPiglet, m5: secondPiglet } = this;
    if (piece === firstPiglet) return this.erroRef4;
    return piece === secondPiglet ? this.erroRef5 : piece;
  }
}
