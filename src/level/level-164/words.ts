/*
 * Holds the level's texts in six languages: besides task, win line and hint, there is what a
 * tapped child asks and what is said about a gift that nobody has looked into.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads `mine` and `lookFirst` by name for its speech bubbles, so renaming them here
 * means changing it there.
 */
export default {
  prompt: {
    zh: '让孩子们梦想成真。',
    en: 'Make their dreams come true.',
    tw: '讓孩子們美夢成真。',
    ja: '子どもたちの夢をかなえよう。',
    ko: '아이들의 꿈을 이루어 줘.',
    de: 'Lass ihre Träume wahr werden.',
  },
  win: {
    zh: '有人的梦想，就是一颗土豆。',
    en: 'Some people simply dream of a potato.',
    tw: '有人的夢想，就是一顆馬鈴薯。',
    ja: '夢がジャガイモの子もいる。',
    ko: '감자 한 알이 꿈인 사람도 있다.',
    de: 'Manche träumen eben von einer Kartoffel.',
  },
  hint: {
    zh: '先用放大镜看清每个盒子里装了什么。',
    en: 'Take a good look into every box first.',
    tw: '先用放大鏡看清每個盒子裡裝了什麼。',
    ja: 'まず虫めがねで箱の中身をよく見よう。',
    ko: '먼저 돋보기로 상자 속을 잘 살펴봐.',
    de: 'Schau erst gründlich in jede Schachtel.',
  },
  mine: {
    zh: '我的礼物呢？',
    en: "Where's my present?",
    tw: '我的禮物呢？',
    ja: '私の分は？',
    ko: '내 선물은?',
    de: 'Wo ist mein Geschenk?',
  },
  lookFirst: {
    zh: '先看看里面是什么！',
    en: "Look what's inside first!",
    tw: '先看看裡面是什麼！',
    ja: '先に中を見て！',
    ko: '먼저 속을 들여다봐!',
    de: 'Erst nachsehen, was drin ist!',
  },
} satisfies LevelWords;
