/*
 * Rubs away the blanket to win; the tempting tap goes to the mother.
 */
import { rub, tap } from '../../engine';

export default { solve: [rub('blanket-layer')], tempting: [tap({ x: -230, y: 60 })] };
