import { colourNumber, colourText, mixed } from '../engine/colour';

/** The house's colours. Buttons, cards, rooms and clothes are made of these. */
export const colours = {
  // the game itself
  paper: '#fff7e6',
  ink: '#493222',
  go: '#ff7a45',
  warm: '#ffb84d',
  cool: '#5ac8fa',
  fresh: '#7ed36f',
  locked: '#ece3d2',
  // places
  sky: '#c9ecff',
  grass: '#a8dd74',
  meadow: '#8fcf5a',
  wall: '#ffe6c7',
  floor: '#d9a066',
  wood: '#a87040',
  water: '#7cc9f2',
  sand: '#f7dfa5',
  night: '#33407a',
  // clothes and things
  red: '#e8635c',
  pink: '#f0799f',
  orange: '#ff9d5c',
  yellow: '#ffd25e',
  green: '#5cb874',
  mint: '#8fdcc0',
  blue: '#4a90d9',
  navy: '#34508a',
  purple: '#9b7ede',
  plum: '#7b3f61',
  brown: '#8a5a33',
  grey: '#a7b0ba',
  steel: '#3b4352',
  white: '#ffffff',
  /** Hands, in the yellow of the faces. */
  skin: '#fcc62f',
} as const;

/** Shades that were picked by eye; all others are mixed. */
const PICKED: Record<string, string> = {
  [colours.paper]: '#f0d9ac',
  [colours.go]: '#c94f1d',
  [colours.warm]: '#d98b1f',
  [colours.cool]: '#2b93c7',
  [colours.fresh]: '#4a9e3d',
  [colours.locked]: '#d8cbb4',
  [colours.grass]: '#8fcf5a',
  [colours.meadow]: '#79bb47',
  [colours.wood]: '#8a5a33',
  [colours.white]: '#f0d9ac',
  [colours.skin]: '#ee9f1c',
};

/** A share (0 to 1) of the way from one colour to another. */
export const blend = (from: string, to: string, share: number): string =>
  colourText(mixed(colourNumber(from), colourNumber(to), share));

/** The colour of a thing's dark side. */
export const shade = (colour: string): string => PICKED[colour] ?? blend(colour, '#3d1f3a', 0.22);

/** The colour where the light falls. */
export const tint = (colour: string, share = 0.3): string => blend(colour, colours.white, share);

/** The soft shadow under things. */
export const SHADOW = 'rgba(0,0,0,.13)';
