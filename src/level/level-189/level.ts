import { ActionUtils } from '../../component/action-utils';
import { follow, Homes } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  add,
  audio,
  call,
  component,
  length,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** What comes so near to the feeding point is served. */
const SERVED = 70;
/** The one of the draggables that is right: an animal, standing among the others. */
const ANSWER = 3;
/** The meal: so many laps of the tongue, one every so many seconds. */
const [LAPS, LAP] = [31, 0.1];

/** A cat sits before an empty bowl. No dish on offer is right: what belongs in there comes out of a cow. */
@component('kvorm_qev_level-189')
export class Level_189 extends LevelBase {
  /** Three dishes, and the answer. */
  items: Node[] = [];
  eposNode!: Node;
  faces: Sprite[] = [];
  /** The faces once all is well. */
  faceFrameArr: Picture[] = [];
  animalLayer!: Node;
  discLayer!: Node;
  wenhao!: Node;
  /** The last of them is the answer, too. */
  animals: Node[] = [];
  matchSound!: Sound;
  loveDragon!: Node;

  private animalOriginPos!: Homes;
  private itemStartPos!: Homes;
  private readonly held = new Set<Node>();

  override start(): void {
    this.animalOriginPos = new Homes(this.animals);
    this.itemStartPos = new Homes(this.items);
    for (const animal of this.animals) animal.on('start', this.onAnimal, this);
    for (const item of this.items) {
      this.regTouchEvent(
        item,
        () => this.take(item),
        (touch) => this.move(item, touch),
        () => this.letGo(item),
      );
    }
  }

  private onAnimal({ currentTarget: animal }: Touch): void {
    if (!this.isGame) return;
    stopAll(animal);
    animal.position = this.animalOriginPos.of(animal);
    tween(animal, ActionUtils.shackAction(0.4, -5));
  }

  private take(item: Node): void {
    this.held.add(item);
    this.onClickSound();
    if (item === this.items[ANSWER] && this.isGame) item.reparent(this.discLayer);
  }

  private move(item: Node, touch: Touch): void {
    if (!this.held.has(item) || !this.isGame) return;
    follow(item, touch);
    const way = subtract(this.eposNode.worldPosition, item.worldPosition);
    if (length(way) >= SERVED) return;
    if (item === this.items[ANSWER]) {
      this.serve(item, way);
      return;
    }
    this.showWrong(touch);
    this.itemStartPos.send(item);
    this.held.delete(item);
  }

  private letGo(item: Node): void {
    if (!this.held.delete(item) || !this.isGame) return;
    if (item === this.items[ANSWER]) item.reparent(this.animalLayer);
    this.itemStartPos.send(item);
  }

  private serve(item: Node, way: Point): void {
    this.gameRight(1.5);
    stopAll(item);
    tween(
      item,
      to(0.2, add(item.position, way)),
      call(() => this.feast()),
    );
  }

  private feast(): void {
    audio.playEffect(this.matchSound);
    this.loveDragon.active = true;
    for (const [index, face] of this.faces.entries()) face.frame = this.faceFrameArr[index];
    this.wenhao.active = false;
    this.schedule(() => this.onClickSound(), LAP, LAPS - 1);
  }
}
