import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找出身上危险物品。',
    en: 'Baggage check! Find all that is dangerous.',
    tw: '找出身上危險物品。',
    ja: '手荷物検査！危ない物を見つけて。',
    ko: '짐 검사! 위험한 물건을 찾아.',
    de: 'Gepäckkontrolle! Finde, was gefährlich ist.',
  },
  win: {
    zh: '牙膏可以留下。',
    en: 'The toothpaste may stay.',
    tw: '牙膏可以留下。',
    ja: '歯みがき粉は持っていってよし。',
    ko: '치약은 가져가도 돼요.',
    de: 'Die Zahnpasta darf bleiben.',
  },
  hint: {
    zh: '用放大镜照一照，在东西上松手。',
    en: 'Look through the glass, and let go over what you find.',
    tw: '用放大鏡照一照，在東西上鬆手。',
    ja: '虫めがねでのぞいて、見つけたら手をはなそう。',
    ko: '돋보기로 비추다 찾으면 손을 놓아.',
    de: 'Schau durch die Lupe und lass über dem Fund los.',
  },
} satisfies LevelWords;
