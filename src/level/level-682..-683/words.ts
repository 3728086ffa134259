/*
 * Puts together the texts of both chase levels. They share the prompt and the hint, so a change to
 * either shows in both; only the winning line is chosen by id.
 */
import type { LevelWords } from '../../language/text';

const prompt = {
  zh: '抓住小偷。',
  en: 'Catch the thief.',
  tw: '抓住小偷。',
  ja: 'どろぼうをつかまえて。',
  ko: '도둑을 잡아 줘.',
  de: 'Fang den Dieb.',
};
const hint = {
  zh: '别追着他跑，把他逼到三角形那边。',
  en: "Don't run after him. Drive him towards the triangle.",
  tw: '別追著他跑，把他逼到三角形那邊。',
  ja: '追いかけるだけではだめ。三角形のほうへ追い込んで。',
  ko: '뒤만 쫓지 말고 삼각형 쪽으로 몰아.',
  de: 'Nicht hinterherrennen. Treib ihn zum Dreieck.',
};

const wins: Record<string, LevelWords['win']> = {
  '-682': {
    zh: '他买了门票，没买画。',
    en: 'He had a ticket. Just not for the painting.',
    tw: '他買了門票，沒買畫。',
    ja: '入場券は買った。絵は買っていない。',
    ko: '입장권은 샀다. 그림은 안 샀다.',
    de: 'Eintritt hatte er bezahlt. Das Bild nicht.',
  },
  '-683': {
    zh: '两个人今天都走了两万步。',
    en: 'Twenty thousand steps today, both of them.',
    tw: '兩個人今天都走了兩萬步。',
    ja: '二人とも、今日は二万歩。',
    ko: '둘 다 오늘 이만 보를 걸었다.',
    de: 'Zwanzigtausend Schritte heute, alle beide.',
  },
};

/**
 * A new id needs its own entry in wins: for one that is not there, win is undefined, and the
 * lookup throws nothing.
 */
export default (id: string): LevelWords => ({ prompt, hint, win: wins[id] });
