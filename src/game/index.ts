export * from './constDefine';
export { GameData, GameUserVO } from './record';
export { SoundPath } from './soundDefine';
