import { follow, glide } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  type Figure,
  jumpTo,
  Label,
  type Node,
  type Picture,
  type Point,
  parallel,
  rotateTo,
  type Sound,
  type Sprite,
  to,
  tween,
  vec,
} from '../../engine';

/** From this wind on, in metres a second, no ball gets through. */
const STORM = 10;
/** A plate so near to a nail hangs on it; any other one falls into the grass. */
const NEAR = 40;
/** At the foot of the sign, or before the target. */
const grassAt = (x: number): number => (x < 90 ? -60 : -270);
/** How far a ball gets against it. */
const TURNS = vec(30, 96);

/**
 * The ball would hit the target if it weren't for the wind. The weather keeps to what the sign says, and its digits
 * only hang on nails.
 */
@component('kvorm_qev_level-562')
export class Level_562 extends LevelRules {
  /** The target. */
  m1!: Node;
  /** The digits of the wind's speed, and the nails on which they hang. */
  m2!: Node;
  m3!: Node;
  m4!: Node;
  /** The cannon ball. */
  m5!: Node;
  /** What the storm sends to meet it. */
  m6!: Node;
  /** Keeps fingers away while the ball flies. */
  blocker!: Node;
  weather!: Figure;
  gunner!: Sprite;
  crying!: Picture;
  nanhaiku!: Sound;
  boom1!: Sound;
  tornado!: Sound;
  fireSound!: Sound;

  private home: Point = vec();
  private hope: Picture | null = null;

  override onLoad(): void {
    const { m2: five, m3: three, m5: ball } = this;
    this.home = ball.position;
    this.hope = this.gunner.frame;
    for (const digit of [five, three]) {
      digit.on('start', () => this.gameBase.playClickSound(), this);
      digit.on('move', (touch) => follow(digit, touch), this);
      digit.on('lift', () => this.letGo(digit), this);
    }
  }

  /** What the sign says, from left to right. */
  private get wind(): number {
    const hanging = [this.m2, this.m3].filter((digit) => this.nailOf(digit));
    const digits = hanging.sort((a, b) => a.x - b.x).map(({ children }) => children[0].get(Label).source);
    return Number(digits.join(''));
  }

  /** A nail holds one digit. */
  private nailOf(digit: Node): Node | undefined {
    const other = digit === this.m2 ? this.m3 : this.m2;
    return this.m4.children.find((nail) => nail.distanceTo(digit) < Math.min(NEAR, nail.distanceTo(other)));
  }

  private letGo(digit: Node): void {
    const nail = this.nailOf(digit);
    if (nail) glide(digit, digit.parent!.toLocal(nail.worldPosition), 0.1);
    else glide(digit, vec(digit.x, Math.min(digit.y, grassAt(digit.x))), 0.5, 'bounceOut');
    this.changeWeather();
  }

  private changeWeather(): void {
    const name = this.wind < STORM ? 'breeze' : 'storm';
    if (name !== this.weather.currentClip) this.weather.play(name);
  }

  /** The button fires. */
  onSheet(): void {
    const { m5: ball } = this;
    this.blocker.active = true;
    audio.playEffect(this.fireSound);
    ball.active = true;
    if (this.wind < STORM) this.hit();
    else this.miss();
  }

  private hit(): void {
    const { m1: target, m5: ball } = this;
    const land = () => {
      target.active = false;
      ball.active = false;
      audio.playEffect(this.boom1);
      this.getComponent(ClipPlayer)?.play();
    };
    tween(ball, jumpTo(0.8, target.position, 200, 1), call(land));
    this.gameBase.gameRight(1.8);
  }

  private miss(): void {
    const { m5: ball, m6: tornado, home } = this;
    const meet = () => {
      tornado.active = true;
      audio.playEffect(this.tornado);
      tween(tornado, to(1.1, { x: home.x + 60 }, 'sineIn'));
    };
    tornado.position = vec(380, TURNS.y - 60);
    tween(
      ball,
      parallel(to(0.5, TURNS, 'quadOut'), call(meet)),
      parallel(jumpTo(0.8, vec(home.x + 40, TURNS.y), 60, 3), rotateTo(0.8, 1080)),
      call(() => this.mourn()),
    );
  }

  private mourn(): void {
    const { m5: ball, m6: tornado, home, gunner, m1: target } = this;
    ball.put({ active: false, position: home, angle: 0 });
    tornado.active = false;
    gunner.frame = this.crying;
    audio.playEffect(this.nanhaiku);
    this.gameBase.showWrong(target);
    const hopeAgain = () => {
      gunner.frame = this.hope;
      this.blocker.active = false;
    };
    tween(this.node, delay(1), call(hopeAgain));
  }
}
