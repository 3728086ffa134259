/*
 * Holds prompt, win line and hint of the fan level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt says nothing about hands. The hint counts them, and only the win line says outright
 * that both are used.
 */
export default {
  prompt: {
    zh: '让风扇转起来。',
    en: 'Start the fan.',
    tw: '讓電風扇轉起來。',
    ja: '扇風機を回して。',
    ko: '선풍기를 돌려 줘.',
    de: 'Bring den Ventilator in Gang.',
  },
  win: {
    zh: '说明书第一页：请用两只手。',
    en: 'Page one of the manual: use both hands.',
    tw: '說明書第一頁：請用兩隻手。',
    ja: '説明書の一ページ目「両手でどうぞ」',
    ko: '설명서 첫 장: 두 손으로 누르세요.',
    de: 'Seite eins der Anleitung: beide Hände benutzen.',
  },
  hint: {
    zh: '一只左手，一只右手。你也有两只。',
    en: 'One left hand, one right hand. You have both.',
    tw: '一隻左手，一隻右手。你也有兩隻。',
    ja: '左手と右手。あなたにも両方ある。',
    ko: '왼손 하나, 오른손 하나. 너도 둘 다 있잖아.',
    de: 'Eine linke Hand, eine rechte Hand. Du hast beide.',
  },
} satisfies LevelWords;
