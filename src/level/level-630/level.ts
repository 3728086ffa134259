import { LevelRules } from '../../component/level-base';
import { remarkAlone } from '../../component/remark';
import {
  call,
  component,
  distance,
  type Node,
  type Point,
  parallel,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Seconds that a finger has to stay until somebody can't resist. */
const RESIST = 1;

/** Four mosquitoes, and nobody did it. Hold out a finger: one of them gets a red belly. */
@component('kvorm_qev_level-630')
export class Level_630 extends LevelRules {
  /** Takes the touches; its children are the mosquitoes. */
  game!: Node;
  /** The red belly. */
  state1!: Node;
  /** What each of them says when somebody only points. */
  denials: Node[] = [];

  /** How each of them sits on the finger. */
  private angleArr = [-30, 30, -30, 30];
  private startPos: Point[] = [];
  private isPause = false;
  private time = 0;
  private isStartRed = false;

  override onLoad(): void {
    const { game } = this;
    this.startPos = game.children.map(({ position }) => position);
    game.on('start', this.offer, this);
    game.on('move', this.gather, this);
    game.on('lift', this.takeAway, this);
  }

  override update(dt: number): void {
    if (!this.isPause) return;
    this.time += dt;
    if (this.time < RESIST || this.isStartRed) return;
    this.isStartRed = true;
    tween(this.state1, to(0.2, { opacity: 255 }));
  }

  private offer(touch: Touch): void {
    if (this.isStartRed) return;
    this.gameBase.onClickSound();
    this.isPause = true;
    this.gather(touch);
  }

  /** They go where the finger goes. */
  private gather({ location }: Touch): void {
    if (!this.isPause) return;
    const finger = this.game.toLocal(location);
    for (const [index, mosquito] of this.game.children.entries()) {
      stopAll(mosquito);
      tween(mosquito, parallel<Node>(to(0.5, finger), to(0.5, { angle: this.angleArr[index] })));
    }
  }

  private takeAway(touch: Touch): void {
    if (this.isWin) return;
    this.isWin = this.isStartRed;
    if (!this.isStartRed) this.deny(touch);
    this.isPause = false;
    this.time = 0;
    for (const [index, mosquito] of this.game.children.entries()) {
      stopAll(mosquito);
      const back = to(0.3, { ...this.startPos[index], angle: 0 });
      tween(
        mosquito,
        back,
        call(() => void (index === 0 && this.isWin && this.gameBase.gameRight(1))),
      );
    }
  }

  /** Whoever is nearest to the finger did nothing. */
  private deny({ location }: Touch): void {
    const finger = this.game.toLocal(location);
    const ways = this.startPos.map((place) => distance(place, finger));
    remarkAlone(this.denials, ways.indexOf(Math.min(...ways)));
  }
}
