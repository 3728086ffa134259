/*
 * Holds the texts of the fan level in six languages, with one more than the usual three: the
 * girl's complaint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads words.back for her speech bubble. Checking with satisfies, rather than
 * declaring the type, keeps that extra key known there.
 */
export default {
  prompt: {
    zh: '一笔擦掉，让她别再吹风了。',
    en: 'Rub it away in one stroke: get her out of the wind.',
    tw: '一筆擦掉，讓她別再吹風了。',
    ja: 'ひと筆で消して。風を止めてあげて。',
    ko: '한 번에 지워 줘. 바람을 멈춰 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Schütz sie vor dem Wind.',
  },
  win: {
    zh: '发型保住了。',
    en: 'The hairdo is saved.',
    tw: '髮型保住了。',
    ja: '髪型は守られた。',
    ko: '머리 모양은 지켰다.',
    de: 'Die Frisur ist gerettet.',
  },
  hint: {
    zh: '风是擦不掉的。它从哪儿开的？',
    en: "You can't rub out wind. What turns it on?",
    tw: '風是擦不掉的。它從哪裡開的？',
    ja: '風は消せない。どこで動かしている？',
    ko: '바람은 못 지워. 어디서 켜는 걸까?',
    de: 'Wind lässt sich nicht wegwischen. Wo geht er an?',
  },
  back: {
    zh: '风又来了！',
    en: "It's still blowing!",
    tw: '風又來了！',
    ja: 'まだ吹いてる！',
    ko: '아직도 불어!',
    de: 'Es weht immer noch!',
  },
} satisfies LevelWords;
