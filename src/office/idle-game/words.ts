/*
 * Holds texts of the office in six languages, one entry for each phrase. `satisfies` checks the
 * entries against `Text` but keeps the exact keys, so a misspelt entry name fails to compile.
 */
import type { Text } from '../../language/text';

export default {
  write: {
    zh: '撰写方案',
    en: 'Write the plan',
    tw: '撰寫方案',
    ja: '企画書を書く',
    ko: '기획안 쓰기',
    de: 'Plan schreiben',
  },
  coffee: {
    zh: '老板，咖啡能加快工作速度，需要么？',
    en: 'Boss, coffee makes us faster. Fancy some?',
    tw: '老闆，咖啡能加快工作速度，需要嗎？',
    ja: '社長、コーヒーで仕事が速くなります。いかが？',
    ko: '사장님, 커피 마시면 빨라져요. 드릴까요?',
    de: 'Chef, Kaffee macht uns schneller. Lust?',
  },
  /** What a cup does: for so long all orders pay double. */
  pour: {
    zh: '5分钟 x2',
    en: 'x2 for 5 min',
    tw: '5分鐘 x2',
    ja: '5分間 x2',
    ko: '5분간 x2',
    de: '5 Min. x2',
  },
} satisfies Record<string, Text>;
