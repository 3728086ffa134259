/*
 * Holds the prompt, the winning line and the hint in six languages, checked against LevelWords.
 * The number five in the winning line and the hint has to follow WANTED in the rules if that
 * changes.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '点击开始便便。',
    en: 'Tap to let it drop.',
    tw: '點擊開始便便。',
    ja: 'タップでうんち開始。',
    ko: '탭하면 응가 시작.',
    de: 'Tippe, und es plumpst.',
  },
  win: {
    zh: '五发全中，记得冲水。',
    en: 'Five out of five. Please flush.',
    tw: '五發全中，記得沖水。',
    ja: '5発命中。流すのを忘れずに。',
    ko: '다섯 발 명중. 물 내리는 거 잊지 말기.',
    de: 'Fünf Treffer. Bitte spülen.',
  },
  hint: {
    zh: '等狗狗跑到马桶正上方再点，一共五次。',
    en: 'Wait until the dog is right above the toilet, then tap. Five times.',
    tw: '等狗狗跑到馬桶正上方再點，一共五次。',
    ja: '犬がトイレの真上に来たらタップ。全部で5回。',
    ko: '강아지가 변기 바로 위에 오면 탭해. 모두 다섯 번.',
    de: 'Tippe, wenn der Hund genau über dem Klo ist. Fünfmal.',
  },
} satisfies LevelWords;
