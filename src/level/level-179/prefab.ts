/*
 * Builds a scene of three people and three bags, and a see-through version of it for the
 * magnifying glass. The x-ray uses the same coordinates as the visible scene, so what lies in a
 * belly or a bag sits where its owner stands. The bad stomach and the pill stay out of the
 * flattened x-ray, and each gets a target node with a ring. Glass, targets, evidence boxes,
 * excuses and the eater are then handed to Level_179 by name.
 */
import briefcase from 'noto:briefcase';
import butterfly from 'noto:butterfly';
import ache from 'noto:confounded-face';
import yummy from 'noto:face-savoring-food';
import luggage from 'noto:luggage';
import green from 'noto:nauseated-face';
import pill from 'noto:pill';
import sandwich from 'noto:sandwich';
import backpack from 'noto:school-backpack';
import iceCream from 'noto:soft-ice-cream';
import web from 'noto:spider-web';
import teddy from 'noto:teddy-bear';
import { level } from '../../component/level';
import { NumFlag } from '../../component/num-flag';
import { foundRing, searchGlass } from '../../component/search-glass';
import { button, Label, label, type NodeData, node, type Picture, picture, use } from '../../engine';
import {
  boss,
  box,
  card,
  circle,
  colours,
  drawn,
  flattened,
  hospital,
  line,
  man,
  redrawn,
  says,
  silhouette,
  slot,
  student,
} from '../../look';
import { Level_179 } from './level';
import { stomach } from './pictures';
import words from './words';

/**
 * Shared by the stomach pictures and the target node of the bad one, so changing it moves them
 * together.
 */
const BELLY = 3;
const BAGS = { y: -280 };

// ---- What everybody sees ---------------------------------------------------------------------------------

const FEET = { y: -27 };
const eater = student(
  'eater',
  {
    face: yummy,
    shirt: colours.red,
    detail: 'plain',
    arms: ['hang', 'carry'],
    holds: iceCream,
    holdsWidth: 74,
  },
  // What he eats is taken for him, too.
  { ...FEET, width: 240, with: [button()] },
);
const greenOne = man('green', { face: green, arms: 'hold', shirt: colours.cool }, { x: -238, ...FEET });
const hungry = boss(
  'hungry',
  { face: ache, arms: 'hold', shirt: '#8a5a4a', trousers: '#5b4038' },
  { x: 238, ...FEET },
);
const people = [eater, greenOne, hungry];

const bag = (name: string, frame: Picture, x: number, width: number) =>
  picture(name, frame, { x, ...BAGS, width });
/**
 * These x values return in the glass: the pill lies at -143 in the backpack, the teddy at -300 in
 * the luggage, the sandwich at 8 in the briefcase. Whoever moves a bag has to move its content
 * too.
 */
const bags = [
  bag('backpack', backpack, -143, 138),
  bag('luggage', luggage, -300, 140),
  bag('briefcase', briefcase, 8, 134),
];

// ---- What the glass shows --------------------------------------------------------------------------------

const xray = (colour: string) => (frame: Picture) => silhouette(frame, colour);
const inBelly = (name: string, frame: Picture, x: number, width: number, y = BELLY) =>
  picture(name, frame, { x, y, width });

/**
 * Order is depth: first the dark sheet, then the silhouettes, then the contents on top of them.
 * The silhouettes are made from the very nodes of the scene, so a change of pose or place shows up
 * inside the glass as well.
 */
const insides = flattened(
  'insides',
  750,
  800,
  picture('dark', drawn('dark', 750, 800, box(0, 0, 750, 800, '#12294d')), {}),
  ...people.map((one) => redrawn(one, xray('#5a96d8'))),
  ...bags.map((one) => redrawn(one, xray('#86b9ee'))),
  inBelly('well', stomach(true), -238, 104),
  inBelly('butterfly', butterfly, -276, 56, 44),
  inBelly('butterfly', butterfly, -198, 48, -46),
  inBelly('empty', stomach(true), 238, 104),
  inBelly('web', web, 240, 78, -2),
  picture('teddy', teddy, { x: -300, y: -284, width: 74 }),
  picture('sandwich', sandwich, { x: 8, y: -288, width: 66 }),
);

/**
 * Opacity 0 keeps a ring unseen to begin with.
 */
const ring = (name: string, radius: number) => picture(name, foundRing(radius), { opacity: 0 });
/**
 * Centred on the stomach picture but smaller, 84 against 104. The ring, with a radius of 62, is
 * 124 across and so wider than the picture.
 */
const badStomachNode = node('badStomach', { x: 0, y: BELLY, width: 84, height: 84 }, [ring('redCirle0', 62)]);
const drugNode = node('drug', { x: -143, y: -282, width: 76, height: 76 }, [ring('redCirle1', 52)]);
const found = [
  inBelly('bad', stomach(false), 0, 104),
  picture('pill', pill, { x: -143, y: -290, width: 70 }),
  badStomachNode,
  drugNode,
];

/**
 * Goes to the glass in a list of its own, apart from the contents of the x-ray, and to the rules
 * as well.
 */
const checkAreaNode = node('checkArea', { width: 60, height: 60 });
const glass = searchGlass(
  'glass',
  [picture('insides', insides, { y: 0 }), ...found],
  { x: 206, y: -262, radius: 92 },
  [checkAreaNode],
);

// ---- The evidence ----------------------------------------------------------------------------------------

const flagPicture = drawn(
  'flag',
  60,
  64,
  line('M10 6V60', colours.ink, 7),
  box(10, 4, 46, 36, colours.red, 6),
  circle(10, 6, 5, colours.yellow),
);
const amount = label('amount', '0/2', { x: -222, y: -532, size: 52, style: { plain: true } });

/**
 * Makes the parts of one box: the slot, the evidence and a numbered flag, the last two inactive at
 * first. NumFlag gets the very label that hangs in the flag. The flag sits at the upper right
 * corner of the slot: a box at x 212 has its flag at 286, -436.
 */
function exhibit(index: number, x: number, frame: Picture, width: number) {
  const number = label('number', '', { x: 4, y: 10, size: 30, color: colours.white, style: { plain: true } });
  const place = { x, y: -502 };
  return {
    place: picture(`exhibit${index}`, slot(170, 140), place),
    evidence: picture(`evidence${index}`, frame, { ...place, width, active: false }),
    flag: picture(
      `flag${index}`,
      flagPicture,
      { x: x + 74, y: place.y + 66, active: false, with: [use(NumFlag, { lblNum: number.get(Label) })] },
      [number],
    ),
  };
}
/**
 * The order counts: index 0 is the stomach and index 1 the pill, and the rules take evidenceNode0
 * and evidenceNode1 by these indices.
 */
const exhibits = [exhibit(0, 0, stomach(false), 112), exhibit(1, 212, pill, 100)];

const options = node('options', {}, people as readonly NodeData[]);
const excuse = (name: string, text: string, x: number, tail: 'left' | 'right') =>
  says(name, text, { x, y: 222, active: false }, { width: 350, height: 128, tail, size: 42 });
/**
 * In the same order as their speakers: greenOne stands on the left at x -238, hungry on the right
 * at 238.
 */
const excuses = [
  excuse('inLove', words.inLove.zh, -190, 'left'),
  excuse('starving', words.starving.zh, 190, 'right'),
];
const tipNode = says(
  'tip',
  words.tip.zh,
  { x: 30, y: -372, active: false },
  { width: 340, height: 110, tail: 'none', size: 44 },
);

/**
 * The glass comes after people, bags and evidence so that it lies over them. The bubbles come
 * later still and stay readable above the glass.
 */
export default level({
  words,
  scene: [
    hospital({ horizon: -150 }),
    options,
    ...bags,
    picture('tray', card(690, 172), { y: -506 }),
    label('evidence', words.evidence.zh, { x: -222, y: -474, width: 190, height: 60, size: 44 }),
    amount,
    // Either piece of evidence may come to lie in either box.
    ...exhibits.map(({ place }) => place),
    ...exhibits.flatMap(({ evidence, flag }) => [evidence, flag]),
    glass,
    ...excuses,
    tipNode,
  ],
  mark: { x: 70, y: -270 },
  rules: [
    Level_179,
    {
      moveNode: glass,
      badStomachNode,
      drugNode,
      checkAreaNode,
      optionRootNode: options,
      excuses,
      tipNode,
      optionANode: eater,
      evidenceNode0: exhibits[0].evidence,
      evidenceNode1: exhibits[1].evidence,
      amountLabel: amount.get(Label),
      numFlag: exhibits.map(({ flag }) => flag.get(NumFlag)),
    },
  ],
});
