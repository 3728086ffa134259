import { audio, Component, component, instantiate, type Node, type Prefab, screen } from '../../engine';
import { star } from '../../sound';
import { ArrangeBall } from './ball';
import { ArrangeBallPiple } from './piple';

/** Tubes with their ball types, the lowest first; 0 is none. */
export type BallMap = readonly (readonly number[])[];

/** Balls in tubes. A tap lifts the top one, the next tap drops it elsewhere, until each tube holds one type. */
@component('ArrangeBallGame')
export class ArrangeBallGame extends Component {
  piplePrefab!: Prefab;
  ballPrefab!: Prefab;
  /** The rows, from the top. */
  layouts: Node[] = [];

  ballMap: BallMap = [];
  ballSkin = 0;
  pipleList: ArrangeBallPiple[] = [];
  /** Tubes that ignore taps, by their index. */
  notCanTouch: Record<number, boolean> = {};
  isGame = true;
  /** A ball is up. */
  isTouchBall = false;
  currTouchPip: ArrangeBallPiple | null = null;
  lastTouchPip: ArrangeBallPiple | null = null;

  /** All is sorted. */
  onResultCallBack: () => void = () => {};
  /** A ball is on its way to another tube. */
  onMoveBallCallBack: () => void = () => {};
  /** A ball has been lifted or put back. */
  onSwitchBallCallBack: (tube: number) => void = () => {};
  /** A tube is complete. */
  onPipleFinishCallBack: () => void = () => {};

  initBallMap(map: BallMap, skin = 0, perRow = 5): void {
    this.ballMap = map;
    this.ballSkin = skin;
    const rows = Math.ceil(map.length / perRow);
    for (const [index, row] of this.layouts.entries()) row.active = index < rows;
    for (const [index, types] of map.entries()) {
      const row = Math.floor(index / perRow);
      const inRow = Math.min(perRow, map.length - row * perRow);
      this.addTube(index, types, this.layouts[row], (index % perRow) + 1, inRow + 1);
    }
  }

  /** Puts a tube at a place of its row, which is divided into equal shares. */
  private addTube(index: number, types: readonly number[], row: Node, place: number, shares: number): void {
    const width = screen.width / row.parent!.scale;
    const node = row.add(instantiate(this.piplePrefab));
    node.name = `tube${index}`;
    node.x = width * (place / shares - 0.5);
    node.y -= node.height / 2;
    const tube = node.get(ArrangeBallPiple);
    tube.index = index;
    tube.setPipleFinishCallBack(() => {
      audio.playEffect(star);
      this.onPipleFinishCallBack();
    });
    this.pipleList.push(tube);
    for (const type of types.filter((each) => each > 0)) {
      const ball = instantiate(this.ballPrefab);
      ball.get(ArrangeBall).setSkinAndType(this.ballSkin, type);
      tube.pushBall(ball);
    }
    node.on('start', () => this.onTube(tube), this);
  }

  private onTube(tube: ArrangeBallPiple): void {
    if (!this.isGame || this.notCanTouch[tube.index]) return;
    const last = this.currTouchPip;
    this.lastTouchPip = last;
    this.currTouchPip = tube;
    if (tube.ballList.length === 0) {
      if (this.isTouchBall) this.move(last!, tube);
    } else if (!last || last === tube) {
      this.toggle(tube);
    } else if (tube.isBallMax()) {
      last.setIsTouchBall(false);
      this.toggle(tube);
    } else if (this.isTouchBall) {
      this.move(last, tube);
    } else {
      this.toggle(tube);
    }
  }

  private toggle(tube: ArrangeBallPiple): void {
    this.isTouchBall = tube.switchTouchBall();
    this.onSwitchBallCallBack(tube.index);
  }

  private move(from: ArrangeBallPiple, to: ArrangeBallPiple): void {
    this.isTouchBall = false;
    to.pushBall(from.popBall()!, true);
    this.checkResult();
    this.onMoveBallCallBack();
  }

  /** Whether all is sorted; if so, no further tap counts. */
  checkResult(): boolean {
    const isSorted = this.pipleList.every(
      (tube) => tube.ballList.length === 0 || (tube.isBallMax() && tube.isUniform),
    );
    if (isSorted) {
      this.isGame = false;
      this.onResultCallBack();
    }
    return isSorted;
  }
}
