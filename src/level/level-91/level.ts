import { glide, makeDraggable } from '../../component/gesture';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import { audio, call, component, type Node, type Sound, to, tween } from '../../engine';

/** The edges between which he runs, his pace, and the seconds that he rests in between. */
const [LEFT, RIGHT, SPEED, REST] = [-553.694, 519.698, 5000, 2];
/** Where he takes off. */
const FALL = { x: 165.089, y: -172.724, angle: -24.494 };
/** Something lies on the road. */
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

  override start(): void {
    for (const thing of this.goodsRootNode.children) {
      makeDraggable(thing, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isWin,
        onDrop: () => this.drop(thing),
      });
    }
    this.isFly = true;
  }

  private drop(thing: Node): void {
    if (this.gameState !== GameState.Playing || !thing.overlaps(this.roadNode)) return;
    this.isWin = thing === this.goodsRootNode.children[0];
    glide(thing, this.appointNode.position, 0.1).ended.then((end) => {
      if (end !== 'done') return;
      audio.playEffect(this.clickAudio);
      this.gameState = LYING;
    });
  }

  override update(dt: number): void {
    const runner = this.lightningManNode;
    if (this.gameState === GameState.Solved || !this.isFly) return;
    this.totalTime += dt;
    if (this.totalTime >= REST) runner.x += dt * SPEED;
    if (this.gameState === LYING && runner.overlaps(this.goodsRootNode.children[0])) {
      this.trip();
      return;
    }
    if (runner.x < RIGHT) return;
    runner.x = LEFT;
    audio.playEffect(this.clickAudio);
    this.totalTime = 0;
  }

  private trip(): void {
    const runner = this.lightningManNode;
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
