import { component, type Node } from '../../engine';
import { LevelRules } from '../level-base';
import { DaubGame } from './daub-game';
import { CLICK_EVERY } from './tools';

/**
 * Rules that hold a daub game beside them. Until a tool has been put down, fingers paint, too;
 * then only the tool of the present step does. Tools stay where they were put down.
 */
export abstract class DaubRules extends LevelRules {
  /** A finger on one of these is a wrong answer. */
  bgNode: Node[] = [];

  /** Seconds until rubbing may click again. */
  soundLimmit = CLICK_EVERY;

  get daubGame(): DaubGame {
    return this.get(DaubGame);
  }

  /** The share of each brush that is enough. */
  protected abstract readonly thresholds: readonly number[];
  /** The brushes that a finger may use at first. */
  protected readonly drawableAtStart: readonly number[] = [0];

  override onLoad(): void {
    this.daubGame.gameBase = this.gameBase;
    this.watchBackground(this.bgNode);
  }

  override start(): void {
    const { daubGame } = this;
    const { daubs } = daubGame;
    for (const [index, brush] of daubs.entries()) {
      brush.onDaubCallBack = (_point, ratio) => this.onPaint(index, ratio);
      // Whoever rubs there with nothing in hand is not on the ground.
      brush.node.on('start', () => this.soundRubbing(), this);
    }
    daubGame.resetItemPos = () => {};
    daubGame.onItemDragStart = (index) => {
      if (index === daubGame.gameStep && daubs[index]) daubs[index].canDraw = true;
    };
    for (const index of this.drawableAtStart) daubs[index].canDraw = true;
  }

  override update(dt: number): void {
    this.soundLimmit -= dt;
  }

  /** A brush has painted, and so much is free by now. */
  protected onPaint(index: number, ratio: number): void {
    if (ratio >= this.thresholds[index]) {
      const brush = this.daubGame.daubs[index];
      brush.drawFinish();
      brush.node.active = false;
      this.onFull(index);
    }
    this.soundRubbing();
  }

  /** A brush has done enough, and is gone. */
  protected onFull(_index: number): void {}

  protected soundRubbing(): void {
    if (this.soundLimmit > 0) return;
    this.soundLimmit = CLICK_EVERY;
    this.onClickSound();
  }
}

/** What such rules start from: there is nothing to paint yet, so the level is solved at once. */
@component('kvorm_qev_level-daub-template')
export class DaubTemplate extends LevelRules {
  get daubGame(): DaubGame {
    return this.get(DaubGame);
  }

  override onLoad(): void {
    this.daubGame.gameBase = this.gameBase;
  }

  override start(): void {
    this.daubGame.gameBase?.gameRight(1);
  }
}
