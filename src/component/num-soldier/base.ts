import {
  audio,
  call,
  component,
  instantiate,
  type Node,
  type Point,
  type Sound,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';
import { LevelRules } from '../level-base';
import type { numSoldier_bigSoldier } from './big-soldier';
import { numSoldier_ctl } from './ctl';
import { type GameState, gameState } from './kinds';
import { NONE, type PathGraph, routeToFork } from './paths';
import { numSoldier_soldier } from './soldier';
import { face, isWithin, stepOf, walkTo } from './walking';

/** A swipe is longer than this. */
const SWIPE = 50;
/** Seconds until the soldiers on the map are sent, and between two of them. */
const [SENT_AFTER, APART] = [0.1, 0.2];
/** Seconds in which they come running to a field where nobody is left to cheer, and their room there. */
const RALLY = { seconds: 0.9, width: 560, apart: 90 };

/**
 * A small soldier walks a map of forking roads, and adds up all the soldiers on its way. At the end it grows big and
 * fights the enemies one by one: the larger number wins. When it falls, those who still stand on the map come.
 */
@component('numSoldier_base')
export class numSoldier_base extends LevelRules {
  smallSoldierParentNode!: Node;
  /** The template of the soldiers on the map. */
  moveSmallRoleNode!: Node;
  moveBigRole!: numSoldier_bigSoldier;
  /** In the order in which they fight. */
  enemyArr: numSoldier_bigSoldier[] = [];
  hitSoundAudio!: Sound;
  starSoundAudio!: Sound;

  state: GameState = gameState.init;
  /** The soldier that the player drives: none once the big one has died. */
  curMoveSoldier: numSoldier_soldier | null = null;
  curMoveEndSoldierId = 1;
  /** Those who still stand on the map, and the player's first one under 1. */
  readonly soldierList = new Map<number, numSoldier_soldier>();

  protected pathData: PathGraph = {};
  protected attackPathData: PathGraph = {};
  /** The graph that the driven soldier walks. */
  private curPathData: PathGraph = {};
  protected changePathFlag = false;
  private moveAttackFlag = false;
  private moveDirection: 'left' | 'right' = 'left';
  private routes: Record<'left' | 'right', number[]> = { left: [], right: [] };
  private curMoveIndex = -1;
  private moveTargetPos: Point = vec();
  private beginTouchPos: Point | null = null;
  /** Where the last enemy has fallen. */
  private field: Point = vec();

  override onLoad(): void {
    numSoldier_ctl.GetInstance().base = this;
    this.node.on('start', this.onTouchStart, this);
    this.node.on('lift', this.onTouchEnd, this);
    this.moveSmallRoleNode.active = false;
    this.moveBigRole.node.active = false;
  }

  override onDisable(): void {
    const ctl = numSoldier_ctl.GetInstance();
    if (ctl.base === this) ctl.base = null;
    this.unscheduleAllCallbacks();
  }

  setSoldierListBysoldierId(id: number, soldier: numSoldier_soldier | null): void {
    if (soldier) this.soldierList.set(id, soldier);
    else this.soldierList.delete(id);
  }

  /** Places the soldiers on the map; the one at node 1 is the player's. */
  loadSoldier(pathData: PathGraph): void {
    this.pathData = pathData;
    this.curPathData = pathData;
    for (const [key, { number, pos }] of Object.entries(pathData)) {
      if (number > 0) this.placeSoldier(Number(key), number, pos);
    }
    this.findRoutes();
  }

  private placeSoldier(id: number, number: number, [x, y]: readonly [number, number]): void {
    const node = instantiate(this.moveSmallRoleNode);
    node.put({ x, y, active: true });
    this.smallSoldierParentNode.add(node);
    const soldier = node.get(numSoldier_soldier);
    soldier.initData(id, number);
    this.soldierList.set(id, soldier);
    if (id === 1) {
      this.curMoveSoldier = soldier;
      soldier.idle2();
    } else soldier.idle();
  }

  setAttackPathData(attackPathData: PathGraph): void {
    this.attackPathData = attackPathData;
  }

  // ---- The swipe ---------------------------------------------------------------------------------------

  private onTouchStart({ location }: Touch): void {
    if (this.state !== gameState.waitTouch) return;
    this.beginTouchPos = location;
    this.gameBase.playClickSound();
  }

  private onTouchEnd({ location }: Touch): void {
    const from = this.beginTouchPos;
    if (this.state !== gameState.waitTouch || !from) return;
    this.beginTouchPos = null;
    const [x, y] = [location.x - from.x, location.y - from.y];
    if (Math.abs(x) <= Math.abs(y) || Math.abs(x) <= SWIPE) return;
    const side = x < 0 ? 'left' : 'right';
    if (this.routes[side].length === 0) return;
    this.moveDirection = side;
    this.refreshTargetPos();
    this.setGameState(gameState.move);
  }

  // ---- States ------------------------------------------------------------------------------------------

  setGameState(state: GameState): void {
    this.state = state;
    if (state === gameState.move) this.curMoveSoldier?.roll();
    else if (state === gameState.getNextPathArr) {
      this.findRoutes();
      this.curMoveSoldier?.idle();
    } else if (state === gameState.changetBigSoldier) this.changetBigSoldier();
    else if (state === gameState.moveAttackPos) {
      this.moveAttackFlag = true;
      this.curMoveSoldier?.walk();
    } else if (state === gameState.attack) this.beginAttack(this.curMoveSoldier, -1);
    else if (state === gameState.win) this.showWin();
    else if (state === gameState.lose) this.showLoss();
  }

  private showLoss(): void {
    for (const enemy of this.enemyArr) enemy.win();
    this.scheduleOnce(() => this.gameBase.showWrong(null, 1.5, true), 0.3);
  }

  private showWin(): void {
    if (this.curMoveSoldier?.isBig()) {
      for (const soldier of this.soldierList.values()) soldier.win();
      this.curMoveSoldier.win();
    } else this.rally();
    this.gameBase.gameRight(1);
  }

  /** The hero has fallen with the last enemy: those who still stand take the field. */
  private rally(): void {
    const left = [...this.soldierList].filter(([id]) => id !== 1).map(([, soldier]) => soldier);
    const apart = Math.min(RALLY.apart, RALLY.width / left.length);
    for (const [index, soldier] of left.entries()) {
      const place = { x: (index - (left.length - 1) / 2) * apart, y: this.field.y };
      this.setMoveNodeXDirection(place, soldier);
      soldier.walk();
      tween(
        soldier.node,
        to(RALLY.seconds, place),
        call(() => soldier.win()),
      );
    }
  }

  // ---- Walking -----------------------------------------------------------------------------------------

  private get isWalking(): boolean {
    return this.state === gameState.move || this.state === gameState.moveAttackPos;
  }

  override update(dt: number): void {
    if (!this.isWalking || !this.curMoveSoldier) return;
    const step = stepOf(dt);
    if (isWithin(step, this.curMoveSoldier.node.position, this.moveTargetPos)) this.refreshTargetPos();
    if (this.isWalking && this.curMoveSoldier) walkTo(this.curMoveSoldier.node, this.moveTargetPos, step);
  }

  private findRoutes(): void {
    const { curPathData: graph, curMoveEndSoldierId: from } = this;
    this.curMoveIndex = -1;
    this.routes = { left: routeToFork(graph, from, 'left'), right: routeToFork(graph, from, 'right') };
  }

  /** Takes the soldier along whom it has reached, and finds where to go next. */
  private refreshTargetPos(): void {
    const route = this.routes[this.moveDirection];
    this.curMoveIndex++;
    if (this.curMoveIndex > 0) this.absorb(route[this.curMoveIndex - 1]);
    const next = this.curPathData[route[this.curMoveIndex]];
    if (next) {
      const [x, y] = next.pos;
      this.moveTargetPos = { x, y };
      this.setMoveNodeXDirection(this.moveTargetPos, this.curMoveSoldier);
      return;
    }
    this.curMoveEndSoldierId = route.at(-1) ?? this.curMoveEndSoldierId;
    this.setGameState(gameState.getNextPathArr);
    if (this.routes.left.length > 0 || this.routes.right.length > 0) {
      this.curMoveSoldier?.idle2();
      this.setGameState(gameState.waitTouch);
    } else this.setGameState(this.moveAttackFlag ? gameState.attack : gameState.changetBigSoldier);
  }

  private absorb(id: number): void {
    const soldier = this.soldierList.get(id);
    if (!soldier) return;
    this.gameBase.playClickSound();
    this.curMoveSoldier?.addNumber(soldier.getNumber());
    soldier.hide();
    this.setSoldierListBysoldierId(id, null);
  }

  private changetBigSoldier(): void {
    const [small, big] = [this.curMoveSoldier!, this.moveBigRole];
    this.playStarSound();
    big.initData(this.curMoveEndSoldierId, small.getNumber());
    big.node.position = small.node.position;
    big.node.active = true;
    const grown = () => {
      small.node.active = false;
      this.curMoveSoldier = big;
      this.curPathData = this.attackPathData;
      this.setGameState(gameState.getNextPathArr);
      this.refreshTargetPos();
      this.scheduleOnce(() => this.setGameState(gameState.moveAttackPos), 0.1);
    };
    big.showLevelup(grown);
  }

  // ---- Fighting ----------------------------------------------------------------------------------------

  /** The first of the enemies fights: its last strike decides. */
  beginAttack(attacker: numSoldier_soldier | null, time: number): void {
    const [enemy] = this.enemyArr;
    if (!attacker || !enemy || this.isWin) return;
    this.setMoveNodeXDirection(enemy.node.position, attacker);
    this.setEnemyXDirection(enemy, attacker);
    attacker.attack(enemy.isBig() ? 2 : 1);
    enemy.attack(attacker.isBig() ? 2 : 1, time, () => this.decide(attacker, enemy));
  }

  private decide(attacker: numSoldier_soldier, enemy: numSoldier_bigSoldier): void {
    if (this.isWin) return;
    // Somebody else was faster: there may be another enemy.
    if (enemy !== this.enemyArr[0]) {
      attacker.goOn();
      return;
    }
    const lead = attacker.getNumber() - enemy.getNumber();
    if (lead <= 0) {
      attacker.showDie();
      this.curMoveSoldier = null;
    }
    if (lead >= 0) this.beat(enemy, lead > 0 ? attacker : null);
    else if (this.checkHaveOtherSoldier() && attacker.isBig()) this.soldierListBeginMove();
  }

  private beat(enemy: numSoldier_bigSoldier, winner: numSoldier_soldier | null): void {
    const { position } = enemy.node;
    this.field = position;
    enemy.showDie();
    this.enemyArr.shift();
    if (this.enemyArr.length === 0) {
      this.setGameState(gameState.win);
      return;
    }
    this.addPosToAttackPath(position, enemy.isBig());
    if (this.curMoveSoldier?.isBig()) {
      this.setGameState(gameState.getNextPathArr);
      this.refreshTargetPos();
      this.setGameState(gameState.moveAttackPos);
    } else {
      this.soldierListBeginMove();
      winner?.goOn();
    }
  }

  /** Sends out those who still stand on the map: the highest id first. */
  soldierListBeginMove(): void {
    this.scheduleOnce(() => {
      const others = [...this.soldierList].filter(([id]) => id !== 1).sort(([one], [other]) => one - other);
      let delay = APART * others.length;
      const send = (
        isMeant: (soldier: numSoldier_soldier) => boolean,
        how: 'beginMove' | 'beginAttackMove',
      ) => {
        for (const [, soldier] of others.filter(([, each]) => isMeant(each))) {
          soldier[how](this.pathData, this.attackPathData, Math.max(0, delay));
          delay -= APART;
        }
      };
      send((soldier) => soldier.checkCanMove(), 'beginMove');
      if (this.changePathFlag) send((soldier) => soldier.checkIsMoveAttack(), 'beginAttackMove');
      this.changePathFlag = false;
    }, SENT_AFTER);
  }

  /** The road to the fight goes on to where an enemy has fallen. */
  addPosToAttackPath({ x, y }: Point, isBig: boolean): void {
    const isDriven = this.curMoveSoldier !== null;
    const id = Math.max(1, ...Object.keys(this.attackPathData).map(Number)) + 1;
    for (const record of Object.values(this.attackPathData)) {
      if (record.leftPath === NONE && record.rightPath === NONE) record.leftPath = id;
    }
    const pos: [number, number] = [x, y];
    if (isBig && !isDriven) [pos[0], pos[1]] = [x + 80, y + 10];
    else if (!isBig && isDriven) pos[0] = x - 80;
    else if (!isBig) this.changePathFlag = true;
    this.attackPathData[id] = { number: 0, pos, leftPath: NONE, rightPath: NONE };
  }

  /** Whether anybody is left to fight. If not, the game is lost. */
  checkHaveOtherSoldier(): boolean {
    if (this.isWin || this.state === gameState.lose) return false;
    const isLeft = [...this.soldierList.keys()].some((id) => id !== 1);
    if (isLeft || this.curMoveSoldier) return true;
    this.setGameState(gameState.lose);
    return false;
  }

  setMoveNodeXDirection(target: Point, soldier: numSoldier_soldier | null): void {
    if (soldier) face(soldier.getSkeletonNode(), soldier.node.position, target);
  }

  setEnemyXDirection(enemy: numSoldier_soldier, attacker: numSoldier_soldier): void {
    face(enemy.getSkeletonNode(), enemy.node.position, attacker.node.position);
  }

  playHitSound(): void {
    audio.playEffect(this.hitSoundAudio);
  }

  playStarSound(): void {
    audio.playEffect(this.starSoundAudio);
  }
}
