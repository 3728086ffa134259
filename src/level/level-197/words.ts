/*
 * Holds the texts of the level in six languages: the task, the line after a win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * satisfies checks the shape against LevelWords and still keeps the object's own exact type for
 * whoever imports it.
 */
export default {
  prompt: {
    zh: '帮她找到真爱。',
    en: 'Help her find true love.',
    tw: '幫她找到真愛。',
    ja: '彼女の真実の愛を見つけよう。',
    ko: '진정한 사랑을 찾아 줘.',
    de: 'Hilf ihr, die wahre Liebe zu finden.',
  },
  win: {
    zh: '真爱，刚出炉最香。',
    en: 'True love is best served hot.',
    tw: '真愛，剛出爐最香。',
    ja: '真実の愛は、焼きたてがいちばん。',
    ko: '진정한 사랑은 갓 구웠을 때가 최고다.',
    de: 'Wahre Liebe kommt frisch aus dem Ofen.',
  },
  hint: {
    zh: '别听他说什么，看看她的心怎么跳。',
    en: 'Never mind what he says. Watch her heart.',
    tw: '別聽他說什麼，看看她的心怎麼跳。',
    ja: '彼の言葉より、彼女の胸の鼓動を見て。',
    ko: '그의 말은 됐고, 그녀의 심장이 어떻게 뛰는지 봐.',
    de: 'Hör nicht auf ihn. Achte auf ihr Herz.',
  },
} satisfies LevelWords;
