/*
 * Shows a label as one sprite whose texture holds the finished letters. A refresh gathers
 * everything that shapes the letters into one description and takes a new texture only if that
 * differs or more sharpness is needed. Colour is left to the sprite's tint where possible, and the
 * place is set by the anchor alone.
 */
import type { Label } from '../label';
import { Hold, Look, NOTICEABLY, type Supplies } from './look';
import { PixiSprite, Texture } from './pixi';
import { marginOf, type Text, takeText } from './texts';

/** Coloured signs keep their colours; all other letters can be drawn white and tinted. */
const COLOURED = /\p{Extended_Pictographic}/u;

export class LabelLook extends Look<Label> {
  readonly object = new PixiSprite(Texture.EMPTY);
  private readonly hold: Hold;
  private drawn = '';
  private sharpness = 0;
  private margin = 0;

  constructor(label: Label, supplies: Supplies) {
    super(label, supplies);
    this.fitY = -1;
    // Another texture may have another size, so the lines are aligned anew.
    this.hold = new Hold(this.object, supplies, (texture) => {
      this.object.texture = texture;
      this.align();
    });
  }

  refresh(sharpness: number): void {
    const text = textOf(this.component);
    const isTinted = text.color === '#ffffff';
    this.object.tint = isTinted ? this.component.node.colorNumber : 0xffffff;
    const now = `${this.supplies.letters.fontFamily()} ${JSON.stringify(text)}`;
    // Sharpness counts only when it grows; a label that shrinks keeps its finer texture.
    if (now !== this.drawn || sharpness > this.sharpness * NOTICEABLY) {
      this.drawn = now;
      this.sharpness = sharpness;
      // Set before the hold is used, as aligning the new texture needs the new margin.
      this.margin = marginOf(text);
      const isEmpty = text.revealed === 0 || text.lines.every((line) => line.trim() === '');
      this.hold.use(isEmpty ? null : takeText(this.supplies.shelf, this.supplies.letters, text, sharpness));
    }
    // The node's rectangle may have changed though the text did not.
    this.align();
  }

  override release(): void {
    this.hold.drop();
    super.release();
  }

  /** Puts the lines where the label wants them in its node's rectangle. */
  private align(): void {
    const { node, horizontal, vertical } = this.component;
    const { width, height } = this.object.texture.orig;
    const box = node.rectangle;
    const { margin } = this;
    // With a box from 0 to 200, a texture 120 wide and a margin of 10, left gives -10, center 40
    // and right 90.
    const left = {
      left: box.x - margin,
      center: box.x + (box.width - width) / 2,
      right: box.x + box.width + margin - width,
    }[horizontal];
    const top = {
      top: box.y + box.height + margin,
      center: box.y + (box.height + height) / 2,
      bottom: box.y - margin + height,
    }[vertical];
    // The anchor is a share of the texture, so a left edge at 40 with a width of 120 gives -1/3.
    this.object.anchor.set(-left / width, top / height);
  }
}

function textOf(label: Label): Text {
  const { node, style, lines, revealed, shownSize, outline, outlineWidth, shadow, horizontal, overflow } =
    label;
  // A tint would colour outline, shadow and signs as well, so these labels get their colour in the
  // texture.
  const isBaked = Boolean(outline || shadow) || COLOURED.test(lines.join(''));
  return {
    lines,
    revealed,
    size: shownSize,
    lineHeight: (style.lineHeight * shownSize) / style.size,
    bold: label.bold,
    align: horizontal,
    color: isBaked ? node.color : '#ffffff',
    outline,
    outlineWidth: outline ? outlineWidth : 0,
    shadow,
    frame: overflow === 'clamp' ? { width: node.width, height: node.height } : null,
  };
}
