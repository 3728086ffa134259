export { inkNumber } from './rules';
export { numberTile, sheetOf, sumSheet } from './scene';
