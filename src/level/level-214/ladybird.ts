import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  glint,
  inside,
  line,
  oval,
  row,
  scattered,
  shade,
  shadow,
  shape,
  symmetric,
  tint,
} from '../../look';

const RED = '#e8483f';
const DARK = '#2f2a36';
const MIDDLE = 150;

const pair = symmetric(MIDDLE);

/** Where the cups sit, and what they leave behind: from the shell's middle, y up. */
export const SPOTS = [
  { x: -52, y: 62 },
  { x: 52, y: 62 },
  { x: -80, y: -8 },
  { x: 80, y: -8 },
  { x: -42, y: -72 },
  { x: 42, y: -72 },
] as const;

/** The middle of the shell in the pictures, and its radius. */
const SHELL = { x: MIDDLE, y: 210, radius: 128 };

const shellOutline = circle(SHELL.x, SHELL.y, SHELL.radius, '#000');

/** Seen from above: she lies on her belly. */
const shell = (name: string, colour: string, spot: string, ...over: string[]): Picture =>
  drawn(
    name,
    300,
    344,
    circle(SHELL.x, SHELL.y + 5, SHELL.radius, shade(colour)),
    circle(SHELL.x, SHELL.y, SHELL.radius, colour),
    inside(
      'ladybird-shell',
      shellOutline,
      SPOTS.map(({ x, y }) => circle(SHELL.x + x, SHELL.y - y, 25, spot)).join('') +
        line(`M${MIDDLE} 70V344`, DARK, 6) +
        over.join(''),
    ),
  );

/** All of her but the shell: head, feelers and legs. */
export const ladybird = drawnRound(
  'ladybird',
  { left: 0, top: -12, right: 420, bottom: 372 },
  shadow(210, 346, 130),
  at(
    60,
    0,
    pair(
      line('M44 140L4 112M26 218L-28 224M46 296L8 332', DARK, 17) +
        line('M118 42Q108 6 78 8', DARK, 8) +
        circle(78, 8, 10, DARK),
    ) +
      circle(MIDDLE, 92, 68, DARK) +
      pair(oval(114, 66, 17, 19, '#fff6df')) +
      // Somebody enjoys this.
      pair(line('M104 68Q114 56 125 68', DARK, 6)) +
      pair(circle(104, 92, 8, 'rgba(240,121,159,.75)')),
  ),
);

const knots = row(7, (i) =>
  at(
    SHELL.x - 84 + (i % 4) * 56,
    SHELL.y - 34 + Math.floor(i / 4) * 70,
    line('M-11 -7L-2 5L3 -6L12 7', '#8a3a46', 6),
    1,
    i * 40,
  ),
);

const oil =
  row(9, (i) => {
    const [x, y] = [SHELL.x - 100 + (i % 5) * 50, SHELL.y - 78 + Math.floor(i / 5) * 92 + scattered(i) * 30];
    return (
      line(`M${x} ${y}V${y + 26 + scattered(i, 2) * 34}`, 'rgba(255,208,92,.9)', 20) +
      oval(x - 4, y + 4, 4, 9, 'rgba(255,255,255,.85)')
    );
  }) + circle(SHELL.x, SHELL.y, SHELL.radius, 'rgba(255,190,70,.26)');

/** From bad to good: tense, oiled, and shining. */
export const shells = {
  tense: shell('tense', '#bd6a5e', '#6d3b48', knots),
  oiled: shell('oiled', '#e0604a', '#5a2f3a', oil),
  shining: shell(
    'shining',
    RED,
    DARK,
    line('M52 182Q62 122 112 104', 'rgba(255,255,255,.75)', 13),
    glint(206, 122, 1),
    glint(76, 262, 0.8),
    glint(236, 250, 0.6),
  ),
};

/** The shell's outline for a brush. */
export const SHELL_AREA = [SHELL.x, SHELL.y, SHELL.radius, SHELL.radius] as const;
/** From the middle of a shell's picture to the middle of the shell, y up. */
export const SHELL_DROP = 344 / 2 - SHELL.y;

/** A cup of glass that holds on by itself. */
export const cup = drawn(
  'cup',
  100,
  104,
  oval(50, 90, 42, 13, 'rgba(60,20,30,.3)'),
  shape('M12 86Q0 16 50 14Q100 16 88 86Q50 106 12 86Z', 'rgba(150,214,240,.82)'),
  oval(50, 84, 38, 12, 'rgba(190,70,80,.75)'),
  oval(50, 80, 25, 9, 'rgba(230,120,120,.9)'),
  circle(50, 13, 12, '#8fc9e2') + circle(47, 10, 5, '#ffffff'),
  line('M22 66Q18 36 38 28', '#ffffff', 8),
  `<path d="M12 86Q0 16 50 14Q100 16 88 86Q50 106 12 86Z" fill="none" stroke="#e9f8ff" stroke-width="5"/>`,
);

/** A bottle of massage oil. */
export const oilBottle = drawn(
  'oil-bottle',
  120,
  190,
  box(42, 0, 36, 34, colours.wood, 8) + box(42, 0, 24, 34, tint(colours.wood, 0.2), 8),
  shape('M40 30H80V58Q112 74 112 104V168Q112 186 92 186H28Q8 186 8 168V104Q8 74 40 58Z', shade('#f0b13c')),
  shape('M40 30H76V56Q106 72 106 102V162Q106 180 88 180H28Q8 180 8 162V102Q8 74 40 58Z', '#ffc957'),
  box(18, 102, 78, 56, '#fff7e0', 12),
  shape('M57 108Q74 130 69 142Q57 156 45 142Q40 130 57 108Z', '#f0a52c'),
  line('M24 86Q26 74 38 68', '#ffffff', 7),
);

/** A massage table from above. */
export const couch = drawn(
  'couch',
  520,
  640,
  box(14, 22, 492, 612, 'rgba(40,30,60,.2)', 62),
  box(8, 6, 504, 616, shade(colours.wood), 62),
  box(8, 0, 504, 612, tint(colours.wood, 0.15), 62),
  box(28, 18, 464, 576, '#fff3dc', 48),
  box(28, 330, 464, 264, '#f7c9d0', 48),
  box(28, 330, 464, 60, '#f7c9d0'),
  row(6, (i) => line(`M${68 + i * 76} 352V572`, '#f2b3be', 6)),
  box(28, 322, 464, 22, '#ffe3e6', 8),
);

/** Warm stones. */
export const stones = drawn(
  'stones',
  120,
  110,
  oval(60, 94, 54, 14, '#5b5468') + oval(60, 88, 52, 14, '#777085'),
  oval(58, 68, 40, 13, '#6d6679') + oval(58, 63, 38, 12, '#8c8499'),
  oval(62, 44, 27, 11, '#5b5468') + oval(62, 40, 25, 10, '#9d95aa'),
);
