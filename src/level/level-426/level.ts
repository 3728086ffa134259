import { ActionUtils } from '../../component/action-utils';
import { swipeOf, timeline } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { call, component, delay, type Node, set, to, tween } from '../../engine';

/** Where the blind covers the window, and how long it takes, in seconds. */
const [SHUT, WAY] = [111.752, 2];
/** From then on the house shakes so often, in seconds. */
const [FIRST, EVERY] = [3.2, 1.2];
/** So long a cat that is shooed looks away, in seconds. */
const AWAY = 1.2;

/** Two are watched at their window. Its blind is pulled up from below. */
@component('kvorm_qev_level-426')
export class Level_426 extends LevelRules {
  /** They, watched and alone. */
  face0!: Node;
  face1!: Node;
  /** What they hang over the blind. */
  clothing0!: Node;
  clothing1!: Node;
  /** The blind. */
  window!: Node;
  awkwardNode!: Node;
  /** The house with all that hangs on it. */
  gameNode!: Node;
  aixinNode!: Node;
  cats: Node[] = [];

  private readonly shooed = new Set<Node>();

  override start(): void {
    const { gameBase, window } = this;
    for (const cat of this.cats) cat.on('start', () => this.shoo(cat), this);
    gameBase.regTouchEvent(
      window,
      () => gameBase.onClickSound(),
      null,
      (touch) => {
        if (!this.isWin && swipeOf(touch) === 'up') this.pullUp();
      },
    );
  }

  /** It looks the other way, for a moment. */
  private shoo(cat: Node): void {
    if (this.shooed.has(cat)) return;
    this.shooed.add(cat);
    const { scaleX } = cat;
    tween(
      cat,
      set({ scaleX: -scaleX }),
      delay(AWAY),
      set({ scaleX }),
      call(() => void this.shooed.delete(cat)),
    );
  }

  private pullUp(): void {
    this.isWin = true;
    tween(this.window, to(WAY, { y: SHUT }));
    timeline(this, {
      0.56: () => {
        this.face0.active = false;
        this.face1.active = true;
        this.awkwardNode.active = false;
      },
      1: () => void (this.clothing0.active = true),
      1.5: () => void (this.clothing1.active = true),
      [WAY]: () => this.gameBase.gameRight(1.7),
      3: () => void (this.aixinNode.active = true),
      [FIRST]: () => {
        this.shake();
        this.schedule(() => this.shake(), EVERY);
      },
    });
  }

  private shake(): void {
    tween(this.gameNode, ActionUtils.shackAction(0.1, 10));
  }
}
