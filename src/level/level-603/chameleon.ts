/*
 * Draws the same chameleon in two ways: whole in a single colour, and as seven rainbow stripes to
 * lay over it. Both use the same sheet size and the same paths for body, tail and legs, so each
 * stripe lands exactly on the animal beneath.
 */
import { box, circle, colours, drawn, inside, line, oval, row, shade, shape, tint } from '../../look';

const [WIDTH, HEIGHT] = [420, 300];
const BODY =
  'M70 150Q60 96 108 70L150 34Q176 60 178 84Q250 52 312 104Q352 140 340 190Q300 222 210 212Q150 214 122 192Q78 190 70 150Z';
const TAIL = 'M326 176Q392 170 392 226Q390 272 346 270Q312 266 318 232Q326 210 346 222';
const LEGS = ['M170 200Q160 226 146 240', 'M286 204Q292 228 280 242'];

/** As it sits there: like the leaves round it. */
export const hidden = (colour: string) =>
  drawn(
    'chameleon',
    WIDTH,
    HEIGHT,
    line(TAIL, shade(colour), 22),
    line(LEGS.join(''), shade(colour), 24),
    shape(BODY, colour),
    line('M182 92Q248 66 304 112', shade(colour), 7),
    row(4, (i) => oval(196 + i * 36, 150 + (i % 2) * 16, 12, 9, shade(colour))),
    line('M76 158Q104 172 134 160', shade(colour), 6),
    circle(126, 112, 30, shade(colour)),
    circle(126, 112, 22, tint(colour, 0.35)),
    circle(120, 112, 9, colours.ink),
    circle(117, 109, 3, colours.white),
  );

/**
 * The stripe positions, LEG_OF and the eye all count on these seven places; one colour more or
 * less shifts them against the body.
 */
const PAINTS = ['#f0575c', '#ff9d3d', '#ffd93d', '#5fce6a', '#39b8ee', '#5b7cf0', '#b06be8'];

/** Which stripe takes which leg. */
const LEG_OF: Readonly<Record<number, string>> = { 2: LEGS[0], 5: LEGS[1] };

/** One stripe after the other; the last colour takes the tail. */
export const stripes = PAINTS.map((paint, index) => {
  // Steps of 41 under bands 43 wide overlap by 2, so no gap shows. The first covers 56 to 99 and
  // the last 302 to 345, which takes in the whole body.
  const left = 56 + index * 41;
  const isLast = index === PAINTS.length - 1;
  // Tail and legs are painted before the band, which covers where they join the body. The eye
  // reaches from 96 to 156, across the seam at 138, so stripe 2 has to repeat it or its band would
  // hide half of what stripe 1 drew.
  return drawn(
    `stripe${index}`,
    WIDTH,
    HEIGHT,
    isLast ? line(TAIL, paint, 22) : '',
    index in LEG_OF ? line(LEG_OF[index], shade(paint), 24) : '',
    inside('chameleon-body', shape(BODY, colours.white), box(left, 0, 43, HEIGHT, paint)),
    index === 1 || index === 2
      ? circle(126, 112, 30, shade(paint)) +
          circle(126, 112, 22, colours.white) +
          circle(120, 112, 10, colours.ink) +
          circle(117, 109, 3.5, colours.white)
      : '',
  );
});
