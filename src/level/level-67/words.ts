/*
 * Takes just the prompt from the shared sorting texts and brings its own win line and hint.
 * Nothing is spread here, so other shared sorting texts do not reach this level by themselves.
 */
import sortingWords from '../../component/sorting/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: sortingWords.prompt,
  win: {
    zh: '一个用脚踢，一个抱着跑，狗两个都要。',
    en: 'Both teams call their game football.',
    tw: '一個用腳踢，一個抱著跑，狗兩個都要。',
    ja: 'どっちのチームも「うちがフットボール」。',
    ko: '양 팀 모두 자기네가 진짜 풋볼이란다.',
    de: 'Beides heißt Football. Nur bei einem braucht man den Fuß.',
  },
  hint: {
    zh: '两个球，两种比赛。各需要什么？',
    en: 'Two balls, two games. What does each one need?',
    tw: '兩顆球，兩種比賽。各需要什麼？',
    ja: 'ボールが2つ、競技も2つ。それぞれ何がいる？',
    ko: '공이 둘이면 경기도 둘. 각각 뭐가 필요할까?',
    de: 'Zwei Bälle, zwei Spiele. Was braucht man für welches?',
  },
} satisfies LevelWords;
