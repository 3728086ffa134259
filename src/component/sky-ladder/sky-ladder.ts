import {
  audio,
  by,
  Component,
  call,
  component,
  delay,
  events,
  forever,
  hide,
  jumpTo,
  type Node,
  type Point,
  parallel,
  repeat,
  type Sound,
  to,
  tween,
} from '../../engine';

declare global {
  interface GameEvents {
    began_run: [];
    screen_touch: [];
    skyLadder_Right: [];
    skyLadder_Wrong: [];
  }
}

/** Units a second, and the height at which the climber has arrived. */
const [SPEED, TOP] = [60, 320];
/** The climber changes sides so often in a second. */
const STEPS = 5;

/** By these the ladder and its level talk to each other. */
export const LadderEvent = {
  Began: 'began_run',
  Touched: 'screen_touch',
  Right: 'skyLadder_Right',
  Wrong: 'skyLadder_Wrong',
} as const;

/** Somebody climbs a ladder all alone, as long as nobody touches the screen. */
@component('skyLadder')
export class SkyLadder extends Component {
  /** Turns all the time. */
  m1!: Node;
  /** The climber. */
  m2!: Node;
  /** What is shot, and what shoots it. */
  m3!: Node;
  m4!: Node;
  /** Stands where the gun appears. */
  m5!: Node;
  /** The glory at the top. */
  m6!: Node;
  /** What the climber says before the climb. */
  m7!: Node;
  climb!: Sound;
  kvorb_qev_bullet!: Sound;
  climber_death!: Sound;
  kvorm_qev_star!: Sound;

  /** 1 once the climb has ended, well or badly. */
  state = 0;
  /** The climber holds still. */
  only1 = true;
  /** Seconds of climbing. */
  time = 0;
  private climbID = 0;

  override onLoad(): void {
    const { m1: rays, m3: bullet, m4: gun, m6: glory } = this;
    for (const hidden of [bullet, gun, glory]) hidden.active = false;
    tween(rays, forever(by(4, { angle: -360 })));
    this.node.on('end', this.shoot, this);
  }

  override onDestroy(): void {
    audio.stop(this.climbID);
  }

  onStartAction({ currentTarget }: { currentTarget: Node }): void {
    // Whoever was shot before the start has nothing left to climb for.
    if (this.state === 1) return;
    currentTarget.active = false;
    this.only1 = false;
    this.climbID = audio.playEffect(this.climb, true);
    this.m7.active = false;
    events.emit(LadderEvent.Began);
  }

  pauseRun(): void {
    audio.pause(this.climbID);
    this.only1 = true;
  }

  resumeRun(): void {
    audio.resume(this.climbID);
    this.only1 = false;
  }

  override update(dt: number): void {
    const { m2: climber } = this;
    if (this.only1) return;
    this.time += dt;
    climber.scaleX = Math.trunc(this.time * STEPS) % 2 === 0 ? -1 : 1;
    climber.y += SPEED * dt;
    if (climber.y > TOP && this.state === 0) this.arrive();
  }

  private arrive(): void {
    const { m2: climber, m6: glory } = this;
    const arrived = glory.child('arrived')!;
    this.state = 1;
    this.only1 = true;
    glory.active = true;
    audio.stop(this.climbID);
    audio.playEffect(this.kvorm_qev_star);
    events.emit(LadderEvent.Right);
    // He is the one who now sits in the clouds, and comes down into them.
    climber.opacity = 0;
    const { y } = arrived;
    arrived.y = glory.toLocal(climber.worldPosition).y;
    tween(arrived, to(0.3, { y }, 'quadIn'));
  }

  // ---- A touch -----------------------------------------------------------------------------------------

  shoot(): void {
    if (this.state === 1) return;
    events.emit(LadderEvent.Touched);
    this.state = 1;
    this.only1 = true;
    const { m2: climber, m3: bullet, m4: gun, m5: unarmed } = this;
    const target = climber.position;
    const angle = this.getAngle(bullet.position, target);
    bullet.active = true;
    gun.active = true;
    unarmed.active = false;
    this.m7.active = false;
    tween(gun, to(0.2, { angle }));
    tween(
      bullet,
      to(0.2, { angle }),
      delay(0.1),
      call(() => {
        this.verticalAnimtion(climber);
        audio.playEffect(this.kvorb_qev_bullet);
      }),
      to(0.4, target),
      call(() => this.hit()),
    );
  }

  private hit(): void {
    const { m2: climber, m3: bullet, m4: gun, m5: unarmed } = this;
    audio.stop(this.climbID);
    gun.active = false;
    unarmed.active = true;
    bullet.opacity = 0;
    audio.playEffect(this.climber_death);
    tween(
      climber,
      by(0.1, { x: 50, y: 150 }),
      delay(0.1),
      parallel<Node>(jumpTo(0.6, { x: 250, y: -640 }, 100, 1), by(0.4, { angle: -90 })),
      hide(),
    );
    this.scheduleOnce(() => events.emit(LadderEvent.Wrong), 1.2);
  }

  verticalAnimtion(node: Node): void {
    tween(node, repeat(5, by(0.05, { x: -5 }), by(0.05, { x: 5 })));
  }

  /** The direction from one point to another, in degrees. */
  getAngle(from: Point, into: Point): number {
    return (Math.atan2(into.y - from.y, into.x - from.x) * 180) / Math.PI;
  }
}
