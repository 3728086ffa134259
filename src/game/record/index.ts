export { GameData } from './gameData';
export { GameUserVO } from './gameUserVO';
