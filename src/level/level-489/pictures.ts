/*
 * Draws the parts of the slot machine and exports the measures by which the prefab lines up other
 * nodes with them. Shapes are placed from the upper left corner with y growing downwards, whereas
 * WINDOW and SIGN count from the middle of the machine with y growing upwards. A change to the
 * drawn windows or sign therefore has to be carried over to these measures by hand.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  reelShade,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const BODY = '#e8547c';
const GOLD = '#ffcf5c';

/** The windows' place in the machine, from its middle, and their size. */
export const WINDOW = { y: -40, apart: 166, width: 150, height: 196 };
/** The sign over the machine, from its middle. */
export const SIGN = { y: 262, apart: 138 };

/**
 * Two rows of ten, above and below the sign's dark panel. Number 9 ends the upper row at x = 524,
 * and number 10 starts the lower one at 56 again.
 */
const bulbs = (lit: (index: number) => boolean): string =>
  row(20, (i) => {
    const [x, y] = i < 10 ? [56 + i * 52, 24] : [56 + (i - 10) * 52, 196];
    const isLit = lit(i);
    return (isLit ? circle(x, y, 17, '#fff0b366') : '') + circle(x, y, 10, isLit ? '#fff3b8' : '#b98a2e');
  });
const bulbRow = (name: string, odd: number) =>
  drawn(
    name,
    580,
    220,
    bulbs((i) => i % 2 === odd),
  );
/**
 * Each picture lights exactly the bulbs that the other leaves dark, so switching between them
 * makes the lights run.
 */
export const lights = [bulbRow('lights-odd', 1), bulbRow('lights-even', 0)];

/**
 * The three windows are 166 apart, as WINDOW.apart says: their middles at 134, 300 and 466 are
 * -166, 0 and 166 from the middle of the 600 wide drawing.
 */
export const machine = drawn(
  'machine',
  600,
  800,
  shadow(300, 784, 290),
  // The cabinet.
  box(24, 216, 552, 566, shade(BODY), 40),
  box(24, 206, 552, 560, BODY, 40),
  box(44, 222, 512, 18, tint(BODY, 0.35), 9),
  // The sign.
  box(10, 18, 580, 220, shade(GOLD), 44),
  box(10, 8, 580, 220, GOLD, 44),
  box(34, 52, 532, 134, '#5b2b57', 24),
  // The windows.
  box(42, 318, 516, 244, shade(GOLD), 30),
  box(42, 312, 516, 240, GOLD, 30),
  row(3, (i) => box(59 + i * 166, 334, 150, 196, '#fffdf4', 16)),
  // The tray for the prize.
  box(120, 606, 360, 124, shade(BODY), 26),
  box(136, 618, 328, 96, '#5b2b57', 20),
  row(
    2,
    (i) =>
      circle([78, 522][i], 660, 26, shade(GOLD)) +
      circle([78, 522][i], 656, 24, i ? colours.cool : colours.fresh),
  ),
);

export const glass = reelShade(3, WINDOW.apart, WINDOW.width, WINDOW.height);

/** A card of the sign: as high as a window when it is shown as wide. */
export const seven = drawn(
  'seven',
  150,
  170,
  box(0, 6, 150, 164, '#d9b98a', 20),
  box(0, 0, 150, 162, '#fffdf4', 20),
  shape('M28 28H122V56Q88 92 78 140H42Q54 92 84 62H56V74H28Z', shade(colours.red)),
  shape('M28 22H122V50Q88 86 78 134H42Q54 86 84 56H56V68H28Z', colours.red),
);

/**
 * The knob is at the top and the rod reaches the lower edge, so the lever can be flipped about its
 * foot.
 */
export const lever = drawn(
  'lever',
  80,
  230,
  box(31, 50, 18, 180, colours.grey, 9),
  box(34, 50, 5, 176, tint(colours.grey, 0.5), 2),
  circle(40, 42, 38, shade(colours.red)),
  circle(40, 38, 37, colours.red),
  oval(28, 24, 12, 9, tint(colours.red, 0.55)),
);
export const leverBase = drawn(
  'lever-base',
  76,
  120,
  box(0, 6, 62, 112, shade(GOLD), 18),
  box(0, 0, 62, 108, GOLD, 18),
  circle(36, 54, 19, shade(GOLD)),
);

export const bunting = drawn(
  'bunting',
  750,
  120,
  line('M-10 10Q190 90 375 20T760 10', '#ffffff', 5),
  row(12, (i) => {
    const x = 14 + i * 66;
    const sag = Math.sin((((x + 10) % 385) / 385) * Math.PI) * 44;
    return at(
      x,
      14 + Math.round(sag),
      shape('M-21 0H21L0 46Z', [colours.red, GOLD, '#ffffff', colours.purple][i % 4]),
    );
  }),
);
