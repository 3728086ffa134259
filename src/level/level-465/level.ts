import { LevelRules } from '../../component/level-base';
import { takeAway } from '../../component/take-away';
import { audio, by, ClipPlayer, call, component, type Node, to, tween } from '../../engine';
import { groan, snap } from '../../sound';

/** The lid slides so far aside. */
const LID_WAY = -70;
/** The battery has to be so far from its place. */
const OUT = 100;

/** Nobody beats a robot by strength. There is a button on its chest, though, and a battery behind the lid. */
@component('kvorm_qev_level-465')
export class Level_465 extends LevelRules {
  game!: Node;
  button!: Node;
  battery!: Node;
  batteryPos!: Node;
  lid!: Node;

  /** 0: shut; 1: open; 2: the battery is out. */
  private gameState = 0;
  private isOpening = false;

  override start(): void {
    this.button.on('start', this.open, this);
    // The lid is all that one can touch of it at first.
    this.battery.on('lift', () => void (this.isOpening || this.gameBase.shakeNode(this.lid)), this);
    takeAway(this.battery, this, {
      from: this.batteryPos,
      far: OUT,
      fade: 0.3,
      when: () => this.gameState === 1,
      onFar: () => {
        this.isWin = true;
        this.gameState = 2;
        audio.playEffect(groan);
        this.scheduleOnce(() => this.collapse(), 1);
      },
    });
  }

  private open(): void {
    this.gameBase.onClickSound();
    if (this.isOpening) return;
    this.isOpening = true;
    audio.playEffect(snap);
    tween(
      this.lid,
      by(0.3, { x: LID_WAY }),
      call(() => {
        this.button.active = false;
        this.gameState = 1;
      }),
      to(0.5, { opacity: 0 }),
    );
  }

  private collapse(): void {
    this.game.getComponent(ClipPlayer)?.play();
    this.gameBase.gameRight(1);
  }
}
