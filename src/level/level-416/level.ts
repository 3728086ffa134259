import { DaubRules } from '../../component/daub-game';
import { makeDraggable, takeBy } from '../../component/gesture';
import { PolygonMask } from '../../component/polygon-mask';
import {
  add,
  audio,
  component,
  type Node,
  type Point,
  PolygonCollider,
  type Sound,
  subtract,
} from '../../engine';

/** How much one wipe clears. */
const RADIUS = 70;

/** With the right glasses and a lens one sees through a wall of paper. */
@component('kvorm_qev_level-416')
export class Level_416 extends DaubRules {
  /** The lens; its children are its upper and its lower edge. */
  mirror!: Node;
  /** All that one sees of it, with the handle. */
  ring!: Node;
  /** What the lens shows; its children keep their place while it moves. */
  maskNode!: Node;
  glassesNode!: Node;
  /** The light from the glasses to the lens. */
  polygonMaskNode!: Node;
  /** He without the glasses, his eyes first, and he with them, their edges first. */
  face0!: Node;
  face1!: Node;
  /** The parcel, and what was in it. */
  girl0!: Node;
  girl1!: Node;
  xiuSound!: Sound;

  isPairGlasses = false;

  protected readonly thresholds = [0.8];
  protected override readonly drawableAtStart = [];

  override onLoad(): void {
    super.onLoad();
    const { glassesNode, face0 } = this;
    makeDraggable(glassesNode, this, {
      when: () => !this.isPairGlasses,
      onMove: () => glassesNode.overlaps(face0.children[0]) && this.putOn(),
    });
  }

  override start(): void {
    super.start();
    const { daubGame } = this;
    const [brush] = daubGame.daubs;
    brush.init(RADIUS);
    takeBy(this.mirror, [this.ring]);
    // The lens clears what it shows, wherever it is held.
    daubGame.onItemDragStart = (_index, { location }) =>
      brush.aim(subtract(this.mirror.worldPosition, location));
    daubGame.onItemDragMove = (_index, { delta }) => this.moveWindow(delta);
    daubGame.onItemDragEnd = () => {
      brush.canDraw = true;
    };
  }

  private putOn(): void {
    this.isPairGlasses = true;
    this.glassesNode.active = false;
    this.face0.active = false;
    for (const node of [this.face1, this.polygonMaskNode, this.mirror, this.maskNode]) node.active = true;
    this.daubGame.daubs[0].canDraw = true;
    audio.playEffect(this.xiuSound);
    this.shine();
  }

  private moveWindow(way: Point): void {
    this.maskNode.position = add(this.maskNode, way);
    for (const child of this.maskNode.children) child.position = subtract(child, way);
    this.shine();
  }

  /** The light goes where the lens goes. */
  private shine(): void {
    const [upper, lower] = this.face1.children;
    const ends = [upper, this.mirror.child('0')!, this.mirror.child('1')!, lower];
    this.polygonMaskNode.get(PolygonCollider).points = ends.map((end) =>
      this.polygonMaskNode.toLocal(end.worldPosition),
    );
    this.polygonMaskNode.get(PolygonMask).draw();
  }

  protected override onFull(): void {
    this.maskNode.child(0)!.active = false;
    this.girl0.active = false;
    this.girl1.active = true;
    this.gameBase.gameRight(1);
  }
}
