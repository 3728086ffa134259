import { offerGoods } from '../../component/goods';
import { SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  type Figure,
  type Node,
  type Sound,
  set,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Seconds of his squint. */
export const SQUINT = 1.2;

/**
 * Which of the statues is a person? Pointing at one proves nothing: whoever lives from standing still
 * says thank you for a coin.
 */
@component('kvorm_qev_level-180')
export class Level_180 extends SelfContained {
  /** The coin. */
  m1!: Node;
  /** The place of the living statue: the coin comes to rest at its origin. */
  m2!: Node;
  dialogueNode!: Node;
  bulletSound!: Sound;
  /** Who bows when the bubble appears. */
  personNode!: Node;
  /** The living face. */
  artist!: Figure;

  override start(): void {
    const { m1: coin, m2: place } = this;
    this.personNode.on('start', this.squint, this);
    offerGoods([coin], this, {
      clicks: true,
      isUnmarked: true,
      snaps: true,
      takes: () => coin.overlaps(place) && this.give(),
    });
  }

  /** He can't say yes. */
  private squint(): void {
    if (this.isWin) return;
    this.onBtnSound();
    this.artist.play('squints');
    this.scheduleOnce(this.standStill, SQUINT);
  }

  private standStill = (): void => {
    if (!this.isWin) this.artist.play('still');
  };

  private give(): true {
    this.isWin = true;
    tween(
      this.m1,
      to(0.3, this.m2.position),
      call(() => this.dialogueAnim()),
    );
    this.scheduleOnce(() => this.succeed({ start: 0.7, solved: 0.7, finished: 1 }), 1.3);
    return true;
  }

  /** The statue says thank you, and bows. */
  private dialogueAnim(): void {
    const { dialogueNode, personNode } = this;
    if (dialogueNode.active) return;
    this.onBtnSound();
    this.artist.play('thanks');
    dialogueNode.active = true;
    const bow = () => {
      audio.playEffect(this.bulletSound);
      tween(personNode, to(0.2, { scaleY: 1.1 }), to(0.2, { scaleY: 1 }));
    };
    tween(dialogueNode, set({ scale: 0.1 }), to(0.1, { scaleX: -1, scaleY: 1 }), call(bow));
  }

  /** A tap on a statue of stone. */
  oKbtn({ location }: Touch): void {
    if (this.isWin || !this.errorNode) return;
    this.errorNode.worldPosition = location;
    this.slipUncut();
  }
}
