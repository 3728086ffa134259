import { collisions, component, events, type Node, type Picture, to, tween } from '../../engine';
import { GameState, repaint, SelfContained } from '../self-contained';
import { settle } from '../suitcase';
import { TouchDragger } from '../touch-dragger';

/** A bed is full when all animals lie wholly in it and none on another; then night falls. */
@component('kvorm_qev_level-442')
export class FullBed extends SelfContained {
  /** Each has a collision marker, and a dragger on its parent. */
  animalRootNode: Node[] = [];
  /** How they look when they sleep. */
  asleep: Picture[] = [];
  starNightBg!: Node;
  starNight!: Node;

  override onLoad(): void {
    collisions.enabled = true;
    // The flags follow one step after the finger.
    events.on('gameRightAnim', () => this.scheduleOnce(() => this.judge(), 0.1), this);
  }

  override onDestroy(): void {
    events.offOwner(this);
  }

  override start(): void {
    for (const dragger of this.draggers) dragger.moveEndFun = () => settle(dragger.node.children[0]);
  }

  private get draggers(): TouchDragger[] {
    return this.animalRootNode.map((animal) => animal.parent!.get(TouchDragger));
  }

  private judge(): void {
    if (this.gameState !== GameState.Playing || this.animalRootNode.some(({ bag }) => bag.bs !== 'n')) return;
    this.gameState = GameState.Solved;
    for (const dragger of this.draggers) dragger.stopMove();
    this.scheduleOnce(() => {
      for (const [index, animal] of this.animalRootNode.entries()) repaint(animal, this.asleep[index]);
      for (const night of [this.starNightBg, this.starNight]) tween(night, to(0.8, { opacity: 255 }));
      this.succeed({ start: 1.3, solved: 0.2, finished: 1 }, true);
    }, 0.9);
  }
}
