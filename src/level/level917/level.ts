import { callScrolled, Homes, makeDraggable } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import { component, type Node, type Touch } from '../../engine';

/** So far the scene can be pulled to the right: then the switch shows. */
const FURTHEST = 300;

/** Everybody holds something against the wind. Nobody looks where it comes from. */
@component('kvorm_qev_level917')
export class Level917 extends NumberedLevel {
  /** The background: a drag on it pulls the whole scene. */
  touchNode!: Node;
  /** All that moves with it. */
  world!: Node;
  fanNode1!: Node;
  fanNode2!: Node;
  girlNode1!: Node;
  girlNode2!: Node;
  boardNode!: Node;
  skirtNode!: Node;
  cameraNode!: Node;

  state = 0;
  private posList!: Homes;
  protected override readonly quakes = false;
  protected override readonly remindsOfHint = false;

  override onLoad(): void {
    callScrolled(this.world);
    this.touchNode.on('move', this.pan, this);
    const things = [this.boardNode, this.skirtNode, this.cameraNode];
    this.posList = new Homes(things);
    for (const thing of things) {
      makeDraggable(thing, this, {
        when: () => this.state === 0,
        isRaised: true,
        onEnd: () => this.release(thing),
      });
    }
  }

  private pan({ delta }: Touch): void {
    if (this.state === 0) this.world.x = Math.max(0, Math.min(FURTHEST, this.world.x + delta.x));
  }

  private release(thing: Node): void {
    const isHeldUp = thing.overlaps(this.girlNode1);
    this.posList.send(thing);
    if (thing !== this.cameraNode && !isHeldUp) return;
    this.playBtnAudio();
    this.playWrongAction(thing);
  }

  onClickFan(): void {
    if (this.state !== 0) return;
    this.state = 1;
    this.isEnd = true;
    this.playBtnAudio();
    for (const gone of [this.fanNode1, this.girlNode1]) gone.active = false;
    for (const come of [this.fanNode2, this.girlNode2]) come.active = true;
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 0.5);
  }

  onBtn(touch: Touch): void {
    this.wrongAt(touch);
  }
}
