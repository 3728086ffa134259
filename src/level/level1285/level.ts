import { isTap, makeDraggable } from '../../component/gesture';
import { QuietLevel } from '../../component/numbered-level';
import {
  audio,
  by,
  component,
  delay,
  hide,
  type Node,
  type Point,
  repeat,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How high he stands, and how far he can be pulled aside. */
const [PILE, ASIDE] = [74, 150];

/** Ming has grown a head over night. So have his shoes. */
@component('kvorm_qev_level1285')
export class Level1285 extends QuietLevel {
  /** The insoles. */
  m2!: Node;
  /** His friend, who shakes with laughter: his first child, and his third one then. */
  m3!: Node;
  face1!: Node;
  face2!: Node;
  dialogueNode2!: Node;
  /** All of him that stands on the insoles. */
  him!: Node;
  /** Nothing to do with it. */
  bystanders: Node[] = [];
  /** Names what he stands on. */
  tag!: Node;
  /** What he says of himself, as long as he can. */
  claim!: Node;
  brotherSmile!: Sound;

  private home!: Point;

  override onLoad(): void {
    const { m2, him } = this;
    this.home = him.position;
    // Who tugs at them has found them, and so has who points at them, or at their name.
    makeDraggable(m2, this, { when: () => !this.isEnd, onEnd: () => this.santaClausAnimation() });
    const { x, y } = him;
    const within = { left: x - ASIDE, right: x + ASIDE, bottom: y - PILE };
    makeDraggable(him, this, { when: () => !this.isEnd, within, onDrop: () => this.comeDown() });
    for (const bystander of this.bystanders) bystander.on('lift', this.wrongAt, this);
    this.tag.on('lift', () => !this.isEnd && this.santaClausAnimation(), this);
  }

  private santaClausAnimation(): void {
    for (const gone of [this.m2, this.tag]) tween(gone, to(0.3, { opacity: 0 }), hide());
    this.comeDown();
  }

  /** Either what held him up is gone, or he was pulled down from it. */
  private comeDown(): void {
    const { him, home } = this;
    this.isEnd = true;
    tween(him, to(0.25, { y: home.y - PILE }, 'bounceOut'));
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
    if (isTap(touch)) this.wrongAt(touch);
  }
}
