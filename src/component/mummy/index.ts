/*
 * Draws a mummy as one picture and builds the queen who is under the bandages as a node. The mummy
 * is put together from back to front: shadow, loose end, legs, torso, arms, head and face, with
 * `wound` giving the body parts their bandage lines. The queen is an ordinary `woman` figure with
 * default looks and a headband added on top.
 */
import { NodeData, type NodeOptions, type Picture, picture } from '../../engine';
import {
  at,
  circle,
  drawn,
  inside,
  type Looks,
  line,
  oval,
  row,
  shadow,
  shape,
  symmetric,
  woman,
} from '../../look';

const LINEN = '#f6efdf';
const FOLD = '#d8c9ac';
const DARK = '#4b3a4d';

/**
 * 120 is the middle of the 240 wide picture. Only the whites of the eyes go through this; the
 * pupils are placed singly, because both must shift to the same side.
 */
const both = symmetric(120);

/** A part of the body, wound in linen. Its lines rise and fall in turns. */
const wound = (name: string, outline: string, top: number, bottom: number): string => {
  // Only whole turns count: the torso, from 150 to 300, gets 7, the first at y 164 and the last at
  // 290.
  const turns = Math.floor((bottom - top) / 21);
  return (
    outline +
    inside(
      `mummy-${name}`,
      outline,
      row(turns, (i) => {
        const y = top + 14 + i * 21;
        return line(`M10 ${y - (i % 2 ? 12 : -8)}Q120 ${y + 10} 230 ${y + (i % 2 ? 12 : -10)}`, FOLD, 5);
      }),
    )
  );
};

/** She looks aside, a little embarrassed. */
const eyes =
  both(circle(95, 88, 17, '#ffffff')) + circle(101, 90, 8, '#2d2430') + circle(151, 90, 8, '#2d2430');

/** Three thousand years old, and made of what is missing in every public toilet. */
export const mummy = (): Picture =>
  drawn(
    'mummy',
    240,
    380,
    shadow(120, 366, 84),
    // The loose end.
    line('M168 262Q206 282 198 318Q194 346 222 352', FOLD, 21) +
      line('M168 260Q204 280 196 316Q192 342 222 349', LINEN, 16),
    wound('leg0', shape('M76 262H118V350Q118 362 104 362H82Q70 362 72 348Z', LINEN), 256, 366),
    wound('leg1', shape('M122 262H164L168 348Q170 362 158 362H136Q122 362 122 350Z', LINEN), 266, 366),
    wound('torso', shape('M78 152H162Q176 206 170 286Q120 304 70 286Q64 206 78 152Z', LINEN), 150, 300),
    // The arms, folded over the belly.
    ...[0, 1].map((side) => {
      const arm =
        line('M74 182Q42 214 66 244L112 250', FOLD, 36) +
        line('M74 180Q44 212 66 241L112 247', LINEN, 30) +
        row(4, (i) => line(`M${76 + i * 13} ${230 + i * 2}l-4 28`, FOLD, 4));
      // The second arm is the first one mirrored and set 10 lower, so the two don't lie level
      // where they meet.
      return side ? at(240, 10, arm, '-1 1') : arm;
    }),
    wound('head', oval(120, 88, 76, 78, LINEN), 4, 170),
    shape('M52 74Q120 56 188 74Q194 92 188 106Q120 120 52 106Q46 92 52 74Z', DARK),
    eyes,
  );

/**
 * The five stones follow the band's curve: their heights come out as 42, 37, 36, 37 and 42.
 */
const headband = drawn(
  'headband',
  150,
  70,
  line('M10 52Q75 22 140 52', '#d99a2b', 17),
  line('M10 49Q75 19 140 49', '#ffd25e', 13),
  row(5, (i) =>
    circle(31 + i * 22, 41 - Math.round(5 - Math.abs(i - 2) ** 2 * 1.4), 4.5, i % 2 ? '#e8635c' : '#3aa6a0'),
  ),
  // The snake that guards her.
  line('M75 34Q64 18 76 12Q86 8 84 20', '#3aa6a0', 9) + circle(79, 11, 2.4, '#2d2430'),
);

/** Who is under the bandages: Queen Nofru. */
export function nofru(name: string, looks: Looks = {}, options: NodeOptions<[]> = {}): NodeData {
  const usual: Looks = {
    shirt: '#fdf6e6',
    skirt: '#fdf6e6',
    detail: 'belt',
    detailColour: '#ffd25e',
    hair: 'bob',
    hairColour: '#2f2a2c',
    sleeves: 'none',
    shoes: '#ffd25e',
  };
  const queen = woman(name, { ...usual, ...looks }, options);
  // Measured from the figure's own height, so the band stays 36 below the top edge if `options`
  // change the size.
  const band = picture('headband', headband, { y: queen.values.height! / 2 - 36, width: 140 });
  return new NodeData(queen.name, queen.values, queen.components, [...queen.children, band]);
}
