import { box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

const CHINA = '#fffaf0';

/** A socket in the wall. It has been smiling all the time. */
export const socket = drawn(
  'socket',
  124,
  130,
  box(2, 8, 120, 120, 'rgba(70,40,30,.18)', 26),
  box(2, 2, 120, 120, CHINA, 26),
  circle(62, 62, 46, shade(CHINA)) + circle(62, 65, 43, tint(shade(CHINA), 0.45)),
  circle(44, 56, 8, colours.ink) + circle(80, 56, 8, colours.ink),
  line('M46 80Q62 93 78 80', colours.ink, 5),
  oval(33, 74, 8, 5, 'rgba(240,121,159,.6)') + oval(91, 74, 8, 5, 'rgba(240,121,159,.6)'),
);

/** A plug seen from behind, without its face and its pins. */
export const plug = drawn(
  'plug',
  170,
  190,
  shape('M60 150H110L104 188H66Z', colours.steel),
  line('M64 164H106M66 177H104', tint(colours.steel, 0.3), 5),
  box(6, 12, 158, 150, shade(colours.cool), 50),
  box(6, 4, 158, 148, colours.cool, 50),
  oval(52, 24, 24, 9, tint(colours.cool, 0.5)),
);

/** Its two pins. */
export const pins = drawn(
  'pins',
  100,
  70,
  ...[16, 84].map((x) => box(x - 10, 2, 20, 68, '#c8ced6', 9) + box(x - 10, 2, 8, 68, '#eef1f5', 4)),
);

/** From the lamp's foot over the floor, to where the plug lies; and up to the socket. Both begin at the upper left. */
export const loose = drawn(
  'loose',
  240,
  380,
  line('M14 12C-8 150 8 362 108 366C158 368 180 352 180 306', colours.steel, 11),
);
export const taut = drawn(
  'taut',
  300,
  200,
  line('M12 130C60 210 170 196 214 150C250 116 262 70 262 12', colours.steel, 11),
);

/** A long sideboard on wheels. */
export const sideboard = drawn(
  'sideboard',
  420,
  230,
  oval(210, 220, 204, 9, 'rgba(0,0,0,.16)'),
  ...[54, 366].map((x) => circle(x, 207, 15, colours.steel) + circle(x, 207, 6, tint(colours.steel, 0.5))),
  box(10, 14, 400, 182, shade(colours.wood), 12),
  box(10, 14, 400, 174, colours.wood, 12),
  ...[24, 216].map(
    (x) =>
      box(x, 40, 180, 132, tint(colours.wood, 0.2), 10) +
      row(2, (i) => line(`M${x + 14} ${84 + i * 44}H${x + 166}`, tint(colours.wood, 0.05), 4)) +
      circle(x === 24 ? 186 : 234, 106, 9, colours.yellow),
  ),
  box(0, 4, 420, 26, tint(colours.wood, 0.3), 10),
  box(0, 22, 420, 9, shade(colours.wood), 4),
);

/** A bowling ball: three holes are one too many. */
export const ball = drawn(
  'ball',
  130,
  132,
  oval(65, 124, 46, 7, 'rgba(0,0,0,.14)'),
  circle(65, 64, 60, shade(colours.purple)) + circle(63, 61, 56, colours.purple),
  oval(40, 32, 16, 10, tint(colours.purple, 0.45)),
  circle(62, 48, 8, colours.ink) + circle(88, 52, 8, colours.ink) + circle(72, 74, 9, colours.ink),
);

/** Light that fills half the room. */
export const glow = drawn(
  'glow',
  1100,
  1100,
  '<radialGradient id="glow"><stop offset="0" stop-color="#ffe9a3" stop-opacity=".85"/><stop offset=".45" stop-color="#ffc98f" stop-opacity=".45"/><stop offset="1" stop-color="#ffb184" stop-opacity="0"/></radialGradient>',
  circle(550, 550, 550, 'url(#glow)'),
);
