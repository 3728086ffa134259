export { BROWN, CREAM, GINGER, GREY, sleeper } from './animals';
export { FullBed } from './full-bed';
export { fullBed } from './scene';
