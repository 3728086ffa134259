/*
 * Prompt, winning line and hint in six languages. The prompt leaves open whether he laughs or
 * cries; the hint points to the feather and says that a mouth has to be drawn, and the winning
 * line settles that it was laughter.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '猜猜它是什么表情？',
    en: 'What face is he making?',
    tw: '猜猜它是什麼表情？',
    ja: 'どんな表情をしている？',
    ko: '어떤 표정일까?',
    de: 'Was macht er für ein Gesicht?',
  },
  win: {
    zh: '是笑哭了，请把羽毛放下。',
    en: 'Tears of laughter. Now put the feather down.',
    tw: '是笑哭了，請把羽毛放下。',
    ja: '笑い泣きだった。羽根はもう置いて。',
    ko: '웃다가 운 거야. 이제 깃털은 내려놔.',
    de: 'Er lacht Tränen. Die Feder bitte weglegen.',
  },
  hint: {
    zh: '眼泪不一定是伤心。看看那根羽毛，再画上嘴巴。',
    en: 'Not all tears are sad. See the feather? Now draw the mouth.',
    tw: '眼淚不一定是傷心。看看那根羽毛，再畫上嘴巴。',
    ja: '涙は悲しいとは限らない。羽根を見て、口を描こう。',
    ko: '눈물이 꼭 슬픈 건 아니야. 깃털을 보고 입을 그려 봐.',
    de: 'Nicht jede Träne ist traurig. Siehst du die Feder? Dann zeichne den Mund.',
  },
} satisfies LevelWords;
