import {
  gameState,
  numSoldier_base,
  type numSoldier_soldier,
  type PathGraph,
} from '../../component/num-soldier';
import { component, forever, type Node, set, to, tween } from '../../engine';

/** Seconds between two soldiers of a group, and from one group to the next. */
const [APART, GROUPS_APART] = [0.2, 2];
/** Seconds from the first step until the guide is gone. */
const GUIDE_ENDS = 0.4;
/** Where the guide's hand swipes: the ways to the left and to the right. */
const HAND_Y = 265.527;
const SWIPES = [
  [-142.124, -261.855],
  [213.875, 332.009],
];

type Order = 'beginMove' | 'beginAttackMove';

/** A map of roads, with its soldiers and enemies. */
@component('kvorm_qev_level-637')
export class Level_637 extends numSoldier_base {
  levelPathData: PathGraph = {};
  levelAttackPathData: PathGraph = {};
  /** The order in which those on the map are sent, in groups; without any, the highest id goes first. */
  groups: number[][] = [];
  guideNode: Node | null = null;
  imgHand: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    this.loadSoldier(this.levelPathData);
    // It grows during play.
    this.setAttackPathData(structuredClone(this.levelAttackPathData));
    if (this.imgHand) this.showSwipes(this.imgHand);
    this.setGameState(gameState.waitTouch);
  }

  private showSwipes(hand: Node): void {
    const steps = SWIPES.flatMap(([from, into]) => [set({ x: from, y: HAND_Y }), to(1, { x: into })]);
    tween(hand, forever<Node>(...steps));
  }

  override setGameState(state: Parameters<numSoldier_base['setGameState']>[0]): void {
    super.setGameState(state);
    if (state === gameState.move && this.guideNode?.active)
      this.scheduleOnce(() => this.hideGuideNode(), GUIDE_ENDS);
  }

  hideGuideNode(): void {
    if (this.guideNode) this.guideNode.active = false;
  }

  override soldierListBeginMove(): void {
    if (this.groups.length === 0) {
      super.soldierListBeginMove();
      return;
    }
    this.scheduleOnce(() => {
      const groups = this.groups.filter((ids) => ids.some((id) => this.soldierList.has(id)));
      this.send(groups, 'beginMove', (soldier) => soldier.checkCanMove());
      if (this.changePathFlag) this.send(groups, 'beginAttackMove', (soldier) => soldier.checkIsMoveAttack());
      this.changePathFlag = false;
    }, 0.1);
  }

  /** Each one leaves when the place of the one before it in its group says. */
  private send(groups: number[][], order: Order, isMeant: (soldier: numSoldier_soldier) => boolean): void {
    let delay = 0;
    for (const [group, ids] of groups.entries()) {
      for (const [place, id] of ids.entries()) {
        const soldier = this.soldierList.get(id);
        if (!soldier || !isMeant(soldier)) continue;
        soldier[order](this.pathData, this.attackPathData, delay);
        delay = APART * (place + 1) + GROUPS_APART * group;
      }
    }
  }
}
