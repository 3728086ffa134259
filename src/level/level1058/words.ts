/*
 * Holds the task, the winning line, the hint and the ant's answers to cake, can and balloon, in
 * six languages. The prefab makes a bubble from each answer, and the level shows it when that
 * thing is refused.
 */
import type { LevelWords } from '../../language/text';

/**
 * The keys cake, can and balloon are also the names that the prefab's reply function accepts, so
 * they have to change together.
 */
export default {
  prompt: {
    zh: '让蚂蚁和大象一样大！',
    en: 'Make the ant as big as the elephant!',
    tw: '讓螞蟻和大象一樣大！',
    ja: 'アリをゾウと同じ大きさに！',
    ko: '개미를 코끼리만 하게!',
    de: 'Mach die Ameise so groß wie den Elefanten!',
  },
  cake: {
    zh: '吃到明年也不够！',
    en: 'That would take years!',
    tw: '吃到明年也不夠！',
    ja: '何年もかかるよ！',
    ko: '몇 년은 걸려!',
    de: 'Das dauert ja Jahre!',
  },
  can: {
    zh: '我又不是花！',
    en: "I'm not a flower!",
    tw: '我又不是花！',
    ja: '花じゃない！',
    ko: '난 꽃이 아니야!',
    de: 'Ich bin keine Blume!',
  },
  balloon: {
    zh: '我会飞走的！',
    en: "I'd fly away!",
    tw: '我會飛走的！',
    ja: '飛んでっちゃう！',
    ko: '날아가 버려!',
    de: 'Da flieg ich ja weg!',
  },
  win: {
    zh: '大象决定绕路走。',
    en: 'The elephant takes another way home now.',
    tw: '大象決定繞路走。',
    ja: 'ゾウは回り道して帰った。',
    ko: '코끼리는 돌아서 가기로 했다.',
    de: 'Der Elefant geht jetzt einen Umweg.',
  },
  hint: {
    zh: '不用真的长大，看起来大就行。',
    en: "It needn't grow. It only has to look big.",
    tw: '不用真的長大，看起來大就行。',
    ja: '本当に育たなくても、大きく見えればいい。',
    ko: '진짜로 클 필요는 없어. 커 보이면 돼.',
    de: 'Wachsen muss sie nicht. Groß aussehen reicht.',
  },
} satisfies LevelWords;
