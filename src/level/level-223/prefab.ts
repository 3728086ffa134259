/*
 * Sets up the quarrel of two kangaroos and the clip that ends it. The clip addresses nodes by
 * their path of names, such as she/pouch/inside/joey, so whoever renames or regroups a node must
 * change the clip as well. Level_223 gets its nodes and components by reference: after a right
 * swipe on the belly it plays the clip, waits REVEAL seconds and then lets him apologise.
 */
import zzz from 'noto:zzz';
import { Dialogue } from '../../component/dialogue';
import { level } from '../../component/level';
import { BaseLevel } from '../../component/level-base';
import { ClipPlayer, clip, Label, label, mask, node, picture, playing, use } from '../../engine';
import { bubble, colours, room, TAIL, type Tail } from '../../look';
import * as art from './kangaroo';
import { Level_223, REVEAL } from './level';
import words from './words';

/**
 * Fur first, then the belly or muzzle, in the order in which art.body and art.head take them. `as
 * const` makes it a tuple of two; a plain array of strings could not be spread into fixed
 * parameters.
 */
const HERS = ['#d99a62', '#f6ddb8'] as const;
const HIS = ['#a98a7c', '#e6d6c6'] as const;
const JOEY = ['#e5ad77', '#fae8cb'] as const;

/**
 * Rocks the child named 'head' from -4 to 5 degrees and back. The last key equals the first, so a
 * repeat doesn't jump. She takes 1.1 seconds and he 1.4, so the two don't nod in step.
 */
const scolds = (seconds: number) =>
  playing(
    clip(
      'scolds',
      seconds,
      { head: { angle: { 0: -4, [seconds / 2]: [5, 'sineInOut'], [seconds]: [-4, 'sineInOut'] } } },
      0,
    ),
  );

/** The joey's places in the pouch. */
const [HIDDEN, OUT] = [-90, 194];

// ---- She, and who is in her pouch ----------------------------------------------------------------------

const joey = node('joey', { y: HIDDEN, scale: 0.62 }, [
  picture('head', art.head(...JOEY, 'sleepy')),
  picture('cap', art.nightcap, { x: 12, y: 74, width: 130 }),
]);
/** Nobody shows below the pouch. */
const inside = node('inside', { y: -70, width: 190, height: 420, anchorY: 0, with: [mask()] }, [joey]);
/**
 * Level_223 reads this x at loading as the closed place to which the tab springs back. The reveal
 * clip starts from the same -74 and pulls it to 74, so the numbers have to agree.
 */
const tab = picture('tab', art.tab, { x: -74, y: 36 });
/**
 * Listed from back to front: the dark opening, the joey, the front that hides it, the zip and the
 * tab. The opening is there from the start but transparent; between 0.35 and 0.45 seconds the clip
 * fades it in as the zip fades out.
 */
const pouch = node('pouch', { y: -70 }, [
  picture('opening', art.opening, { y: 56, opacity: 0 }),
  inside,
  picture('front', art.pouch(HERS[0])),
  picture('zip', art.zip, { y: 54 }),
  tab,
]);
/**
 * Has no picture and just catches the finger. At 250 wide it reaches past the 190 of the pouch, so
 * a swipe may begin beside the zip.
 */
const bellyTouchNode = node('belly', { y: -60, width: 250, height: 210 });
/**
 * Makes the same tracks for z0 and z1, with the index adding to the way: z0 ends at (90, 74) and
 * z1 at (112, 100). Both are transparent at 0 and at 2 seconds, which hides the jump back to the
 * start.
 */
const breath = clip(
  'breath',
  2,
  Object.fromEntries(
    [0, 1].map((index) => [
      `z${index}`,
      {
        x: { 0: 40, 2: 90 + index * 22 },
        y: { 0: 0, 2: 74 + index * 26 },
        scale: { 0: 0.4, 1: 1, 2: 1.1 },
        opacity: { 0: 0, 0.3: 255, 1.5: 255, 2: 0 },
      } as const,
    ]),
  ),
  0,
);
/**
 * The reveal fades this node out by 0.6 seconds, and Level_223 switches it off before the apology.
 */
const babyNode = node('snoring', { y: -10, with: [playing(breath)] }, [
  picture('z0', zzz, { width: 62 }),
  picture('z1', zzz, { width: 40, opacity: 0 }),
]);
/**
 * The head is anchored at 0.1 of its height, near the neck, so the scolding turns it there and not
 * about its middle. The belly area comes after the pictures and lies above them.
 */
const she = node('she', { x: 168, y: -290, with: [scolds(1.1)] }, [
  picture('body', art.body('her-body', ...HERS)),
  pouch,
  picture('head', art.head(...HERS, 'angry'), { y: 160, anchorY: 0.1 }),
  bellyTouchNode,
  babyNode,
]);

// ---- He ------------------------------------------------------------------------------------------------

const he = node('he', { x: -180, y: -290, with: [scolds(1.4)] }, [
  picture('body', art.body('his-body', ...HIS), { scaleX: -1 }),
  picture('head', art.head(...HIS, 'angry'), { y: 160, anchorY: 0.1 }),
]);

// ---- What is behind the zip ----------------------------------------------------------------------------

const reveal = clip('reveal', REVEAL, {
  'she/pouch/tab': { x: { 0: -74, 0.35: [74, 'quadInOut'] } },
  'she/pouch/zip': { opacity: { 0: 255, 0.35: 255, 0.45: 0 } },
  'she/pouch/opening': { opacity: { 0: 0, 0.35: 0, 0.45: 255 } },
  'she/pouch/inside/joey': { y: { 0: HIDDEN, 0.5: HIDDEN, 0.85: [OUT, 'backOut'] } },
  'she/pouch/inside/joey/head': {
    frame: { 0: art.head(...JOEY, 'sleepy'), 1.2: art.head(...JOEY, 'angry') },
  },
  'she/snoring': { opacity: { 0: 255, 0.5: 255, 0.6: 0 } },
  'she/head': {
    frame: {
      0: art.head(...HERS, 'angry'),
      0.75: art.head(...HERS, 'shocked'),
      1.7: art.head(...HERS, 'glad'),
    },
  },
  'he/head': {
    frame: {
      0: art.head(...HIS, 'angry'),
      0.75: art.head(...HIS, 'shocked'),
      1.7: art.head(...HIS, 'sorry'),
    },
  },
});
/**
 * The clip's paths start below this node, hence 'she/...' and 'he/...'. The scolding clips act on
 * the same heads, but they change the angle and this one the frame, so neither overwrites the
 * other.
 */
const gameNode = node('family', { with: [use(ClipPlayer, { clips: [reveal] })] }, [he, she]);

/**
 * The label is made first, because the Dialogue on the bubble needs its Label component. The
 * Dialogue sits on the bubble itself, so switching off its node hides the bubble and the text
 * together.
 */
const speech = (name: string, text: string, x: number, tail: Tail) => {
  const line = label('line', text, { y: TAIL / 2, width: 290, height: 110, size: 40 });
  return picture(
    name,
    bubble(335, 136, tail),
    { x, y: 230, with: [use(Dialogue, { label: line.get(Label), speed: 2 })] },
    [line],
  );
};
/**
 * Level_223 takes these by position: reproach, answer, apology. The last two share x -185, as he
 * speaks both, so the answer has to be switched off before the apology begins.
 */
const bubbles = [
  speech('reproach', words.reproach.zh, 185, 'middle'),
  speech('answer', words.answer.zh, -185, 'middle'),
  speech('apology', words.apology.zh, -185, 'middle'),
];

const bgNode = room({
  wall: '#cfe3dc',
  pattern: 'dots',
  floor: '#c79a72',
  window: 'none',
  horizon: -250,
  rug: colours.plum,
});

/**
 * The bubbles come last and lie over the kangaroos. Level_223 gets components where it calls init
 * or play, and plain nodes for what it moves, hides or listens to.
 */
export default level({
  words,
  scene: [bgNode, gameNode, ...bubbles],
  mark: { x: 0, y: -60 },
  with: [use(BaseLevel, { bgNode })],
  rules: [
    Level_223,
    {
      dialogueNode: bubbles.map((bubble) => bubble.get(Dialogue)),
      gameNode: gameNode.get(ClipPlayer),
      bellyTouchNode,
      tab,
      babyNode,
    },
  ],
});
