/*
 * Builds a house wall with a steamed-up window and a woman eating cake behind it. The order of the
 * scene does the hiding: room, woman, table and cake, then the steam, then the frame. Rubbing
 * bares what is already there, and at a share of 0.7 the rules swap her two poses and unveil the
 * rest.
 */
import cake from 'noto:birthday-cake';
import enjoying from 'noto:face-savoring-food';
import caught from 'noto:flushed-face';
import { Daub, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, colours, drawn, line, meadow, oval, roundTable, row, shade, tint, woman } from '../../look';
import { wipe } from '../../sound';
import { Level_390 } from './level';
import words from './words';

/**
 * The size of the room and of the steam on the pane. MIDDLE is the height of the frame, from which
 * the other heights are reckoned.
 */
const [WIDTH, HEIGHT, MIDDLE] = [500, 520, -40];
/** The middle of what the frame leaves open. */
const PANE = MIDDLE + 10;
/**
 * Five bricks to a row and six rows, every other row 70 further left. Brick 7 is the third of the
 * second row, at x 320 - 70 = 250 and y 210.
 */
const house = drawn(
  'house',
  750,
  1100,
  box(0, 0, 750, 1100, '#e9a58a'),
  row(30, (i) =>
    box((i % 5) * 160 - (Math.floor(i / 5) % 2) * 70, Math.floor(i / 5) * 190 + 20, 120, 34, '#df9678', 5),
  ),
);
const inside = drawn(
  'inside',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#ffe9b8'),
  box(0, 380, WIDTH, 140, colours.mint) + box(0, 372, WIDTH, 18, colours.wood),
  box(330, 40, 150, 130, tint(colours.mint, 0.3), 10),
);
/**
 * The line is 30 thick, so it leaves 498 by 518 open, and the 500 by 520 pane is tucked in by 1
 * all round. The opening's middle is at 290 of 600, hence PANE is 10 higher than MIDDLE.
 */
const frame = drawn(
  'frame',
  560,
  600,
  line('M16 16H544V564H16Z', '#fffdf8', 30),
  box(0, 560, 560, 34, '#fffdf8', 8) + box(0, 584, 560, 12, shade('#fffdf8'), 6),
);
/**
 * As large as the room and filled from edge to edge, so nothing shows before the first wipe.
 */
const steam = drawn(
  'steam',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#cfdde6'),
  row(9, (i) => oval(70 + (i % 3) * 180, 90 + Math.floor(i / 3) * 170, 96, 64, '#d9e5ec')),
  row(7, (i) => line(`M${50 + i * 66} ${60 + (i % 3) * 90}v${70 + (i % 2) * 60}`, '#c0d0db', 7)),
);

const layer = wiped('steam', steam, { y: PANE });
/**
 * Both poses share it, so the change looks like one woman who starts.
 */
const place = { x: -20, y: MIDDLE - 20, scale: 1.35 };
const body0 = woman('gourmet', { face: enjoying, arms: 'hold' }, place);
/**
 * Inactive until onEnough() shows it and hides the other.
 */
const body1 = woman('caught', { face: caught, arms: 'up' }, { ...place, active: false });

export default level({
  words,
  scene: [
    meadow({ horizon: -330 }),
    picture('house', house, { y: 180, height: 1100 }),
    picture('inside', inside, { y: PANE }),
    node('people', {}, [body0, body1]),
    picture('table', roundTable(230, 150), { x: 130, y: MIDDLE - 222 }),
    picture('cake', cake, { x: 130, y: MIDDLE - 90, width: 160 }),
    layer,
    picture('frame', frame, { y: MIDDLE }),
  ],
  rules: [Level_390, { daubCom: layer.get(Daub), rubSound: wipe, body0, body1 }],
  mark: { x: 0, y: -440 },
});
