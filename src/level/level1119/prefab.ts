/*
 * Lays out a conjuring scene and hands its nodes to Level1119 by name. The pieces at the sleeve
 * share one point and those at the table another, so moving either constant moves its group
 * together. The longer scarves, the knot, the second hat and the second rabbit start inactive.
 * Hats and rabbits are also picked by index below, so their order in the arrays matters.
 */
import wand from 'noto:magic-wand';
import rabbitPicture from 'noto:rabbit';
import innocent from 'noto:smirking-face';
import smile from 'noto:star-struck';
import hatPicture from 'noto:top-hat';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, circle, colours, drawn, girl, line, man, row, says, stage, table } from '../../look';
import { Level1119 } from './level';
import words from './words';

const HUES = [colours.red, colours.yellow, colours.fresh, colours.cool, colours.purple, colours.pink];
const SLEEVE = { x: -104, y: -56 };
/** Scarves tied together, so many of them, hanging from a sleeve. */
const scarf = (count: number) =>
  drawn(
    `scarf${count}`,
    70,
    count * 62 + 20,
    row(
      count,
      (i) =>
        box(12, i * 62, 46, 64, HUES[i % HUES.length], 12) +
        circle(35, i * 62 + 62, 12, HUES[i % HUES.length]),
    ),
  );
/**
 * Anchored at the top edge, so each length starts at the same point of the sleeve and grows
 * downwards: three scarves reach 206 down, six reach 392.
 */
const hanging = (name: string, count: number, isShown = false) =>
  picture(name, scarf(count), { ...SLEEVE, anchorY: 1, active: isShown });

const magician = man(
  'magician',
  {
    face: innocent,
    arms: ['out', 'hips'],
    hat: 'top',
    shirt: colours.navy,
    trousers: colours.navy,
    cape: colours.red,
  },
  { x: 60, y: -90, scale: 1.35 },
);
const girlNode = girl('assistant', { face: smile, arms: 'hang' }, { x: 0, y: -210 });
const pointing = node('helper', { x: 262, y: 50 }, [
  says('guess', words.guess.zh, {}, { width: 200, height: 80, tail: 'right', size: 32 }),
  girlNode,
]);

const TABLE = { x: -235, y: -270 };
/**
 * The second rabbit waits at the end of the longest scarf, whose picture stops at -56 - 392 =
 * -448.
 */
const rabbitNode = [
  picture('rabbit', rabbitPicture, { x: TABLE.x, y: TABLE.y + 130, width: 130 }),
  picture('found', rabbitPicture, { x: SLEEVE.x, y: -470, width: 150, active: false }),
];
/**
 * The second hat stands exactly where the first rabbit sits, and is 180 wide against 130, so it
 * hides the rabbit once active.
 */
const hatNode = [
  picture('hat', hatPicture, { x: TABLE.x, y: 170, width: 180 }),
  picture('covering', hatPicture, {
    x: TABLE.x,
    y: TABLE.y + 130,
    width: 180,
    active: false,
  }),
];
const breastNode = [
  hanging('scarf3', 3),
  hanging('scarf4', 4),
  hanging('scarf6', 6),
  picture('knot', drawn('knot', 60, 40, line('M6 20H54', colours.red, 14)), {
    x: SLEEVE.x,
    y: -440,
    active: false,
  }),
];
const scarfEnd = hanging('scarfEnd', 1, true);
const wandNode = picture('wand', wand, { x: 210, y: -430, width: 110 });
/**
 * Invisible touch area from y -331 to -1; it comes last in the scene to lie over the scarves.
 */
const touchNode = node('sleeve', { x: SLEEVE.x, y: SLEEVE.y - 110, width: 190, height: 330 });

export default level({
  words,
  scene: [
    stage(),
    picture('table', table(220), TABLE),
    rabbitNode[0],
    ...hatNode,
    magician,
    wandNode,
    pointing,
    scarfEnd,
    ...breastNode,
    rabbitNode[1],
    touchNode,
  ],
  mark: { x: 110, y: -480 },
  rules: [
    Level1119,
    {
      touchNode,
      girlNode: pointing,
      scarfEnd,
      breastNode,
      hatNode,
      rabbitNode,
      decoys: [hatNode[1], magician, girlNode, wandNode],
    },
  ],
});
