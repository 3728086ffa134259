export { composerAnswer } from './answer';
export { CharacterComposer, checkRectRectInclude } from './composer';
export { composed } from './scene';
