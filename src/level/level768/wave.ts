import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const WATER = '#2fb3c9';
const FOAM = '#f4fdff';

/** A breaker that curls over to the left; its face runs down to the lower left corner. */
const BREAKER =
  'M0 1176C170 1206 340 1196 462 1112C570 1034 612 920 584 846C560 790 500 786 462 824C470 744 560 690 652 712C720 730 760 800 760 880V2000H0Z';

export const breaker = backdrop(
  'breaker',
  box(0, 0, 750, 2000, '#ffe3c2'),
  circle(180, 850, 96, '#ffd08a'),
  circle(180, 850, 70, '#ffb057'),
  box(0, 900, 750, 400, '#7fd0d6'),
  row(6, (i) => line(`M${30 + i * 84} ${930 + (i % 3) * 30}h44`, '#c9f0ee', 7)),
  shape('M0 1040C160 1006 380 1040 640 1150V1300H0Z', '#55c0cd'),
  shape(BREAKER, WATER),
  // Light through the water, where it is thin.
  shape('M462 1112C570 1034 612 920 586 848C644 900 644 1050 462 1112Z', tint(WATER, 0.35)),
  row(4, (i) =>
    line(
      `M${668 - i * 14} ${800 + i * 64}C${676 - i * 16} ${930 + i * 56} ${640 - i * 30} ${1040 + i * 50} ${560 - i * 50} ${1130 + i * 56}`,
      i % 2 ? tint(WATER, 0.18) : shade(WATER),
      9,
    ),
  ),
  row(9, (i) =>
    line(
      `M${60 + ((i * 233) % 600)} ${1330 + i * 62}q24 -16 48 0t48 0`,
      i % 2 ? tint(WATER, 0.25) : shade(WATER),
      8,
    ),
  ),
  // The crest breaks into foam.
  row(13, (i) => {
    const angle = Math.PI * (0.92 + i * 0.085);
    return circle(
      Math.round(610 + Math.cos(angle) * 150),
      Math.round(850 + Math.sin(angle) * 140),
      26 + Math.round(scattered(i) * 18),
      FOAM,
    );
  }),
  row(4, (i) => circle(470 + i * 12, 846 + i * 26, 15 - i * 3, FOAM)),
  line('M0 1180C170 1210 340 1200 462 1116', FOAM, 12),
);

/** Wide enough for two feet and some courage. */
export const surfboard = drawn(
  'surfboard',
  440,
  90,
  shape('M330 50L372 86Q352 88 318 60Z', shade(colours.red)),
  shape('M6 30Q120 66 250 62T434 30Q400 70 250 78T6 30Z', shade(colours.yellow)),
  shape('M4 26Q30 12 120 14H330Q410 12 436 28Q380 62 220 62T4 26Z', colours.yellow),
  shape('M16 28Q120 36 220 36T428 29Q400 44 220 46T16 28Z', colours.red),
);

/** What a board throws up behind it. */
export const spray = drawn(
  'spray',
  230,
  170,
  row(9, (i) =>
    at(
      30 + i * 22,
      158 - i * 12 - scattered(i) * 34,
      circle(0, 0, 12 + scattered(i, 2) * 16, i % 3 ? FOAM : tint(WATER, 0.6)),
    ),
  ),
  oval(70, 152, 66, 16, FOAM),
);
