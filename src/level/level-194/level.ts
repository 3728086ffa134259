import type { Dialogue } from '../../component/dialogue';
import { swipeOf } from '../../component/gesture';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  type Figure,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** His mouth, from where the chocolates have their origin. */
const MOUTH = { x: -25.58, y: 201 };
/** So many chocolates less, and there is no present any more. */
const TOO_MANY = 3;

/** Chocolates for a girlfriend, and he would like to try some first. Shut the box before he does. */
@component('kvorm_qev_level-194')
export class Level_194 extends SelfContained {
  boxSound!: Sound;
  biteSound!: Sound;
  bgNode!: Node;
  /** The open box: its lid can be pulled down. */
  boxNode!: Node;
  chocolatesNode!: Node;
  closeBoxSprite!: Sprite;
  closeBoxSpriteFrame!: Picture;
  dialogue!: Dialogue;
  /** He, and she for whom the box is. */
  couple!: Figure;

  /** Chocolates sent to the mouth, and eaten. */
  private clickTimes = 0;
  private errorTimes = 0;

  override onLoad(): void {
    this.bgNode.on('start', this.onRoom, this);
    for (const chocolate of this.chocolatesNode.children) chocolate.on('start', this.onChocolate, this);
    this.boxNode.on('lift', this.onBox, this);
    this.dialogue.init(() => {});
  }

  private isIgnored(touch: Touch): boolean {
    return isMultiTouch(touch) || this.gameState !== GameState.Playing;
  }

  private onRoom(touch: Touch): void {
    if (!this.isIgnored(touch)) this.onBtnSound();
  }

  private onChocolate(touch: Touch): void {
    if (this.isIgnored(touch)) return;
    this.onBtnSound();
    if (this.clickTimes === TOO_MANY) return;
    this.clickTimes++;
    const { currentTarget: chocolate, location } = touch;
    // Nobody eats the same one twice.
    chocolate.offOwner(this);
    tween(
      chocolate,
      to(0.5, MOUTH, 'expoOut'),
      to(0.1, { opacity: 0 }),
      call(() => this.eat(location)),
    );
  }

  private eat(location: Point): void {
    if (this.gameState !== GameState.Playing) return;
    this.errorTimes++;
    audio.playEffect(this.biteSound);
    if (this.errorTimes < TOO_MANY) {
      this.couple.play('munch');
      return;
    }
    this.gameState = GameState.Busy;
    this.couple.play('sorry');
    this.dialogue.node.active = false;
    this.errorNode!.position = this.node.toLocal(location);
    this.fail(1);
  }

  private onBox(touch: Touch): void {
    if (this.gameState === GameState.Playing && swipeOf(touch) === 'down') this.shut();
  }

  private shut(): void {
    this.gameState = GameState.Solved;
    audio.playEffect(this.boxSound);
    this.chocolatesNode.active = false;
    this.closeBoxSprite.frame = this.closeBoxSpriteFrame;
    this.dialogue.node.active = false;
    this.couple.play('present');
    this.succeed({ start: 1.2, solved: 0.2, finished: 1 });
  }
}
