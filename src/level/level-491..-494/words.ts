/*
 * Gives each of four hair levels its words by id. Prompt and win line come from the table here,
 * apart from the prompt of -491, which is taken from the shared hair words. The hint is picked
 * from a shared list by the level's number.
 */
import hairWords from '../../component/hair-transplant/words';
import type { LevelWords } from '../../language/text';

/**
 * Keys are the ids with their minus sign, as prefab.ts passes them. The numbers in the prompts
 * repeat the targets there, so change both together.
 */
const words: Record<string, Pick<LevelWords, 'prompt' | 'win'>> = {
  '-491': {
    prompt: hairWords.eightForHer,
    win: {
      zh: '土豆也要扎辫子。',
      en: 'Even a potato has a pigtail day.',
      tw: '馬鈴薯也要紮辮子。',
      ja: 'じゃがいもだって、おさげにしたい。',
      ko: '감자도 양 갈래로 묶고 싶어.',
      de: 'Auch Kartoffeln tragen Zöpfe.',
    },
  },
  '-492': {
    prompt: {
      zh: '帮他种10根头发。',
      en: 'Plant 10 hairs on his head.',
      tw: '幫他種10根頭髮。',
      ja: '髪の毛を10本うえてあげて。',
      ko: '머리카락 10가닥을 심어 줘.',
      de: 'Pflanz ihm 10 Haare ein.',
    },
    win: {
      zh: '剥到第三层还是卷的。',
      en: 'Curly, layer after layer.',
      tw: '剝到第三層還是捲的。',
      ja: '何枚むいても、くるくる。',
      ko: '몇 겹을 벗겨도 곱슬곱슬.',
      de: 'Lockig bis in die dritte Schicht.',
    },
  },
  '-493': {
    prompt: {
      zh: '帮她种5根头发。',
      en: 'Plant 5 hairs on her head.',
      tw: '幫她種5根頭髮。',
      ja: '髪の毛を5本うえてあげて。',
      ko: '머리카락 5가닥을 심어 줘.',
      de: 'Pflanz ihr 5 Haare ein.',
    },
    win: {
      zh: '煮三分钟，梳一小时。',
      en: 'Boils in three minutes. Combs for an hour.',
      tw: '煮三分鐘，梳一小時。',
      ja: 'ゆで時間三分、髪は一時間。',
      ko: '삶는 데 삼 분, 빗는 데 한 시간.',
      de: 'Drei Minuten kochen, eine Stunde kämmen.',
    },
  },
  '-494': {
    prompt: {
      zh: '帮他种5根头发。',
      en: 'Plant 5 hairs on his head.',
      tw: '幫他種5根頭髮。',
      ja: '髪の毛を5本うえてあげて。',
      ko: '머리카락 5가닥을 심어 줘.',
      de: 'Pflanz ihm 5 Haare ein.',
    },
    win: {
      zh: '蜗牛要求住到二楼。',
      en: 'The snail asks for the top floor.',
      tw: '蝸牛要求住到二樓。',
      ja: 'カタツムリは上の階をご希望。',
      ko: '달팽이는 위층을 원한대.',
      de: 'Die Schnecke will in den ersten Stock.',
    },
  },
};

/**
 * The minus turns the text '-491' into 491 before the remainder is taken, so the index can't be
 * negative. With three hints, 491 would get index 2 and 492 index 0. The id must be in the table:
 * spreading undefined adds nothing, which would leave a hint alone.
 */
export default (id: string): LevelWords => ({
  ...words[id],
  hint: hairWords.hints[-id % hairWords.hints.length],
});
