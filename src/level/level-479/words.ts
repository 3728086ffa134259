/*
 * Holds the level's texts in six languages. Prompt, win and hint go to level with the whole
 * object, while the prefab writes the other three on the wheel and its button.
 */
import type { LevelWords } from '../../language/text';

/**
 * Overtime is used for six fields and again for the sticker; the two have to read alike, or the
 * sticker would give itself away.
 */
export default {
  prompt: {
    zh: '五一我希望放假！',
    en: 'I want a day off on May Day!',
    tw: '勞動節我希望放假！',
    ja: '連休は休みたい！',
    ko: '노동절에는 쉬고 싶어!',
    de: 'Am Tag der Arbeit will ich frei haben!',
  },
  win: {
    zh: '老板的贴纸不太牢。',
    en: 'The boss should buy better stickers.',
    tw: '老闆的貼紙不太牢。',
    ja: '社長のシール、はがれやすいね。',
    ko: '사장님 스티커가 잘 떨어지네.',
    de: 'Der Chef braucht bessere Aufkleber.',
  },
  hint: {
    zh: '有一格是后来贴上去的。撕掉贴纸，再转一次。',
    en: 'One field was stuck on later. Peel it off, then spin.',
    tw: '有一格是後來貼上去的。撕掉貼紙，再轉一次。',
    ja: '一つだけ、あとから貼られている。はがして、もう一度回そう。',
    ko: '한 칸은 나중에 붙인 거야. 떼어 내고 다시 돌려.',
    de: 'Ein Feld ist nur überklebt. Zieh den Aufkleber ab, dann dreh.',
  },
  holiday: {
    zh: '放假',
    en: 'Day off',
    tw: '放假',
    ja: '休み',
    ko: '휴일',
    de: 'Freier Tag',
  },
  overtime: {
    zh: '加班',
    en: 'Overtime',
    tw: '加班',
    ja: '残業',
    ko: '야근',
    de: 'Überstunden',
  },
  spin: {
    zh: '开始旋转',
    en: 'Spin',
    tw: '開始旋轉',
    ja: '回す',
    ko: '돌리기',
    de: 'Drehen',
  },
} satisfies LevelWords;
