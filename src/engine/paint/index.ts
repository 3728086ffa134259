export { browserHost } from './browserHost';
export type { Letters } from './look';
export { openPage, type Page } from './page';
export { Painter } from './painter';
