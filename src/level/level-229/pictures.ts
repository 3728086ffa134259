import {
  at,
  backdrop,
  box,
  circle,
  cloud,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const WOOD = '#c98d55';

/** The deck of a ship: rail, planks and the sea beyond. Heights run down from the top of 2000. */
export const deck = () =>
  backdrop(
    'deck',
    box(0, 0, 750, 2000, '#c4eefb'),
    placed(cloud(), 96, 700, 170) + placed(cloud(), 420, 790, 130),
    box(0, 880, 750, 1120, '#4fb0dd') + box(0, 930, 750, 1070, colours.water),
    row(8, (i) => line(`M${20 + ((i * 217) % 680)} ${900 + (i % 3) * 34}q15 -10 30 0t30 0`, '#d2f0fc', 5)),
    row(8, (i) => box(18 + i * 98, 1002, 28, 110, shade(WOOD), 8) + box(18 + i * 98, 1002, 18, 110, WOOD, 8)),
    box(0, 978, 750, 36, shade(WOOD)) + box(0, 974, 750, 28, tint(WOOD, 0.25)),
    box(0, 1090, 750, 30, shade(WOOD)),
    box(0, 1110, 750, 890, tint(WOOD, 0.12)),
    row(9, (i) => line(`M${375 + (i - 4) * 92} 1112L${375 + (i - 4) * 230} 2000`, shade(WOOD), 4)),
    row(10, (i) =>
      line(`M${[60, 250, 470, 650, 160, 380, 590, 40, 300, 640][i]} ${1190 + i * 48}h34`, shade(WOOD), 4),
    ),
    box(0, 1110, 750, 10, 'rgba(60,30,10,.2)'),
  );

/** A ship's wheel on its stand. */
export const helm = drawn(
  'helm',
  220,
  330,
  oval(110, 318, 70, 9, 'rgba(0,0,0,.14)'),
  shape('M92 120H128L142 312H78Z', shade(colours.wood)),
  row(8, (i) => at(110, 110, box(-7, -108, 14, 108, colours.wood, 7), 1, i * 45)),
  `<circle cx="110" cy="110" r="68" fill="none" stroke="${shade(colours.wood)}" stroke-width="22"/><circle cx="110" cy="110" r="68" fill="none" stroke="${tint(colours.wood, 0.2)}" stroke-width="13"/>`,
  circle(110, 110, 24, shade(colours.wood)) + circle(110, 110, 14, colours.yellow),
);

const IRON = '#8793a3';

const hookShape = (dark: string, light: string): string =>
  line('M26 56C20 6 116 2 114 52C114 86 72 84 70 122', dark, 23) +
  shape('M15 52L37 58L24 84Z', dark) +
  line('M26 50C28 8 110 8 109 50C108 78 68 82 66 118', light, 7);

/** It makes a good question mark. */
export const hook = drawn('hook', 140, 140, hookShape(IRON, tint(IRON, 0.6)));
export const dot = drawn('dot', 40, 40, circle(20, 21, 15, IRON), circle(16, 16, 5, tint(IRON, 0.6)));
/** With the hook gone, this makes an exclamation mark of the dot. */
export const bang = drawn(
  'bang',
  50,
  130,
  shape('M8 14Q25 -2 42 14L33 112Q25 124 17 112Z', colours.go),
  shape('M15 18Q21 10 26 14L23 96Z', tint(colours.go, 0.5)),
);

const brass =
  shape('M34 176L40 134H100L106 176Q70 192 34 176Z', shade(colours.wood)) +
  shape('M40 172L45 134H88L90 176Q64 184 40 172Z', colours.wood) +
  box(36, 124, 68, 20, shade(colours.yellow), 8) +
  box(36, 122, 68, 16, colours.yellow, 8);

// The two are alike but for the hook; their cuff's middle is at (70, 152).
export const bareCuff = drawn('bare-cuff', 140, 190, brass, oval(70, 125, 20, 6, colours.ink));
export const hookedCuff = drawn('hooked-cuff', 140, 190, hookShape(IRON, tint(IRON, 0.6)), brass);

/** Sweet, and bent at one end. */
export const cane = drawn(
  'cane',
  100,
  170,
  line('M66 156V54C66 14 18 14 18 54', shade('#fffaf0'), 25),
  line('M66 156V54C66 14 18 14 18 54', '#fffdf7', 21),
  `<path d="M66 156V54C66 14 18 14 18 54" fill="none" stroke="${colours.red}" stroke-width="21" stroke-dasharray="15 19"/>`,
);
