export { byLanguage } from './by-language';
export { NumberedLevel, randomNum } from './numbered-level';
export { WatchfulLevel } from './watchful-level';
