import { component, type Node, type Point, stopAll, to, tween } from '../../engine';
import { type ClickEntry, TypewriterDialogue } from '../../frame';
import { OfficeView } from '../officeView';
import { type GuideRow, GuideType } from '../tables';
import { UIGuideCtrl } from './ctrl';

/** So far to the left Mr Clever waits before he comes in. */
const ASIDE = 300;
/** So far the hand lies beside the middle of a button. */
const HAND = 20;
/** The size of the hand: there is no room for it below the lowest buttons, nor beyond the right edge. */
const HAND_WIDTH = 110;
const HAND_HEIGHT = 130;

/** A button that was taken out of its screen, and the way back. */
interface Lifted {
  node: Node;
  parent: Node;
  place: Point;
  index: number;
}

type Part =
  'btnGuide' | 'buttonPlace' | 'guideDialog' | 'hand' | 'hole' | 'mask' | 'npc' | 'textGuide' | 'textMask';

/** Mr Clever speaks, or points at the one button that can be tapped. */
@component('UIGuideView')
export class UIGuideView extends OfficeView<Part> {
  private home: Point = { x: 0, y: 0 };
  private lifted: Lifted | null = null;

  override clickHandlers(): ClickEntry[] {
    return [
      [this.dict.mask, this.onAnyClick, this],
      [this.dict.textMask, this.onAnyClick, this],
    ];
  }

  override registerEventListener(): void {
    this.on('guide-end', this.putBack);
  }
  override onLoadComplete(): void {
    this.home = this.dict.npc.position;
  }
  override onOpen(): void {
    this.runGuide();
  }

  private runGuide(): void {
    const guide = UIGuideCtrl.data.getCurGuide();
    const { textGuide, btnGuide } = this.dict;
    if (!guide) {
      void UIGuideCtrl.instance.close();
      return;
    }
    const isText = guide.guideType === GuideType.Text;
    // Before its layer goes: a button that is switched off forgets that it was pressed.
    if (isText) this.putBack();
    textGuide.active = isText;
    btnGuide.active = !isText;
    if (isText) this.speak(guide);
    else this.point(guide);
  }

  private goOn(): void {
    if (UIGuideCtrl.instance.next()) this.runGuide();
  }

  // ---- Words -------------------------------------------------------------------------------------------

  private get bubble(): TypewriterDialogue {
    return this.dict.guideDialog.getComponent(TypewriterDialogue)!;
  }

  private speak({ guideDesc, guideStep: [, step] }: GuideRow): void {
    this.bubble.setText(guideDesc);
    const { npc } = this.dict;
    stopAll(npc);
    npc.position = this.home;
    if (step !== 1) return;
    npc.x -= ASIDE;
    tween(npc, to(0.5, this.home, 'cubicOut'));
  }

  /** The first tap shows the whole text, the next one goes on. */
  private onAnyClick(): void {
    const guide = UIGuideCtrl.data.getCurGuide();
    if (guide?.guideType !== GuideType.Text || guide.isClickAny !== 1) return;
    this.click();
    if (this.bubble.getIsAnimation()) this.bubble.stopAnim();
    else this.goOn();
  }

  // ---- Buttons -----------------------------------------------------------------------------------------

  /** A button that isn't there is passed over. */
  private point({ buttonID }: GuideRow): void {
    const node = UIGuideCtrl.data.getGuideButtonInfo(buttonID)?.node;
    if (node !== this.lifted?.node) this.putBack();
    if (!node?.isValid || !node.parent || !node.activeInHierarchy) {
      this.goOn();
      return;
    }
    if (!this.lifted) this.lift(node, node.parent);
    const { hole, hand } = this.dict;
    const place = hole.parent!.toLocal(node.worldPosition);
    hole.position = place;
    // It leaves what the button says in view: it points from below, or from above at the lower edge of the screen.
    const half = node.height / 2;
    const side = place.y - half - HAND_HEIGHT < -this.node.height / 2 ? 1 : -1;
    hand.position = {
      x: Math.min(place.x + HAND, this.node.width / 2 - HAND_WIDTH / 2),
      y: place.y + side * half,
    };
    hand.scaleY = -side;
  }

  private lift(node: Node, parent: Node): void {
    this.lifted = { node, parent, place: node.position, index: node.getSiblingIndex() };
    node.reparent(this.dict.buttonPlace);
    node.on('end', this.onButtonEnd, this);
  }

  /** What the button does, it has done itself. */
  private onButtonEnd(): void {
    this.goOn();
  }

  private putBack(): void {
    const { lifted } = this;
    this.lifted = null;
    if (!lifted?.node.isValid) return;
    const { node, parent, place, index } = lifted;
    node.off('end', this.onButtonEnd, this);
    if (!parent.isValid) return;
    parent.add(node);
    node.position = place;
    node.setSiblingIndex(index);
  }
}
