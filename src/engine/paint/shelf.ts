import { host } from '../host';
import { ImageSource, Rectangle, Texture, type WebGLRenderer } from './pixi';

/** A texture that several looks share. It is there at once, or comes later. */
export interface Shared {
  texture: Texture | null;
  /** Resolves when the texture is there, or can't be had. */
  ready: Promise<void>;
  users: number;
  idleSince: number;
}

/** Unused textures wait this long for somebody who wants them again. */
const IDLE_MS = 5000;

/** Pixels for each unit, in steps of a fifth: what is shown in nearly one size shares a texture. */
export const inSteps = (sharpness: number): number => 2 ** (Math.ceil(Math.log2(sharpness) * 4 - 0.01) / 4);

/** Textures by key: made once, shared, and dropped a while after their last use. */
export class Shelf {
  private readonly all = new Map<string, Shared>();
  /** How many are still being made. */
  pending = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  get size(): number {
    return this.all.size;
  }

  /** Hands out the texture for a key; give it back with `release`. */
  take(key: string, make: () => Texture | Promise<Texture>): Shared {
    let shared = this.all.get(key);
    if (!shared) {
      shared = this.begin(make);
      this.all.set(key, shared);
    }
    shared.users++;
    return shared;
  }

  release(shared: Shared): void {
    shared.users--;
    shared.idleSince = host.uptime();
  }

  /** Drops what nobody has used for a while; tells whether there was any. */
  tidy(now = host.uptime()): boolean {
    return this.drop(({ users, idleSince }) => users === 0 && now - idleSince >= IDLE_MS);
  }

  /** Drops all that is there, for the graphics card has lost it. */
  clear(): void {
    this.drop(() => true);
  }

  private drop(isOver: (shared: Shared) => boolean): boolean {
    const { size } = this.all;
    for (const [key, shared] of this.all) {
      if (!shared.texture || !isOver(shared)) continue;
      shared.texture.destroy(true);
      this.all.delete(key);
    }
    return this.all.size < size;
  }

  private begin(make: () => Texture | Promise<Texture>): Shared {
    const shared: Shared = { texture: null, ready: Promise.resolve(), users: 0, idleSince: 0 };
    const made = make();
    if (made instanceof Texture) {
      shared.texture = this.upload(made);
      return shared;
    }
    this.pending++;
    shared.ready = made
      .then(
        (texture) => {
          shared.texture = this.upload(texture);
        },
        (error) => {
          shared.texture = Texture.EMPTY;
          host.log('error', '[paint]', error);
        },
      )
      .finally(() => {
        this.pending--;
      });
    return shared;
  }

  /** Once the graphics card has a texture, its canvas is given back: phones have few, and keep those of dropped textures. */
  private upload(texture: Texture): Texture {
    const { source } = texture;
    this.renderer.texture.initSource(source);
    if (source.resource instanceof HTMLCanvasElement) source.resource.width = source.resource.height = 0;
    return texture;
  }
}

/** A texture that counts as so many units wide and high, however many pixels it has. */
export function sizedTexture(
  resource: HTMLCanvasElement,
  size = { width: 1, height: 1 },
  repeats = false,
): Texture {
  const source = new ImageSource({
    resource,
    autoGenerateMipmaps: true,
    // Between two sizes the sharper one is taken.
    mipmapFilter: 'nearest',
    addressMode: repeats ? 'repeat' : 'clamp-to-edge',
  });
  // It goes when the shelf drops it, not before: there is nothing to bring it back from.
  source.autoGarbageCollect = false;
  const frame = new Rectangle(0, 0, source.width, source.height);
  return new Texture({ source, frame, orig: new Rectangle(0, 0, size.width, size.height) });
}

/**
 * A canvas for one texture. Drawn by the processor it is ready sooner than by the graphics card,
 * which would have to set itself up for each.
 */
export function newCanvas(width: number, height: number): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width));
  canvas.height = Math.max(1, Math.round(height));
  return canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
}
