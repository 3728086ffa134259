/*
 * Holds the prompt, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line tells what is seen at the end, when Level_395 mirrors the sleeper. The hint steers
 * away from shielding him under the hammer, because a line that it meets is destroyed.
 */
export default {
  prompt: {
    zh: '救救他！',
    en: 'Save him!',
    tw: '救救他！',
    ja: '彼を助けて！',
    ko: '어서 구해 줘!',
    de: 'Rette ihn!',
  },
  win: {
    zh: '他翻了个身，说还要再睡五分钟。',
    en: 'He turns over. Five more minutes, please.',
    tw: '他翻了個身，說還要再睡五分鐘。',
    ja: '寝返りをうって「あと5分だけ」。',
    ko: '뒤척이더니 "5분만 더…"',
    de: 'Er dreht sich um. Nur noch fünf Minuten.',
  },
  hint: {
    zh: '画一条线。锤子什么都砸得碎，还是先别让他过去吧。',
    en: 'Draw a line. The hammer breaks everything, so perhaps he had better not get there.',
    tw: '畫一條線。錘子什麼都砸得碎，還是先別讓他過去吧。',
    ja: '線を引こう。ハンマーは何でも壊すから、そこまで行かせないのがいちばん。',
    ko: '선을 그어 봐. 망치는 뭐든 부수니까 아예 못 가게 하는 게 낫지.',
    de: 'Zeichne eine Linie. Der Hammer zerschlägt alles. Besser, er kommt gar nicht erst hin.',
  },
} satisfies LevelWords;
