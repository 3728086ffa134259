/*
 * Holds the prompt, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names the direction because the rules react to a downward swipe alone, and it speaks of
 * several covers because each face takes two pulls.
 */
export default {
  prompt: {
    zh: '谁偷偷放了屁？',
    en: 'Who let one go in the lift?',
    tw: '誰偷偷放了屁？',
    ja: 'こっそりおならをしたのはだれ？',
    ko: '누가 몰래 방귀를 뀌었을까?',
    de: 'Wer hat im Aufzug gepupst?',
  },
  win: {
    zh: '最后露脸的那个，脸最红。',
    en: 'The last face to show had good reasons.',
    tw: '最後露臉的那個，臉最紅。',
    ja: '最後まで顔を出さなかった人だ。',
    ko: '끝까지 얼굴을 가린 데는 이유가 있다.',
    de: 'Wer sich am längsten versteckt, hat Gründe.',
  },
  hint: {
    zh: '报纸和口罩，都往下拉。',
    en: 'Pull down whatever they hide behind.',
    tw: '報紙和口罩，都往下拉。',
    ja: '隠しているものを、全部下に引っぱって。',
    ko: '가린 것을 모두 아래로 당겨 봐.',
    de: 'Zieh alles herunter, wohinter sie sich verstecken.',
  },
} satisfies LevelWords;
