/*
 * Holds the question, winning line and hint for the level with the sleeping eel, in six languages
 * checked against LevelWords.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint depends on the layout: headphones mark the bubble to pop, and thin things fit because
 * the gaps between the small bubbles are 83 wide.
 */
export default {
  prompt: {
    zh: '如何播放熟悉的电音？',
    en: 'How do you get some electro going down here?',
    tw: '如何播放熟悉的電音？',
    ja: 'おなじみの電子音楽を流すには？',
    ko: '귀에 익은 일렉트로닉을 틀려면?',
    de: 'Wie läuft hier unten endlich Elektro?',
  },
  win: {
    zh: '电鳗一醒，全海蹦迪。',
    en: 'Wake the electric eel and the whole sea dances.',
    tw: '電鰻一醒，全海開趴。',
    ja: '電気ウナギが起きれば、海中がダンスフロア。',
    ko: '전기뱀장어가 깨면 온 바다가 클럽이지.',
    de: 'Wacht der Zitteraal auf, tanzt das ganze Meer.',
  },
  hint: {
    zh: '叫醒戴耳机的那位，别吵醒小朋友。细长的东西掉得过去。',
    en: 'Wake the one with the headphones, but let the little ones sleep. Thin things fit through.',
    tw: '叫醒戴耳機的那位，別吵醒小朋友。細長的東西掉得過去。',
    ja: 'ヘッドホンの彼だけを起こして、小さい子は寝かせておこう。細いものなら通り抜ける。',
    ko: '헤드폰 낀 친구만 깨우고 꼬마들은 재워 둬. 가느다란 건 빠져나가지.',
    de: 'Weck den mit den Kopfhörern, lass die Kleinen schlafen. Was schmal ist, passt durch.',
  },
} satisfies LevelWords;
