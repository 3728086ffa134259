/*
 * Turns the keys found in chat data into pictures, by way of three records that are filled once as
 * the module loads. `ChatMode` hands the emojis to its texts as their atlas, while `DialogItem`
 * looks up heads and photos by key when a bubble is filled. A photo's key is what stands before
 * the first dot of the line, so "dlg_7009.png" leads to `dlg_7009`. Keys are plain strings that
 * the compiler doesn't compare with the data, so renaming one here leaves a line or speaker
 * without its picture.
 */
import balloon from 'noto:balloon';
import birthdayCake from 'noto:birthday-cake';
import bouquet from 'noto:bouquet';
import boy from 'noto:boy';
import clap from 'noto:clapping-hands';
import cloud from 'noto:cloud';
import couch from 'noto:couch-and-lamp';
import detective from 'noto:detective';
import disguised from 'noto:disguised-face';
import eyes from 'noto:eyes';
import scream from 'noto:face-screaming-in-fear';
import joy from 'noto:face-with-tears-of-joy';
import girl from 'noto:girl';
import grin from 'noto:grinning-face';
import sweat from 'noto:grinning-face-with-sweat';
import hug from 'noto:hugging-face';
import sob from 'noto:loudly-crying-face';
import bearded from 'noto:man-beard';
import blondMan from 'noto:man-blond-hair';
import cook from 'noto:man-cook';
import curlyMan from 'noto:man-curly-hair';
import tuxedo from 'noto:man-in-tuxedo';
import boss from 'noto:man-office-worker';
import redMan from 'noto:man-red-hair';
import singer from 'noto:man-singer';
import studentBoy from 'noto:man-student';
import superhero from 'noto:man-superhero';
import money from 'noto:money-mouth-face';
import nerd from 'noto:nerd-face';
import party from 'noto:party-popper';
import potato from 'noto:potato';
import pouting from 'noto:pouting-face';
import princess from 'noto:princess';
import car from 'noto:racing-car';
import heart from 'noto:red-heart';
import rose from 'noto:rose';
import sleeping from 'noto:sleeping-face';
import inLove from 'noto:smiling-face-with-heart-eyes';
import cool from 'noto:smiling-face-with-sunglasses';
import starStruck from 'noto:star-struck';
import thinking from 'noto:thinking-face';
import thumb from 'noto:thumbs-up';
import woman from 'noto:woman';
import artist from 'noto:woman-artist';
import blondWoman from 'noto:woman-blond-hair';
import curlyWoman from 'noto:woman-curly-hair';
import type { Picture } from '../../engine';
import { box, circle, colours, drawn, inside, line, oval, placed, shade, shape, tint } from '../../look';

/** What lines name in their tags. */
export const emojis: Record<string, Picture> = {
  icon1: grin,
  icon2: joy,
  icon3: inLove,
  icon4: thinking,
  icon5: pouting,
  icon6: sob,
  icon7: thumb,
  icon8: heart,
  icon9: rose,
  icon10: sweat,
  icon11: cool,
  icon12: party,
  icon13: sleeping,
  icon14: scream,
  icon15: hug,
  icon16: birthdayCake,
  icon17: clap,
  icon18: eyes,
  icon20: money,
  icon21: starStruck,
  icon22: bouquet,
};

/**
 * The place in this list makes the key: the first pair becomes tx1, the last tx20. Levels name
 * their speakers by these keys, so a new face belongs at the end; put in between, it would give
 * everybody after it another head.
 */
const FACES: readonly (readonly [face: Picture, colour: string])[] = [
  [boss, '#cfd8e6'],
  [woman, '#ffd3dc'],
  [curlyMan, '#c4ecd9'],
  [princess, '#f3d9ff'],
  [blondMan, '#cfe4fb'],
  [nerd, '#ffe3b3'],
  [studentBoy, '#c9ecff'],
  [disguised, '#e3b8b8'],
  [detective, '#d9efcf'],
  [redMan, '#ffe0b8'],
  [girl, '#ffd3dc'],
  [bearded, '#cfe4fb'],
  [superhero, '#ffe08a'],
  [boy, '#c9ecff'],
  [singer, '#d9efcf'],
  [artist, '#ffe3b3'],
  [cook, '#cfe4fb'],
  [curlyWoman, '#ffd9c4'],
  [tuxedo, '#dfe7ee'],
  [blondWoman, '#ffd3ea'],
];

/**
 * The circles in `avatarOf` have their centre at 48, half of this, and their radii written out as
 * well, so a new size means new numbers there too.
 */
const SIZE = 96;
/**
 * The outer circle of 48 in the darker shade shows as a rim of 4 round the inner one of 44. The
 * face is 84 wide and sits at 54, a little below the centre, within the outline of that inner
 * circle. `index` counts from 1 like the keys, and gives each head's outline a name of its own,
 * avatar1 for tx1.
 */
const avatarOf = ([face, colour]: (typeof FACES)[number], index: number): Picture =>
  drawn(
    'avatar',
    SIZE,
    SIZE,
    circle(48, 48, 48, shade(colour)),
    inside(
      `avatar${index}`,
      '<circle cx="48" cy="48" r="44"/>',
      circle(48, 48, 44, colour) + placed(face, 48, 54, 84),
    ),
  );

/** Those who chat: tx1 to tx20. */
export const avatars: Record<string, Picture> = Object.fromEntries(
  FACES.map((face, index) => [`tx${index + 1}`, avatarOf(face, index + 1)]),
);

/**
 * Shapes in a photo count from its top left corner, with y growing downwards: the middle is at
 * 150, 110.
 */
const [WIDE, HIGH] = [300, 220];
/**
 * The white box stays visible as a frame of 10 on each side, because the shapes are kept inside an
 * outline of 280 by 200. Backgrounds can therefore span the full 300 by 220 without covering the
 * frame. Shapes are joined in the order given and later ones lie on top, so the background has to
 * come first.
 */
const photo = (name: string, ...shapes: string[]): Picture =>
  drawn(
    name,
    WIDE,
    HIGH,
    box(0, 0, WIDE, HIGH, colours.white, 20),
    inside(
      'photo',
      `<rect x="10" y="10" width="${WIDE - 20}" height="${HIGH - 20}" rx="12"/>`,
      shapes.join(''),
    ),
  );

/** A potato in a cape. */
const hero = (x: number, y: number, width: number, degrees = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${width / 120})">${
    shape('M-38 -34Q-92 20 -78 76L74 70Q86 16 34 -36Z', colours.red) +
    placed(potato, 0, 8, 120) +
    box(-40, -18, 80, 25, colours.steel, 12) +
    circle(-18, -6, 8, colours.white) +
    circle(18, -6, 8, colours.white) +
    line('M-14 26Q0 38 14 26', colours.steel, 6)
  }</g>`;

/** The photos that are sent. */
export const chatPictures: Record<string, Picture> = {
  dlg_7009: photo(
    'selfie',
    box(0, 0, WIDE, HIGH, '#ffe3b3'),
    oval(150, 214, 170, 34, '#d9a066'),
    hero(150, 106, 130),
  ),
  dlg_7014: photo(
    'flight',
    box(0, 0, WIDE, HIGH, colours.sky),
    placed(cloud, 62, 66, 96),
    placed(cloud, 236, 176, 120),
    hero(156, 108, 96, 62),
  ),
  dlg_9001: photo(
    'find',
    box(0, 0, WIDE, HIGH, '#f6dfc8'),
    box(0, 158, WIDE, 62, colours.floor),
    placed(couch, 192, 98, 180),
    placed(balloon, 54, 120, 104),
  ),
  dlg_10010: photo(
    'car',
    box(0, 0, WIDE, HIGH, tint(colours.green, 0.5)),
    box(0, 150, WIDE, 70, colours.floor),
    // A key to wind it up, in its rear.
    line('M200 146H238', colours.steel, 9),
    line(
      'M241 130a11 11 0 1 0 22 0a11 11 0 1 0 -22 0M241 162a11 11 0 1 0 22 0a11 11 0 1 0 -22 0',
      colours.steel,
      9,
    ),
    placed(car, 138, 118, 170),
  ),
};
