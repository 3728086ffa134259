import {
  audio,
  by,
  call,
  component,
  jumpTo,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';
import { LevelRules } from '../level-base';
import { type BoardRow, fifteenSpots, type Lines, policeCatchThiefConfig, sixSpots } from './boards';
import { flight } from './flight';

/** Seconds from one spot to the next. */
const STEP = 0.3;
/** The middle of a board, and how far from it the right mark keeps clear of the two. */
const [MIDDLE, CLEAR] = [-140, 240];

/** The police go from spot to spot along lines, and after each step the thief runs on. */
export abstract class Pursuit extends LevelRules {
  /** Its children are the spots, named by their numbers. */
  lidRoot!: Node;
  police!: Node;
  thief!: Node;
  levelID = -682;
  caughtSound: Sound | null = null;
  /** Shows once the thief is caught. */
  joy: Node | null = null;

  policePosIndex = 0;
  thiefPosIndex = 0;
  mapData: Lines = {};
  /** Somebody is on the way, or the thief has been caught. */
  isMove = false;

  protected abstract board(): BoardRow;

  override onLoad(): void {
    const { policePosIndex, thiefPosIndex, mapData } = this.board();
    Object.assign(this, { policePosIndex, thiefPosIndex, mapData });
    this.police.position = this.spot(policePosIndex).position;
    this.thief.position = this.spot(thiefPosIndex).position;
    for (const spot of this.lidRoot.children) {
      const [sign] = spot.children;
      if (sign) sign.active = false;
      spot.on('start', this.touchStart, this);
    }
  }

  private spot(index: number): Node {
    return this.lidRoot.children[index];
  }

  private touchStart({ currentTarget }: Touch): void {
    this.onClickSound();
    const index = Number(currentTarget.name);
    if (this.isMove || !this.mapData[this.policePosIndex].includes(index)) return;
    this.go(this.police, index, () => {
      this.policePosIndex = index;
      if (index === this.thiefPosIndex) this.catchThief();
      else this.thiefWalk();
    });
  }

  private thiefWalk(): void {
    this.thiefMoveAnim(flight(this.mapData, this.thiefPosIndex, this.policePosIndex));
  }

  private thiefMoveAnim(index: number): void {
    this.go(this.thief, index, () => {
      this.thiefPosIndex = index;
      this.isMove = false;
    });
  }

  private go(piece: Node, index: number, arrive: () => void): void {
    this.isMove = true;
    const { x, y } = this.spot(index);
    // Pieces are drawn as they look to the left.
    if (x !== piece.x) piece.scaleX = x > piece.x ? -1 : 1;
    tween(piece, to(STEP, { x, y }), call(arrive));
  }

  private catchThief(): void {
    const { police, thief, joy } = this;
    const side = police.x > 0 ? -1 : 1;
    thief.scaleX = side;
    police.scaleX = -side;
    // There is room for two, if one moves up.
    thief.zIndex = police.zIndex + 1;
    tween(police, by(0.4, { x: -side * 34 }));
    tween(thief, jumpTo(0.4, { x: police.x + side * 32, y: police.y - 4 }, 70, 1));
    if (joy) joy.put({ active: true, x: police.x, y: police.y + 90 });
    const { gameBase } = this;
    if (gameBase.rightNode) gameBase.rightNode.y = police.y > MIDDLE ? MIDDLE - CLEAR : MIDDLE + CLEAR;
    audio.playEffect(this.caughtSound);
    gameBase.gameRight(1);
  }
}

/** Played on the six spots, or by any other id on the fifteen. */
@component('kvorm_qev_level-682')
export class Level_682 extends Pursuit {
  protected board(): BoardRow {
    return this.levelID === -682 ? sixSpots : fifteenSpots;
  }
}

/** Played on a board of the table. */
@component('PoliceCatchThief')
export class PoliceCatchThief extends Pursuit {
  protected board(): BoardRow {
    return policeCatchThiefConfig[this.levelID];
  }
}
