import { type NodeData, type NodeOptions, node, type Picture, picture, use } from '../../engine';
import { at, drawn, line, shade, shape, tint } from '../../look';
import { type brush, Daub } from '../daub';

const SHEET = { width: 500, height: 600 };

/** The nails: where each one is, how large, and how far its finger leans. */
const NAILS = [
  [139, 158, 1, -7],
  [214, 108, 1.05, -2],
  [293, 138, 1, 5],
  [371, 222, 0.86, 14],
  [66, 330, 0.98, -20],
] as const;

/** Half the width of a nail. */
const WIDE = 25;
const SHAPES = [
  'M-24 30Q0 42 24 30V-16Q22 -38 0 -38T-24 -16Z',
  'M-24 30Q0 42 24 30V-12Q16 -46 0 -54Q-16 -46 -24 -12Z',
  'M-24 30Q0 42 24 30L21 -46Q0 -52 -21 -46Z',
] as const;

const nailsOf = (draw: (index: number) => string): string =>
  NAILS.map(([x, y, scale, lean], index) => at(x, y, draw(index), scale, lean)).join('');

const onSheet = (name: string, shapes: string): Picture => drawn(name, SHEET.width, SHEET.height, shapes);

/** All nails in one colour; white ones can be tinted. */
export const nails = (name: string, colour: string, options: NodeOptions<[]> = {}, kind = 0): NodeData =>
  picture(
    name,
    onSheet(
      name,
      nailsOf(() => shape(SHAPES[kind], colour) + line('M-13 -14V10', 'rgba(255,255,255,.6)', 6)),
    ),
    options,
  );

/** The same, chipped: last month's polish. */
export const chipped = (colour: string): string =>
  nailsOf((index) =>
    shape(
      index % 2
        ? 'M-24 30Q0 42 24 30V-2L10 -10L2 2L-10 -12L-24 -4Z'
        : 'M-24 22L-8 30L4 22L24 28V-16Q22 -38 0 -38L-8 -22L-24 -16Z',
      colour,
    ),
  );

/** A layer on the nails that a tool wipes away or lays free. */
export function nailLayer(
  name: string,
  shapes: string,
  paint: typeof brush,
  isShown: boolean,
): NodeData<Daub> {
  const inner = paint(name, onSheet(name, shapes)).children[0];
  return node(name, { active: isShown, with: [use(Daub, { displayNode: inner })] }, [inner]);
}

export const plainNails = (colour: string): string =>
  nailsOf(() => shape(SHAPES[0], colour) + line('M-16 26Q0 33 16 26', '#ffffff', 5));

const fingers = (colour: string, more: number): string =>
  line('M164 400L140 172', colour, 72 + more) +
  line('M222 400L214 124', colour, 74 + more) +
  line('M284 400L292 154', colour, 72 + more) +
  line('M336 420L369 234', colour, 62 + more) +
  line('M170 500Q96 440 68 344', colour, 70 + more) +
  shape('M128 380Q250 350 368 390Q384 520 334 610H176Q120 520 128 380Z', colour);

/** A hand that lies there and waits. */
export const hand = (skin: string, sleeve: string): NodeData =>
  picture(
    'palm',
    onSheet(
      'palm',
      fingers(shade(skin), 8) +
        fingers(skin, 0) +
        line('M128 268Q146 274 166 266M196 244Q216 250 238 244M270 262Q290 270 310 264', shade(skin), 5) +
        line('M190 404Q194 392 200 386M250 398Q252 386 256 380M308 404Q310 394 314 388', shade(skin), 5) +
        shape('M140 556Q250 530 366 556L384 600H122Z', sleeve) +
        line('M140 560Q250 534 366 560', tint(sleeve, 0.4), 12),
    ),
  );

/** Where each ornament sits. */
export const nailSpots = NAILS.map(([x, y, , lean]) => ({
  x: x - SHEET.width / 2,
  y: SHEET.height / 2 - y,
  angle: -lean,
}));

/** A single white nail: round, pointed, or straight. */
export const nailForms: readonly Picture[] = SHAPES.map((form, index) =>
  drawn(
    `nail${index}`,
    WIDE * 2,
    100,
    at(WIDE, 56, shape(form, '#ffffff') + line('M-13 -14V10', 'rgba(0,0,0,.06)', 6)),
  ),
);

/** One node for each nail, to be tinted. */
export const singleNails = (form: number): NodeData[] =>
  nailSpots.map((spot, index) =>
    picture(`nail${index}`, nailForms[form], { ...spot, scale: NAILS[index][2], anchorY: 0.44 }),
  );

/** Paper forms under the tips, which keep powder where it belongs. */
export const forms = (colour: string): NodeData =>
  picture(
    'forms',
    onSheet(
      'forms',
      nailsOf(
        () =>
          shape('M-34 6L-30 -52Q0 -74 30 -52L34 6Z', shade(colour)) +
          shape('M-30 2L-26 -50Q0 -68 26 -50L30 2Z', colour) +
          line('M-14 -46H14M-9 -54H9', '#ffffff', 4),
      ),
    ),
  );
