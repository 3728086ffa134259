import { button, Label, label, type Move, type NodeData, node, picture, tap } from '../../engine';
import { box, buttonOf, colours, drawn, panel, pill, tile } from '../../look';
import { commonWords } from '../common';
import words from './words';

const SIZE = 108;
/** Where the keys stand beside the number, and the button below it. */
const [ASIDE, BELOW] = [186, -132];

const bar = box(8, 25, 48, 14, colours.white, 7);
const minus = drawn('minus', 64, 64, bar);
const plus = drawn('plus', 64, 64, bar, box(25, 8, 14, 48, colours.white, 7));

const pressed = { with: [button({ pressScale: 1.1 })] };

/** A number between a minus and a plus, and the button that hands it in; the number is the middle of it all. */
export function counter(place: { x: number; y: number }, canClear = false, canReduce = true) {
  const reduce = buttonOf('minus', tile(SIZE, colours.cool), { icon: minus }, { x: -ASIDE, ...pressed });
  const add = buttonOf('plus', tile(SIZE, colours.cool), { icon: plus }, { x: ASIDE, ...pressed });
  const confirm = buttonOf(
    'confirm',
    pill(250, 88),
    { text: commonWords.confirm.zh, size: 44 },
    { x: canClear ? 128 : 0, y: BELOW, ...pressed },
  );
  const clear = buttonOf(
    'clear',
    pill(220, 88, colours.warm),
    { text: words.clear.zh, size: 40 },
    { x: -128, y: BELOW, ...pressed },
  );
  const value = label('value', '0', { y: 2, size: 76, color: colours.ink, style: { plain: true } });
  const ground = picture('ground', panel(210, 116, colours.paper, 26));
  const scene: NodeData = node('counter', place, [
    ground,
    value,
    ...(canReduce ? [reduce] : []),
    add,
    confirm,
    ...(canClear ? [clear] : []),
  ]);
  return { scene, reduce, add, confirm, clear, value };
}

/** Counts on from what is shown, up or down. */
export const countTo =
  (amount: number, { shown = 'value', more = 'plus', less = 'minus' } = {}): Move =>
  async (hands) => {
    const number = hands.find(shown);
    let count = Number(number.get(Label).string);
    while (count !== amount) {
      const step = Math.sign(amount - count);
      await tap(step > 0 ? more : less)(hands);
      count += step;
      hands.writes(number, String(count));
    }
  };

export { CounterLevel } from './counter-level';
export { PlainCounter } from './plain-counter';
