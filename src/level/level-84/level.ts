import { tremble } from '../../component/action-utils';
import { swipeOf } from '../../component/gesture';
import { repaint, SelfContained } from '../../component/self-contained';
import {
  audio,
  by,
  call,
  component,
  type Figure,
  type Node,
  type Picture,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The glass with the most water. */
const FULLEST = '0';

/** Four glasses under paper. Only when all four can be seen an answer counts. */
@component('kvorm_qev_level-84')
export class Level_84 extends SelfContained {
  /** Holds the glasses, named "0" to "3"; each one's first child is its paper. */
  goodsRootNode!: Node;
  /** The glasses as they look without paper, by their names. */
  cupSpriteFrame: Picture[] = [];
  /** How far a finger has to go for a swipe. */
  minLength = 50;
  rustle!: Sound;
  drinker!: Figure;

  /** The glasses that can be seen. */
  private readonly moveIndexArr: string[] = [];

  override onLoad(): void {
    for (const glass of this.goodsRootNode.children) {
      const release = (touch: Touch) => this.release(glass, touch);
      glass.on('lift', release, this);
    }
  }

  /** A glass hears the end of the touches that have begun on it. */
  private release(glass: Node, touch: Touch): void {
    if (this.isWin) return;
    const isCovered = !this.moveIndexArr.includes(glass.name);
    if (swipeOf(touch, this.minLength) !== 'up') this.choose(glass);
    else if (isCovered) this.uncover(glass);
  }

  private uncover(glass: Node): void {
    this.moveIndexArr.push(glass.name);
    audio.playEffect(this.rustle);
    const paper = glass.children[0];
    const clear = call(() => repaint(glass, this.cupSpriteFrame[Number(glass.name)]));
    tween(paper, by(0.3, { y: 142.008 }), clear);
    tween(paper, to(0.5, { opacity: 0 }));
  }

  private choose(glass: Node): void {
    const covered = this.goodsRootNode.children.filter(({ name }) => !this.moveIndexArr.includes(name));
    // Nobody can know yet. The papers are loose.
    for (const { children } of covered) tween(children[0], tremble(0.05, 9));
    if (covered.length > 0 || glass.name !== FULLEST) {
      this.wrongAt(glass);
      return;
    }
    this.isWin = true;
    this.drinker.play('drink');
    this.succeed({ start: 0.5, solved: 0.2, finished: 2 }, true);
  }
}
