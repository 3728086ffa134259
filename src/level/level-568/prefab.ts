import duck from 'noto:duck';
import fire from 'noto:fire';
import lollipop from 'noto:lollipop';
import pencil from 'noto:pencil';
import pizza from 'noto:pizza';
import rabbit from 'noto:rabbit-face';
import strawberry from 'noto:strawberry';
import tent from 'noto:tent';
import watermelon from 'noto:watermelon';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { button, node, type Picture, picture } from '../../engine';
import {
  box,
  card,
  circle,
  colours,
  drawn,
  fence,
  line,
  meadow,
  oval,
  rightMark,
  row,
  shade,
  shadow,
  slot,
  tree,
} from '../../look';
import { star } from '../../sound';
import { Level_568 } from './level';
import words from './words';

interface Hidden {
  x: number;
  y: number;
  width: number;
  angle?: number;
}

/** A thing that hides; it can be touched a little beside it, too. */
const hide = (name: string, frame: Picture, { angle = 0, width, ...place }: Hidden) =>
  node(name, { ...place, width: Math.max(92, width), height: Math.max(92, width), with: [button()] }, [
    picture('ring', foundRing(Math.max(52, width * 0.6))),
    picture('thing', frame, { width, angle }),
  ]);

const things = {
  pizza: hide('pizza', pizza, { x: 70, y: -58, width: 140, angle: 163 }),
  pencil: hide('pencil', pencil, { x: -193, y: -30, width: 104, angle: 135 }),
  watermelon: hide('watermelon', watermelon, { x: 190, y: -348, width: 150, angle: -22 }),
  lollipop: hide('lollipop', lollipop, { x: 300, y: 112, width: 150, angle: -45 }),
  strawberry: hide('strawberry', strawberry, { x: -262, y: 165, width: 46 }),
};
const icons = { pizza, pencil, watermelon, lollipop, strawberry };

const appleTree = drawn(
  'apple-tree',
  240,
  330,
  shadow(120, 318, 90),
  box(102, 190, 36, 130, shade(colours.wood), 10),
  box(102, 190, 26, 130, colours.wood, 10),
  circle(64, 130, 62, shade(colours.green)),
  circle(176, 134, 62, shade(colours.green)),
  circle(120, 84, 80, colours.green),
  circle(80, 140, 50, colours.green),
  circle(160, 144, 50, colours.green),
  row(6, (i) => {
    const [x, y] = [
      [84, 60],
      [148, 48],
      [166, 112],
      [60, 132],
      [112, 168],
      [190, 156],
    ][i];
    return circle(x, y, 16, colours.red) + line(`M${x} ${y - 14}l4 -10`, shade(colours.wood), 5);
  }),
);
const pond = drawn(
  'pond',
  440,
  190,
  oval(220, 100, 216, 88, '#8cb85a'),
  oval(220, 94, 206, 80, '#5fb6e0'),
  oval(220, 90, 190, 68, colours.water),
  line('M90 70H150M290 116H350', 'rgba(255,255,255,.7)', 7),
);

const frameArray = Object.entries(icons).map(([name, frame], index) =>
  picture(`entry${index}`, slot(122, 122), { x: (index - 2) * 136, y: -530 }, [
    picture('tick', rightMark, { x: 34, y: -32, width: 74, zIndex: 1 }),
    picture(name, frame, { width: 94 }),
  ]),
);

export default level({
  words,
  scene: [
    meadow({ horizon: 60, sky: '#d3f0ff', trees: 'none', flowers: true, sun: 'right' }),
    picture('woods', tree(), { x: 215, y: 130, width: 130 }),
    node('camp', {}, [
      picture('appleTree', appleTree, { x: -270, y: 90, width: 230 }),
      things.lollipop,
      picture('fence', fence(320, '#e9c27e'), { x: -165, y: -40, width: 330 }),
      picture('tent', tent, { x: 235, y: -62, width: 190 }),
      picture('fire', fire, { x: -30, y: -190, width: 80 }),
      picture('pond', pond, { x: 150, y: -350 }),
      picture('duck', duck, { x: 20, y: -320, width: 90 }),
      picture('rabbit', rabbit, { x: 176, y: -282, width: 92 }),
      ...Object.values(things).filter((thing) => thing !== things.lollipop),
    ]),
    picture('list', card(710, 156), { y: -534 }),
    ...frameArray,
  ],
  mark: { x: 0, y: -190 },
  rules: [
    Level_568,
    {
      m1: things.pizza,
      m2: things.pencil,
      m3: things.watermelon,
      m4: things.lollipop,
      m5: things.strawberry,
      dingSound: star,
      frameArray,
    },
  ],
  clicks: { onBtn: Object.values(things) },
});
