/*
 * Draws the pictures for the piggy bank level as vector shapes. The pig is one function of its
 * mood, and both the whole pig and the two broken halves are made from it, so a change to its body
 * shows in all of them. The halves are that same pig cut along one shared crack. The heap of
 * coins, the shards, the hands, the tool board and the table are drawn separately.
 */
import axe from 'noto:axe';
import saw from 'noto:carpentry-saw';
import coinPicture from 'noto:coin';
import hammer from 'noto:hammer';
import wrench from 'noto:wrench';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  mirrored,
  oval,
  placed,
  row,
  scattered,
  shade,
  shadow,
  shape,
  silhouette,
  tint,
} from '../../look';

const [PINK, INK] = ['#ff9fb2', '#4a2c17'];
/**
 * The whole pig and both halves use this canvas. Placed at the same point, the halves therefore
 * fit together without any offset.
 */
export const PIG = { width: 440, height: 360 };

type Mood = 'smug' | 'scared';

/**
 * Each face is laid over a head whose middle is at x 136. The eyes sit 46 to either side of it, at
 * 90 and 182, hence the step of 92.
 */
const faces: Record<Mood, string> = {
  smug:
    row(2, (i) => line(`M${76 + i * 92} 154Q${90 + i * 92} 142 ${104 + i * 92} 154`, INK, 8)) +
    line('M104 240Q136 258 168 236', INK, 7),
  scared:
    row(2, (i) => circle(90 + i * 92, 148, 20, '#ffffff') + circle(92 + i * 92, 154, 8, INK)) +
    line('M66 118L98 108M206 118L174 108', INK, 7) +
    oval(136, 246, 17, 12, INK) +
    shape('M40 100Q24 128 32 138Q42 146 50 136Q56 126 40 100Z', '#5ac8fa'),
};

/**
 * The left ear; `china` mirrors it at x 136, the middle of the head, for the right one.
 */
const ear =
  shape('M62 92Q40 36 54 22Q92 22 122 66Z', shade(PINK)) +
  shape('M72 82Q58 46 64 38Q86 42 106 66Z', '#ffc9d3');

/** The pig of china, without its sticker. */
const china = (mood: Mood): string =>
  line('M392 190Q436 186 424 156Q408 140 402 160Q404 178 430 172', shade(PINK), 11) +
  row(2, (i) => box(128 + i * 172, 276, 58, 66, shade(PINK), 18)) +
  oval(238, 196, 166, 128, PINK) +
  oval(262, 120, 92, 34, tint(PINK, 0.3)) +
  box(232, 74, 92, 15, INK, 7) +
  at(
    330,
    206,
    row(6, (i) => at(0, 0, oval(0, -21, 11, 16, '#ffffff'), 1, i * 60)) + circle(0, 0, 11, colours.yellow),
    0.9,
  ) +
  row(2, (i) => box(88 + i * 244, 284, 62, 62, PINK, 18)) +
  ear +
  mirrored(136, ear) +
  circle(136, 168, 102, tint(PINK, 0.12)) +
  circle(56, 200, 17, '#ff7f98') +
  circle(216, 200, 17, '#ff7f98') +
  oval(136, 200, 46, 33, '#ff8da3') +
  row(2, (i) => oval(120 + i * 32, 200, 8, 12, '#c9506b')) +
  faces[mood] +
  line('M76 96Q100 78 128 78', 'rgba(255,255,255,.75)', 11);

/**
 * The shadow belongs to the table, so a pig in the air is drawn without it, on a canvas of the
 * same size.
 */
export const pig = (mood: Mood, onTable: boolean): Picture =>
  drawn(`pig-${mood}`, PIG.width, PIG.height, onTable ? shadow(232, 344, 170) : '', china(mood));

/** The break runs down behind its head. */
const CRACK = 'L262 40L236 92L276 134L246 186L284 226L250 276L276 360';
/**
 * Both masks run to x 262 at the top and then follow `CRACK`, one closing on the left and one on
 * the right. As they share that line, no gap or overlap arises between the halves.
 */
const front = inside('pig-front', shape(`M0 0H262${CRACK}H0Z`, '#000'), china('smug'));
const rear = inside('pig-rear', shape(`M440 0H262${CRACK}H440Z`, '#000'), china('smug'));
/**
 * The broken edge, showing the thickness of the china. The body reaches from y 68 to 324, so this
 * line stops at 74 and 314, whereas the crack itself crosses the whole canvas.
 */
const inner = line('M247 74L236 92L276 134L246 186L284 226L250 276L262 314', '#ffd9e0', 14);

/** What is left of it. */
export const frontHalf = drawn('front-half', PIG.width, PIG.height, front, inner);
export const rearHalf = drawn('rear-half', PIG.width, PIG.height, rear, inner);

/** The savings, in a heap. */
export const savings = drawn(
  'savings',
  520,
  170,
  shadow(260, 150, 240),
  row(26, (i) => {
    // Nine coins to a layer: 26 coins make layers of 9, 9 and 8.
    const layer = Math.floor(i / 9);
    // Each layer starts 42 further in and sets its coins 9 closer, so the heap narrows upwards.
    // The bottom one runs from 50 to 482, the next from 92 to 452, and the last from 134 to 386.
    // Coin 13 is the fifth of layer 1: 50 + 42 + 4 * 45 = 272.
    const x = 50 + layer * 42 + (i % 9) * (54 - layer * 9);
    return placed(
      coinPicture,
      x,
      128 - layer * 32 - scattered(i) * 14,
      62,
      Math.round(scattered(i, 4) * 50 - 25),
    );
  }),
);

const shards = ['M0 22L30 0L56 18L40 46Z', 'M4 4L46 0L34 40Z', 'M0 10L34 0L60 30L20 40Z'];
/**
 * `kind` is an index into `shards`, so 0 to 2. The outline is drawn twice, the pale one 3 lower,
 * which gives the piece its thickness; the canvas of 50 has room for the tallest, 46 + 3.
 */
export const shard = (kind: number): Picture =>
  drawn(`shard${kind}`, 64, 50, at(0, 3, shape(shards[kind], '#ffd9e0')), shape(shards[kind], PINK));

/** A hand that holds on to something from the left, with its sleeve reaching down. */
export const hand = drawn(
  'hand',
  220,
  1100,
  line('M64 1090Q40 400 104 150', '#4a90d9', 92),
  row(10, (i) =>
    line(`M${[36, 30, 24, 20, 17, 15, 13, 12, 12, 12][i] + 12} ${290 + i * 80}l56 -6`, '#ffffff', 17),
  ),
  line('M96 178Q100 140 112 112', colours.skin, 64),
  circle(120, 98, 46, colours.skin),
  row(4, (i) =>
    line(`M118 ${62 + i * 25}L${168 - Math.abs(i - 1) * 7} ${54 + i * 25}`, shade(colours.skin), 27),
  ),
  row(4, (i) => line(`M118 ${60 + i * 25}L${168 - Math.abs(i - 1) * 7} ${52 + i * 25}`, colours.skin, 23)),
);

/** A board for tools. Only their outlines are there. */
export const toolBoard = drawn(
  'tool-board',
  620,
  210,
  box(0, 8, 620, 202, 'rgba(0,0,0,.12)', 18),
  box(0, 0, 620, 202, '#e2b27b', 18),
  box(12, 12, 596, 178, '#efc897', 12),
  row(60, (i) => circle(34 + (i % 20) * 29, 34 + Math.floor(i / 20) * 66, 4, '#d3a16a')),
  [hammer, saw, wrench, axe]
    .map((tool, i) => placed(silhouette(tool, '#c9955d'), 90 + i * 146, 100, 116))
    .join(''),
  row(4, (i) => circle(90 + i * 146, 26, 8, colours.steel)),
);

/** The top of a table that reaches to all sides. */
export const desk = drawn(
  'desk',
  750,
  760,
  box(0, 0, 750, 760, '#d49a63'),
  box(0, 0, 750, 16, '#e8b985'),
  row(7, (i) => line(`M${375 + (i - 3) * 130} 20L${375 + (i - 3) * 230} 760`, '#c68a53', 6)),
);
