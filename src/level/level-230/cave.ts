import oldKey from 'noto:old-key';
import {
  box,
  circle,
  colours,
  darkBackdrop,
  drawn,
  greyed,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const ROCK = '#5a5a7d';

/** A cave with a sandy ground. Heights run down from the top of 2000. */
export const cave = () =>
  darkBackdrop(
    'cave',
    box(0, 0, 750, 2000, shade(ROCK)),
    shape('M0 660Q90 610 170 640T380 620T590 640T750 610V1400H0Z', ROCK),
    row(26, (i) => {
      const [x, y] = [scattered(i) * 750, 690 + scattered(i, 2) * 450];
      return oval(
        x,
        y,
        34 + scattered(i, 3) * 34,
        16 + scattered(i, 4) * 12,
        i % 2 ? tint(ROCK, 0.07) : 'rgba(40,36,70,.16)',
      );
    }),
    // Stones hang from above, beside the question.
    ...[30, 716].map((x) => shape(`M${x - 60} 0H${x + 60}L${x + 8} 640Q${x} 670 ${x - 8} 640Z`, shade(ROCK))),
    shape('M0 1190Q120 1152 280 1178T560 1166T750 1180V2000H0Z', shade('#d9b27c')),
    shape('M0 1202Q120 1164 280 1190T560 1178T750 1192V2000H0Z', '#d9b27c'),
    row(30, (i) => oval(scattered(i, 5) * 750, 1260 + scattered(i, 6) * 680, 9, 4, '#c49a62')),
  );

/** A ledge for a chest. */
export const ledge = drawn(
  'ledge',
  330,
  80,
  shape('M6 14Q160 -6 324 14Q318 66 240 62Q160 84 88 62Q10 64 6 14Z', shade(ROCK)),
  shape('M6 14Q160 -6 324 14Q320 34 240 32Q160 44 88 32Q10 34 6 14Z', tint(ROCK, 0.22)),
);

/** A key, its bit towards the upper right: turned into a lock, it lies flat. */
export const key = drawn('key', 128, 128, placed(greyed(oldKey), 64, 64, 128, 180));

/** The plate round a keyhole: as large as the place that takes a key. */
export const lock = drawn(
  'lock',
  92,
  84,
  box(0, 6, 92, 78, shade(colours.yellow), 16),
  box(0, 0, 92, 78, colours.yellow, 16),
  circle(46, 26, 12, colours.ink),
  line('M46 28V54', colours.ink, 10),
);

/** Light out of an open chest. */
export const glow = drawn(
  'glow',
  420,
  420,
  '<radialGradient id="chest-glow"><stop offset="0" stop-color="#fff0a8" stop-opacity=".95"/><stop offset=".5" stop-color="#ffd25e" stop-opacity=".45"/><stop offset="1" stop-color="#ffd25e" stop-opacity="0"/></radialGradient>',
  circle(210, 210, 210, 'url(#chest-glow)'),
);

/** A torch on the wall. */
export const torch = drawn(
  'torch',
  90,
  170,
  line('M46 160L44 86', shade(colours.wood), 20) + line('M44 158L42 86', colours.wood, 13),
  box(20, 72, 50, 22, colours.steel, 8),
  shape('M45 2Q84 40 70 72H20Q6 44 26 26Q28 40 36 40Q32 18 45 2Z', '#ff8a3c'),
  shape('M46 30Q66 52 58 72H32Q24 54 36 44Q40 52 46 30Z', '#ffd95e'),
);
