/*
 * Builds the scene of a museum hall with two toilet doors and hands its nodes to Level_452. The
 * badge is a child of the wearer, and the rules test exactly that before the card may be taken off
 * or waved, so it must stay a direct child. Later entries of the scene lie in front of earlier
 * ones, which lets the closed door cover its doorway and the wearer pass in front of both. After
 * the win a clip unrolls the paper strip from under the door.
 */
import gentsSign from 'noto:mens-room';
import smiling from 'noto:smiling-face';
import ladiesSign from 'noto:womens-room';
import { level } from '../../component/level';
import { mummy, nofru } from '../../component/mummy';
import { clip, label, node, picture } from '../../engine';
import {
  at,
  box,
  card,
  circle,
  colours,
  door,
  drawn,
  flattened,
  hall,
  line,
  shadow,
  shape,
} from '../../look';
import { doorOpen, flush } from '../../sound';
import { Level_452 } from './level';
import words from './words';

/**
 * Shared by both doors and the doorway so that they line up. The lower edge is 38 - 360 / 2 =
 * -142, which is also the hall's horizon: move one and the other must follow.
 */
const DOOR = { y: 38, height: 360 };
/**
 * The doors stand at -205 and 205. A wearer let go right at the gents' is 410 from the ladies'
 * door, far beyond the 200 that count as near.
 */
const LADIES = 205;
/**
 * Stands at the same place as the closed door and before it in the scene, so it comes into view
 * once the rules hide that door.
 */
const doorway = (colour: string, x: number) =>
  picture('doorway', door(colour, true, '#5d5568'), { ...DOOR, x });
/**
 * The rules measure the distance to this door. From where the wearer starts it is about 403 units
 * away (65 across, 398 up), so a short nudge does not go in.
 */
const ladies = picture('ladies', door('#e88a8f'), { ...DOOR, x: LADIES });

// ---- The card -------------------------------------------------------------------------------------------

const photo = flattened(
  'photo',
  108,
  132,
  picture('wall', drawn('wall', 108, 132, box(0, 0, 108, 132, '#bfe3ea', 10))),
  nofru('queen', { face: smiling }, { y: -54, scale: 0.62 }),
);
/**
 * Kept apart from the badge: when the card is taken off to be read, the ribbon stays round the
 * neck.
 */
const ribbon = drawn('ribbon', 200, 150, line('M8 8L100 140L192 8', colours.blue, 17));
/**
 * Laid out at full size, since reading brings the scale to 1; worn, it is 330 * 0.33 = 109 wide.
 * The photo covers x -152 to -44 and the labels -35 to 151, so they don't touch. The rules
 * remember this scale and angle and return to them after a wave.
 */
const badge = picture('card', card(330, 196, '#fffaf0', 26), { y: -4, scale: 0.33, angle: -7 }, [
  picture('stripe', drawn('stripe', 298, 26, box(0, 0, 298, 26, '#4a90d9', 13)), { y: 74 }),
  picture('photo', photo, { x: -98, y: -16 }),
  label('name', words.name.zh, { x: 58, y: 18, width: 186, height: 46, size: 34 }),
  label('age', words.age.zh, { x: 58, y: -32, width: 186, height: 42, size: 32, color: '#8a6a4d' }),
]);
const wearer = picture('mummy', mummy(), { x: 140, y: -360, width: 236 }, [
  picture('ribbon', ribbon, { y: 44, width: 92 }),
  badge,
]);

// ---- Afterwards -----------------------------------------------------------------------------------------

const strip = drawn(
  'strip',
  120,
  190,
  line('M60 14V70Q62 120 34 140T60 176', '#d8c9ac', 24),
  line('M60 12V70Q62 118 34 138T60 174', '#f6efdf', 19),
);
/**
 * Anchored at its top edge and scaled to nothing, the strip stays unseen until the clip lets it
 * grow downwards from the door's foot.
 */
const trail = node('trail', { x: LADIES - 30, y: -138 }, [
  picture('strip', strip, { anchorY: 1, scaleY: 0 }),
]);
/**
 * The strip shoots a little past its length, to 1.08, and settles at 1. The key is a path of node
 * names, so it must change along with them.
 */
const gone = clip('gone', 0.9, { 'trail/strip': { scaleY: { 0: 0, 0.5: [1.08, 'quadOut'], 0.7: 1 } } });

const GOLD = '#f0b73f';
/**
 * Drawn three times, one inside the other. The inner ones are moved to the origin by their middle,
 * shrunk and moved back; without that they would shrink towards the top left corner. At 0.9 the
 * edge at x 138 comes to 75 + 63 * 0.9 = 131.7.
 */
const coffin =
  'M75 6Q112 6 118 52Q120 78 136 96Q148 116 138 190L120 330H30L12 190Q2 116 14 96Q30 78 32 52Q38 6 75 6Z';
/** She has stood in it until now. */
const sarcophagus = drawn(
  'sarcophagus',
  150,
  340,
  shadow(75, 330, 66),
  shape(coffin, GOLD),
  at(75, 170, at(-75, -170, shape(coffin, '#4f6f9f')), 0.9),
  at(75, 172, at(-75, -170, shape(coffin, '#3d3049')), 0.78),
  line('M16 120L24 122M13 160L22 160M17 200L26 199M23 240L32 239M28 280L37 279', '#d8574d', 7),
  line('M134 120L126 122M137 160L128 160M133 200L124 199M127 240L118 239M122 280L113 279', '#3aa6a0', 7),
  line('M40 262Q75 274 110 262', '#5a4a66', 6),
);

/** People in a hurry, as they were painted in her days. */
const walker = (x: number, colour: string): string =>
  at(
    x,
    0,
    circle(0, 14, 9, colour) +
      line('M0 26V50M0 32L17 40L24 28M0 32L-14 44L-4 52', colour, 7) +
      line('M0 50L15 74H23M0 50L-13 74H-5', colour, 7),
  );
/**
 * The middle of the frieze is 331, so the signs at -205 and 205 fall on 126 and 536. Being 84 wide
 * they need 84 to 168 and 494 to 578, and no walker reaches into that.
 */
const frieze = drawn(
  'frieze',
  662,
  96,
  box(0, 0, 662, 7, '#c9803f') + box(0, 88, 662, 7, '#c9803f'),
  // There is room for the signs.
  ...[28, 212, 272, 332, 392, 452, 636].map((x, i) => walker(x, ['#c9803f', '#4f8f9a', '#b5533c'][i % 3])),
);

const museum = hall({ horizon: -142, wall: '#f0d9a8', floor: '#c98f63', light: false });

export default level({
  words,
  scene: [
    museum,
    picture('frieze', frieze, { y: 272, opacity: 110 }),
    picture('gents', door('#5c8fc4'), { ...DOOR, x: -LADIES }),
    doorway('#e88a8f', LADIES),
    ladies,
    ...[-LADIES, LADIES].map((x, index) =>
      picture('sign', index ? ladiesSign : gentsSign, { x, y: 272, width: 84 }),
    ),
    picture('sarcophagus', sarcophagus, { y: 4 }),
    trail,
    wearer,
  ],
  mark: { x: 130, y: -440 },
  rules: [
    Level_452,
    { touchNode: wearer, cardNode: badge, doorCloseNode: ladies, openSound: doorOpen, flushSound: flush },
  ],
  clicks: { onTouchRoom: museum },
  atTheWin: gone,
});
