import { ActionUtils } from '../../component/action-utils';
import { isTap } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import {
  audio,
  call,
  component,
  forever,
  hide,
  type Node,
  type Sound,
  screen,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** What the pieces are called when they are judged. */
const [WOLF, MEAT, WEAPON] = [1, 2, '1'];
/** How far the wolf sways as he runs, in degrees. */
const SWAY = 15;

/** A wolf won't leave as long as there is meat. So the meat has to leave first. */
@component('kvorm_qev_level324')
export class Level324 extends NumberedLevel {
  meatNode!: Node;
  tigerNode!: Node;
  /** Weapons. The wolf is not impressed. */
  items: Node[] = [];
  growl!: Sound;

  /** The meat touches the edge of the screen. */
  isFinsh = false;

  override onLoad(): void {
    this.setUpTouch(this.tigerNode, WOLF);
    this.setUpTouch(this.meatNode, MEAT);
    this.tigerNode.on('start', this.snarl, this);
    for (const item of this.items) item.on('end', (touch) => this.onBtn(touch, WEAPON), this);
  }

  private setUpTouch(piece: Node, index: number): void {
    piece.on('move', (touch) => this.slide(piece, touch), this);
    piece.on('lift', (touch) => this.onBtn(touch, index), this);
  }

  /** The wolf can be pushed about, but not out. */
  private slide(piece: Node, { delta }: Touch): void {
    if (this.isEnd) return;
    const isInside = Math.abs(piece.x + delta.x) + piece.width / 2 < screen.width / 2;
    if (piece === this.meatNode) this.isFinsh = !isInside;
    else if (!isInside) return;
    piece.x += delta.x;
  }

  onBtn(touch: Touch, data: number | string): void {
    const { currentTarget: target } = touch;
    if (this.isEnd) return;
    if (Number(data) === MEAT && this.isFinsh) {
      this.isEnd = true;
      this.eggOpenAniamtion();
      return;
    }
    // A weapon is for tapping, the others are for pushing about.
    if (data === WEAPON || !isTap(touch)) this.playWrongAction(target.parent!, target.position);
  }

  /** Nobody touches him. */
  private snarl(): void {
    if (this.isEnd) return;
    audio.playEffect(this.growl);
    tween(this.tigerNode.children[0], ActionUtils.rockAction(0.4, 10));
  }

  /** He runs after his dinner. */
  private eggOpenAniamtion(): void {
    const { meatNode, tigerNode } = this;
    const side = meatNode.x <= 0 ? -1 : 1;
    const away = side * (screen.width / 2 + tigerNode.width);
    audio.playEffect(this.growl);
    tween(meatNode, to(0.3, { x: away }, 'quadIn'), hide());
    tween(
      tigerNode,
      forever<Node>(
        to(0.2, { angle: SWAY }),
        to(0.2, { angle: -SWAY }),
        call(() => this.playBtnAudio()),
      ),
    );
    tween(
      tigerNode,
      to(0.1, { scaleX: -side }),
      to(1, { x: away }),
      call(() => {
        stopAll(tigerNode);
        this.playRightAction();
      }),
    );
  }
}
