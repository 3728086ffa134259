export { BLACK, BROWN, CREAM, GINGER, GREY, pet } from './animals';
export { fullBed } from './scene';
