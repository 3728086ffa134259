import {
  audio,
  type Box,
  ClipPlayer,
  component,
  contains,
  hide,
  instantiate,
  type Node,
  type Point,
  type Sound,
  to,
  tween,
} from '../../engine';
import { Homes, makeDraggable } from '../gesture';
import { Pizza } from './pizza';
import { SplitPicture } from './split-picture';

/** After so many cuts the pieces are compared. */
const CUTS = 2;
/** How far a piece moves off each cut, in steps of so many seconds. */
const PUSH = 30;
const STEP = 0.016;
const STEPS = 62;
/** Seconds until a failed attempt begins anew. */
const RESTART_AFTER = 1.5;

/** Names of the clips that show how those who wait take it. */
export const Verdict = { Fair: 'fair', Unfair: 'unfair' } as const;

/** Shares of a whole in percent, without fractions, and still a hundred in all: who loses most is rounded up. */
export function inPercent(shares: readonly number[]): number[] {
  const percents = shares.map((share) => Math.floor(share * 100));
  const loss = (index: number) => shares[index] * 100 - percents[index];
  const byLoss = [...shares.keys()].sort((one, other) => loss(other) - loss(one));
  const missing = byLoss.reduce((sum, index) => sum + loss(index), 0);
  for (const index of byLoss.slice(0, Math.round(missing))) percents[index]++;
  return percents;
}

/** Two cuts, and all pieces have to be of one size. */
@component('kvorm_qev_level-15')
export class SplitGame extends SplitPicture {
  /** The least and the greatest share that a piece may have. */
  winRange: number[] = [0.2, 0.3];
  /** One for each cut: it is put away with it. */
  knives: Node[] = [];
  /** The one that a finger has taken last. */
  private taken: Node | null = null;
  /** Of those who wait, when all have the same. */
  fairSound: Sound | null = null;

  get imgWrong(): Node | null {
    return this.errorNode;
  }
  set imgWrong(mark: Node | null) {
    this.errorNode = mark;
  }
  get wrongSound(): Sound | null {
    return this.errorSound;
  }
  set wrongSound(sound: Sound | null) {
    this.errorSound = sound;
  }

  override start(): void {
    const whole = instantiate(this.splitSpritePrefabs);
    const pizza = whole.get(Pizza);
    pizza.setAllArea(pizza.getArea());
    whole.zIndex = -1;
    this.node.add(whole);
    this.offerKnives(whole.children[0].worldBox());
  }

  /** A knife can be taken along, also across the food to its far side: it cuts where it last came to it. */
  private offerKnives(food: Box): void {
    const homes = new Homes(this.knives);
    for (const knife of this.knives) {
      let before: Point;
      makeDraggable(knife, this, {
        when: () => this.canSplit,
        isRaised: true,
        onStart: ({ location }) => {
          before = location;
          this.taken = knife;
        },
        onMove: ({ location }) => {
          if (contains(food, location) && !contains(food, before)) this.from = before;
          before = location;
        },
        onEnd: () => homes.send(knife, 0.3, 'quadOut'),
      });
    }
  }

  override onSplitCallBack(count: number): void {
    const knife = this.taken ?? this.knives[0];
    this.taken = null;
    this.knives = this.knives.filter((other) => other !== knife);
    if (knife) tween(knife, to(0.3, { opacity: 0, scale: 0.6 }, 'quadIn'), hide());
    if (count < CUTS) return;
    this.canSplit = false;
    this.showCount();
  }

  /** Every piece tells its share, and all move apart. */
  showCount(): void {
    const pieces = this.splitTexList as Pizza[];
    let moving = pieces.length;
    for (const piece of pieces) piece.init();
    const percents = inPercent(pieces.map(({ percent }) => percent));
    for (const [index, piece] of pieces.entries()) {
      piece.showText(percents[index]);
      this.pushApart(piece, () => {
        moving--;
        if (moving === 0) this.judge();
      });
    }
    const [least, greatest] = this.winRange;
    this.isWin = pieces.every(({ percent }) => percent >= least && percent <= greatest);
  }

  private pushApart(piece: Pizza, onEnd: () => void): void {
    const { node } = piece;
    const push = this.pushedOff(piece.massCenter!, PUSH);
    let steps = 0;
    const move = () => {
      node.x += push.x * STEP;
      node.y += push.y * STEP;
      piece.draw();
      steps++;
      if (steps === STEPS) onEnd();
    };
    this.schedule(move, STEP, STEPS - 1);
  }

  private judge(): void {
    this.getComponent(ClipPlayer)?.play(this.isWin ? Verdict.Fair : Verdict.Unfair);
    if (this.isWin) this.gameRight();
    else this.gameWrong();
  }

  /** The pieces are still counting when the verdict is known. */
  gameRight(): void {
    audio.playEffect(this.fairSound);
    this.succeed({ start: 0.6, solved: 0.2, finished: 2 }, true);
  }

  gameWrong(): void {
    this.fail(RESTART_AFTER);
  }
}
