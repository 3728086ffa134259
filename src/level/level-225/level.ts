import { DetectiveLevel } from '../../component/detective';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Picture, type Sound, type Sprite, type Touch } from '../../engine';

/** The suspect who comes from further away than he says. */
const ALIEN = 2;
/** So many looks behind a disguise. */
const LOOKS = 3;

/** Somebody here is no human being. Tap the disguises off before you accuse anybody. */
@component('kvorm_qev_level-225')
export class Level_225 extends LevelRules {
  /** The suspects' faces, and the suspects themselves, by the index of their answer. */
  exhibits: Sprite[] = [];
  suspects: Node[] = [];
  /** What comes to light on the first and on the third suspect. */
  roleFrames1: Picture[] = [];
  roleFrames2: Picture[] = [];
  findSound!: Sound;

  clickNum1 = 0;
  clickNum2 = 0;

  override onLoad(): void {
    for (const [index, suspect] of this.suspects.entries()) {
      suspect.on('start', (touch) => this.isOpen && this.detective.onTouchStart(touch, index), this);
      suspect.on('lift', (touch) => this.isOpen && this.detective.onTouchEnd(touch, index), this);
    }
    this.detective.onBtnTouchEndCallBack = (touch, index) => {
      if (this.isOpen) this.onChoose(touch, index);
    };
  }

  private get detective(): DetectiveLevel {
    return this.get(DetectiveLevel);
  }

  private get isOpen(): boolean {
    return this.gameBase.isGame;
  }

  /** A tap on a disguise: "0" or "2". */
  onClickBody({ currentTarget }: Touch, who: string): void {
    if (!this.isOpen) return;
    this.gameBase.onClickSound();
    const isAlien = Number(who) === ALIEN;
    const taps = isAlien ? ++this.clickNum2 : ++this.clickNum1;
    const frames = isAlien ? this.roleFrames2 : this.roleFrames1;
    this.exhibits[Number(who)].frame = frames[taps - 1];
    if (taps < LOOKS) return;
    currentTarget.active = false;
    if (isAlien) this.detective.isFindEvidence = true;
  }

  private onChoose(touch: Touch, index: number): void {
    const { gameBase, detective } = this;
    gameBase.onClickSound();
    if (!detective.isFindEvidence) detective.showTips();
    else if (index !== ALIEN) gameBase.showWrong(touch);
    else {
      gameBase.gameRight(0.5);
      detective.isGame = false;
      detective.showCircle(0);
      audio.playEffect(this.findSound);
    }
  }
}
