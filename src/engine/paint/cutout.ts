/*
 * Clips a container to a shape made from a mask: a sprite for a picture, drawn graphics for all
 * other kinds. The kind of shape is settled at construction, so the owner has to ask whether it
 * still suits and make another if not. Each refresh sets or lifts the clipping and then fits the
 * sprite or redraws the graphics.
 */
import { Drawing } from '../drawing';
import type { Mask } from '../mask';
import { draw } from './drawingLook';
import { PictureHold, type Supplies } from './look';
import { Container, Graphics, PixiSprite, Texture } from './pixi';

/** What a mask does on the screen: it holds the node's children and shows a part of them. */
export class Cutout {
  readonly holder = new Container();
  private shape: Graphics | PixiSprite;
  private hold: PictureHold | null = null;
  private drawn = '';

  constructor(
    readonly mask: Mask,
    private readonly supplies: Supplies,
  ) {
    this.shape = mask.kind === 'picture' ? this.pictureShape() : new Graphics();
  }

  /** Whether it still fits the mask: pictures need another kind of shape. */
  suits(mask: Mask | null): boolean {
    return mask === this.mask && (mask.kind === 'picture') === this.shape instanceof PixiSprite;
  }

  refresh(sharpness: number): void {
    const { mask } = this;
    if (mask.enabled) this.holder.setMask({ mask: this.shape, inverse: mask.inverted, channel: 'alpha' });
    else this.holder.mask = null;
    this.shape.visible = mask.enabled;
    if (this.shape instanceof PixiSprite) this.fitPicture(this.shape, sharpness);
    else this.drawShape(this.shape);
  }

  /** What lies in the holder besides the children. */
  get extra(): Container {
    return this.shape;
  }

  /**
   * The mask is taken off before its shape is destroyed, so that the holder never refers to a dead
   * one.
   */
  release(): void {
    this.holder.mask = null;
    this.hold?.drop();
    this.shape.destroy();
    this.holder.destroy();
  }

  private pictureShape(): PixiSprite {
    const sprite = new PixiSprite(Texture.EMPTY);
    this.hold = new PictureHold(sprite, this.supplies, (texture) => {
      sprite.texture = texture;
    });
    return sprite;
  }

  private fitPicture(sprite: PixiSprite, sharpness: number): void {
    const { node, frame } = this.mask;
    sprite.anchor.set(node.anchorX, 1 - node.anchorY);
    // The height is negative because y points up in the world; the anchor is turned to match, 0.25
    // becoming 0.75.
    sprite.scale.set(node.width, -node.height);
    // The sharpness is reckoned per unit of the frame: at 2, a frame 100 wide on a node 200 wide
    // needs 4.
    this.hold?.show(frame, frame ? (sharpness * node.width) / frame.width : 0);
  }

  private drawShape(shape: Graphics): void {
    const { node, kind } = this.mask;
    const { x, y, width, height } = node.rectangle;
    const drawing = kind === 'drawn' ? node.getComponent(Drawing) : null;
    // Tells whether the shape must be drawn again. A drawing goes by its version and number of
    // instructions, the others by kind and rectangle. A drawn mask without a drawing ends up with
    // an empty shape.
    const now = drawing
      ? `${drawing.version} ${drawing.instructions.length}`
      : [kind, x, y, width, height].join();
    if (now === this.drawn) return;
    this.drawn = now;
    shape.clear();
    if (drawing) draw(shape, drawing.instructions, true);
    else if (kind === 'ellipse')
      shape.ellipse(x + width / 2, y + height / 2, width / 2, height / 2).fill(0xffffff);
    else if (kind === 'rectangle') shape.rect(x, y, width, height).fill(0xffffff);
  }
}
