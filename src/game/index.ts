export * from './constDefine';
export { GameData } from './record';
export { SoundPath } from './soundDefine';
