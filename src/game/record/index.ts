export { MOST_PLACED } from './fans';
export { GameData } from './gameData';
export { GameUserVO } from './gameUserVO';
