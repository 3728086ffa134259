import { box, circle, colours, drawn, line, shadow, shape, tint } from '../../look';

/** Done for today: its porthole shows nothing but one forgotten sock. */
export const washingMachine = drawn(
  'washing-machine',
  300,
  330,
  shadow(150, 320, 146),
  box(0, 0, 300, 318, '#cfdbe2', 24),
  box(0, 0, 300, 306, '#f4f9fb', 24),
  box(0, 66, 300, 6, '#cfdbe2'),
  box(24, 20, 90, 30, '#cfdbe2', 10),
  circle(258, 36, 17, colours.cool),
  line('M258 24V34', colours.white, 5),
  box(150, 22, 76, 28, colours.steel, 8),
  circle(150, 190, 98, '#b6c6cf'),
  circle(150, 186, 98, '#dfe9ee'),
  circle(150, 188, 74, '#5f7f97'),
  shape('M82 214Q150 236 218 214Q200 262 150 262T82 214Z', '#4c6a81'),
  shape('M132 168H160V206L192 220Q202 238 184 240H146Q132 240 132 224Z', colours.fresh),
  box(132, 166, 28, 12, tint(colours.fresh, 0.5)),
  line('M104 160Q116 134 144 126', 'rgba(255,255,255,.65)', 10),
);
