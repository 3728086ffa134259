import { box, colours, drawn, line, row, shade, shadow } from '../../look';

/** A basket that hangs high on its pole. Its net is a picture of its own: balls go through between the two. */
export const hoop = drawn(
  'hoop',
  240,
  720,
  shadow(196, 708, 44),
  box(186, 90, 22, 616, '#8d97a5', 8) + box(186, 90, 7, 616, '#b4bcc8', 4),
  box(90, 6, 146, 150, '#d8dee6', 14) + box(90, 0, 146, 148, colours.white, 14),
  `<rect x="128" y="56" width="70" height="58" rx="6" fill="none" stroke="${colours.red}" stroke-width="9"/>`,
  box(76, 46, 40, 16, shade(colours.go), 6),
);

export const net = drawn(
  'net',
  130,
  110,
  row(5, (i) => line(`M${14 + i * 25} 14L${30 + i * 17.5} 100`, colours.white, 5)),
  row(4, (i) => line(`M${39 + i * 25 - 25} 14L${48 + i * 17.5} 58L${30 + i * 17.5} 100`, colours.white, 4)),
  line('M10 12H120', colours.go, 14),
);
