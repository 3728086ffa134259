export { Level_67 } from './sorting';
