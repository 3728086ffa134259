import { by, type Node, tween } from '../../engine';
import type { View } from '../../frame';
import { switchNumber } from '../switches';

/** How far the row with the share lies lower until the share shows. */
const ROW_DROP = 50;

/** For a second the way on stands alone; then its row rises and the share joins it, if the host can share. */
export function showShareLater(page: View, share: Node, canShare: boolean): void {
  share.active = canShare && switchNumber('isAuditing') === 1;
  if (share.active || !canShare) return;
  const row = share.parent!;
  row.y -= ROW_DROP;
  page.scheduleOnce(() => {
    share.active = true;
    tween(row, by(0.2, { y: ROW_DROP }, 'backOut'));
  }, 1);
}
