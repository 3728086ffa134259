export { backdrop, darkBackdrop, inkOn } from './backdrop';
export { bathroom, bedroom, kitchen, restaurant, WORKTOP } from './homely';
export { meadow } from './meadow';
export { beach, desert, forest, night, sea, snow, space, street } from './outdoors';
export { paper } from './paper';
export { BOARD, classroom, hall, hospital, office, stage } from './public';
export { room } from './room';
