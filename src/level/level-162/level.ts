import type { Daub } from '../../component/daub';
import { follow, Homes } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  audio,
  component,
  type Figure,
  type Node,
  type Point,
  type Sound,
  type Sprite,
  subtract,
  type Touch,
  vec,
} from '../../engine';

/** How much of each layer has to be rubbed away: rinsing, drying, waxing. */
const ENOUGH = [0.6, 0.7, 0.7];
/** The share of the progress bar that a step stands for. */
const STEP_SHARE = 0.333;
/** Seconds from the last polish to what the bird leaves on it. */
export const PLOP = 0.8;
/** Seconds between two sounds of rubbing. */
const SOUND_EVERY = 0.1;

/** A dirty car and three tools. It wants to be rinsed, dried and waxed, in this order. */
@component('kvorm_qev_level-162')
export class Level_162 extends LevelBase {
  /** The brushes of the three steps. */
  dirtys: Daub[] = [];
  /** The layers that the brushes rub at. */
  steps: Node[] = [];
  items: Node[] = [];
  progBar!: Sprite;
  /** The jet of the water gun. */
  waterDragon!: Figure;
  endEff!: Node;
  blinkSound!: Sound;
  /** Somebody has been waiting for a clean car. */
  bird!: Figure;
  plopSound!: Sound;

  private step = 0;
  private radius = 40;
  private offsetList = [vec(48, 80), vec(0, 10), vec(0, 10)];
  private selIndex = 0;
  private isHeld = false;
  /** The present touch has not met the car yet. */
  private firstDaub = false;
  private soundLimitCount = 0;
  private waterOffset: Point = vec();
  private itemOriginPos!: Homes;

  override onEnable(): void {
    this.rightNode!.active = false;
  }

  override start(): void {
    this.itemOriginPos = new Homes(this.items);
    this.waterOffset = subtract(this.items[0].position, this.waterDragon.node.position);
    this.showStep(0);
    this.brush.canDraw = false;
    for (const [index, item] of this.items.entries()) {
      item.offOwner(this);
      item.on('start', () => this.take(index), this);
      item.on('move', (touch) => this.move(touch), this);
      item.on('lift', () => this.letGo(), this);
    }
  }

  override update(dt: number): void {
    super.update(dt);
    this.soundLimitCount += dt;
  }

  private get brush(): Daub {
    return this.dirtys[this.step];
  }

  private showStep(step: number): void {
    this.step = step;
    this.steps[step].active = true;
    this.brush.init(this.radius, this.offsetList[step]);
    this.brush.onDaubCallBack = (_point, ratio) => this.onDaubCallBack(ratio);
    this.brush.onDaubCollisionCallBack = () => this.onDaubCollisionCallBack();
    if (step > 0) this.steps[step - 1].active = false;
    this.showProgress(0);
  }

  private showProgress(share: number): void {
    this.progBar.fillRange = STEP_SHARE * (this.step + share);
  }

  // ---- The tools ---------------------------------------------------------------------------------------

  private take(index: number): void {
    this.isHeld = true;
    this.selIndex = index;
    this.firstDaub = true;
    this.brush.canDraw = index === this.step;
    if (this.step === 0) this.waterDragon.play('penshui');
    this.onClickSound();
  }

  private move(touch: Touch): void {
    if (!this.isHeld) return;
    const tool = this.items[this.selIndex];
    this.brush.canDraw = this.selIndex === this.step;
    follow(tool, touch);
    const jet = this.waterDragon.node;
    jet.active = this.selIndex === 0 && this.step === 0;
    if (jet.active) jet.position = subtract(tool.position, this.waterOffset);
  }

  private letGo(): void {
    const tool = this.items[this.selIndex];
    tool.position = this.itemOriginPos.of(tool);
    this.brush.canDraw = false;
    this.waterDragon.node.active = false;
    this.isHeld = false;
    this.firstDaub = false;
  }

  // ---- The car -----------------------------------------------------------------------------------------

  private onDaubCallBack(ratio: number): void {
    if (this.selIndex !== this.step) return;
    if (this.soundLimitCount > SOUND_EVERY) {
      this.soundLimitCount = 0;
      this.onClickSound();
    }
    const enough = ENOUGH[this.step];
    if (ratio <= enough) {
      this.showProgress(ratio / enough);
      return;
    }
    this.brush.canDraw = false;
    this.brush.touchSwitch(false);
    if (this.step < this.steps.length - 1) this.showStep(this.step + 1);
    else this.finish();
  }

  private finish(): void {
    this.brush.drawFinish();
    this.endEff.opacity = 255;
    this.gameRight(1.5);
    audio.playEffect(this.blinkSound);
    this.bird.node.active = true;
    this.scheduleOnce(() => audio.playEffect(this.plopSound), PLOP);
  }

  /** Only the first contact of a touch tells whether it is the wrong tool. */
  private onDaubCollisionCallBack(): void {
    if (!this.firstDaub) return;
    this.firstDaub = false;
    if (this.selIndex === this.step) return;
    this.showWrong();
    this.letGo();
  }
}
