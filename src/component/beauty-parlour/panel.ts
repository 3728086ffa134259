/*
 * Builds the choice panel that opens over the table for colours and ornaments. Each button passes
 * its index as text to `selectHandle`, and `DecorateSelect` holds the frame and the two video
 * badges. The panel starts inactive, so it has to be opened by whoever owns it.
 */
import { Clicks, label, node, type Picture, picture, use } from '../../engine';
import { box, colours, drawn, shade, videoIcon } from '../../look';
import { DecorateSelect } from './decorate-select';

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

/** A panel over the table with four things to choose from. The last two carry the sign of a video. */
export function choice(name: string, title: string, options: readonly Picture[]) {
  const badges = options.map((_, index) =>
    picture('video', videoIcon, { x: 50, y: 50, width: 58, active: index > 1 }),
  );
  // Four buttons stand at x -243, -81, 81 and 243. The step of 162 equals the frame's width, `SIDE
  // + 16`, so the frame around one tile never reaches the next tile.
  const buttons = options.map((option, index) =>
    picture(`${name}${index}`, tile, { x: (index - 1.5) * 162, y: -28 }, [
      picture('option', option, { width: 104 }),
      badges[index],
    ]),
  );
  const chosen = picture('chosen', frame, { y: -28, active: false });
  const clicks = use(Clicks, {
    nodes: buttons,
    methods: buttons.map(() => 'selectHandle'),
    texts: buttons.map((_, index) => String(index)),
  });
  // With an empty list of options, as for a plain manicure, both icons are undefined.
  const [, , video2Icon, video3Icon] = badges;
  const select = use(DecorateSelect, { selectNode: chosen, video2Icon, video3Icon });
  return node(name, { y: -465, active: false, with: [select, clicks] }, [
    picture('board', board),
    label('title', title, { y: 86, size: 38, color: colours.ink }),
    ...buttons,
    chosen,
  ]);
}
