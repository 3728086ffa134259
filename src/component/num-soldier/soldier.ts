/*
 * Gives a numbered figure its poses and strikes, and lets it march to the fight without the
 * player. Such a march runs by soldierState: beginMove finds a route on the map, update walks it
 * point by point, and goOn decides at its end whether to walk on, change to the attack path or
 * attack through the base. The soldier that the player drives is moved by the base instead, which
 * uses the same poses and strikes.
 */
import {
  Component,
  component,
  type Figure,
  forever,
  type Label,
  type Node,
  type Point,
  stopAll,
  to,
  tween,
  vec,
} from '../../engine';
import { numSoldier_ctl } from './ctl';
import { type SoldierKind, type SoldierState, soldierKind, soldierState } from './kinds';
import { type PathGraph, routeToEnd } from './paths';
import { face, isWithin, stepOf, walkTo } from './walking';

/** The length of a clip that a figure doesn't have. */
const NO_CLIP = 0.5;
/** Seconds from the start of a strike to its sound. */
const HIT_AFTER = 0.1;
/** Seconds of rest before it marches on to the fight. */
const TURN = 0.1;

const BIG: readonly SoldierKind[] = [
  soldierKind.big_blue,
  soldierKind.big_red,
  soldierKind.enemy_big_blue,
  soldierKind.enemy_big_red,
];

/**
 * Strikes and deaths subtract 0.2 from this length, so the fallback of 0.5 still leaves them a
 * delay of 0.3 seconds.
 */
const lengthOf = (figure: Figure, name: string): number =>
  figure.clips.find((clip) => clip.name === name)?.length ?? NO_CLIP;

/** A soldier with a number: it stands on the map until it is picked up, or sent to fight by itself. */
@component('numSoldier_soldier')
export class numSoldier_soldier extends Component {
  soldierKind: SoldierKind = soldierKind.small_blue;
  lbNumber!: Label;
  roleSkeleton!: Figure;
  dieSkeleton!: Figure;
  /** Over a small soldier that waits for a swipe. */
  imgArrow: Node | null = null;
  number = 1;

  /**
   * The key under which the base lists this soldier, and the node from which its march starts.
   */
  pathId = -1;
  soldierState: SoldierState = soldierState.init;
  /**
   * The node at which the last route ended and the next search begins; -1 until a march has set
   * it.
   */
  curMoveEndSoldierId = -1;

  private moveTargetPos: Point = vec();
  private curMoveIndex = -1;
  private route: number[] = [];
  /** The graph it walks at present. */
  private pathData: PathGraph = {};
  /** Shared with the game, so that everybody sees it grow. */
  private attackPathData: PathGraph = {};
  /**
   * Once set it stays set: from then on the end of a route means a fight, no longer a change to
   * the attack path.
   */
  private moveAttackFlag = false;
  private changePathFlag = false;

  protected get ctl(): numSoldier_ctl {
    return numSoldier_ctl.GetInstance();
  }

  override onLoad(): void {
    if (this.imgArrow) this.imgArrow.opacity = 0;
    this.setNumber();
  }

  override onDisable(): void {
    // A delayed march or strike must not go off after the soldier has been switched off.
    stopAll(this.node);
    this.unscheduleAllCallbacks();
  }

  // ---- Its number --------------------------------------------------------------------------------------

  setNumber(): void {
    this.lbNumber.string = String(this.number);
  }

  initData(id: number, number: number): void {
    this.pathId = id;
    this.number = number;
    this.setNumber();
  }

  addNumber(more: number): void {
    this.number += more;
    this.setNumber();
  }

  getNumber(): number {
    return this.number;
  }

  getSkeletonNode(): Node {
    return this.roleSkeleton.node;
  }

  hide(): void {
    // The base may declare the game lost here, so a dying soldier has to be off its list by now;
    // showDie sees to that.
    this.ctl.base?.checkHaveOtherSoldier();
    this.node.destroy();
  }

  checkCanMove(): boolean {
    // A soldier halted by beginAttackMove is in init too; the flag keeps the base from sending it
    // a second time through beginMove.
    return this.soldierState === soldierState.init && !this.changePathFlag;
  }

  checkIsMoveAttack(): boolean {
    return this.soldierState === soldierState.moveAttackPos;
  }

  isBig(): boolean {
    // The opponent strikes twice at a big soldier and once at a small one.
    return BIG.includes(this.soldierKind);
  }

  private get isWalking(): boolean {
    return this.soldierState === soldierState.move || this.checkIsMoveAttack();
  }

  private get mayStart(): boolean {
    return !this.isWalking && this.soldierState !== soldierState.die && !this.ctl.base?.isWin;
  }

  // ---- Marching ----------------------------------------------------------------------------------------

  setSoldierState(state: SoldierState): void {
    // Stored before the branches, because some of them set a further state, which a later
    // assignment would overwrite. For init and die nothing else happens.
    this.soldierState = state;
    if (state === soldierState.move) this.walk();
    else if (state === soldierState.getNextPathArr) this.findRoute();
    else if (state === soldierState.changetBigSoldier) this.changetBigSoldier();
    else if (state === soldierState.moveAttackPos) {
      this.moveAttackFlag = true;
      this.walk();
    } else if (state === soldierState.attack) this.ctl.base?.beginAttack(this, 0.1);
  }

  private findRoute(): void {
    this.curMoveIndex = -1;
    this.route = routeToEnd(this.pathData, this.curMoveEndSoldierId);
  }

  /** Leaves its place after some seconds, for the dead end and the fight. */
  beginMove(pathData: PathGraph, attackPathData: PathGraph, delay: number): void {
    if (this.isWalking) return;
    this.scheduleOnce(() => {
      // Asked again after the delay, since the soldier may have died or the game may have been won
      // in the meantime.
      if (!this.mayStart) return;
      this.pathData = pathData;
      this.attackPathData = attackPathData;
      this.curMoveEndSoldierId = this.pathId;
      this.findRoute();
      this.refreshTargetPos();
      this.setSoldierState(soldierState.move);
    }, delay);
  }

  /** Stops, and marches on after some seconds by the attack path as it is then. */
  beginAttackMove(_pathData: PathGraph, attackPathData: PathGraph, delay: number): void {
    this.changePathFlag = true;
    this.setSoldierState(soldierState.init);
    this.scheduleOnce(() => {
      if (!this.mayStart) return;
      this.pathData = attackPathData;
      if (this.curMoveEndSoldierId === -1) this.curMoveEndSoldierId = this.pathId;
      this.findRoute();
      this.curMoveIndex = 0;
      this.refreshTargetPos();
      this.setSoldierState(soldierState.moveAttackPos);
      this.changePathFlag = false;
    }, delay);
  }

  override update(dt: number): void {
    if (!this.isWalking || this.ctl.base?.isWin) return;
    const step = stepOf(dt);
    // walkTo goes a full step each time and would swing around the target, so a point counts as
    // reached within one step: 7.5 units at 60 frames a second.
    if (isWithin(step, this.node.position, this.moveTargetPos)) this.refreshTargetPos();
    // Reaching the last point can end the march, so the state is checked anew.
    if (this.isWalking) walkTo(this.node, this.moveTargetPos, step);
  }

  private refreshTargetPos(): void {
    this.curMoveIndex++;
    // beginAttackMove calls this with the flag still set: the index goes from 0 to 1 but the old
    // target stays, so the soldier first finishes the stretch on which it was stopped.
    if (this.changePathFlag) return;
    // Past the end of the route the index finds no id and so no record, which is how the end is
    // noticed.
    const next = this.pathData[this.route[this.curMoveIndex]];
    if (next) {
      const [x, y] = next.pos;
      this.moveTargetPos = { x, y };
      this.setMoveNodeXDirection();
      return;
    }
    this.curMoveEndSoldierId = this.route.at(-1) ?? this.curMoveEndSoldierId;
    this.goOn();
  }

  /** At the end of a way: on along the road if that has grown, else to the fight. */
  goOn(): void {
    // Searches again from the last node reached. If the attack path ended at 4 and a fallen enemy
    // has since linked 4 to 5, the route is [5] and it walks on; without the link the route is
    // empty and moveAttackFlag decides.
    this.setSoldierState(soldierState.getNextPathArr);
    if (this.route.length > 0) {
      this.refreshTargetPos();
      this.setSoldierState(soldierState.moveAttackPos);
    } else {
      this.setSoldierState(this.moveAttackFlag ? soldierState.attack : soldierState.changetBigSoldier);
    }
  }

  /** Its road ends: from here on it walks the attack path. */
  private changetBigSoldier(): void {
    this.pathData = this.attackPathData;
    // The search keeps the id at which the map ended, so the attack path has to lead on from that
    // same id.
    this.findRoute();
    this.refreshTargetPos();
    this.scheduleOnce(() => this.setSoldierState(soldierState.moveAttackPos), TURN);
  }

  private setMoveNodeXDirection(): void {
    face(this.getSkeletonNode(), this.node.position, this.moveTargetPos);
  }

  // ---- Poses -------------------------------------------------------------------------------------------

  roll(): void {
    this.pose('roll');
  }
  walk(): void {
    this.pose('walk');
  }
  win(): void {
    this.pose('win');
  }
  /**
   * A field, not a method, because attack schedules this very function and unschedule needs the
   * same reference to find it.
   */
  readonly idle = (): void => this.pose('idle');

  /** Waits for a swipe, under its arrow. */
  idle2(): void {
    // Has to come before the arrow is shown: pose hides the arrow and stops its old tween, so two
    // never run at once.
    this.pose('idle2');
    if (!this.imgArrow) return;
    this.imgArrow.opacity = 255;
    this.upDownMoveAnimation(this.imgArrow, 0.5, 5, -5);
  }

  private pose(name: string): void {
    // Otherwise the rest planned by an earlier strike would cut into the new pose.
    this.unschedule(this.idle);
    this.hideArrow();
    this.roleSkeleton.setAnimation(0, name, true);
  }

  hideArrow(): void {
    const arrow = this.imgArrow;
    if (!arrow?.opacity) return;
    arrow.opacity = 0;
    stopAll(arrow);
  }

  upDownMoveAnimation(node: Node, seconds: number, up: number, down: number): void {
    // Both ends are reckoned from the height at the call: from 100, with 5 and -5, it swings
    // between 95 and 105.
    const { y } = node;
    tween(node, forever<Node>(to(seconds, { y: y + down }), to(seconds, { y: y + up })));
  }

  // ---- Fighting ----------------------------------------------------------------------------------------

  /** Strikes some times, and tells when it is decided. */
  attack(hits: number, time = -1, onEnd: (() => void) | null = null): void {
    const { base } = this.ctl;
    if (base?.isWin) return;
    this.unschedule(this.idle);
    // With a clip of 1 second and 2 hits, the sounds come at 0.1 and 1.1, the effect at 0.8, the
    // decision at 1.8 and the rest at 2.
    const strike = lengthOf(this.roleSkeleton, 'attack');
    const hit = () => this.ctl.base?.playHitSound();
    this.roleSkeleton.setAnimation(0, 'attack', false);
    this.scheduleOnce(hit, HIT_AFTER);
    for (let more = 1; more < hits; more++) {
      this.roleSkeleton.addAnimation(0, 'attack', false);
      this.scheduleOnce(hit, (strike + 0.1) * more);
      if (onEnd) this.scheduleOnce(() => this.showAttack(), (strike - 0.2) * more);
    }
    // A time of -1 waits for nearly the whole strike; a soldier marching by itself passes 0.1 and
    // is decided almost at once. The base hands onEnd to the enemy alone, so each fight is decided
    // once.
    if (onEnd) this.scheduleOnce(onEnd, time === -1 ? strike * hits - 0.2 : time);
    stopAll(this.node);
    this.scheduleOnce(this.idle, strike * hits);
  }

  showAttack(): void {}

  showDie(): void {
    this.setSoldierState(soldierState.die);
    this.ctl.base?.setSoldierListBysoldierId(this.pathId, null);
    const { dieSkeleton } = this;
    dieSkeleton.node.active = true;
    // The node goes when the clip is over, and only then is a loss checked.
    dieSkeleton.onComplete = () => this.hide();
    dieSkeleton.setAnimation(0, 'animation', false);
    this.scheduleOnce(() => this.fade(0), lengthOf(dieSkeleton, 'animation') - 0.2);
  }

  protected fade(opacity: number): void {
    this.lbNumber.node.opacity = opacity;
    this.getSkeletonNode().opacity = opacity;
  }
}
