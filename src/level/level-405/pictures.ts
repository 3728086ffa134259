import fish from 'noto:tropical-fish';
import {
  at,
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const SHELL = '#f7a8b8';

/** The upper half of a great shell, seen from within. */
export const fan = drawnRound(
  'fan',
  { left: -65, top: 0, right: 625, bottom: 400 },
  row(9, (i) => {
    const angle = -72 + i * 18;
    return at(280, 380, circle(0, -300, 56, i % 2 ? tint(SHELL, 0.25) : SHELL), 1, angle);
  }),
  shape('M280 390L20 280A290 290 0 0 1 540 280Z', SHELL),
  row(9, (i) =>
    at(
      280,
      384,
      shape('M-10 0L-44 -300A44 44 0 0 1 44 -300L10 0Z', i % 2 ? tint(SHELL, 0.25) : SHELL),
      1,
      -72 + i * 18,
    ),
  ),
  row(8, (i) => at(280, 384, line('M0 -40V-316', shade(SHELL), 5), 1, -63 + i * 18)),
  shape('M110 384A170 170 0 0 1 450 384Z', 'rgba(120,40,90,.16)'),
);

/** The lower half, in which she sits. */
export const bowl = drawn(
  'bowl',
  560,
  200,
  shape(
    'M6 44Q60 10 110 30Q160 6 210 28Q245 8 280 28Q315 8 350 28Q400 6 450 30Q500 10 554 44Q520 190 280 194Q40 190 6 44Z',
    SHELL,
  ),
  shape('M20 90Q80 178 280 182Q480 178 540 90Q508 192 280 194Q52 192 20 90Z', shade(SHELL)),
  row(7, (i) => line(`M${110 + i * 57} 34Q${195 + i * 28} 120 ${243 + i * 12} 184`, shade(SHELL), 5)),
  line('M24 50Q66 26 106 40M130 38Q166 22 204 38', tint(SHELL, 0.6), 8),
);

/** The rock under it, and the end of her tail. */
export const rock = drawn(
  'rock',
  420,
  230,
  shape('M60 20Q210 60 360 20Q346 120 400 214H20Q74 120 60 20Z', '#8fa9bd'),
  shape('M250 44Q330 36 360 20Q346 120 400 214H290Q310 120 250 44Z', '#7a94a9'),
  oval(210, 214, 196, 14, '#7a94a9'),
  oval(150, 120, 26, 12, '#a6bccd') + oval(120, 170, 16, 8, '#a6bccd'),
);
export const tail = drawn(
  'tail',
  200,
  230,
  line('M20 30C70 40 96 90 92 150', shade(colours.mint), 56) +
    line('M18 26C68 36 94 90 90 150', colours.mint, 46),
  shape('M90 136Q40 170 22 214Q66 222 92 186Q122 224 168 206Q148 160 90 136Z', '#4fb79b'),
  line('M84 160L54 198M98 162L134 194', tint(colours.mint, 0.3), 6),
  ...[
    [40, 30],
    [66, 52],
    [84, 84],
    [60, 82],
    [92, 118],
  ].map(([x, y]) => line(`M${x - 9} ${y}Q${x} ${y + 9} ${x + 9} ${y}`, shade(colours.mint), 4)),
);

/** For her hair. */
export const starfish = drawn(
  'starfish',
  90,
  90,
  shape(
    'M45 4Q54 4 57 30Q84 30 86 38Q86 46 64 55Q72 80 65 84Q57 86 45 66Q33 86 25 84Q18 80 26 55Q4 46 4 38Q6 30 33 30Q36 4 45 4Z',
    colours.orange,
  ),
  ...[
    [45, 24],
    [45, 46],
    [66, 41],
    [24, 41],
    [57, 67],
    [33, 67],
  ].map(([x, y]) => circle(x, y, 4, tint(colours.orange, 0.5))),
);

/** A fish that swims straight up. */
export const admirer = drawn('admirer', 200, 240, placed(fish, 100, 128, 220, 90));

/** Corals and stones on the ground. */
export const reef = drawnRound(
  'reef',
  { left: 0, top: -20, right: 760, bottom: 280 },
  line('M96 240V130M96 190Q50 180 52 110M96 170Q140 160 138 84M96 130Q84 100 92 60', '#e8635c', 26),
  line('M652 240V150M652 200Q604 190 606 130M652 180Q700 170 698 104', '#9b7ede', 24),
  oval(180, 236, 90, 40, '#7e9ab0') + oval(168, 226, 66, 24, '#97b3c6'),
  oval(560, 240, 70, 32, '#7e9ab0') + oval(552, 232, 48, 18, '#97b3c6'),
);
