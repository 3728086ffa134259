/*
 * Shows a sprite either as one stretched picture or as a mesh built from parts. In both looks,
 * refresh passes the frame and the wanted sharpness to a PictureHold, whose callback sets the
 * texture on the object. The simple look gives its size as fitX and fitY, which the view
 * multiplies into the object's scale; the shaped look writes its size into the mesh positions.
 */
import type { Sprite } from '../sprite';
import { Look, PictureHold, type Supplies } from './look';
import { Mesh, MeshGeometry, PixiSprite, Texture } from './pixi';
import { filledShape, type Shape, slicedShape, tiledShape } from './shapes';

/** A picture stretched over the node's rectangle. */
export class SimpleSprite extends Look<Sprite> {
  readonly object = new PixiSprite(Texture.EMPTY);
  private readonly hold: PictureHold;

  constructor(sprite: Sprite, supplies: Supplies) {
    super(sprite, supplies);
    this.hold = new PictureHold(this.object, supplies, (texture) => {
      this.object.texture = texture;
    });
  }

  refresh(sharpness: number): void {
    const { node, frame } = this.component;
    this.fitX = node.width;
    // Node space has y pointing up and a picture has it pointing down, so the height is negative
    // and the anchor counts from the other end: anchorY 0 becomes 1.
    this.fitY = -node.height;
    this.object.anchor.set(node.anchorX, 1 - node.anchorY);
    this.object.tint = node.colorNumber;
    // The more enlarged side decides: a 100 by 100 frame on a 200 by 50 node gives max(2, 0.5) =
    // 2.
    const growth = frame ? Math.max(node.width / frame.width, node.height / frame.height) : 0;
    this.hold.show(frame, sharpness * growth);
  }

  override release(): void {
    this.hold.drop();
    super.release();
  }
}

/** A picture in parts: with fixed borders, repeated, or filled up to somewhere. */
export class ShapedSprite extends Look<Sprite> {
  readonly object = new Mesh({ geometry: new MeshGeometry({}), texture: Texture.EMPTY });
  private readonly hold: PictureHold;
  private drawn = '';

  constructor(sprite: Sprite, supplies: Supplies) {
    super(sprite, supplies);
    const put = (texture: Texture) => {
      this.object.texture = texture;
    };
    this.hold = new PictureHold(this.object, supplies, put, sprite.kind === 'tiled');
  }

  refresh(sharpness: number): void {
    const { node, frame, kind } = this.component;
    this.object.tint = node.colorNumber;
    // Sliced corners and tiles keep the picture's own size however large the node is; a filled
    // picture stretches with it.
    const growth =
      frame && kind === 'filled' ? Math.max(node.width / frame.width, node.height / frame.height) : 1;
    this.hold.show(frame, sharpness * growth);
    const { fill, fillStart, fillRange, fillCenter } = this.component;
    const { x, y, width, height } = node.rectangle;
    const now = [
      x,
      y,
      width,
      height,
      fill,
      fillStart,
      fillRange,
      fillCenter.x,
      fillCenter.y,
      frame?.name,
    ].join();
    // A new colour or sharpness alone keeps the mesh. The joined key has commas even when values
    // are missing, so it never equals the initial empty string and the first refresh builds the
    // geometry.
    if (now === this.drawn) return;
    this.drawn = now;
    this.object.geometry.destroy();
    this.object.geometry = new MeshGeometry(shapeOf(this.component));
  }

  override release(): void {
    this.hold.drop();
    this.object.geometry.destroy();
    super.release();
  }
}

const NO_BORDERS = [0, 0, 0, 0] as const;

function shapeOf(sprite: Sprite): Shape {
  const box = sprite.node.rectangle;
  // Without a frame, a size of 1 by 1 keeps the divisions by picture size finite.
  const frame = sprite.frame ?? { width: 1, height: 1, borders: NO_BORDERS };
  if (sprite.kind === 'sliced') return slicedShape(box, frame, frame.borders ?? NO_BORDERS);
  return sprite.kind === 'tiled' ? tiledShape(box, frame) : filledShape(box, sprite);
}
