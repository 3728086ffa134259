import { changes } from '../changes';
import { engine } from '../engine';
import type { Box } from '../geometry';
import { host } from '../host';
import type { Node } from '../node';
import type { Picture } from '../picture';
import { screen } from '../screen';
import type { Hold, Letters } from './look';
import { Container, TexturePool, WebGLRenderer } from './pixi';
import { Shelf } from './shelf';
import { type Stage, View } from './view';

/** After scaling, textures are looked over at most this often. */
const SHARPEN_EVERY_MS = 150;
/** The old picture of the screen stays at most so long while new things have no textures yet. */
const LONGEST_HOLD_MS = 250;

/** Draws the engine's scene. It reads the nodes that changed and leaves all others alone. */
export class Painter {
  /** How often it has drawn: to see that a still scene costs nothing. */
  drawCount = 0;
  /** Called before each look at the scene. */
  beforePaint: () => void = () => {};
  private readonly root = new Container();
  private readonly stage: Stage;
  private scene: Node | null = null;
  private isDue = true;
  private sharpenAt = 0;
  private heldSince = 0;
  private waiting: (() => void)[] = [];
  /** Holds the last picture that was taken of the screen: phones have few canvases. */
  private captured: HTMLCanvasElement | null = null;

  private constructor(
    private readonly renderer: WebGLRenderer,
    letters: Letters,
  ) {
    this.stage = {
      renderer,
      letters,
      shelf: new Shelf(renderer),
      blank: new Set<Hold>(),
      sharpness: 1,
      unarranged: new Set(),
      lost: new Set(),
      hasGrown: false,
      redraw: () => {
        this.isDue = true;
      },
    };
    changes.noted = true;
    renderer.canvas.addEventListener('webglcontextrestored', () => this.startAnew());
  }

  static async open(canvas: HTMLCanvasElement, letters: Letters): Promise<Painter> {
    const renderer = new WebGLRenderer();
    await renderer.init({
      canvas,
      antialias: true,
      backgroundAlpha: 0,
      skipExtensionImports: true,
    });
    return new Painter(renderer, letters);
  }

  /** Fits the visible area into a canvas of so many pixels. */
  resize(width: number, height: number): void {
    this.renderer.resize(width, height);
    const scale = width / screen.width;
    // Scenes have y upwards, screens have it downwards.
    this.root.scale.set(scale, -scale);
    this.root.position.set(0, height);
    this.stage.hasGrown ||= scale !== this.stage.sharpness;
    this.stage.sharpness = scale;
    this.isDue = true;
  }

  /** Draws what has changed since the last time, if anything has. */
  paint(): void {
    this.beforePaint();
    this.readChanges();
    const now = host.uptime();
    if (this.stage.hasGrown && now >= this.sharpenAt) this.sharpen(now);
    if (this.stage.shelf.tidy(now)) this.forgetDropped();
    if (this.isDue && !this.isHeld(now)) {
      this.isDue = false;
      this.drawCount++;
      this.renderer.render(this.root);
    }
    if (!this.isDue && this.isComplete) this.tellSettled();
  }

  /** Resolves when the screen shows everything with its own textures and letters. */
  settled(): Promise<void> {
    return new Promise((resolve) => this.waiting.push(resolve));
  }

  /** A picture of a node alone, as far as it lies in a part of the screen, its rows from the bottom up. */
  async capture(node: Node, { x, y, width, height }: Box): Promise<Picture> {
    const { sharpness } = this.stage;
    this.captured ??= document.createElement('canvas');
    Object.assign(this.captured, { width: width * sharpness, height: height * sharpness });
    const paper = this.captured.getContext('2d')!;
    paper.scale(1, -1);
    const others = this.othersThan(node);
    for (const other of others) other.visible = false;
    try {
      this.renderer.render(this.root);
      paper.drawImage(this.renderer.canvas, -x * sharpness, (y - screen.height) * sharpness);
    } finally {
      // Nobody sees the node alone: the whole is there again before the screen takes the picture over.
      for (const other of others) other.visible = true;
      this.renderer.render(this.root);
    }
    return { name: 'capture', width, height, svg: '', bitmap: this.captured };
  }

  /** All that is seen and lies neither in a node nor around it. */
  private othersThan(node: Node): Container[] {
    const others: Container[] = [];
    let object = (node.painted as View | null)?.object;
    for (; object?.parent; object = object.parent) {
      const inner = object;
      others.push(...object.parent.children.filter((other) => other !== inner && other.visible));
    }
    return others;
  }

  /** What is kept in memory: to see that nothing is left behind. */
  get counts(): { textures: number } {
    return { textures: this.stage.shelf.size };
  }

  private get isComplete(): boolean {
    return this.stage.shelf.pending === 0 && !this.stage.hasGrown;
  }

  private tellSettled(): void {
    const waiting = this.waiting;
    this.waiting = [];
    for (const resolve of waiting) resolve();
  }

  private readChanges(): void {
    if (engine.scene !== this.scene) this.openScene(engine.scene);
    const { unarranged, lost } = this.stage;
    for (const node of changes.take()) {
      const what = node.unpainted;
      node.unpainted = 0;
      const view = node.painted as View | null;
      if (what === 0 || !view) continue;
      view.update(what);
      this.isDue = true;
    }
    for (const view of unarranged) {
      unarranged.delete(view);
      view.arrange();
    }
    for (const view of lost) if (!view.isPlaced) view.release();
    lost.clear();
  }

  private openScene(scene: Node | null): void {
    (this.scene?.painted as View | null)?.release();
    this.root.removeChildren();
    this.scene = scene;
    this.isDue = true;
    if (scene) this.root.addChild(new View(scene, this.stage, 1).object);
  }

  /** The phone may take the graphics away for a while: all textures are gone then, and what brushes had painted. */
  private startAnew(): void {
    const { scene } = this;
    this.openScene(null);
    this.stage.shelf.clear();
    // The renderer believes that its textures still lie where they were.
    this.renderer.resetState();
    this.openScene(scene);
  }

  /** What the renderer still keeps of a scene that has gone. */
  private forgetDropped(): void {
    // The plan for drawing may still list a texture whose sprite has changed its picture since.
    if (this.root.renderGroup) this.root.renderGroup.structureDidChange = true;
    // Masks were drawn on these.
    TexturePool.clear();
  }

  private sharpen(now: number): void {
    this.stage.hasGrown = false;
    this.isDue = true;
    this.sharpenAt = now + SHARPEN_EVERY_MS;
    (this.scene?.painted as View | null)?.sharpen(1);
  }

  /** New things appear all at once: until their textures are there, the screen keeps its old picture for a moment. */
  private isHeld(now: number): boolean {
    const isWaiting = [...this.stage.blank].some(({ object }) => isSeen(object));
    if (!isWaiting) this.heldSince = 0;
    else this.heldSince ||= now;
    return isWaiting && now - this.heldSince < LONGEST_HOLD_MS;
  }
}

function isSeen(object: Container): boolean {
  for (let each: Container | null = object; each; each = each.parent)
    if (!each.visible || each.alpha === 0) return false;
  return true;
}
