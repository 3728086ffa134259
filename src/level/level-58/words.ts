/*
 * Supplies the level's task, its line after winning and its hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line rests on the bar: three guests with four squares each make twelve. If the shares
 * change, this line has to change in all six languages.
 */
export default {
  prompt: {
    zh: '切成三等份。',
    en: 'Cut it into three equal parts.',
    tw: '切成三等份。',
    ja: '三等分して。',
    ko: '똑같이 셋으로 나눠 줘.',
    de: 'Schneide sie in drei gleiche Teile.',
  },
  win: {
    zh: '一人四格。少掉的那些，没人看见。',
    en: 'Four squares each. Nobody knows about the missing ones.',
    tw: '一人四格。少掉的那些，沒人看見。',
    ja: 'ひとり四つ。足りない分は、だれも知らない。',
    ko: '한 사람에 네 칸. 없어진 건 아무도 모른다.',
    de: 'Vier Stückchen für jeden. Von den fehlenden weiß niemand etwas.',
  },
  hint: {
    zh: '别量宽度，数格子。',
    en: "Don't measure. Count the squares.",
    tw: '別量寬度，數格子。',
    ja: '幅ではなく、ますを数えよう。',
    ko: '너비를 재지 말고 칸을 세어 봐.',
    de: 'Nicht messen. Zähl die Stückchen.',
  },
} satisfies LevelWords;
