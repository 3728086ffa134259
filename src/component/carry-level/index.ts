export { CarryLevel } from './carry-level';
