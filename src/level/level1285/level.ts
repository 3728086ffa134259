import { Homes, makeDraggable } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import { audio, by, component, type Node, repeat, type Sound, type Touch, to, tween } from '../../engine';

/** Ming has grown a head over night. So have his shoes. */
@component('kvorm_qev_level1285')
export class Level1285 extends NumberedLevel {
  /** The insoles, and what they have to leave. */
  m2!: Node;
  m4!: Node;
  /** His friend, who shakes with laughter: shows its third child then. */
  m3!: Node;
  face1!: Node;
  face2!: Node;
  dialogueNode2!: Node;
  /** All of him that stands on the insoles. */
  him!: Node;
  brotherSmile!: Sound;

  state = 0;
  protected override readonly quakes = false;
  protected override readonly remindsOfHint = false;

  override onLoad(): void {
    const homes = new Homes([this.m2]);
    makeDraggable(this.m2, this, {
      when: () => this.state === 0,
      onEnd: () => (this.m2.overlaps(this.m4) ? void homes.send(this.m2, 0.2) : this.santaClausAnimation()),
    });
  }

  private santaClausAnimation(): void {
    this.state = 1;
    this.isEnd = true;
    // What held him up is gone.
    tween(this.him, to(0.25, { y: this.him.y - 74 }, 'bounceOut'));
    this.face1.active = false;
    this.face2.active = true;
    this.dialogueNode2.active = true;
    this.m3.children[2].active = true;
    tween(this.m3, repeat<Node>(6, by(0.05, { x: 8 }), by(0.1, { x: -16 }), by(0.05, { x: 8 })));
    audio.playEffect(this.brotherSmile);
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 1.2);
  }

  /** Pointing at him explains nothing. */
  onBtn(touch: Touch): void {
    this.wrongAt(touch);
  }
}
