import { DrawLineRules } from '../../component/line-game';
import {
  audio,
  type Collider,
  component,
  events,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
} from '../../engine';

declare global {
  interface GameEvents {
    /** Asks for a level without music. */
    'stop-music': [];
  }
}

/** What sleeps in a bubble, and what pops it. */
const Tag = { Line: 0, Little: 1, Eel: 2 } as const;

/** An electric eel sleeps below, little fish above. A line that falls past them wakes the music. */
@component('kvorm_qev_level-398')
export class Level_398 extends DrawLineRules {
  /** The lights go on with the eel. */
  border!: Node;
  winSound!: Sound;
  isDie = false;
  eel!: Sprite;
  awake!: Picture;

  private music: number | null = null;

  override start(): void {
    const { drawLine, gameBase } = this;
    drawLine.onDrawStartCallBack = () => gameBase.onClickSound();
    drawLine.onBreakObjBeginContact = (_contact, own, other) => this.pop(own, other);
    drawLine.onTimeEnd = () => this.end();
  }

  private pop({ node, tag }: Collider, other: Collider): void {
    const { drawLine, gameBase } = this;
    if (!gameBase.isGame) return;
    node.active = false;
    if (tag === Tag.Little) {
      drawLine.playBombEff(node);
      gameBase.showWrong(null, 999, true);
    }
    if (tag === Tag.Eel) {
      this.isDie = true;
      drawLine.playBombSound();
      this.border.active = true;
      this.eel.frame = this.awake;
    }
    if (other.tag === Tag.Line) other.node.destroy();
  }

  private end(): void {
    const { gameBase } = this;
    if (!gameBase.isGame) return;
    if (!this.isDie) {
      gameBase.showWrong(null, 999, true);
      return;
    }
    gameBase.gameRight(1);
    events.emit('stop-music');
    this.music = audio.playEffect(this.winSound, true);
  }

  /** The party ends with the level. */
  override onDestroy(): void {
    if (this.music !== null) audio.stop(this.music);
  }
}
