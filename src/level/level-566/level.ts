import { glide } from '../../component/gesture';
import { HomingPieceLevel } from '../../component/piece-level';
import { audio, component, type Node, randomOf, type Sound, to, tween } from '../../engine';

/** Seconds in which a cat says nothing more. */
const SILENCE = 0.8;

/** Five cats. Four can be carried about; the fifth is part of the rug. */
@component('kvorm_qev_level-566')
export class Level_566 extends HomingPieceLevel {
  m1!: Node;
  m2!: Node;
  m3!: Node;
  m4!: Node;
  /** Rings the odd one. */
  m5!: Node;
  cat0!: Sound;
  cat1!: Sound;

  private isOnCat = false;

  override onLoad(): void {
    const { m5: ring } = this;
    for (const cat of [this.m1, this.m2, this.m3, this.m4]) this.addPiece(cat);
    ring.opacity = 0;
  }

  onCat(): void {
    const { m5: ring } = this;
    this.state = 1;
    tween(ring, to(0.3, { opacity: 255 }));
    this.scheduleOnce(() => this.gameBase.gameRight(), 0.7);
  }

  protected override touchEnd(cat: Node): void {
    if (this.state === 1) return;
    this.isClicked = false;
    this.onCatAudio();
    glide(cat, this.posList[cat.name], 0.1);
    this.scheduleOnce(() => this.gameBase.showWrong(cat), 0.5);
  }

  private onCatAudio(): void {
    if (this.isOnCat) return;
    this.isOnCat = true;
    audio.playEffect(randomOf([this.cat1, this.cat0]));
    this.scheduleOnce(() => {
      this.isOnCat = false;
    }, SILENCE);
  }
}
