export { Common } from './common';
