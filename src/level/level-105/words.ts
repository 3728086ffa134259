import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁丢了什么？',
    en: 'Who lost what?',
    tw: '誰丟了什麼？',
    ja: 'だれの落とし物？',
    ko: '누가 뭘 잃어버렸지?',
    de: 'Wer hat was verloren?',
  },
  win: {
    zh: '下次记得收好。',
    en: 'Next time, hold on to it.',
    tw: '下次記得收好。',
    ja: '次はなくさないで。',
    ko: '다음엔 잘 챙겨.',
    de: 'Nächstes Mal besser aufpassen.',
  },
  hint: {
    zh: '左边一张，右边一张，用手指连起来。',
    en: 'One on the left, one on the right: join them with a finger.',
    tw: '左邊一張，右邊一張，用手指連起來。',
    ja: '左と右を一枚ずつ、指でつなごう。',
    ko: '왼쪽 하나, 오른쪽 하나를 손가락으로 이어.',
    de: 'Links eins, rechts eins: Verbinde sie mit dem Finger.',
  },
} satisfies LevelWords;
