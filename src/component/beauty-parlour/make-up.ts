import {
  audio,
  call,
  hide,
  type Node,
  type Point,
  repeat,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';
import { DaubGameBase } from '../daub-game';
import { type MakeUpProgress, ToolTouchMove } from './kit';

/** Where tools go that have done their work: off the screen. */
const AWAY: Point = { x: 554.164, y: -393.007 };
/** Seconds between two sounds of painting. */
const SOUND_EVERY = 0.1;

/** Make-up in steps: each has its tool and its brush, and ends when enough is painted. No move is wrong. */
export abstract class MakeUpLevel extends DaubGameBase {
  makeUpProgress!: MakeUpProgress;
  /** Shows what to do until a tool is touched. */
  fingerRootNode!: Node;
  starNode!: Node;
  starSound: Sound | null = null;
  /** Dashed outlines: where each tool is to go. */
  shadowRoot: Node | null = null;

  soundLimmit = SOUND_EVERY;

  /** The share of each brush that is enough. */
  protected abstract readonly thresholds: readonly number[];
  /** Tools that don't paint. */
  protected get extraTools(): readonly Node[] {
    return [];
  }

  override start(): void {
    super.start();
    this.node.child('toolTouchNode')!.get(ToolTouchMove).initAllNode(this.tools);
    // A brush sleeps until its own tool is there, else the one before would paint with it.
    for (const brush of this.daubs.slice(this.extraTools.length ? 0 : 1)) brush.enabled = false;
  }

  override update(dt: number): void {
    this.soundLimmit -= dt;
    if (this.isGame) this.soundInterval -= dt;
  }

  // ---- Help ----------------------------------------------------------------------------------------------

  startTouch(): void {
    this.fingerRootNode.active = false;
  }

  dropTip(): void {
    for (const tool of this.tools.filter(({ active }) => active)) {
      tween(tool, repeat<Node>(2, to(0.3, { scale: 1.1 }), to(0.3, { scale: 1 })));
    }
  }

  xuxianTip(): void {
    for (const outline of this.shadowRoot?.children.filter(({ active }) => active) ?? []) {
      tween(outline, repeat<Node>(2, to(0.3, { opacity: 0 }), to(0.3, { opacity: 255 })));
    }
  }

  private get tools(): Node[] {
    return [...this.items, ...this.extraTools];
  }

  // ---- Painting ------------------------------------------------------------------------------------------

  override onItemDragStart(index: number, touch: Touch): void {
    this.startTouch();
    if (index !== this.gameStep) return;
    this.aim(index, index, touch);
    this.daubs[index].canDraw = true;
  }

  /** A tool stays where it was put down. */
  override onItemDragEnd(): void {}

  override onDaubCallBack(_point: Point, ratio: number): void {
    const step = this.gameStep;
    if (step >= this.thresholds.length) return;
    const progress = Math.min(1, ratio / this.thresholds[step]);
    this.makeUpProgress.updateProgress(progress);
    if (progress === 1) {
      this.gameStep++;
      this.onStepEnd(step);
    }
    if (this.soundLimmit > 0) return;
    this.onClickSound();
    this.soundLimmit = SOUND_EVERY;
  }

  protected abstract onStepEnd(step: number): void;

  /** A tool has done its work. */
  protected removeTool(index: number, then: () => void): void {
    this.currTouchItemIndex = -1;
    tween(this.items[index], to(0.5, AWAY), hide(), call(then));
  }

  protected showTool(index: number): void {
    const tool = this.items[index];
    tool.active = true;
    tool.opacity = 0;
    tween(tool, to(0.3, { opacity: 255 }));
  }

  protected showStars(): void {
    this.starNode.active = true;
    audio.playEffect(this.starSound);
  }
}
