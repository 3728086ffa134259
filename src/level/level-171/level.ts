import { Homes, makeDraggable } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  add,
  audio,
  call,
  component,
  Figure,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Drawn over all that stands in the scene. */
const FRONT = 100;

/** Three animals in the rain, each with a shelter of its own. The bird dares to go to its house once the dog has left. */
@component('kvorm_qev_level-171')
export class Level_171 extends SelfContained {
  rainbowSound!: Sound;
  /** The places where the animals are dry, named like them. */
  containerRootNode!: Node;
  rainbowNode!: Node;
  bigRainNode!: Node;
  smallRainNode!: Node;
  birdNode!: Node;
  catNode!: Node;
  dogNode!: Node;
  bgNode!: Node;
  barkSound!: Sound;

  /** Who sits in which shelter. */
  private pairNode: (Node | null)[] = [];
  private matchAmount = 0;
  private goodsRootNode: Node[] = [];
  private startPos!: Homes;

  override start(): void {
    this.pairNode = this.containerRootNode.children.map(() => null);
    this.goodsRootNode = [this.birdNode, this.catNode, this.dogNode];
    this.startPos = new Homes(this.goodsRootNode);
    this.bgNode.on('end', this.onClickSound, this);
    for (const animal of this.goodsRootNode) {
      makeDraggable(animal, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isSheltered(animal),
        onDrop: (touch) => this.release(animal, touch),
      });
    }
  }

  private isSheltered(animal: Node): boolean {
    return this.pairNode.includes(animal);
  }

  /** Judges all shelters, whoever was let go. */
  private release(released: Node, touch: Touch): void {
    let isTaken = false;
    for (const [index, shelter] of this.containerRootNode.children.entries()) {
      const animal = this.goodsRootNode.find(
        (animal) => animal.name === shelter.name && animal.overlaps(shelter),
      );
      if (!animal || this.pairNode[index]) continue;
      if (animal === this.birdNode && !this.isSheltered(this.dogNode)) {
        this.bark();
        this.goBack(released, touch);
        return;
      }
      this.pairNode[index] = animal;
      this.matchAmount++;
      isTaken = true;
      tween(
        animal,
        to(0.2, shelter.position),
        call(() => this.arrive(animal)),
      );
    }
    if (!isTaken) this.goBack(released, touch);
  }

  private goBack(animal: Node, { delta }: Touch): void {
    this.errorNode!.position = add(animal.position, delta);
    this.slip();
    this.startPos.send(animal, 0.3, 'expoOut');
  }

  /** The dog tells why the bird turns back. */
  private bark(): void {
    audio.playEffect(this.barkSound);
    this.dogNode.getComponent(Figure)?.play('barks');
  }

  private arrive(animal: Node): void {
    this.onClickSound();
    animal.getComponent(Figure)?.play('dry');
    if (animal === this.catNode) animal.setSiblingIndex(FRONT);
    if (animal === this.dogNode) this.birdNode.getComponent(Figure)?.play('dares');
    if (this.matchAmount < this.goodsRootNode.length || this.isWin) return;
    this.isWin = true;
    tween(this.bigRainNode, to(0.8, { opacity: 0 }));
    tween(
      this.smallRainNode,
      to(0.8, { opacity: 0 }),
      call(() => this.shine()),
    );
  }

  private shine(): void {
    audio.playEffect(this.rainbowSound);
    this.rainbowNode.active = true;
    this.succeed({ start: 1.3, solved: 0.2, finished: 2 }, true);
  }
}
