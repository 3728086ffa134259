/*
 * The texts of level 1059 in six languages: the task, the line for the win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint follows the order the level needs: the cut, then everything bitter, and the zip last,
 * because closing is prepared when the count of things inside reaches 0.
 */
export default {
  prompt: {
    zh: '给苦瓜做手术',
    en: 'Operate on the bitter melon.',
    tw: '給苦瓜做手術',
    ja: 'ゴーヤを手術しよう。',
    ko: '여주를 수술해 줘.',
    de: 'Operiere die Bittergurke.',
  },
  win: {
    zh: '手术成功，苦瓜改名甜瓜。',
    en: 'It goes by Sweet Melon now.',
    tw: '手術成功，苦瓜改名甜瓜。',
    ja: '手術成功。苦みは全部取りました。',
    ko: '수술 성공. 쓴맛을 다 뺐습니다.',
    de: 'Sie heißt ab heute Süßgurke.',
  },
  hint: {
    zh: '沿线切开，夹出所有苦的东西，再把拉链拉上。',
    en: 'Cut along the line, take out the bitter bits, zip up.',
    tw: '沿線切開，夾出所有苦的東西，再把拉鍊拉上。',
    ja: '線に沿って切り、苦いものを全部出したら、ファスナーを閉める。',
    ko: '선을 따라 자르고, 쓴 것을 다 꺼낸 뒤 지퍼를 올려.',
    de: 'An der Linie schneiden, alles Bittere raus, Reißverschluss zu.',
  },
} satisfies LevelWords;
