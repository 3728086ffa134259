/*
 * Builds three people in a lift, each with a group of four children in front: newspaper, kerchief,
 * touch area and cloud. The order of these children is a contract, because Level_393 picks the
 * covers and the cloud by position among the siblings of the node that was swiped. The touch areas
 * go to the rules as touchArr, and their names carry the index by which the answers address them.
 */
import innocent from 'noto:smiling-face-with-smiling-eyes';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import {
  backdrop,
  box,
  circle,
  colours,
  drawn,
  granny,
  line,
  man,
  puff,
  row,
  shade,
  shape,
  tint,
  woman,
} from '../../look';
import { whoosh } from '../../sound';
import { Level_393 } from './level';
import words from './words';

const STEEL = '#b9c3cf';
/** The inside of a lift. */
const lift = backdrop(
  'lift',
  box(0, 0, 750, 2000, '#8e99a8'),
  box(40, 0, 670, 1330, STEEL),
  row(2, (i) => box(i ? 380 : 56, 0, 314, 1320, tint(STEEL, 0.25))),
  row(2, (i) => line(`M${i ? 660 : 96} 60V1280`, tint(STEEL, 0.5), 14)),
  box(0, 1330, 750, 670, '#6c5a63'),
  box(0, 1320, 750, 20, shade(STEEL)),
  box(285, 690, 180, 74, colours.steel, 16),
  shape('M330 744L352 706L374 744Z', colours.orange),
  line('M404 706V744M424 706V744', colours.orange, 12),
);

/**
 * The ten lines of print fall into two columns: odd i goes right, and each pair moves down 25. For
 * i = 7 that gives x 132 and y 64 + 3 * 25 = 139.
 */
const paper = (name: string, colour: string) =>
  drawn(
    name,
    230,
    200,
    box(0, 6, 230, 190, shade(colour), 8),
    box(0, 0, 230, 190, colour, 8),
    line('M115 6V184', shade(colour), 5),
    row(2, (i) => box(i ? 130 : 16, 18, 84, 26, shade(colour), 5)),
    row(10, (i) => line(`M${i % 2 ? 132 : 18} ${64 + Math.floor(i / 2) * 25}h78`, shade(colour), 7)),
  );
/** A kerchief over nose and mouth. */
const kerchief = (colour: string) =>
  drawn(
    `kerchief-${colour}`,
    170,
    130,
    shape('M8 10Q85 34 162 10L154 64Q126 112 85 128Q44 112 16 64Z', shade(colour)),
    shape('M8 4Q85 28 162 4L154 58Q126 106 85 120Q44 106 16 58Z', colour),
    row(5, (i) => circle([48, 84, 120, 66, 104][i], [40, 50, 40, 76, 76][i], 7, tint(colour, 0.6))),
  );

/**
 * The track starts at y -120, where the cloud is placed, so its first frame doesn't shift it.
 */
const drifts = clip('drifts', 1.6, {
  '.': { y: { 0: -120, 1.6: [-70, 'quadOut'] }, scale: { 0: 0.2, 0.8: [1, 'quadOut'], 1.6: 1.2 } },
});
/**
 * The height of the covers follows each face through up: 98 puts them at y 64, while 84 puts
 * granny's at 50.
 */
const people = [
  {
    x: -230,
    who: man('man', { face: innocent, hair: 'afro', arms: 'hold', shirt: colours.green }, { scale: 1.1 }),
    sheet: '#fff6df',
    cloth: colours.red,
    up: 98,
  },
  {
    x: 0,
    who: granny('granny', { face: innocent, arms: 'hold' }, { scale: 1.1 }),
    sheet: '#ffdfe2',
    cloth: colours.cool,
    up: 84,
  },
  {
    x: 230,
    who: woman(
      'woman',
      { face: innocent, hair: 'bun', arms: 'hold', shirt: colours.orange, skirt: colours.orange },
      { scale: 1.1 },
    ),
    sheet: '#dff0fb',
    cloth: colours.green,
    up: 98,
  },
];
/**
 * The newspaper starts visible and the kerchief hidden; the first pull swaps them and the second
 * uncovers the face.
 */
const figures = people.map(({ sheet, cloth, up }, i) =>
  node('hidden', {}, [
    picture('newspaper', paper(`newspaper-${i}`, sheet), { y: up - 34, width: 216 }),
    picture('kerchief', kerchief(cloth), { y: up - 34, width: 164, active: false }),
    node(`touch${i}`, { width: 226, height: 420 }),
    picture('cloud', puff('#b9d67a'), {
      x: 40,
      y: -120,
      width: 190,
      active: false,
      with: [playing(drifts)],
    }),
  ]),
);
const scene = people.map(({ x, who }, i) => node(`person${i}`, { x, y: -130 }, [who, figures[i]]));

/**
 * Index 2 is the touch area, so a child added before it would break both this line and the rules.
 */
export default level({
  words,
  scene: [lift, ...scene],
  mark: { x: 0, y: -440 },
  rules: [
    Level_393,
    { bgNode: lift, touchArr: figures.map(({ children }) => children[2]), xiuSound: whoosh },
  ],
});
