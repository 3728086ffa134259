import {
  audio,
  call,
  component,
  type Node,
  type Point,
  type Sound,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';
import { ActionUtils } from '../action-utils';
import { holdGlass, sendHome, showsWhole, slideGlass, stampRing } from '../search-glass';
import { SelfContained } from '../self-contained';
import { Level_33 } from './rules';

const SHRINK = { hold: 0, shrink: 0.3 };

/** One of several figures hides something: the glass shows who. */
@component('kvorm_qev_level-368')
export class Level_368 extends SelfContained {
  /** The glass: its parent is what moves. */
  glassBox1!: Node;
  /** What is seen through it: the figures, and what lies behind them. */
  roleParentNode1!: Node;
  bottomNode!: Node;
  glassRealRect!: Node;
  rightCheckNode!: Node;
  redCirle!: Node;
  /** The figures as everybody sees them. */
  figures: Node[] = [];
  /** -403: the third figure drops its disguise. */
  levelID = -1;
  starSound: Sound | null = null;

  touchEndFlag = true;
  /** The glass has come by what is hidden. */
  private isSeen = false;
  private home!: Point;

  override onLoad(): void {
    this.home = this.glassBox1.parent!.position;
    const isFound = () => showsWhole(this.glassRealRect, this.rightCheckNode);
    holdGlass(this, this.glassBox1.parent!, {
      slide: (way) => {
        this.slide(way);
        this.isSeen ||= isFound();
      },
      look: () => void (isFound() && this.showRedCirle()),
    });
    for (const figure of this.figures) figure.on('start', this.onTouchStart2, this);
  }

  private slide(way: Touch['delta']): void {
    slideGlass(this.glassBox1.parent!, [this.roleParentNode1, this.bottomNode], way);
  }

  /** Before the glass has shown who it is, nobody can tell, and it calls for attention. */
  override onTouchStart2(touch: Touch): void {
    if (this.isWin || !this.touchEndFlag) return;
    if (!this.isSeen) tween(this.glassBox1.parent!, ActionUtils.rockAction(0.4, 9));
    else if (touch.currentTarget.holds(this.redCirle.worldPosition)) this.showRedCirle();
    else this.showWrong(touch);
  }

  showWrong({ location }: Touch, hold = 0): void {
    this.errorNode!.worldPosition = location;
    this.slip({ ...SHRINK, hold });
  }

  private showRedCirle(): void {
    this.isWin = true;
    this.redCirle.active = true;
    this.slide(subtract(this.redCirle.position, this.glassBox1.parent!.position));
    stampRing(this.redCirle, () => this.reveal());
  }

  private reveal(): void {
    const end = () => this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
    if (this.levelID !== -403) end();
    else {
      audio.playEffect(this.starSound);
      sendHome(this.glassBox1.parent!, this.home, (way) => this.slide(way));
      tween(this.figures[2], to(0.6, { opacity: 0 }), call(end));
    }
  }
}

/** Three things lie hidden in others. No tap finds them: the glass calls for attention. */
@component('kvorm_qev_level-369')
export class Level_369 extends Level_33 {
  figures: Node[] = [];

  override onLoad(): void {
    super.onLoad();
    for (const figure of this.figures) figure.on('start', this.onTouchStart2, this);
  }

  override onTouchStart2(): void {
    if (this.isWin || !this.touchEndFlag) return;
    this.onBtnSound();
    tween(this.moveNode1, ActionUtils.rockAction(0.4, 9));
  }
}
