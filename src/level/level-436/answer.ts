/*
 * Reuses the shared loose-thread answer and sets `exact` for this level.
 */
import { answer } from '../../component/loose-thread';

export default { ...answer, exact: { fingers: 'any finger on the screen pulls' } };
