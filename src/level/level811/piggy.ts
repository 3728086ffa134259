import { circle, colours, drawn, inside, line, oval, row, shade, shadow, shape, tint } from '../../look';

const PINK = '#ff9fb4';
const INK = '#5a2430';

const trunk = oval(255, 205, 205, 150, '#000');

/** A money box of china, seen from the side. */
const piggy = (name: string, eye: string, mouth: string, ...over: string[]) =>
  drawn(
    name,
    520,
    400,
    shadow(255, 374, 200),
    // The legs on the far side, the curl of the tail.
    row(2, (i) => shape(`M${168 + i * 150} 300h56v64q-28 12 -56 0Z`, shade(shade(PINK)))),
    line('M454 170q34 -34 44 -4q0 26 -26 18q-18 -12 6 -30', shade(PINK), 13),
    row(2, (i) => shape(`M${116 + i * 210} 296h62v74q-31 13 -62 0Z`, shade(PINK))),
    oval(255, 205, 205, 150, shade(PINK)),
    inside('piggy', trunk, oval(250, 192, 206, 148, PINK) + oval(190, 100, 110, 34, tint(PINK, 0.45))),
    // Everybody has a flower or two on his side.
    row(2, (i) => {
      const [x, y] = [330 + i * 66, 236 - i * 74];
      const petals = row(5, (k) =>
        circle(
          Math.round(x + Math.cos(k * 1.257) * 17),
          Math.round(y + Math.sin(k * 1.257) * 17),
          12,
          i ? colours.yellow : colours.white,
        ),
      );
      return petals + circle(x, y, 10, i ? colours.white : colours.yellow);
    }),
    shape('M150 92Q138 30 176 20Q222 40 222 96Q190 116 150 92Z', shade(PINK)),
    shape('M162 88Q154 48 178 38Q206 54 206 92Q184 104 162 88Z', tint(PINK, 0.2)),
    oval(62, 214, 40, 52, shade(PINK)),
    oval(56, 210, 36, 48, tint(PINK, 0.25)),
    oval(46, 210, 6, 12, INK),
    oval(68, 210, 6, 12, INK),
    eye,
    mouth,
    ...over,
  );

/** The slot, from the middle of the picture; a slot is a good deal darker than a pig. */
export const SLOT = { x: 20, y: 124 };

export const pigs = {
  worried: piggy(
    'worried',
    circle(136, 168, 15, '#ffffff') + circle(138, 162, 10, INK) + line('M112 148Q128 130 146 134', INK, 6),
    line('M112 262Q130 246 150 256', INK, 7),
  ),
  happy: piggy(
    'happy',
    line('M116 172Q136 146 156 172', INK, 8),
    shape('M100 248Q130 262 156 242Q156 284 126 282Q104 278 100 248Z', INK),
    oval(280, 78, 62, 13, shade(PINK)),
    oval(280, 76, 56, 9, INK),
  ),
};
