import type { Picture } from '../../engine/picture';
import { colours, shade, tint } from '../colours';
import { circle, drawnRound, inside, line, type Reach, shadow, shape } from '../shapes';
import { type Arms, arms, hands } from './arms';
import { type Build, builds, NECK } from './build';
import { type Detail, details } from './details';
import { type Hair, hairBehind, reachBehind } from './hair';
import { type Legs, legs } from './legs';

/** What a figure wears and does. Everything has a default. */
export interface BodyLooks {
  build?: keyof typeof builds;
  arms?: Arms;
  legs?: Legs;
  /** The colour of the top; `sleeves: 'short'` leaves the forearms bare. */
  shirt?: string;
  sleeves?: 'long' | 'short' | 'none';
  /** What is on the top: a tie, stripes, an apron ... */
  detail?: Detail;
  detailColour?: string;
  trousers?: string;
  /** A skirt takes the place of trousers; in the shirt's colour the two make a dress. */
  skirt?: string;
  shoes?: string;
  cape?: string;
  skin?: string;
  hair?: Hair;
  hairColour?: string;
  /** False for whoever is in the air. */
  shadow?: boolean;
}

/** How far the soles are below the middle of the face. */
export const soles = ({ build = 'adult', legs: pose = 'stand' }: BodyLooks): number => {
  const { height, legs: length } = builds[build];
  const share = { stand: 1, walk: 1, run: 1, sit: 0.85, kneel: 0.35 }[pose];
  return Math.round(NECK + height + length * share);
};

const torso = ({ width, height }: Build): string => {
  const half = width / 2;
  const bottom = NECK + height;
  return (
    `M${-half + 4} ${NECK + 40}Q${-half + 4} ${NECK} ${-half + 36} ${NECK}H${half - 36}Q${half - 4} ${NECK} ${half - 4} ${NECK + 40}` +
    `L${half} ${bottom - 22}Q${half} ${bottom} ${half - 22} ${bottom}H${-half + 22}Q${-half} ${bottom} ${-half} ${bottom - 22}Z`
  );
};

const skirtOf = ({ width, height, legs }: Build, colour: string): string => {
  const waist = NECK + height * 0.58;
  const hem = NECK + height + legs * 0.36;
  const half = width / 2;
  const wide = half + 24;
  return (
    shape(
      `M${-half} ${waist}H${half}L${wide} ${hem - 12}Q${wide + 2} ${hem} ${wide - 12} ${hem + 2}Q0 ${hem + 12} ${-wide + 12} ${hem + 2}Q${-wide - 2} ${hem} ${-wide} ${hem - 12}Z`,
      colour,
    ) +
    line(
      `M${-half * 0.4} ${waist + 26}L${-half * 0.56} ${hem - 8}M${half * 0.4} ${waist + 26}L${half * 0.56} ${hem - 8}`,
      shade(colour),
      5,
    )
  );
};

const capeOf = ({ width, height, legs }: Build, colour: string, ground: number): string => {
  const hem = Math.min(NECK + height + legs * 0.5, ground - 14);
  const half = width / 2;
  return shape(
    `M${-half + 14} ${NECK + 6}H${half - 14}L${half + 40} ${hem}Q0 ${hem + 22} ${-half - 40} ${hem}Z`,
    shade(colour),
  );
};

/** Elbows, and the shoes of who runs, reach so far beyond a torso; a cape further. */
const [BESIDE, CAPE] = [35, 46];

/** How far a body reaches from the middle of its face: pictures are no larger than what they show. */
export function bodyReach(looks: BodyLooks): Reach {
  const build = builds[looks.build ?? 'adult'];
  const [hairSide, hairUp] = looks.hair ? reachBehind(looks.hair) : [0, 0];
  const [left, right] = hands(looks.arms ?? 'hang', build);
  const side = Math.max(build.width / 2 + (looks.cape ? CAPE : BESIDE), hairSide);
  return {
    left: Math.min(-side, left.x - 36),
    right: Math.max(side, right.x + 36),
    top: Math.min(NECK, -hairUp, left.y - 18, right.y - 18),
    bottom: soles(looks) + 12,
  };
}

/** The body of a figure with its arms, legs and the hair behind its face, without the face. */
export function bodyPicture(looks: BodyLooks = {}): Picture {
  const { shirt = colours.blue, trousers = colours.navy, skirt, skin = colours.skin, cape } = looks;
  const { detail = 'plain', detailColour = tint(shirt, 0.65), hair, hairColour = colours.brown } = looks;
  const build = builds[looks.build ?? 'adult'];
  const limbs = { build, skin, shirt, sleeves: looks.sleeves ?? 'long' };
  const { behind, front } = arms(looks.arms ?? 'hang', limbs);
  const outline = torso(build);
  const chinShade = circle(0, 4, 66, shade(shirt));
  const onTop = details[detail](build, detailColour, shirt);
  // A skirt begins high enough to cut off a heart's tip.
  const [under, over] = detail === 'heart' ? ['', onTop] : [onTop, ''];
  const figure = [
    looks.shadow === false ? '' : shadow(0, soles(looks) - 3, build.width * 0.72),
    cape ? capeOf(build, cape, soles(looks)) : '',
    hair ? hairBehind(hair, hairColour) : '',
    behind,
    legs(
      looks.legs ?? 'stand',
      build,
      skirt ? (looks.trousers ?? skin) : trousers,
      looks.shoes ?? colours.ink,
    ),
    shape(outline, shirt),
    inside(`torso-${looks.build ?? 'adult'}`, shape(outline, shirt), chinShade + under),
    skirt ? skirtOf(build, skirt) : '',
    over,
    front,
  ];
  return drawnRound('body', bodyReach(looks), ...figure);
}
