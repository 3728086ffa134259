import { LevelRules } from '../../component/level-base';
import {
  audio,
  call,
  component,
  contains,
  Figure,
  type Node,
  type Sound,
  set,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The animations of a ball that stands up, and of one that is pressed down. */
const [UP, DOWN] = ['a', 'b'];
/** A board that isn't in view lies here. */
const ASIDE = 750;
/** Seconds that a board takes to leave or to come, and that a full one stays. */
const [SLIDE, PAUSE] = [0.2, 0.5];

/** A toy without an end: a board of balls to press. When all are down, or at a button's touch, another one comes. */
@component('kvorm_qev_level-981')
export class Level_981 extends LevelRules {
  /** Its children are the two boards. */
  game!: Node;
  /** Holds the balls of each board, in the same order. */
  balls: Node[] = [];
  btnRefresh!: Node;
  clickSound!: Sound;
  /** Seconds of the button's pulse. */
  scaleTime = 0.1;

  /** How many are down, and how many there are on a board. */
  curNum = 0;
  targetNum = 0;
  /** False from the last ball on, or the button, until the other board is there. */
  canClick = true;
  /** The balls that have had their turn since their board came. */
  private clickMap1 = new Set<string>();

  override onLoad(): void {
    this.targetNum = this.balls[0].children.length;
    for (const kind of ['start', 'move'] as const) this.node.on(kind, this.check, this);
    this.btnRefresh.on('end', this.clickRefresh, this);
  }

  check({ location }: Touch): void {
    if (!this.canClick) return;
    for (const ball of this.balls.flatMap(({ children }) => children)) {
      if (!this.clickMap1.has(ball.uuid) && contains(ball.worldBox(), location)) this.press(ball);
    }
  }

  private press(ball: Node): void {
    this.clickMap1.add(ball.uuid);
    figureOf(ball).play(DOWN);
    audio.playEffect(this.clickSound);
    this.curNum++;
    if (this.curNum < this.targetNum) return;
    this.canClick = false;
    this.scheduleOnce(() => this.refresh(), PAUSE);
  }

  /** Swaps the boards; the one that leaves comes back with all of its balls up. */
  refresh(): void {
    this.canClick = false;
    this.clickMap1.clear();
    this.curNum = 0;
    const boards = this.game.children;
    const shown = boards.filter(({ x }) => x === 0).at(-1) ?? boards[0];
    const next = boards.filter(({ x }) => x !== 0).at(-1) ?? boards[0];
    tween(
      shown,
      to(SLIDE, { x: ASIDE }, 'smooth'),
      call(() => {
        for (const ball of this.balls[boards.indexOf(shown)].children) figureOf(ball).play(UP);
        tween(
          next,
          to(SLIDE, { x: 0 }, 'smooth'),
          call(() => {
            this.canClick = true;
          }),
        );
      }),
    );
  }

  private clickRefresh(): void {
    this.gameBase.onClickSound();
    tween(this.btnRefresh, set({ scale: 1.1 }), to(this.scaleTime, { scale: 1 }));
    if (this.canClick) this.refresh();
  }
}

const figureOf = (ball: Node) => ball.children[0].get(Figure);
