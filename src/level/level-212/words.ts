import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '阻止他的大招。',
    en: 'Stop his mighty blow.',
    tw: '阻止他的大招。',
    ja: '必殺技を止めよう。',
    ko: '필살기를 막아라.',
    de: 'Verhindere seinen Superschlag.',
  },
  win: {
    zh: '武功再高，也怕挠痒痒。',
    en: 'Invincible. Except under the arms.',
    tw: '武功再高，也怕搔癢。',
    ja: '無敵。ただし、わきの下以外は。',
    ko: '천하무적. 겨드랑이만 빼고.',
    de: 'Unbesiegbar. Außer unter den Armen.',
  },
  hint: {
    zh: '小鸡想到了羽毛。羽毛在他身上划来划去会怎样？',
    en: 'The chick thinks of a feather. What if one ran up and down his ribs?',
    tw: '小雞想到了羽毛。羽毛在他身上劃來劃去會怎樣？',
    ja: 'ひよこは羽根を思いついた。それで体を何度もなでたら？',
    ko: '병아리가 깃털을 떠올렸어. 그걸로 몸을 왔다 갔다 쓸면?',
    de: 'Das Küken denkt an eine Feder. Und wenn sie ihm über die Rippen streicht?',
  },
} satisfies LevelWords;
