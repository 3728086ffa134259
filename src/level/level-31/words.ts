/*
 * Holds the win and hint texts of the knight level and takes the prompt from the consultation
 * component.
 */
import consultationWords from '../../component/consultation/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line is adapted, not translated: en speaks of a letter that never came, zh and ja of a
 * message read but unanswered.
 */
export default {
  prompt: consultationWords.prompt,
  win: {
    zh: '盔甲防得住剑，防不住她已读不回。',
    en: 'Armour stops swords. Not a letter that never came.',
    tw: '盔甲防得住劍，防不住她已讀不回。',
    ja: '鎧は剣を防ぐ。既読スルーは防げない。',
    ko: '갑옷은 칼은 막아도 읽씹은 못 막는다.',
    de: 'Gegen Schwerter hilft die Rüstung. Gegen Liebeskummer nicht.',
  },
  hint: {
    zh: '他手里的花都蔫了。伤在盔甲里面。',
    en: 'His flower hangs its head. What hurts is deep inside.',
    tw: '他手裡的花都蔫了。傷在盔甲裡面。',
    ja: '手の花がしおれている。傷は鎧の奥だ。',
    ko: '손에 든 꽃이 시들었어. 상처는 갑옷 속 깊은 곳에.',
    de: 'Seine Blume lässt den Kopf hängen. Es sitzt tiefer als die Rüstung.',
  },
} satisfies LevelWords;
