import { follow, Homes } from '../../component/gesture';
import { remark } from '../../component/remark';
import { SelfContained } from '../../component/self-contained';
import { call, component, contains, type Node, type Touch, to, tween } from '../../engine';

/** A treasure map in a window whose button for closing lacks its cross. The map has one. */
@component('kvorm_qev_level-181')
export class Level_181 extends SelfContained {
  /** The cross. */
  m1!: Node;
  /** The button, which takes the cross in. */
  m2!: Node;
  /** What has to go. */
  m3!: Node;
  bgNode!: Node;
  /** The bin, and what it says to whatever is brought to it. */
  bin!: Node;
  refusal!: Node;

  /** The cross has been accepted. */
  private only1 = false;
  /** The cross sits on the button. */
  private isMove = false;
  private isClicked = false;
  private posList!: Homes;

  override start(): void {
    const { m1: cross, m2: button } = this;
    this.posList = new Homes([cross, button]);
    cross.on('start', this.take, this);
    cross.on('move', this.move, this);
    cross.on('lift', this.touchEnd, this);
    this.bgNode.on('start', this.bgTouchStart, this);
    this.bgNode.on('end', this.refuse, this);
  }

  private get isLoose(): boolean {
    return !this.isWin && !this.only1;
  }

  private take(): void {
    if (!this.isLoose) return;
    this.isClicked = true;
    this.onBtnSound();
  }

  private move(touch: Touch): void {
    const { m1: cross } = this;
    if (this.isLoose && this.isClicked) follow(cross, touch);
  }

  private touchEnd(touch: Touch): void {
    const { m1: cross, m2: button } = this;
    if (!this.isLoose) return;
    if (!cross.overlaps(button)) {
      this.refuse(touch);
      this.posList.send(cross);
      this.isClicked = false;
      return;
    }
    this.only1 = true;
    tween(
      cross,
      to(0.3, cross.parent!.toLocal(button.worldPosition)),
      call(() => {
        button.add(cross);
        cross.position = { x: 0, y: 0 };
        this.isMove = true;
      }),
    );
  }

  private bgTouchStart({ location }: Touch): void {
    if (this.isWin) return;
    this.errorNode!.worldPosition = location;
    this.slipUncut();
  }

  private refuse({ location }: Touch): void {
    if (this.isLoose && contains(this.bin.worldBox(), location)) remark(this.refusal);
  }

  /** Closes the window, once there is something to press. */
  onOKBtn(): void {
    const { m3: window } = this;
    if (this.isWin) return;
    this.onBtnSound();
    if (!this.isMove) return;
    tween(window, to(0.3, { opacity: 0 }));
    this.solve({ start: 1, solved: 0.7, finished: 1 }, true);
  }
}
