/*
 * Draws a lonely sock, his three faces and a pile of four cards, and hands them to the level. One
 * sock drawing serves for the suitor, for the card that equals him and, mirrored, for the card
 * that fits. The level knows cards and faces by their index alone, so the order of both lists
 * carries meaning. Touches on the pile go to a separate node without a picture, while the button
 * reports through onBtn.
 */
import glove from 'noto:gloves';
import heel from 'noto:high-heeled-shoe';
import heartPicture from 'noto:red-heart';
import { commonWords } from '../../component/common';
import { level } from '../../component/level';
import { label, node, type Picture, picture, Sprite } from '../../engine';
import {
  bathroom,
  box,
  buttonOf,
  card,
  circle,
  colours,
  drawn,
  inside,
  line,
  mirrored,
  pill,
  row,
  says,
  shade,
  shape,
} from '../../look';
import { Level1056 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [220, 290];
const OUTLINE = 'M96 14H196V176Q196 220 168 240L96 282Q52 300 26 270Q6 238 36 214L88 178Q96 172 96 160Z';
const RED = '#e8635c';

/** A striped sock whose toe points to the left. */
const knitted = (name: string): string =>
  inside(
    name,
    shape(OUTLINE, RED),
    shape(OUTLINE, RED) +
      row(3, (i) => box(80, 66 + i * 40, 130, 16, '#fff3dc')) +
      shape('M0 200H74L84 300H0Z', '#ffd25e') +
      shape('M150 190L210 180V260L170 262Z', '#ffd25e'),
  ) + box(88, 8, 116, 34, shade(RED), 12);

/**
 * The pupil sits 2 to the left and 1 below the middle of the white, which gives the look its
 * direction.
 */
const eyes = (x: number, y: number) => circle(x, y, 14, '#fff') + circle(x - 2, y + 1, 7, colours.ink);
const heart = (x: number, y: number) =>
  shape(
    `M${x} ${y + 16}C${x - 32} ${y - 4} ${x - 16} ${y - 26} ${x} ${y - 10}C${x + 16} ${y - 26} ${x + 32} ${y - 4} ${x} ${y + 16}Z`,
    '#ff3d6e',
  );
const suitor = (name: string, ...face: string[]): Picture =>
  drawn(name, WIDTH, HEIGHT, knitted('left-sock'), ...face);
/**
 * The level picks between 0 and 1 at random for a wrong card and shows 2 for the fitting one, so
 * the face in love must stay third.
 */
const looks = [
  suitor('hopeful', eyes(126, 88), eyes(168, 88), line('M132 122Q148 132 164 122', colours.ink, 6)),
  suitor(
    'doubtful',
    eyes(126, 88),
    eyes(168, 88),
    line('M132 126H164M112 64L136 70M182 64L158 70', colours.ink, 6),
  ),
  suitor('in-love', heart(124, 88), heart(170, 88), line('M126 120Q148 146 170 120', colours.ink, 7)),
];

const leftSock = drawn('left-sock', WIDTH, HEIGHT, knitted('left-sock'));
/**
 * Flipped about x = 110, the middle of the 220 wide frame, so the toe points right and the sock
 * stays within its frame.
 */
const rightSock = drawn('right-sock', WIDTH, HEIGHT, mirrored(WIDTH / 2, knitted('left-sock')));
/**
 * The index is the card's number in the level. MATCH is 2, so the right sock must stay third; the
 * left sock at 0 lies on top at the start.
 */
const profiles: [frame: Picture, width: number, name: string, job: string][] = [
  [leftSock, 140, words.card0.zh, words.job0.zh],
  [glove, 180, words.card1.zh, words.job1.zh],
  [rightSock, 140, words.card2.zh, words.job2.zh],
  [heel, 170, words.card3.zh, words.job3.zh],
];
const CARD = { width: 370, height: 390 };
/**
 * Each card lies 13 further right and up than the one before, from (130, 110) to (169, 149). The
 * level takes these positions as the places of the pile, so they must run from the top card down.
 */
const cards = profiles.map(([frame, width, name, job], index) =>
  node(`card${index}`, { x: 130 + index * 13, y: 110 + index * 13, ...CARD }, [
    picture('ground', card(CARD.width, CARD.height, ['#ffffff', '#eefaf2', '#fff6e6', '#fdeef4'][index])),
    picture('photo', frame, { y: 60, width }),
    label('name', name, { y: -85, width: 330, height: 56, size: 42, color: colours.ink }),
    label('job', job, { y: -142, width: 330, height: 46, size: 34, color: colours.brown }),
  ]),
);
/**
 * Takes the strokes for the whole pile. At 430 by 450 it spans x from -70 to 360 and y from -105
 * to 345, which covers all four cards, even the last one with its edges at 354 and 344.
 */
const pile = node('pile', { x: 145, y: 120, width: 430, height: 450 });
const confirm = buttonOf(
  'confirm',
  pill(300, 104),
  { text: commonWords.confirm.zh, size: 48 },
  { x: 150, y: -330 },
);
const heartNode = picture('heart', heartPicture, { width: 130, active: false });
/**
 * Both bubbles have the same spot above the suitor. The plea is there from the start, the doubt
 * waits until a wrong card is handed in.
 */
const bubble = (name: 'plea' | 'doubt', active: boolean) =>
  says(name, words[name].zh, { x: 30, y: 215, active }, { width: 310, height: 92, tail: 'middle', size: 36 });
const doubt = bubble('doubt', false);
/**
 * The bubbles are his children, so their coordinates count from him and they move along with him.
 */
const man = picture('suitor', looks[0], { x: -235, y: -300, width: 210 }, [bubble('plea', true), doubt]);
const hearts = node('hearts', { x: -60, y: -60 });

export default level({
  words,
  scene: [
    bathroom({ tiles: '#f6d9e2', floor: '#fdf3f5', window: false, horizon: -340 }),
    node('cards', {}, cards),
    pile,
    man,
    confirm,
    hearts,
    heartNode,
  ],
  rules: [
    Level1056,
    {
      bagArray: [pile],
      cardArray: cards,
      manSprite: man.get(Sprite),
      manSpriteFrame: looks,
      heartBox: hearts,
      heart: heartNode,
      confirm,
      doubt,
    },
  ],
  clicks: { onBtn: { 0: confirm } },
});
