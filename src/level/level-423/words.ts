/*
 * Supplies the prompt, the winning line and the hint of the pillow level, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives the order that Level_423 insists on: all feathers first, then the choice. The
 * winning line names the baby, so it must not show up earlier.
 */
export default {
  prompt: {
    zh: '谁最厉害？',
    en: 'Who is the toughest?',
    tw: '誰最厲害？',
    ja: 'いちばん強いのはだれ？',
    ko: '누가 제일 셀까?',
    de: 'Wer ist der Stärkste?',
  },
  win: {
    zh: '宝宝全胜，该睡午觉了。',
    en: 'Undefeated. And due for a nap.',
    tw: '寶寶全勝，該睡午覺了。',
    ja: '全勝。そしてお昼寝の時間。',
    ko: '전승. 그리고 낮잠 시간.',
    de: 'Ungeschlagen. Und reif für ein Schläfchen.',
  },
  hint: {
    zh: '先拨开羽毛，再看看谁还好好的。',
    en: 'Clear the feathers. Then see who is still in one piece.',
    tw: '先撥開羽毛，再看看誰還好好的。',
    ja: '羽根を払って、無傷なのはだれか見てみよう。',
    ko: '깃털을 치우고, 누가 멀쩡한지 봐.',
    de: 'Räum die Federn weg. Wer ist noch heil?',
  },
} satisfies LevelWords;
