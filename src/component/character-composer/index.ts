export { composerAnswer } from './answer';
export { checkRectRectInclude } from './composer';
export { composed } from './scene';
