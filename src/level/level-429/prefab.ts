/*
 * Sets up three stone figures on pedestals, the middle of which can be tickled alive. That one
 * exists twice at the same spot, as a still pirate and as a laughing one, and the rules switch
 * from the first to the second at the third tickle. An undrawn node over the body takes the taps,
 * while the mosquito circles there as a clue. The speech bubble waits inactive until the laugh,
 * and its Dialogue leads on to the win.
 */
import grinning from 'noto:beaming-face-with-smiling-eyes';
import crown from 'noto:crown';
import pigeon from 'noto:dove';
import laughing from 'noto:face-with-tears-of-joy';
import lute from 'noto:harp';
import mosquito from 'noto:mosquito';
import still from 'noto:neutral-face';
import scroll from 'noto:scroll';
import smirking from 'noto:smirking-face';
import { Dialogue } from '../../component/dialogue';
import { level } from '../../component/level';
import { clip, Label, label, type NodeData, node, picture, playing, use } from '../../engine';
import { bubble, greyed, hall, partNode, pedestal, pirate, queen, redrawn, speech, wizard } from '../../look';
import { Level_429 } from './level';
import words from './words';

/**
 * Redraws a whole figure through `greyed`, which gives the living and the lifeless ones the same
 * stone look.
 */
const stone = (person: NodeData) => redrawn(person, greyed);

const PLACES = [-240, 0, 240];
const STANDS = { y: -75, scale: 1.12 };
const bases = PLACES.map((x) => picture(`base${x}`, pedestal(200, 180, '#cfc8bb'), { x, y: -330 }));
const queenNode = stone(
  queen('stoneQueen', { face: still, arms: 'hold', holds: scroll }, { ...STANDS, x: PLACES[0] }),
);
const wizardNode = stone(
  wizard('stoneWizard', { face: still, arms: 'hold', holds: lute }, { ...STANDS, x: PLACES[2] }),
);

/**
 * Stands at x 0, like its laughing twin below, so the change happens on the spot. Its face is
 * fetched as a part of it for the twitches.
 */
const hand0 = stone(
  pirate('stonePirate', { face: still, arms: ['hips', 'up'], holds: crown }, { ...STANDS, x: 0 }),
);
const hand1 = stone(pirate('ticklish', { face: laughing, arms: 'hold' }, { ...STANDS, x: 0, active: false }));
/** Also where the mosquito buzzes. */
const chestNode = node('chest', { x: 20, y: 14, width: 260, height: 560 });

/**
 * The last keys repeat the first, x -60 and y 190, so a new round starts without a jump. The
 * picture of the mosquito is placed at that same point.
 */
const buzzes = clip(
  'buzzes',
  3,
  {
    '.': {
      x: {
        0: -60,
        0.7: [70, 'sineInOut'],
        1.2: [100, 'sineInOut'],
        2: [10, 'sineInOut'],
        3: [-60, 'sineInOut'],
      },
      y: {
        0: 190,
        0.7: [160, 'sineInOut'],
        1.2: [226, 'sineInOut'],
        2: [236, 'sineInOut'],
        3: [190, 'sineInOut'],
      },
    },
  },
  0,
);
const insect = picture('mosquito', mosquito, {
  x: -60,
  y: 190,
  width: 104,
  with: [playing(buzzes)],
});
/**
 * The second pigeon is mirrored and sits 36 higher: x 250, y 186, against x -246, y 150 for the
 * first.
 */
const pigeons = [PLACES[0], PLACES[2]].map((x, i) =>
  picture(`pigeon${i}`, pigeon, { x: x + (i ? 10 : -6), y: 150 + i * 36, width: 92, scaleX: i ? -1 : 1 }),
);

/**
 * Made before the bubble, because Dialogue is given this node's Label.
 */
const line = label('line', words.laugh.zh, { y: 17, width: 330, height: 100, ...speech });
const dialogueNode = picture(
  'laughter',
  bubble(380, 120, 'middle'),
  { x: 20, y: 235, active: false, with: [use(Dialogue, { label: line.get(Label) })] },
  [line],
);

/**
 * The pictures in `twitches` are used in order, smirking after the first tickle and grinning after
 * the second. There must be one fewer of them than tickles needed. The other two statues go in as
 * `bgNode`, for the rules to watch as background.
 */
export default level({
  words,
  scene: [
    hall({ wall: '#dfe6d2', floor: '#c4b393', horizon: -230 }),
    ...bases,
    queenNode,
    wizardNode,
    hand0,
    hand1,
    ...pigeons,
    chestNode,
    insect,
    dialogueNode,
  ],
  mark: { x: 0, y: -480 },
  rules: [
    Level_429,
    {
      chestNode,
      face0: partNode(hand0),
      face1: partNode(hand1),
      hand0,
      hand1,
      twitches: [smirking, grinning].map(greyed),
      dialogueNode,
      insect,
      bgNode: [queenNode, wizardNode],
    },
  ],
});
