import noto from 'noto:check-mark-button';
import {
  NodeData,
  node,
  type Picture,
  type Point,
  PolygonCollider,
  picture,
  type Sprite,
  scaled,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { card, colours, silhouette, slot } from '../../look';
import { sparkle } from '../../sound';
import { GLOW, sheet } from '../consultation';
import { type LevelScene, level } from '../level';
import { foundRing, SearchGlass, searchGlass } from '../search-glass';
import { glass, Level_32 } from '../two-glasses';
import { Level_33 } from './rules';
import { Level_368, Level_369 } from './spotted';

/** Something carried in secret. */
interface Secret {
  frame: Picture;
  x: number;
  y: number;
  width?: number;
  angle?: number;
}

interface Frisking {
  words: LevelWords;
  ground: NodeData<Sprite>;
  /** Who carries it all. */
  suspect: { frame: Picture; width: number; x?: number; y?: number };
  things: readonly Secret[];
  colour?: string;
}

const RADIUS = 118;
/** The boxes for what is found: their side, what lies between them, and their height. */
const [BOX, GAP, BOXES_Y] = [108, 16, 254];

const suspectOf = ({ frame, width, x = 0, y = -110 }: Frisking['suspect'], look = frame) =>
  picture('suspect', look, { x, y, width });

/** What a glass shows: somebody's shape in blue, and what is in there in all its colours. */
function seenThrough({ suspect, things }: Frisking) {
  const seen = things.map(({ frame, x, y, width = 88, angle = 0 }, index) =>
    picture(`seen${index}`, frame, { x, y, width, angle }),
  );
  return { seen, layer: [sheet(), suspectOf(suspect, silhouette(suspect.frame, GLOW)), ...seen] };
}

/** The boxes above, each with its tick, and the things that will fly there. */
function boxesFor(things: readonly Secret[]) {
  const boxNodes = things.map((_, index) =>
    picture(
      `box${index}`,
      slot(BOX, BOX),
      { x: (index - (things.length - 1) / 2) * (BOX + GAP), y: BOXES_Y },
      [picture('right', noto, { x: 40, y: -40, width: 44, active: false })],
    ),
  );
  const rack = picture('rack', card(things.length * (BOX + GAP) + GAP, BOX + 2 * GAP), { y: BOXES_Y });
  const items = things.map((thing, index) => {
    const { frame, x, y, width = 88, angle = 0 } = thing;
    const outline = use(PolygonCollider, { points: outlineOf(width) });
    return picture(`thing${index}`, frame, { x, y, width, angle, opacity: 0, zIndex: 2, with: [outline] });
  });
  const boxIcons = things.map(({ width = 88 }) => ({ x: 0, y: 0, z: 82 / width, w: 0 }));
  const [weapon1, weapon2 = null, weapon3 = null] = items;
  return { items, rack: [rack, ...boxNodes], parts: { boxNodes, boxIcons, weapon1, weapon2, weapon3 } };
}

/** What the glasses have to show of a thing. What is long is slender, and points to the upper right. */
function outlineOf(width: number): Point[] {
  const [length, breadth] = width < LONG ? [width, width] : [0.94 * width, 0.24 * width];
  return Array.from({ length: 20 }, (_, index) => {
    const angle = (index / 20) * 2 * Math.PI;
    const [along, across] = [Math.cos(angle) * length, Math.sin(angle) * breadth];
    return scaled({ x: along - across, y: along + across }, Math.SQRT1_2 / 2);
  });
}

/** From this width on, a thing shows only in two glasses at once. */
const LONG = 280;

const MARK = { x: 0, y: -420 };
/** Beside the one glass. */
const ASIDE = { x: -170, y: -440 };

/** One glass, and things that are small enough for it. */
export function frisking(look: Frisking): LevelScene {
  const { words, ground, suspect, things, colour = colours.go } = look;
  const { seen, layer } = seenThrough(look);
  const moveNode1 = searchGlass('glass', layer, { x: 130, y: -430, colour, radius: RADIUS });
  const [lens] = moveNode1.children;
  const roleNode = suspectOf(suspect);
  const { items, rack, parts } = boxesFor(things);
  return level({
    words,
    scene: [ground, roleNode, moveNode1, ...rack, ...items],
    mark: ASIDE,
    rules: [
      Level_33,
      {
        ...parts,
        seen1: seen,
        roleNode,
        moveNode1,
        roleParentNode1: lens.children[0],
        glassRealRect: lens,
      },
    ],
  });
}

/** Two glasses: the last of the things is long and slanting, and shows only in both together. */
export function friskingWithTwo({ things: carried, ...look }: Frisking): LevelScene {
  const { words, ground, suspect } = look;
  const things = carried.map((thing, index) =>
    index < carried.length - 1 ? thing : { width: LONG, ...thing },
  );
  const [first, second] = [seenThrough({ ...look, things }), seenThrough({ ...look, things })];
  const one = glass(1, first.layer, { x: 150, y: -440, colour: colours.go });
  const two = glass(2, second.layer, { x: -150, y: -440, colour: colours.cool });
  const roleNode = suspectOf(suspect);
  const { items, rack, parts } = boxesFor(things);
  return level({
    words,
    scene: [ground, roleNode, two.scene, one.scene, ...rack, ...items],
    mark: MARK,
    rules: [
      Level_32,
      {
        ...parts,
        seen1: first.seen,
        seen2: second.seen,
        roleNode,
        maskMove2: one.layer,
        roleParentNode1: two.layer,
        glassBox1: one.glassBox,
        glassBox2: two.glassBox,
        glassRealRect1: one.glassRealRect,
        glassRealRect2: two.glassRealRect,
      },
    ],
  });
}

interface Figure {
  frame: Picture;
  x: number;
  y: number;
  width: number;
}
const standing = (name: string, { frame, ...place }: Figure) => picture(name, frame, place);

/** The same places through a glass: dark shapes, and what is in them. */
const opened = (figures: readonly Figure[], secrets: readonly Secret[]) => [
  ...figures.map((figure, index) =>
    standing(`shape${index}`, { ...figure, frame: silhouette(figure.frame, GLOW) }),
  ),
  ...secrets.map(({ width = 88, frame, ...place }, index) =>
    picture(`secret${index}`, frame, { ...place, width }),
  ),
];

interface LineUp {
  words: LevelWords;
  ground: NodeData<Sprite>;
  figures: readonly Figure[];
  /** What the glass shows; in a search for one spot the first of them is it. */
  secrets: readonly Secret[];
  colour?: string;
  /** What lies under their feet, and what hides them. */
  underfoot?: readonly NodeData[];
  ahead?: readonly NodeData[];
}

/** Several stand side by side, and one of them has something to hide. */
export function lineUp(
  { words, ground, figures, secrets, colour = colours.cool, underfoot = [], ahead = [] }: LineUp,
  disguise?: { levelID: number; behind: Figure },
): LevelScene {
  const [{ x, y }] = secrets;
  const rightCheckNode = node('spot', { x, y, width: 60, height: 60 });
  const place = { x: 190, y: -430, colour, radius: RADIUS };
  const scene = searchGlass('glass', [...opened(figures, secrets), rightCheckNode], place);
  const [lens, rim] = scene.children;
  // The ground shines through from behind the figures, and moves with them.
  const bottomNode = node('bottom', { x: -place.x, y: -place.y }, [sheet()]);
  const window = new NodeData(lens.name, lens.values, lens.components, [bottomNode, lens.children[0]]);
  const seen = use(SearchGlass, { seen: window.children });
  const glassNode = new NodeData(scene.name, scene.values, [seen], [window, rim]);
  const nodes = figures.map((figure, index) => standing(`figure${index}`, figure));
  const redCirle = picture('ring', foundRing(64), { x, y, active: false });
  return level({
    words,
    scene: [
      ground,
      ...underfoot,
      ...(disguise ? [standing('unmasked', disguise.behind)] : []),
      ...nodes,
      ...ahead,
      glassNode,
      redCirle,
    ],
    mark: MARK,
    rules: [
      Level_368,
      {
        glassBox1: rim,
        roleParentNode1: lens.children[0],
        bottomNode,
        glassRealRect: window,
        rightCheckNode,
        redCirle,
        figures: nodes,
        starSound: sparkle,
        ...(disguise && { levelID: disguise.levelID }),
      },
    ],
  });
}

/** A room full of things, and three of them hide a treasure. */
export function treasureHunt({
  words,
  ground,
  figures,
  secrets,
  colour = colours.purple,
  underfoot = [],
}: LineUp): LevelScene {
  const things = secrets.slice(0, 3);
  const inside = [sheet(), ...opened(figures, secrets)];
  const moveNode1 = searchGlass('glass', inside, { x: 190, y: -440, colour, radius: RADIUS });
  const [lens] = moveNode1.children;
  const { items, rack, parts } = boxesFor(things);
  const nodes = figures.map((figure, index) => standing(`figure${index}`, figure));
  return level({
    words,
    scene: [ground, ...underfoot, ...nodes, moveNode1, ...rack, ...items],
    mark: MARK,
    rules: [
      Level_369,
      {
        ...parts,
        seen1: inside.slice(1 + figures.length, 4 + figures.length),
        figures: nodes,
        moveNode1,
        roleParentNode1: lens.children[0],
        glassRealRect: lens,
      },
    ],
  });
}
