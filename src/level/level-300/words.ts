/*
 * Holds the texts of the instrument puzzle in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names the three groups in the order of the prefab's columns: plucked, blown, beaten.
 * Whoever swaps an instrument there has to make sure that it still fits one of these words.
 */
export default {
  prompt: {
    zh: '三支乐队，谁和谁一起？',
    en: 'Three bands. Who plays with whom?',
    tw: '三支樂隊，誰和誰一起？',
    ja: '三つのバンド。だれとだれが仲間？',
    ko: '세 밴드. 누구끼리 한 팀일까?',
    de: 'Drei Bands: Wer spielt mit wem?',
  },
  win: {
    zh: '排练开始，邻居搬家。',
    en: 'Rehearsal begins. The neighbours move out.',
    tw: '排練開始，鄰居搬家。',
    ja: '練習開始。となりは引っ越し。',
    ko: '연습 시작. 이웃은 이사 갔다.',
    de: 'Die Probe beginnt. Die Nachbarn ziehen aus.',
  },
  hint: {
    zh: '拨的，吹的，敲的。',
    en: 'Some are plucked, some are blown, some are beaten.',
    tw: '撥的，吹的，敲的。',
    ja: 'はじく、吹く、たたく。',
    ko: '뜯고, 불고, 두드리고.',
    de: 'Gezupft, geblasen oder geschlagen?',
  },
} satisfies LevelWords;
