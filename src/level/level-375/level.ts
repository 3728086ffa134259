/*
 * Runs a small cooking chain: a poke makes the hen lay an egg, the egg dropped in the pan makes it
 * raw, and a raw pan brought together with the fire is cooked and wins. The pan state gates the
 * steps, so a move out of order is crossed and undone. Hen, egg, and the pair of fire and pan have
 * separate drag handlers, which share that state and the saved positions to return to.
 */
import { isTap, makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  add,
  audio,
  bezierTo,
  call,
  component,
  hide,
  type Node,
  type Point,
  type Sound,
  type Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/**
 * The state moves one way, empty to raw to cooked: letGoEgg makes the first step and cook the
 * second.
 */
enum PanState {
  empty = 1,
  raw = 2,
  cooked = 3,
}

/** Where the hen lays it, from her own place. */
const LAID = { x: 35, y: -130 };
/** Where the egg lands. */
export const NEST = { x: 142.213, y: -343.46 };
/** Where the pan lies on the fire. */
const OVER_FIRE = { x: 14, y: 10 };
/** Further than this she is carried, and no longer poked. */
const POKE = 30;
/** How far the egg's way bends to the side. */
const BEND = 50;

/** A hen, a pan and a fire: whoever taps the hen has an egg. */
@component('kvorm_qev_level-375')
export class Level_375 extends LevelBase {
  fireNode!: Node;
  chickenTouchNode!: Node;
  eggTouchNode!: Node;
  panTouchNode!: Node;
  eggShowEffectNode!: Node;
  imgChicken: Sprite | null = null;
  imgPanEmpty: Node | null = null;
  imgPanRaw!: Node;
  imgPanCooked!: Node;
  starNode!: Node;
  xiuSound!: Sound;
  starSound!: Sound;

  /**
   * Change it through setPanState, which keeps the pictures in the pan in step.
   */
  private _panState = PanState.empty;
  /**
   * Read once in onLoad; the hen returns here after being touched, and the egg's start is reckoned
   * from here.
   */
  private _chickenTouchNodeOldPos: Point = { x: 0, y: 0 };
  /**
   * Holds the start of whichever was picked up last, the pan or the fire.
   */
  private _panTouchNodeOldPos: Point = { x: 0, y: 0 };
  /**
   * NEST is the fallback for an egg that is dropped before its flight has ended.
   */
  private _eggTouchNodeOldPos: Point = NEST;
  /**
   * The pan or the fire while it is held. It keeps a second finger off the other one, since both
   * share one saved position.
   */
  private _curTouchNode: Node | null = null;

  override onLoad(): void {
    const { chickenTouchNode: hen, eggTouchNode: egg } = this;
    const shared = { isRaised: true, onStart: () => this.onClickSound() };
    this._chickenTouchNodeOldPos = hen.position;
    makeDraggable(hen, this, { ...shared, when: () => this.isGame, onEnd: (touch) => this.letGoHen(touch) });
    makeDraggable(egg, this, {
      ...shared,
      // Once the pan is raw, the egg that is still fading out can't be picked up again.
      when: () => this.isGame && this._panState === PanState.empty,
      onDrop: (touch) => this.letGoEgg(touch),
    });
    for (const node of [this.fireNode, this.panTouchNode])
      makeDraggable(node, this, {
        isRaised: true,
        when: () => this.isGame && (!this._curTouchNode || this._curTouchNode === node),
        onStart: () => {
          this.onClickSound();
          this._curTouchNode = node;
          this._panTouchNodeOldPos = node.position;
        },
        onDrop: (touch) => this.letGoPan(node, touch),
        onEnd: () => void (this._curTouchNode = null),
      });
  }

  /** A poke is enough. */
  private letGoHen(touch: Touch): void {
    // Inside this method, to is the end of the touch and hides the tween helper of the same name.
    const { startLocation: from, location: to } = touch;
    // The longer axis counts, not the diagonal: 25 across and 25 up gives 25, still a poke.
    const way = Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y));
    this.chickenTouchNode.position = this._chickenTouchNodeOldPos;
    // Before there is an egg, a slip of up to 30 still counts as a poke. With the egg lying there,
    // anything but a clean tap is crossed.
    if (way > POKE || (this.eggTouchNode.active && !isTap(touch))) this.showWrong(touch);
    else this.lay();
  }

  /**
   * Gives one egg at most: it does nothing while an egg is out or once the pan has been filled.
   */
  private lay(): void {
    const { eggTouchNode: egg, eggShowEffectNode: flash } = this;
    if (egg.active || this._panState !== PanState.empty) return;
    audio.playEffect(this.xiuSound);
    egg.active = true;
    stopAll(egg);
    // With the hen at -185, 20 this is -150, -110.
    const from = add(this._chickenTouchNodeOldPos, LAID);
    egg.position = from;
    const half = { x: (NEST.x - from.x) / 2, y: (NEST.y - from.y) / 2 };
    // The fallback of 1 prevents a division by zero if start and nest coincide.
    const far = Math.hypot(half.x, half.y) || 1;
    // The bend point is the middle of the way, moved by BEND at a right angle to it. From -150,
    // -110 the middle is about -4, -227, and the point comes out near 27, -188, so the egg swings
    // out up and to the right.
    const over = {
      x: from.x + half.x - (half.y / far) * BEND,
      y: from.y + half.y + (half.x / far) * BEND,
    };
    tween(
      egg,
      bezierTo(0.3, from, over, NEST),
      call(() => {
        this._eggTouchNodeOldPos = egg.position;
        flash.put({ active: true, opacity: 255 });
        tween(flash, to(0.3, { opacity: 0 }));
      }),
    );
  }

  private letGoEgg(touch: Touch): void {
    const { eggTouchNode: egg, panTouchNode: pan } = this;
    // Ends a flight that is still running, which would otherwise pull the egg on towards the nest.
    stopAll(egg);
    if (!pan.holds(egg.worldPosition)) {
      this.showWrong(touch);
      egg.position = this._eggTouchNodeOldPos;
      return;
    }
    this.onClickSound();
    this.setPanState(PanState.raw);
    tween(egg, to(0.3, { opacity: 0 }), hide());
  }

  /**
   * Serves both pan and fire. Whichever was moved, the question is whether the fire holds the pan,
   * so either can be brought to the other.
   */
  private letGoPan(node: Node, touch: Touch): void {
    const { panTouchNode: pan, fireNode: fire } = this;
    if (this._panState === PanState.raw && fire.holds(pan.worldPosition)) {
      this.cook();
      return;
    }
    this.showWrong(touch);
    node.position = this._panTouchNodeOldPos;
  }

  /**
   * The raw egg stays active in the cooked state, so that it can fade out while the cooked one
   * fades in over the same 0.5.
   */
  private setPanState(state: PanState): void {
    const { imgPanRaw: raw, imgPanCooked: cooked } = this;
    this._panState = state;
    raw.active = state !== PanState.empty;
    cooked.active = state === PanState.cooked;
    if (state !== PanState.cooked) return;
    tween(raw, to(0.5, { opacity: 0 }));
    // It was made active just above, so without this it would show at full strength before the
    // fade.
    cooked.opacity = 0;
    tween(cooked, to(0.5, { opacity: 255 }));
  }

  private cook(): void {
    const { panTouchNode: pan, fireNode: fire } = this;
    // Pan and fire are siblings, so their positions can be added: a fire at 205, -60 puts the pan
    // at 219, -50.
    pan.position = add(fire.position, OVER_FIRE);
    // Moves the pan to the end of the siblings, in front of a fire that was itself dragged and
    // raised.
    pan.setSiblingIndex(this.node.children.length);
    this.setPanState(PanState.cooked);
    // The stars wait until the 0.5 of cross-fading is over.
    this.scheduleOnce(() => {
      audio.playEffect(this.starSound);
      this.starNode.active = true;
    }, 0.5);
    this.gameRight(1);
  }
}
