/*
 * Lays out the pieces of a text as sprites under one container, each with a hold that brings its
 * texture from the shelf. A refresh compares a description of all pieces with the last one and, if
 * anything differs, drops everything and builds it again.
 */
import type { RichPiece, RichText } from '../richText';
import { Hold, Look, PictureHold } from './look';
import { Container, PixiSprite, Texture } from './pixi';
import { marginOf, type Text, takeText } from './texts';

/** A text of several colours with small pictures in it: each piece is a sprite of its own. */
export class RichTextLook extends Look<RichText> {
  readonly object = new Container();
  private holds: { drop(): void }[] = [];
  private drawn = '';

  refresh(sharpness: number): void {
    const { node, pieces } = this.component;
    const { x, y, height } = node.rectangle;
    // Moves the origin to the upper left corner of the node, from where pieces are placed: with x
    // -50, y -25 and height 50 it lies at -50,25. It comes before the comparison because the
    // rectangle can change while the pieces stay the same.
    this.object.pivot.set(-x, -(y + height));
    // A picture counts by its name alone, which keeps its whole drawing out of the string.
    const now = `${sharpness} ${node.color} ${JSON.stringify(pieces.map((piece) => ({ ...piece, picture: piece.picture?.name })))}`;
    if (now === this.drawn) return;
    this.drawn = now;
    this.clear();
    for (const piece of pieces) this.add(piece, sharpness);
  }

  override release(): void {
    this.clear();
    super.release();
  }

  private clear(): void {
    // Holds go before their sprites: a texture that arrives after the drop is ignored, and so
    // never put on a destroyed sprite.
    for (const hold of this.holds) hold.drop();
    this.holds = [];
    for (const child of this.object.removeChildren()) child.destroy();
  }

  private add(piece: RichPiece, sharpness: number): void {
    const sprite = new PixiSprite(Texture.EMPTY);
    // Pieces count y downwards from the top, the scene upwards.
    sprite.position.set(piece.x, -piece.y);
    this.object.addChild(sprite);
    if (piece.picture) this.addPicture(sprite, piece, sharpness);
    else this.addText(sprite, piece, sharpness);
  }

  private addPicture(sprite: PixiSprite, { picture, width }: RichPiece, sharpness: number): void {
    if (!picture) return;
    // Keeps the picture's shape: 60 x 40 shown 30 wide is 20 high.
    const height = (width * picture.height) / picture.width;
    const hold = new PictureHold(sprite, this.supplies, (texture) => {
      sprite.texture = texture;
    });
    sprite.anchor.set(0, 0.5);
    sprite.scale.set(width, -height);
    hold.show(picture, (sharpness * width) / picture.width);
    this.holds.push(hold);
  }

  private addText(sprite: PixiSprite, piece: RichPiece, sharpness: number): void {
    const { fontSize, node } = this.component;
    // The letters are drawn in white because a tint multiplies: the sprite's tint then gives
    // exactly the wanted colour, and pieces of different colours can be drawn alike.
    const text: Text = {
      lines: [piece.text],
      revealed: Number.POSITIVE_INFINITY,
      size: fontSize,
      lineHeight: fontSize * 1.25,
      bold: false,
      align: 'left',
      color: '#ffffff',
      outline: null,
      outlineWidth: 0,
      shadow: null,
      frame: null,
    };
    const hold = new Hold(sprite, this.supplies, (texture) => {
      sprite.texture = texture;
      // The texture has a margin around the letters. Anchoring behind it puts the first letter at
      // the piece's x: a margin of 4 in a width of 100 gives 0.04. The width is known only once
      // the texture is there.
      sprite.anchor.set(marginOf(text) / texture.orig.width, 0.5);
    });
    sprite.scale.set(1, -1);
    sprite.tint = piece.color ?? node.color;
    hold.use(takeText(this.supplies.shelf, this.supplies.letters, text, sharpness));
    this.holds.push(hold);
  }
}
