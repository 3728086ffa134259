import { callPiece, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { SearchGlass, showsWhole, slideGlass, stampRing } from '../../component/search-glass';
import { ClipPlayer, component, type Node, subtract } from '../../engine';

/** Seconds in which a found key jumps out, before it can be taken. */
const JUMP = 0.67;

/** Two keys are hidden in the dark, one for each cage. A magnifying glass shows them. */
@component('kvorm_qev_level-445')
export class Level_445 extends LevelRules {
  /** The glass; its first child is the lens. */
  mirror!: Node;
  /** What only the lens shows: child i belongs to key i. */
  maskNode!: Node;
  /** Entry i of each list belongs to key i. */
  /** Each key shines until it is found. */
  glints: Node[] = [];
  girlNode: Node[] = [];
  lockGirlNode: Node[] = [];
  lockedNode: Node[] = [];
  unlockingNode: Node[] = [];
  keyNode: Node[] = [];
  redCirle: Node[] = [];
  checkNode: Node[] = [];

  /** Something plays, or all is done: nothing can be moved. */
  private isAnim = false;
  /** The keys that have been found. */
  private readonly findKey: number[] = [];

  override onLoad(): void {
    this.keyNode.forEach(callPiece);
    makeDraggable(this.mirror, this, {
      when: () => !this.isAnim,
      onStart: () => this.gameBase.onClickSound(),
      onMove: ({ delta }) => {
        // The drag has moved the glass already: only what it shows has to stay.
        this.mirror.position = subtract(this.mirror.position, delta);
        this.slide(delta);
      },
      onEnd: () => this.search(),
    });
  }

  private slide(way: { x: number; y: number }): void {
    slideGlass(this.mirror, this.mirror.get(SearchGlass).seen, way);
  }

  private search(): void {
    const [lens] = this.mirror.children;
    const found = this.keyNode.findIndex((key, i) => !this.findKey.includes(i) && showsWhole(lens, key));
    if (found < 0) return;
    this.findKey.push(found);
    this.glints[found].active = false;
    const key = this.keyNode[found];
    const ring = this.redCirle[found];
    this.slide(subtract(this.mirror.parent!.toLocal(key.worldPosition), this.mirror.position));
    this.isAnim = true;
    stampRing(ring, () => {
      ring.active = false;
      key.opacity = 255;
      this.maskNode.children[found].active = false;
      key.getComponent(ClipPlayer)?.play();
      this.scheduleOnce(() => {
        this.isAnim = false;
        makeDraggable(key, this, {
          when: () => !this.isAnim,
          isRaised: true,
          onStart: () => this.gameBase.onClickSound(),
          onMove: () => this.tryLock(found),
        });
      }, JUMP);
    });
  }

  private tryLock(index: number): void {
    const key = this.keyNode[index];
    if (!key.active || !this.gameBase.isIntersects(key, this.checkNode[index])) return;
    for (const shut of [this.lockedNode, this.lockGirlNode]) shut[index].active = false;
    for (const open of [this.unlockingNode, this.girlNode]) open[index].active = true;
    key.active = false;
    this.gameBase.playRightStarSound();
    if (this.keyNode.some(({ active }) => active)) return;
    this.isAnim = true;
    this.gameBase.gameRight();
  }
}
