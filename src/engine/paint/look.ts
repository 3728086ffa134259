import type { Component } from '../component';
import type { Picture } from '../picture';
import { sharpnessFor, takePicture } from './pictures';
import { type Container, Texture, type WebGLRenderer } from './pixi';
import type { Shared, Shelf } from './shelf';

/** Where texts get their letters from. */
export interface Letters {
  /** The value of a canvas's font family in the present language. */
  fontFamily(): string;
  /** Fetches the letters that a text needs; answers nothing when they are all there. */
  lettersFor(text: string): Promise<unknown> | null | undefined;
}

/** What all looks share. */
export interface Supplies {
  shelf: Shelf;
  letters: Letters;
  renderer: WebGLRenderer;
  /** Looks that have nothing to show yet. */
  blank: Set<Hold>;
  /** Asks for a new picture of the screen although no node has changed. */
  redraw(): void;
}

/** What one component of a node shows. */
export abstract class Look<C extends Component = Component> {
  abstract readonly object: Container;
  /** The scale that brings the object to its size in the node's space. */
  fitX = 1;
  fitY = 1;

  constructor(
    readonly component: C,
    protected readonly supplies: Supplies,
  ) {}

  /** Brings the object up to date; `sharpness` is how many pixels of the screen a unit takes. */
  abstract refresh(sharpness: number): void;

  release(): void {
    this.object.destroy();
  }
}

/** Keeps a look in a texture: the old one stays until the new one is there. */
export class Hold {
  private shown: Shared | null = null;
  private coming: Shared | null = null;

  constructor(
    readonly object: Container,
    private readonly supplies: Supplies,
    private readonly put: (texture: Texture) => void,
  ) {}

  use(next: Shared | null): void {
    this.forgetComing();
    if (!next || next.texture) {
      this.swap(next);
      return;
    }
    this.coming = next;
    if (!this.shown) this.supplies.blank.add(this);
    void next.ready.then(() => {
      if (this.coming !== next) return;
      this.coming = null;
      this.swap(next);
      this.supplies.redraw();
    });
  }

  drop(): void {
    this.forgetComing();
    if (this.shown) this.supplies.shelf.release(this.shown);
    this.shown = null;
  }

  private forgetComing(): void {
    this.supplies.blank.delete(this);
    if (this.coming) this.supplies.shelf.release(this.coming);
    this.coming = null;
  }

  private swap(next: Shared | null): void {
    this.supplies.blank.delete(this);
    if (this.shown) this.supplies.shelf.release(this.shown);
    this.shown = next;
    this.put(next?.texture ?? Texture.EMPTY);
  }
}

/** What looks blurred is drawn anew once it is so much larger than its texture. */
export const NOTICEABLY = 1.2;

/** Keeps a look in the texture of a picture, as sharp as its size on the screen needs. */
export class PictureHold {
  private readonly hold: Hold;
  private picture: Picture | null = null;
  private sharpness = 0;

  constructor(
    object: Container,
    private readonly supplies: Supplies,
    put: (texture: Texture) => void,
    private readonly repeats = false,
  ) {
    this.hold = new Hold(object, supplies, put);
  }

  /** Shows a picture with at least so many pixels for each of its units. */
  show(picture: Picture | null, sharpness: number): void {
    if (picture === this.picture && (!picture || sharpness <= this.sharpness * NOTICEABLY)) return;
    this.picture = picture;
    this.sharpness = picture ? sharpnessFor(picture, sharpness) : 0;
    this.hold.use(picture && takePicture(this.supplies.shelf, picture, sharpness, this.repeats));
  }

  drop(): void {
    this.hold.drop();
  }
}
