/*
 * Lays out four places with their decades and four computers in a jumbled row below them. The age
 * from 0 to 3 ties everything together: it picks the drawing and the greeting, names the node, and
 * is read back from that name by `Level_88` to find the right place.
 */
import { level } from '../../component/level';
import { clip, Figure, label, node, picture, use } from '../../engine';
import { card, colours, hall, pedestal, slot } from '../../look';
import { unlock } from '../../sound';
import { Level_88 } from './level';
import { computers, flat, greetings } from './pictures';
import words from './words';

/**
 * In the order of the ages, oldest first; the position here also gives the place its name and its
 * spot.
 */
const DECADES = ["80'S", "90'S", "00'S", "2010'S"];
/**
 * The stand under a place, with the decade on a plate.
 */
const plinth = (text: string) =>
  picture('plinth', pedestal(260, 92, '#e6dccf'), { y: -132 }, [
    picture('plate', card(176, 52, colours.yellow, 12), { y: -8 }, [
      label('decade', text, { y: 4, width: 160, height: 48, size: 38, style: { plain: true } }),
    ]),
  ]);
/** A place reaches a little beyond its frame, and down to the plinth. */
const containerNode = DECADES.map((text, index) =>
  node(
    `place${index}`,
    // The exhibits stand in two rows, in the order of reading.
    { x: index % 2 ? 176 : -176, y: index < 2 ? 214 : -74, width: 230, height: 230 },
    [picture('frame', slot(196, 178, '#efe9f6')), plinth(text)],
  ),
);

/** Which computer lies where at first, from the left. */
const LYING = [2, 0, 3, 1];
/**
 * After 1.2 s the newest screen changes to the flat battery. `flat` has the same 88 by 108 as
 * `greetings[3].shows`, so it fits without moving. `Level_88` plays this when the last computer
 * has found its place.
 */
const empty = clip('empty', 1.4, { greeting: { frame: { 0: greetings[3].shows, 1.2: flat } } });
/**
 * The name has to stay a plain number and the child has to stay `greeting`, as `Level_88` looks
 * for both. The greeting starts inactive, so the screen is dark until the computer arrives.
 */
const computer = (age: number) => {
  const { x, y, shows } = greetings[age];
  const index = LYING.indexOf(age);
  // Age 0 is second in `LYING`, so index 1 puts it at x -273 + 182 = -91 and y -468. Odd spots lie
  // 48 lower.
  const place = { x: -273 + index * 182, y: index % 2 ? -468 : -420 };
  return picture(
    `${age}`,
    computers[age],
    { ...place, with: [use(Figure, { clips: [clip('on', 1), empty] })] },
    [picture('greeting', shows, { x, y, active: false })],
  );
};
const items = DECADES.map((_, age) => computer(age));
/**
 * The answers reach the computers by paths such as `computers/0`, so this name matters as well.
 */
const goodsRootNode = node('computers', {}, items);

export default level({
  words,
  scene: [hall({ horizon: -250, wall: '#dcd3ea', floor: '#b7a3c4' }), ...containerNode, goodsRootNode],
  mark: { x: 0, y: -440 },
  rules: [Level_88, { goodsRootNode, containerNode, startUp: unlock, newest: items[3].get(Figure) }],
});
