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
  pour: { zh: '来一杯', en: 'Yes, please', tw: '來一杯', ja: 'いただく', ko: '한 잔 주세요', de: 'Gern' },
} satisfies Record<string, Text>;
