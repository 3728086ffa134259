import {
  Component,
  component,
  type Figure,
  holdsPhone,
  host,
  instantiate,
  type Node,
  NodePool,
  type Picture,
  type Point,
  Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far from its middle an object hides the mouse, and 30 more. The first seven never hide it. */
export const itemCoverWidths = [
  0, 0, 0, 0, 0, 0, 0, 96, 125, 151, 121, 114, 114, 173, 84, 94, 125, 158, 117,
] as const;
const UNCOVERED = 30;

/** Where the cat can't be seen. */
const HIDDEN = { x: 0, y: -80 };
/** One rise of the cat, in seconds: it is up, the light reaches the ground, all goes dark. */
const [UP, LIT, DARK] = [1, 2.5, 3];
/** How far the light reaches. */
const BEAM = 534;

const STRIP = 750;
/** Objects come in on the right and leave on the left. */
const [COMES, LEAVES] = [550, -600];
/** Seconds of running from the last object to the finish. */
const BEFORE_END = 1.5;
/** So far the mouse has to be past the finish. */
const PAST = 50;

export interface HideConfig {
  catID: number;
  /** Seconds until the cat first rises, and the bounds of each wait after that. */
  riseFirst: number;
  riseInterval: readonly [min: number, max: number];
  /** Which object comes in after how many seconds of running. */
  itemInfo: Record<number, number>;
}

interface HideAndSeekItem {
  itemID: number;
  node: Node;
}

/** A mouse runs while no finger is down, and a cat looks for it with a light. Behind large things it isn't seen. */
@component('HideAndSeek')
export class HideAndSeek extends Component {
  /** The strips of ground, each as wide as the screen. */
  bgs: Node[] = [];
  cat!: Node;
  catFrames: Picture[] = [];
  light!: Node;
  itemFrames: Picture[] = [];
  itemCloneNode!: Node;
  mouse!: Figure;
  endNode!: Node;

  /** Units per second of running. */
  bgScrollSpeed = 200;
  catEndPos!: Point;
  endOriginPos!: Point;
  readonly itemPool = new NodePool();
  itemList: HideAndSeekItem[] = [];
  scrollTime = 0;
  /** The light is fully out. */
  isCatching = false;
  isShowEnd = false;
  endCount = 0;
  isGame = true;
  isTouch = false;
  /** The latest finger that came down holds the mouse. */
  private holder: number | null = null;
  gameConfig: HideConfig | null = null;

  onWinCallBack: () => void = () => {};
  onFailCallBack: () => void = () => {};
  onTouchStartCallBack: () => void = () => {};

  override onLoad(): void {
    this.catEndPos = this.cat.position;
    this.endOriginPos = this.endNode.position;
    this.node.on('start', this.halt, this);
    this.node.on('lift', this.goOn, this);
  }

  override onDestroy(): void {
    this.itemPool.clear();
  }

  /** Starts a run. It uses up the configuration's objects. */
  init(config: HideConfig): void {
    this.gameConfig = config;
    this.cat.get(Sprite).frame = this.catFrames[config.catID];
    this.unscheduleAllCallbacks();
    this.scheduleOnce(() => this.rise(), config.riseFirst);
    this.resetGame();
  }

  resetGame(): void {
    for (const { node } of this.itemList) this.itemPool.put(node);
    Object.assign(this, {
      itemList: [],
      scrollTime: 0,
      isGame: true,
      isTouch: false,
      isShowEnd: false,
      endCount: 0,
    });
    this.showCat(false, false);
    this.mouse.setAnimation(0, 'run', true);
    this.endNode.position = this.endOriginPos;
  }

  private halt({ id, startLocation: start }: Touch): void {
    if (!this.isGame || holdsPhone({ start })) return;
    this.isTouch = true;
    this.holder = id;
    this.mouse.setAnimation(0, 'stop', false);
    this.mouse.addAnimation(0, 'idle', true);
    this.onTouchStartCallBack();
  }

  private goOn({ id }: Touch): void {
    if (!this.isGame || id !== this.holder) return;
    this.isTouch = false;
    this.mouse.setAnimation(0, 'run', true);
  }

  // ---- The cat -----------------------------------------------------------------------------------------

  /** Looks, hides, waits, and looks again. */
  private rise(): void {
    this.showCat(true);
    const [min, max] = this.gameConfig!.riseInterval;
    this.scheduleOnce(() => this.rise(), DARK + min + host.random() * (max - min));
  }

  showCat(isShown: boolean, animate = true): void {
    if (!this.isGame) return;
    const { cat, light } = this;
    stopAll(cat);
    if (isShown) {
      tween(cat, to(UP, this.catEndPos));
      this.scheduleOnce(() => this.shine(), UP);
      this.scheduleOnce(() => this.showCat(false), DARK);
      return;
    }
    stopAll(light);
    light.put({ active: false, height: 0 });
    this.isCatching = false;
    if (animate) tween(cat, to(UP, HIDDEN));
    else cat.position = HIDDEN;
  }

  private shine(): void {
    this.light.active = true;
    tween(this.light, to(LIT - UP, { height: BEAM }));
    this.scheduleOnce(() => {
      this.isCatching = true;
    }, LIT - UP);
  }

  /** Whether the light has found the mouse. Distances count from the middle line, on either side. */
  checkCatch(): boolean {
    const place = Math.abs(this.mouse.node.x);
    const covers = ({ itemID, node }: HideAndSeekItem) =>
      Math.abs(Math.abs(node.x) - place) < itemCoverWidths[itemID] - UNCOVERED;
    return this.isCatching && !this.itemList.some(covers);
  }

  // ---- The way -----------------------------------------------------------------------------------------

  override update(dt: number): void {
    if (!this.isGame || !this.gameConfig) return;
    if (this.checkCatch()) {
      this.gameOver();
      return;
    }
    if (this.isTouch) return;
    this.scrollTime += dt;
    const step = this.bgScrollSpeed * dt;
    for (const strip of this.bgs) {
      strip.x -= step;
      if (strip.x <= -STRIP) strip.x += 2 * STRIP;
    }
    this.moveItems(step);
    this.bringItem(this.gameConfig.itemInfo);
    if (this.isShowEnd) this.moveEnd(dt, step);
  }

  private moveItems(step: number): void {
    for (const { node } of this.itemList) node.x -= step;
    const gone = this.itemList.filter(({ node }) => node.x <= LEAVES);
    if (gone.length === 0) return;
    for (const { node } of gone) this.itemPool.put(node);
    this.itemList = this.itemList.filter((item) => !gone.includes(item));
  }

  /** Brings in the first object that is due. */
  private bringItem(itemInfo: HideConfig['itemInfo']): void {
    const times = Object.keys(itemInfo).map(Number);
    const due = times.find((time) => time <= this.scrollTime);
    if (due !== undefined) {
      this.showItem(itemInfo[due]);
      delete itemInfo[due];
    }
    if (Object.keys(itemInfo).length === 0) this.isShowEnd = true;
  }

  showItem(itemID: number): void {
    const { itemCloneNode } = this;
    const node = this.itemPool.get() ?? instantiate(itemCloneNode);
    node.get(Sprite).frame = this.itemFrames[itemID];
    itemCloneNode.parent!.add(node);
    node.put({ x: COMES, y: itemCloneNode.y, active: true });
    this.itemList.push({ itemID, node });
  }

  private moveEnd(dt: number, step: number): void {
    this.endCount += dt;
    if (this.endCount <= BEFORE_END) return;
    this.endNode.x -= step;
    if (this.mouse.node.x - this.endNode.x > PAST) this.gameWin();
  }

  // ---- The end -----------------------------------------------------------------------------------------

  gameOver(): void {
    this.end('lose');
    this.onFailCallBack();
  }

  gameWin(): void {
    this.end('win');
    // The cat gives up.
    stopAll(this.light);
    this.light.active = false;
    tween(this.cat, to(UP, HIDDEN));
    this.onWinCallBack();
  }

  private end(animation: string): void {
    this.isGame = false;
    this.unscheduleAllCallbacks();
    stopAll(this.cat);
    this.mouse.setAnimation(0, animation, true);
  }
}
