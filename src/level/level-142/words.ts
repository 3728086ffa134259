/*
 * Holds the phone level's texts in six languages. The prefab passes them all to the level and also
 * takes the greeting for the opened screen.
 */
import type { LevelWords } from '../../language/text';

/**
 * Besides prompt, win and hint there is a greeting, which the prefab reads by name; without it the
 * label there wouldn't compile.
 */
export default {
  prompt: {
    zh: '解锁手机。',
    en: 'Unlock the phone.',
    tw: '解鎖手機。',
    ja: 'スマホのロックを解除しよう。',
    ko: '휴대폰 잠금을 풀어 줘.',
    de: 'Entsperre das Handy.',
  },
  win: {
    zh: '爸爸继续睡，三百根棒棒糖已下单。',
    en: 'Dad sleeps on. 300 lollipops are on their way.',
    tw: '爸爸繼續睡，三百根棒棒糖已下單。',
    ja: 'パパは夢の中。アメ300本、注文完了。',
    ko: '아빠는 꿈나라. 막대사탕 300개 주문 완료.',
    de: 'Papa schläft weiter. 300 Lollis sind unterwegs.',
  },
  hint: {
    zh: '密码记不住，脸总不会忘带。',
    en: 'Codes get forgotten. A face never does.',
    tw: '密碼記不住，臉總不會忘了帶。',
    ja: '番号は忘れても、顔は忘れてこない。',
    ko: '비밀번호는 잊어도 얼굴은 두고 다니지 않지.',
    de: 'Codes vergisst man. Sein Gesicht hat man immer dabei.',
  },
  greeting: {
    zh: '人脸识别成功：困。',
    en: 'Face recognised: sleepy.',
    tw: '人臉辨識成功：睏。',
    ja: '顔認証完了：眠そう。',
    ko: '얼굴 인식 완료: 졸림.',
    de: 'Gesicht erkannt: müde.',
  },
} satisfies LevelWords;
