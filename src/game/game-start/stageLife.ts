/*
 * Runs the endless tweens of the meadow. They are all set off once in `start` and run
 * independently, each with its own period.
 */
import {
  by,
  Component,
  call,
  component,
  delay,
  forever,
  type Node,
  randomNumber,
  repeat,
  Sprite,
  set,
  to,
  tween,
} from '../../engine';
import { mascotFaces } from '../../look/logo';

/** Clouds come back on the other side. */
const BEYOND = 500;

/** Keeps the start screen's meadow alive: it breathes, winks and looks round. */
@component('Stage')
export class Stage extends Component {
  /**
   * The scenery's prefab fills in this field and those below; `start` relies on none of the nodes
   * being null.
   */
  clouds: Node[] = [];
  hero: Node | null = null;
  guest: Node | null = null;
  thinker: Node | null = null;
  laugher: Node | null = null;
  grazer: Node | null = null;

  override start(): void {
    const { clouds, hero, guest, thinker, laugher, grazer } = this;
    for (const cloud of clouds) this.drift(cloud);
    this.greet(hero!);
    tween(
      guest!,
      forever(delay(3.5), to(0.25, { y: -12 }, 'backOut'), delay(1.4), to(0.2, { y: -92 }, 'quadIn')),
    );
    tween(thinker!, forever(to(1.6, { angle: 3 }, 'sineInOut'), to(1.6, { angle: -2 }, 'sineInOut')));
    // The two offsets cancel out, so she lands where she stood, however often this repeats.
    const giggle = repeat(3, by(0.09, { y: 9 }, 'quadOut'), by(0.09, { y: -9 }, 'quadIn'));
    tween(laugher!, forever(delay(2.2), giggle));
    tween(
      grazer!,
      forever(delay(1.2), to(0.3, { angle: 7 }, 'sineInOut'), delay(0.9), to(0.3, { angle: 0 })),
    );
  }

  /** Breathes, and winks with a light in its lamp. */
  private greet(hero: Node): void {
    // Read once, before the tween changes it: 1.2 swells to about 1.214 by 1.182 and returns to
    // exactly 1.2.
    const { scale } = hero;
    const breath = to(1.1, { scaleX: scale * 1.012, scaleY: scale * 0.985 }, 'sineInOut');
    tween(hero, forever(breath, to(1.1, { scaleX: scale, scaleY: scale }, 'sineInOut')));
    const face = hero.child('face')!.get(Sprite);
    const lamp = hero.child('idea')!;
    const wink = () => {
      face.frame = mascotFaces.wink;
      tween(lamp, to(0.16, { scale: 1.28 }, 'backOut'), delay(0.3), to(0.2, { scale: 1 }));
    };
    const look = () => {
      face.frame = mascotFaces.open;
    };
    // The eye opens after 0.45 seconds while the lamp needs 0.66, still well before the next wink.
    tween(face.node, forever(delay(2.6), call(wink), delay(0.45), call(look)));
  }

  private drift(cloud: Node): void {
    const speed = randomNumber(9, 16);
    // Time follows from distance, so the speed stays even: at 10 a second, a cloud at -250 first
    // needs 75 seconds, then 100 for each full crossing.
    const cross = (from: number) => to((BEYOND - from) / speed, { x: BEYOND });
    tween(cloud, cross(cloud.x), forever(set({ x: -BEYOND }), cross(-BEYOND)));
  }
}
