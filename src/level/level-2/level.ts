import { Rubbing } from '../../component/rubbing';
import { component, instantiate, type Node, type Point, to, tween } from '../../engine';

/** Where a finger parts the sea, water runs off in strips so wide and so long, which fade on their way. */
const STRIP = { width: 20, height: 1000 };
/** So far the troughs of the waves are below the upper edge of the sea's picture. */
const SURF = 30;
/** No more of them at a time: each runs for two seconds. */
const MOST_STRIPS = 40;

/** A phone lies at the bottom of the sea. Fingers part the water, until all of it runs off. */
@component('kvorm_qev_level-2')
export class Level_2 extends Rubbing {
  bigSea!: Node;
  /** What each strip is a copy of. */
  sea!: Node;
  /** The phone in the arms of whoever found it. */
  found!: Node;
  frame1!: Node;
  photo!: Node;
  wow!: Node;

  seaList: Node[] = [];

  protected override readonly radius = 20;
  protected readonly enough = 0.8;
  protected override readonly lookedAt = 2;

  override start(): void {
    super.start();
    this.wow.scale = 0;
  }

  override onDaubCallBack(point: Point, ratio: number): void {
    const place = this.daubCom.displayNode!.parent!.toWorld(point);
    // From there the sea has run off.
    if (this.isWin && !this.daubCom.checkCollision(place)) return;
    this.soundRubbing();
    const strip = this.addStrip(place);
    if (this.isWin) sink(strip);
    else if (ratio >= this.enough) this.onEnough();
  }

  private addStrip(place: Point): Node {
    if (this.seaList.length === MOST_STRIPS) this.seaList.shift()?.destroy();
    const strip = instantiate(this.sea);
    // Behind the sea: it runs where the bed is laid free.
    this.sea.parent!.add(strip);
    const sea = this.daubCom.displayNode!.worldBox();
    strip.worldPosition = { x: place.x, y: Math.min(place.y, sea.y + sea.height - SURF) };
    strip.put({ active: true, width: STRIP.width, height: 0 });
    tween(strip, to(2, { height: STRIP.height }));
    tween(strip, to(2, { opacity: 0 }, 'quadIn'));
    this.seaList.push(strip);
    return strip;
  }

  protected onEnough(): void {
    this.isWin = true;
    for (const water of [this.bigSea, ...this.seaList]) sink(water);
    this.found.active = false;
    this.frame1.opacity = 255;
    tween(this.photo, to(1, { opacity: 255 }));
    this.scheduleOnce(() => {
      this.gameRight();
      tween(this.wow, to(0.3, { scale: 1 }, 'backOut'));
    }, 1);
  }
}

const sink = (water: Node) => tween(water, to(1, { y: water.y - STRIP.height }, 'quadIn'));
