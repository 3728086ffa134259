/*
 * Holds the level's texts in six languages, both the common ones and the captions that belong to
 * this scene.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab puts `health` into a label 170 wide, and `more` and `tomorrow` on buttons 320 wide,
 * which leaves little room for longer wording. `satisfies` checks the shape and still lets the
 * prefab refer to these extra keys by name.
 */
export default {
  prompt: {
    zh: '吸烟有害健康，快灭掉！',
    en: 'Smoking is bad for you. Put it out!',
    tw: '吸菸有害健康，快熄掉！',
    ja: 'タバコは体に毒。火を消して！',
    ko: '담배는 몸에 해로워. 꺼 버려!',
    de: 'Rauchen schadet der Gesundheit. Mach die Kippe aus!',
  },
  win: {
    zh: '肺托我说声谢谢。',
    en: 'The lungs say thank you.',
    tw: '肺託我說聲謝謝。',
    ja: '肺から「ありがとう」とのことです。',
    ko: '폐가 고맙다고 전해 달래요.',
    de: 'Die Lunge lässt herzlich danken.',
  },
  hint: {
    zh: '点一下就是一口。别点了，把烟头按住，别松手。',
    en: 'Every tap is a puff. Press the glowing end instead, and hold.',
    tw: '點一下就是一口。別點了，把菸頭按住，別鬆手。',
    ja: 'タップするたびに一服。火のついた先を押し続けて。',
    ko: '누를 때마다 한 모금이야. 불붙은 끝을 꾹 누르고 있어 봐.',
    de: 'Jedes Tippen ist ein Zug. Drück lieber auf die Glut, und bleib dran.',
  },
  health: { zh: '健康值', en: 'Health', tw: '健康值', ja: '健康', ko: '건강', de: 'Gesundheit' },
  more: {
    zh: '再来一口',
    en: 'Just one more',
    tw: '再來一口',
    ja: 'もう一服',
    ko: '딱 한 모금만',
    de: 'Nur noch einmal',
  },
  tomorrow: {
    zh: '明天就戒',
    en: 'Quit tomorrow',
    tw: '明天就戒',
    ja: '明日やめる',
    ko: '내일 끊기',
    de: 'Morgen ist Schluss',
  },
} satisfies LevelWords;
