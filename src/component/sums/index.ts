export { inkNumber, Level_62 } from './rules';
export { numberTile, type Sum, sheetOf, sumSheet } from './scene';
