/*
 * Holds the level's texts in six languages, including three that prompt, win and hint don't cover:
 * they are written on the notes behind the furniture. Those must stay short, as each has to fit a
 * label 150 wide and 100 high.
 */
import type { LevelWords } from '../../language/text';

/**
 * Checking with satisfies keeps the object's own type, so the prefab can still read words.nobody
 * and its neighbours by name.
 */
export default {
  prompt: {
    zh: '谁藏起来了？',
    en: 'Who is hiding?',
    tw: '誰躲起來了？',
    ja: 'かくれているのはだれ？',
    ko: '누가 숨었을까?',
    de: 'Wer versteckt sich?',
  },
  win: {
    zh: '大象：我以为我很像台灯。',
    en: 'The elephant was sure it made a fine lamp.',
    tw: '大象：我以為我很像檯燈。',
    ja: 'ゾウ「電気スタンドのつもりでした」',
    ko: '코끼리: 완벽한 스탠드인 줄 알았는데.',
    de: 'Der Elefant hielt sich für eine sehr gute Stehlampe.',
  },
  hint: {
    zh: '这个房间比屏幕大。',
    en: 'This room is bigger than your screen.',
    tw: '這個房間比螢幕大。',
    ja: 'この部屋、画面よりも広い。',
    ko: '이 방은 화면보다 넓어.',
    de: 'Das Zimmer ist größer als dein Bildschirm.',
  },
  nobody: {
    zh: '没人',
    en: 'Nobody',
    tw: '沒人',
    ja: 'いない',
    ko: '없음',
    de: 'Niemand',
  },
  neither: {
    zh: '也没人',
    en: 'Not here',
    tw: '也沒人',
    ja: 'ここもいない',
    ko: '여기도 없음',
    de: 'Hier nicht',
  },
  stillNot: {
    zh: '别搬了',
    en: 'Stop it',
    tw: '別搬了',
    ja: 'やめて',
    ko: '그만 옮겨',
    de: 'Lass das',
  },
} satisfies LevelWords;
