/*
 * Draws legs and shoes for each pose as SVG, measured from the build: y runs down from `NECK` past
 * the body's height to the soles. Standing, sitting and kneeling give one right leg, which `pair`
 * mirrors at x = 0. Walking and running share a stride with two unlike legs and so bypass the
 * mirror.
 */
import { shade } from '../colours';
import { at, box, line, mirrored, shape } from '../shapes';
import { type Build, NECK } from './build';

export type Legs = 'stand' | 'walk' | 'run' | 'sit' | 'kneel';

/** A shoe whose sole stands at (x, y), its tip to the right. */
const shoe = (x: number, y: number, colour: string, degrees = 0): string =>
  at(
    x,
    y,
    shape('M-17 0V-12Q-17 -20 -8 -20H4Q20 -18 21 -4V0Z', colour) + box(-17, -5, 38, 5, shade(colour), 2),
    1,
    degrees,
  );

/** A leg and its shoe, for the right side; the left one is its mirror picture. */
const standing = (build: Build, colour: string, shoes: string): string => {
  const x = build.width * 0.235;
  // The leg starts 14 above the body's lower edge, so the two overlap without a gap.
  const top = NECK + build.height - 14;
  const sole = NECK + build.height + build.legs;
  return (
    line(`M${x} ${top}V${sole - 20}`, colour, build.limb + 4) +
    box(x - build.limb / 2 - 2, sole - 24, build.limb + 4, 12, colour) +
    shoe(x + 2, sole, shoes)
  );
};

const sitting = (build: Build, colour: string, shoes: string): string => {
  const x = build.width * 0.27;
  const hip = NECK + build.height - 8;
  const sole = NECK + build.height + build.legs * 0.85;
  return (
    line(`M${x} ${hip + 14}V${sole - 16}`, shade(colour), build.limb + 3) +
    line(`M${x - 4} ${hip}L${x + 3} ${hip + 14}`, colour, build.limb + 12) +
    shoe(x + 2, sole, shoes)
  );
};

const kneeling = (build: Build, colour: string, shoes: string): string => {
  const x = build.width * 0.26;
  const hip = NECK + build.height - 6;
  const ground = NECK + build.height + build.legs * 0.35;
  // The shoe comes first, for the thick leg to cover its upper part.
  return shoe(x + 8, ground, shoes) + line(`M${x} ${hip}V${ground - 16}`, colour, build.limb + 8);
};

/** Legs that stride to the right: the far one in the shade. */
const striding = (build: Build, colour: string, shoes: string, reach: number): string => {
  const hip = NECK + build.height - 12;
  const sole = NECK + build.height + build.legs;
  const thickness = build.limb + 3;
  // A longer stride lifts the far foot higher and tilts it more: 20 gives a lift of 9 and 14.4
  // degrees, 36 gives 16.2 and about 26.
  const lift = reach * 0.45;
  return (
    line(
      `M-14 ${hip}Q${-14 - reach * 0.2} ${sole - 44} ${-14 - reach} ${sole - 20 - lift}`,
      shade(colour),
      thickness,
    ) +
    shoe(-14 - reach, sole - lift, shoes, lift * 1.6) +
    line(`M14 ${hip}Q${14 + reach} ${hip + 24} ${14 + reach} ${sole - 20}`, colour, thickness) +
    shoe(16 + reach, sole, shoes, -8)
  );
};

const pair = (leg: string): string => leg + mirrored(0, leg);

export function legs(pose: Legs, build: Build, colour: string, shoes: string): string {
  if (pose === 'walk') return striding(build, colour, shoes, 20);
  if (pose === 'run') return striding(build, colour, shoes, 36);
  // Only the mirrored poses are left here, so the table is complete; a new pose needs an entry or
  // a branch above.
  const leg = { stand: standing, sit: sitting, kneel: kneeling }[pose];
  return pair(leg(build, colour, shoes));
}
