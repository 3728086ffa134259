/*
 * Sets up a level about a dog longer than the screen, spread over two pages that lie side by side.
 * The head, the body and the decoys belong to the first page, the wagging tail to the second.
 * Level897 places and slides the pages, takes the taps and shows the speech bubbles, which start
 * hidden. It finds everything through parallel arrays, so their order matters.
 */
import bird from 'noto:bird';
import catPicture from 'noto:black-cat';
import dogFace from 'noto:dog-face';
import snakePicture from 'noto:snake';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { box, bush, colours, drawn, line, meadow, row, says, shade, shape, tree } from '../../look';
import { bark } from '../../sound';
import { Level897 } from './level';
import words from './words';

const FUR = '#c98b55';
/** From the neck, over the edge of the screen, to the far end. */
const LENGTH = 1120;
/**
 * The four legs stand in two pairs, at 54 and 118 and at 970 and 1034, the first of each pair
 * shaded as the far one. The trunk comes after them and covers their tops.
 */
const bodyPicture = drawn(
  'body',
  LENGTH,
  250,
  row(4, (i) => {
    const x = [54, 118, LENGTH - 150, LENGTH - 86][i];
    return box(x, 130, 44, 108, i % 2 ? FUR : shade(FUR), 18);
  }),
  box(0, 20, LENGTH, 150, FUR, 74),
  shape(
    `M40 132Q600 176 ${LENGTH - 40} 132Q${LENGTH - 60} 170 ${LENGTH - 100} 170H100Q60 170 40 132Z`,
    shade(FUR),
  ),
  box(36, 8, 34, 160, colours.red, 14),
);
const tailPicture = drawn(
  'tail',
  150,
  190,
  line('M18 168Q96 150 108 92Q114 54 96 24', FUR, 34),
  line('M103 50Q102 36 96 24', '#fff3dc', 34),
);
/**
 * A picture is placed by its middle, so adding half the length, 560, puts the neck end at x -200
 * and the far end at 920, beyond the first page.
 */
const body = picture('body', bodyPicture, { x: -200 + LENGTH / 2, y: -190 });
const head = picture('head', dogFace, { x: -235, y: -60, width: 250 });
const cat = picture('cat', catPicture, { x: 230, y: 120, width: 200 });
const snake = picture('snake', snakePicture, { x: -60, y: -400, width: 190 });
/**
 * The anchor lies about (22, 161) in the 150 by 190 drawing, close to where the tail's line starts
 * at (18, 168), so the tail wags about its root and not about its middle.
 */
const tail = picture('tail', tailPicture, { x: 128, y: -88, anchorX: 0.15, anchorY: 0.15 });
const sparrow = picture('bird', bird, { x: -170, y: 52, width: 120 });

const reply = (name: 'cat' | 'head' | 'snake', x: number, y: number) =>
  says(
    `${name}Says`,
    words[name].zh,
    { x, y, active: false },
    { width: 370, height: 96, tail: 'middle', size: 38 },
  );
const replies = [reply('cat', 170, 275), reply('head', -170, 130), reply('snake', -60, -250)];

/**
 * It ends at the angle it began with, -8, so a repeat shows no jump.
 */
const wagging = clip(
  'wagging',
  0.6,
  { tail: { angle: { 0: -8, 0.3: [14, 'sineInOut'], 0.6: [-8, 'sineInOut'] } } },
  0,
);
/**
 * The pages carry no position or size here, because Level897 sets both from the screen when it
 * loads.
 */
const pages = [
  node('page0', {}, [
    picture('tree', tree(), { x: 250, y: 190, width: 260 }),
    cat,
    body,
    head,
    snake,
    ...replies,
  ]),
  node('page1', { with: [playing(wagging)] }, [
    picture('bush', bush(), { x: -90, y: 60, width: 240 }),
    sparrow,
    tail,
  ]),
];

/**
 * Answers, names and replies are read by the same index and need equal lengths, six each. Only the
 * tail has 99, the number Level897 accepts. The body shares the head's reply through `replies[1]`;
 * the sparrow has null and gets the wrong mark without a remark.
 */
export default level({
  words,
  scene: [meadow({ horizon: 120, sky: '#d4f0e6' }), ...pages],
  rules: [
    Level897,
    {
      bagArray: pages,
      contentArr: pages,
      answers: [cat, head, snake, body, sparrow, tail],
      names: [1, 1, 1, 1, 1, 99],
      replies: [...replies, replies[1], null, null],
      bark,
    },
  ],
});
