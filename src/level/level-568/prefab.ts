/*
 * Draws a camp in which five everyday things hide among shapes they resemble, and a list below it
 * that shows what to look for. Each thing is a button node whose first child is a ring, and each
 * list entry has a tick first and an icon second. The rules rely on that order and on equal names:
 * they hide the first children at the start, then send a tapped thing to the entry whose icon is
 * named like it.
 */
import bear from 'noto:bear';
import cat from 'noto:cat-face';
import fire from 'noto:fire';
import lollipop from 'noto:lollipop';
import pencil from 'noto:pencil';
import pizza from 'noto:pizza';
import rabbit from 'noto:rabbit-face';
import strawberry from 'noto:strawberry';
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
  line,
  meadow,
  oval,
  rightMark,
  row,
  scattered,
  shade,
  shadow,
  shape,
  slot,
  tint,
} from '../../look';
import { star } from '../../sound';
import { Level_568 } from './level';
import words from './words';

/**
 * Place and size of a hidden thing. The place is measured in the camp node, which sits at the
 * origin, so it can be compared directly with the place of a list entry.
 */
interface Hidden {
  x: number;
  y: number;
  /**
   * Width of the picture. Touch area and ring grow with it but have lower bounds: the strawberry
   * with 44 still gets a node of 92 by 92 and a ring of 52, the pizza with 124 a ring of 74.4.
   */
  width: number;
  /**
   * Turns the picture alone and not the node around it, so the touch area stays upright. Left out,
   * it counts as 0.
   */
  angle?: number;
}

/** A thing that hides; it can be touched a little beside it, too. */
const hide = (name: string, frame: Picture, { angle = 0, width, ...place }: Hidden) =>
  node(name, { ...place, width: Math.max(92, width), height: Math.max(92, width), with: [button()] }, [
    picture('ring', foundRing(Math.max(52, width * 0.6))),
    picture('thing', frame, { width, angle }),
  ]);

/**
 * Each thing lies by its likes: the pizza near the tents, the pencil on the fence, the watermelon
 * among the boats, the lollipop between the blossoms, the strawberry in the apple tree. Move one
 * together with its surroundings, or it stands out.
 */
const things = {
  pizza: hide('pizza', pizza, { x: 92, y: -62, width: 124, angle: 163 }),
  pencil: hide('pencil', pencil, { x: -165, y: -34, width: 92, angle: 135 }),
  watermelon: hide('watermelon', watermelon, { x: 250, y: -318, width: 138, angle: 20 }),
  lollipop: hide('lollipop', lollipop, { x: 118, y: 128, width: 118, angle: -45 }),
  strawberry: hide('strawberry', strawberry, { x: -262, y: 196, width: 44 }),
};
/**
 * The keys must equal the names given to hide, because the rules match them. A thing without a
 * match would fly to the first entry.
 */
const icons = { pizza, pencil, watermelon, lollipop, strawberry };

// ---- Their likes ---------------------------------------------------------------------------------------------

const appleTree = drawn(
  'apple-tree',
  260,
  360,
  shadow(130, 348, 96),
  box(110, 200, 40, 148, shade(colours.wood), 10),
  box(110, 200, 28, 148, colours.wood, 10),
  circle(68, 144, 66, shade(colours.green)),
  circle(192, 148, 66, shade(colours.green)),
  circle(130, 90, 86, colours.green),
  circle(88, 152, 56, colours.green),
  circle(174, 156, 56, colours.green),
  [
    [84, 52],
    [172, 48],
    [184, 108],
    [52, 126],
    [98, 186],
    [210, 168],
    [148, 164],
    [80, 112],
    [130, 24],
  ]
    .map(([x, y]) => circle(x, y, 18, colours.red) + line(`M${x} ${y - 14}l4 -11`, shade(colours.wood), 5))
    .join(''),
);

/** Posts with points, in all colours. */
const POSTS = [
  '#f0a830',
  '#e8635c',
  '#f2c230',
  '#5ab0e0',
  '#f0a830',
  '#7cc36a',
  '#e8635c',
  '#f2c230',
  '#5ab0e0',
];
/**
 * Two rails come first, at heights 66 and 108, and the posts are drawn over them. Nine posts at
 * steps of 37 end at 8 + 8 * 37 + 26 = 330, just inside the width of 340, so a tenth needs a wider
 * drawing.
 */
const postFence = drawn(
  'post-fence',
  340,
  150,
  row(2, (i) => box(0, 66 + i * 42, 340, 13, '#c98f4f', 5)),
  POSTS.map((colour, i) => {
    const x = 8 + i * 37;
    // Body, shaded right edge and pale point of one post. The point starts at 45, one unit below
    // the top of the body at 44, so no gap shows between them.
    return (
      shape(`M${x} 146V44H${x + 26}V146Z`, colour) +
      box(x + 17, 44, 9, 102, shade(colour)) +
      shape(`M${x} 45L${x + 13} 16L${x + 26} 45Z`, tint(colour, 0.25))
    );
  }).join(''),
);

/** Round trees in blossom on thin trunks. */
const blossom = (colour: string) =>
  drawn(
    'blossom',
    110,
    190,
    box(49, 90, 12, 96, '#c9a27a', 5),
    circle(55, 56, 50, shade(colour)),
    circle(53, 53, 48, colour),
    oval(36, 34, 14, 9, tint(colour, 0.5)),
    row(7, (i) => circle(24 + scattered(i, 4) * 58, 26 + scattered(i, 8) * 56, 6, tint(colour, 0.35))),
  );

/** Tents with spots. */
const spottedTent = (colour: string, spots: string) =>
  drawn(
    'spotted-tent',
    130,
    136,
    shadow(65, 128, 62),
    shape('M65 6L126 124H4Z', shade(colour)),
    shape('M62 6L114 124H4Z', colour),
    circle(52, 66, 9, spots) + circle(74, 88, 10, spots) + circle(34, 104, 9, spots),
    shape('M66 70L84 124H48Z', '#6b4a3a'),
    line('M4 124H126', '#c98a45', 12),
  );

/** Boats with a green keel. */
const boat = (colour: string) =>
  drawn(
    'boat',
    150,
    84,
    shape('M4 8H146Q136 78 96 78H54Q14 78 4 8Z', shade(colour)),
    shape('M4 8H146Q142 60 96 66H54Q8 60 4 8Z', colour),
    line('M12 24H138', colours.white, 7),
    box(0, 2, 150, 12, shade(colours.wood), 6),
  );
/**
 * Bank, rim and water are three ovals, each smaller than the one before, so their order matters: a
 * larger one drawn later would cover the rest.
 */
const pond = drawn(
  'pond',
  600,
  230,
  oval(300, 120, 296, 106, '#8cb85a'),
  oval(300, 114, 284, 98, '#5fb6e0'),
  oval(300, 110, 266, 86, colours.water),
  line('M90 80H150M400 170H460', 'rgba(255,255,255,.7)', 7),
);

/** Round the cat, who swims once somebody has taken its boat. */
const ripples = drawn(
  'ripples',
  120,
  40,
  shape('M14 12Q60 30 106 12V26Q60 42 14 26Z', colours.water),
  line('M14 12Q60 30 106 12M30 28Q60 38 90 28', colours.white, 5),
);

/**
 * Five entries at steps of 136 are centred on x 0, from -272 to 272. The tick has to remain the
 * first child, which the rules switch on and off, so zIndex is what lifts it above the icon. The
 * number of entries is also the number of finds needed to win.
 */
const frameArray = Object.entries(icons).map(([name, frame], index) =>
  picture(`entry${index}`, slot(122, 122), { x: (index - 2) * 136, y: -530 }, [
    picture('tick', rightMark, { x: 34, y: -32, width: 74, zIndex: 1 }),
    picture(name, frame, { width: 94 }),
  ]),
);

/**
 * Order in the camp decides what covers what. The lollipop comes straight after the blossoms and
 * before the tree and tents, while the other four follow the scenery, the watermelon thus lying
 * over the ripples. The filter keeps the lollipop from being added a second time. The list stands
 * before the camp, so a found thing flies in over it.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 60, sky: '#d3f0ff', trees: 'none', flowers: true, sun: 'none' }),
    picture('list', card(710, 156), { y: -534 }),
    ...frameArray,
    node('camp', {}, [
      ...[
        [-40, '#f49ac1'],
        [40, '#c9a4ee'],
        [200, '#f7b3d0'],
        [280, '#a8d8f0'],
      ].map(([x, colour], index) =>
        picture(`blossom${index}`, blossom(String(colour)), {
          x: Number(x),
          y: 120 + (index % 2) * 12,
          width: 92,
        }),
      ),
      things.lollipop,
      picture('appleTree', appleTree, { x: -262, y: 120, width: 240 }),
      picture('fence', postFence, { x: -190, y: -30 }),
      picture('tent', spottedTent('#f3c04b', '#d9483b'), { x: 210, y: -50, width: 126 }),
      picture('otherTent', spottedTent('#ef8d4e', '#fbe0a0'), { x: 316, y: -70, width: 118 }),
      picture('fire', fire, { x: -10, y: -130, width: 70 }),
      picture('pond', pond, { x: 60, y: -330, width: 610 }),
      picture('rabbit', rabbit, { x: -130, y: -272, width: 80 }),
      picture('boat', boat('#6db36a'), { x: -130, y: -330, width: 150 }),
      picture('bear', bear, { x: 50, y: -322, width: 78 }),
      picture('otherBoat', boat('#e8635c'), { x: 50, y: -366, width: 150 }),
      picture('cat', cat, { x: 246, y: -268, width: 80 }),
      picture('ripples', ripples, { x: 246, y: -308 }),
      ...Object.values(things).filter((thing) => thing !== things.lollipop),
    ]),
  ],
  mark: { x: 0, y: 190 },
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
