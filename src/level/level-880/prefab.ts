/*
 * Sets up a street with a queue at what looks like a driving school. The blue board hangs from a
 * rail in front of the bus timetable and hides it until it is slid to the left. Only the board
 * goes to `Level_880`; the rest is scenery, though its positions are matched to how far the board
 * travels.
 */
import busStop from 'noto:bus-stop';
import eager from 'noto:grinning-face-with-smiling-eyes';
import patient from 'noto:relieved-face';
import unsure from 'noto:thinking-face';
import tired from 'noto:tired-face';
import { level } from '../../component/level';
import { label, picture } from '../../engine';
import {
  box,
  boy,
  car,
  colours,
  drawn,
  granny,
  line,
  man,
  onButton,
  placed,
  shade,
  street,
  woman,
} from '../../look';
import { Level_880 } from './level';
import words from './words';

/**
 * `FAR` and `OPEN` in `Level_880` are x positions in the same space. From 235 the board must be
 * pushed 85 to pass 150, and then it slides on to 80.
 */
const BOARD = { x: 235, y: 35 };
const board = drawn(
  'board',
  270,
  330,
  box(0, 10, 270, 320, shade(colours.blue), 18),
  box(0, 0, 270, 320, colours.blue, 18),
  box(16, 96, 238, 208, '#dff1ff', 10),
  placed(car(colours.red, false), 135, 206, 200),
);
/**
 * The hooks reach from the board's top edge up to the rail. They are a child of the board, so they
 * travel along with it.
 */
const hooks = drawn('hooks', 190, 44, line('M20 8V36M170 8V36', colours.ink, 14));
/**
 * The node's name is also the key under which `Level_880` looks up the spot to glide back to, and
 * the answers drag it by that name.
 */
const m1 = picture('board', board, BOARD, [
  picture('hooks', hooks, { y: 169 }),
  label('school', words.school.zh, { y: 115, width: 240, height: 70, size: 42, ...onButton }),
]);
/** The board hangs on it, and can be seen to slide: there is only room to the left. */
const rail = drawn(
  'rail',
  600,
  40,
  line('M14 20H586', shade(colours.grey), 22),
  line('M14 16H586', colours.grey, 12),
);
/** What the bus company has to say, on the pole of its sign. */
const timetable = drawn(
  'timetable',
  180,
  400,
  line('M90 10V392', '#9e9e9e', 12),
  box(0, 108, 180, 180, '#c9b98f', 10),
  box(0, 100, 180, 180, '#fffdf4', 10),
);
/**
 * At first the board covers x 100 to 370 and with it the whole paper, 184 to 364. Open at 80 it
 * ends at 215, and the text, shifted right by 14, begins at 214, so it can be read.
 */
const stop = picture('timetable', timetable, { x: 274, y: 10 }, [
  label('next', words.next.zh, { x: 14, y: 10, width: 148, height: 168, size: 30, color: colours.ink }),
]);

/**
 * From the stop backwards, about 120 apart, with faces that go from eager to tired.
 */
const queue = [
  boy('boy', { face: eager }, { x: 80, y: -330, scale: 0.95 }),
  woman(
    'woman',
    { face: unsure, hair: 'bob', shirt: colours.purple, skirt: colours.purple },
    { x: -45, y: -310, scale: 0.95 },
  ),
  man('man', { face: patient, shirt: colours.green, hair: 'curly' }, { x: -165, y: -310, scale: 0.95 }),
  granny(
    'granny',
    { face: tired, shirt: colours.orange, skirt: colours.orange },
    { x: -285, y: -320, scale: 0.95 },
  ),
];

/**
 * The order makes the trick work: the timetable is painted before the board, so the board covers
 * it, and the queue comes last and stands in front of both.
 */
export default level({
  words,
  scene: [
    street({ horizon: -190, storeys: 2, houses: ['#f7c9a9', '#c6dca4', '#f2e1a2', '#c3cbe6'] }),
    stop,
    picture('busStop', busStop, { x: 280, y: 236, width: 130 }),
    picture('rail', rail, { x: 75, y: 218 }),
    m1,
    ...queue,
  ],
  mark: { x: -150, y: 130 },
  rules: [Level_880, { m1 }],
});
