export { Common } from './common';
export { default as commonWords } from './words';
