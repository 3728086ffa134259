import { isMultiTouch, repaint, SelfContained } from '../../component/self-contained';
import {
  audio,
  clickLock,
  component,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  type Touch,
} from '../../engine';

/** Who begins to dance at which tap. */
const FIRST_DANCERS: Readonly<Record<number, number>> = { 1: 1, 3: 0 };
/** So many taps make a disco. */
const DISCO = 5;

/** Nobody dances in a bright room. But a light that goes on and off is a disco. */
@component('kvorm_qev_level-192')
export class Level_192 extends SelfContained {
  switchNode!: Node;
  bgNode!: Node;
  shadowNode!: Node;
  /** Of the bare bulb, in which nobody likes to be seen. */
  glare!: Node;
  flashLamp!: Node;
  flashLampShadow!: Node;
  /** Those who stand about, and the same ones dancing. */
  roleSprite: Sprite[] = [];
  roleAnimNode: Node[] = [];
  yedian2Sound!: Sound;
  /** Off and on. */
  swithSpriteFrame: Picture[] = [];

  private currentTimes = 0;
  private isOpen = true;

  override onLoad(): void {
    this.bgNode.on('start', this.touchStart1, this);
    this.switchNode.parent!.on('start', this.touchStart2, this);
    this.updateView();
  }

  /** Anywhere but on the switch. */
  private touchStart1(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    this.onBtnSound();
    this.wrongAt(touch);
  }

  @clickLock(0.35)
  private touchStart2(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    this.onBtnSound();
    this.currentTimes++;
    this.isOpen = !this.isOpen;
    this.updateView();
    if (this.currentTimes === DISCO) this.party();
    else if (this.currentTimes in FIRST_DANCERS) this.dance(FIRST_DANCERS[this.currentTimes]);
  }

  private updateView(): void {
    repaint(this.switchNode, this.swithSpriteFrame[this.isOpen ? 1 : 0]);
    this.glare.active = this.isOpen;
    this.shadowNode.active = !this.isOpen && this.currentTimes < DISCO;
  }

  private dance(index: number): void {
    this.roleSprite[index].node.active = false;
    this.roleAnimNode[index].active = true;
  }

  private party(): void {
    audio.playEffect(this.yedian2Sound);
    for (const index of this.roleAnimNode.keys()) this.dance(index);
    this.flashLamp.active = true;
    this.flashLampShadow.active = true;
    this.isWin = true;
    this.succeed({ start: 2.2, solved: 0.2, finished: 1 });
  }

  clickHandle(): void {
    this.onBtnSound();
  }
}
