import {
  audio,
  by,
  call,
  component,
  jumpTo,
  type Node,
  parallel,
  type Sound,
  scaleBy,
  to,
  tween,
} from '../../engine';
import { timeline } from '../gesture';
import { Full } from './full';

/** From where the lid drops, and how large it lies there. */
const DROP = 50;
const SHUT = 1.1;

/** When the suitcase is full, its lid drops. */
@component('SuitcaseLevel')
export class SuitcaseLevel extends Full {
  items: Node[] = [];
  /** The lid. */
  gai!: Node;
  /** What hangs out of it, and whose that is. */
  hanging!: Node;
  hangsFrom: Node | null = null;
  boxing!: Sound;
  /** Doesn't want to be packed, but knows how a full suitcase is shut: by sitting on it. */
  helper!: Node;
  helperSound!: Sound;

  private isRefusing = false;

  protected get packed(): readonly Node[] {
    return this.items;
  }

  override start(): void {
    super.start();
    this.helper.on('start', this.refuse, this);
  }

  private refuse(): void {
    if (this.isWin || this.isRefusing) return;
    this.isRefusing = true;
    audio.playEffect(this.helperSound);
    const shake = [-9, 18, -18, 9].map((angle) => by(0.07, { angle }));
    tween(
      this.helper,
      ...shake,
      call(() => {
        this.isRefusing = false;
      }),
    );
  }

  protected onFull(): void {
    timeline(this, {
      0.9: () => this.shut(),
      1.3: () => this.sitDown(),
      2.2: () => this.succeed({ start: 0.5, solved: 0.2, finished: 1 }, true),
    });
  }

  private shut(): void {
    const { gai, hanging, hangsFrom } = this;
    if (hangsFrom && hangsFrom.worldPosition.x > gai.worldPosition.x) hanging.scaleX *= -1;
    gai.put({ active: true, y: gai.y - DROP, opacity: 50, scale: 2 });
    const fall = parallel<Node>(
      to(0.3, { scale: SHUT }, 'cubicIn'),
      to(0.3, { opacity: 255 }),
      by(0.3, { y: DROP }),
    );
    tween(
      gai,
      fall,
      call(() => audio.playEffect(this.boxing)),
    );
  }

  /** One hop onto the lid, which gives a little. */
  private sitDown(): void {
    const { gai, helper } = this;
    helper.zIndex = gai.zIndex + 1;
    tween(
      helper,
      parallel<Node>(jumpTo(0.5, { x: gai.x, y: gai.y + 10 }, 190), scaleBy(0.5, 1.4)),
      call(() => {
        audio.playEffect(this.helperSound);
        tween(gai, to(0.08, { scaleY: SHUT * 0.93 }), to(0.25, { scaleY: SHUT }, 'backOut'));
      }),
    );
  }
}
