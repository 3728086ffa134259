import { Clicks, label, node, type Picture, picture, use } from '../../engine';
import { box, colours, drawn, shade } from '../../look';
import { DecorateSelect } from './steps';

const SIDE = 146;
const board = drawn(
  'board',
  690,
  260,
  box(0, 10, 690, 250, 'rgba(90,40,30,.25)', 40),
  box(0, 0, 690, 250, '#fffaf2', 40),
);
const tile = drawn(
  'tile',
  SIDE,
  SIDE,
  box(0, 0, SIDE, SIDE, '#e6d9cf', 28),
  box(0, 0, SIDE, SIDE - 7, '#f7ede4', 28),
);
const frame = drawn(
  'frame',
  SIDE + 16,
  SIDE + 16,
  `<rect x="5" y="5" width="${SIDE + 6}" height="${SIDE + 6}" rx="32" fill="none" stroke="${shade(colours.go)}" stroke-width="9"/>`,
);

/** A panel over the table with four things to choose from. */
export function choice(name: string, title: string, options: readonly Picture[]) {
  const buttons = options.map((option, index) =>
    picture(`${name}${index}`, tile, { x: (index - 1.5) * 162, y: -28 }, [
      picture('option', option, { width: 104 }),
    ]),
  );
  const chosen = picture('chosen', frame, { y: -28, active: false });
  const clicks = use(Clicks, {
    nodes: buttons,
    methods: buttons.map(() => 'selectHandle'),
    texts: buttons.map((_, index) => String(index)),
  });
  return node(name, { y: -465, active: false, with: [use(DecorateSelect, { selectNode: chosen }), clicks] }, [
    picture('board', board),
    label('title', title, { y: 86, size: 38, color: colours.ink }),
    ...buttons,
    chosen,
  ]);
}
