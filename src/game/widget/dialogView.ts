import { InputBlocker, Node, touch } from '../../engine';
import { unawaited, View } from '../../frame';

/** The view of a dialog. It closes once; while it is still coming in, as soon as it stands. From then on it is deaf. */
export class DialogView<Part extends string = string> extends View<Part> {
  private hearOpen = () => {};
  private readonly opened = new Promise<void>((resolve) => {
    this.hearOpen = resolve;
  });
  private closing: Promise<void> | null = null;

  override onOpenCallBack(): void {
    this.hearOpen();
  }

  override onClose(): Promise<void> {
    if (!this.closing) {
      this.deafen();
      this.closing = unawaited(this.opened.then(() => super.onClose()));
    }
    return this.closing;
  }

  /** Impatient fingers tap twice: the second tap must neither act again nor reach what lies behind. */
  private deafen(): void {
    const { node } = this;
    if (!node.parent) return;
    const { width, height } = node;
    const cover = new Node('cover').put({ width, height });
    cover.addComponent(InputBlocker);
    // Beside the dialog, which shrinks.
    node.parent.add(cover);
    touch.cancelHeld(node);
  }
}
