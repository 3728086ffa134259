export type { Arms } from './arms';
export { bodyPicture } from './body';
export { type Hair, hairPicture, wig } from './hair';
export { type Hat, hatPicture } from './hats';
export type { Legs } from './legs';
export * from './people';
export { changeLooks, type Looks, partNode, partOf, person, role } from './person';
export { asleep, features, smiley } from './smiley';
