import { unawaited, View } from '../../frame';

/** The view of a dialog. It closes once; while it is still coming in, as soon as it stands. */
export class DialogView extends View {
  private hearOpen = () => {};
  private readonly opened = new Promise<void>((resolve) => {
    this.hearOpen = resolve;
  });
  private closing: Promise<void> | null = null;

  onOpenCallBack(): void {
    this.hearOpen();
  }

  onClose(): Promise<void> {
    this.closing ??= unawaited(this.opened.then(() => super.onClose()));
    return this.closing;
  }
}
