/*
 * Offers five surroundings for the boards and picks one by the number of the level. Each brings a
 * landscape, a plate for the cells, a colour for the line and two onlookers. They are kept as
 * functions, so a call builds just the one that is asked for, with nodes of its own.
 */
import cactus from 'noto:cactus';
import crab from 'noto:crab';
import hut from 'noto:hut';
import owl from 'noto:owl';
import coconutTree from 'noto:palm-tree';
import penguin from 'noto:penguin';
import rooster from 'noto:rooster';
import snowman from 'noto:snowman';
import tent from 'noto:tent';
import tractor from 'noto:tractor';
import { type NodeData, type Picture, picture } from '../../engine';
import { beach, box, colours, drawn, meadow, night, shade, snow, tint } from '../../look';

/** Where the cow is out and about. */
interface Pasture {
  place: NodeData;
  /** A cell's floor, and the colour of the line. */
  plate: Picture;
  /**
   * Has to stand out against the plate, on which it is drawn.
   */
  line: string;
  /** Two onlookers below the board. */
  things: readonly NodeData[];
}

/**
 * A darker box lies 6 units lower than the light one and shows as a thick lower edge, down to 129
 * of 132. The pale strip near the top makes the plate look raised.
 */
const plate = (colour: string): Picture =>
  drawn(
    'plate',
    128,
    132,
    box(3, 9, 122, 120, shade(colour), 22),
    box(3, 3, 122, 118, colour, 22),
    box(16, 9, 96, 9, tint(colour, 0.35), 5),
  );

/**
 * Same places in every landscape, near the lower corners, so that the room for the board stays
 * free.
 */
const onlookers = (left: Picture, right: Picture): NodeData[] => [
  picture('left', left, { x: -270, y: -510, width: 140 }),
  picture('right', right, { x: 265, y: -505, width: 140 }),
];

/** One after the other. */
export const pastureAt = (index: number): Pasture => makers[index % makers.length]();

/**
 * The order decides which level gets what: index 0 and index 5 both get the first meadow, index 7
 * the snow. Adding an entry shifts the landscapes of later levels. The list may stand below
 * `pastureAt`, since it is read only when that is called.
 */
const makers: readonly (() => Pasture)[] = [
  () => ({
    place: meadow({ horizon: 210, trees: 'none' }),
    plate: plate('#c5e88b'),
    line: colours.go,
    things: onlookers(rooster, tractor),
  }),
  () => ({
    place: beach({ horizon: 320, palm: false }),
    plate: plate('#fff0c4'),
    line: '#4a90d9',
    things: onlookers(crab, coconutTree),
  }),
  () => ({
    place: snow({ horizon: 120 }),
    plate: plate('#cfe8f5'),
    line: '#9b7ede',
    things: onlookers(penguin, snowman),
  }),
  () => ({
    place: meadow({
      horizon: 210,
      grass: '#e6b765',
      sky: '#ffe0c4',
      flowers: false,
      trees: 'none',
      sun: 'left',
    }),
    plate: plate('#f8dba0'),
    line: '#d9568a',
    things: onlookers(cactus, hut),
  }),
  () => ({
    place: night({ horizon: 200, moon: false }),
    plate: plate('#6aa596'),
    line: '#ffb84d',
    things: onlookers(owl, tent),
  }),
];
