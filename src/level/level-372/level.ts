/*
 * Runs the cutting of a kitten's claws. The paw rises from below the screen and pushes its claws
 * out; from then on each move of the clipper tests its tip against them. A cut claw is marked,
 * gets a short picture and flashes. Once all four are marked, the paw sinks and a fish comes up in
 * its place with thanks.
 */
import { makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import {
  audio,
  call,
  component,
  delay,
  hide,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  screen,
  set,
  stopAll,
  to,
  tween,
} from '../../engine';

/** Where the paw and the fish come to rest. */
const PAW = { x: -77.01, y: -66.956 };
/**
 * The fish rests near the place the paw has left.
 */
const FISH = { x: -29.831, y: -41.984 };
/** The claws, in the paw and out. */
const IN = [
  { x: 221.876, y: 38.129 },
  { x: 105.42, y: 153.196 },
  { x: -99.289, y: 168.734 },
  { x: -197.49, y: 64.571 },
];
/**
 * Same order as IN, pawNodes and the flashes, from right to left: one index serves them all.
 */
const OUT = [
  { x: 249.887, y: 84.568 },
  { x: 123.633, y: 206.621 },
  { x: -113.169, y: 221.682 },
  { x: -226.277, y: 115.977 },
];

/** Comes up and bounces. */
const bounce = (place: Point) => [
  { x: place.x, y: place.y },
  ...[40, 0, 20, 0].map((up) => ({ x: place.x, y: place.y + up })),
];

/** A kitten's paw comes up, and its claws come out. Each has to be cut, and the kitten pays. */
@component('kvorm_qev_level-372')
export class Level_372 extends LevelBase {
  /** The clipper, and the place where it cuts. */
  imgPliersNode!: Node;
  touchNode!: Node;
  catPawNode!: Node;
  imgFishNode!: Node;
  THXNode!: Node;
  shortPawSpriteFrame!: Picture;
  cutSound!: Sound;
  xiuSound!: Sound;
  /** The claws: the parent of each slides out. */
  pawNodes: Sprite[] = [];
  /** A flash for each claw. */
  imgEffectNodes: Node[] = [];

  /** What the kitten says to a finger on its paw. */
  hiss!: Node;

  /**
   * Turns to 1 when the claw of that index is cut. Its length has to equal the number of claws, or
   * the win comes too early or not at all.
   */
  private readonly _rightArr = [0, 0, 0, 0];
  private _imgPliersNodeOldPos: Point = { x: 0, y: 0 };
  private _catPawNodeBeginPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { imgPliersNode: clipper, catPawNode: paw, imgFishNode: fish } = this;
    this._imgPliersNodeOldPos = clipper.position;
    // For a paw 500 high this puts its middle 400 below the lower edge of the screen.
    this._catPawNodeBeginPos = { x: PAW.x, y: -0.5 * screen.height - 0.8 * paw.height };
    paw.position = this._catPawNodeBeginPos;
    fish.position = this._catPawNodeBeginPos;
    makeDraggable(clipper, this, {
      when: () => this.isGame,
      onMove: () => this.cut(),
      // Letting go takes the clipper home but leaves the cuts as they are, so the claws may be
      // done in several drags.
      onEnd: () => {
        clipper.position = this._imgPliersNodeOldPos;
        this.onClickSound();
      },
    });
    paw.on(
      'lift',
      (touch) => {
        if (!this.isGame) return;
        this.showWrong(touch);
        remark(this.hiss);
      },
      this,
    );
    this.rise(paw, PAW, 1);
    for (const [index, { node }] of this.pawNodes.entries()) {
      // The parent slides, not the sprite, so the area tested in `cut` travels with the claw.
      const claw = node.parent!;
      claw.position = IN[index];
      // The paw needs 1 of delay, 0.3 to rise and five bounces of 0.1: it lies still at 1.8, just
      // when the claws start.
      tween(claw, delay(1.8), to(0.2, OUT[index]));
    }
  }

  /**
   * Overshoots by 60 before the bounces; a sound, if given, plays at that highest point.
   */
  private rise(node: Node, place: Point, after: number, sound: Sound | null = null): void {
    tween(
      node,
      delay(after),
      to(0.3, { x: place.x, y: place.y + 60 }),
      call(() => sound && audio.playEffect(sound)),
      ...bounce(place).map((stop) => to(0.1, stop)),
    );
  }

  private cut(): void {
    // World coordinates, because the tip and the claws hang under different parents.
    const blades = this.touchNode.worldPosition;
    for (const [index, claw] of this.pawNodes.entries()) {
      // Skips claws already cut, so holding the blades there doesn't repeat sound and flash.
      if (this._rightArr[index] || !claw.node.parent!.holds(blades)) continue;
      this._rightArr[index] = 1;
      claw.frame = this.shortPawSpriteFrame;
      audio.playEffect(this.cutSound);
      const flash = this.imgEffectNodes[index];
      flash.active = true;
      tween(flash, set({ scale: 0 }), to(0.3, { scale: 1 }), delay(0.2), hide());
    }
    if (this._rightArr.every(Boolean)) this.finish();
  }

  private finish(): void {
    const { catPawNode: paw, imgFishNode: fish, THXNode: thanks } = this;
    this.gameRight(3);
    tween(this.imgPliersNode, to(0.2, { opacity: 0 }));
    // Ends a rise that may still be running; otherwise two tweens would pull at the paw.
    stopAll(paw);
    tween(paw, delay(1), to(0.3, this._catPawNodeBeginPos));
    fish.active = true;
    // The paw is gone at 1.3, so the fish can rise from the same place at 1.5.
    this.rise(fish, FISH, 1.5, this.xiuSound);
    // Active at once but at scale 0, so nothing shows until the tween begins at 2.
    thanks.put({ active: true, scale: 0 });
    tween(thanks, delay(2), to(0.3, { scale: 1 }));
  }
}
