import crown from 'noto:crown';
import lion from 'noto:lion';
import { box, circle, colours, drawn, faded, greyed, line, placed, row, shade, shape } from '../../look';

const [WIDTH, HEIGHT] = [460, 500];

const portrait = drawn(
  'portrait',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#ffb36b'),
  circle(230, 220, 190, '#ffcf86'),
  row(12, (i) => {
    const [x, y] = [Math.cos(i * 0.5236), Math.sin(i * 0.5236)].map((part) => Math.round(part * 1000) / 1000);
    return line(`M${230 + x * 206} ${220 + y * 206}L${230 + x * 330} ${220 + y * 330}`, '#ffc27d', 26);
  }),
  shape('M0 430Q110 360 230 400T460 380V500H0Z', '#8c6bb5'),
  // A cloak as kings wear it.
  shape('M60 500Q70 392 150 372H310Q390 392 400 500Z', colours.red),
  shape('M120 380Q230 440 340 380L352 420Q230 486 108 420Z', '#fff6e8'),
  row(5, (i) => circle(146 + i * 42, 426 + (i % 2 ? 12 : 2) + (i === 2 ? 10 : 0), 7, colours.steel)),
  placed(lion, 230, 236, 330),
  placed(crown, 230, 74, 150),
);

/** The portrait as it will be, and as far as it has got. */
export const portraits = {
  done: portrait,
  begun: drawn(
    'begun',
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, '#fbf7ee'),
    faded(0.42, greyed(portrait).svg),
  ),
};

/** An easel for a canvas of that size; its ledge is at the lower edge. */
export const easel = drawn(
  'easel',
  560,
  860,
  line('M280 64V800', shade(shade(colours.wood)), 24),
  line('M268 66L70 840M292 66L490 840', colours.wood, 26),
  box(20, 596, 520, 34, shade(colours.wood), 12),
  box(20, 590, 520, 28, colours.wood, 12),
  box(40, 78, 480, 512, '#e9ddc6', 8),
);
