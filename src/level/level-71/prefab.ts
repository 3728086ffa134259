/*
 * Puts two women with round bellies in a hospital, one of them with the corner of a pillow
 * showing, and two buttons to name the one who pretends. The belly with the corner is what the
 * finger must touch. Level_71 then plays the caught clip on the second woman, lets the pillow fly
 * out and shows a badge beside each of them. Before that, the pillow and the badges are in the
 * scene but not to be seen.
 */
import baby from 'noto:baby';
import feather from 'noto:feather';
import crying from 'noto:loudly-crying-face';
import blushing from 'noto:smiling-face-with-smiling-eyes';
import innocent from 'noto:smirking-face';
import { idle } from '../../component/breath';
import { answer, evidenceTip, typed } from '../../component/detective';
import { level } from '../../component/level';
import { clip, Figure, type NodeData, node, type Picture, picture, use } from '../../engine';
import { colours, drawn, hospital, line, oval, panel, shade, shape, tint, woman } from '../../look';
import { Level_71 } from './level';
import words from './words';

const SIZE = 1.25;
/**
 * The same for both, so that apart from the colour only the corner tells the bellies apart.
 */
const BELLY = { y: -46 };

/**
 * What peeks out is drawn first and lies under the belly, so only the part beyond its edge shows.
 * The oval ends at 72 + 60 = 132, and the corner reaches past 138.
 */
const belly = (colour: string, ...peeking: string[]): Picture =>
  drawn(
    'belly',
    150,
    130,
    ...peeking,
    oval(72, 64, 60, 56, shade(colour)),
    oval(72, 59, 57, 53, colour),
    line('M40 30Q54 16 74 16', tint(colour, 0.4), 7),
  );

/** The pillow doesn't quite fit under the dress. */
const corner =
  shape('M84 74L140 98Q150 108 138 116L92 126Q78 124 76 104Z', '#d5dceb') +
  shape('M84 70L138 94Q146 102 136 110L92 120Q78 118 76 100Z', colours.white) +
  line('M106 84L100 116M124 92L120 112', colours.cool, 6);

/**
 * Refers to caught, which is defined further down. That works because the function is first called
 * after that definition; a call placed above it would throw.
 */
const expecting = (
  name: string,
  colour: string,
  face: Picture,
  bump: NodeData,
  x: number,
  hair: 'long' | 'bun',
) =>
  node(name, { x, y: -85, with: [use(Figure, { clips: name === 'second' ? [idle, caught] : [idle] })] }, [
    woman('person', { face, shirt: colour, skirt: colour, arms: ['hang', 'hips'], hair }, { scale: SIZE }, [
      bump,
    ]),
  ]);

/**
 * Its paths start at the woman's outer node, where her Figure sits. The belly flattens and fades
 * within 0.3 seconds, while the pillow is already on its way.
 */
const caught = clip('caught', 0.5, {
  'person/face': { frame: { 0: crying } },
  'person/belly2': { scaleX: { 0: 1, 0.3: [0.1, 'quadIn'] }, opacity: { 0: 255, 0.3: 0 } },
  person: { angle: { 0: 0, 0.15: 7, 0.35: -7, 0.5: 0 } },
});

const bump1 = picture('belly1', belly(colours.purple), BELLY);
/**
 * Its name is used by the caught clip, and the node itself is where the level listens for the
 * finger and lets the pillow start.
 */
const bump2 = picture('belly2', belly(colours.go, corner), BELLY);
const first = expecting('first', colours.purple, blushing, bump1, -175, 'bun');
const second = expecting('second', colours.go, innocent, bump2, 175, 'long');

/**
 * A radius of 52 on a side of 104 makes the panel a circle. The level activates both badges when
 * the pillow has arrived.
 */
const verdict = (name: string, shows: Picture, x: number) =>
  picture(name, panel(104, 104, colours.white, 52), { x, y: -85, active: false }, [
    picture('shows', shows, { width: 74 }),
  ]);
const ANode = verdict('hers', baby, -330 + 40);
const BNode = verdict('feathers', feather, 330 - 40);

const pillow = drawn(
  'pillow',
  200,
  140,
  shape(
    'M16 20Q100 38 184 20Q200 16 192 36Q178 76 192 118Q198 138 180 134Q100 118 20 134Q2 138 8 118Q22 76 8 36Q0 16 16 20Z',
    '#cdd5e6',
  ),
  shape(
    'M16 12Q100 30 184 12Q200 8 192 28Q178 68 192 110Q198 130 180 126Q100 110 20 126Q2 130 8 110Q22 68 8 28Q0 8 16 12Z',
    colours.white,
  ),
  line('M52 24Q58 68 52 114M100 28V110M148 24Q142 68 148 114', colours.cool, 7),
);
/**
 * This is where the pillow ends up, not where it starts. The level remembers the position on
 * loading, shrinks the pillow to 0 and later lets it grow on its way here from the belly.
 */
const imgPillow = picture('pillow', pillow, { x: 0, y: -350 });
const buttons = {
  a: answer('btnA', 'A', { x: -175, y: -480 }),
  b: answer('btnB', 'B', { x: 175, y: -480 }, true),
};

/**
 * The second speech starts at 1.6 seconds, well after the first at 0.2. The suspects are the inner
 * person nodes, the first child of each woman.
 */
export default level({
  words,
  scene: [
    hospital({ horizon: -220 }),
    first,
    second,
    ANode,
    BNode,
    typed('hungry', words.hungry.zh, { x: -180, y: 225 }, { delayTime: 0.2, tail: 'middle' }),
    typed('aching', words.aching.zh, { x: 180, y: 225 }, { delayTime: 1.6, tail: 'middle' }),
    buttons.a,
    buttons.b,
    imgPillow,
    evidenceTip,
  ],
  mark: { x: 0, y: -100 },
  rules: [
    Level_71,
    {
      touchPillowNode: bump2,
      imgPillow,
      ANode,
      BNode,
      woman4: second,
      tipNode: evidenceTip,
      suspects: [first, second].map(({ children }) => children[0]),
    },
  ],
  clicks: { onBtnClick: [buttons.a, buttons.b] },
});
