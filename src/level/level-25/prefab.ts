/*
 * Builds the bathroom with the formula: two cards with three slots, a phone and two toilets to
 * drag, a clock, and a man who waits outside. The nodes are constants because level() gets the
 * same objects twice, once in the scene and once as the fields of Level_25. Those rules reach a
 * slot by index, a clip by name and an item's floating picture as its first child, so a change
 * here has to keep to all three.
 */
import cat from 'noto:cat';
import desperate from 'noto:persevering-face';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { clip, Figure, label, node, type Picture, picture, use } from '../../engine';
import {
  bathroom,
  box,
  card,
  clock,
  colours,
  drawn,
  line,
  man,
  phone,
  placed,
  says,
  shape,
  slot,
  toilet,
} from '../../look';
import { Level_25 } from './level';
import words from './words';

/** The heights of the two lines, so far apart that nothing can fill a place in both. */
const [ALONE, SUM] = [200, -72];
const ITEM = { width: 116, height: 162 };

// ---- The formula -----------------------------------------------------------------------------------------

const line1 = picture('line1', card(444, 222, colours.paper, 30), { x: -120, y: ALONE });
const line2 = picture('line2', card(700, 222, colours.paper, 30), { y: SUM });
const place = (name: string, x: number, y: number) => picture(name, slot(152, 178), { x, y });
/**
 * The order is part of the rules: Level_25 takes index 0 as the place alone and the next two as
 * the sum. The heights keep the lines apart: a centre inside the upper slot is at 200 - 89 = 111
 * or higher, so the item's lower edge is at 111 - 81 = 30 or higher, above the sum slots' upper
 * edge at -72 + 89 = 17.
 */
const containerNode = [place('alone', -240, ALONE), place('first', -248, SUM), place('second', 4, SUM)];
const term = (name: 'short' | 'long' | 'plus', x: number, y: number, width: number) =>
  label(name, words[name].zh, { x, y, width, height: 90, size: 74 });

// ---- What it is made of ----------------------------------------------------------------------------------

const item = (name: string, frame: Picture, x: number) =>
  node(name, { x, y: -416, ...ITEM }, [picture('floating', frame, { ...ITEM, with: [use(FloatEffect)] })]);

/** A phone as wide as a toilet, on which a film of a cat runs. */
const film = drawn(
  'film',
  230,
  320,
  placed(phone('#ffd9e6'), 115, 160, 170),
  placed(cat, 117, 150, 112),
  box(44, 222, 142, 10, colours.white, 5),
  box(44, 222, 50, 10, colours.red, 5),
  shape('M100 250V284L130 267Z', colours.red),
);
const phoneNode = item('phone', film, 0);
const toilets = [item('toilet0', toilet(), -215), item('toilet1', toilet(), 215)];

// ---- An hour later ---------------------------------------------------------------------------------------

const hand = (name: string, length: number, thickness: number) =>
  picture(name, drawn(name, 20, length, line(`M10 10V${length - 10}`, colours.ink, thickness)), {
    anchorY: 0.1,
    angle: name === 'hours' ? -300 : 0,
  });
/**
 * One hour in 1.4 seconds: the minute hand makes a full turn while the hour hand moves 30 degrees,
 * a twelfth of one. The hour hand is built at -300, where this clip starts, so it doesn't jump.
 */
const hour = clip('hour', 1.4, {
  minutes: { angle: { 0: 0, 1.4: [-360, 'quadInOut'] } },
  hours: { angle: { 0: -300, 1.4: [-330, 'quadInOut'] } },
});
/**
 * The hands have to be children named 'hours' and 'minutes', as the clip addresses them by these
 * names. Level_25 plays 'hour' at the win.
 */
const wallClock = picture(
  'clock',
  clock(undefined, 0, colours.cool),
  { x: 244, y: ALONE + 4, width: 190, with: [use(Figure, { clips: [clip('still', 1), hour] })] },
  [hand('hours', 52, 11), hand('minutes', 74, 8)],
);

const hops = clip(
  'hops',
  0.5,
  {
    waiting: { y: { 0: 0, 0.12: [14, 'quadOut'], 0.25: [0, 'quadIn'] }, angle: { 0: -3, 0.25: 3, 0.5: -3 } },
  },
  0,
);
/**
 * Level_25 hides this whole node at the start and shows it when the hour passes, so the man and
 * his speech bubble appear together.
 */
const bgNode = node('outside', { x: 190, y: -430, with: [use(Figure, { clips: [hops] })] }, [
  man('waiting', { face: desperate, arms: 'hold', shirt: colours.orange }),
  says('words', words.waiting.zh, { x: -232, y: 122 }, { width: 290, height: 96, tail: 'right', size: 42 }),
]);

export default level({
  words,
  scene: [
    bathroom({ horizon: -250, tiles: '#cdeedd', window: false }),
    line1,
    line2,
    ...containerNode,
    term('short', -32, ALONE, 200),
    term('plus', -122, SUM, 60),
    term('long', 212, SUM, 240),
    wallClock,
    bgNode,
    ...toilets,
    phoneNode,
  ],
  mark: { x: -170, y: -430 },
  rules: [
    Level_25,
    { bgNode, closestoolNode: toilets, containerNode, phoneNode, clock: wallClock.get(Figure) },
  ],
});
