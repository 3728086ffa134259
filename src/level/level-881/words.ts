/*
 * Holds the question, the closing line and the hint in six languages. The hint gives away that two
 * things are needed, so it has to agree with the number of pieces that `judge` accepts.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮她选合适的渔具。',
    en: 'What does she need to catch a fish?',
    tw: '幫她選合適的漁具。',
    ja: '釣りに必要な道具を選んで。',
    ko: '알맞은 낚시 도구를 골라 줘.',
    de: 'Was braucht sie zum Angeln?',
  },
  win: {
    zh: '鱼也很惊讶：天花板开了个洞。',
    en: 'Imagine the fish. There is a hole in the ceiling.',
    tw: '魚也很驚訝：天花板開了個洞。',
    ja: '魚もびっくり。天井に穴が。',
    ko: '물고기도 놀랐다. 천장에 구멍이 났다.',
    de: 'Der Fisch wundert sich: ein Loch in der Decke.',
  },
  hint: {
    zh: '鱼在冰下面。需要两样东西。',
    en: 'The fish is under the ice. She needs two things.',
    tw: '魚在冰下面。需要兩樣東西。',
    ja: '魚は氷の下。必要なのは二つ。',
    ko: '물고기는 얼음 밑에 있어. 두 가지가 필요해.',
    de: 'Der Fisch ist unter dem Eis. Sie braucht zwei Dinge.',
  },
} satisfies LevelWords;
