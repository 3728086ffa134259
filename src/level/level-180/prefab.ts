/*
 * Builds three grey figures on pedestals, each with a hat for coins: two of stone and one living
 * performer with clips for his face and posture. The stone ones are plain buttons whose taps go to
 * oKbtn, while the performer is a Figure that Level_180 listens to and animates. The coin is
 * layered between the backs and the fronts of the hats, so it seems to drop inside. What sets the
 * performer apart is that he moves and has no bird on him.
 */
import bird from 'noto:bird';
import blinking from 'noto:expressionless-face';
import peeking from 'noto:face-with-rolling-eyes';
import grinning from 'noto:grinning-face-with-smiling-eyes';
import neutral from 'noto:neutral-face';
import { level } from '../../component/level';
import { button, clip, Figure, label, type NodeData, node, picture, use } from '../../engine';
import {
  bubble,
  coin,
  colours,
  drawn,
  greyed,
  king,
  oval,
  pedestal,
  person,
  queen,
  redrawn,
  shadow,
  shape,
  street,
  TAIL,
} from '../../look';
import { pop } from '../../sound';
import { Level_180, SQUINT } from './level';
import words from './words';

/** Where the figures stand, and how far they reach above their soles. */
const [FEET, HALF] = [-246, 159];
/**
 * The last place belongs to the living statue; the first two are for stone.
 */
const PLACES = [-238, 0, 238];

const stand = pedestal(200, 124, '#d8d2c8');

/** A hat for coins lies upside down on the ground: what is thrown in lands between its back and its front. */
const hatBack = drawn(
  'hat-back',
  160,
  100,
  shadow(80, 90, 70),
  oval(80, 32, 78, 26, '#5b3d30'),
  oval(80, 30, 54, 16, '#382520'),
);
/**
 * Uses the same 160 by 100 canvas as the back, so both halves meet when they are put at one point.
 * The last shape is the near half of the rim, with the radii of the back's ovals: 78 by 26
 * outside, 54 by 16 inside.
 */
const hatFront = drawn(
  'hat-front',
  160,
  100,
  shape('M28 36Q32 94 56 94H104Q128 94 132 36Q80 66 28 36Z', '#6b4a3a'),
  shape('M29 52Q80 84 131 52L129 66Q80 96 31 66Z', colours.red),
  shape('M2 30A78 26 0 0 0 158 30H134A54 16 0 0 1 26 30Z', '#7d5846'),
);

/**
 * The origin lies 128 above the soles, so that the box for taps covers figure and pedestal. The
 * figure is lowered by the same 128 to make up for it: -246 + 128 + 31 = -87, the height at which
 * the performer's figure stands as well.
 */
const stone = (name: string, x: number, figure: NodeData, perch: { x: number; y: number }): NodeData =>
  node(name, { x, y: FEET + 128, width: 200, height: 380, with: [button()] }, [
    picture('stand', stand, { y: -184 }),
    redrawn(figure, greyed),
    picture('bird', bird, { ...perch, width: 84 }),
  ]);
const standing = { y: HALF - 128 };

/**
 * The clips swap whole frames, so these have to be grey already, or the face would turn coloured
 * in the middle of a clip.
 */
const faces = {
  still: greyed(neutral),
  blink: greyed(blinking),
  peek: greyed(peeking),
  glad: greyed(grinning),
};
/**
 * The paths go by node names, so the performer's child has to be called figure. Two equal angles
 * at 0 and 2.3 hold him straight; then he wobbles to 2.5 and -2 degrees while he blinks.
 */
const still = clip(
  'still',
  3.4,
  {
    'figure/face': {
      frame: {
        0: faces.still,
        1.6: faces.peek,
        2.3: faces.blink,
        2.5: faces.still,
        2.7: faces.blink,
        2.9: faces.still,
      },
    },
    figure: { angle: { 0: 0, 2.3: 0, 2.4: 2.5, 2.55: -2, 2.7: 0 } },
  },
  0,
);
/**
 * Ends upright exactly at SQUINT, when the level switches back to the still clip. A fixed number
 * here would make him jump once SQUINT changes.
 */
const squints = clip('squints', SQUINT, {
  'figure/face': { frame: { 0: faces.blink, 0.2: faces.still, 0.4: faces.blink, 0.6: faces.still } },
  figure: { angle: { 0: 0, 0.15: 5, 0.9: 5, [SQUINT]: 0 } },
});
const thanks = clip('thanks', 0.2, { 'figure/face': { frame: { 0: faces.glad } } });
const artist = person(
  'figure',
  {
    face: neutral,
    shirt: colours.mint,
    trousers: colours.blue,
    detail: 'tie',
    detailColour: colours.red,
    hat: 'top',
    hatColour: colours.red,
    arms: ['hang', 'hips'],
  },
  { y: HALF },
);
/**
 * The origin is at his soles, near the lower edge of the box, so the stretch of his bow grows
 * upwards and his feet stay on the pedestal.
 */
const personNode = node(
  'artist',
  {
    x: PLACES[2],
    y: FEET,
    width: 190,
    height: 380,
    anchorY: 0.05,
    with: [use(Figure, { clips: [still, thanks, squints] })],
  },
  [redrawn(artist, greyed)],
);

const hatAt = { y: FEET - 176, width: 150 };
/**
 * Backs and fronts are separate lists because the coin has to come between them in the scene.
 */
const backs = PLACES.map((x, index) => picture(`hat${index}`, hatBack, { x, ...hatAt }));
const fronts = PLACES.map((x, index) => picture(`front${index}`, hatFront, { x, ...hatAt }));
/**
 * Reaches from the hat to above his head, so a coin dropped on his face is taken as well. The
 * origin is in the opening of the hat, where the coin comes to rest.
 */
const m2 = node('place', { x: PLACES[2], y: FEET - 150, width: 190, height: 580, anchorY: 0.09 });
const m1 = picture('coin', coin, { x: -20, y: -545, width: 92 });
/**
 * Mirrored to point the tail at the performer on the right; the label is mirrored once more so
 * that its words read normally. The level's tween ends at scaleX -1 and relies on this.
 */
const dialogueNode = picture(
  'thanks',
  bubble(270, 106, 'left'),
  { x: 66, y: 196, scaleX: -1, active: false },
  [label('words', words.thanks.zh, { y: TAIL / 2, width: 230, height: 70, size: 42, scaleX: -1 })],
);

const statues = [
  stone('statue0', PLACES[0], king('figure', { face: neutral, arms: ['hips', 'hang'] }, standing), {
    x: 62,
    y: 236,
  }),
  stone('statue1', PLACES[1], queen('figure', { face: neutral, arms: 'hold' }, standing), { x: 56, y: 42 }),
];

export default level({
  words,
  scene: [
    street({
      horizon: -215,
      road: false,
      sky: '#ffdcc2',
      houses: ['#f2b98f', '#d9a5b8', '#eec58a', '#b9a8d9'],
    }),
    ...statues,
    picture('stand2', stand, { x: PLACES[2], y: FEET - 56 }),
    personNode,
    ...backs,
    m2,
    m1,
    ...fronts,
    dialogueNode,
  ],
  mark: { x: -10, y: -520 },
  rules: [
    Level_180,
    {
      m1,
      m2,
      dialogueNode,
      bulletSound: pop,
      personNode,
      artist: personNode.get(Figure),
    },
  ],
  clicks: { oKbtn: statues },
});
