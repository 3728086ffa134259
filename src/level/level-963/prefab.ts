/*
 * Builds a monster with a zipper in its belly, posed by Level_963 through a single fraction from 0
 * to 1. A clip that never runs by itself turns that fraction into the width and length of the
 * opening and the height of the slider. The finger drags a separate invisible node, whose way is
 * as long as the slider's, so the two move together. After each opening the rule changes the skin,
 * which swaps the monster's colour and the friend inside.
 */
import fox from 'noto:fox';
import frog from 'noto:frog';
import owl from 'noto:owl';
import penguin from 'noto:penguin';
import rabbit from 'noto:rabbit-face';
import { level } from '../../component/level';
import { clip, Figure, Label, label, mask, node, type Picture, picture, use } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  disc,
  drawn,
  line,
  mirrored,
  oval,
  paper,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';
import { Level_963 } from './level';
import words from './words';

/** The zipper's stops, and how wide it opens. */
const [TOP, BOTTOM, GAP] = [80, -335, 270];
/**
 * 80 + 335 = 415, the way of the slider, of the finger and of the opening's lower tip alike.
 */
const LENGTH = TOP - BOTTOM;
/** The share of its way at which it springs open. */
const OPEN = 0.71;

/** A shaggy monster whose belly has a zipper. */
const monster = (colour: string): Picture =>
  drawn(
    `monster${colour}`,
    690,
    740,
    shadow(345, 692, 250),
    mirrored(345, shape('M190 130Q110 10 60 20Q40 130 130 230Z', shade(colour))),
    shape('M190 130Q110 10 60 20Q40 130 130 230Z', shade(colour)),
    row(12, (i) => {
      // Twelve tufts, 30 degrees apart, stand around the body's centre at (345, 400); the body
      // drawn afterwards covers their inner halves.
      const angle = (i / 12) * Math.PI * 2;
      return circle(345 + Math.cos(angle) * 262, 400 + Math.sin(angle) * 262, 78, colour);
    }),
    oval(345, 400, 300, 310, colour),
    row(16, (i) => line(`M${110 + ((i * 137) % 470)} ${250 + ((i * 89) % 380)}q8 16 18 0`, shade(colour), 6)),
    [210, 480]
      .map(
        (x) =>
          circle(x, 178, 62, colours.white) +
          circle(x, 188, 30, colours.ink) +
          circle(x + 10, 176, 10, colours.white),
      )
      .join(''),
    line('M345 262V700', shade(colour), 34),
    line('M345 262V688', '#d8dee6', 14),
    row(21, (i) => box(i % 2 ? 331 : 345, 268 + i * 20, 14, 9, '#8b96a3', 3)),
  );

/**
 * The keys must match the names in the rule's spineSkin, which picks the next one by the count of
 * openings. The first, fen, is also how the scene starts; after one opening comes hei.
 */
const friends: Record<string, [colour: string, friend: Picture]> = {
  fen: [colours.pink, rabbit],
  hei: ['#5b5670', owl],
  hong: [colours.red, fox],
  lan: [colours.cool, penguin],
  lv: [colours.fresh, frog],
};
/**
 * The keys of a skin are paths below the zipper node, so 'gap/friend' is the picture inside the
 * mask.
 */
const skins = Object.fromEntries(
  Object.entries(friends).map(([name, [colour, friend]]) => [
    name,
    { monster: monster(colour), 'gap/friend': friend },
  ]),
);

// The opening is as wide and as long as the zipper is pulled; what it shows keeps its size.
const wedge = drawn('wedge', 300, 500, shape('M0 0H300L150 500Z', colours.white));
/**
 * Each tooth sits 25 lower and 7.5 further in, the slope of the wedge's side, 150 over 500. From x
 * = 4 the last of the twenty is at 4 + 19 * 7.5 = 146.5, close to the tip.
 */
const edge = (x: number) =>
  row(20, (i) => at(x + i * 7.5 * Math.sign(150 - x), i * 25, box(-8, 0, 16, 12, '#8b96a3', 4)));
/**
 * Has the size of the wedge, so when the clip stretches both alike the teeth stay on the edge of
 * the opening.
 */
const teeth = drawn('teeth', 300, 500, line('M4 0L150 496L296 0', '#d8dee6', 12), edge(4), edge(296));
const slider = drawn(
  'slider',
  84,
  150,
  box(10, 0, 64, 58, shade(colours.yellow), 20),
  box(10, 0, 64, 50, colours.yellow, 20),
  box(28, 40, 28, 100, shade(colours.yellow), 14),
  box(28, 36, 28, 98, tint(colours.yellow, 0.3), 14),
  circle(42, 112, 8, shade(colours.yellow)),
);

/**
 * Measured from the top of the opening. Sprung open, that is 270 wide and about 295 long, and at a
 * depth of 108 still some 171 wide, just enough for a friend of 165.
 */
const friend = picture('friend', rabbit, { y: -108, width: 165 });
/**
 * The anchor lies 30 below the picture's top, in the middle of the slider's head, so the head sits
 * on the tip of the opening and the tab hangs below.
 */
const pullPicture = picture('slider', slider, { y: TOP, anchorY: 0.8 });
/**
 * Hung by its upper edge, the opening grows downwards only, and its tip stays at the slider's
 * height.
 */
const opening = { y: TOP, width: 0, height: 0, anchorY: 1 };
/**
 * With a time scale of 0 the clip holds still and only the rule's fraction moves it. Dividing GAP
 * by OPEN makes the width 270 at 0.71, where the zipper springs to, while the slider is then at 80
 * - 0.71 * 415, about -215.
 */
const zipper = node(
  'zipper',
  {
    with: [
      use(Figure, {
        skins,
        timeScale: 0,
        clips: [
          clip('open', 1, {
            gap: { width: { 0: 0, 1: GAP / OPEN }, height: { 0: 0, 1: LENGTH } },
            teeth: { width: { 0: 0, 1: GAP / OPEN }, height: { 0: 0, 1: LENGTH } },
            slider: { y: { 0: TOP, 1: BOTTOM } },
          }),
        ],
      }),
    ],
  },
  [
    picture('monster', skins.fen.monster, { y: -35 }),
    node('gap', { ...opening, with: [mask({ kind: 'picture', frame: wedge })] }, [
      picture('lining', drawn('lining', 500, 520, box(0, 0, 500, 520, '#4a2c17')), { y: -250 }),
      friend,
    ]),
    picture('teeth', teeth, opening),
    pullPicture,
  ],
);
/** Reaches up to who peeps out. */
const m1 = node('pull', { y: TOP - 40, width: 160, height: 320, anchorY: 0.32 });
/**
 * Shifted by 40 just like the pull, which keeps the distance between them at 415. The rule stores
 * both places under the nodes' names, so these must differ.
 */
const m2 = node('stop', { y: BOTTOM - 40 });
/**
 * Starts at 0 like the rule's own count, which is written here only after an opening.
 */
const count = label('count', '0', { size: 46, style: { plain: true } });

export default level({
  words,
  scene: [
    paper({ colour: tint(colours.yellow, 0.6), pattern: 'dots' }),
    zipper,
    m1,
    m2,
    picture('badge', disc(96, colours.white), { x: 300, y: -350 }, [count]),
  ],
  rules: [
    Level_963,
    { m1, m2, m3: count.get(Label), spine: zipper.get(Figure), friend, slider: pullPicture },
  ],
});
