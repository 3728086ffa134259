import { LevelRules } from '../../component/level-base';
import { audio, type ClipPlayer, component, type Label, type Node, type Sound } from '../../engine';
import { GameUtils } from '../../frame';
import words from './words';

/** The button has to be held for more than so many seconds. */
const LONG_ENOUGH = 2;
/** How far the first line makes room for a second one, in units. */
const ABOVE = 30;
/** Seconds from lamp to lamp while it thinks. */
const TICK = 0.5;
/** What the three lamps say. */
const VERDICTS = [words.yes.zh, words.maybe.zh, words.no.zh];

/** A toy that detects lies: hold the button, ask, let go, and wait for what it says. */
@component('kvorm_qev_level-553')
export class Level_553 extends LevelRules {
  /** The button, with the light that runs over it. */
  fingerprint!: ClipPlayer;
  explain!: Label;
  explain1!: Label;
  /** The lit lamps: true, maybe, false. */
  openArr: Node[] = [];
  /** Both are shown while the button is held. */
  fingerprintShadow!: Node;
  light!: Node;
  lampSound!: Sound;

  /** The height of a line that stands alone. */
  private middle = 0;
  private isPause = false;
  private pauseTime = 0;
  private time = 0;
  private index = 0;

  override onLoad(): void {
    this.middle = this.explain.node.y;
    const { node } = this.fingerprint;
    node.on('start', this.hold, this);
    node.on('lift', this.letGo, this);
  }

  override update(dt: number): void {
    if (!this.isPause) return;
    this.pauseTime += dt;
    if (this.pauseTime >= LONG_ENOUGH) this.say(words.ask.zh, words.thenRelease.zh);
  }

  private say(text: string, more = ''): void {
    this.explain.string = text;
    this.explain.node.y = this.middle + (more ? ABOVE : 0);
    this.explain1.string = more;
    this.explain1.node.active = more !== '';
  }

  /** Lights one lamp alone, all of them, or none. */
  private lit(which: number | 'all' | 'none'): void {
    for (const [index, lamp] of this.openArr.entries()) lamp.active = which === 'all' || which === index;
  }

  private glow(isHeld: boolean): void {
    this.fingerprintShadow.active = isHeld;
    this.light.active = isHeld;
    if (isHeld) this.fingerprint.play();
    else this.fingerprint.stop();
  }

  private hold(): void {
    if (this.isWin) return;
    this.gameBase.onClickSound();
    this.isPause = true;
    this.lit('all');
    this.say(words.keep.zh);
    this.glow(true);
  }

  private letGo(): void {
    if (!this.isPause) return;
    this.isPause = false;
    this.glow(false);
    if (this.pauseTime > LONG_ENOUGH) {
      this.analyse();
      return;
    }
    this.pauseTime = 0;
    this.lit('none');
    this.say(words.tooSoon.zh, words.again.zh);
  }

  private analyse(): void {
    this.isWin = true;
    this.index = 0;
    this.time = TICK * GameUtils.randomNum(4, 14);
    this.say(words.thinking.zh);
    this.schedule(this.tick, TICK);
  }

  private tick(): void {
    if (this.time <= 0) this.judge();
    this.time -= TICK;
    this.lit(this.index % VERDICTS.length);
    this.index++;
    audio.playEffect(this.lampSound);
  }

  private judge(): void {
    this.unschedule(this.tick);
    this.pauseTime = 0;
    this.say(VERDICTS[this.index % VERDICTS.length]);
    this.gameBase.gameRight(1);
  }
}
