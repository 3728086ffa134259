/*
 * Draws everything for a home in a tree: the forest, the door in two states, the lit hall behind
 * it, the owl that lives there and its window with and without a guest. Pictures that replace each
 * other come from one helper, `doorIn` or `windowWith`, so they have the same size and outline and
 * only the difference shows when the frame is swapped.
 */
import owl from 'noto:owl';
import {
  at,
  box,
  circle,
  colours,
  darkBackdrop,
  drawn,
  drawnRound,
  inside,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  silhouette,
  tint,
} from '../../look';

/**
 * Also colours the frames of the hall and the window, shaded twice, so that they look cut from the
 * same tree.
 */
const BARK = '#8a5f3f';
const DOOR = '#d8694a';
const GLOW = '#ffd98a';

/** An old tree at nightfall; its foot is broad enough for a home. */
export function oldTree() {
  // The parts are painted from back to front. The leaves come after the trunks and hide their
  // straight upper ends: the big trunk begins at 700, and the row of circles reaches down to at
  // least 706.
  const [far, near, leaves] = ['#4d8a78', '#3c6f5c', '#27504a'];
  // Takes the middle of the trunk, not its left edge: x 130 with width 44 covers 108 to 152.
  const trunk = (x: number, width: number): string => box(x - width / 2, 500, width, 900, '#41786a');
  return darkBackdrop(
    'old-tree',
    box(0, 0, 750, 2000, far),
    [50, 130, 640, 712].map((x, i) => trunk(x, 26 + (i % 2) * 18)).join(''),
    shape('M0 1270Q190 1210 375 1270T750 1250V2000H0Z', near),
    shape(
      'M118 700H632Q600 1000 640 1220Q660 1330 742 1376Q660 1390 580 1366Q480 1400 375 1384Q250 1402 170 1366Q90 1392 8 1376Q96 1330 112 1220Q150 1000 118 700Z',
      BARK,
    ),
    shape(
      'M560 700H632Q600 1000 640 1220Q660 1330 742 1376Q660 1390 580 1366Q600 1250 578 1120Q556 900 560 700Z',
      shade(BARK),
    ),
    line('M170 860Q190 980 168 1110M196 1180Q180 1270 140 1326M520 1160Q540 1260 560 1300', shade(BARK), 9),
    box(0, 0, 750, 640, leaves),
    row(8, (i) => circle(10 + i * 104, 640 + (i % 2) * 34, 84, leaves)),
    row(26, (i) =>
      oval(
        Math.round(20 + scattered(i) * 710),
        Math.round(1420 + scattered(i, 3) * 420),
        14,
        6,
        i % 3 ? '#4c8069' : '#d9a05b',
      ),
    ),
  );
}

/**
 * An arch 220 wide and 320 high that stands on its lower edge. It serves twice, as the painted
 * door and as the border that cuts the boards and bands.
 */
const outline = 'M0 320V110Q0 0 110 0T220 110V320Z';

/**
 * The bands start at -6, and the cut along the outline hides their round left ends, so they seem
 * to come from the hinge side. The extra shapes are drawn last, over the knob and the boards.
 */
const doorIn = (name: string, ...shapes: string[]) =>
  drawn(
    name,
    220,
    320,
    shape(outline, DOOR),
    inside(
      'tree-door',
      shape(outline, DOOR),
      row(3, (i) => line(`M${55 + i * 55} 0V320`, shade(DOOR), 5)) +
        box(-6, 70, 150, 20, colours.steel, 10) +
        box(-6, 244, 150, 20, colours.steel, 10),
    ),
    circle(186, 180, 14, shade(colours.yellow)) + circle(184, 177, 12, colours.yellow),
    ...shapes,
  );

/** At rest, and while it trembles. */
export const door = [
  doorIn('door'),
  doorIn(
    'door-knocked',
    line('M30 40Q14 60 14 96M20 16Q2 32 -4 60M190 40Q206 60 206 96', tint(DOOR, 0.55), 6),
    line('M90 150l-16 -14M130 150l16 -14M110 140v-20', tint(DOOR, 0.55), 6),
  ),
];

/** What is behind the door. */
export const hall = drawn(
  'hall',
  260,
  344,
  shape('M0 344V130Q0 0 130 0T260 130V344Z', shade(shade(BARK))),
  shape('M20 344V132Q20 22 130 22T240 132V344Z', GLOW),
  shape('M20 290H240V344H20Z', shade(GLOW)),
  circle(130, 76, 20, '#fff3cf') + line('M130 24V58', shade(BARK), 5),
);

/** It was about to go to bed. */
export const host = drawnRound(
  'host',
  { left: -4, top: 0, right: 164, bottom: 196 },
  placed(owl, 80, 122, 146),
  shape('M40 66Q54 18 112 22Q146 28 150 76Q132 50 116 54L120 70Q80 54 40 66Z', colours.blue),
  shape('M36 62Q80 44 124 66Q128 78 120 82Q80 62 42 78Q32 74 36 62Z', '#fffdf8'),
  circle(150, 84, 12, '#fffdf8'),
);

/**
 * The guest is cut to the pane of radius 77 and the bars are drawn after it, so it appears to sit
 * inside. The frame is the ring that remains between 77 and 94.
 */
const windowWith = (name: string, guest: string) =>
  drawn(
    name,
    190,
    190,
    circle(95, 95, 94, shade(shade(BARK))),
    circle(95, 95, 77, GLOW),
    inside('tree-window', circle(95, 95, 77, GLOW), guest),
    line('M95 18V172M18 95H172', shade(shade(BARK)), 7),
  );
/** A lit window: somebody sits behind it. */
export const window = windowWith('window', placed(silhouette(owl, '#7a4a2a'), 95, 118, 140));
/**
 * Shown from the moment the owl appears at the door, so that it isn't seen in two places.
 */
export const emptyWindow = windowWith('empty-window', '');

/** Rays round a knuckle. */
export const knock = drawn(
  'knock',
  140,
  140,
  row(8, (i) => at(70, 70, line('M0 -40V-60', '#fff3cf', 10), 1, i * 45)),
);
