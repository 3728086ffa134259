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

/** No tap finds anything: the glass calls for attention. */
function refuse(rules: SelfContained, glass: Node, { location }: Touch): void {
  rules.errorNode!.worldPosition = location;
  rules.slip({ hold: 0, shrink: 0.3 });
  tween(glass, ActionUtils.rockAction(0.4, 9));
}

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
  private home!: Point;

  override onLoad(): void {
    this.home = this.glassBox1.parent!.position;
    holdGlass(this, this.glassBox1.parent!, {
      slide: (way) => this.slide(way),
      look: () => void (showsWhole(this.glassRealRect, this.rightCheckNode) && this.showRedCirle()),
    });
    for (const figure of this.figures) figure.on('start', this.onTouchStart2, this);
  }

  private slide(way: Touch['delta']): void {
    slideGlass(this.glassBox1.parent!, [this.roleParentNode1, this.bottomNode], way);
  }

  override onTouchStart2(touch: Touch): void {
    if (!this.isWin && this.touchEndFlag) refuse(this, this.glassBox1.parent!, touch);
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

/** Three things lie hidden in others. */
@component('kvorm_qev_level-369')
export class Level_369 extends Level_33 {
  figures: Node[] = [];

  override onLoad(): void {
    super.onLoad();
    for (const figure of this.figures) figure.on('start', this.onTouchStart2, this);
  }

  override onTouchStart2(touch: Touch): void {
    if (!this.isWin && this.touchEndFlag) refuse(this, this.moveNode1, touch);
  }
}
