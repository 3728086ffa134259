/*
 * Holds the question, winning line and hint for the level with the snow monster, in six languages
 * checked against LevelWords.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint follows the rules: a hit on the penguin from above loses, and a round shape is what
 * rolls down to the monster.
 */
export default {
  prompt: {
    zh: '打倒雪怪！',
    en: 'Knock the snow monster down!',
    tw: '打倒雪怪！',
    ja: '雪のモンスターをやっつけろ！',
    ko: '눈 괴물을 쓰러뜨려!',
    de: 'Wirf das Schneemonster um!',
  },
  win: {
    zh: '雪怪碎了一地。企鹅说：可以做刨冰了。',
    en: 'One monster less, one pile of shaved ice more.',
    tw: '雪怪碎了一地。企鵝說：可以做剉冰了。',
    ja: 'モンスターはかき氷になりました。',
    ko: '괴물은 이제 빙수가 됐어.',
    de: 'Ein Monster weniger, ein Berg Slush-Eis mehr.',
  },
  hint: {
    zh: '从上面会砸到企鹅。山坡上，什么形状跑得最快？',
    en: 'From above you would hit the penguin. What rolls best down a slope?',
    tw: '從上面會砸到企鵝。山坡上，什麼形狀跑得最快？',
    ja: '上からだとペンギンに当たる。坂道をよく転がる形は？',
    ko: '위에서 떨어뜨리면 펭귄이 맞아. 비탈에서 잘 구르는 모양은?',
    de: 'Von oben triffst du den Pinguin. Was rollt am besten den Hang hinab?',
  },
} satisfies LevelWords;
