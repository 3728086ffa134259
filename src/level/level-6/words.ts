import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把香蕉分了吧。',
    en: 'Share the bananas.',
    tw: '把香蕉分了吧。',
    ja: 'バナナを分けよう。',
    ko: '바나나를 나눠라.',
    de: 'Teile die Bananen auf.',
  },
  win: {
    zh: '小猴：小的更甜，别告诉他。',
    en: "The little one is sweeter. Don't tell him.",
    tw: '小猴：小的更甜，別告訴他。',
    ja: '小ザル「小さいほうが甘いんだよ、内緒ね」',
    ko: '꼬마: 작은 게 더 달아. 쟤한텐 비밀.',
    de: 'Die kleine ist süßer. Nicht verraten.',
  },
  hint: {
    zh: '看看是谁在分香蕉。',
    en: 'Look who does the sharing.',
    tw: '看看是誰在分香蕉。',
    ja: '分けているのが誰なのか、よく見て。',
    ko: '누가 나누고 있는지 잘 봐.',
    de: 'Sieh mal, wer hier teilt.',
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
  end: {
    zh: '你一根，我一根，真公平！',
    en: 'One each. How fair!',
    tw: '你一根，我一根，真公平！',
    ja: '1本ずつ。公平だね！',
    ko: '한 개씩, 참 공평하지!',
    de: 'Für jeden eine. Wie gerecht!',
  },
} satisfies LevelWords;
