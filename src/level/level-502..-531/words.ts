/*
 * Puts together the texts of a ball sorting level from its id. The prompt is shared, the win line
 * follows the kind of ball that kindOf finds, and the hint alternates with the level number. Extra
 * tips are merged in for two ids. Nothing is kept between calls, and the texts are handed out as
 * shared objects, so a caller must not change them.
 */
import type { LevelWords } from '../../language/text';
import { kindOf } from './kinds';

const prompt = {
  zh: '将不同的球分类。',
  en: 'Sort the balls.',
  tw: '將不同的球分類。',
  ja: 'ボールを分けよう。',
  ko: '공을 종류별로 나눠 봐.',
  de: 'Sortiere die Kugeln.',
};

/** What the first two levels say besides. */
const tips: Record<string, Partial<Record<'lift' | 'move' | 'tip', LevelWords['hint']>>> = {
  '-502': {
    lift: {
      zh: '点击选择小球',
      en: 'Tap to lift the ball',
      tw: '點擊選擇小球',
      ja: 'タップしてボールを持ち上げる',
      ko: '탭해서 공을 들어 올리기',
      de: 'Tippen hebt die Kugel hoch',
    },
    move: {
      zh: '点击移动小球',
      en: 'Tap to drop it there',
      tw: '點擊移動小球',
      ja: 'タップしてそこへ入れる',
      ko: '탭해서 여기에 넣기',
      de: 'Tippen lässt sie hier fallen',
    },
  },
  '-503': {
    tip: {
      zh: '把相同颜色小球整理到一起',
      en: 'One kind for each tube',
      tw: '把相同顏色小球整理到一起',
      ja: '同じボールを一本にまとめよう',
      ko: '같은 공끼리 한 통에',
      de: 'Jede Sorte in ihr eigenes Glas',
    },
  },
};

/** By the kind of ball: sport, fruit, marbles, animals, sweets. */
const wins: readonly LevelWords['win'][] = [
  {
    zh: '体育老师感动得吹了哨。',
    en: 'The PE teacher shed a tear.',
    tw: '體育老師感動得吹了哨。',
    ja: '体育の先生が涙ぐんでいる。',
    ko: '체육 선생님이 눈물을 훔쳤다.',
    de: 'Der Sportlehrer hat eine Träne im Auge.',
  },
  {
    zh: '水果沙拉表示抗议。',
    en: 'No fruit salad today, then.',
    tw: '水果沙拉表示抗議。',
    ja: 'フルーツサラダは中止です。',
    ko: '과일 샐러드는 취소됐다.',
    de: 'Dann eben kein Obstsalat.',
  },
  {
    zh: '一颗也没滚到沙发底下。',
    en: 'And not one rolled under the sofa.',
    tw: '一顆也沒滾到沙發底下。',
    ja: 'ソファの下に転がった玉、ゼロ。',
    ko: '소파 밑으로 굴러간 건 하나도 없다.',
    de: 'Und keine einzige rollte unters Sofa.',
  },
  {
    zh: '大家都和家人坐在一起了。',
    en: 'Every family sits together at last.',
    tw: '大家都和家人坐在一起了。',
    ja: 'やっと家族そろって座れた。',
    ko: '드디어 가족끼리 모여 앉았다.',
    de: 'Endlich sitzen alle Familien zusammen.',
  },
  {
    zh: '分好了，可以开吃了吗？',
    en: 'Sorted. May we eat them now?',
    tw: '分好了，可以開吃了嗎？',
    ja: '分けたよ。もう食べていい？',
    ko: '다 나눴다. 이제 먹어도 돼?',
    de: 'Sortiert. Dürfen wir jetzt naschen?',
  },
];

/**
 * Neighbouring levels take these in turn, so adding a third shifts which hint the existing levels
 * show.
 */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '空管子很宝贵，先别填满它。',
    en: 'An empty tube is precious. Keep one as long as you can.',
    tw: '空管子很寶貴，先別填滿它。',
    ja: '空の管は貴重。なるべく残しておこう。',
    ko: '빈 통은 귀해. 되도록 남겨 둬.',
    de: 'Ein leeres Glas ist Gold wert. Behalte eins, so lange es geht.',
  },
  {
    zh: '先看谁压在最底下。',
    en: 'Look who lies at the very bottom.',
    tw: '先看誰壓在最底下。',
    ja: 'いちばん下にだれがいるか見てみよう。',
    ko: '맨 밑에 누가 있는지 먼저 봐.',
    de: 'Schau, wer ganz unten liegt.',
  },
];

export default (id: string): LevelWords => {
  // The minus turns the string into a number: '-502' gives 502 - 502 = 0 and the first hint,
  // '-503' gives 1 and the second. An id such as '-501' would give -1, and -1 % 2 is -1, which
  // finds no hint.
  const index = -id - 502;
  // Where tips has no entry, spreading undefined adds nothing. kindOf has to stay within the five
  // wins, because the cast hides a missing line from the type check.
  return { prompt, win: wins[kindOf(id)], hint: hints[index % hints.length], ...tips[id] } as LevelWords;
};
