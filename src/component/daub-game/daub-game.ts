import {
  audio,
  Component,
  component,
  events,
  type Node,
  type Point,
  type Sound,
  type Sprite,
  type Touch,
} from '../../engine';
import { LevelBase } from '../level-base';
import { CLICK_EVERY, withTools } from './tools';

declare global {
  interface GameEvents {
    /** A tool has moved by so much. */
    itemMove: [way: Point];
  }
}

/** Painting in steps as a level base: rules extend it and override its hooks. */
@component('DaubGameBase')
export class DaubGameBase extends withTools(LevelBase) {
  protected get levelBase(): LevelBase {
    return this;
  }

  /** Also sends all tools home. */
  override showWrong(target?: Touch | Node | null): void {
    super.showWrong(target);
    this.resetAllItemPos();
  }
}

/** The same beside the rules, which hold it and put their own functions into its hooks. */
@component('DaubGame')
export class DaubGame extends withTools(Component) {
  gameBase: LevelBase | null = null;

  protected get levelBase(): LevelBase {
    return this.gameBase!;
  }

  /** Also sends all tools home. */
  showWrong(target?: Touch | Node | null): void {
    this.levelBase.showWrong(target);
    this.resetAllItemPos();
  }

  protected override tellMove(way: Point): void {
    events.emit('itemMove', way);
  }
}

/** Such a level with a progress bar, of which each step has an equal share. */
export abstract class DaubSteps extends DaubGameBase {
  progBar!: Sprite;
  starSound: Sound | null = null;

  currProg = 0;
  /** Seconds until rubbing may click again. */
  soundLimmit = CLICK_EVERY;
  /** The share of the bar that a step stands for. */
  protected abstract readonly stepAvgeProg: number;

  override start(): void {
    super.start();
    this.progBar.fillRange = this.currProg;
  }

  override update(dt: number): void {
    super.update(dt);
    this.soundLimmit -= dt;
  }

  /** For the eye and for the ear. */
  protected showProgress(): void {
    this.progBar.fillRange = this.currProg;
    if (this.soundLimmit > 0) return;
    this.soundLimmit = CLICK_EVERY;
    this.onClickSound();
  }

  /** The end of the last step. */
  protected finish(stars: Node): void {
    this.gameRight(1);
    stars.active = true;
    audio.playEffect(this.starSound);
  }
}
