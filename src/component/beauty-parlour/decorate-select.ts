import { Component, component, delay, hide, type Node, type Touch, to, tween } from '../../engine';
import { isBought, offer } from './video-option';

/** What hears the choice: the level's rules, which stand first on the root. */
interface Chooser extends Component {
  setColorIndex?(index: string): void;
  setDecorateIndex?(index: string): void;
}

/** One choice among four colours, ornaments or patterns. The last two may cost a video, once. */
@component('DecorateSelect')
export class DecorateSelect extends Component {
  selectNode!: Node;
  /** On the options that still cost a video. */
  video2Icon!: Node;
  video3Icon!: Node;

  /** The option that was taken, also while its video is on. */
  chooseIndex = -1;
  levelID = 0;
  /** 0 for ornaments and patterns, else colours. */
  decorateType = -1;

  initView(decorateType: number, levelID: number, videoFlag = true, wait = 0): void {
    this.decorateType = decorateType;
    this.levelID = levelID;
    for (const option of ['2', '3']) {
      if (!videoFlag || isBought(this.keyOf(option))) this.badgeOf(option)!.active = false;
    }
    this.node.active = true;
    this.node.opacity = 0;
    tween(this.node, delay(wait), to(0.4, { opacity: 255 }));
  }

  selectHandle({ currentTarget }: Touch, option: string): void {
    // A panel that can't be seen yet takes no choice.
    if (this.chooseIndex !== -1 || this.node.opacity === 0) return;
    this.chooseIndex = Number(option);
    offer(
      this.keyOf(option),
      this.badgeOf(option),
      () => this.selectSucCb(option, currentTarget),
      () => {
        this.chooseIndex = -1;
      },
    );
  }

  private selectSucCb(option: string, button: Node): void {
    this.selectNode.active = true;
    this.selectNode.x = button.x;
    const chooser = this.node.parent!.components[0] as Chooser;
    if (this.decorateType === 0) chooser.setDecorateIndex?.(option);
    else chooser.setColorIndex?.(option);
    tween(this.node, delay(0.5), to(0.5, { opacity: 0 }), hide());
  }

  private badgeOf(option: string): Node | null {
    return { 2: this.video2Icon, 3: this.video3Icon }[option] ?? null;
  }

  private keyOf(option: string): string {
    return `id${this.levelID}_dec${this.decorateType}_video${option}`;
  }
}
