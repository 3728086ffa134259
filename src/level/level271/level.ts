import { isTap } from '../../component/gesture';
import { LooseThings } from '../../component/numbered-level';
import { remark } from '../../component/remark';
import {
  audio,
  by,
  component,
  distance,
  type Node,
  type Picture,
  repeat,
  type Sound,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** The right mark stands this far below the biscuit, clear of the guest, or above it when that lies low. */
const ASIDE = 190;
const LOW = -420;

/** Nothing here can be eaten, until two of the things lie on each other. */
@component('kvorm_qev_level271')
export class Level271 extends LooseThings {
  dish!: Node;
  cushion!: Node;
  footprint!: Node;
  clock!: Node;
  bucket!: Node;
  /** What the two make: a biscuit, from which somebody has had a bite. */
  biscuit!: Sprite;
  bitten!: Picture;
  biteSound!: Sound;
  /** Who left the footprint, and has the bite. */
  guest!: Node;
  /** What he thinks of whenever something else is touched. */
  wish!: Node;

  /** This near the cushion has to lie to the footprint. */
  readonly targetDis = 80;

  override onLoad(): void {
    const things = [this.dish, this.cushion, this.footprint, this.clock, this.bucket];
    for (const thing of things) this.click_event(thing);
    for (const thing of [this.dish, this.clock, this.bucket])
      thing.on('end', (touch) => !this.isEnd && isTap(touch) && this.onBtn(thing), this);
    this.node.on('start', this.dream, this);
  }

  protected look(): void {
    if (distance(this.footprint.position, this.cushion.position) < this.targetDis) this.bake();
  }

  private dream(): void {
    if (!this.wish.active) remark(this.wish);
  }

  private bake(): void {
    this.isEnd = true;
    tween(this.cushion, to(0.5, this.footprint.position));
    this.scheduleOnce(() => {
      this.footprint.active = false;
      this.biscuit.frame = this.bitten;
      audio.playEffect(this.biteSound);
      tween(this.guest, repeat<Node>(3, by(0.12, { y: 22 }), by(0.12, { y: -22 })));
    }, 0.6);
    this.scheduleOnce(() => {
      const { cushion } = this;
      this.celebrateAt(cushion, { x: 0, y: cushion.y < LOW ? ASIDE : -ASIDE });
    }, 1);
  }
}
