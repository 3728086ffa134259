import { LevelRules } from '../../component/level-base';
import {
  audio,
  by,
  call,
  component,
  distance,
  hide,
  length,
  type Node,
  type Point,
  parallel,
  type Sound,
  scaled,
  set,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So many balloons have to go; one carries a child softly down. */
const ENOUGH = 3;

/** How far a child sags with each balloon that goes, in units. */
export const SAG = 34;

/** How a balloon flies off. */
const AWAY = { up: 1100, seconds: 1.2 };

/** So near a string a finger cuts it, and so often it is looked at on its way. */
const [NEAR, GRAIN] = [26, 8];

/** Four balloons carry a child away. Three of them are too many: they burst, or fly off once their strings are cut. */
@component('kvorm_qev_level-632')
export class Level_632 extends LevelRules {
  /** The balloons, named by their places in the row, and their strings in the same order. */
  balloon!: Node;
  line!: Node;
  /** Places along each string. */
  ways!: Point[][];
  boy0!: Node;
  /** The child on its way down, with "balloon" and "line" for the one that is left. */
  boy1!: Node;
  /** What is seen of a balloon for a moment. */
  shreds!: Node;
  popSound!: Sound;
  snip!: Sound;
  /** Who begins here cuts a string, or has touched nothing. */
  sky!: Node;

  private clickAmount = 0;
  private hasCut = false;

  override onLoad(): void {
    for (const balloon of this.balloon.children) {
      balloon.on('start', this.touchStart, this);
      balloon.on('lift', () => this.touchEnd(balloon), this);
    }
    for (const place of [this.sky, ...this.line.children]) {
      place.on('start', () => void (this.hasCut = false), this);
      place.on('move', this.cut, this);
      place.on('lift', this.cutOrMiss, this);
    }
  }

  private touchStart(): void {
    if (!this.isWin) this.gameBase.onClickSound();
  }

  private touchEnd(balloon: Node): void {
    if (this.isWin || !balloon.active) return;
    balloon.active = false;
    this.burst(balloon);
    this.letGo(balloon);
  }

  private cut({ location, delta }: Touch): void {
    const steps = Math.max(1, Math.ceil(length(delta) / GRAIN));
    for (let step = steps - 1; step >= 0 && !this.isWin; step--) {
      const balloon = this.heldAt(subtract(location, scaled(delta, step / steps)));
      if (!balloon) continue;
      this.hasCut = true;
      audio.playEffect(this.snip);
      balloon.offOwner(this);
      balloon.reparent(this.node);
      tween(balloon, by(AWAY.seconds, { y: AWAY.up }, 'quadIn'), hide());
      this.letGo(balloon);
    }
  }

  /** The balloon whose string is the nearest at a place. */
  private heldAt(place: Point): Node | null {
    const point = this.line.toLocal(place);
    const far = ({ name }: Node) => Math.min(...this.ways[Number(name)].map((one) => distance(one, point)));
    const held = this.balloon.children.filter(({ active }) => active).sort((a, b) => far(a) - far(b));
    return held.length > 0 && far(held[0]) < NEAR ? held[0] : null;
  }

  private cutOrMiss(touch: Touch): void {
    this.cut(touch);
    if (!this.hasCut) this.wrongAt(touch);
  }

  /** One balloon carries the child no more. */
  private letGo(balloon: Node): void {
    this.line.child(Number(balloon.name))!.active = false;
    this.clickAmount++;
    if (this.clickAmount === ENOUGH) this.comeDown();
    else tween(this.boy0, by(0.5, { y: -SAG }, 'backOut'));
  }

  private burst({ worldPosition }: Node): void {
    const { shreds } = this;
    audio.playEffect(this.popSound);
    stopAll(shreds);
    shreds.active = true;
    shreds.worldPosition = worldPosition;
    const fly = parallel<Node>(to(0.3, { scale: 1.3 }, 'quadOut'), to(0.3, { opacity: 0 }));
    tween(
      shreds,
      set({ scale: 0.6, opacity: 255 }),
      fly,
      call(() => void (shreds.active = false)),
    );
  }

  private comeDown(): void {
    const { boy0, boy1 } = this;
    this.isWin = true;
    const left = Number(this.balloon.children.find(({ active }) => active)!.name);
    for (const part of ['balloon', 'line']) boy1.child(part)!.child(left)!.active = true;
    boy0.active = false;
    boy1.active = true;
    this.gameBase.gameRight(1);
  }
}
