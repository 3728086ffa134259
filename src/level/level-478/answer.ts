import { tap, wait } from '../../engine';

const choose = (...cards: string[]) => cards.flatMap((card) => [tap(card), wait(0.3)]);

export default { solve: choose('0', '0', '0'), tempting: choose('0', '3', '2') };
