import { button, Label, label, type Move, node, picture, tap } from '../../engine';
import { box, buttonOf, colours, drawn, panel, shade, tile } from '../../look';
import { commonWords } from '../common';
import { numberPad } from './keys';

const [SIZE, GAP] = [104, 10];
/** The column with the two keys that are no digits. */
const LAST = 2.5 * (SIZE + GAP);

/** All ten digits in two rows, a key that clears and one that hands in, and over them the number. */
export function digitPad(place: { x?: number; y: number }, colour: string = colours.warm) {
  const keys = numberPad(
    'keys',
    { x: -(SIZE + GAP) / 2 },
    { digits: '1234567890', columns: 5, size: SIZE, gap: GAP, colour },
  );
  const height = (SIZE + GAP) / 2;
  const pressed = { with: [button({ pressScale: 1.1 })] };
  const clear = buttonOf(
    'clear',
    tile(SIZE, colours.cool),
    { text: 'C', size: 56 },
    { x: LAST, y: height, ...pressed },
  );
  const confirm = buttonOf(
    'ok',
    tile(SIZE, colours.fresh),
    { text: commonWords.confirm.zh, size: 40 },
    { x: LAST, y: -height, ...pressed },
  );
  const count = label('count', '0', { y: 2, size: 66, color: colours.ink, style: { plain: true } });
  const window = drawn(
    'window',
    330,
    92,
    box(0, 0, 330, 92, shade(colours.paper), 24),
    box(5, 8, 320, 79, colours.paper, 20),
  );
  const scene = node('pad', place, [
    picture('ground', panel(720, 262, 'rgba(60,35,15,.16)', 36)),
    picture('window', window, { y: 178 }, [count]),
    keys,
    clear,
    confirm,
  ]);
  return {
    scene,
    countLabel: count.get(Label),
    clicks: {
      onNumBtn: Object.fromEntries(keys.children.map((key) => [key.name, key])),
      onClearBtn: clear,
      onOkBtn: confirm,
    },
  };
}

/** Types a number and hands it in; what stands there already is cleared first. */
export const enterNumber =
  (digits: string): Move =>
  async (hands) => {
    const count = hands.find('count');
    if (count.get(Label).string !== '0') await tap('clear')(hands);
    for (const [before, digit] of [...digits].entries()) {
      await tap(digit)(hands);
      hands.writes(count, digits.slice(0, before + 1));
    }
    await tap('ok')(hands);
  };
