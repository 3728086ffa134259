import { Homes, isTap, makeDraggable } from '../../component/gesture';
import { QuietLevel } from '../../component/numbered-level';
import { remark } from '../../component/remark';
import {
  audio,
  by,
  call,
  component,
  delay,
  type Node,
  parallel,
  screen,
  sequence,
  type Touch,
  tween,
} from '../../engine';

/** So far up a finger has to go until a book is out of the way. */
const LIFTED = 100;

/** Two have shared a bar of chocolate. One can't hide it, and the others hide behind their books. */
@component('kvorm_qev_level1155')
export class Level1155 extends QuietLevel {
  teacher!: Node;
  boy!: Node;
  girl1!: Node;
  girl2!: Node;
  girlFace1!: Node;
  girlFace2!: Node;
  /** The books before their faces. */
  skirt1!: Node;
  skirt2!: Node;
  redCirle1!: Node;
  redCirle2!: Node;
  /** What the teacher says to those who only suspect. */
  challenge!: Node;

  override onLoad(): void {
    for (const node of [this.teacher, this.girlFace2]) node.on('end', this.wrongAt, this);
    const homes = new Homes([this.boy]);
    makeDraggable(this.boy, this, {
      when: () => !this.isEnd,
      onDrop: (touch) => {
        homes.send(this.boy);
        this.judge(touch);
      },
    });
    for (const cover of [this.skirt1, this.skirt2]) {
      cover.on('move', this.onCover, this);
      cover.on('lift', this.judge, this);
      cover.on('end', (touch) => isTap(touch) && remark(this.challenge), this);
    }
  }

  private onCover(touch: Touch): void {
    const { currentTarget: cover, startLocation, location } = touch;
    if (this.isEnd || location.y - startLocation.y < LIFTED) return;
    this.playBtnAudio();
    if (cover === this.skirt1) this.reveal();
    else {
      this.girl2.active = false;
      this.girlFace2.active = true;
    }
    cover.active = false;
  }

  /** Nothing that is let go before the win was right. */
  private judge(touch: Touch): void {
    const { currentTarget } = touch;
    if (!isTap(touch)) this.scheduleOnce(() => this.wrongAt(currentTarget), 0.2);
  }

  /** Both are ringed, and he hops over to her. */
  private reveal(): void {
    this.isEnd = true;
    this.girl1.active = false;
    this.girlFace1.active = true;
    const ring = (circle: Node) =>
      call(() => {
        audio.playEffect(this.rightAudio);
        circle.active = true;
      });
    const hop = sequence<Node>(
      by(0.15, { y: 50 }),
      by(0.15, { y: -50 }),
      call(() => this.playBtnAudio()),
    );
    tween(
      this.boy,
      delay(0.4),
      ring(this.redCirle1),
      delay(0.4),
      ring(this.redCirle2),
      delay(0.7),
      call(() => {
        for (const circle of [this.redCirle1, this.redCirle2]) circle.active = false;
        this.boy.scaleX *= -1;
      }),
      parallel<Node>(sequence<Node>(hop, hop, hop, hop), by(1.2, { x: screen.width / 2 })),
      delay(0.1),
      call(() => this.playRightAction(this.node, { x: 155, y: -325 })),
    );
  }
}
