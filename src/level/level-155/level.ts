import { SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  delay,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** A cupid with a drawn bow, and a couple who won't look at each other. His aim isn't what it was. */
@component('kvorm_qev_level-155')
export class Level_155 extends SelfContained {
  /** Holds what answers a tap with a miss. */
  screenNode!: Node;
  heartNode1: Node | null = null;
  heartNode2: Node | null = null;
  arrowNode!: Node;
  obliqueLineNode!: Node;
  straightLineNode!: Node;
  /** What the arrow hits. */
  buttNode!: Node;
  headNode!: Node;
  legNode!: Node;
  /** The dog's face, and how it looks afterwards. */
  head!: Sprite;
  snickerSpriteFrame!: Picture;
  surprisedNode!: Node;
  hitSound!: Sound;
  dogSound!: Sound;

  override onLoad(): void {
    for (const node of [...this.screenNode.children, this.heartNode1, this.heartNode2])
      node?.on('start', this.wrongAt, this);
  }

  shootArrowHandle(): void {
    if (this.isWin) return;
    this.isWin = true;
    this.obliqueLineNode.active = false;
    this.straightLineNode.active = true;
    this.onClickSound();
    tween(
      this.arrowNode,
      to(0.25, this.buttNode.position, 'expoOut'),
      call(() => audio.playEffect(this.hitSound)),
      delay(0.5),
      call(() => tween(this.buttNode, to(0.1, { opacity: 255 }))),
      delay(0.1),
      call(() => {
        this.headNode.active = true;
        this.legNode.active = true;
      }),
      delay(0.8),
      call(() => {
        audio.playEffect(this.dogSound);
        this.head.frame = this.snickerSpriteFrame;
        this.surprisedNode.active = true;
        this.succeed({ start: 0.5, solved: 0.2, finished: 2 }, true);
      }),
    );
  }
}
