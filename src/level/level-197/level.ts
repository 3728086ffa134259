import { LevelBase } from '../../component/level-base';
import { audio, type ClipPlayer, component, type Node, type Sound, stopAll, to, tween } from '../../engine';

/** She can't go further to the left, where the wrong one kneels. */
const LEFT_END = -60;
/** Beyond this she has arrived. */
export const ARRIVED = 300;
/** How fast her heart beats at first, and how many steps to the right make it beat once as fast again. */
const [AT_REST, STEPS] = [2.2, 65];

/** Her heart knows the way: it beats the faster, the nearer she comes to what she loves. */
@component('kvorm_qev_level-197')
export class Level_197 extends LevelBase {
  /** The one who kneels, she, and the one who bakes. */
  roles: Node[] = [];
  heart!: ClipPlayer;
  /** The beating, and how it ends. */
  heartSounds: Sound[] = [];
  /** What the two on the left think of each other, then those on the right. */
  emojis: Node[] = [];
  emojiSound!: Sound;

  heartSoundID = 0;
  private isEmojiSound = false;
  private startX = 0;

  override start(): void {
    const she = this.roles[1];
    this.startX = she.x;
    this.heartSoundID = audio.playEffect(this.heartSounds[0], true);
    for (const emoji of this.emojis) emoji.active = false;
    this.regTouchEvent(she, null, ({ delta }) => this.walk(delta.x));
  }

  private walk(way: number): void {
    const she = this.roles[1];
    she.x = Math.max(LEFT_END, she.x + way);
    if (she.x === LEFT_END) this.showEmojis(0, 1);
    this.heart.speeds = { heart: Math.max(0, AT_REST + (she.x - this.startX) / STEPS) };
    if (she.x > ARRIVED) {
      this.showEmojis(2, 3);
      this.fallInLove();
    } else if (she.x > LEFT_END) {
      for (const emoji of this.emojis) this.showEmoji(emoji, false);
    }
  }

  private showEmojis(...indexes: number[]): void {
    for (const index of indexes) this.showEmoji(this.emojis[index], true);
  }

  /** Of two that appear together only the first is heard. */
  private showEmoji(emoji: Node, isShown: boolean): void {
    if (emoji.active === isShown) return;
    this.isEmojiSound = isShown && !this.isEmojiSound;
    if (this.isEmojiSound) audio.playEffect(this.emojiSound);
    emoji.active = isShown;
    const face = emoji.child('face');
    if (!isShown || !face) return;
    stopAll(face);
    face.scale = 0;
    tween(face, to(0.3, { scale: 1 }, 'smooth'));
  }

  private fallInLove(): void {
    const she = this.roles[1];
    she.offOwner(this);
    // There the pizza comes down to her, however far she was pulled.
    tween(she, to(0.2, { x: ARRIVED }));
    this.gameRight(1);
    this.playLikeAnimSound().then(() => audio.stop(this.heartSoundID));
    this.heart.stop();
    this.scheduleOnce(() => {
      audio.stop(this.heartSoundID);
      this.heartSoundID = audio.playEffect(this.heartSounds[1]);
    }, 0.7);
  }

  override onDestroy(): void {
    audio.stop(this.heartSoundID);
  }
}
