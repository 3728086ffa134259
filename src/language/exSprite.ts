import { component, type Picture, resources, Sprite } from '../engine';
import { Language } from './language';

/** A picture with a word in it: takes the one of the player's language when it loads. */
@component('ExSprite')
export class ExSprite extends Sprite {
  override onLoad(): void {
    if (this.frame?.name) void this.takeWord(this.frame.name);
  }

  /** Shows nothing until the word is there; without one the picture stays as it is. */
  private async takeWord(name: string): Promise<void> {
    const { node } = this;
    const { opacity } = node;
    node.opacity = 0;
    const path = `vipra3/ui/word/${Language.instance.lan}/${name}`;
    const word = await resources.load<Picture>('picture', path).catch(() => null);
    if (!node.isValid) return;
    node.opacity = opacity;
    if (word) this.frame = word;
  }
}
