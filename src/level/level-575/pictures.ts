/*
 * Draws the cats of the level from one set of colours each. Both poses, upright and loaf, build
 * their own body and then lay the shared head over it, so a change to the head shows in both.
 * Because only colours vary, one pose drawn with two furs has the same outline, which lets the
 * prefab lay a black copy exactly over a coloured cat.
 */
import type { Picture } from '../../engine';
import { circle, colours, drawn, line, oval, row, shadow, shape, symmetric, tint } from '../../look';

/** The colours of a cat: its fur, its belly and its stripes. */
export interface Fur {
  fur: string;
  /**
   * Also fills the muzzle, and the folded paws of the loaf.
   */
  belly: string;
  /**
   * Also colours the tail, the mouth and, tinted, the whiskers.
   */
  stripes: string;
  /**
   * Only the iris; pupil and highlight are the same for each cat.
   */
  eyes: string;
}

export const black: Fur = { fur: '#35313c', belly: '#4a4552', stripes: '#2a2630', eyes: '#e8f06a' };
export const ginger: Fur = { fur: '#f5a445', belly: '#ffe6bd', stripes: '#d97f28', eyes: '#4d8f4a' };
export const white: Fur = { fur: '#fbf6ec', belly: '#ffffff', stripes: '#eadfcd', eyes: '#4a90d9' };
export const grey: Fur = { fur: '#a3adba', belly: '#dfe5ec', stripes: '#7f8b9b', eyes: '#e0a53a' };
export const brown: Fur = { fur: '#b07f57', belly: '#ecd3b4', stripes: '#85593a', eyes: '#5f9e58' };
export const cream: Fur = { fur: '#f2d8b0', belly: '#fff4e0', stripes: '#8f6a55', eyes: '#58a6d6' };

/**
 * Both poses keep the head at x 100, though their pictures are 220 and 280 wide.
 */
const MIDDLE = 100;
/**
 * Paired parts such as ears, eyes and paws are written once, for the left side, and mirrored about
 * the middle.
 */
const both = symmetric(MIDDLE);

/** A head whose middle is at (100, y). */
const head = ({ fur, belly, stripes, eyes }: Fur, y: number) =>
  both(
    shape(`M44 ${y - 8}L40 ${y - 66}Q44 ${y - 74} 54 ${y - 66}L88 ${y - 44}Z`, fur) +
      shape(`M52 ${y - 24}L50 ${y - 54}L72 ${y - 40}Z`, '#f2a3ab'),
  ) +
  oval(MIDDLE, y, 62, 50, fur) +
  line(`M100 ${y - 46}V${y - 28}M82 ${y - 43}L86 ${y - 28}M118 ${y - 43}L114 ${y - 28}`, stripes, 7) +
  both(
    oval(74, y - 4, 12, 14, colours.white) +
      oval(74, y - 3, 10, 12, eyes) +
      oval(75, y - 3, 4.5, 10, '#1f1b26') +
      circle(78, y - 9, 3, colours.white) +
      line(`M52 ${y + 14}L24 ${y + 8}M52 ${y + 22}L26 ${y + 26}`, tint(stripes, 0.3), 4),
  ) +
  oval(MIDDLE, y + 22, 26, 17, belly) +
  shape(`M92 ${y + 12}H108L100 ${y + 21}Z`, '#f07f8d') +
  line(`M86 ${y + 28}Q94 ${y + 34} 100 ${y + 24}Q106 ${y + 34} 114 ${y + 28}`, stripes, 4.5);

/** A cat that sits upright. */
export const sitting = (colour: Fur): Picture => {
  const { fur, belly, stripes } = colour;
  // The parts are painted in order: the tail goes behind the body, and the head comes last to
  // cover the top of the body, which begins at y 112 while the head reaches down to 126.
  return drawn(
    'sitting-cat',
    220,
    250,
    shadow(104, 240, 86),
    line('M150 224Q206 226 204 180Q202 156 186 152', stripes, 22),
    shape('M56 230Q34 150 70 112H130Q166 150 148 230Q146 240 130 240H74Q58 240 56 230Z', fur),
    oval(MIDDLE, 172, 30, 42, belly),
    row(2, (i) =>
      line(
        `M${58 - i * 2} ${168 + i * 22}H${74 - i * 2}M${142 + i * 2} ${168 + i * 22}H${126 + i * 2}`,
        stripes,
        7,
      ),
    ),
    both(oval(78, 232, 21, 12, fur) + line('M74 228V238M84 228V238', stripes, 3)),
    head(colour, 76),
  );
};

/** A cat that has folded its paws in, like a loaf of bread. */
export const loaf = (colour: Fur): Picture => {
  const { fur, belly, stripes } = colour;
  // The three back stripes start at y 80, 87 and 94, following the back as it slopes down to the
  // right.
  return drawn(
    'loaf-cat',
    280,
    180,
    shadow(146, 170, 126),
    line('M240 156Q280 140 262 112', stripes, 20),
    shape('M40 150Q44 86 130 76Q236 70 258 134Q264 170 236 172H60Q40 172 40 150Z', fur),
    row(3, (i) => line(`M${176 + i * 26} ${80 + i * 7}V${106 + i * 6}`, stripes, 9)),
    oval(94, 160, 40, 12, belly),
    head(colour, 84),
  );
};
