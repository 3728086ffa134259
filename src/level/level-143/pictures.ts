/*
 * Draws what level 143 shows: a full bookcase, a desk, headphones, a singing face, the music
 * player with its bars, and the cable both plugged in and loose. The pictures are stacks of shapes
 * in their own coordinates, with y growing downwards and later shapes covering earlier ones. The
 * bookcase fills its boards by calling books with 0 to 3, and both cables share one colour and one
 * plug.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  features,
  line,
  mirrored,
  oval,
  row,
  scattered,
  shade,
  shape,
  smiley,
  tint,
} from '../../look';

const SPINES = [
  colours.red,
  colours.yellow,
  '#5a8fc4',
  colours.mint,
  colours.plum,
  colours.orange,
  '#7a9c5b',
];
const STEP = 128;

/** The spines on one board, from x on. */
function books(board: number): string {
  const spines: string[] = [];
  for (let x = 14, i = 0; x < 720; i++) {
    // The offsets 20, 40 and 60 keep the draws for one book apart. With boards 0 to 3 no pair of
    // arguments comes twice.
    const [width, height] = [20 + scattered(i, board) * 22, 74 + scattered(i, board + 20) * 30];
    // A place left out still moves x on below, so it shows as a gap.
    if (scattered(i, board + 40) > 0.08) {
      // This needs a number below 1: a full 1 would give index 7, past the last colour.
      const colour = SPINES[Math.floor(scattered(i, board + 60) * SPINES.length)];
      // Heights differ, but the feet share a line: on board 1 a height of 90 gives y 164, and 164
      // + 90 = 254, just above the next board at 256.
      const y = board * STEP + 18 + 108 - height;
      spines.push(
        box(x, y, width, height, colour, 4) + box(x + 4, y + 14, width - 8, 6, tint(colour, 0.5), 3),
      );
    }
    x += width + 2;
  }
  return spines.join('');
}

/** Books from wall to wall. */
export const bookcase = drawn(
  'bookcase',
  750,
  4 * STEP + 20,
  box(0, 0, 750, 4 * STEP + 20, '#6a4429'),
  row(4, books),
  row(5, (i) => box(0, i * STEP, 750, 20, '#94633c')),
  row(5, (i) => box(0, i * STEP + 20, 750, 8, 'rgba(0,0,0,.18)')),
);

export const desk = drawn(
  'desk',
  750,
  440,
  box(0, 0, 750, 440, '#b98150'),
  box(0, 0, 750, 14, tint('#b98150', 0.25)),
  box(0, 300, 750, 140, '#8f5f38'),
  box(0, 300, 750, 14, 'rgba(0,0,0,.14)'),
);

/**
 * The band comes first so that the cups, from y 72 to 138, hide its ends at y 96.
 */
export const headphones = drawn(
  'headphones',
  190,
  170,
  line('M20 96C14 -18 176 -18 170 96', colours.steel, 15),
  box(2, 72, 34, 66, colours.pink, 16) + box(154, 72, 34, 66, colours.pink, 16),
  box(26, 78, 12, 54, shade(colours.pink), 6) + box(152, 78, 12, 54, shade(colours.pink), 6),
);

/** At the top of his voice. */
export const singing = smiley(
  'singing',
  features.joy,
  features.sorry,
  oval(64, 88, 22, 24, '#422b0d'),
  oval(64, 103, 14, 8, '#ed7770'),
  box(50, 67, 28, 8, '#ffffff', 4),
);

export const player = drawn(
  'player',
  168,
  250,
  oval(84, 236, 84, 12, 'rgba(0,0,0,.16)'),
  box(0, 22, 168, 212, shade(colours.cool), 28),
  box(0, 14, 168, 210, colours.cool, 28),
  box(18, 32, 132, 76, '#20304f', 12),
  circle(84, 164, 44, colours.white) + circle(84, 164, 17, colours.cool),
  shape('M112 156l12 8l-12 8Z', colours.grey) + mirrored(84, shape('M112 156l12 8l-12 8Z', colours.grey)),
  box(70, 4, 28, 14, colours.steel, 4),
);

/** What its display shows while it plays. */
export const bars = drawn(
  'bars',
  101,
  50,
  row(6, (i) =>
    box(i * 18, 50 - [18, 40, 28, 50, 34, 22][i], 11, [18, 40, 28, 50, 34, 22][i], colours.fresh, 3),
  ),
);

const CABLE = colours.pink;
/**
 * Its origin is where the cable enters, so it can be set on a cable's end and turned there.
 */
const plug = box(-11, 0, 22, 40, shade(CABLE), 7) + box(-5, 38, 10, 22, '#d9dde3', 3);

/** From his ear into the player. */
export const plugged = drawn(
  'plugged',
  230,
  400,
  line('M20 10C0 150 190 120 176 250Q172 300 180 330', CABLE, 10),
  at(180, 322, plug),
);

/** From his ear to the desk, its plug in the air. */
export const loose = drawn(
  'loose',
  230,
  400,
  line('M20 10C0 150 110 190 60 270Q30 330 80 330Q110 330 112 300', CABLE, 10),
  at(112, 306, plug, 1, 200),
);
