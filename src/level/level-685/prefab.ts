/*
 * Draws a bear with a zip and a mouse at a steering wheel inside. The handle's place along its way
 * sets the fraction of a paused clip, which scales the opening from nothing to full size, so
 * pulling back up closes it again. The start of the handle and the empty end node give the rules
 * the two limits of the pull. Once the zip is fully open, a second clip moves the driver and the
 * head.
 */
import bearFace from 'noto:bear-face';
import mousePicture from 'noto:mouse-face';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  oval,
  row,
  shade,
  shape,
  stage,
  tint,
} from '../../look';
import { Level_685 } from './level';
import words from './words';

const FUR = '#855c52';
const BELLY = '#c59a84';
/** At the lower end the pull hangs over the end of the zip. */
const [TOP, BOTTOM] = [-20, -300];

/**
 * The head is a picture of its own, so that it can tilt at the win. The 24 teeth alternate between
 * x 268 and 280 and so meet on the middle line of the box, which runs from -20 to 580.
 */
const body = drawnRound(
  'body',
  { left: -20, top: 0, right: 580, bottom: 620 },
  oval(280, 596, 230, 22, 'rgba(0,0,0,.16)'),
  line('M120 150Q20 200 36 330', shade(FUR), 104),
  line('M440 150Q540 200 524 330', shade(FUR), 104),
  box(110, 480, 140, 116, shade(FUR), 50),
  box(310, 480, 140, 116, shade(FUR), 50),
  oval(280, 310, 214, 260, FUR),
  oval(280, 330, 152, 206, BELLY),
  line('M280 96V476', shade(BELLY), 10),
  row(24, (i) => box(i % 2 ? 280 : 268, 100 + i * 15.5, 12, 7, colours.grey, 2)),
);
/**
 * The three lamps sit at x 62, 115 and 168, evenly about the middle of the 230 wide drawing.
 */
const opening = drawn(
  'opening',
  230,
  350,
  shape('M115 0Q246 180 210 300Q180 350 115 350T20 300Q-16 180 115 0Z', colours.grey),
  shape('M115 12Q232 180 198 292Q172 338 115 338T32 292Q-2 180 115 12Z', '#3a2730'),
  row(3, (i) => circle(62 + i * 53, 296, 11, [colours.red, colours.yellow, colours.fresh][i])),
  line('M50 264H180', '#64485a', 10),
);
const wheel = drawn(
  'wheel',
  110,
  110,
  `<circle cx="55" cy="55" r="44" fill="none" stroke="${colours.steel}" stroke-width="16"/>`,
  line('M55 55V96M55 55L20 34M55 55L90 34', colours.steel, 12),
  circle(55, 55, 13, colours.yellow),
);

/**
 * Lasts one second, so a fraction of the way is also a time in the clip. At 0.1 the slit is
 * already 0.16 wide and 0.12 high.
 */
const opens = clip('opens', 1, {
  opening: { scaleX: { 0: 0, 0.1: 0.16, 1: 1 }, scaleY: { 0: 0, 0.1: 0.12, 1: 1 } },
});
/**
 * Paused, because the handle and not the clock moves it. The opening hangs from its upper edge and
 * grows downwards with the zip; its scale of 0 agrees with the clip at fraction 0. Mouse and wheel
 * are its children and grow with it.
 */
const inside = node('inside', { y: TOP + 20, with: [use(Figure, { clips: [opens], paused: true })] }, [
  picture('opening', opening, { anchorY: 1, scale: 0 }, [
    node('driver', { y: -200 }, [
      picture('mouse', mousePicture, { y: 36, width: 124 }),
      picture('wheel', wheel, { y: -50, width: 96 }),
    ]),
  ]),
]);

const pull = drawn(
  'pull',
  70,
  120,
  box(16, 4, 38, 44, shade(colours.yellow), 10),
  box(16, 0, 38, 42, colours.yellow, 10),
  shape('M28 34H42L52 104Q52 118 35 118T18 104Z', shade(colours.yellow)),
  shape('M29 34H41L49 102Q49 112 35 112T21 102Z', tint(colours.yellow, 0.2)),
  oval(35, 96, 7, 8, shade(colours.yellow)),
);
/**
 * Larger than the drawn pull, which gives the finger more to grab. It has to start at TOP, as the
 * rules take its first y for the upper limit.
 */
const handle = node('handle', { y: TOP, width: 130, height: 150 }, [picture('pull', pull, { y: -22 })]);
/**
 * Shows nothing; the rules read its y as the lower limit, 280 below the start.
 */
const end = node('end', { y: BOTTOM });

/**
 * The paths follow the node names from the level down, so renaming a node in between breaks them.
 * The head stays tilted at the end, while the driver comes back to 0.
 */
const waves = clip('waves', 0.9, {
  'inside/opening/driver': { angle: { 0: 0, 0.2: 12, 0.4: -12, 0.6: 12, 0.8: 0 } },
  head: { angle: { 0: 0, 0.3: [-9, 'backOut'], 0.9: -9 } },
});

/**
 * The handle comes last, so the pull stays in front of the growing opening.
 */
export default level({
  words,
  scene: [
    stage({ horizon: -330, curtain: '#3f8f86', wall: '#2f4d63' }),
    picture('body', body, { y: -190 }),
    picture('head', bearFace, { y: 150, width: 290 }),
    inside,
    end,
    handle,
  ],
  mark: { x: 230, y: -490 },
  rules: [Level_685, { m1: handle, m2: end, spine: inside.get(Figure) }],
  atTheWin: waves,
});
