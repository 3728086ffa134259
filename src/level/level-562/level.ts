import { follow } from '../../component/gesture';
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
  /** The digits of the wind's speed, and the board on which they hang. */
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
    this.home = this.m5.position;
    this.hope = this.gunner.frame;
    for (const digit of [this.m2, this.m3]) {
      digit.on('start', () => this.gameBase.playClickSound(), this);
      digit.on('move', (touch) => follow(digit, touch), this);
      digit.on('lift', () => this.changeWeather(), this);
    }
  }

  /** What the sign says: only the digits on it count, from left to right. */
  private get wind(): number {
    const hanging = [this.m2, this.m3].filter((digit) => digit.overlaps(this.m4));
    const digits = hanging.sort((a, b) => a.x - b.x).map(({ children }) => children[0].get(Label).source);
    return Number(digits.join(''));
  }

  private changeWeather(): void {
    const name = this.wind < STORM ? 'breeze' : 'storm';
    if (name !== this.weather.currentClip) this.weather.play(name);
  }

  /** The button fires. */
  onSheet(): void {
    this.blocker.active = true;
    audio.playEffect(this.fireSound);
    this.m5.active = true;
    if (this.wind < STORM) this.hit();
    else this.miss();
  }

  private hit(): void {
    const { m1, m5 } = this;
    const land = () => {
      m1.active = false;
      m5.active = false;
      audio.playEffect(this.boom1);
      this.getComponent(ClipPlayer)?.play();
      this.gameBase.gameRight(1);
    };
    tween(m5, jumpTo(0.8, m1.position, 200, 1), call(land));
  }

  private miss(): void {
    const { m5, m6, home } = this;
    const meet = () => {
      m6.active = true;
      audio.playEffect(this.tornado);
      tween(m6, to(1.1, { x: home.x + 60 }, 'sineIn'));
    };
    m6.position = vec(380, TURNS.y - 60);
    tween(
      m5,
      parallel(to(0.5, TURNS, 'quadOut'), call(meet)),
      parallel(jumpTo(0.8, vec(home.x + 40, TURNS.y), 60, 3), rotateTo(0.8, 1080)),
      call(() => this.mourn()),
    );
  }

  private mourn(): void {
    const { m5, m6, home, gunner } = this;
    m5.put({ active: false, position: home, angle: 0 });
    m6.active = false;
    gunner.frame = this.crying;
    audio.playEffect(this.nanhaiku);
    this.gameBase.showWrong(this.m1);
    const hopeAgain = () => {
      gunner.frame = this.hope;
      this.blocker.active = false;
    };
    tween(this.node, delay(1), call(hopeAgain));
  }
}
