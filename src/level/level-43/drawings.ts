/*
 * Draws the same sheet of twelve animals and plants twice, once all grey and once with colours,
 * and works out which fields differ. The one list of drawings feeds both sheets and the list of
 * fields, so a change there moves everything together. Sheets are laid out from the top down, but
 * the fields are given from the lower left corner upwards, so their row is turned round: index 6
 * is column 2, row 1, and its field starts at x 300, y 150.
 */
import elephant from 'noto:elephant';
import fox from 'noto:fox';
import frog from 'noto:frog';
import koala from 'noto:koala';
import mouse from 'noto:mouse';
import parrot from 'noto:parrot';
import rhinoceros from 'noto:rhinoceros';
import skunk from 'noto:skunk';
import strawberry from 'noto:strawberry';
import sunflower from 'noto:sunflower';
import wolf from 'noto:wolf';
import zebra from 'noto:zebra';
import type { Picture } from '../../engine';
import { box, drawn, greyed, placed, shade, shape, tint } from '../../look';

/** Each drawing has a field of its own. */
export const FIELD = 150;
/**
 * Their product has to match the number of drawings, 4 × 3 = 12.
 */
const [COLUMNS, ROWS] = [4, 3];
/** How wide a drawing is shown. */
const SHOWN = 116;

/**
 * The flag decides both whether a drawing has colours on the coloured sheet and whether its field
 * has to be covered.
 */
interface Drawing {
  thing: Picture;
  isColourful: boolean;
}
const colourful = (thing: Picture): Drawing => ({ thing, isColourful: true });
/** Grey by nature. */
const grey = (thing: Picture): Drawing => ({ thing, isColourful: false });

/** Row by row, from the upper left. */
const drawings: readonly Drawing[] = [
  ...[colourful(frog), colourful(strawberry), grey(elephant), grey(zebra)],
  ...[grey(mouse), grey(koala), colourful(parrot), grey(rhinoceros)],
  ...[colourful(fox), grey(wolf), colourful(sunflower), grey(skunk)],
];

const sheet = (name: string, isColoured: boolean): Picture =>
  drawn(
    name,
    COLUMNS * FIELD,
    ROWS * FIELD,
    box(0, 0, COLUMNS * FIELD, ROWS * FIELD, '#fffefa'),
    ...drawings.map(({ thing, isColourful }, index) => {
      // Index 6 gives column 2 and row 1, so its centre lies at 375, 225.
      const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
      // Drawings that are grey by nature come out alike on both sheets, so no glass is needed over
      // them.
      const shown = isColoured && isColourful ? thing : greyed(thing);
      return placed(shown, (column + 0.5) * FIELD, (row + 0.5) * FIELD, SHOWN);
    }),
  );

export const pencilled = sheet('pencilled', false);
export const coloured = sheet('coloured', true);

/** The lower left corners of the fields where colours are missing, from that of the sheet. */
export const fieldsToColour = drawings.flatMap(({ isColourful }, index) =>
  isColourful ? [{ x: (index % COLUMNS) * FIELD, y: (ROWS - 1 - Math.floor(index / COLUMNS)) * FIELD }] : [],
);

/**
 * The tip, the bands and the label are all derived from the one colour.
 */
export const crayon = (colour: string): Picture =>
  drawn(
    'crayon',
    190,
    46,
    shape('M150 6L184 18Q188 23 184 28L150 40Z', shade(colour)),
    box(4, 4, 148, 38, colour, 9),
    box(30, 4, 96, 38, tint(colour, 0.45)),
    box(38, 4, 6, 38, shade(colour)),
    box(112, 4, 6, 38, shade(colour)),
    box(4, 32, 148, 10, 'rgba(0,0,0,.1)', 5),
  );
