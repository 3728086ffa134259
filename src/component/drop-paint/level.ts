import { audio, component, type Node, type Sound, type Touch } from '../../engine';
import { LevelBase } from '../level-base';
import type { DropPaintGame } from './game';

/** Joins a painting's rules to the marks and sounds. */
@component('kvorm_qev_level-droppaint-base')
export class DropPaintLevel extends LevelBase {
  dropPaintGame!: DropPaintGame;
  starSound!: Sound;
  /** Which colour lies in which region at first; region i wants colour i. */
  fill: readonly number[] = [];
  colours: readonly string[] = [];

  override onLoad(): void {
    const game = this.dropPaintGame;
    game.onPaintWrong = (touch: Touch) => this.showWrong(touch);
    game.onPaintWin = () => this.gameRight(1);
    game.onShowEffect = () => void audio.playEffect(this.starSound);
    game.onTouchCallBack = () => this.onClickSound();
    game.onPaint = () => this.onPaint();
  }

  override start(): void {
    super.start();
    this.dropPaintGame.init(this.fill, this.colours);
  }

  /** After each suck or drop. */
  protected onPaint(): void {}
}

/** Seconds after which the next hint is shown. */
const PATIENCE = 2;

/** The first painting, with a hand that shows what to do next. */
@component('kvorm_qev_level-266')
export class GuidedDropPaint extends DropPaintLevel {
  hand!: Node;
  /** Where the hand points to each region. */
  guidepoints: Node[] = [];
  guideCount = 0;

  override start(): void {
    super.start();
    this.checkGuide();
  }

  protected override onPaint(): void {
    this.hand.active = false;
    this.guideCount = 0;
  }

  override update(dt: number): void {
    super.update(dt);
    this.guideCount += dt;
    if (this.guideCount <= PATIENCE) return;
    this.checkGuide();
    this.guideCount = 0;
  }

  checkGuide(): void {
    const { fillTable, fillStack } = this.dropPaintGame;
    const wrong = fillTable.findIndex((colour, region) => colour !== region && colour !== -1);
    if (wrong >= 0) this.showGuide(wrong);
    else if (fillStack.length > 0) this.showGuide(fillStack.at(-1)!);
  }

  private showGuide(region: number): void {
    this.hand.active = true;
    this.hand.position = this.guidepoints[region].position;
  }
}
