/*
 * Builds the beach scene and hands its nodes to the rules. The things and their places come from
 * the same list and share the names "0" to "4", by which the rules pair them. The shell starts
 * inactive behind the castle; once the castle is gone it is switched on, and a click on it runs
 * `clickShell`, which stamps the ring.
 */
import coconut from 'noto:coconut';
import crab from 'noto:crab';
import shellPicture from 'noto:spiral-shell';
import ball from 'noto:volleyball';
import hat from 'noto:womans-hat';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { button, node, picture } from '../../engine';
import { beach, box, circle, colours, drawn, line, oval, row, shade, shape, towel } from '../../look';
import { Level_557 } from './level';
import words from './words';

const SAND = '#e9c27a';
const DARK = shade(SAND);
/**
 * Three battlements end flush with both edges: for a width of 90 they start at 0, 36 and 72 and
 * are 18 wide. The dark strip on the right is drawn last and shades them too.
 */
const tower = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, SAND) +
  row(3, (i) => box(x + (i * width) / 2.5, y - 18, width / 5, 22, SAND)) +
  box(x + width * 0.72, y, width * 0.28, height, DARK) +
  box(x + width / 2 - 9, y + 26, 18, 34, '#8a6238', 9);
/**
 * Later shapes cover earlier ones, so the middle tower comes after the two at the sides, which it
 * overlaps.
 */
const castle = drawn(
  'castle',
  360,
  330,
  oval(180, 312, 176, 17, 'rgba(0,0,0,.13)'),
  tower(30, 130, 90, 170),
  tower(220, 130, 90, 164),
  tower(112, 70, 120, 226),
  shape('M16 316Q30 272 100 280H240Q280 280 272 316Z', SAND),
  line('M60 300H220', DARK, 7),
  box(148, 236, 48, 74, '#8a6238', 24),
  line('M172 54V8', '#8a6238', 6),
  shape('M174 8L220 22L174 38Z', colours.red),
  circle(66, 204, 6, DARK) + circle(262, 222, 6, DARK),
);
const CASTLE = { x: 30, y: -110 };
/**
 * The order ties this list to `widths` and to the frames below. The castle has to stay at index 4,
 * since the rules uncover the shell when thing "4" is gone.
 */
const PLACES = [{ x: -255, y: -330 }, { x: 270, y: -300 }, { x: -262, y: -165 }, { x: 40, y: -440 }, CASTLE];
const widths = [190, 120, 130, 150, 350];
const things = [towel(colours.red), coconut, ball, hat, castle].map((frame, i) =>
  picture(`${i}`, frame, { ...PLACES[i], width: widths[i] }),
);
const touch = node('things', {}, things);
/**
 * Empty nodes that stay put while the things are dragged, so the distance carried can be measured
 * from them.
 */
const touchPos = node(
  'places',
  {},
  PLACES.map((place, i) => node(`${i}`, place)),
);
/**
 * Derived from the castle, so that both move together: at present the shell lies at (30, -200).
 */
const SHELL = { x: CASTLE.x, y: CASTLE.y - 90 };
const shell = picture('shell', shellPicture, { ...SHELL, width: 130, active: false, with: [button()] });
const red = picture('red', foundRing(80), { ...SHELL, opacity: 0 });

export default level({
  words,
  scene: [
    beach({ horizon: 130, sky: '#b9e6f2' }),
    shell,
    touchPos,
    touch,
    picture('crab', crab, { x: 250, y: -470, width: 110 }),
    red,
  ],
  mark: { x: 30, y: 10 },
  rules: [Level_557, { touch, touchPos, shell, red }],
  clicks: { clickShell: shell },
});
