import { Homes, makeDraggable } from '../../component/gesture';
import { QuietLevel } from '../../component/numbered-level';
import {
  audio,
  by,
  component,
  delay,
  hide,
  type Node,
  repeat,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How high he stands. */
const PILE = 74;

/** Ming has grown a head over night. So have his shoes. */
@component('kvorm_qev_level1285')
export class Level1285 extends QuietLevel {
  /** The insoles. */
  m2!: Node;
  /** Where they lie: they have to be clear of it. */
  m4!: Node;
  /** His friend, who shakes with laughter: his first child, and his third one then. */
  m3!: Node;
  face1!: Node;
  face2!: Node;
  dialogueNode2!: Node;
  /** All of him that stands on the insoles. */
  him!: Node;
  /** Names what he stands on. */
  tag!: Node;
  /** What he says of himself, as long as he can. */
  claim!: Node;
  brotherSmile!: Sound;

  override onLoad(): void {
    const { m2 } = this;
    const homes = new Homes([m2]);
    const release = () => {
      if (!m2.overlaps(this.m4)) return this.santaClausAnimation();
      homes.send(m2);
      this.scheduleOnce(() => this.wrongAt(m2), 0.2);
    };
    makeDraggable(m2, this, { when: () => !this.isEnd, onDrop: release });
  }

  private santaClausAnimation(): void {
    this.isEnd = true;
    for (const gone of [this.m2, this.tag]) tween(gone, to(0.3, { opacity: 0 }), hide());
    tween(this.him, by(0.25, { y: -PILE }, 'bounceOut'));
    this.scheduleOnce(() => this.confess(), 0.3);
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 2);
  }

  private confess(): void {
    this.face1.active = false;
    this.face2.active = true;
    this.claim.active = false;
    const [friend, , amused] = this.m3.children;
    friend.active = false;
    amused.active = true;
    this.horizontalAnimtion(this.m3);
    this.dialogueAnim2();
    audio.playEffect(this.brotherSmile);
  }

  private horizontalAnimtion(node: Node): void {
    tween(node, repeat<Node>(3, by(0.1, { x: 5 }), by(0.1, { x: -5 })));
  }

  private dialogueAnim2(): void {
    this.dialogueNode2.put({ active: true, scale: 0.1 });
    tween(this.dialogueNode2, to(0.1, { scale: 1 }), delay(1.5), to(0.1, { scale: 0.1 }), hide());
  }

  /** Pointing at him explains nothing. */
  onBtn(touch: Touch): void {
    this.wrongAt(touch);
  }
}
