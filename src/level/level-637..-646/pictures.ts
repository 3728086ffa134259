/*
 * Draws the soldiers, sword, roads, lights, arrows and number plates of these levels as SVG
 * shapes. What looks the same everywhere is a constant, while what depends on colour, size or map
 * is a function. Parts are painted in the order in which they are passed, so a later one covers an
 * earlier one.
 */
import type { PathGraph } from '../../component/num-soldier';
import type { Picture } from '../../engine';
import { at, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

const INK = '#3b2a22';

/** A tin soldier, 100 wide; the big ones wear a plume. */
export function soldierPicture(colour: string, isEnemy: boolean, isBig: boolean): Picture {
  // Painted before the head and the helmet, whose top is at 18, so the foot of the plume or knob
  // vanishes behind the helmet.
  const plume = isBig
    ? shape('M50 20Q30 -6 60 2Q84 4 74 20Z', isEnemy ? '#3b4352' : colours.yellow) +
      line('M50 24V12', shade(colour), 5)
    : circle(50, 19, 6, shade(colour));
  const horns = shape('M26 40Q10 34 12 16Q22 28 34 28ZM74 40Q90 34 88 16Q78 28 66 28Z', '#f3e7cf');
  const brows = line('M34 46L46 51M66 46L54 51', INK, 5);
  return drawn(
    'soldier',
    100,
    130,
    oval(36, 120, 15, 9, INK) + oval(64, 120, 15, 9, INK),
    box(24, 72, 52, 46, shade(colour), 18),
    box(26, 70, 46, 42, colour, 16),
    box(24, 92, 52, 9, colours.paper),
    box(44, 89, 12, 15, colours.yellow, 3),
    plume,
    isEnemy ? horns : '',
    circle(50, 50, 29, shade(colours.skin)),
    circle(49, 49, 26, colours.skin),
    shape('M18 48Q18 18 50 18Q82 18 82 48Q66 38 50 38T18 48Z', shade(colour)),
    shape('M22 42Q24 22 50 22Q76 22 78 42Q62 34 50 34T22 42Z', colour),
    isEnemy ? brows : '',
    circle(41, 56, 4.5, INK) + circle(60, 56, 4.5, INK),
    isEnemy ? line('M44 70Q51 65 58 70', INK, 4) : line('M43 66Q51 73 59 66', INK, 4),
  );
}

/** A wooden sword, held at its lower end. */
export const sword = drawn(
  'sword',
  40,
  100,
  box(14, 4, 12, 66, '#c98f5f', 6),
  box(16, 6, 5, 60, '#e8bd8c', 3),
  box(4, 66, 32, 9, '#8a5a33', 4),
  box(15, 72, 10, 22, '#8a5a33', 5),
  circle(20, 84, 10, colours.skin),
);

/** The roads of a map; (0, 0) of the scene lies at (375, 330). */
export function roads(graph: PathGraph, attack: PathGraph, earth: string, enemies: number): Picture {
  // Heights grow upwards in the scene but downwards in the picture, so y is subtracted: the start
  // at (0, 222) becomes "375 108".
  const spot = ([x, y]: readonly [number, number]) => `${Math.round(x + 375)} ${Math.round(330 - y)}`;
  // Each graph looks up its own ids, since both may hold the same one: in -637 spot 5 leads
  // nowhere on the map, but to 6 in the attack graph.
  const links = [graph, attack].flatMap((map) =>
    Object.values(map).flatMap(({ pos, leftPath, rightPath }) =>
      [leftPath, rightPath].filter((id) => map[id]).map((id) => `M${spot(pos)}L${spot(map[id].pos)}`),
    ),
  );
  // One single path for all links: the replace below changes just the first '<path', and so dashes
  // every road.
  const d = links.join('');
  // The corner radius grows with the box, which keeps the rim 6 wide all round, like that of the
  // roads: (56 - 44) / 2.
  const field = (grow: number, colour: string) =>
    box(375 - 355 - grow, 330 + 400 - grow, 710 + 2 * grow, 186 + 2 * grow, colour, 70 + grow);
  // Both dark layers come before both light ones, so no rim cuts across a junction or the mouth of
  // a road.
  return drawn(
    'roads',
    750,
    950,
    line(d, shade(earth), 56) + field(6, shade(earth)),
    line(d, earth, 44) + field(0, earth),
    line(d, tint(earth, 0.35), 8).replace('<path', '<path stroke-dasharray="2 26"'),
    row(enemies * 3, (index) => oval(70 + index * 53, 890 + (index % 3) * 8, 9, 4, tint(earth, 0.3))),
  );
}

/** A fallen soldier leaves a puff and a star. */
export const cloudlet = drawn(
  'cloudlet',
  70,
  70,
  circle(35, 35, 32, '#f4f1ec'),
  circle(28, 28, 18, '#ffffff'),
);
/**
 * Eight rays, 45 degrees apart, make a full turn. Their inner corners lie about 13.4 from the
 * middle, hidden under the disc of radius 15.
 */
export const spark = drawn(
  'spark',
  90,
  90,
  row(8, (index) => at(45, 45, shape('M-6 -12L0 -44L6 -12Z', colours.yellow), 1, index * 45)),
  circle(45, 45, 15, '#ffffff'),
);
export const arrow = drawn(
  'arrow',
  50,
  44,
  shape('M6 6H44L25 40Z', shade(colours.go)),
  shape('M12 8H38L25 32Z', colours.go),
);
export const swipeArrow = drawn(
  'swipeArrow',
  150,
  60,
  line('M136 30H24M44 12L22 30L44 48', 'rgba(255,255,255,.85)', 13),
);

/** Tin soldiers stand on a plate, which has their number. */
export const plate = (width: number, height: number, colour: string): Picture =>
  drawn(
    'plate',
    width,
    height,
    box(0, 4, width, height - 4, shade(colour), 14),
    box(0, 0, width, height - 5, colour, 14),
    box(4, 3, width - 8, height - 12, colours.paper, 11),
  );
