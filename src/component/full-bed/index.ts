export { BLACK, BROWN, CREAM, GINGER, GREY, pet } from './animals';
export { FullBed } from './full-bed';
export { fullBed } from './scene';
