/*
 * Holds the level's texts in six languages: the question, the closing line, the hint, the two
 * excuses, the tip and the heading of the evidence. The prefab fills its labels with the Chinese
 * wording and passes the whole table on to the level.
 */
import type { LevelWords } from '../../language/text';

/**
 * The check by satisfies keeps the table's own keys known to the compiler, so the prefab can read
 * words.inLove.zh without a cast.
 */
export default {
  prompt: {
    zh: '找到谁的胃不好。',
    en: 'Who has a bad stomach?',
    tw: '找到誰的胃不好。',
    ja: '胃が悪いのはだれ？',
    ko: '위가 안 좋은 사람은 누구?',
    de: 'Wer ist magenkrank?',
  },
  win: {
    zh: '嘴说好吃，胃说别吃。',
    en: 'The mouth says yum. The stomach says no.',
    tw: '嘴說好吃，胃說別吃。',
    ja: '口は「おいしい」、胃は「やめて」。',
    ko: '입은 맛있다는데, 위는 그만하란다.',
    de: 'Der Mund sagt lecker, der Magen sagt nein.',
  },
  hint: {
    zh: '脸色会骗人，拿放大镜看看肚子和包。',
    en: 'Faces lie. Look into bellies and bags with the glass.',
    tw: '臉色會騙人，拿放大鏡看看肚子和包。',
    ja: '顔色はあてにならない。虫めがねでおなかとカバンの中を見よう。',
    ko: '얼굴만 보면 속아. 돋보기로 배와 가방 속을 봐.',
    de: 'Gesichter lügen. Sieh mit der Lupe in Bäuche und Taschen.',
  },
  tip: {
    zh: '先找到证据',
    en: 'Evidence first!',
    tw: '先找到證據',
    ja: 'まずは証拠！',
    ko: '증거부터 찾아!',
    de: 'Erst die Beweise!',
  },
  inLove: {
    zh: '肚子里有蝴蝶？我恋爱了！',
    en: "Butterflies. I'm in love!",
    tw: '肚子裡有蝴蝶？我戀愛了！',
    ja: 'ちょうちょだ。恋をしてるの！',
    ko: '배 속에 나비가 날아. 사랑인가 봐!',
    de: 'Schmetterlinge. Ich bin verliebt!',
  },
  starving: {
    zh: '饿得都结蜘蛛网了。',
    en: 'Just empty. Since Monday.',
    tw: '餓得都結蜘蛛網了。',
    ja: '空っぽすぎてクモの巣が。',
    ko: '너무 굶어서 거미줄 쳤어.',
    de: 'Nur leer. Seit Montag.',
  },
  evidence: { zh: '证据', en: 'Evidence', tw: '證據', ja: '証拠', ko: '증거', de: 'Beweise' },
} satisfies LevelWords;
