import { glide, makeDraggable } from '../../component/gesture';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import { audio, call, component, type Node, type Point, type Sound, to, tween } from '../../engine';

/** The edges between which he runs, his pace, and the seconds that he rests in between. */
const [LEFT, RIGHT, SPEED, REST] = [-553.694, 519.698, 5000, 2];
/** Where he takes off. */
const FALL = { x: 165.089, y: -172.724, angle: -24.494 };
const LYING = 2;

/** He is too fast for every sign. What stops him lies on the ground. */
@component('kvorm_qev_level-91')
export class Level_91 extends SelfContained {
  /** What can be put on the road; the first one trips him. */
  goodsRootNode!: Node;
  lightningManNode!: Node;
  dropLightningManNode!: Node;
  roadNode!: Node;
  /** Where a thing comes to lie. */
  appointNode!: Node;
  fallAudio!: Sound;
  clickAudio!: Sound;

  isFly = false;
  totalTime = REST;
  /** What lies on the road, and where it came from. */
  private lying: { thing: Node; home: Point } | null = null;

  override start(): void {
    for (const thing of this.goodsRootNode.children) {
      const home = thing.position;
      makeDraggable(thing, this, {
        when: (touch) => !isMultiTouch(touch) && this.gameState === GameState.Playing,
        onEnd: () => this.drop(thing, home),
      });
    }
    this.isFly = true;
  }

  private drop(thing: Node, home: Point): void {
    if (!thing.overlaps(this.roadNode)) {
      glide(thing, home, 0.3);
      return;
    }
    this.gameState = LYING;
    this.isWin = thing === this.goodsRootNode.children[0];
    tween(
      thing,
      to(0.1, this.appointNode.position),
      call(() => {
        audio.playEffect(this.clickAudio);
        this.lying = { thing, home };
      }),
    );
  }

  override update(dt: number): void {
    const runner = this.lightningManNode;
    if (this.gameState === GameState.Solved || !this.isFly) return;
    this.totalTime += dt;
    const from = runner.x;
    if (this.totalTime >= REST) runner.x += dt * SPEED;
    if (this.lying && from < this.appointNode.x && runner.x >= this.appointNode.x) this.meet(this.lying);
    if (this.gameState === GameState.Solved || runner.x < RIGHT) return;
    runner.x = LEFT;
    audio.playEffect(this.clickAudio);
    this.totalTime = 0;
  }

  /** Whatever doesn't trip him is swept off the road. */
  private meet({ thing, home }: { thing: Node; home: Point }): void {
    this.lying = null;
    if (thing !== this.goodsRootNode.children[0]) {
      this.wrongAt(thing);
      glide(thing, home, 0.3);
      this.gameState = GameState.Playing;
      return;
    }
    const runner = this.lightningManNode;
    runner.x = this.appointNode.x;
    tween(
      runner,
      to(0.1, FALL),
      call(() => {
        runner.active = false;
        this.dropLightningManNode.active = true;
        audio.playEffect(this.fallAudio);
      }),
    );
    this.solve({ start: 0.5, solved: 0.2, finished: 1 });
  }
}
