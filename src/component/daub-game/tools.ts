import { add, type Component, type Node, type Point, subtract, type Touch, vec } from '../../engine';
import type { Daub } from '../daub';
import { follow } from '../gesture';
import type { LevelBase } from '../level-base';

/** The brushes' radius. */
const RADIUS = 28;
/** Seconds between two clicks. */
export const CLICK_EVERY = 0.1;

type Class<T> = new (...values: any[]) => T;

/**
 * Painting in steps with tools: a brush for each step, off until the rules allow it, and tools that the finger
 * takes over the picture. The rules fill the hooks, and say when the next step begins.
 */
export function withTools<B extends Class<Component>>(Base: B) {
  abstract class ToolGame extends Base {
    /** One for each step. */
    daubs: Daub[] = [];
    items: Node[] = [];
    /** How far from the finger, or from its tool, each brush paints; it may end early. */
    daubOffset: Point[] = [];

    /** Only the rules advance it. */
    gameStep = 0;
    itemOriginPos: Point[] = [];
    /** The tool in hand, or -1. */
    currTouchItemIndex = -1;
    /** Seconds until the next click may sound. */
    soundInterval = CLICK_EVERY;

    /** What freezes and reopens play, and shows the marks. */
    protected abstract get levelBase(): LevelBase;

    override onLoad(): void {
      for (const [index, brush] of this.daubs.entries()) {
        brush.canDraw = false;
        brush.init(RADIUS, this.daubOffset[index]);
        brush.onDaubCallBack = this.onDaubCallBack.bind(this);
        brush.onDaubCollisionCallBack = this.onDaubCollisonCallBack.bind(this);
      }
      this.itemOriginPos = this.items.map((item) => item.position);
      for (const [index, item] of this.items.entries()) {
        item.on('start', (touch) => this.take(index, touch), this);
        item.on('move', (touch) => this.drag(index, touch), this);
        item.on('lift', (touch) => this.letGo(index, touch), this);
      }
    }

    override update(dt: number): void {
      if (this.levelBase.isGame) this.soundInterval -= dt;
    }

    /** Sends a tool home. If it is in hand, it follows the finger no more. */
    resetItemPos(index: number): void {
      this.currTouchItemIndex = -1;
      const item = this.items[index];
      if (item) item.position = this.itemOriginPos[index];
    }

    resetAllItemPos(): void {
      for (const index of this.items.keys()) this.resetItemPos(index);
    }

    /** A brush has painted: where, and how much is free by now. */
    onDaubCallBack(_point: Point, _ratio: number): void {}
    /** A finger is on a brush's area, whatever it holds. */
    onDaubCollisonCallBack(): void {}
    onItemDragStart(_index: number, _touch: Touch): void {}
    onItemDragMove(_index: number, _touch: Touch): void {}
    onItemDragEnd(index: number, _touch: Touch): void {
      this.resetItemPos(index);
    }

    /** A brush paints where its tool is, wherever that is held. */
    protected aim(brush: number, tool: number, { location }: Touch): void {
      const grip = subtract(this.items[tool].worldPosition, location);
      this.daubs[brush].aim(add(grip, this.daubOffset[brush] ?? vec()));
    }

    playClickSoundInterval(): void {
      if (!this.levelBase.isGame || this.soundInterval > 0) return;
      this.levelBase.onClickSound();
      this.soundInterval = CLICK_EVERY;
    }

    /** Hears how far a tool has moved. */
    protected tellMove(_way: Point): void {}

    private take(index: number, touch: Touch): void {
      if (!this.levelBase.isGame) return;
      this.currTouchItemIndex = index;
      this.onItemDragStart(index, touch);
      this.playClickSoundInterval();
    }

    private drag(index: number, touch: Touch): void {
      if (!this.levelBase.isGame || this.currTouchItemIndex === -1) return;
      follow(this.items[index], touch);
      this.tellMove(touch.delta);
      this.onItemDragMove(index, touch);
    }

    private letGo(index: number, touch: Touch): void {
      if (!this.levelBase.isGame) return;
      this.currTouchItemIndex = -1;
      for (const brush of this.daubs) brush.canDraw = false;
      this.onItemDragEnd(index, touch);
    }
  }
  return ToolGame;
}
