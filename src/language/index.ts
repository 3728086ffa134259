export { AnimationLanguage } from './animationLanguage';
export { ExSprite } from './exSprite';
export { fetchTables, GameLanguage, Language } from './language';
export type { LanguageCode, LevelWords, Text } from './text';
