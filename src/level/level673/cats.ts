/*
 * Draws the cats as pictures, rolled up or stretched out, from a fur and a size. Both poses share
 * one head, drawn round (0, 0) with a choice of mood and then moved into place. Rolled up, the
 * whole cat scales with its width; stretched out, only the trunk and its stripes grow while head
 * and legs keep their size.
 */
import type { Picture } from '../../engine';
import { at, blend, box, drawn, line, oval, row, shade, shape, symmetric, tint } from '../../look';

const INK = '#3b2a2e';

export interface Fur {
  name: string;
  colour: string;
  /** Of the stripes and the tail's tip. */
  dark: string;
}

/**
 * Mirrors about x = 0, so ears, eyes and whiskers are given for the left side only and must be
 * drawn before the head is moved.
 */
const both = symmetric(0);

const moods = {
  asleep: both(line('M-23 0Q-15 8 -7 0', INK, 4)),
  playful: both(oval(-15, -1, 7, 9, INK) + oval(-17, -4, 2.4, 3, '#ffffff')),
  proud: both(line('M-23 3Q-15 -9 -7 3', INK, 4.5) + oval(-27, 12, 7, 4.5, 'rgba(255,90,90,.35)')),
};

/** A head round (0, 0), 84 units wide. */
const head = ({ colour, dark }: Fur, mood: keyof typeof moods): string =>
  both(shape('M-39 -8L-37 -44L-8 -29Z', colour) + shape('M-33 -18L-32 -35L-18 -27Z', '#f7b3b0')) +
  oval(0, 0, 42, 34, colour) +
  line('M0 -32V-20M-11 -30V-22M11 -30V-22', dark, 5) +
  oval(0, 15, 20, 13, tint(colour, 0.7)) +
  moods[mood] +
  shape('M-6 8H6L0 14Z', '#e8737a') +
  line('M-9 19Q-4 24 0 18Q4 24 9 19', INK, 3) +
  both(line('M-25 11L-48 6M-25 16L-47 18', tint(INK, 0.35), 2.2));

/** Rolled up, with its chin on its tail. */
export const rolledUp = (fur: Fur, width: number): Picture => {
  const height = Math.round(width * 0.62);
  const [x, y] = [width / 2, height / 2];
  // The shapes below are laid out for a width of 190, so a cat 138 wide is drawn at about 0.73.
  const size = width / 190;
  return drawn(
    `${fur.name}-asleep`,
    width,
    height,
    at(
      x,
      y,
      oval(4, 6, 90, 52, fur.colour) +
        row(4, (i) => line(`M${2 + i * 20} ${-42 + i * i * 2.4}q9 12 5 25`, fur.dark, 7)) +
        line('M84 22Q66 50 4 48', shade(fur.colour), 20) +
        line('M12 49L-4 46', fur.dark, 20) +
        at(-48, 12, head(fur, 'asleep')),
      size,
    ),
  );
};

/** Stretched out as long as it is. */
export const stretched = (fur: Fur, length: number, mood: 'playful' | 'proud' = 'playful'): Picture => {
  // The legs and the trunk are placed from these two ends. A length of 716 gives 62 and 654, and
  // room for 15 stripes; below 194 the number of stripes would turn negative.
  const [left, right] = [62, length - 62];
  const behind = blend(fur.colour, shade(fur.colour), 0.7);
  const leg = (x: number, lean: number, colour: string): string =>
    line(`M${x} 84L${x + lean} 122`, colour, 19) +
    line(`M${x + lean - 4} 124H${x + lean + 2}`, tint(fur.colour, 0.6), 15);
  // The far legs come before the trunk, which covers their tops, and the near legs and the head
  // come after it.
  return drawn(
    `${fur.name}-${mood}`,
    length,
    134,
    line(`M${right + 6} 70Q${length - 14} 66 ${length - 22} 18`, fur.colour, 17),
    line(`M${length - 19} 34L${length - 22} 18`, fur.dark, 17),
    leg(left + 44, -10, behind),
    leg(right - 30, 12, behind),
    box(left - 18, 48, right - left + 40, 54, fur.colour, 27),
    row(Math.floor((right - left - 70) / 34), (i) =>
      line(`M${left + 62 + i * 34} 52q6 10 2 20`, fur.dark, 8),
    ),
    box(left + 20, 90, right - left - 36, 9, tint(fur.colour, 0.45), 4),
    leg(left + 12, -14, fur.colour),
    leg(right, 14, fur.colour),
    at(52, 52, head(fur, mood)),
  );
};
