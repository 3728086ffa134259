import {
  Component,
  component,
  type Label,
  type Node,
  type Picture,
  type RichText,
  type Sprite,
} from '../../engine';
import { GameLanguage } from '../../language';
import { avatars, chatPictures } from './pictures';
import { balloon } from './screen';

/** The air round a line in its bubble. */
const [SIDES, ENDS] = [26, 18];
/** What stands above a bubble: the speaker's name. */
const NAME = 36;

/** Something said in a chat: a line or a picture, with its speaker. */
@component('DialogItem')
export class DialogItem extends Component {
  icon!: Sprite;
  text: RichText | null = null;
  nameLabel!: Label;
  imgSprite: Sprite | null = null;
  /** The bubble behind a line. */
  bubble: Sprite | null = null;
  /** 1 stands on the right: the player's. */
  side = -1;

  initView(text: string, atlas: Record<string, Picture>, name: string, avatar: string): void {
    const line = this.text!;
    line.pictures = atlas;
    line.string = GameLanguage.get(text) || text;
    line.arrange();
    this.introduce(name, avatar);
    const lineWidth = Math.max(...line.pieces.map(({ x, width }) => x + width));
    const [width, height] = [lineWidth + 2 * SIDES, line.node.height + 2 * ENDS];
    this.bubble!.frame = balloon(width, height, this.side);
    this.place(this.bubble!.node, width, height);
    // The line keeps its widest width, from the bubble's left.
    const { x, y } = this.bubble!.node;
    line.node.position = { x: x - lineWidth / 2 + line.node.width / 2, y };
  }

  initImgView(picture: string, name: string, avatar: string): void {
    this.introduce(name, avatar);
    const { node } = this.imgSprite!;
    this.imgSprite!.frame = chatPictures[picture];
    this.place(node, node.width, node.height);
  }

  private introduce(name: string, avatar: string): void {
    this.nameLabel.string = name;
    this.icon.frame = avatars[avatar];
  }

  /** Makes room for what is said, beside its speaker. */
  private place(said: Node, width: number, height: number): void {
    this.node.height = height + NAME;
    const away = Math.abs(this.nameLabel.node.x);
    said.put({ width, height, x: this.side * (away - width / 2), y: -NAME - height / 2 });
  }
}
