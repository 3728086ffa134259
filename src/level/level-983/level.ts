import { LevelRules } from '../../component/level-base';
import {
  audio,
  call,
  component,
  delay,
  forever,
  type Label,
  type Node,
  type Sound,
  set,
  to,
  tween,
} from '../../engine';
import words from './words';

const [OUT, IN] = [words.breatheOut.zh, words.breatheIn.zh];
/** Seconds in which the circle grows, and in which it shrinks again; each breath begins with a pause. */
const [BREATH, PAUSE] = [4, 0.3];

/** A toy without an end: something that breathes slowly, and tells when. */
@component('kvorm_qev_level-983')
export class Level_983 extends LevelRules {
  /** Grows and shrinks. */
  small!: Node;
  /** Holds the words, which come and go as a whole. */
  labNode!: Node;
  labDown!: Label;
  bgSound!: Sound;
  maxScale = 1.4;

  private soundId = 0;

  override onLoad(): void {
    audio.pauseAll(this);
    this.soundId = audio.playEffect(this.bgSound, true);
    this.labDown.string = OUT;
    tween(
      this.small,
      forever(
        set({ scale: 1 }),
        delay(PAUSE),
        to(BREATH, { scale: this.maxScale }, 'smooth'),
        to(BREATH, { scale: 1 }, 'smooth'),
      ),
    );
    tween(
      this.labNode,
      forever(
        call(() => {
          this.labDown.string = this.labDown.source === IN ? OUT : IN;
        }),
        set({ opacity: 0 }),
        to(1, { opacity: 255 }, 'smooth'),
        delay(2),
        to(1, { opacity: 0 }, 'smooth'),
        delay(PAUSE),
      ),
    );
  }

  override onDisable(): void {
    audio.stop(this.soundId);
    audio.resumeAll(this);
  }
}
