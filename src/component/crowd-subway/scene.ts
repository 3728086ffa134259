/*
 * Builds the whole subway game as one prefab in the line's colour. `subwayPrefab` makes the nodes
 * first, hands the same objects to `CrowdSubway` as its fields and then places them in the tree,
 * so a node that the rules use has to appear in both. What covers what is decided by zIndex: the
 * inside of the train and the grid lie at -2, passengers at -1, the train at 0, displays at 1,
 * queue and button at 2, the blocker at 3 and the guide hands at 4.
 */
import hand from 'noto:backhand-index-pointing-up';
import car from 'noto:metro';
import person from 'noto:slightly-smiling-face';
import {
  blocker,
  button,
  ClipPlayer,
  clip,
  Label,
  Layout,
  label,
  type NodeData,
  node,
  picture,
  prefab,
  use,
} from '../../engine';
import { buttonOf, pill } from '../../look';
import { click, doorClose, drop, whoosh } from '../../sound';
import { heads } from './animals';
import { Cell } from './cell';
import { CrowdSubway } from './crowd-subway';
import { SubwayPerson } from './person';
import { QueueItem } from './queue-item';
import {
  CORNER,
  carriageParts,
  cellPicture,
  DOOR,
  displayPicture,
  interior,
  OPENING_Y,
  type StationLook,
  station,
} from './station';
import words from './words';

/** Where the queue stands. */
const QUEUE_Y = -446;
/** The display over the door. */
const DISPLAY_Y = 318;
/** Half of the way from one carriage to the next. */
const APART = 1123;

/**
 * Moves both halves in mirror image, finding them by the names `left` and `right` that
 * `carriageParts` gives them. For 'open' the left half goes from -DOOR.shut to -DOOR.open and the
 * right one from DOOR.shut to DOOR.open.
 */
const swing = (name: string, from: number, into: number) =>
  clip(name, 0.5, {
    left: { x: { 0: -from, 0.5: [-into, 'quadInOut'] } },
    right: { x: { 0: from, 0.5: [into, 'quadInOut'] } },
  });

/**
 * Each of the two clips starts where the other ends; otherwise the halves would jump when one
 * follows the other.
 */
const carriage = (name: string, x: number, colour: string) =>
  node(
    name,
    {
      x,
      with: [
        use(ClipPlayer, {
          clips: [swing('open', DOOR.shut, DOOR.open), swing('close', DOOR.open, DOOR.shut)],
        }),
      ],
    },
    carriageParts(colour),
  );

function personPrefab() {
  const bgItem = picture('bgItem', cellPicture, { active: false, opacity: 153 });
  const bgRoot = node('bgRoot');
  const body = picture('person', heads[1], { sprite: { followsFrame: true } });
  const rules = use(SubwayPerson, { bgRoot, person: body, bgItem, clickSound: click, xiuSound: drop });
  return prefab(node('passenger', { with: [rules] }, [bgRoot, body, bgItem]));
}

/**
 * The first head only fills the frame until `QueueItem.setData` puts in the one of its type.
 */
const iconPrefab = prefab(picture('queued', heads[1], { width: 95, with: [use(QueueItem)] }));

/**
 * With an `anchorX` of 0 a text grows to the right from `x`, so a longer number does not run into
 * the icon before it.
 */
const lit = (name: string, x: number, anchorX = 0.5) =>
  label(name, '', { x, y: DISPLAY_Y, anchorX, size: 32, color: '#ffc663', style: { bold: true } });

const icon = (frame: typeof car, x: number) => picture('icon', frame, { x, y: DISPLAY_Y + 1, width: 36 });

/** They show how somebody gets in, where the door is shut, and who turns at a tap. */
function guideHands() {
  // The hand rests at -490 for 0.3 seconds, glides up to -200 until 1.2, and stays there until
  // 1.6.
  const drags = clip(
    'drag',
    1.6,
    { '.': { y: { 0: -490, 0.3: -490, 1.2: [-200, 'sineInOut'], 1.6: -200 } } },
    0,
  );
  const hidden = { width: 92, active: false, zIndex: 4 };
  return [
    picture('hand1', hand, {
      ...hidden,
      y: -490,
      with: [use(ClipPlayer, { playOnLoad: true, clips: [drags] })],
    }),
    picture('hand2', hand, { ...hidden, x: 256, y: QUEUE_Y - 70 }),
    picture('hand3', hand, { ...hidden, x: 10, y: QUEUE_Y - 60 }),
  ];
}

/** The game on a platform of its own; the level puts it over the station. */
export function subwayPrefab({ train }: StationLook) {
  // Anchored at its upper left corner, so a cell at the origin of `container` fills the grid's
  // first square from `CORNER`.
  const squareItem = picture('cell', cellPicture, {
    active: false,
    anchorX: 0,
    anchorY: 1,
    with: [use(Cell)],
  });
  const container = node('container', CORNER);
  const personRoot = node('personRoot', { y: QUEUE_Y, zIndex: -1 });
  // `first` stands at -1123 + 1123 = 0, in the middle of the screen, and `second` at -2246, out of
  // sight on the left. `StationPicture` tells the carriages apart by this order.
  const door = node('door', { x: -APART }, [
    carriage('second', -APART, train),
    carriage('first', APART, train),
  ]);
  const wait = node('wait', {
    x: -510,
    y: QUEUE_Y,
    width: 95,
    zIndex: 2,
    with: [use(Layout, { spacingX: 24, reversed: true })],
  });
  // In this function `station` is the label on the display and hides the imported backdrop of the
  // same name.
  const [station, line, line1] = [
    lit('station', 0),
    lit('line', -222),
    label('line1', '', { x: -262, y: -566, size: 38, color: '#ffffff' }),
  ];
  // Each number starts 8 points after its icon: the icon at 26 is 36 wide and ends at 44, the text
  // begins at 52.
  const [carLabel, passenger] = [lit('car', 52, 0), lit('passenger', 190, 0)];
  const doorBtn = buttonOf(
    'doorBtn',
    pill(200),
    { text: words.close.zh, size: 36 },
    { x: 256, y: QUEUE_Y, zIndex: 2, with: [button({ pressScale: 0.95 })] },
  );
  // Reaches from 360 down to -640 over the full width, and so lies over the opening, the queue and
  // the door button.
  const shut = node('shut', { y: -140, width: 750, height: 1000, zIndex: 3, with: [blocker()] });
  const [hand1, hand2, hand3] = guideHands();
  const rules = use(CrowdSubway, {
    station: station.get(Label),
    line: line.get(Label),
    line1: line1.get(Label),
    car: carLabel.get(Label),
    passenger: passenger.get(Label),
    squareItem,
    container,
    subwayPerson: personPrefab(),
    queueItem: iconPrefab,
    wait,
    personRoot,
    door,
    hand1,
    hand2,
    hand3,
    doorBtn,
    shut,
    doorSound: doorClose,
    trainSound: whoosh,
  });
  const display: NodeData[] = [
    picture('display', displayPicture, { y: DISPLAY_Y }),
    station,
    line,
    icon(car, 26),
    carLabel,
    icon(person, 164),
    passenger,
  ];
  return prefab(
    node('subway', { with: [rules] }, [
      picture('interior', interior, { y: OPENING_Y, zIndex: -2 }),
      node('grid', { zIndex: -2 }, [container, squareItem]),
      door,
      node('displays', { zIndex: 1 }, [...display, line1]),
      wait,
      doorBtn,
      personRoot,
      shut,
      hand1,
      hand2,
      hand3,
    ]),
  );
}

export { type StationLook, station };
