/*
 * Sets up the scene of level 143: a man singing under his headphones in a library, a librarian,
 * and a player joined to him by a cable. Nodes are built first as constants, because the same
 * objects go into the scene, which fixes what covers what, and into the rules, where Level_143
 * receives them. The second cable and the second speech bubble start inactive.
 */
import awkward from 'noto:flushed-face';
import black from 'noto:musical-notes';
import book from 'noto:open-book';
import relieved from 'noto:relieved-face';
import hush from 'noto:shushing-face';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { button, clip, Figure, label, node, picture, use } from '../../engine';
import { card, colours, granny, man, partOf, room, says, silhouette } from '../../look';
import { Level_143 } from './level';
import { bars, bookcase, desk, headphones, loose, player, plugged, singing } from './pictures';
import words from './words';

const notes = silhouette(black, colours.white);
const HIM = { x: 40, y: -58, scale: 1.25, with: [use(StaysPut)] };
/** The middle of his face above his own middle. */
const FACE = 89;

const him = man(
  'him',
  { face: singing, shirt: colours.yellow, trousers: colours.navy, hair: 'spiky', arms: 'up' },
  HIM,
  [picture('headphones', headphones, { y: FACE + 8 })],
);
const librarian = granny(
  'librarian',
  { face: hush, wears: ['glasses'], shirt: '#7d6bb0' },
  { x: -240, y: -84, with: [use(StaysPut)] },
);

/**
 * The delay shifts the height, not the time: 0 swings between 150 and 180, 2 between 210 and 240.
 * Start and end are equal, so a repeat doesn't jump.
 */
const flies = (delay: number) =>
  ({
    y: { 0: 150 + delay * 30, 1.2: [180 + delay * 30, 'sineInOut'], 2.4: [150 + delay * 30, 'sineInOut'] },
  }) as const;
/**
 * The clip finds its notes by name, so notes0 and notes1 must match the pictures below.
 */
const song = node(
  'song',
  { with: [use(Figure, { clips: [clip('rings', 2.4, { notes0: flies(0), notes1: flies(2) }, 0)] })] },
  [
    picture('notes0', notes, { x: 268, y: 120, width: 90 }),
    picture('notes1', notes, { x: -110, y: 200, width: 70 }),
    says('lala', words.song.zh, { x: 170, y: 262 }, { width: 340, height: 100, tail: 'left', size: 44 }),
  ],
);
/**
 * It lies almost where the song's bubble is, so the two are meant for different moments.
 */
const oh = says(
  'oh',
  words.oh.zh,
  { x: 190, y: 250, active: false },
  { width: 220, height: 100, tail: 'left', size: 44 },
);

const sign = picture(
  'sign',
  card(210, 96, colours.white, 18),
  { x: -246, y: -310, with: [button(), use(StaysPut)] },
  [label('words', words.quiet.zh, { y: 4, width: 186, height: 80, size: 44, color: colours.red })],
);

/**
 * Shared, because both cable pictures are 230 by 400 and start at the same point: swapping them
 * leaves the upper end in place. The plug's tip, at 382 in its picture, comes to -112 + 200 - 382
 * = -294, just below the player's upper edge at -410 + 125 = -285.
 */
const CABLE = { x: 204, y: -112, width: 230 };
/**
 * Measured from the player's middle: 125 - 58 = 67 from its top, inside the dark display that runs
 * from 32 to 108.
 */
const display = picture('bars', bars, { x: -1, y: 58 });
const playing = picture('player', player, { x: 268, y: -410 }, [display]);
const line1 = picture('line1', plugged, CABLE);
const line2 = picture('line2', loose, { ...CABLE, active: false });

export default level({
  words,
  scene: [
    room({ window: 'none', wall: '#f3e2c4', horizon: -220, pattern: 'plain' }),
    picture('bookcase', bookcase, { y: 56 }),
    librarian,
    him,
    picture('desk', desk, { y: -196, anchorY: 1 }),
    picture('book', book, { x: -60, y: -380, width: 170, with: [use(StaysPut)] }),
    sign,
    playing,
    song,
    oh,
    line1,
    line2,
  ],
  severalFingers: true,
  rules: [
    Level_143,
    {
      line1,
      line2,
      player: playing,
      music: [song, display],
      oh,
      faces: [partOf(him), partOf(librarian)],
      inSilence: [awkward, relieved],
    },
  ],
  clicks: { onBtnSound: sign },
  mark: { x: -40, y: -517 },
});
