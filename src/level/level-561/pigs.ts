/*
 * Draws the pigs, the tail and the barn as vector pictures, which the prefab then sizes and
 * places. A pig is laid out from its middle line, so a larger girth widens body and belly and
 * moves the legs apart, while head and face keep their size. Parts given later lie over earlier
 * ones. The wood and the pigs' rims take their tones from a base colour by `shade` and `tint`.
 */
import type { Picture } from '../../engine';
import {
  backdrop,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shadow,
  shape,
  symmetric,
  tint,
} from '../../look';

const INK = '#4b2a33';

interface Look {
  /**
   * Rim, legs and ears get a darker tone of it, belly and snout a lighter one.
   */
  skin?: string;
  face?: 'calm' | 'proud' | 'tiny';
  /**
   * Markup drawn last, over the face, and not moved with the girth. `dummy` is centred on 120,
   * which is the middle of a pig of girth 1.
   */
  more?: string;
}

/** A pig from the front: 240 wide at its usual weight, wider with every kilo. */
export function pig(
  name: string,
  girth = 1,
  { skin = '#f6a6b6', face = 'calm', more = '' }: Look = {},
): Picture {
  const dark = shade(skin);
  // A girth of 1.75 gives 420 and a middle of 210: the body then reaches 204 to either side, but
  // the head's radius stays about 76.
  const width = Math.round(240 * girth);
  const middle = width / 2;
  // Takes the left half and adds its mirror image: at girth 1, an eye at 82 gets its twin at 158.
  const both = symmetric(middle);
  // The three faces are built and one is picked, so a new one needs an entry here as well as in
  // `Look`.
  const eyes = {
    calm: both(circle(middle - 38, 78, 8, INK) + circle(middle - 41, 75, 2.6, '#ffffff')),
    proud: both(line(`M${middle - 50} 80Q${middle - 38} 66 ${middle - 26} 80`, INK, 6)),
    tiny: both(circle(middle - 38, 80, 12, INK) + circle(middle - 42, 75, 4.5, '#ffffff')),
  }[face];
  // The order is that of painting: ears before the head that covers their roots, the snout before
  // its nostrils. The skin is a little smaller and higher than the dark shape below it, which
  // leaves a rim.
  return drawn(
    name,
    width,
    260,
    shadow(middle, 248, middle * 0.86),
    both(box(middle * 0.42, 196, 40, 50, dark, 14) + box(middle * 0.42, 232, 40, 14, INK, 7)),
    oval(middle, 158, middle - 6, 78, dark) + oval(middle, 154, middle - 8, 76, skin),
    oval(middle, 178, middle * 0.62, 46, tint(skin, 0.35)),
    both(
      shape(`M${middle - 70} 62Q${middle - 92} 8 ${middle - 78} 2Q${middle - 36} 8 ${middle - 26} 36Z`, dark),
    ),
    circle(middle, 82, 76, dark) + circle(middle, 79, 75, skin),
    both(circle(middle - 54, 104, 13, 'rgba(240,90,120,.35)')),
    oval(middle, 100, 32, 24, dark) + oval(middle, 98, 31, 22, tint(skin, 0.25)),
    both(oval(middle - 11, 98, 6, 9, INK)),
    line(`M${middle - 16} 130Q${middle} 142 ${middle + 16} 130`, INK, 5),
    eyes,
    more,
  );
}

/** What the smallest has in its mouth. */
export const dummy =
  circle(120, 132, 17, colours.cool) +
  circle(120, 132, 9, '#ffffff') +
  line('M110 146Q120 160 130 146', colours.cool, 6);

/** A curl that belongs to somebody behind her. */
export const tail = drawn(
  'tail',
  120,
  130,
  oval(60, 91, 54, 38, '#e58ea1') + oval(60, 89, 52, 36, '#ffb9c8'),
  line('M60 62Q32 46 56 34Q80 30 72 46Q56 56 48 34Q46 14 70 12', '#e0708a', 10),
);

const PLANK = '#c9774d';
/** A barn with straw, and light between the boards. */
export const barn = backdrop(
  'barn',
  box(0, 0, 750, 2000, tint(PLANK, 0.3)),
  row(10, (i) => box(i * 76, 700, 72, 240, i % 3 ? tint(PLANK, 0.1) : tint(PLANK, 0.2))),
  row(9, (i) => line(`M${i * 76 + 74} 724V900`, '#ffe6b0', 4)),
  box(0, 690, 750, 30, shade(PLANK)) + box(0, 894, 750, 30, shade(PLANK)),
  shape('M0 920H750V2000H0Z', '#ecc66f'),
  row(90, (i) => {
    // Different second arguments keep a straw's place, slant and length from depending on one
    // another.
    const [x, y] = [scattered(i) * 750, 940 + scattered(i, 2) * 740];
    // Taking off 0.5 lets straws lean both ways: 0.5 gives an upright one, 0.75 one that ends 15
    // to the right.
    const way = (scattered(i, 5) - 0.5) * 60;
    // The small `l` counts from the straw's start, so this is a length and not a place.
    const end = `l${way.toFixed(0)} ${(10 + scattered(i, 7) * 8).toFixed(0)}`;
    return line(`M${x.toFixed(0)} ${y.toFixed(0)}${end}`, i % 2 ? '#f8dc95' : '#d9ab4f', 5);
  }),
);
