/*
 * Holds prompt, win line and hint in six languages. The hint points at the portrait's wandering
 * eyes, and the win line speaks for the raccoon behind it, so both depend on the scene in
 * prefab.ts.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁在偷窥？',
    en: 'Who is watching us?',
    tw: '誰在偷窺？',
    ja: 'のぞいているのはだれ？',
    ko: '누가 엿보고 있을까?',
    de: 'Wer beobachtet uns?',
  },
  win: {
    zh: '他只想看看冰箱在哪。',
    en: 'He only wanted to know where the fridge is.',
    tw: '他只想看看冰箱在哪。',
    ja: '冷蔵庫の場所が知りたかっただけ。',
    ko: '냉장고가 어디 있나 봤을 뿐이래.',
    de: 'Er wollte nur wissen, wo der Kühlschrank steht.',
  },
  hint: {
    zh: '画里的眼睛会转吗？',
    en: 'Since when do paintings look around?',
    tw: '畫裡的人會轉眼珠嗎？',
    ja: '絵の目って、動くものだっけ？',
    ko: '그림 속 눈이 원래 움직이던가?',
    de: 'Seit wann gucken Gemälde umher?',
  },
} satisfies LevelWords;
