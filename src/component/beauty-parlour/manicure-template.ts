import { call, component, delay, hide, type Node, type Sprite, type Touch, to, tween } from '../../engine';
import { DaubGameBase } from '../daub-game';
import { isBought, offer } from './video-option';

/** What a manicure of its own starts from: a colour is chosen, steps are ticked off, and the hand is shown. */
@component('kvorm_qev_level-manicure-template')
export class ManicureTemplate extends DaubGameBase {
  /** Each holds its number as "index" and its tick as "check". */
  stepArr: Node[] = [];
  gameNode!: Node;
  resultNode!: Node;
  /** The nails in the end, a child for each colour. */
  nailColor!: Node;
  progBar!: Sprite;
  /** On the colours that still cost a video. */
  color2_video!: Node;
  color3_video!: Node;
  /** What shows the chosen colour, one for each. */
  colorImg: Node[] = [];
  selectNode!: Node;
  colorRootNode!: Node;
  fingerBgNode!: Node;
  fingerNode!: Node;

  colorIndex = -1;
  levelID = 0;
  currProg = 0;

  updateVideoColorIcon(): void {
    for (const option of ['2', '3']) if (isBought(this.keyOf(option))) this.badgeOf(option)!.active = false;
  }

  hideGuideHand(): void {
    this.fingerNode.active = false;
    this.fingerBgNode.active = false;
  }

  selectHandle({ currentTarget }: Touch, option: string): void {
    if (this.colorIndex !== -1) return;
    this.colorIndex = Number(option);
    offer(
      this.keyOf(option),
      this.badgeOf(option),
      () => this.selectSucCb(option, currentTarget),
      () => {
        this.colorIndex = -1;
      },
    );
  }

  setProgress(value: number): void {
    this.currProg = value;
    this.updateGameProg();
  }

  checkOff(step: number): void {
    this.stepArr[step].child('index')!.active = false;
    this.stepArr[step].child('check')!.active = true;
  }

  roleAppear(): void {
    const { gameNode, resultNode, nailColor } = this;
    this.isWin = true;
    const appear = () => {
      nailColor.children[this.colorIndex].active = true;
      resultNode.put({ active: true, scale: 0 });
      tween(
        resultNode,
        to(0.6, { scale: 1 }),
        call(() => this.gameRight(1.5)),
      );
    };
    tween(gameNode, to(0.3, { opacity: 0 }), call(appear));
  }

  private selectSucCb(option: string, button: Node): void {
    const index = Number(option);
    this.colorImg[index].active = true;
    this.selectNode.put({ active: true, x: button.x });
    const takeTool = () => {
      const tool = this.items[this.gameStep];
      tool.active = true;
      tool.children[index].active = true;
      this.setProgress(0);
      tween(tool, to(0.5, { opacity: 255 }));
    };
    tween(this.colorRootNode, delay(0.5), to(0.5, { opacity: 0 }), hide(), call(takeTool));
  }

  private updateGameProg(): void {
    this.progBar.fillRange = this.currProg;
  }

  private badgeOf(option: string): Node | null {
    return { 2: this.color2_video, 3: this.color3_video }[option] ?? null;
  }

  private keyOf(option: string): string {
    return `color${option}_video_${this.levelID}`;
  }
}
