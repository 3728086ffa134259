/*
 * Builds the same nursery twice, bright with a crying baby and dark with a sleeping one, and hangs
 * two curtains and a rod in front. Level_994 places the curtains, follows the fingers and, when
 * both are closed, switches from the bright room to the dark one. The sizes here and the closed
 * positions there have to agree.
 */
import bottle from 'noto:baby-bottle';
import crying from 'noto:loudly-crying-face';
import rattle from 'noto:musical-notes';
import sleeping from 'noto:sleeping-face';
import bear from 'noto:teddy-bear';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  beam,
  bedroom,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  shade,
  shadow,
  sunRays,
  tint,
} from '../../look';
import { swish } from '../../sound';
import { Level_994 } from './level';
import words from './words';

/**
 * Closed at -180 and 196, the curtains of width 376 meet at x 8, the middle of the window.
 * Together they cover -368 to 384, and the window takes up -272 to 288 of that.
 */
const WINDOW = { x: 8, y: 130, width: 560, height: 330 };

/**
 * The inset of 16 leaves a white frame around the sky. The bar at 272, 16 wide, is centred for a
 * width of 560 and must be moved by hand if WINDOW.width changes.
 */
const pane = (sky: string, light: string) =>
  drawn(
    `pane${sky}`,
    WINDOW.width,
    WINDOW.height,
    box(0, 0, WINDOW.width, WINDOW.height, colours.white, 16),
    box(16, 16, WINDOW.width - 32, WINDOW.height - 32, sky, 8),
    circle(400, 120, 66, light),
    box(272, 10, 16, WINDOW.height - 20, colours.white),
  );
/** From the window sill to the floor. */
const beams = drawn('beams', 750, 480, beam('M110 0H656L750 480H0Z', '#fff6c4', 0.7));

/** A cot with somebody in it. */
const cot = (name: string, face: typeof crying) =>
  node(name, { y: -290 }, [
    picture('head', face, { x: -168, y: 66, width: 150 }),
    picture(
      'cot',
      drawn(
        'cot',
        520,
        230,
        shadow(260, 214, 240),
        box(176, 46, 320, 120, shade(colours.cool), 40),
        box(176, 40, 320, 116, colours.cool, 40),
        oval(230, 80, 22, 22, tint(colours.cool, 0.5)),
        oval(330, 104, 22, 22, tint(colours.cool, 0.5)),
        oval(420, 70, 22, 22, tint(colours.cool, 0.5)),
        row(11, (i) => box(16 + i * 47, 84, 16, 116, colours.white, 8)),
        box(0, 76, 520, 20, colours.white, 10),
        box(0, 184, 520, 20, shade(colours.paper), 10),
      ),
    ),
  ]);

/** So wide that they just meet when both are closed: who draws one to the middle has closed it. */
const curtain = (name: string) =>
  picture(
    name,
    drawn(
      'curtain',
      376,
      470,
      box(0, 0, 376, 460, colours.purple, 16),
      row(6, (i) =>
        line(`M${40 + i * 64} 14Q${30 + i * 64} 240 ${44 + i * 64} 450`, shade(colours.purple), 12),
      ),
      row(8, (i) => circle(23 + i * 47, 456, 14, tint(colours.purple, 0.4))),
    ),
    { y: 110 },
  );

/**
 * The beams are 480 high, so their centre lies 240 below the sill: 130 - 165 - 240 = -275. The
 * rays share the height of the sun in the pane, 130 + 165 - 120 = 175.
 */
const m1 = node('bright', {}, [
  bedroom({ window: false, horizon: -230 }),
  picture('day', pane('#bfe9ff', colours.yellow), WINDOW),
  picture('rays', sunRays(), { x: 148, y: 175, width: 220, opacity: 120 }),
  picture('beams', beams, { y: WINDOW.y - WINDOW.height / 2 - 240 }),
  cot('awake', crying),
  picture('bear', bear, { x: 270, y: -490, width: 130 }),
  picture('bottle', bottle, { x: -260, y: -500, width: 110 }),
]);
/**
 * Bear and bottle stand exactly where they do in the bright room, so the switch changes the light
 * and the baby but not the furniture. No pane is needed, as the curtains are shut by the time this
 * is shown.
 */
const m2 = node('dark', { active: false }, [
  bedroom({ window: false, night: true, horizon: -230 }),
  cot('asleep', sleeping),
  picture('notes', rattle, { x: 90, y: -60, width: 90, opacity: 150 }),
  picture('bear', bear, { x: 270, y: -490, width: 130 }),
  picture('bottle', bottle, { x: -260, y: -500, width: 110 }),
]);
/**
 * No x is given, because onLoad sets it to -430 and 430. The inner edges then lie at -242 and 242
 * and leave most of the window free.
 */
const m3 = curtain('leftCurtain');
const m4 = curtain('rightCurtain');
/**
 * Placed last in the scene, at y 338, it hides the upper edge of the curtains at 345.
 */
const rod = drawn('rod', 750, 30, box(0, 4, 750, 18, colours.wood, 9));

/**
 * With severalFingers both curtains can be drawn at the same time.
 */
export default level({
  words,
  scene: [m1, m2, m3, m4, picture('rod', rod, { y: 338 })],
  // Readable by day and by night.
  prompt: { color: colours.ink, style: { outline: colours.white, outlineWidth: 8 } },
  severalFingers: true,
  rules: [Level_994, { m1, m2, m3, m4, kvorb_qev_curtain: swish }],
});
