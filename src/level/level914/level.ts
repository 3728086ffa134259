import { Homes, makeDraggable } from '../../component/gesture';
import { QuietLevel } from '../../component/numbered-level';
import {
  audio,
  call,
  component,
  hide,
  type Node,
  type Sound,
  sequence,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far things can be carried: not over the bars, nor out of sight. */
const REACH = { left: -375, right: 375, bottom: -410, top: 350 };

/** The key to the locked room is in a pocket, and its owner won't give it away. A magnet doesn't ask. */
@component('kvorm_qev_level914')
export class Level914 extends QuietLevel {
  /** He has it in his pocket: the magnet finds it wherever one holds it to him. */
  pocketNode!: Node;
  /** What looks out of the pocket. */
  bow!: Node;
  keyNode!: Node;
  electricNode!: Node;
  doorNode1!: Node;
  doorNode2!: Node;
  girlNode!: Node;
  magnetNode!: Node;
  pinNode!: Node;
  axeNode!: Node;
  electricAudio!: Sound;

  /** 1 once the key is free, 2 once the door is open. */
  state = 0;
  private posList!: Homes;

  override onLoad(): void {
    const things = [this.magnetNode, this.pinNode, this.axeNode, this.keyNode];
    this.posList = new Homes(things);
    for (const thing of things) this.setTouch(thing);
  }

  private setTouch(thing: Node): void {
    makeDraggable(thing, this, {
      when: () => this.state !== 2,
      isRaised: true,
      within: REACH,
      onDrop: () => this.release(thing),
    });
  }

  private release(thing: Node): void {
    if (thing === this.magnetNode) this.attract();
    else if (thing === this.keyNode && thing.overlaps(this.doorNode1)) this.open();
    else {
      this.posList.send(thing);
      if (thing !== this.axeNode) return;
      this.playBtnAudio();
      this.wrongAt(thing);
    }
  }

  private attract(): void {
    const { magnetNode, electricNode } = this;
    if (!magnetNode.overlaps(this.pocketNode)) {
      this.posList.send(magnetNode);
      this.wrongAt(magnetNode);
      return;
    }
    if (this.state !== 0) return;
    this.state = 1;
    audio.playEffect(this.electricAudio);
    electricNode.active = true;
    tween(
      electricNode,
      sequence<Node>(...[0.6, 0.5, 0.6, 0.5].map((scale) => to(0.1, { scale }))),
      to(0.1, { opacity: 0 }),
      hide(),
      call(() => {
        this.posList.send(magnetNode);
        this.bow.active = false;
        this.keyNode.active = true;
      }),
    );
  }

  private open(): void {
    if (this.state !== 1) return;
    this.state = 2;
    this.isEnd = true;
    for (const gone of [this.keyNode, this.doorNode1]) gone.active = false;
    for (const come of [this.doorNode2, this.girlNode]) come.active = true;
    this.playBtnAudio();
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 0.5);
  }

  /** Knocking doesn't open it. */
  onBtn({ target }: Touch, data: string): void {
    if (this.state !== 2 && Number(data) !== 2) this.wrongAt(target);
  }
}
