import { circle, drawn, line, oval, row, shade, shape } from '../../look';

const WOOD = '#b9794a';
const DARK = shade(WOOD);

/** From (x, y) up: a pole with a pointed top. */
const pole = (x: number, y: number, height: number): string =>
  shape(`M${x - 9} ${y}V${y - height}L${x} ${y - height - 12}L${x + 9} ${y - height}V${y}Z`, WOOD) +
  shape(`M${x + 3} ${y}V${y - height - 6}L${x + 9} ${y - height}V${y}Z`, DARK);
const rail = (x: number, y: number, endX: number, endY: number): string =>
  line(`M${x} ${y + 3}L${endX} ${endY + 3}`, DARK, 15) + line(`M${x} ${y}L${endX} ${endY}`, WOOD, 12);

/** All parts of the pen are as large, so that they fit over each other. */
const part = (name: string, ...shapes: string[]) => drawn(name, 420, 340, ...shapes);

/** The pen from the front left. Its inside is trodden ground with a little straw. */
export const pen = {
  behind: part(
    'behind',
    shape('M76 282L136 112H420V282Z', '#cfa86c'),
    row(14, (i) => line(`M${150 + ((i * 67) % 250)} ${140 + ((i * 37) % 120)}l22 -6`, '#f0d27c', 6)),
    rail(136, 62, 420, 62) + rail(136, 90, 420, 90),
    row(4, (i) => pole(136 + i * 90, 114, 74)),
  ),
  front: part(
    'front',
    rail(76, 212, 420, 212) + rail(76, 250, 420, 250),
    row(4, (i) => pole(76 + i * 104, 286, 96)),
  ),
  shut: part('shut', rail(78, 206, 134, 62) + rail(78, 246, 134, 92), pole(106, 196, 84)),
  open: part(
    'open',
    rail(8, 72, 134, 62) + rail(8, 108, 134, 90) + rail(16, 108, 126, 64),
    pole(10, 130, 76),
  ),
};

/** A big radish. Most of it grows under the ground. */
export const radishPicture = drawn(
  'radish',
  130,
  240,
  ...[
    'M62 100Q30 80 20 30Q48 24 66 98Z',
    'M66 100Q100 80 112 32Q82 26 64 98Z',
    'M60 100Q46 40 66 4Q88 40 70 100Z',
  ].map((leaf, i) => shape(leaf, ['#4fa157', '#5cb564', '#74ca73'][i])),
  line('M65 92V30', '#4fa157', 5),
  shape(
    'M65 92Q118 92 116 138Q110 184 74 206Q68 218 66 236Q62 218 56 206Q20 184 14 138Q12 92 65 92Z',
    '#d9487a',
  ),
  shape('M65 92Q108 92 106 134Q100 176 66 196Q28 176 22 136Q20 92 65 92Z', '#ee6394'),
  shape('M38 180Q64 200 94 180Q82 198 72 206L66 236L58 206Q46 196 38 180Z', '#fff3f6'),
  oval(44, 122, 8, 15, 'rgba(255,255,255,.55)'),
);

/** The earth in front of it. */
export const bed = drawn(
  'bed',
  210,
  110,
  shape('M4 70Q26 12 105 10Q184 12 206 70Q200 104 105 106Q10 104 4 70Z', '#7c5638'),
  shape('M14 62Q36 16 105 14Q174 16 196 62Q160 44 105 44Q50 44 14 62Z', '#946a47'),
  row(7, (i) => circle(34 + i * 24, 72 + (i % 3) * 9, 5, '#68462c')),
);
