/*
 * Holds the texts of the banana level in six languages: task, win line and hint, the two signs,
 * and what the animals say before, during and after the sharing.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint also explains the way out of a mistake: a single misplaced banana stays put, and only
 * serving the other one brings both back, just as judge does it. The signs and bubbles have fixed
 * widths in the prefab, 170 for a sign's label and 280, 400 and 430 for sharer, sulk and end, so a
 * longer translation has to be checked against them.
 */
export default {
  prompt: {
    zh: '把香蕉分了吧。',
    en: 'Share the bananas.',
    tw: '把香蕉分了吧。',
    ja: 'バナナを分けよう。',
    ko: '바나나를 나눠 줘.',
    de: 'Teile die Bananen auf.',
  },
  win: {
    zh: '谁来分，谁就觉得公平。',
    en: 'Sharing is fair, says whoever shares.',
    tw: '誰來分，誰就覺得公平。',
    ja: '分ける人は、いつも公平だと言う。',
    ko: '나누는 쪽은 늘 공평하다고 한다.',
    de: 'Wer teilt, findet es immer gerecht.',
  },
  hint: {
    zh: '分香蕉的是大猩猩：大的放它那边，小的给猴子。放错了？另一根也放上去，就能重来。',
    en: 'The gorilla shares, so the big one is his. If one lies wrong, serve the other, too: both come back.',
    tw: '分香蕉的是大猩猩：大的放牠那邊，小的給猴子。放錯了？另一根也放上去，就能重來。',
    ja: '分けるのはゴリラ。だから大きいのはゴリラの皿へ。まちがえたら、もう一本も置けば、やり直せる。',
    ko: '나누는 건 고릴라니까 큰 건 고릴라 거야. 잘못 놓았으면 나머지도 놓아 봐. 둘 다 돌아와.',
    de: 'Der Gorilla teilt, also kriegt er die große. Liegt eine falsch, leg die andere dazu: Beide kommen zurück.',
  },
  mine: { zh: '我的', en: 'Mine', tw: '我的', ja: 'ぼくの', ko: '내 거', de: 'Meins' },
  yours: { zh: '你的', en: 'Yours', tw: '你的', ja: 'きみの', ko: '네 거', de: 'Deins' },
  sharer: {
    zh: '我来分！',
    en: "I'll share!",
    tw: '我來分！',
    ja: 'ぼくが分ける！',
    ko: '내가 나눌게!',
    de: 'Ich teile!',
  },
  sulk: {
    zh: '我的就这么小？',
    en: 'Mine? That tiny one?',
    tw: '我的就這麼小？',
    ja: 'ぼくのが小さいほう？',
    ko: '내 게 이렇게 작다고?',
    de: 'Meins? Das winzige da?',
  },
  end: {
    zh: '你一根，我一根，真公平！',
    en: 'One each. How fair!',
    tw: '你一根，我一根，真公平！',
    ja: '1本ずつ。公平だね！',
    ko: '한 개씩, 참 공평하지!',
    de: 'Für jeden eine. Wie gerecht!',
  },
} satisfies LevelWords;
