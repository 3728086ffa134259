/*
 * Builds a steamed window with a view behind it and wires it to Level_953. The glass shows steam,
 * and its masked child shows the view where the rules have drawn wiped circles. A second sheet of
 * steam fades in after a rub; then the mask is cleared and that sheet is hidden again. Nine spots
 * tell whether anything was missed.
 */
import alien from 'noto:alien';
import blackCat from 'noto:black-cat';
import saucer from 'noto:flying-saucer';
import giraffe from 'noto:giraffe';
import coffee from 'noto:hot-beverage';
import soup from 'noto:steaming-bowl';
import { level } from '../../component/level';
import { Mask, node, picture, Sprite, use } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  faded,
  flattened,
  line,
  meadow,
  night,
  oval,
  room,
  row,
  says,
  scattered,
  shade,
  tint,
} from '../../look';
import { Level_953 } from './level';
import words from './words';

/**
 * Both views and the steam share this size, so a swapped view still fills the glass.
 */
const [WIDTH, HEIGHT] = [600, 540];

const byDay = flattened(
  'byDay',
  WIDTH,
  HEIGHT,
  meadow({ horizon: -60 }),
  picture('giraffe', giraffe, { x: 40, y: -80, width: 460 }),
);
const byNight = flattened(
  'byNight',
  WIDTH,
  HEIGHT,
  night(),
  picture('saucer', saucer, { x: -150, y: 130, width: 200 }),
  picture('alien', alien, { x: 60, y: -90, width: 330 }),
);

const MIST = '#d3e3ea';
/** Steam with drops that have run down. */
const steam = drawn(
  'steam',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, MIST),
  row(9, (i) => faded(0.5, oval(40 + i * 66, 90 + scattered(i) * 380, 90, 60, tint(MIST, 0.35)))),
  row(14, (i) => {
    // The last streak stands at 24 + 13 * 42 = 570, still inside the 600 of the pane.
    const [x, y, length] = [24 + i * 42, 30 + scattered(i, 2) * 300, 40 + scattered(i, 3) * 120];
    return line(`M${x} ${y}v${length}`, '#c2d6df', 6) + circle(x, y + length, 7, '#b4ccd7');
  }),
);

/**
 * The bars leave an opening from 50 to 650 across and from 90 to 630 down, which is just WIDTH by
 * HEIGHT.
 */
const frame = drawn(
  'frame',
  700,
  700,
  ...[
    [0, 40, 700, 50],
    [0, 40, 50, 620],
    [650, 40, 50, 620],
    [0, 630, 700, 30],
  ].map(([x, y, width, height]) => box(x, y, width, height, colours.white, 8)),
  box(340, 90, 20, 540, colours.white),
  box(50, 82, 600, 8, '#dfe6ea'),
  box(-10, 640, 720, 44, shade(colours.wood), 12),
  box(-10, 632, 720, 40, colours.wood, 12),
);

const view = picture('view', byDay);
/**
 * Has to stay the glass's first child, because the rules draw into the Mask they find there.
 */
const wiped = node('wiped', { with: [use(Mask, { kind: 'drawn' })] }, [view]);
const m1 = picture('glass', steam, { y: -40 }, [wiped]);
const m4 = picture('steam', steam, { y: -40, opacity: 0 });
const drink = picture('drink', coffee, { x: 210, y: -300, width: 130 });
const cat = picture('cat', blackCat, { x: -220, y: -300, width: 170 });
const wuqi = says(
  'missed',
  words.missed.zh,
  { x: 10, y: -200 },
  { width: 330, height: 92, tail: 'left', size: 38 },
);
/**
 * Neighbours are 200 or 210 apart and a wipe reaches less than 60 each way, so one wipe can't
 * touch two. The rules give them separate names, by which they record what is wiped.
 */
const spots = [-200, 0, 200].flatMap((x) => [170, -40, -250].map((y) => node('spot', { x, y })));
const m1node = node('spots', {}, spots);

/**
 * The order in img counts: the first picture replaces the drink, the second the view.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f7c6d4', window: 'none' }),
    m1,
    m4,
    m1node,
    picture('frame', frame, { y: -35 }),
    cat,
    drink,
    wuqi,
  ],
  rules: [
    Level_953,
    { m1, m2: drink.get(Sprite), m3: view.get(Sprite), img: [soup, byNight], m4, wuqi, m1node },
  ],
});
