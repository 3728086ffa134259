/*
 * Sets out level 451: twelve places round a calendar, with an egg in a nest at the centre. The
 * four stages lie on top of each other in one node, which is also what gets tapped and, at the
 * end, turned. One place shows a gap until the win, when `told` puts the rabbit there. The order
 * of `years` and of `states` carries meaning, since both are used by index.
 */
import dog from 'noto:dog-face';
import dragon from 'noto:dragon-face';
import dumpling from 'noto:dumpling';
import ewe from 'noto:ewe';
import horse from 'noto:horse-face';
import monkey from 'noto:monkey-face';
import mouse from 'noto:mouse-face';
import ox from 'noto:ox';
import pig from 'noto:pig-face';
import rabbit from 'noto:rabbit-face';
import envelope from 'noto:red-envelope';
import lantern from 'noto:red-paper-lantern';
import rooster from 'noto:rooster';
import snake from 'noto:snake';
import tangerine from 'noto:tangerine';
import tiger from 'noto:tiger-face';
import { level } from '../../component/level';
import { clip, node, type Picture, picture } from '../../engine';
import { Level_451 } from './level';
import { broken, calendar, cracked, duck, feast, gap, nest, whole } from './pictures';
import words from './words';

/**
 * The middle of everything round: animals, egg and nest are placed from here.
 */
const CALENDAR = { x: 0, y: -130 };
/** From its middle to the animals. */
const RADIUS = 254;

/** In the order of the years, from the top and with the clock. */
const years: readonly Picture[] = [
  mouse,
  ox,
  tiger,
  gap,
  dragon,
  snake,
  horse,
  ewe,
  monkey,
  rooster,
  dog,
  pig,
];
const animals = years.map((animal, index) => {
  // A twelfth of a full turn, 30 degrees, for each index. The lines on the calendar are set off by
  // 15, so they run between the animals.
  const angle = (Math.PI * index) / 6;
  // Sine for x and cosine for y start at the top and go with the clock. Index 0 is at (0, 124);
  // index 3, the gap, has a quarter turn and is at (254, -130), to the right.
  const place = { x: CALENDAR.x + Math.sin(angle) * RADIUS, y: CALENDAR.y + Math.cos(angle) * RADIUS };
  // The index goes into the name, and `told` relies on that: `year3` is the gap. Putting the list
  // in another order would bring the rabbit out elsewhere.
  return picture(`year${index}`, animal, { ...place, width: 92 });
});

/**
 * In the order of the taps. Only the first is opaque, as the rules fade out one and fade in the
 * next. With four stages the third tap reaches the last one, which wins. The duck is wider and not
 * raised like the eggs.
 */
const states = [whole, cracked, broken, duck].map((frame, index) =>
  picture(`state${index}`, frame, {
    y: index === 3 ? 0 : 12,
    width: index === 3 ? 320 : 230,
    opacity: index === 0 ? 255 : 0,
  }),
);
/**
 * The stages are its children, so turning this node by -90 degrees turns the duck with it, round
 * the middle of the calendar.
 */
const endNode = node('hatchling', { ...CALENDAR, width: 330, height: 330 }, states);

/** So that is what was missing. */
const told = clip('told', 0.7, {
  year3: { frame: { 0: rabbit }, scale: { 0: 0, 0.35: [1.5, 'backOut'], 0.7: 1.15 } },
});

/**
 * The nest follows the egg in the scene and so hides its lower end. One node serves as both
 * `touchNode` and `endNode`.
 */
export default level({
  words,
  scene: [
    feast(),
    picture('lantern0', lantern, { x: -312, y: 262, width: 130 }),
    picture('lantern1', lantern, { x: 312, y: 262, width: 130 }),
    picture('calendar', calendar, { ...CALENDAR, width: 660 }),
    ...animals,
    endNode,
    picture('nest', nest, { x: CALENDAR.x, y: CALENDAR.y - 118, width: 250 }),
    picture('dumplings', dumpling, { x: -290, y: -520, width: 124 }),
    picture('tangerine', tangerine, { x: -160, y: -526, width: 104 }),
    picture('envelope', envelope, { x: 210, y: -520, width: 126 }),
  ],
  mark: { x: 26, y: -505 },
  rules: [Level_451, { touchNode: endNode, stateNodes: states, endNode }],
  atTheWin: told,
});
