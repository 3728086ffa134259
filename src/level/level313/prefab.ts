/*
 * Puts two equal faces above a wall and hangs a sheet below each, which hides what they stand on.
 * Behind the first is a short body on a pile of boxes, behind the second a tall one. Faces, bodies
 * and sheets are three lists that Level313 reads by a common index, so their order must agree.
 */
import cool from 'noto:smiling-face-with-sunglasses';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { at, box, circle, colours, drawn, line, meadow, row, shade, shape, tint } from '../../look';
import { Level313 } from './level';
import words from './words';

const HEAD = 150;
const X = 175;

const brick = (width: number, height: number) =>
  box(0, 0, width, height, '#c9795b') +
  row(9, (i) => line(`M0 ${i * 46}H${width}`, '#e0a184', 5)) +
  row(27, (i) =>
    line(`M${((i % 3) * 2 + (Math.floor(i / 3) % 2)) * 62 + 30} ${Math.floor(i / 3) * 46}v46`, '#e0a184', 5),
  );

/** What is behind a sheet: all of him, or a small one on a pile. */
const behind = (name: string, isTall: boolean) =>
  drawn(
    name,
    220,
    370,
    box(0, 0, 220, 370, '#5a4a5f', 8),
    isTall
      ? line('M86 190V330M134 190V330', colours.navy, 30) +
          box(62, 334, 46, 20, '#3b2a2a', 9) +
          box(112, 334, 46, 20, '#3b2a2a', 9) +
          shape('M58 -10H162L168 210H52Z', colours.warm) +
          row(4, (i) => box(56, 22 + i * 50, 108, 16, shade(colours.warm)))
      : shape('M66 -10H154L158 70H62Z', colours.warm) +
          line('M88 70V104M132 70V104', colours.navy, 26) +
          row(3, (i) => box(30 + i * 6, 116 + i * 82, 160 - i * 12, 80, i % 2 ? '#d9a066' : '#c98b4d', 6)) +
          row(3, (i) => at(0, 0, line(`M110 ${120 + i * 82}V${190 + i * 82}`, '#a87040', 5))),
  );
/**
 * Ten larger on every side than the picture behind it, 240 by 390 against 220 by 370, and both
 * hang at the same spot. So nothing peeks out before the pull.
 */
const sheet = (colour: string) =>
  drawn(
    `sheet-${colour}`,
    240,
    390,
    box(0, 10, 240, 380, shade(colour), 10),
    box(0, 0, 240, 380, colour, 10),
    row(4, (i) => line(`M${34 + i * 56} 20V356`, tint(colour, 0.3), 9)),
    circle(14, 12, 9, '#ffffff') + circle(226, 12, 9, '#ffffff'),
    shape('M96 316H144L120 348Z', 'rgba(255,255,255,.85)'),
  );

/**
 * Both get the same face, size and height, so the heads alone don't tell who is taller.
 */
const item = (index: number) =>
  picture(`item${index + 1}`, cool, { x: index === 0 ? -X : X, y: 90, width: HEAD });
const items = [0, 1].map(item);
/**
 * Opacity is also the record of what has been uncovered: the level takes anything above 0 as open.
 * These must therefore start at exactly 0. The tall one has index 1, which is the one that the
 * level accepts as 2, counted from one.
 */
const itemArrayNode = [0, 1].map((index) =>
  picture(`body${index + 1}`, behind(`behind${index}`, index === 1), {
    x: index === 0 ? -X : X,
    y: -180,
    opacity: 0,
  }),
);
const sheets = [colours.cool, colours.pink].map((colour, index) =>
  picture(`sheet${index + 1}`, sheet(colour), { x: index === 0 ? -X : X, y: -180 }),
);

/**
 * The wall follows the faces so that it covers their lower edge: its top is at -185 + 210 = 25,
 * while a face reaches down to 90 - 75 = 15. The sheets come last, over the bodies.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 60 }),
    ...items,
    picture('wall', drawn('wall', 750, 420, brick(750, 420)), { y: -185 }),
    node('behind', {}, itemArrayNode),
    ...sheets,
  ],
  mark: { x: 0, y: -493 },
  rules: [Level313, { items, itemArrayNode, sheets }],
});
