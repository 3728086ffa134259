/*
 * Pushes the garage door up three times; the tempting tap doesn't lift it.
 */
import { swipe, tap, wait } from '../../engine';

const push = swipe('door', { x: 0, y: 300 });

/**
 * Each push after the first adds 100 to the speed of 60.2, so the way of 602 would take 10 seconds
 * after one push, but about 2.3 after three. The last wait of 3 seconds covers that.
 */
export default { solve: [push, wait(0.2), push, wait(0.2), push, wait(3)], tempting: [tap('door'), wait(1)] };
