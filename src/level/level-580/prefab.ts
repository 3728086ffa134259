/*
 * Lays out sixteen cards in a square and a board that counts the apples found. Every card gets its
 * own Item_580, and Level_580 gets the grid, whose children it deals types to on loading, and the
 * label it rewrites after each find.
 */
import lemon from 'noto:lemon';
import pear from 'noto:pear';
import apple from 'noto:red-apple';
import { level } from '../../component/level';
import { button, Label, label, node, picture, Sprite, use } from '../../engine';
import { box, cardBack, colours, drawn, kitchen, panel, shade } from '../../look';
import { Item_580 } from './card';
import { Level_580 } from './level';
import words from './words';

const SIDE = 158;
const STEP = 172;

const front = drawn(
  'front',
  SIDE,
  SIDE,
  box(0, 8, SIDE, SIDE - 8, shade(colours.paper), 28),
  box(0, 0, SIDE, SIDE - 10, colours.white, 28),
);

/**
 * Places cards row by row from the top left. Index 6 is column 2 of row 1, so x is 0.5 * 172 = 86
 * and y is 86 too.
 */
const card = (index: number) => {
  // The apple is only a first filling; setData puts in the picture of the type dealt.
  const content = picture('fruit', apple, { y: 5, width: 108 });
  const bg = picture('back', cardBack(), { width: SIDE, height: SIDE });
  // A type is an index into contentSpriteFrame, so the apple must stay first: type 0 is the one to
  // find. The back comes after the face to lie over it.
  return node(
    `card${index}`,
    {
      x: ((index % 4) - 1.5) * STEP,
      y: (1.5 - Math.floor(index / 4)) * STEP,
      width: SIDE,
      height: SIDE,
      with: [
        use(Item_580, { contentSprite: content.get(Sprite), bg, contentSpriteFrame: [apple, lemon, pear] }),
        button(),
      ],
    },
    [picture('face', front, {}, [content]), bg],
  );
};

/**
 * The count must match TYPES in the level, since each card takes one type out of that list. Only
 * cards may be children here, because the level asks every child for its Item_580.
 */
const game = node(
  'cards',
  { y: -40 },
  Array.from({ length: 16 }, (_, index) => card(index)),
);
const progress = label('progress', '0/6', {
  x: 40,
  y: 2,
  size: 56,
  color: colours.ink,
  style: { plain: true },
});

export default level({
  words,
  scene: [
    kitchen({}),
    game,
    picture('board', panel(230, 92, colours.paper, 26), { y: -460 }, [
      picture('sign', apple, { x: -56, width: 70 }),
      progress,
    ]),
  ],
  mark: { x: 245, y: -480 },
  rules: [Level_580, { game, progress: progress.get(Label) }],
});
