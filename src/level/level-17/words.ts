/*
 * Holds the task, the line after the win and the hint in six languages. The hint has to speak of
 * matching the inside of a window with its surroundings, since that is what solves the level.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '完成画作。',
    en: 'Complete the painting.',
    tw: '完成畫作。',
    ja: '絵を完成させよう。',
    ko: '그림을 완성해.',
    de: 'Vervollständige das Gemälde.',
  },
  win: {
    zh: '水下演出，全场起泡。',
    en: 'Bubbles of applause.',
    tw: '水下演出，全場起泡。',
    ja: '拍手のあわが止まらない。',
    ko: '박수 대신 거품이 쏟아졌다.',
    de: 'Der Beifall sprudelt.',
  },
  hint: {
    zh: '框子里的和框子外的要接得上。',
    en: 'What you see in the frame has to meet what is around it.',
    tw: '框子裡的和框子外的要接得上。',
    ja: '枠の中と外がつながるところへ。',
    ko: '틀 안과 밖이 이어지는 곳으로.',
    de: 'Was im Rahmen ist, muss an das Drumherum passen.',
  },
} satisfies LevelWords;
