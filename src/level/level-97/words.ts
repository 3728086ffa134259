/*
 * Holds the prompt, win line and hint in six languages. The prompt speaks of lifting, which tempts
 * the player to pull; the hint turns to the stone, because rubbing it is what solves the level.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '你能拿起这把锤子么？',
    en: 'Can you lift this hammer?',
    tw: '你能拿起這把錘子嗎？',
    ja: 'このハンマーを持ち上げられる？',
    ko: '이 망치를 들 수 있을까?',
    de: 'Kannst du diesen Hammer heben?',
  },
  win: {
    zh: '不是力气不够，是石头太多。',
    en: 'It was never about strength. It was about stone.',
    tw: '不是力氣不夠，是石頭太多。',
    ja: '力不足じゃない。石が余計だっただけ。',
    ko: '힘이 부족한 게 아니라 돌이 많았던 거다.',
    de: 'Es lag nie an der Kraft. Es lag am Stein.',
  },
  hint: {
    zh: '别拔了，摸摸那块石头。',
    en: 'Stop pulling. Touch the stone.',
    tw: '別拔了，摸摸那塊石頭。',
    ja: '引っぱるのはやめて、石をさわってみて。',
    ko: '그만 당기고, 돌을 만져 봐.',
    de: 'Zieh nicht mehr. Fass mal den Stein an.',
  },
} satisfies LevelWords;
