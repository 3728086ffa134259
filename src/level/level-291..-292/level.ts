import { type AcneHandle, FourStrokes } from '../../component/beauty-parlour';
import { call, component, type Node, to, tween } from '../../engine';

/** Where the cotton bud goes when all is clean. */
const AWAY = { x: 554.164, y: -393.007 };

/** Breakfast has left its marks. They go first, then the make-up comes. */
@component('kvorm_qev_level-291')
export class Level_291 extends FourStrokes {
  needleNode!: Node;
  acneHandle!: AcneHandle;

  isAcneSuc = false;
  /** The spots. */
  protected override readonly stepsBefore = 1;
  protected readonly thresholds = [0.9, 0.6, 1, 0.5];

  protected override get extraTools(): readonly Node[] {
    return [this.needleNode];
  }

  override start(): void {
    super.start();
    this.makeUpProgress.updateProgress(0);
  }

  /** Its bar is empty in the end, too. */
  protected override tick(step: number): void {
    super.tick(step);
    this.makeUpProgress.updateProgress(0);
  }

  singleAcneBreak(share: number): void {
    this.makeUpProgress.updateProgress(share, true);
  }

  /** Told again and again; once is enough. */
  acneHandleSuc(): void {
    if (this.isAcneSuc) return;
    this.isAcneSuc = true;
    // A finger that moves on must not pull it back.
    this.acneHandle.enabled = false;
    tween(
      this.needleNode,
      to(0.5, AWAY),
      call(() => {
        this.makeUpProgress.checkOff(0);
        this.begin(0);
        this.makeUpProgress.updateProgress(0);
        this.daubs[0].enabled = true;
      }),
    );
  }
}
