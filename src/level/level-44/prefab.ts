/*
 * Builds a cuckoo clock that must be set to the time on the note, 19:30. Each hand is a node that
 * turns about the middle of the dial, with its picture and a larger touch area as children.
 * `Level_44` gets the touch areas and turns their parents, checks both angles when a finger lifts,
 * and switches on the cuckoo. Angles grow anticlockwise from twelve, so half past seven is 135 for
 * the hour hand and 180 for the minute hand.
 */
import bird from 'noto:bird';
import plate from 'noto:fork-and-knife-with-plate';
import { level } from '../../component/level';
import { clip, label, type NodeData, node, picture, playing } from '../../engine';
import { at, box, circle, colours, drawn, kitchen, line, panel, row, shade, shape } from '../../look';
import { Level_44 } from './level';
import words from './words';

/**
 * The pivot of both hands. Dial, numbers, pin and cuckoo are placed from it too.
 */
const MIDDLE = { x: 0, y: -30 };
const RADIUS = 230;

/**
 * The dial's middle is 56 below the middle of this picture, 376 against 320, which is why the
 * scene lifts the clock by 56. Every fifth minute mark gets width 0, because an hour mark stands
 * there.
 */
const dial = drawn(
  'dial',
  520,
  640,
  shape('M260 0L480 150H40Z', shade(colours.wood)),
  box(206, 62, 108, 88, '#4a2c17', 14),
  circle(260, 384, 252, shade(colours.wood)),
  circle(260, 376, 250, colours.wood),
  circle(260, 376, RADIUS, '#fff8ea'),
  row(60, (i) => at(260, 376, line('M0 -214V-222', '#cbb79a', i % 5 ? 3 : 0), 1, i * 6)),
  row(12, (i) => at(260, 376, line('M0 -196V-220', '#4a2c17', i % 3 ? 8 : 14), 1, i * 30)),
);
/**
 * The offsets follow the order of the texts: 12 above, 3 to the right, 6 below, 9 to the left.
 */
const numbers = ['12', '3', '6', '9'].map((text, index) =>
  label(`hour${text}`, text, {
    x: MIDDLE.x + [0, 158, 0, -158][index],
    y: MIDDLE.y + [158, 0, -158, 0][index],
    size: 54,
    color: colours.ink,
    style: { plain: true },
  }),
);

/** A hand turns round the middle; a finger takes all of it that one sees, and a little more. */
function hand(name: string, length: number, width: number, colour: string, angle: number) {
  // With the offset given below, the picture reaches from 40 behind the pivot to `length` in front
  // of it.
  const drawnHand = drawn(name, width, length + 40, box(0, 0, width, length + 40, colour, width / 2));
  // Starts 23 from the pivot and ends 13 past the tip; for the hour hand that is 23 to 137. It
  // must stay a direct child of the hand, since the level turns `parent`.
  const touched = node(`${name}Touch`, { y: length / 2 + 18, width: 96, height: length - 10 });
  return {
    touched,
    hand: node(name, { ...MIDDLE, angle }, [picture('look', drawnHand, { y: length / 2 - 20 }), touched]),
  };
}
/**
 * Starts at 300, which is 60 degrees clockwise, on the two.
 */
const hours = hand('hours', 124, 26, colours.ink, 300);
/**
 * Starts at 60, on the ten. It comes later in the scene than the hour hand, so it lies on top
 * where they cross.
 */
const minutes = hand('minutes', 190, 18, colours.go, 60);

const out = clip('out', 0.5, { '.': { scale: { 0: 0.2, 0.5: [1, 'backOut'] } } });
/**
 * Sits in the dark door of the gable and stays hidden until the time is right.
 */
const cuckoo: NodeData = picture('cuckoo', bird, {
  x: -6,
  y: MIDDLE.y + 268,
  width: 130,
  active: false,
  with: [playing(out)],
});

/**
 * The hour hand may stand from 123 to 157. That takes in 135 for half past seven and 150 for the
 * seven itself, but not 165, half past six, nor 120, the eight. The minute hand has 170 to 190,
 * less than two minutes either way.
 */
export default level({
  words,
  scene: [
    kitchen({ window: false }),
    picture('clock', dial, { x: MIDDLE.x, y: MIDDLE.y + 56 }),
    ...numbers,
    hours.hand,
    minutes.hand,
    picture('pin', drawn('pin', 40, 40, circle(20, 20, 20, colours.yellow)), MIDDLE),
    cuckoo,
    picture('note', panel(300, 110, colours.steel), { y: -440 }, [
      picture('dinner', plate, { x: -90, width: 84 }),
      label('lbTargeTime', '19:30', { x: 46, y: 2, size: 58, color: '#9dffb0', style: { plain: true } }),
    ]),
  ],
  mark: { x: 250, y: -440 },
  rules: [
    Level_44,
    {
      hoursTouchNode: hours.touched,
      minutesTouchNode: minutes.touched,
      // Half past seven: the hour hand stands between two hours. Who sets it right on the seven means the same.
      hoursRightInfo: { x: 140, y: 17 },
      minutesRightInfo: { x: 180, y: 10 },
      cuckoo,
    },
  ],
});
