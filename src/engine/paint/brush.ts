import type { Dab, Scratch } from '../scratch';
import type { Supplies } from './look';
import { type Container, Graphics, PixiSprite, RenderTexture } from './pixi';

/** A brush's edge is soft enough to do with fewer pixels than the screen has. */
const SHARPEST = 1.5;

/** Keeps the dabs of a brush in a texture, through which its node is seen. */
export class Brush {
  /** Lies among the node's looks, so that it moves with them. */
  readonly object = new PixiSprite();
  private readonly dabs = new Graphics();
  private texture: RenderTexture | null = null;
  private version = -1;

  constructor(
    readonly scratch: Scratch,
    private readonly supplies: Supplies,
  ) {}

  refresh(seen: Container, sharpness: number): void {
    const { scratch } = this;
    this.object.visible = scratch.enabled;
    if (!scratch.enabled) {
      seen.mask = null;
      return;
    }
    seen.setMask({ mask: this.object, inverse: scratch.kind === 'erase', channel: 'alpha' });
    const { x, y, width, height } = scratch.node.rectangle;
    this.object.position.set(x, y + height);
    this.object.scale.set(1, -1);
    if (width <= 0 || height <= 0) return;
    if (this.version !== scratch.version || this.texture?.width !== width || this.texture.height !== height) {
      this.version = scratch.version;
      this.startAnew(width, height, Math.min(SHARPEST, sharpness));
      this.draw(scratch.isDrawn ? scratch.coveredCells() : scratch.fresh, true);
    } else if (scratch.fresh.length > 0) {
      this.draw(scratch.fresh, false);
    }
    scratch.isDrawn ||= scratch.fresh.length > 0;
    scratch.fresh = [];
  }

  release(): void {
    this.object.destroy();
    this.dabs.destroy();
    this.texture?.destroy(true);
  }

  private startAnew(width: number, height: number, resolution: number): void {
    const old = this.texture;
    this.texture = RenderTexture.create({ width, height, resolution, antialias: true });
    this.object.texture = this.texture;
    old?.destroy(true);
  }

  /** Adds dabs to the texture; the dabs themselves are not kept. */
  private draw(dabs: readonly Dab[], isFirst: boolean): void {
    const { x, y, height } = this.scratch.node.rectangle;
    const { dabs: graphics, texture } = this;
    if (!texture) return;
    graphics.clear();
    graphics.position.set(-x, y + height);
    graphics.scale.set(1, -1);
    for (const { from, to, radius, isFlat } of dabs) {
      if (!isFlat) graphics.circle(to.x, to.y, radius).fill(0xffffff);
      if (from.x === to.x && from.y === to.y) continue;
      graphics
        .moveTo(from.x, from.y)
        .lineTo(to.x, to.y)
        .stroke({ color: 0xffffff, width: 2 * radius, cap: isFlat ? 'butt' : 'round' });
    }
    this.supplies.renderer.render({ container: graphics, target: texture, clear: isFirst });
  }
}
