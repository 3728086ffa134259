import { StoneGame } from '../../component/protect-men';
import { audio, type Collider, component, type Node, type Picture, type Sprite } from '../../engine';
import type { Contact } from '../../engine/physics';
import { love } from '../../sound';

/** What he can run into. */
const Tag = { Ground: 0, Love: 1 } as const;

/** How fast he sets off, in units a second. */
const PUSH = 260;

/** He rolls down to her, and into a pit between them every time. A bridge changes that. */
@component('kvorm_qev_level-55')
export class Level_55 extends StoneGame {
  hearts!: Node;
  herFace!: Sprite;
  inLove!: Picture;

  override onFirstDrawEnd(): void {
    this.putOnLine(this.stone.node);
    this.stone.velocityX = PUSH;
  }

  override onManBeginContact(contact: Contact, own: Collider, other: Collider): void {
    if (this.isGame && other.tag === Tag.Love) this.meet();
    else super.onManBeginContact(contact, own, other);
  }

  private meet(): void {
    this.hearts.active = true;
    this.herFace.frame = this.inLove;
    audio.playEffect(love);
    this.gameRight();
  }

  protected override isHarmful({ tag }: Collider): boolean {
    return tag !== Tag.Ground;
  }

  /** He didn't get there in time. */
  override onTimeEnd(): void {
    this.gameWrong();
  }

  override onDrawFailCallBack(): void {
    this.gameWrong(false);
  }
}
