/*
 * Defines the ready-made cast: each `role` call turns a set of usual looks into a function that
 * describes such a person. Looks given in a call are laid over the usual ones key by key, so a
 * list such as `wears` is replaced as a whole: `king('k', { wears: [] })` has no beard. The usual
 * looks stay readable as `looks`. `changeLooks` doesn't add them by itself, so spread them in to
 * keep the clothes: `{ ...granny.looks, arms: 'hang' }`.
 */
import { colours } from '../colours';
import { role } from './person';

export const boy = role({
  build: 'child',
  shirt: colours.warm,
  detail: 'stripes',
  trousers: '#5b7aa6',
  hair: 'short',
  hairColour: '#2f2a2c',
  sleeves: 'short',
});
export const girl = role({
  build: 'child',
  shirt: colours.pink,
  skirt: colours.pink,
  detail: 'collar',
  hair: 'pigtails',
  hairColour: '#7a4a2e',
  sleeves: 'short',
  shoes: colours.red,
});
export const baby = role({
  build: 'baby',
  shirt: colours.mint,
  trousers: colours.mint,
  detail: 'bib',
  detailColour: colours.white,
  hair: 'tuft',
  shoes: '#6fc3a5',
});
/**
 * Without a `build`, a person counts as `adult`.
 */
export const man = role({ shirt: colours.blue, trousers: colours.navy, hair: 'side', hairColour: '#3d2a22' });
export const woman = role({
  shirt: colours.red,
  skirt: colours.red,
  detail: 'collar',
  hair: 'long',
  hairColour: '#7a4a2e',
});
/**
 * The glasses are in `wears`, which leaves the place for a hat free. They become a child named
 * `glasses`.
 */
export const granny = role({
  build: 'old',
  shirt: colours.purple,
  skirt: colours.purple,
  trousers: '#5f4b91',
  detail: 'buttons',
  hair: 'bun',
  hairColour: '#b4b3bd',
  wears: ['glasses'],
});
/**
 * The detail has the colour of the trousers, so bib and legs look like one garment; builder and
 * farmer do the same.
 */
export const grandpa = role({
  build: 'old',
  shirt: '#5d9c8a',
  trousers: '#7c6a55',
  detail: 'overalls',
  detailColour: '#7c6a55',
  hair: 'bald',
  hairColour: '#d5d2d6',
  wears: ['glasses'],
});
export const student = role({
  shirt: colours.white,
  trousers: colours.navy,
  detail: 'tie',
  detailColour: colours.red,
  hair: 'spiky',
  hairColour: '#2f2a2c',
});
/**
 * With a jacket, `shirt` is the colour of the jacket itself and `detailColour` that of the V
 * beneath it.
 */
export const teacher = role({
  shirt: '#4c8f7a',
  skirt: colours.steel,
  detail: 'jacket',
  detailColour: colours.white,
  hair: 'bob',
  hairColour: '#5a3524',
  wears: ['glasses'],
});
export const boss = role({
  shirt: colours.steel,
  trousers: colours.steel,
  detail: 'jacket',
  detailColour: colours.white,
  hair: 'side',
  hairColour: '#2f2a2c',
});
export const doctor = role({
  shirt: '#fdfdfb',
  trousers: colours.cool,
  detail: 'jacket',
  detailColour: colours.cool,
  hair: 'short',
  hairColour: '#4b2e20',
});
export const nurse = role({
  shirt: '#fdfdfb',
  skirt: '#fdfdfb',
  detail: 'buttons',
  detailColour: colours.red,
  hair: 'bob',
  hairColour: '#4b2e20',
  hat: 'nurse',
});
/**
 * Without `hair` the person gets no such child, and `changeLooks` can't add one later, as it only
 * alters children that exist. Give the hair when the person is made.
 */
export const chef = role({
  shirt: '#fdfdfb',
  trousers: colours.steel,
  detail: 'apron',
  detailColour: colours.go,
  hat: 'chef',
});
/**
 * `detailColour` tints the buttons only; the shield on the chest is yellow in any case.
 */
export const officer = role({
  shirt: '#4d74b8',
  trousers: colours.navy,
  detail: 'badge',
  detailColour: colours.yellow,
  hat: 'police',
});
/**
 * The red replaces the helmet's usual colour, which the builder keeps.
 */
export const firefighter = role({
  shirt: colours.go,
  trousers: colours.steel,
  detail: 'belt',
  detailColour: colours.yellow,
  hat: 'helmet',
  hatColour: colours.red,
});
export const builder = role({
  shirt: colours.yellow,
  trousers: '#5b7aa6',
  detail: 'overalls',
  detailColour: '#5b7aa6',
  hat: 'helmet',
});
export const farmer = role({
  shirt: colours.red,
  trousers: '#5b7aa6',
  detail: 'overalls',
  detailColour: '#5b7aa6',
  hat: 'straw',
});
export const thief = role({
  shirt: colours.white,
  trousers: colours.steel,
  detail: 'stripes',
  detailColour: colours.steel,
  hat: 'beanie',
  hatColour: colours.steel,
  wears: ['mask'],
});
export const king = role({
  shirt: colours.red,
  trousers: colours.plum,
  detail: 'belt',
  detailColour: colours.plum,
  cape: colours.purple,
  hat: 'crown',
  wears: ['beard'],
});
/**
 * The crown lies over the long hair, since `person` adds the hat after the hair.
 */
export const queen = role({
  shirt: colours.purple,
  skirt: colours.purple,
  detail: 'heart',
  detailColour: colours.yellow,
  hair: 'long',
  hairColour: '#8a5a33',
  hat: 'crown',
});
export const pirate = role({
  shirt: colours.white,
  trousers: colours.plum,
  detail: 'stripes',
  detailColour: colours.red,
  hat: 'pirate',
  wears: ['patch'],
});
export const wizard = role({
  shirt: colours.purple,
  skirt: colours.purple,
  hat: 'wizard',
  wears: ['beard'],
  detail: 'belt',
  detailColour: colours.plum,
});
export const athlete = role({
  shirt: colours.fresh,
  trousers: colours.white,
  sleeves: 'none',
  hair: 'curly',
  hairColour: '#3d2a22',
  shoes: colours.red,
});
export const superhero = role({
  shirt: colours.cool,
  trousers: colours.cool,
  detail: 'heart',
  detailColour: colours.yellow,
  cape: colours.red,
  hair: 'spiky',
  hairColour: '#2f2a2c',
  shoes: colours.red,
});
/**
 * Trousers and shoes in the colour of skin make legs and feet look bare.
 */
export const caveman = role({
  shirt: '#e39a3f',
  skirt: '#e39a3f',
  trousers: colours.skin,
  sleeves: 'none',
  hair: 'spiky',
  hairColour: '#4b2e20',
  shoes: colours.skin,
});
