import { LevelBase } from '../../component/level-base';
import {
  add,
  audio,
  by,
  component,
  type Node,
  normalized,
  type Picture,
  type Point,
  randomOf,
  repeat,
  type Sound,
  type Sprite,
  scaled,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Seconds between two hops of the decoy. */
const HOP_EVERY = 0.8;
/** The decoy's way out of a hole, in units of the mask. */
const [BELOW, ABOVE] = [-126, 32];
/** The mask lies this far under its hole. */
const MASK_DROP = 117;
/** How far a pupil looks to the side. */
const LOOK = 5;

/**
 * A hot dog hops from hole to hole, and everybody stares at it.
 * The one to hit is the mole, who stands among the onlookers.
 */
@component('kvorm_qev_level-163')
export class Level_163 extends LevelBase {
  caves: Node[] = [];
  hotDog!: Node;
  /** The window through which the hot dog rises. */
  hotDogMask!: Node;
  susliks!: Node;
  susliksFace!: Sprite;
  susliksCryFace!: Picture;
  /** The onlookers' eyes, each with a pupil "eyes_ball"; the last two are the mole's. */
  eyes: Node[] = [];
  animals: Node[] = [];
  hitSound!: Sound;

  private caveIndex = 1;
  private hitCount = 0;
  private counter = 0;
  private animalOriginPos: Point[] = [];

  override start(): void {
    this.animalOriginPos = this.animals.map((animal) => animal.position);
    this.hotDog.on('start', this.onHotDog, this);
    this.susliks.on('start', this.onMole, this);
    for (const animal of this.animals) animal.on('start', this.onAnimal, this);
    this.showHotDog(1);
  }

  override update(dt: number): void {
    super.update(dt);
    this.counter += dt;
    if (this.counter > HOP_EVERY && this.isGame) this.hop();
  }

  private showHotDog(index: number): void {
    const { hotDog, hotDogMask, caves } = this;
    this.caveIndex = index;
    stopAll(hotDog);
    hotDogMask.position = add(caves[index].position, { x: 0, y: -MASK_DROP });
    hotDog.y = BELOW;
    tween(hotDog, to(0.3, { y: ABOVE }));
    for (const eye of this.eyes) {
      const pupil = eye.child('eyes_ball')!;
      const towards = normalized(subtract(hotDogMask.worldPosition, eye.worldPosition));
      stopAll(pupil);
      tween(pupil, to(0.2, scaled(towards, LOOK)));
    }
  }

  /** To another hole, never the same. */
  private hop(): void {
    this.counter = 0;
    this.showHotDog(randomOf([0, 1, 2].filter((index) => index !== this.caveIndex)));
  }

  private onHotDog(touch: Touch): void {
    this.hop();
    this.hitCount++;
    if (this.hitCount % 3 === 0) this.showWrong(touch);
    this.onClickSound();
  }

  private onMole(): void {
    if (!this.isGame) return;
    this.susliksFace.frame = this.susliksCryFace;
    for (const eye of this.eyes.slice(4)) eye.active = false;
    audio.playEffect(this.hitSound);
    this.gameRight(0.8);
  }

  private onAnimal({ currentTarget: animal }: Touch): void {
    if (!this.isGame) return;
    stopAll(animal);
    animal.position = this.animalOriginPos[this.animals.indexOf(animal)];
    const shake = [-5, 5, 5, -5].map((x) => by(0.05, { x }));
    tween(animal, repeat(2, ...shake));
  }
}
