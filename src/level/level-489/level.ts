import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { ClipPlayer, component, host, type Node, type Picture, Sprite } from '../../engine';

/** From one symbol to the next on a reel; the lowest is so far below the middle. */
const [STEP, LOWEST] = [153, -306];
/** The lever needs so long to start the reels, which run so long before the first one looks for its end. */
const [PULL, RUN] = [0.67, 3];

/** Whoever pulls the lever loses. The winning numbers can be had without it: they hang over the machine. */
@component('kvorm_qev_level-489')
export class Level_489 extends LevelRules {
  itemSpriteFrame: Picture[] = [];
  /** The reels, each with its symbols "0" to "4" from the top. */
  layoutNode: Node[] = [];
  /** The windows, and what stands in them once a seven has been put there. */
  touchNode: Node[] = [];
  showNode: Node[] = [];
  red7: Node[] = [];
  /** The lever. */
  startNode!: Node;
  gameNode!: Node;
  coin!: Node;
  light!: ClipPlayer;

  /** Units per second of each reel, and how far each has gone since its last change. */
  speed = [600, 600, 600];
  offset = [0, 0, 0];
  /** The symbol at the top of each reel. */
  startMoveNode: Node[] = [];
  time = 0;
  isStopClick = false;
  isAnim = false;
  /** The symbol with which a reel will stop. */
  checkNode: (Node | null)[] = [null, null, null];
  /** 1 for a reel that spins. */
  stateArr = [1, 1, 1];
  /** The windows that have their seven. */
  pairArr: number[] = [];

  private isSpinning = false;

  override onLoad(): void {
    for (const reel of this.layoutNode) {
      const symbols = shuffled(this.itemSpriteFrame);
      reel.children.forEach((item, index) => {
        item.children[0].get(Sprite).frame = symbols[index];
      });
      this.startMoveNode.push(reel.children[0]);
    }
    offerGoods(this.red7, this, { clicks: true, takes: (seven) => !this.isSpinning && this.place(seven) });
    this.startNode.on('start', this.pullLever, this);
  }

  override update(dt: number): void {
    if (!this.isSpinning) return;
    this.layoutNode.forEach((_, index) => void this.spin(index, dt));
    this.layoutNode.forEach((_, index) => void this.tryToStop(index));
    this.time += dt;
    if (this.time < RUN || this.isStopClick) return;
    this.isStopClick = true;
    this.pickEnd(0);
  }

  private get isSolved(): boolean {
    return this.pairArr.length === this.touchNode.length;
  }

  // ---- The sevens --------------------------------------------------------------------------------------

  /** Beside the windows a seven may lie anywhere. */
  private place(seven: Node): true {
    const free = this.touchNode.findIndex(
      (window, index) => !this.pairArr.includes(index) && window.overlaps(seven),
    );
    if (free < 0) return true;
    this.pairArr.push(free);
    seven.active = false;
    const shown = this.showNode[free];
    shown.get(Sprite).frame = seven.get(Sprite).frame;
    shown.active = true;
    if (this.isSolved) this.pay();
    return true;
  }

  private pay(): void {
    this.light.node.active = true;
    this.coin.active = true;
    this.gameBase.playRightStarSound();
    this.gameBase.gameRight(2.5);
  }

  // ---- The reels ---------------------------------------------------------------------------------------

  private pullLever(): void {
    if (this.isSpinning || this.isStopClick || this.isAnim || this.isSolved) return;
    this.gameBase.onClickSound();
    this.isAnim = true;
    this.gameNode.getComponent(ClipPlayer)?.play();
    this.scheduleOnce(() => {
      this.isAnim = false;
      // The last seven may have found its window while the lever went down.
      this.isSpinning = !this.isSolved;
    }, PULL);
  }

  private spin(index: number, dt: number): void {
    if (!this.stateArr[index]) return;
    const { children } = this.layoutNode[index];
    const way = dt * this.speed[index];
    this.offset[index] += way;
    if (this.offset[index] >= STEP) {
      const top = this.startMoveNode[index];
      top.y = LOWEST;
      this.startMoveNode[index] = children[(children.indexOf(top) + 1) % children.length];
      this.offset[index] = 0;
    }
    for (const item of children) item.y += way;
  }

  /** The lowest symbol will be the last to come up. */
  private pickEnd(index: number): void {
    const below = this.layoutNode[index].children.filter(({ y }) => y < 0);
    this.checkNode[index] = below.sort((a, b) => a.y - b.y)[0] ?? null;
  }

  private tryToStop(index: number): void {
    const last = this.checkNode[index];
    if (!this.stateArr[index] || !last || last.y < 0) return;
    this.stateArr[index] = 0;
    const tooFar = last.y;
    for (const item of this.layoutNode[index].children) item.y -= tooFar;
    if (index < this.layoutNode.length - 1) this.pickEnd(index + 1);
    else this.lose();
  }

  private lose(): void {
    this.gameBase.showWrong();
    this.scheduleOnce(askForRestart, 1);
  }
}

/** The same things in any order, each as likely. */
function shuffled<T>(things: readonly T[]): T[] {
  const rest = [...things];
  return things.map(() => rest.splice(Math.floor(host.random() * rest.length), 1)[0]);
}
