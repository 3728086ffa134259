/*
 * Draws the pot, the poles, the hearth, the food, the log and the glow of the campfire. Parts are
 * painted in the order given, so in the pot the soup comes after the boot and covers its lower
 * half. Sizes matter to the scene: the top of the pot's handle is 32 below the upper edge, and
 * (220 - 32) / 220 = 0.855 is the anchor by which it is hung.
 */
import boot from 'noto:hiking-boot';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/**
 * Base colour of the pot; its dark and light parts are derived from it, so one change recolours
 * them together.
 */
const IRON = '#3f4450';

/** Whatever he could find is in it. */
export const pot = drawn(
  'pot',
  230,
  220,
  line('M30 88Q115 -24 200 88', shade(IRON), 9),
  oval(115, 92, 96, 24, shade(IRON)) + oval(115, 92, 84, 18, '#9fbf7a'),
  placed(boot, 128, 62, 96, -28),
  shape('M33 92A84 18 0 0 0 197 92L199 104H31Z', '#9fbf7a'),
  shape('M19 92A96 24 0 0 0 211 92Q224 208 115 210Q6 208 19 92Z', IRON),
  shape('M19 92A96 24 0 0 0 211 92V106A96 24 0 0 1 19 106Z', tint(IRON, 0.16)),
  line('M40 134Q44 168 66 184', tint(IRON, 0.3), 9),
  circle(78, 100, 6, '#c5dd9e') + circle(160, 96, 4, '#c5dd9e'),
);

/** Two poles with a hook between them. */
export const poles = drawn(
  'poles',
  420,
  430,
  line('M24 416L214 26M396 416L206 26', shade(colours.wood), 17),
  line('M22 412L210 26M392 412L206 26', colours.wood, 9),
  line('M196 50L226 38M198 38L224 52', '#d8b98a', 9),
  line('M210 46V150Q210 164 198 158', '#b9bec8', 6),
);

/** Wood and stones for the fire. */
export const hearth = drawn(
  'hearth',
  300,
  110,
  oval(150, 74, 146, 34, 'rgba(255,170,70,.35)'),
  at(150, 50, box(-92, -13, 184, 26, '#7a4f30', 13) + circle(92, 0, 13, '#c99b6a'), 1, 12),
  at(150, 50, box(-92, -13, 184, 26, '#8d5f3b', 13) + circle(-92, 0, 13, '#c99b6a'), 1, -12),
  row(7, (i) => {
    const x = 26 + i * 41;
    // The row of stones bends towards the viewer: y is 73 for the first and last, and 73 + 14 = 87
    // for the middle one, i = 3.
    const y = 73 + 14 * Math.sin((i / 6) * Math.PI);
    return oval(x, y + 4, 25, 16, '#59616d') + oval(x - 2, y, 23, 14, i % 2 ? '#848d99' : '#767f8b');
  }),
);

/**
 * Both sausages are centred on the stick: its line passes x 84 at about y 84 and x 152 at about y
 * 54. If the line changes, these points have to follow. They tilt by -16 and -8, and empty `marks`
 * leave out the grill stripes.
 */
const onStick = (name: string, colour: string, marks: string) =>
  drawn(
    name,
    250,
    130,
    line('M10 118L240 14', '#a87040', 10),
    ...[
      [84, 84],
      [152, 54],
    ].map(([x, y], i) =>
      at(
        x,
        y,
        box(-20, -46, 40, 92, shade(colour), 20) +
          box(-20, -46, 34, 88, colour, 17) +
          box(-12, -34, 8, 44, tint(colour, 0.4), 4) +
          (marks ? line('M-14 -20L12 -30M-14 0L14 -10M-14 20L14 10', marks, 6) : ''),
        1,
        i * 8 - 16,
      ),
    ),
  );

/** Sausages, as they come and as one likes them. */
export const raw = onStick('raw', '#f29a9a', '');
/**
 * Same shape as the raw ones, so only colour and stripes change when the rules swap them.
 */
export const grilled = onStick('grilled', '#c2622f', '#7c3514');

/** A log to sit on. */
export const log = drawn(
  'log',
  250,
  90,
  oval(125, 80, 122, 9, 'rgba(0,0,0,.2)'),
  box(6, 14, 236, 64, '#7a4f30', 30) + box(6, 10, 236, 56, '#8d5f3b', 28),
  circle(212, 42, 29, '#c99b6a') + circle(212, 42, 18, '#b98758') + circle(212, 42, 8, '#c99b6a'),
  row(3, (i) => line(`M${34 + i * 50} ${28 + i * 9}h${40 + scattered(i) * 20}`, '#6b4429', 5)),
);

/**
 * The gradient's id has to match the url in the oval. Its opacity falls to 0 at the rim, so the
 * light has no visible edge.
 */
export const glow = drawn(
  'glow',
  900,
  760,
  '<radialGradient id="campfire"><stop offset="0" stop-color="#ffcf7a" stop-opacity=".6"/><stop offset=".5" stop-color="#ff9d5c" stop-opacity=".22"/><stop offset="1" stop-color="#ff9d5c" stop-opacity="0"/></radialGradient>',
  oval(450, 380, 450, 380, 'url(#campfire)'),
);
