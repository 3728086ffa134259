export { byLanguage } from './by-language';
export { LooseThings } from './loose-things';
export { NumberedLevel, randomNum } from './numbered-level';
export { QuietLevel } from './quiet-level';
export { RingedAnswer } from './ringed-answer';
export { WatchfulLevel } from './watchful-level';
