/*
 * Taps the middle twice; any place would do, as the level listens on its own node.
 */
import { tap, wait } from '../../engine';

const anywhere = tap({ x: 0, y: 0 });

export default { isEndless: true, solve: [wait(2), anywhere, wait(2), anywhere], tempting: [anywhere] };
