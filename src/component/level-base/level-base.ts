import {
  audio,
  by,
  component,
  type Node,
  type Picture,
  type Sound,
  sequence,
  type Touch,
  tween,
} from '../../engine';
import { click, right, star, whoosh, wrong } from '../../sound';
import { offerGoods } from '../goods';
import { placeOf, Rules, reportLost, rightMark, showSlip, win, wrongMark } from '../outcome';

/** Seconds that the wrong mark stays. */
const USUAL_HOLD = 0.5;
/** A mark held so long stays until the level goes. */
const HELD_FOR_GOOD = 999;
/** Seconds between two clicks of a finger that moves on. */
const CLICK_INTERVAL = 0.1;

/** What a wrong move points at: a touch, a node, or nothing when the mark has been placed already. */
type Where = Touch | Node | null | undefined;

/**
 * What a level reports through: the right and the wrong mark, its sounds, and the flag `isGame`
 * with which it freezes and reopens play. Levels extend it, or hold it as `gameBase`.
 */
@component('kvorm_qev_level-base')
export class LevelBase extends Rules {
  /** What it shows and plays unless the level names something else. */
  static readonly usual: object = {
    rightNode: rightMark,
    wrongNode: wrongMark,
    rightSound: right,
    wrongSound: wrong,
    clickSound: click,
    rightStarSound: star,
    xiuSoundAudio: whoosh,
  };

  rightNode: Node | null = null;
  wrongNode: Node | null = null;
  rightSound: Sound | null = null;
  wrongSound: Sound | null = null;
  clickSound: Sound | null = null;
  rightStarSound: Sound | null = null;
  xiuSoundAudio: Sound | null = null;
  /** Other pictures of the wrong mark. */
  wrongFrams: Picture[] = [];
  /** Nodes whose touch clicks. */
  needClickAudioNode: Node[] = [];
  /** Holds the decoys: each can be dragged and springs back with a wrong mark. */
  moveResetNode: Node | null = null;
  /** Holds what is of no use, and not wrong either: each can be dragged and springs back. */
  looseNode: Node | null = null;
  /** A touch on one of these is a wrong answer. */
  bgNode: Node[] = [];

  /** Whether the level accepts play. */
  isGame = true;
  clickSoundTimer = 0;

  override start(): void {
    this.watchBackground(this.bgNode);
    for (const node of this.needClickAudioNode) node.on('start', this.onTouchStart, this);
    offerGoods(this.moveResetNode?.children ?? [], this, { clicks: true });
    offerGoods(this.looseNode?.children ?? [], this, { clicks: true, isUnmarked: true });
  }

  override update(dt: number): void {
    this.clickSoundTimer += dt;
  }

  // ---- Right and wrong ---------------------------------------------------------------------------------

  /** Reports the level solved, once: after the delay the right mark shows, over the anchor if there is one. */
  gameRight(delay?: number | null, anchor?: Node | null): void {
    if (!this.isGame) return;
    this.isGame = false;
    win(this, this.rightNode, this.rightSound, { start: delay ?? undefined, anchor });
  }

  /**
   * Shows a wrong move for some seconds, unless the right answer is given. With `ends` the attempt is over: nothing
   * counts until a restart.
   * A scene may bind a click to it, which hands a text in the place of the seconds.
   */
  showWrong(where?: Where, hold: number | string = USUAL_HOLD, ends = false, frame?: number): void {
    if (this.isWin) return;
    const { wrongNode } = this;
    if (wrongNode) {
      if (where) wrongNode.worldPosition = placeOf(where);
      const seconds = typeof hold === 'number' ? hold : USUAL_HOLD;
      showSlip(wrongNode, this.wrongSound, {
        hold: seconds >= HELD_FOR_GOOD ? Number.POSITIVE_INFINITY : seconds,
        picture: frame === undefined ? null : this.wrongFrams[frame],
      });
    }
    if (ends) {
      this.isGame = false;
      reportLost();
    }
  }

  wrongAt(where: Touch | Node): void {
    if (this.isGame) this.showWrong(where);
  }

  // ---- Sounds ------------------------------------------------------------------------------------------

  onClickSound(): void {
    this.playClickSound();
  }

  playClickSound(): void {
    audio.playEffect(this.clickSound);
  }

  /** For fingers that move on: at most one click in a while. */
  playClickSoundInterval(): void {
    if (this.clickSoundTimer < CLICK_INTERVAL) return;
    this.clickSoundTimer = 0;
    this.playClickSound();
  }

  onLongClickSound(): void {
    this.playClickSoundInterval();
  }

  playXiuSound(): void {
    audio.playEffect(this.xiuSoundAudio);
  }

  playRightStarSound(): void {
    audio.playEffect(this.rightStarSound);
  }

  /** Goes with an animation of hearts; resolves when it has faded. */
  playLikeAnimSound(): Promise<void> {
    return audio.ended(audio.playEffect(star));
  }

  // ---- Geometry and touch ------------------------------------------------------------------------------

  isIntersects(a: Node, b: Node): boolean {
    return a.overlaps(b);
  }

  getInstance(a: Node, b: Node): number {
    return a.distanceTo(b);
  }

  /** A short shake that leaves the node where it was. */
  shakeNode(node: Node, strength = 2): void {
    const sides = [-5, 10, -10, 10, -10, 5];
    tween(node, sequence(...sides.map((way) => by(0.05, { x: way * strength }))));
  }

  /** Hears a node's touches; the end also when the finger is lifted elsewhere. */
  regTouchEvent(
    node: Node,
    onStart?: ((touch: Touch) => void) | null,
    onMove?: ((touch: Touch) => void) | null,
    onEnd?: ((touch: Touch) => void) | null,
  ): void {
    if (onStart) node.on('start', onStart, this);
    if (onMove) node.on('move', onMove, this);
    if (onEnd) node.on('lift', onEnd, this);
  }

  onTouchStart(_touch: Touch): void {
    this.onClickSound();
  }
}

/** The base with nothing added, for scenes whose rules hold it as `gameBase`. */
@component('kvorm_qev_level-template')
export class LevelTemplate extends LevelBase {}

/** The same for levels drawn in one line. */
@component('kvorm_qev_level-drawone')
export class LevelDrawone extends LevelBase {}

/** Rules that hold the level base of their own node. */
export class LevelRules extends Rules {
  get gameBase(): LevelBase {
    return this.get(LevelBase);
  }

  onClickSound(): void {
    this.gameBase.onClickSound();
  }

  wrongAt(where: Touch | Node): void {
    this.gameBase.wrongAt(where);
  }
}

/** For scenes without rules: it only holds their base. */
@component('kvorm_qev_level-normal')
export class LevelNormal extends LevelRules {}

/** The same under the name of level -477. */
@component('kvorm_qev_level-477')
export class Level_477 extends LevelNormal {}
